import { TransactionType as Type } from '@/common/codes/ServerEnumerations';
import { TimeUtils } from '@/common/time/TimeUtils';
import type { VisualTransaction } from '@/store/app_utils/transactions';

const PROCESSING_TYPES: Partial<Record<Type, Type>> = {
  [Type.CONST_4131_ADMIN_OPERATION_WITHDRAWAL_REQUEST_APPROVED]:
    Type.CONST_9131_ADMIN_OPERATION_WITHDRAWAL_REQUEST_PENDING,
  [Type.CONST_4141_MAZOOMA_TRANSFER_CONFIRMED_SUCCESS]: Type.CONST_9141_MAZOOMA_TRANSFER_CONFIRMED_PENDING,
  [Type.CONST_4171_FISERV_TRANSFER_CONFIRMED_SUCCESS]: Type.CONST_9171_FISERV_TRANSFER_CONFIRMED_PENDING,
};

/** The server reports a payout as paid before the money arrives, so for 24 hours it is shown as still processing. */
export function shownAt(now: number, transaction: VisualTransaction): VisualTransaction {
  const type = PROCESSING_TYPES[transaction.type];
  if (!type || 'brand' in transaction) return transaction;
  return now - transaction.created_timestamp_utc < TimeUtils._oneDayInMs ? { ...transaction, type } : transaction;
}
