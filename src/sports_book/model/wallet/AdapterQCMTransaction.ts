/*
 * Decodes wallet transactions whose parts depend on their type. The decoder first reads `type`
 * alone, then picks a full decoder from a table, and that one reads the same object. The variants
 * come from one factory and yield the same fields, with null for a part that the type does not
 * carry, so callers work with a single transaction type.
 */
import { TransactionType } from '@/common/codes/ServerEnumerations';
import {
  choice,
  codeOf,
  constant,
  from,
  listOf,
  message,
  record,
  type Decoder,
  type WireOf,
} from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterQCMReferralReportItem } from './AdapterQCMGetReferralReportResponse';
import { AdapterSBUnfinishedOrder } from './AdapterSBUnfinishedOrder';
import { AdapterSlideUserGiftCard } from './AdapterSlideUserGiftCard';

/** A part that only some types of transaction carry. */
type PartOfSome<D extends Decoder<unknown>> = Decoder<ReturnType<D> | null, WireOf<D> | null | undefined>;

/**
 * What a type may override; whatever it leaves out falls back to the defaults of `transaction`.
 */
interface TypeDependentRows {
  readonly giftCard?: PartOfSome<typeof AdapterSlideUserGiftCard.decode>;
  readonly referral?: PartOfSome<typeof AdapterQCMReferralReportItem.decode>;
  readonly amount?: Decoder<number, number>;
}

/**
 * Yields null in place of decoding, so a gift card or referral row is ignored on a type that is
 * not set up to carry it.
 */
const notRead = constant(null);

/**
 * The default check on `amount` rejects negative values, and the result is named `amount` though
 * the server sends `amount_in_cents`.
 */
const transaction = ({
  giftCard = notRead,
  referral = notRead,
  amount = Check.assertPositiveIntegerOrZero,
}: TypeDependentRows) =>
  record({
    type: codeOf(TransactionType),
    user_gift_card: giftCard,
    referral_data: referral,
    amount: from('amount_in_cents', amount),
    id: Check.assertPositiveInteger,
    created_timestamp_utc: Check.assertPositiveInteger,
    obtained_coins: Check.assertPositiveIntegerOrZero,
    obtained_v2_tokens: Check.assertPositiveIntegerOrZero,
    obtained_quarn_cash: Check.assertPositiveIntegerOrZero,
    obtained_v3_xpoints: Check.assertAnyInteger,
    d_5004_rewards_cash: Check.assertAnyInteger,
  });

const plain = transaction({});
const withGiftCard = transaction({ giftCard: AdapterSlideUserGiftCard.decode });

/**
 * Lists the exceptions alone. `typeof plain` holds each variant to the same shape. A correction
 * may take money away, so its amount may be negative: -500 passes there and fails under the
 * default check.
 */
const BY_TYPE: Partial<Record<TransactionType, typeof plain>> = {
  [TransactionType.CONST_4062_SLIDE_GIFT_CARD_CASHBACK]: withGiftCard,
  [TransactionType.CONST_4063_SLIDE_GIFT_CARD_PURCHASE_WITHOUT_CASHBACK]: withGiftCard,
  [TransactionType.CONST_4038_REFERRAL_PARENT_BONUS_FOR_REWARDS_CASH_PURCHASE_TOKENS_BUNDLE]: transaction({
    referral: AdapterQCMReferralReportItem.decode,
  }),
  [TransactionType.CONST_4113_ADMIN_OPERATION_REWARDS_CASH_CORRECTION]: transaction({ amount: Check.assertAnyInteger }),
};

export class AdapterQCMTransaction {
  /**
   * A gift-card cashback finds `withGiftCard` and has its card decoded; a type without an entry
   * gets undefined from the table and so falls to `plain`.
   */
  static readonly decode = choice(record({ type: codeOf(TransactionType) }), ({ type }) => BY_TYPE[type] ?? plain);
}

export interface Data__QCM_Transaction extends ReturnType<typeof AdapterQCMTransaction.decode> {}

export class AdapterQCMGetTransactionsReportResponse {
  /**
   * Unfinished orders come in a list of their own and have another shape, so a view that shows
   * both has to merge them.
   */
  static readonly decode = message('QCM__Get_Transactions_Report__Response', {
    transactions: listOf(AdapterQCMTransaction.decode),
    unfinished_orders: listOf(AdapterSBUnfinishedOrder.decode),
    sb_last_transaction_id: Check.assertOptionalInteger,
  });
}
