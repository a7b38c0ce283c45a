import { type CurrencyMode, UIConstants } from '@/common/codes/AppEnumerations';
import { TransactionType } from '@/common/codes/ServerEnumerations';

import type { Result } from './Archive';
import { credits, grants, nearVipPostings, type Posting, recentGiftCard, redemptions } from './transactions';
import type { Account } from '../accounts/Account';
import { DAY, HOUR, MINUTE } from '../Clock';
import { sameGameLegsOf, wagerOf } from '../picks/wagers';
import { Random } from '../Random';
import { freeGoods } from '../shop/Shop';
import { isOpen, type Proposal } from '../sport/Market';
import type { World } from '../World';

const { CONST__331__CASH: CASH, CONST__333__QUARN_COINS: COINS } = UIConstants;
const FREE_CLAIMS = 14;
const ACTIVE_PICKS = 24;

/** One evening's coin picks: the result, the number of legs and the stake. */
const evening: readonly (readonly [Result, number, number])[] = [
  ['lost', 1, 2000],
  ['won', 2, 1000],
  ['noAction', 1, 5000],
  ['won', 1, 25_000],
  ['lost', 3, 500],
  ['push', 1, 2500],
  ['lost', 2, 10_000],
  ['won', 1, 5000],
];

/** The steps of one account's past. Each runs through the ledger and the book, with the clock set back. */
class Past {
  private readonly random: Random;
  /** How long ago the next step happens. */
  private age = 0;

  constructor(
    private readonly world: World,
    private readonly account: Account,
  ) {
    this.random = new Random(world.seed + 3);
  }

  replay() {
    this.age = 30 * DAY;
    this.post(grants.welcome);
    for (const posting of credits) this.post(posting, 5 * HOUR);
    for (const posting of redemptions) this.post(posting, 16 * HOUR);
    this.age = 7 * DAY;
    this.closedPods();
    this.age = 4 * DAY;
    this.settledCoinPicks();
    this.age = 20 * HOUR;
    this.openPods();
    for (const posting of recentGiftCard) this.post(posting);
    this.age = 4 * HOUR;
    this.activeCoinPicks();
  }

  private closedPods() {
    const { ledger } = this.world;
    // The free bundle's cash, played through in one pick.
    for (let claim = 0; claim < FREE_CLAIMS; claim++) this.post([freeGoods]);
    this.post(grants.mailIn);
    this.playThrough();

    // Lost before the target.
    this.post(grants.threefold);
    this.settledPick('lost', this.pendingCash, CASH);

    this.post(grants.byBank);
    const row = { ...grants.byBank[1], type: TransactionType.CONST_4054_REVERSED_MAZOOMA_DEPOSIT };
    this.step(() => ledger.reverse(this.account, ledger.podsOf(this.account).at(-1)!, row));
  }

  /** The open cash picks are on a season's winner, so these pods keep their states all day. */
  private openPods() {
    const [champion, otherChampion] = this.world.day.futures.map(({ proposals }) => proposals.slice(-1));

    // Two complete pods whose cash is all in one pick.
    this.post(grants.byBank);
    this.post(grants.byCard);
    this.openPick(this.world.day.futures[0]!.proposals.slice(0, 1), this.pendingCash, CASH);

    // Two complete pods that still have playable cash.
    for (const grant of [grants.credit, grants.byCard]) {
      this.post(grant);
      this.world.ledger.podsOf(this.account).at(-1)!.isHeld = true;
    }
    this.playThrough();

    // These picks are paid from the older of the two, and count towards the newest pod.
    this.post(grants.threefold);
    this.openPick(champion!, 500, CASH);
    this.openPick(otherChampion!, 400, CASH);
  }

  private settledCoinPicks() {
    for (let count = 0; count < 3; count++, this.age -= 20 * HOUR) {
      for (const [result, legCount, stake] of evening) this.settledPick(result, stake, COINS, legCount);
    }
  }

  private activeCoinPicks() {
    const games = this.world.day.games.filter(({ phase }) => phase === 'prematch');
    for (let index = 0; index < ACTIVE_PICKS; index++) {
      const [, legCount, stake] = evening[index % evening.length]!;
      const chosen = [...games.slice(index % games.length), ...games].slice(0, Math.min(legCount, games.length));
      const legs = chosen.map(({ showcase }) => this.random.pick(showcase.proposals.filter(isOpen)));
      const sameGame = index % 7 === 6 && chosen[0] && sameGameLegsOf(chosen[0]);
      if (legs.length) this.openPick(sameGame || legs, stake, COINS);
    }
  }

  /** Stakes all pending cash on a parlay that wins more than its stake, which completes every pod with a 1x target. */
  private playThrough() {
    const stake = this.pendingCash;
    const isLongEnough = (legs: Proposal[]) => wagerOf(legs, stake).payout >= 2 * stake;
    let legs = this.pastLegs('won', 3);
    while (!isLongEnough(legs)) legs = this.pastLegs('won', 3);
    this.settle(legs, stake, CASH);
  }

  private settledPick(result: Result, stake: number, currency: CurrencyMode, legCount = 1) {
    this.settle(this.pastLegs(result, legCount), stake, currency);
  }

  private settle(legs: readonly Proposal[], stake: number, currency: CurrencyMode) {
    const pick = this.openPick(legs, stake, currency);
    this.step(() => this.world.book.settle(pick));
  }

  private openPick(legs: readonly Proposal[], stake: number, currency: CurrencyMode) {
    return this.step(() => this.world.book.take(this.account, '', wagerOf(legs, stake, currency)));
  }

  /** Games are shared by the picks of a few hours, because each one has to be simulated. */
  private pastLegs(result: Result, count: number) {
    const startsAt = Math.floor((this.world.clock.now - this.age) / (6 * HOUR)) * 6 * HOUR;
    return this.world.archive.legsOf(result, startsAt, count);
  }

  private get pendingCash() {
    return this.world.ledger.balancesOf(this.account).pendingCash;
  }

  private post([change, row]: Posting | readonly [Posting[0]], pause?: number) {
    this.step(() => this.world.ledger.post(this.account, change, row), pause);
  }

  private step<Value>(work: () => Value, pause = 8 * MINUTE): Value {
    const value = this.world.clock.backdate(this.age, work);
    this.age -= pause;
    return value;
  }
}

/** Gives an account a month of transactions, pods in every state, and more than a page of each list of picks. */
export const replayPast = (account: Account, world: World) => new Past(world, account).replay();

/** Gives an account one large redemption, paid last week. */
export function replayNearVip(account: Account, { clock, ledger, config }: World) {
  for (const [index, posting] of nearVipPostings(config.amount_which_requires_level_2_verification).entries()) {
    clock.backdate((10 - index) * DAY, () => ledger.post(account, ...posting));
  }
}
