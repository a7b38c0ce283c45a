import { Adapter__SB_Permissions_And_Common_Data } from '@/model/config/Adapter__SB_Permissions_And_Common_Data';
import { from, nullable, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import { AdapterQCMTransaction } from '@/model/wallet/AdapterQCMTransaction';
import { AdapterSBUnfinishedOrder } from '@/model/wallet/AdapterSBUnfinishedOrder';

export class AdapterSBLogroV2AllDailyChallengesCompleted {
  static readonly decode = record({
    id: Check.assertPositiveInteger,
    type: Check.assertPositiveInteger,
    total_amount_v3_xpoints: Check.assertPositiveIntegerOrZero,
  });
}

export interface Data__SB_AllDailyChallengesCompleted extends ReturnType<
  typeof AdapterSBLogroV2AllDailyChallengesCompleted.decode
> {}

const transaction = nullable(AdapterQCMTransaction.decode);

/** The user's permissions, and the latest record of each kind that triggers a one-time notification. */
export class AdapterSBXDeltaProfile {
  static readonly decode = record({
    user_pdata: Adapter__SB_Permissions_And_Common_Data.decode,
    d_51207_last_v4_xpoints_bonus: transaction,
    d_51206_last_v2_completed_daily_challenge: nullable(AdapterSBLogroV2AllDailyChallengesCompleted.decode),
    d_51221_last_v2_transaction_id: Check.assertPositiveIntegerOrZero,
    d_51231_last_v3_purchase_error_order: nullable(AdapterSBUnfinishedOrder.decode),
    d_51232_last_v3_purchase_success_transaction: transaction,
    d_51241_last_v3_order_updates_tracker: Check.assertPositiveIntegerOrZero,
    // The wire has two underscores before the transaction type.
    d_51250_last_transaction_4115_mail_in_entry: from('d_51250_last_transaction__4115_mail_in_entry', transaction),
    d_51251_last_transaction_4116_pending_qc_credit: from(
      'd_51251_last_transaction__4116_pending_qc_credit',
      transaction,
    ),
    d_51252_last_transaction_4117_cleared_qc_credit: from(
      'd_51252_last_transaction__4117_cleared_qc_credit',
      transaction,
    ),
  });
}

export interface Data__SB_XDeltaProfile extends ReturnType<typeof AdapterSBXDeltaProfile.decode> {}
