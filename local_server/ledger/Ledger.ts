import { sumBy } from 'es-toolkit';
import { mapValues } from 'es-toolkit/object';

import { TransactionType } from '@/common/codes/ServerEnumerations';

import { type Balances, type Change, type Entry, isEarnedXp, NO_BALANCES, type Row } from './Entry';
import { Pod, type PodShare } from './Pod';
import { type Account, changeAccount } from '../accounts/Account';
import { isCash, type Pick, type Wager } from '../picks/Pick';
import { Refusal, RefusalCode } from '../Refusal';
import type { World } from '../World';

const COINS_PER_XP = 1000;

interface Wallet {
  /** The sum of the entries. */
  balances: Balances;
  readonly entries: Entry[];
  readonly pods: Pod[];
  /** Fresh coins that were staked but have not added up to a whole XP yet. */
  unrewardedCoins: number;
}

/** Every change of an account's coins, cash and XP is an entry here. Balances and reports are read from the entries. */
export class Ledger {
  private readonly wallets = new Map<Account, Wallet>();

  constructor(private readonly world: World) {}

  balancesOf(account: Account): Balances {
    return this.walletOf(account).balances;
  }

  /** Oldest first. */
  entriesOf(account: Account): readonly Entry[] {
    return this.walletOf(account).entries;
  }

  /** Oldest first. */
  podsOf(account: Account): readonly Pod[] {
    return this.walletOf(account).pods;
  }

  /**
   * Adds an entry, or throws a `Refusal` if a balance would fall below zero. Granted pending cash opens a pod, and
   * earned XP may add the progress bonus. With a `row`, the app lists the entry as a transaction.
   */
  post(account: Account, { multiplierInPercents = 100, ...change }: Change, row?: Row): Entry {
    const { balances, pods } = this.walletOf(account);
    const { coins = 0, pendingCash = 0, xp = 0 } = change;
    const derived = { freshCoins: Math.max(coins, -balances.freshCoins), xpProgress: isEarnedXp(row) ? xp : 0 };
    const entry = this.write(account, { ...change, ...derived }, row);
    if (pendingCash > 0) pods.push(new Pod(entry.id, entry.at, pendingCash, multiplierInPercents));
    else takeFromPods(pods, -pendingCash);
    if (derived.xpProgress) this.payProgressBonuses(account);
    return entry;
  }

  /** Posts the difference to the given balances. For tests. */
  setBalances(account: Account, wanted: Omit<Change, 'multiplierInPercents'>) {
    const balances = this.balancesOf(account);
    this.post(
      account,
      mapValues(wanted, (amount, name) => (amount ?? balances[name]) - balances[name]),
    );
  }

  /** Takes a pick's stake and returns the pods that paid for it. Redeemable cash pays what the pods cannot. */
  stake(account: Account, wager: Wager): PodShare[] {
    if (isCash(wager)) return this.stakeCash(account, wager);
    this.stakeCoins(account, wager.stake);
    return [];
  }

  /** Pays a settled pick. Cash returns to where the stake came from, in the same proportions. */
  payOut(pick: Pick) {
    const { account, stake, payout, shares } = pick;
    if (!isCash(pick)) {
      this.write(account, { coins: payout });
      return;
    }
    // Rounding the running totals instead of each share loses no cent.
    let [staked, returned] = [0, 0];
    for (const { pod, amount } of shares) {
      staked += amount;
      const share = Math.floor((payout * staked) / stake) - returned;
      returned += share;
      pod.locked -= amount;
      pod.playable += share;
    }
    this.write(account, { pendingCash: returned, redeemableCash: payout - returned });
    this.transferCompletedPods(account);
  }

  /** Takes a pod's playable cash back, as when its payment is charged back. */
  reverse(account: Account, pod: Pod, row: Row) {
    this.write(account, { pendingCash: -pod.playable }, row);
    Object.assign(pod, { playable: 0, isReversed: true });
  }

  private stakeCoins(account: Account, stake: number) {
    const wallet = this.walletOf(account);
    const { freshCoins = 0 } = this.post(account, { coins: -stake }).change;
    const counted = wallet.unrewardedCoins - freshCoins;
    wallet.unrewardedCoins = counted % COINS_PER_XP;
    const xp = Math.floor(counted / COINS_PER_XP);
    if (xp) this.post(account, { xp }, { type: TransactionType.CONST_4048_V3_XPOINTS_BONUS_PLACE_PICK });
  }

  private stakeCash(account: Account, { stake, payout }: Wager): PodShare[] {
    const { balances, pods } = this.walletOf(account);
    const pending = Math.min(stake, balances.pendingCash);
    this.write(account, { pendingCash: -pending, redeemableCash: pending - stake });
    const shares = takeFromPods(pods, pending);
    for (const { pod, amount } of shares) pod.locked += amount;

    // The lesser of the risk and the net win counts, towards the oldest pods first.
    let credit = Math.min(pending, payout - stake);
    for (const pod of pods.filter(({ isOpen }) => isOpen)) {
      const part = Math.min(credit, pod.target - pod.progress);
      pod.progress += part;
      credit -= part;
    }
    this.transferCompletedPods(account);
    return shares;
  }

  private transferCompletedPods(account: Account) {
    const due = this.podsOf(account).filter(({ isComplete, isHeld, playable }) => isComplete && !isHeld && playable);
    if (!due.length) return;
    const amount = sumBy(due, ({ playable }) => playable);
    this.write(account, { pendingCash: -amount, redeemableCash: amount });
    for (const pod of due) Object.assign(pod, { transferred: pod.transferred + pod.playable, playable: 0 });
  }

  private payProgressBonuses(account: Account) {
    const { xp_bonus_progress__amount_required_for_bonus: required, xp_bonus_progress__amount_bonus: xp } =
      this.world.config;
    // The app reads the bonus from the amount field.
    const row = { type: TransactionType.CONST_4075_V4_XP_PROGRESS_BONUS, amount_in_cents: xp };
    while (required > 0 && this.balancesOf(account).xpProgress >= required) {
      this.write(account, { xp, xpProgress: -required }, row);
    }
  }

  private write(account: Account, change: Partial<Balances>, row?: Row): Entry {
    const wallet = this.walletOf(account);
    const balances = mapValues(wallet.balances, (amount, name) => amount + (change[name] ?? 0));
    if (Object.values(balances).some((amount) => amount < 0)) {
      throw new Refusal(RefusalCode.balanceTooLow, 'Your balance is too low.');
    }
    const entry = { id: this.world.newId(), at: this.world.clock.now, change, row };
    wallet.balances = balances;
    wallet.entries.push(entry);
    changeAccount(account);
    return entry;
  }

  private walletOf(account: Account): Wallet {
    const wallet = this.wallets.get(account) ?? { balances: NO_BALANCES, entries: [], pods: [], unrewardedCoins: 0 };
    this.wallets.set(account, wallet);
    return wallet;
  }
}

/** Takes playable cash from the oldest pods first. */
function takeFromPods(pods: readonly Pod[], total: number): PodShare[] {
  let left = total;
  return pods.flatMap((pod) => {
    const amount = Math.min(left, pod.playable);
    pod.playable -= amount;
    left -= amount;
    return amount ? { pod, amount } : [];
  });
}
