/*
 * Checks how stakes, wins, losses and refunds move cash between pods and the redeemable balance,
 * and how coins earn XP. The first tests use fixed amounts. The last one plays 400 random steps
 * per seed and after each recomputes the balances from purchases and picks, to compare them with
 * the ledger. Meanwhile the app reloads through lost and late replies, and in the end its store
 * must match the server.
 */
import { sumBy } from 'es-toolkit';

import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppStore } from '@/store/AppStore';
import { connectApp, finish } from '@test/connectApp';

import { pointsReport, transactionsReport } from './transactions';
import { phones } from '../accounts/people';
import { isCash, type Wager } from '../picks/Pick';
import { wagerOf } from '../picks/wagers';
import { Random } from '../Random';
import { orRefusal } from '../Refusal';
import { codeOf, offers } from '../shop/bundles';
import type { Game } from '../sport/Game';
import { isOpen } from '../sport/Market';
import { testClient } from '../testClient';

const [CASH, COINS] = [331, 333] as const;

function setUp() {
  const { server } = testClient();
  const { ledger, book, day } = server;
  const account = server.accounts.create({}, {});
  const game = day.games.find(({ phase }) => phase === 'prematch')!;
  // `win` and `lose` rely on this proposal being the one that a score of 9 to 0 settles as won.
  const homeWins = game.showcase.proposals.at(-1)!;
  return {
    server,
    ledger,
    account,
    // The given payout replaces the one from `wagerOf`, so that tests can choose it. It is the
    // full return, stake included.
    stake: (stake: number, payout: number, currency: Wager['currency']) =>
      book.take(account, '', { ...wagerOf([homeWins], stake, currency), payout }),
    win: () => day.end(game, { home: 9, away: 0 }),
    lose: () => day.end(game, { home: 0, away: 9 }),
    cancel: () => day.cancel(game),
    leaveOpen: () => {},
  };
}

// An older pod of 1000 at 1x, a newer one of 1000 at 3x, and 500 redeemable. A pod is [progress, playable, locked].
test.each([
  ['the net win counts if it is less than the risk', 600, 900, 'leaveOpen', [300, 400, 600], [0, 1000, 0], 500],
  ['a win returns to a pod in progress', 600, 1800, 'win', [600, 2200, 0], [0, 1000, 0], 500],
  ['a refund returns to its pod', 600, 1800, 'cancel', [600, 1000, 0], [0, 1000, 0], 500],
  ['progress overflows to the next pod', 1500, 4500, 'leaveOpen', [1000, 0, 1000], [500, 500, 500], 500],
  ['only the share of a complete pod is transferred', 1500, 4501, 'win', [1000, 0, 0], [500, 2001, 0], 3500],
  ['redeemable cash is staked last and earns no progress', 2400, 7200, 'win', [1000, 0, 0], [1000, 3000, 0], 4300],
] as const)('%s', (_, stake, payout, result, older, newer, redeemable) => {
  const scene = setUp();
  const { ledger, account } = scene;
  ledger.post(account, { pendingCash: 1000, redeemableCash: 500 });
  ledger.post(account, { pendingCash: 1000, multiplierInPercents: 300 });
  // Cash is taken from the older pod first, then the newer one, then the redeemable balance. A
  // stake of 2400 takes 1000, 1000 and 400, and the last 400 earn no progress.
  scene.stake(stake, payout, CASH);
  scene[result]();
  const pods = ledger.podsOf(account).map(({ progress, playable, locked }) => [progress, playable, locked]);
  // When 1500 pays 4501, two thirds of the stake came from the older pod. That pod is complete, so
  // 3000 become redeemable, making 3500. The newer pod gets the other 1501, odd cent included, and
  // 500 + 1501 = 2001.
  expect([pods, ledger.balancesOf(account).redeemableCash]).toEqual([[older, newer], redeemable]);
});

test('a pod that has lost its cash is cleared, and progress goes to the next', () => {
  const { ledger, account, stake, lose } = setUp();
  ledger.post(account, { pendingCash: 1000, multiplierInPercents: 300 });
  stake(1000, 2000, CASH);
  lose();
  ledger.post(account, { pendingCash: 1000 });
  stake(400, 800, CASH);
  // The first pod needs 3000 in progress and has 1000. If it were not cleared, the 400 would go to
  // it as the older one.
  expect(ledger.podsOf(account).map(({ progress }) => progress)).toEqual([1000, 400]);
});

test('coins earn XP only the first time they are staked, and earned XP adds the progress bonus', () => {
  const { server, ledger, account, stake, win } = setUp();
  server.configure({}, { xp_bonus_progress__amount_required_for_bonus: 2, xp_bonus_progress__amount_bonus: 50 });
  ledger.post(account, { coins: 3400, xp: 100 });
  stake(1500, 9000, COINS);
  win();
  stake(10_000, 20_000, COINS);
  const period = { request_id: 'recent', start_stamp_seconds_utc: -1, end_stamp_seconds_utc: -1 };
  expect(pointsReport(period, account, server).data.map((row) => row.obtained_v3_xpoints)).toEqual([1, 2]);
  // The second stake includes winnings, which earn nothing. The XP is 100 + 1 + 2, plus the bonus
  // of 50. The bonus uses up 2 of the 3 earned, leaving 1 in progress.
  expect(ledger.balancesOf(account)).toMatchObject({ coins: 900, freshCoins: 0, xp: 153, xpProgress: 1 });
});

