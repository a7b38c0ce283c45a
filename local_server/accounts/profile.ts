/*
 * Translates an account and the state of the world around it into the payloads that the app reads:
 * the full profile, the delta with permissions and latest events, and the short form used during
 * sign-up. Balances, picks, orders and redemptions are looked up on each call, so nothing is
 * cached here. Building a payload does not raise the account's version; that is left to
 * `changeAccount`.
 */
import { GiftCardsStatus, OwnershipAttributeCode, PickSelectionState } from '@/common/codes/AppEnumerations';
import type { WireTempAccount } from '@/model/account/ServerObj_Temp_Data_For_Complete_Profile';
import { type WireDeltaProfile, type WireProfile, wireProfile } from '@test/fixtures/profile';

import { type Account, bonusCodeOf, emailStateOf, isVerified } from './Account';
import { type KnownIds, lastEventsOf } from './lastEvents';
import { SECOND } from '../Clock';
import { CASH_CAP } from '../picks/limits';
import { isCash } from '../picks/Pick';
import { AFFILIATE_PATH } from '../protocols/affiliate';
import { bundleListOf } from '../shop/bundles';
import { arenasOf } from '../social/arenas';
import { LIMIT_CODE } from '../sport/channels';
import type { World } from '../World';

const AttributeState = { unverified: -1, claimed: 0, verified: 1 } as const;

/**
 * Cash is kept in cents and divided by 100 before formatting: 12,500 pending and 8,640 redeemable
 * cents give "211.40". Without the minimum of two digits it would read "211.4".
 */
const dollars = new Intl.NumberFormat('en-US', { minimumFractionDigits: 2 });

/**
 * A claimed phone number takes precedence over the confirmed one, so a user who is changing
 * numbers sees the new one as claimed. With no claim, an unverified number is sent as an empty
 * value. Times are rounded up to whole seconds, so that the app does not offer a new code or link
 * early: 1,500 ms becomes 2.
 */
function attributesOf(account: Account, { codes }: World) {
  const { phone, claimedPhone, isPhoneVerified } = account;
  const phoneState = isPhoneVerified ? 'verified' : 'unverified';
  return [
    {
      code: OwnershipAttributeCode.CONST_9121_PRIMARY_PHONE_NUMBER,
      value: claimedPhone || (isPhoneVerified ? phone : ''),
      state: AttributeState[claimedPhone ? 'claimed' : phoneState],
      min_claim_stamp_seconds_utc: Math.ceil(codes.endOf(claimedPhone) / SECOND),
    },
    {
      code: OwnershipAttributeCode.CONST_9122_PRIMARY_EMAIL,
      value: account.email,
      state: AttributeState[emailStateOf(account)],
      min_claim_stamp_seconds_utc: Math.ceil(account.nextEmailClaim / SECOND),
    },
  ];
}

/** Only verified players get the survey. */
const surveyOf = ({ origin }: World) => ({
  survey_title: 'How are we doing?',
  survey_description: 'Three questions, one minute. Help us decide what to build next.',
  survey_url: `${origin}/survey`,
  survey_logo_url: `${origin}/promotions/survey.webp`,
});

/**
 * `coins` includes the fresh coins, so the two token fields split the total instead of repeating
 * it: 10,000 coins of which 2,000 are fresh are sent as 2,000 and 8,000.
 */
export function profileOf(account: Account, world: World): WireProfile {
  const { coins, freshCoins, pendingCash, redeemableCash, xp, xpProgress } = world.ledger.balancesOf(account);
  const picks = world.book.picksOf(account);
  const open = picks.filter(({ state }) => state === PickSelectionState.CONST_501_PENDING);
  // A subset of the open picks, which is why the token count below is a subtraction: five open
  // picks with two in cash leave three in tokens. The stakes of this subset add up to the locked
  // cash, 0 when there are none.
  const openInCash = open.filter(isCash);
  return wireProfile({
    obj_version: account.version,
    user_id: account.id,
    username: account.username,
    sb_affiliate_hash: `invite${account.id}`,
    own_bonus_code: bonusCodeOf(account),
    r_5005_v2_tokens: freshCoins,
    r_5008_v2_qtokens: coins - freshCoins,
    r_5009_v3_xpoints: xp,
    r_5010_v4_xp_bonus_progress_tokens: xpProgress,
    r_5011_v5_playable_quarn_cash: pendingCash,
    r_5013_v5_redeemable_quarn_cash: redeemableCash,
    v_total_balance_on_home_screen: `${dollars.format((pendingCash + redeemableCash) / 100)} Quarn Cash`,
    ...world.redemptions.profileFieldsOf(account),
    qc_limits: [{ limit_code: LIMIT_CODE, max_amount_in_cents: CASH_CAP }],
    d_51002_tokens_active_picks_count: open.length - openInCash.length,
    d_51003_quarn_cash_locked_amount: openInCash.reduce((sum, { stake }) => sum + stake, 0),
    d_51004_quarn_cash_active_picks_count: openInCash.length,
    s_1_total_picks: picks.length,
    open_orders_count: world.giftCards.openCountOf(account),
    open_iap_purchases_count: world.storePurchases.openCountOf(account),
    may_display_rate_us_nag: account.ratingAskedAt > 0,
    may_display_rate_us_reason: account.ratingAskedAt > 0 ? 'asked on the control page' : '',
    attributes: attributesOf(account, world),
    ...(isVerified(account) && surveyOf(world)),
    personal_info: { ...account.details, first_name: account.firstName, last_name: account.lastName },
    place_pick_play_through_mode: account.playThroughMode,
    identity_verification_status: account.identity,
    account_details_status: account.detailsStatus,
  });
}

/**
 * The order of the spreads sets the precedence: configuration defaults, then values derived from
 * the account, then the world's permissions, then the account's own. A gift-card status set for
 * one account therefore beats the one derived from its identity. An account under review does not
 * count as verified, so until approval it gets the unverified status and an empty report address.
 * Without `known`, the latest events are compared with 0.
 */
export const deltaProfileOf = (account: Account, world: World, known: KnownIds = {}): WireDeltaProfile => ({
  user_pdata: {
    ...world.config.default_pdata,
    gift_cards_status: isVerified(account) ? GiftCardsStatus.CONST_2_AVAILABLE : GiftCardsStatus.CONST_3_UNVERIFIED,
    affiliate_report_url: isVerified(account) ? world.origin + AFFILIATE_PATH : '',
    active_feed_arenas: arenasOf(world.origin, account.id),
    leaderboard_arenas: arenasOf(world.origin, account.id),
    play_through_data: bundleListOf(Math.ceil(account.nextFreeClaim / SECOND)),
    ...world.permissions,
    ...account.permissions,
  },
  ...lastEventsOf(account, world, known),
});

/**
 * The two `required` flags are the inverse of what the account stores: an account with
 * `isPhoneVerified: false` is sent as requiring a phone number, even if `is_completed` is true.
 */
export const tempAccountOf = (account: Account): WireTempAccount => ({
  id: account.id,
  username: account.username,
  first_name: account.firstName,
  last_name: account.lastName,
  is_completed: account.isCompleted,
  is_primary_phone_number_required: !account.isPhoneVerified,
  is_accept_terms_of_use_required: !account.hasAcceptedTerms,
});
