import type { UnfinishedOrderStateCategory } from '@/common/codes/AppEnumerations';
import { TransactionType } from '@/common/codes/ServerEnumerations';
import { Constants } from '@/common/config/Constants';
import type { Data__QCM_Transaction } from '@/model/wallet/AdapterQCMTransaction';
import type { Data__SB_Unfinished_Order } from '@/model/wallet/AdapterSBUnfinishedOrder';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { perList } from '@/store/perList';

/** A gift-card order in the transaction list. The server may send type 4070 too, so identify an order by `brand`. */
export interface UnfinishedTransaction {
  readonly id: number;
  readonly type: TransactionType.CONST_4070_SLIDE_UNFINISHED_TRANSACTION;
  readonly created_timestamp_utc: number;
  readonly state: UnfinishedOrderStateCategory;
  readonly brand: Data__Slide_GiftCardBrand;
  readonly statusCode: number;
}

export type VisualTransaction = Data__QCM_Transaction | UnfinishedTransaction;

const purchaseToUnfinishedTransaction = (order: Data__SB_Unfinished_Order): UnfinishedTransaction => ({
  id: order.id,
  type: TransactionType.CONST_4070_SLIDE_UNFINISHED_TRANSACTION,
  created_timestamp_utc: order.created_stamp_sec_utc * 1000,
  state: order.state_category,
  brand: order.brand,
  statusCode: order.state_code,
});

/** Newest first. */
export function mapTransactionsDataToVisualList(report: {
  readonly transactions: readonly Data__QCM_Transaction[];
  readonly unfinished_orders?: readonly Data__SB_Unfinished_Order[] | null;
}): VisualTransaction[] {
  const orders = report.unfinished_orders?.map(purchaseToUnfinishedTransaction) ?? [];
  return [...report.transactions, ...orders].sort((a, b) => b.created_timestamp_utc - a.created_timestamp_utc);
}

const isPending = ({ type }: VisualTransaction) => Constants.cancelableTransactionTypes.includes(type);
const isOutcome = ({ type }: VisualTransaction) => Constants.processedTransactionTypes.includes(type);

const lastRedemptionStep = perList((shown: readonly VisualTransaction[]) => ({
  row: shown.find((row) => isPending(row) || isOutcome(row)),
}));

/** Only the newest pending redemption can be cancelled, and only while no outcome is newer. */
export function isCancelButtonVisibleFactory(transaction: VisualTransaction, shown: readonly VisualTransaction[]) {
  const { row } = lastRedemptionStep(shown);
  // Orders and transactions are numbered separately, so the id alone does not identify a row.
  return row !== undefined && isPending(row) && row.id === transaction.id && row.type === transaction.type;
}
