import type { EmojiMapping } from '@/model/social/feed';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { connectApp } from '@test/connectApp';
import { SAMPLE_MILLIS } from '@test/fixtures/sample';
import { select } from '@test/fixtures/store';

import { otherUsersReactionsInPick } from './emojiMappings';
import { reactToPick } from './reactToPick';

// "A3* B2": three players reacted with A, the user among them, and two with B.
const parse = (text: string): EmojiMapping =>
  Object.freeze(
    Object.fromEntries(
      (text.match(/\S+/g) ?? []).map((it) => [it[0], Object.freeze({ count: Number(it[1]), is_mine: it[2] === '*' })]),
    ),
  );
const print = (mapping: EmojiMapping | null) =>
  mapping &&
  Object.entries(mapping)
    .map(([emoji, { count, is_mine }]) => `${emoji}${count}${is_mine ? '*' : ''}`)
    .join(' ');

const FEED_KEY = 'qobj__sb_user_pick__77';

async function choose(emoji: string, mapping: string | null, pickKey = FEED_KEY) {
  const { calls } = await connectApp();
  const stored = () => print(select((state) => SocialSelectors.selectPickReactionWithPickFKey(state, pickKey)));
  const currentEmojiMapping = mapping === null ? null : parse(mapping);
  reactToPick(emoji, { pickKey, timestamp: SAMPLE_MILLIS, currentEmojiMapping });
  const atOnce = stored();
  await jest.advanceTimersByTimeAsync(1000);
  // The server does not know the pick and refuses, which must not undo the change.
  expect(stored()).toBe(atOnce);
  return { atOnce, bodies: calls.map(({ body }) => String(body)) };
}

test.each([
  ['is the first reaction', null, 'A1*', 'A'],
  ['joins others in their place', 'A2 B1', 'A3* B1', 'A'],
  ['goes last when it is new', 'B2', 'B2 A1*', 'A'],
  ['replaces a reaction that was only mine', 'B1* C1', 'C1 A1*', 'A'],
  ['replaces a reaction that I shared', 'B4* A1', 'B3 A2*', 'A'],
  ['is taken back from a shared count', 'A3* B1', 'A2 B1', undefined],
  ['is taken back and leaves nothing', 'A1*', null, undefined],
])('choosing A %s, at once and with one request', async (_, before, after, sent) => {
  const { atOnce, bodies } = await choose('A', before);
  expect(atOnce).toBe(after);
  expect(bodies.map((body) => /"emoji":"(.*?)"/.exec(body)?.[1])).toEqual([sent]);
});

test.each([
  [FEED_KEY, `"pick_fkey":"${FEED_KEY}"`],
  ['77', '"pick_id":"77"'],
])('the pick %s is sent as %s', async (pickKey, field) => {
  const { bodies } = await choose('A', null, pickKey);
  expect(bodies[0]?.match(/"pick_(id|fkey)":".*?"/g)).toEqual([field]);
});

test.each([
  ['A2 B1', 'A2 B1'],
  ['A3* B1', 'A2* B1'],
  ['A1* B2', 'B2'],
  ['A1*', null],
  ['', null],
])("of '%s', the other players' reactions are %s", (mapping, others) => {
  expect(print(otherUsersReactionsInPick(parse(mapping)))).toBe(others);
});
