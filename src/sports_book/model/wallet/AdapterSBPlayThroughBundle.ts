import { BundleBonusSkin, BundleOfferSkin } from '@/common/codes/ServerEnumerations';
import { codeOf, listOf, nullable, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

/** One play-through option of a cash bundle. Its code and goods replace the bundle's when it is bought. */
export class AdapterSBPlayThroughBundleBonus {
  static readonly decode = record({
    amount_quarn_cash: Check.assertPositiveInteger,
    bundle_code: Check.assertNonEmptyString,
    multiplier_in_percents: Check.assertPositiveInteger,
    level_2_skin: codeOf(BundleBonusSkin),
    serialized_goods: Check.assertOptionalString,
  });
}

export interface Data__SB_PlayThroughBundleBonus extends ReturnType<typeof AdapterSBPlayThroughBundleBonus.decode> {}

export class AdapterSBPlayThroughBundle {
  static readonly decode = record({
    amount_social_coins: Check.assertAnyInteger,
    level_1_skin: codeOf(BundleOfferSkin),
    level_2_data: nullable(listOf(AdapterSBPlayThroughBundleBonus.decode)),
    /** 0 marks the free bundle. */
    price_in_cents: Check.assertPositiveIntegerOrZero,
    v_bonus_banner: Check.assertOptionalString,
    amount_quarn_cash: Check.assertAnyInteger,
    bundle_code: Check.assertNonEmptyString,
    serialized_goods: Check.assertOptionalString,
    /** The earliest time at which the free bundle can be claimed again. */
    min_next_obtain_stamp_sec: Check.assertOptionalInteger,
  });
}

export interface Data__SB_PlayThroughBundle extends ReturnType<typeof AdapterSBPlayThroughBundle.decode> {}

export class AdapterSBPlayThroughData {
  static readonly decode = record({ data: listOf(AdapterSBPlayThroughBundle.decode) });
}
