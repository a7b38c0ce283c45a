import { type CurrencyMode, UIConstants } from '@/common/codes/AppEnumerations';

import { phones } from '../accounts/people';
import { wagerOf } from '../picks/wagers';
import type { Game } from '../sport/Game';
import { testClient } from '../testClient';

test('coin picks complete the challenges that they fit, and each is paid once', () => {
  const { accounts, book, challenges, day, ledger } = testClient().server;
  const account = accounts.ofPhone(phones.verified);
  const upcoming = day.games.filter((game) => game.phase === 'prematch' && game !== challenges.game);
  const live = day.games.find((game) => game.phase === 'inplay')!;

  function play(games: readonly Game[], currency?: CurrencyMode) {
    const before = ledger.entriesOf(account).length;
    const legs = games.map(({ showcase }) => showcase.proposals[0]!);
    challenges.count(book.take(account, '', wagerOf(legs, 100, currency)));
    const { data } = challenges.report({ anchor_stamp_seconds_utc: -1, offset: 0 }, account);
    const paid = ledger
      .entriesOf(account)
      .slice(before)
      .flatMap(({ change }) => change.xp ?? []);
    return [data.map(({ is_completed }) => Number(is_completed)).join(''), paid];
  }

  expect(play([challenges.game], UIConstants.CONST__331__CASH)).toEqual(['00000', []]);
  expect(play(upcoming.slice(0, 2))).toEqual(['00001', [10]]);
  expect(play([challenges.game])).toEqual(['11001', [10, 10]]);
  expect(play([challenges.game])).toEqual(['11001', []]);
  expect(play([live, ...upcoming.slice(0, 2)])).toEqual(['11111', [10, 10, 50]]);
  expect(play([live])).toEqual(['11111', []]);
});
