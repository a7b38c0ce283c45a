/*
 * Builds the app's configuration by laying values over test fixtures. configOf hands the
 * permissions to permissionsOf, which fills in the addresses that depend on the server's origin,
 * and puts the result under default_pdata. In both functions the caller's changes are spread last,
 * so they win over the values given here. The spread is shallow: a change to default_pdata or
 * onboarding_promotion replaces that whole object, and what was built for it here is lost.
 */
import { GiftCardsStatus, TorvelProtocolVersion } from '@/common/codes/AppEnumerations';
import { type WireConfig, wireConfig, type WirePermissions, wirePermissions } from '@test/fixtures/config';

import { FeedPath } from './feed/LiveFeed';
import { RefusalCode } from './Refusal';
import { bundleListOf, shopBannersOf } from './shop/bundles';
import { arenasOf } from './social/arenas';
import { CATEGORY, channels } from './sport/channels';
import { conflictClass } from './sport/tabs';

/**
 * The feed address is the origin with its leading http turned into ws, so https becomes wss,
 * followed by the path for the protocol version. A torvel_endpoint among the changes still
 * replaces it.
 */
function permissionsOf(origin: string, changes: Partial<WirePermissions>): WirePermissions {
  // Reads the version from the changes alone, so without one there the app is sent to the plain
  // feed. Path and version have to agree, because a FeedConnection unzips either every frame it
  // receives or none.
  const isCompressed = changes.torvel_protocol_version === TorvelProtocolVersion.CONST_701_GZIP_SERIALIZED_JSON;
  const picture = (name: string) => `${origin}/promotions/${name}.webp`;
  return wirePermissions({
    gift_cards_status: GiftCardsStatus.CONST_5_UNAUTHENTICATED,
    onboarding_promotion: {
      promotion_image_url: picture('welcome'),
      promotion_image_resized_url: picture('welcomeSmall'),
      promotion_title: 'Start With a Gift',
      promotion_description:
        'Sign up and get <goldBoldText>10,000 Quarn Coins</goldBoldText> and <greenBoldText>1.00 Quarn Cash</greenBoldText> free.',
      sticky_bottom_sheet_banner_image_url: picture('plaque'),
      sticky_bottom_sheet_banner_title: 'Sign up and get 10,000 coins free',
      coins_url: picture('coins'),
      glow_for_shop_url: picture('cash'),
      multiplier: '2X',
      referral_text: 'You earn XP whenever your friend buys coins.',
    },
    global_banner_image_url: picture('banner'),
    global_banner_click_url: `${origin}/boosts`,
    ...shopBannersOf(origin),
    play_through_data: bundleListOf(),
    conflict_pcats: [CATEGORY],
    torvel_endpoint: origin.replace(/^http/, 'ws') + (isCompressed ? FeedPath.compressed : FeedPath.plain),
    caller_ip_address: '127.0.0.1',
    active_feed_arenas: arenasOf(origin),
    leaderboard_arenas: arenasOf(origin),
    ...changes,
  });
}

/** The configuration: the test fixture, with this server's own values on top. */
export const configOf = (
  origin: string,
  permissions: Partial<WirePermissions>,
  changes: Partial<WireConfig>,
): WireConfig =>
  wireConfig({
    channels,
    conflict_classes: [conflictClass],
    default_pdata: permissionsOf(origin, permissions),
    // Low enough for a new player to try everything with the welcome gift.
    credits_straight__min_pick_amount_in_cents: 100,
    credits_parlay__min_pick_amount_in_cents: 100,
    quarn_cash_straight__min_pick_amount_in_cents: 20,
    quarn_cash_parlay__min_pick_amount_in_cents: 20,
    // The app's Rewards page counts 2 XP for each open challenge, whatever is configured.
    v3_xpoints_for_complete_single_challenge: 2,
    xp_bonus_progress__amount_required_for_bonus: 500,
    xp_bonus_progress__amount_bonus: 50,
    rpm_status_check_url: `${origin}/avatar_vendor/status`,
    rpm_status_check_substring: 'online',
    error_codes_without_modal_error: [RefusalCode.codeSent, RefusalCode.codeAlreadySent],
    error_codes_for_fatal_sqp_quote_error: [RefusalCode.badCombination],
    ...changes,
  });
