import { pickBy } from 'es-toolkit/object';

import { AppUIModesManager } from '@/common/AppUIModesManager';
import { MoreMarketsChatCode } from '@/common/codes/AppEnumerations';
import { WithdrawalPaymentInstrumentType } from '@/common/codes/ServerEnumerations';
import { Constants } from '@/common/config/Constants';
import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { createSelector } from '@/store/selectors/createSelector';
import {
  fromConfig,
  fromPermissions,
  fromProfile,
  fromSlice,
  getIsCashMode,
  getPermissions,
  getShoppingCartUIS,
} from '@/store/selectors/inputs';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

const uiMode = fromPermissions('ui_mode');
const playThroughMode = fromProfile('place_pick_play_through_mode');
const paymentTokens = fromSlice('paymentTokens');

export const ServerAppUIModes = {
  isFullEnabled: (state: AppState) => AppUIModesManager.isServerFullUIModeEnabled(uiMode(state)),
  isLightEnabled: (state: AppState) => AppUIModesManager.isServerLightModeEnabled(uiMode(state)),
  isLightIOSEnabled: (state: AppState) => AppUIModesManager.isServerIOSLightUIMode(uiMode(state)),
  isAndroidLightModeEnabled: (state: AppState) => AppUIModesManager.isServerAndroidModeEnabled(uiMode(state)),
};

export const Miscellaneous = {
  tempUserAccount: (state: AppState) => state.app.tempUserAccount,
  mazoomaTokens: createSelector([paymentTokens], (tokens) =>
    tokens.filter((token) => token.instrument_type === WithdrawalPaymentInstrumentType.CONST_8101_MAZOOMA_DEFAULT),
  ),
  paymentTokens,
  cashierBannerConfigFactory: (kind: 'cash' | 'social') =>
    createSelector([getPermissions, getIsCashMode], (pdata, isCashMode) => {
      const shown = isCashMode ? kind : 'social';
      return {
        skinId: pdata[`cashier_${shown}_banner_skin`],
        title: pdata[`cashier_${shown}_banner_title`],
        description: pdata[`cashier_${shown}_banner_text`],
        url: pdata[`cashier_${shown}_banner_url`],
      };
    }),
  leaderboardAccessConfig: createSelector([getPermissions], (pdata) => ({
    isDisabled: pdata.leaderboard_disabled,
    title: pdata.leaderboard_disabled_dialog_title,
    text: pdata.leaderboard_disabled_dialog_text,
  })),
  isQCCashierEnabled: (state: AppState) => !ServerAppUIModes.isAndroidLightModeEnabled(state),
  globalBannerConfig: createSelector([getPermissions], (pdata) => ({
    bannerImgUrl: pdata.global_banner_image_url,
    redirectUrl: pdata.global_banner_click_url,
  })),
  activityFeedArenas: fromPermissions('active_feed_arenas'),
  leaderboardArenas: fromPermissions('leaderboard_arenas'),
  moreMarketsChatMode: (state: AppState) =>
    SocialSelectors.socialMyProfile(state)?.user_fkey
      ? getPermissions(state).more_markets_screen_chat_mode
      : MoreMarketsChatCode.CONST_7131_CHAT_NOT_AVAILABLE,
  isTicketProcessing: (state: AppState) => getShoppingCartUIS(state).isTicketProcessing,
  isAltPropButtonEnabled: fromSlice('isAltPropButtonEnabled'),
  minUserIdThreshold: fromConfig('min_user_profile_id_which_requires_kyc_before_place_pick'),
  affiliateReportUrl: fromPermissions('affiliate_report_url'),
  isPlayableTotalBalanceRestricted: (state: AppState) =>
    AppUtils.isPlayableTotalBalanceRestricted(playThroughMode(state)),
  isRestrictionVisibleOnPlayableBalance: (state: AppState) =>
    AppUtils.isRestrictionVisibleOnPlayableBalance(playThroughMode(state)),
  isPlacePickV1Used: fromPermissions('use_place_pick_v1'),
  onboardingPromotion: fromPermissions('onboarding_promotion'),
  casinoPromotion: createSelector([fromPermissions('casino_promotion')], (promotion) => ({
    ...Constants.defaultCasinoPromotionConfig,
    ...(promotion && pickBy(promotion, Boolean)),
  })),
};
