/*
 * Plays coin and cash picks on a local server and checks which of today's challenges they
 * complete, what XP is posted, and that a new day starts with none completed. The plays of the
 * first test share one account, so completions add up and their order matters.
 */
import { type CurrencyMode, UIConstants } from '@/common/codes/AppEnumerations';

import { phones } from '../accounts/people';
import { MINUTE } from '../Clock';
import { wagerOf } from '../picks/wagers';
import type { Game } from '../sport/Game';
import { testClient } from '../testClient';

test('coin picks complete the challenges that they fit, and each is paid once', () => {
  const { accounts, book, challenges, day, ledger } = testClient().server;
  const account = accounts.ofPhone(phones.verified);
  // A pick on the featured game would also complete the second challenge, so that game is kept
  // out.
  const upcoming = day.games.filter((game) => game.phase === 'prematch' && game !== challenges.game);
  const live = day.games.find((game) => game.phase === 'inplay')!;

  function play(games: readonly Game[], currency?: CurrencyMode) {
    const before = ledger.entriesOf(account).length;
    const legs = games.map(({ showcase }) => showcase.proposals[0]!);
    challenges.count(book.take(account, '', wagerOf(legs, 100, currency)));
    const { data } = challenges.today(account);
    // Reads what this play alone has posted; entries without XP drop out through the empty array.
    const paid = ledger
      .entriesOf(account)
      .slice(before)
      .flatMap(({ change }) => change.xp ?? []);
    return [data.map(({ is_completed }) => Number(is_completed)).join(''), paid];
  }

  expect(play([challenges.game], UIConstants.CONST__331__CASH)).toEqual(['00000', []]);
  expect(play(upcoming.slice(0, 2))).toEqual(['00001', [2]]);
  expect(play([challenges.game])).toEqual(['11001', [2, 2]]);
  expect(play([challenges.game])).toEqual(['11001', []]);
  // The three legs fit the live challenge and the three-leg parlay, which pay 2 each, and the full
  // set then adds 50.
  expect(play([live, ...upcoming.slice(0, 2)])).toEqual(['11111', [2, 2, 50]]);
  expect(play([live])).toEqual(['11111', []]);
});

test('an operation brings the same challenges as their own report, also after midnight', async () => {
  const { server, operation } = testClient({ now: Date.parse('2026-03-14T23:59:00-04:00') });
  const account = server.accounts.ofPhone(phones.verified);
  const { access_token } = server.tokensFor(phones.verified);
  const [game] = server.day.games;
  server.challenges.count(server.book.take(account, '', wagerOf([game!.showcase.proposals[0]!], 100)));

  async function loadDay() {
    const period = { anchor_stamp_seconds_utc: -1, offset: 0 };
    const reply = await operation('sports_book', { code: 9, report_server_period: period }, access_token);
    expect(reply.today_challenges_report).toEqual(reply.public_challenges_report);
    return reply.today_challenges_report?.data.some(({ is_completed }) => is_completed);
  }
  expect(await loadDay()).toBe(true);
  // Moves the clock from 23:59 to 00:01 on the next Eastern day, which has no completions yet.
  server.advance(2 * MINUTE);
  expect(await loadDay()).toBe(false);
});
