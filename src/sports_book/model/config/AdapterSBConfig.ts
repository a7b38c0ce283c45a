import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { converted, from, listOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { Adapter__SB_Permissions_And_Common_Data } from './Adapter__SB_Permissions_And_Common_Data';
import { AdapterSBChannel } from './AdapterSBChannel';
import { AdapterSBConflictClassDef } from './AdapterSBConflictClassDef';

/** Configuration that applies to every user. */
export class AdapterSBConfig {
  static readonly decode = record({
    obj_version: Check.assertPositiveInteger,
    reward_cash_per_referral_in_cents: Check.assertPositiveIntegerOrZero,
    min_user_profile_id_which_requires_kyc_before_place_pick: Check.assertAnyInteger,
    min_amount_for_withdraw_in_cents: Check.assertPositiveIntegerOrZero,
    max_number_of_selections_total: Check.assertPositiveIntegerOrZero,
    max_number_of_selections_in_straight_mode: Check.assertPositiveIntegerOrZero,
    max_number_of_selections_in_parlay_mode: Check.assertPositiveIntegerOrZero,
    max_number_of_selections_in_sgp_mode: Check.assertPositiveIntegerOrZero,
    max_number_of_selections_in_sgp_plus_mode: Check.assertPositiveIntegerOrZero,
    quarn_cash_straight__min_pick_amount_in_cents: Check.assertPositiveIntegerOrZero,
    quarn_cash_straight__max_pick_amount_in_cents: Check.assertPositiveIntegerOrZero,
    quarn_cash_straight__max_payout_in_cents: Check.assertPositiveIntegerOrZero,
    quarn_cash_parlay__min_pick_amount_in_cents: Check.assertPositiveIntegerOrZero,
    quarn_cash_parlay__max_pick_amount_in_cents: Check.assertPositiveIntegerOrZero,
    quarn_cash_parlay__max_payout_in_cents: Check.assertPositiveIntegerOrZero,
    // These six are in whole coins, despite their names.
    credits_straight__min_pick_amount_in_cents: Check.assertPositiveIntegerOrZero,
    credits_straight__max_pick_amount_in_cents: Check.assertPositiveIntegerOrZero,
    credits_straight__max_payout_in_cents: Check.assertPositiveIntegerOrZero,
    credits_parlay__min_pick_amount_in_cents: Check.assertPositiveIntegerOrZero,
    credits_parlay__max_pick_amount_in_cents: Check.assertPositiveIntegerOrZero,
    credits_parlay__max_payout_in_cents: Check.assertPositiveIntegerOrZero,
    xp_bonus_progress__amount_required_for_bonus: Check.assertPositiveIntegerOrZero,
    xp_bonus_progress__amount_bonus: Check.assertPositiveIntegerOrZero,
    xp_bonus_referral__max_amount_per_child: Check.assertPositiveIntegerOrZero,
    xp_bonus_referral__percent_from_child_purchase: Check.assertPositiveIntegerOrZero,
    channels: listOf(AdapterSBChannel.decode),
    v3_xpoints_for_complete_single_challenge: Check.assertPositiveIntegerOrZero,
    v3_xpoints_for_complete_all_daily_challenges: Check.assertPositiveIntegerOrZero,
    error_codes_without_modal_error: AdapterHelper.decodeArrayOfIntegers,
    error_codes_for_fatal_sqp_quote_error: AdapterHelper.decodeArrayOfIntegers,
    error_codes_for_hide_in_ticket_sqp_error: AdapterHelper.decodeArrayOfIntegers,
    onboarding_ad_amount_bonus: Check.assertPositiveInteger,
    onboarding_ad_amount_purchase: Check.assertPositiveInteger,
    max_cashback_in_promiles_for_slide: from(
      'max_cashback_percent_for_slide',
      converted(Check.assertPositiveInteger, (percent) => percent * 10),
    ),
    conflict_classes: listOf(AdapterSBConflictClassDef.decode),
    /** Used until the user's own permissions arrive. */
    default_pdata: Adapter__SB_Permissions_And_Common_Data.decode,
    amount_which_requires_level_2_verification: Check.assertPositiveIntegerOrZero,
    referral_bonus__percent_from_child_purchase: Check.assertPositiveIntegerOrZero,
    /** The title of the invite-friends offer. */
    referral_bonus__text_1: Check.assertOptionalString,
    /** Its disclaimer. */
    referral_bonus__text_2: Check.assertOptionalString,
    /** How picks earn XP. */
    server_config__text_11: Check.assertOptionalString,
    /** How challenges earn XP. */
    server_config__text_21: Check.assertOptionalString,
    /** The disclaimer of coin purchases. */
    server_config__text_41: Check.assertOptionalString,
    /** 101 hides the e-mail sign-in. */
    auth_mode: Check.assertPositiveIntegerOrZero,
    rpm_status_check_url: Check.assertNonEmptyString,
    /** The field of the avatar service's status reply that shows the service is up. */
    rpm_status_check_substring: Check.assertNonEmptyString,
  });
}

export interface Data__SB_Config extends ReturnType<typeof AdapterSBConfig.decode> {}
