import {
  GiftCardsStatus,
  MoreMarketsChatCode,
  ServerUIMode,
  TorvelProtocolVersion,
} from '@/common/codes/AppEnumerations';
import { codeOf, listOf, record, setOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import { AdapterSBPlayThroughData } from '@/model/wallet/AdapterSBPlayThroughBundle';

import { AdapterSBArenaDef } from './AdapterSBArenaDef';
import { AdapterSBCasinoPromotion } from './AdapterSBCasinoPromotion';
import { AdapterSBOnboardingPromotion } from './AdapterSBOnboardingPromotion';
import { PollFantasyRequestMode } from './PollFantasyRequestMode';

/** "pdata": what the user may see and use, and where the servers are. */
export class Adapter__SB_Permissions_And_Common_Data {
  static readonly decode = record({
    /** Only events of these categories are shown. */
    conflict_pcats: setOf(Check.assertAnyInteger),
    /** If true, picks are placed with sports-book operation 21 rather than over the core protocol. */
    use_place_pick_v1: Check.assertBoolean,
    ui_mode: codeOf(ServerUIMode),
    gift_cards_status: codeOf(GiftCardsStatus),
    casino_promotion: AdapterSBCasinoPromotion.decode,
    onboarding_promotion: AdapterSBOnboardingPromotion.decode,
    torvel_endpoint: Check.assertOptionalString,
    torvel_protocol_version: codeOf(TorvelProtocolVersion),
    caller_ip_address: Check.assertOptionalString,
    cashier_social_banner_skin: Check.assertPositiveIntegerOrZero,
    cashier_social_banner_title: Check.assertOptionalString,
    cashier_social_banner_text: Check.assertOptionalString,
    cashier_cash_banner_skin: Check.assertPositiveIntegerOrZero,
    cashier_cash_banner_title: Check.assertOptionalString,
    cashier_cash_banner_text: Check.assertOptionalString,
    global_banner_image_url: Check.assertOptionalString,
    global_banner_click_url: Check.assertOptionalString,
    active_feed_arenas: listOf(AdapterSBArenaDef.decode),
    leaderboard_arenas: listOf(AdapterSBArenaDef.decode),
    cashier_social_banner_url: Check.assertOptionalString,
    cashier_cash_banner_url: Check.assertOptionalString,
    leaderboard_disabled: Check.assertBoolean,
    leaderboard_disabled_dialog_text: Check.assertOptionalString,
    leaderboard_disabled_dialog_title: Check.assertOptionalString,
    // "sever" is the server's spelling.
    core_sever_private_endpoint: Check.assertOptionalString,
    core_sever_public_endpoint: Check.assertOptionalString,
    proposals_feed_endpoint: Check.assertOptionalString,
    // Poll periods in ms: 2002x profile, 2003x pre-match, 2004x in-play; x is 1 after success, 2 after an error.
    config__personalized__20032: Check.assertAnyInteger,
    config__personalized__20031: Check.assertAnyInteger,
    config__personalized__20022: Check.assertAnyInteger,
    config__personalized__20021: Check.assertAnyInteger,
    config__personalized__20041: Check.assertAnyInteger,
    config__personalized__20042: Check.assertAnyInteger,
    more_markets_screen_chat_mode: codeOf(MoreMarketsChatCode),
    play_through_data: AdapterSBPlayThroughData.decode,
    affiliate_report_url: Check.assertOptionalString,
    /** In ms; 0 or less turns the poll off. */
    poll_fantasy_backend_period: Check.assertAnyInteger,
    poll_fantasy_backend_request_mode: codeOf(PollFantasyRequestMode),
  });
}

export type Data__SB_Permissions_And_Common_Data = ReturnType<typeof Adapter__SB_Permissions_And_Common_Data.decode>;

/** Used until the first server reply: light mode, no shop, no chat. */
const EMPTY: Data__SB_Permissions_And_Common_Data = {
  use_place_pick_v1: true,
  ui_mode: ServerUIMode.CODE_100_LIGHT_UI_MODE,
  gift_cards_status: GiftCardsStatus.CONST_1_HIDDEN,
  casino_promotion: {
    button_text: '',
    button_url: '',
    first_slide_first_text: '',
    first_slide_second_text: '',
    first_slide_third_text: '',
    first_slide_image_url: '',
    second_slide_first_text: '',
    second_slide_second_text: '',
    second_slide_third_text: '',
    second_slide_image_url: '',
    casino_follow_up_modal_first_text: '',
    casino_follow_up_modal_second_text: '',
    casino_follow_up_modal_third_text: '',
  },
  onboarding_promotion: {
    promotion_image_url: '',
    promotion_image_resized_url: '',
    promotion_title: '',
    promotion_description: '',
    sticky_bottom_sheet_banner_image_url: '',
    sticky_bottom_sheet_banner_title: '',
    coins_url: '',
    glow_for_shop_url: '',
    multiplier: '',
    referral_text: '',
  },
  conflict_pcats: new Set(),
  torvel_endpoint: '',
  torvel_protocol_version: TorvelProtocolVersion.CONST_0_PLAIN_TEXT_SERIALIZED_JSON,
  caller_ip_address: '',
  cashier_social_banner_skin: 0,
  cashier_social_banner_title: '',
  cashier_social_banner_text: '',
  cashier_cash_banner_skin: 0,
  cashier_cash_banner_title: '',
  cashier_cash_banner_text: '',
  global_banner_image_url: '',
  global_banner_click_url: '',
  active_feed_arenas: [],
  leaderboard_arenas: [],
  cashier_social_banner_url: '',
  cashier_cash_banner_url: '',
  leaderboard_disabled: false,
  leaderboard_disabled_dialog_text: '',
  leaderboard_disabled_dialog_title: '',
  core_sever_private_endpoint: '',
  core_sever_public_endpoint: '',
  proposals_feed_endpoint: '',
  config__personalized__20021: 0,
  config__personalized__20022: 0,
  config__personalized__20031: 0,
  config__personalized__20032: 0,
  config__personalized__20041: 0,
  config__personalized__20042: 0,
  more_markets_screen_chat_mode: MoreMarketsChatCode.CONST_7131_CHAT_NOT_AVAILABLE,
  play_through_data: { data: [] },
  affiliate_report_url: '',
  poll_fantasy_backend_period: -1,
  poll_fantasy_backend_request_mode: PollFantasyRequestMode.CONST_12301_DEFAULT,
};

export const Data__SB_Permissions_And_Common_Data = { EMPTY } as const;
