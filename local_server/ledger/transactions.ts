/*
 * Builds two reports from an account's ledger entries: the wallet's transactions and the XP
 * history of a period. `isEarnedXp` decides which of the two an entry with a row belongs to;
 * entries that the ledger writes without a row, such as a stake or a payout, are left out of the
 * wallet. Both reports filter by period and share one conversion to the wire format.
 */
import type { DataReq__SB_ClientControlledPeriod as Period } from '@/model/protocol/requestData';
import type { WirePointsReport, WireTransaction } from '@test/fixtures/wallet';

import { type Entry, isEarnedXp, type Row } from './Entry';
import type { Account } from '../accounts/Account';
import { SECOND } from '../Clock';
import { withOrigin } from '../gift_cards/brands';
import { orderToWire } from '../gift_cards/GiftCardOrders';
import type { World } from '../World';

export interface TransactionsQuery {
  /**
   * Entries up to and including this id are left out. Unfinished orders ignore it and are sent
   * again each time.
   */
  readonly sb_last_transaction_id: number;
  readonly report_period?: Period;
}

export type ListedEntry = Entry & { readonly row: Row };

const isInWallet = (entry: Entry): entry is ListedEntry => !!entry.row && !isEarnedXp(entry.row);
const isInXpHistory = (entry: Entry): entry is ListedEntry => isEarnedXp(entry.row);

/** The end is exclusive, and -1 leaves a side open. */
function isInPeriod({ at }: { readonly at: number }, period: Period | undefined) {
  // An open start becomes one second before the epoch, so it needs no check of its own. An open
  // end does: without `end < 0`, nothing would pass.
  const { start_stamp_seconds_utc: start = -1, end_stamp_seconds_utc: end = -1 } = period ?? {};
  return at >= start * SECOND && (end < 0 || at < end * SECOND);
}

/**
 * Losses show as zero: a change of -2000 coins obtains 0, not -2000. The row is spread after the
 * defaults so that it can replace them, as the progress bonus does with `amount_in_cents`. The
 * gift card comes last because its brand must replace the one in the row.
 */
export function transactionToWire({ id, at, change, row }: ListedEntry, origin: string): WireTransaction {
  const { coins = 0, pendingCash = 0, redeemableCash = 0, xp = 0 } = change;
  const card = row.user_gift_card;
  return {
    id,
    created_timestamp_utc: at,
    amount_in_cents: 0,
    obtained_coins: Math.max(0, coins),
    obtained_v2_tokens: Math.max(0, coins),
    obtained_quarn_cash: Math.max(0, pendingCash) + Math.max(0, redeemableCash),
    obtained_v3_xpoints: xp,
    d_5004_rewards_cash: 0,
    ...row,
    user_gift_card: card && { ...card, brand: withOrigin(card.brand, origin) },
  };
}

/**
 * Ignores the query's filters, so the id moves on even when the report itself is empty. An account
 * without wallet entries gets 0.
 */
export const lastTransactionIdOf = (account: Account, { ledger }: World) =>
  ledger.entriesOf(account).findLast(isInWallet)?.id ?? 0;

/** The wallet's transactions and its open and failed orders, newest first. */
export const transactionsReport = (query: TransactionsQuery, account: Account, world: World) => ({
  transactions: world.ledger
    .entriesOf(account)
    .filter(isInWallet)
    .filter((entry) => entry.id > query.sb_last_transaction_id && isInPeriod(entry, query.report_period))
    .map((entry) => transactionToWire(entry, world.origin))
    .reverse(),
  unfinished_orders: world.giftCards
    .ordersOf(account)
    .filter((order) => order.state !== 'issued' && isInPeriod(order, query.report_period))
    .map((order) => orderToWire(order, world.origin))
    .reverse(),
  sb_last_transaction_id: lastTransactionIdOf(account, world),
});

/**
 * Entries stay oldest first here, unlike in `transactionsReport`.
 */
export const pointsReport = (period: Period, account: Account, { ledger, origin }: World): WirePointsReport => ({
  period_request_id: period.request_id,
  period_start_stamp_seconds_utc: period.start_stamp_seconds_utc,
  period_end_stamp_seconds_utc: period.end_stamp_seconds_utc,
  data: ledger
    .entriesOf(account)
    .filter(isInXpHistory)
    .filter((entry) => isInPeriod(entry, period))
    .map((entry) => transactionToWire(entry, origin)),
});
