/*
 * Decodes a bought gift card with its number, its balance and the whole record of its brand. The
 * two gift-card types of transaction carry it as `user_gift_card`.
 */
import { record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterSlideGiftCardBrand } from './AdapterSlideGiftCardBrand';

/** A gift card that the user has bought. */
export class AdapterSlideUserGiftCard {
  /**
   * `card_number` belongs to the gift card and is required, while `credit_card_number` is
   * optional. `card_barcode_kind` is required but `card_barcode_value` is not, so a kind does not
   * mean that there is a barcode to draw.
   */
  static readonly decode = record({
    amount_denomination: Check.assertPositiveIntegerOrZero,
    amount_paid_via_credit_card: Check.assertPositiveIntegerOrZero,
    amount_paid_via_points: Check.assertPositiveIntegerOrZero,
    brand_name: Check.assertNonEmptyString,
    card_barcode_kind: Check.assertNonEmptyString,
    card_barcode_value: Check.assertOptionalString,
    card_csc: Check.assertOptionalString,
    card_number: Check.assertNonEmptyString,
    amount_cashback: Check.assertPositiveIntegerOrZero,
    amount_balance: Check.assertPositiveIntegerOrZero,
    credit_card_number: Check.assertOptionalString,
    brand: AdapterSlideGiftCardBrand.decode,
  });
}

export interface Data__Slide_UserGiftCard extends ReturnType<typeof AdapterSlideUserGiftCard.decode> {}
