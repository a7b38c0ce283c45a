import { record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterSBOnboardingPromotion {
  static readonly decode = record({
    promotion_image_url: Check.assertNonEmptyString,
    promotion_image_resized_url: Check.assertNonEmptyString,
    promotion_title: Check.assertNonEmptyString,
    promotion_description: Check.assertNonEmptyString,
    sticky_bottom_sheet_banner_image_url: Check.assertNonEmptyString,
    sticky_bottom_sheet_banner_title: Check.assertNonEmptyString,
    /** The shop's banner in coins mode. */
    coins_url: Check.assertNonEmptyString,
    /** The shop's banner in cash mode. */
    glow_for_shop_url: Check.assertNonEmptyString,
    /** The ribbon on bundles of double value. */
    multiplier: Check.assertNonEmptyString,
    referral_text: Check.assertNonEmptyString,
  });
}

export interface Data__SB_OnboardingPromotion extends ReturnType<typeof AdapterSBOnboardingPromotion.decode> {}
