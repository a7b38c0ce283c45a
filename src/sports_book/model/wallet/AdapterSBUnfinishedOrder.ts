/*
 * Decodes one gift-card order with its state and its brand; the transactions report lists such
 * orders beside its transactions.
 */
import { UnfinishedOrderStateCategory } from '@/common/codes/AppEnumerations';
import { codeOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterSlideGiftCardBrand } from './AdapterSlideGiftCardBrand';

/** A gift-card order that is under way or has failed. */
export class AdapterSBUnfinishedOrder {
  /**
   * `state_category` is tied to an enumeration, while `state_code` may be any integer from 0 up,
   * so the category is the field to branch on. Both stamps are in seconds and need a factor of
   * 1000 for a `Date`.
   */
  static readonly decode = record({
    id: Check.assertPositiveIntegerOrZero,
    created_stamp_sec_utc: Check.assertPositiveInteger,
    updated_stamp_sec_utc: Check.assertPositiveInteger,
    amount_denomination: Check.assertPositiveIntegerOrZero,
    state_category: codeOf(UnfinishedOrderStateCategory),
    state_code: Check.assertPositiveIntegerOrZero,
    brand: AdapterSlideGiftCardBrand.decode,
  });
}

export interface Data__SB_Unfinished_Order extends ReturnType<typeof AdapterSBUnfinishedOrder.decode> {}
