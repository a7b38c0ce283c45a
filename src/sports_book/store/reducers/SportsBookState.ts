import { PickType, RawPeriodType, UIConstants } from '@/common/codes/AppEnumerations';
import type { Data__SB_UserProfile } from '@/model/account/AdapterSBUserProfile';
import type { Data__SB_XDeltaProfile } from '@/model/account/AdapterSBXDeltaProfile';
import { Data__SB_Permissions_And_Common_Data } from '@/model/config/Adapter__SB_Permissions_And_Common_Data';
import type { Data__SB_Config } from '@/model/config/AdapterSBConfig';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { Data__SB_Players } from '@/model/feed/AdapterPlayers';
import type { Data__SB_Public_Challenges_Report } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import type { EventStatsDetail } from '@/model/social/eventStats';
import type { Data__SB_Points_Transaction_PeriodReport } from '@/model/wallet/Adapter__SB_Points_Transaction_PeriodReport';
import type { PaymentMethodToken } from '@/model/wallet/AdapterQCMPaymentMethodToken';
import type { Data__Slide_AllGiftCardBrands } from '@/model/wallet/AdapterSlideGiftCardBrand';
import type { TransactionsReport } from '@/store/actions/serverState';
import type { Data__SB_ShoppingCart, SGPStatusData, ShoppingCartUI } from '@/store/records/ShoppingCart';
import { FeedMergeUtils, type FeedState } from '@/store/rules/FeedMergeUtils';

import { INITIAL_CONFIG, INITIAL_PROFILE } from './placeholders';

export interface SportsBookState extends FeedState {
  /** The events that `pdata` lets the user see: pre-match first, then in-play. */
  readonly events: readonly Data__SB_SportEvent[];
  readonly last_prematch_conflicts: readonly Data__SB_SportEvent[];
  readonly last_inplay_conflicts: readonly Data__SB_SportEvent[];
  readonly eventStats: Readonly<Record<string, EventStatsDetail>>;
  readonly players: Data__SB_Players;
  readonly config: Data__SB_Config;
  readonly profile: Data__SB_UserProfile;
  /** The last record or id of each kind of notification. */
  readonly x_delta_profile: Omit<Data__SB_XDeltaProfile, 'user_pdata'>;
  /** The active permissions: the user's once loaded, else the default. Keeps its identity while unchanged. */
  readonly pdata: Data__SB_Permissions_And_Common_Data;
  readonly last_default_pdata: Data__SB_Permissions_And_Common_Data | null;
  readonly last_user_pdata: Data__SB_Permissions_And_Common_Data | null;
  readonly points_transaction_report: Data__SB_Points_Transaction_PeriodReport;
  readonly today_challenges_report: Data__SB_Public_Challenges_Report;
  readonly slide_card_brands: Data__Slide_AllGiftCardBrands;
  readonly lastTransactionsReport: {
    readonly transactions: TransactionsReport['transactions'];
    readonly unfinishedOrders: TransactionsReport['unfinished_orders'];
  };
  readonly paymentTokens: readonly PaymentMethodToken[];
  readonly shopping_cart: Data__SB_ShoppingCart;
  readonly shopping_cart_ui: ShoppingCartUI;
  readonly isAltPropButtonEnabled: boolean;
}

export const NO_QUOTE: SGPStatusData = { totalCoeff: 0, shouldRequestNewCoeff: false, coeffOnSubmitDidChange: false };

export const INITIAL_SPORTS_BOOK: SportsBookState = {
  events: [],
  last_prematch_conflicts: [],
  last_inplay_conflicts: [],
  ...FeedMergeUtils.EMPTY,
  eventStats: {},
  players: {},
  config: INITIAL_CONFIG,
  profile: INITIAL_PROFILE,
  x_delta_profile: {
    d_51207_last_v4_xpoints_bonus: null,
    d_51206_last_v2_completed_daily_challenge: null,
    d_51221_last_v2_transaction_id: 0,
    d_51231_last_v3_purchase_error_order: null,
    d_51232_last_v3_purchase_success_transaction: null,
    d_51241_last_v3_order_updates_tracker: 0,
    d_51250_last_transaction_4115_mail_in_entry: null,
    d_51251_last_transaction_4116_pending_qc_credit: null,
    d_51252_last_transaction_4117_cleared_qc_credit: null,
  },
  pdata: Data__SB_Permissions_And_Common_Data.EMPTY,
  last_default_pdata: null,
  last_user_pdata: null,
  points_transaction_report: {
    period_request_id: '',
    period_start_stamp_seconds_utc: -1,
    period_end_stamp_seconds_utc: -1,
    data: [],
  },
  today_challenges_report: {
    period_type: RawPeriodType.CONST_0_UNSET,
    period_start_stamp_seconds_utc: 0,
    period_visual_start_date: '',
    period_visual_end_date: '',
    report_anchor_stamp_seconds_utc: 0,
    report_anchor_offset: 0,
    has_prev: false,
    has_next: false,
    is_today: false,
    error_message: '',
    data: [],
  },
  slide_card_brands: { brands: [] },
  lastTransactionsReport: { transactions: [], unfinishedOrders: [] },
  paymentTokens: [],
  shopping_cart: {
    items: {},
    unique_shopping_cart_id: 'need_to_be_randomly_generated_on_cart_reset',
    totalPlacedGoldCoinsAmount: 0,
    totalPlacedQuarnCashAmount: 0,
    pickType: PickType.CONST_81_STRAIGHT,
    sourcePick: null,
  },
  shopping_cart_ui: {
    ui_currency_mode: UIConstants.CONST__333__QUARN_COINS,
    sgpStatusData: NO_QUOTE,
    isTicketProcessing: false,
    unansweredSubmits: [],
  },
  isAltPropButtonEnabled: false,
};
