import {
  IdentityVerificationStatus,
  PlacePickPlayThroughMode,
  UserAccountDetailsStatus,
} from '@/common/codes/AppEnumerations';
import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { codeOf, converted, from, listOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterSBUserPersonalInfo } from './AdapterSBUserPersonalInfo';

const COINS_STAKED_PER_XP = 1000;

/** The largest cash stake of one straight selection, on the channels that name this code. */
export class Adapter__SB_QuarnCash_Place_Straight_Pick_Selection_Limit_Def {
  static readonly decode = record({
    limit_code: Check.assertAnyInteger,
    max_amount_in_cents: Check.assertAnyInteger,
  });
}

export interface Data__SB_QuarnCash_Place_Straight_Pick_Selection_Limit_Def extends ReturnType<
  typeof Adapter__SB_QuarnCash_Place_Straight_Pick_Selection_Limit_Def.decode
> {}

/** A phone number or an e-mail address. */
export class AdapterSBUserProfileAttribute {
  static readonly decode = record({
    /** An `OwnershipAttributeCode`, or one that the app does not know. */
    code: Check.assertAnyInteger,
    value: Check.assertOptionalString,
    /** -1 unverified, 0 claimed, above 0 verified. */
    state: Check.assertAnyInteger,
    /** The earliest time at which a new code or link may be requested. */
    min_claim_stamp_seconds_utc: Check.assertPositiveIntegerOrZero,
  });
}

export interface Data__SB_UserProfile_Attribute extends ReturnType<typeof AdapterSBUserProfileAttribute.decode> {}

const profile = record({
  /** Coins that still earn XP when they are staked. */
  r_5005_v2_tokens: Check.assertAnyInteger,
  /** All other coins. */
  r_5008_v2_qtokens: Check.assertAnyInteger,
  r_5011_v5_playable_quarn_cash: Check.assertAnyInteger,
  r_5013_v5_redeemable_quarn_cash: Check.assertAnyInteger,
  v_total_balance_on_home_screen: Check.assertNonEmptyString,
  obj_version: Check.assertPositiveInteger,
  amount_v3_xpoints: from('r_5009_v3_xpoints', Check.assertAnyInteger),
  amount_xp_bonus_progress_tokens: from('r_5010_v4_xp_bonus_progress_tokens', Check.assertAnyInteger),
  sb_affiliate_hash: Check.assertNonEmptyString,
  open_iap_purchases_count: Check.assertPositiveIntegerOrZero,
  open_orders_count: Check.assertPositiveIntegerOrZero,
  may_display_rate_us_nag: Check.assertBoolean,
  may_display_rate_us_reason: Check.assertOptionalString,
  qc_limits: listOf(Adapter__SB_QuarnCash_Place_Straight_Pick_Selection_Limit_Def.decode),
  v2_withdraw_limits_allowed_amount: Check.assertAnyInteger,
  last_withdraw_visual_date: Check.assertOptionalString,
  next_withdraw_min_visual_date: Check.assertOptionalString,
  next_withdraw_days_left: Check.assertPositiveIntegerOrZero,
  attributes: listOf(AdapterSBUserProfileAttribute.decode),
  referrer_id: Check.assertPositiveIntegerOrZero,
  referrer_username: Check.assertOptionalString,
  own_bonus_code: Check.assertOptionalString,
  survey_title: Check.assertOptionalString,
  survey_logo_url: Check.assertOptionalString,
  survey_description: Check.assertOptionalString,
  survey_button_label: Check.assertOptionalString,
  survey_url: Check.assertOptionalString,
  survey_webview_title: Check.assertOptionalString,
  d_51071_withdraw__locked_amount: Check.assertPositiveIntegerOrZero,
  d_51072_withdraw__locked_count: Check.assertPositiveIntegerOrZero,
  d_51073_withdraw__total_approved_amount: Check.assertPositiveIntegerOrZero,
  identity_verification_status: codeOf(IdentityVerificationStatus),
  d_51002_tokens_active_picks_count: Check.assertPositiveIntegerOrZero,
  d_51003_quarn_cash_locked_amount: Check.assertPositiveIntegerOrZero,
  d_51004_quarn_cash_active_picks_count: Check.assertPositiveIntegerOrZero,
  pick_delay_acceptance_timeout_millis: Check.assertPositiveIntegerOrZero,
  withdraw_7303__CASH_APP__max_amount: Check.assertPositiveIntegerOrZero,
  withdraw_7304__SKRILL__max_amount: Check.assertPositiveIntegerOrZero,
  withdraw_7305__BITCOIN__max_amount: Check.assertPositiveIntegerOrZero,
  withdraw_7306__MAZOOMA_VERIFIED__max_amount: Check.assertPositiveIntegerOrZero,
  withdraw_7307__MAZOOMA_INSTANT__max_amount: Check.assertPositiveIntegerOrZero,
  withdraw_7308__FISERV_VERIFIED__max_amount: Check.assertPositiveIntegerOrZero,
  withdraw_min_days_between_withdraws: Check.assertPositiveIntegerOrZero,
  withdraw_max_days_to_process_withdraw: Check.assertPositiveIntegerOrZero,
  user_id: Check.assertPositiveIntegerOrZero,
  personal_info: AdapterSBUserPersonalInfo.decode,
  username: Check.assertNonEmptyString,
  /** Codes of `PaymentVendor`; "avalable" is the server's spelling. */
  avalable_payment_vendors: AdapterHelper.decodeArrayOfIntegers,
  s_1_total_picks: Check.assertAnyInteger,
  s_3_total_money_in_purchase_count: Check.assertAnyInteger,
  account_details_status: codeOf(UserAccountDetailsStatus),
  place_pick_play_through_mode: codeOf(PlacePickPlayThroughMode),
});

export class AdapterSBUserProfile {
  static readonly decode = converted(profile, ({ r_5005_v2_tokens, r_5008_v2_qtokens, ...fields }) => ({
    ...fields,
    /** The coin balance. */
    amount_v2_tokens: r_5005_v2_tokens + r_5008_v2_qtokens,
    /** May have a fraction. */
    amount_max_v3_xpoints_for_place_pick: r_5005_v2_tokens / COINS_STAKED_PER_XP,
  }));
}

export interface Data__SB_UserProfile extends Readonly<ReturnType<typeof AdapterSBUserProfile.decode>> {}
