import type { ChatClient } from './ChatClient';
import { ChatTyping } from './ChatTyping';
import { PubNubManager } from './PubNubManager';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test('"typing_on" goes out at most once in 9 s, and "typing_off" only after it', () => {
  const sent: string[] = [];
  const client = { signal: (_: string, type: string) => sent.push(type) } as unknown as ChatClient;
  jest.spyOn(PubNubManager, 'withToken').mockImplementation(async (operation) => operation(client));
  const typing = new ChatTyping('a');

  typing.stopTypingIndicator();
  for (const pause of [0, 8999, 1]) {
    jest.advanceTimersByTime(pause);
    typing.startTypingIndicator();
  }
  typing.stopTypingIndicator();
  typing.stopTypingIndicator();
  expect(sent).toEqual(['typing_on', 'typing_on', 'typing_off']);
});

test('another user counts as typing until "typing_off", or for 10 s after their last signal', () => {
  jest.spyOn(PubNubManager, 'isOwnItem').mockImplementation((user) => user === 'me');
  const typing = new ChatTyping('a');
  const countAfter = (millis: number) => {
    jest.advanceTimersByTime(millis);
    return typing.typists.get();
  };

  for (const user of ['me', 'ann', 'bob', 'cat']) typing.receive(user, { type: 'typing_on' });
  typing.receive('cat', { type: 'typing_off' });
  typing.receive('eve', null);
  expect(countAfter(5000)).toBe(2);
  typing.receive('ann', { type: 'typing_on' });
  expect([countAfter(4999), countAfter(1), countAfter(5000)]).toEqual([2, 1, 0]);
});
