import { TransactionType as Type } from '@/common/codes/ServerEnumerations';
import type { WireTransaction } from '@test/fixtures/wallet';

/** Cash is in cents. */
export interface Balances {
  readonly coins: number;
  /** The part of `coins` that has never been staked, and so still earns XP. */
  readonly freshCoins: number;
  /** The playable cash of all pods. */
  readonly pendingCash: number;
  readonly redeemableCash: number;
  /** Held for a redemption that awaits its outcome. */
  readonly lockedCash: number;
  readonly xp: number;
  /** The XP earned since the last progress bonus. */
  readonly xpProgress: number;
}

export const NO_BALANCES: Balances = {
  coins: 0,
  freshCoins: 0,
  pendingCash: 0,
  redeemableCash: 0,
  lockedCash: 0,
  xp: 0,
  xpProgress: 0,
};

/** Signed amounts to add. The ledger derives the other two balances. */
export type Change = Partial<Omit<Balances, 'freshCoins' | 'xpProgress'>> & {
  /** The play-through of the pod that positive `pendingCash` opens; 100 by default. */
  readonly multiplierInPercents?: number;
};

/** How the app lists an entry. The id, the time and the "obtained" amounts follow from the entry. */
export type Row = Pick<WireTransaction, 'type'> &
  Partial<Pick<WireTransaction, 'amount_in_cents' | 'user_gift_card' | 'referral_data'>>;

export interface Entry {
  readonly id: number;
  readonly at: number;
  readonly change: Partial<Balances>;
  /** Absent for entries that the app does not list, such as stakes and payouts. */
  readonly row?: Row;
}

/** These count towards the progress bonus, and are listed in the XP history instead of the wallet. */
export const isEarnedXp = (row: Row | undefined) =>
  row?.type === Type.CONST_4048_V3_XPOINTS_BONUS_PLACE_PICK ||
  row?.type === Type.CONST_4049_V3_XPOINTS_BONUS_COMPLETED_CHALLENGE ||
  row?.type === Type.CONST_4050_V3_XPOINTS_BONUS_COMPLETED_ALL_DAILY_CHALLENGES;