test.each([1, 2, 3])('over the day of seed %i no cent appears or vanishes, and the app catches up', async (seed) => {
  const { server } = await connectApp({ seed });
  const { ledger, book, day, shop } = server;
  const account = server.accounts.ofPhone(phones.verified);
  const random = new Random(seed);
  const start = ledger.balancesOf(account);
  // What came in from outside: the starting balances plus purchases. Picks do not belong here, as
  // `gain` accounts for them.
  const bought = { cash: start.pendingCash + start.redeemableCash, coins: start.coins };
  const legOf = ({ showcase }: Game) => random.pick(showcase.proposals.filter(isOpen)) ?? [];
  const reload = () =>
    Promise.all([
      PrivateCoreApi.safeBackgroundRefreshUserProfile(),
      PrivateCoreApi.safeBackgroundGetLastTransactions(),
    ]);
  const reloads: Promise<unknown>[] = [];

  function purchase() {
    const offer = random.pick(offers.filter(({ bundle }) => bundle.price_in_cents < 5000));
    const { price_in_cents, amount_social_coins } = offer.bundle;
    const order = { bundle_code: codeOf(offer), price_in_cents, vendor_code: offer.bonus ? 81 : 62, payment_token: '' };
    shop.credit(shop.initiate(account, order, 'phone'));
    bought.cash += offer.bonus?.amount_quarn_cash ?? 0;
    bought.coins += amount_social_coins;
  }

  function pick() {
    // The `Set` merges a game drawn twice, and `slice(1)` drops one. Both together leave no legs,
    // and a game without an open proposal adds none; with no legs, nothing is staked.
    const legs = [...new Set([random.pick(day.games), random.pick(day.games)])]
      .slice(random.pick([0, 1]))
      .flatMap(legOf);
    const wager = wagerOf(legs, Math.ceil(random.between(20, 9000)), random.pick([CASH, CASH, COINS]));
    if (legs.length) orRefusal(() => book.take(account, '', wager));
  }

  async function faultyReload() {
    server.faults.add(
      random.chance(0.4) ? { kind: 'lostReply' } : { kind: 'delayedReply', millis: random.between(0, 9000) },
    );
    reloads.push(reload());
    // A reply delayed by more than these 500 ms arrives during a later step, possibly after a
    // newer one.
    await jest.advanceTimersByTimeAsync(500);
  }

  const end = () => day.end(random.pick(day.games));
  const cancel = () => day.cancel(random.pick(day.games));
  for (let step = 0; step < 400; step++) {
    await random.pick([purchase, purchase, pick, pick, pick, pick, end, end, end, cancel, faultyReload])();
    const { coins, pendingCash, redeemableCash } = ledger.balancesOf(account);
    const pods = ledger.podsOf(account);
    const open = book.picks.filter(({ state }) => state === 501);
    // The net result in one currency. With a stake of 500, a pick counts as -500 while open, as
    // 400 once 900 is paid, and as 0 after a refund of 500.
    const gain = (inCash: boolean) =>
      sumBy(book.picks, (placed) =>
        isCash(placed) === inCash ? (open.includes(placed) ? 0 : placed.payout) - placed.stake : 0,
      );
    expect({
      step,
      pendingCash,
      cash: pendingCash + redeemableCash,
      coins,
      locked: sumBy(pods, ({ locked }) => locked),
    }).toEqual({
      step,
      pendingCash: sumBy(pods, ({ playable }) => playable),
      cash: bought.cash + gain(true),
      coins: bought.coins + gain(false),
      locked: sumBy(
        open.flatMap(({ shares }) => shares),
        ({ amount }) => amount,
      ),
    });
  }
  // Guards against a day that proves little: open picks and three kinds of settled ones must have
  // occurred in cash.
  expect(new Set(book.picks.filter(isCash).map(({ state }) => state))).toEqual(new Set([501, 511, 512, 514]));

  // The late replies arrive after the last good one.
  server.faults.clear();
  await finish(Promise.all([...reloads, reload()]));
  const { profile, lastTransactionsReport } = AppStore.staticGetState().sportsBook;
  const { coins, pendingCash, redeemableCash, xp } = ledger.balancesOf(account);
  // A late reply must not have replaced newer balances in the store.
  expect(profile).toMatchObject({
    amount_v2_tokens: coins,
    r_5011_v5_playable_quarn_cash: pendingCash,
    r_5013_v5_redeemable_quarn_cash: redeemableCash,
    amount_v3_xpoints: xp,
  });
  // The default sort compares ids as text, which is enough because both sides are sorted alike.
  const idsOf = (report: { transactions: readonly { id: number }[] }) => report.transactions.map(({ id }) => id).sort();
  expect(idsOf(lastTransactionsReport)).toEqual(
    idsOf(transactionsReport({ sb_last_transaction_id: -1 }, account, server)),
  );
});
