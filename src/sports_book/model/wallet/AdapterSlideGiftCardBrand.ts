/*
 * Decodes the gift-card catalogue: brands, the values their cards come in, and the ways to redeem
 * them. The same brand decoder serves the catalogue, the cards a user owns and unfinished orders,
 * so a stricter check here affects all three.
 */
import { GiftCardRedemptionConfigType } from '@/common/codes/AppEnumerations';
import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { codeOf, listOf, record, whenAbsent } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterSlideGiftCardRedemptionMethod {
  /**
   * `m_info` is optional, so a method may be listed without a text.
   */
  static readonly decode = record({ m_info: Check.assertOptionalString });
}

/** A brand of the gift-card vendor. Card values are cents. */
export class AdapterSlideGiftCardBrand {
  /**
   * `cashback_in_promiles` counts in thousandths and becomes 40 when absent: for a card of 5000
   * cents that gives 5000 * 40 / 1000 = 200 cents. A 0 sent by the server is a value and not an
   * absence, so it means no cashback.
   */
  static readonly decode = record({
    b_uuid: Check.assertNonEmptyString,
    b_name: Check.assertNonEmptyString,
    b_icon_url: Check.assertNonEmptyString,
    b_legal_terms: Check.assertOptionalString,
    b_description: Check.assertOptionalString,
    v_category: Check.assertOptionalString,
    v_pos: Check.assertPositiveIntegerOrZero,
    cvc_denominations: AdapterHelper.decodeArrayOfIntegers,
    cvc_min_value: Check.assertPositiveInteger,
    cvc_max_value: Check.assertPositiveInteger,
    /** With 1 the user types an amount; otherwise the denominations are offered. */
    cvc_increment: Check.assertPositiveIntegerOrZero,
    rc_kind: codeOf(GiftCardRedemptionConfigType),
    rc_disclaimer: Check.assertOptionalString,
    rc_methods: listOf(AdapterSlideGiftCardRedemptionMethod.decode),
    is_popular: whenAbsent(Check.assertBoolean, false),
    cashback_in_promiles: whenAbsent(Check.assertPositiveIntegerOrZero, 40),
  });
}

export interface Data__Slide_GiftCardBrand extends ReturnType<typeof AdapterSlideGiftCardBrand.decode> {}

export class AdapterSlideAllGiftCardBrands {
  static readonly decode = record({ brands: listOf(AdapterSlideGiftCardBrand.decode) });
}

export interface Data__Slide_AllGiftCardBrands extends ReturnType<typeof AdapterSlideAllGiftCardBrands.decode> {}
