import { DevConstants } from '@/common/config/DevConstants';

import { plainStore, readBoolean } from './plainStore';
import { protectedStore } from './protectedStore';

const DEV_DEVICE_HEIGHT = '@devDeviceHeight';
const ONBOARDING_DONE = '@PROP_SPORTS_BOOK_ONBOARD_SCREEN_DISPLAYED';
const REFERRER_HASH = '@PROP_LAST_REFERRER_HASH';

const flag = (key: string, whenAbsent: boolean) => ({
  get: () => readBoolean(key) ?? whenAbsent,
  set: (value: boolean) => plainStore.set(key, value),
});

const playerLevelsBox = flag('@PROP_WHAT_IS_NEW_BOX_PLAYER_LEVELS_v3', true);
const offersTooltip = flag('@PROP_SHOULD_SHOW_OFFER_PURCHASE_TOOLTIP', true);
/** True once "How to Play" has been shown, despite the key's name. */
const onBoardingTooltips = flag('@PROP_SHOULD_SHOW_ON_BOARDING_TOOLTIPS', false);
const sgpDisclaimer = flag('PROP_MM_SCREEN_SGP_DISCLAIMER', false);
const mazoomaTooltip = flag('@PROP_SHOW_WITHDRAWAL_MAZOOMA_TOOLTIP', false);
const chatRules = flag('PROP_CHAT_RULES_ACCEPTANCE_STATE', false);
const casinoPromotion = flag('PROP_CASINO_PROMOTION_MODAL_STATE', false);
const devDeviceHeightEnabled = flag('@devDeviceHeightEnabled', false);

/** Flags and plain values, one of each per device. */
export const storedSettings = {
  getPlayerLevelsWhatsNewBoxVisibility: playerLevelsBox.get,
  setPlayerLevelsWhatsNewBoxVisibility: playerLevelsBox.set,
  getOffersPurchaseTooltipState: offersTooltip.get,
  setOffersPurchaseTooltipState: offersTooltip.set,
  getOnBoardingTooltipsStatus: onBoardingTooltips.get,
  setOnBoardingTooltipsStatus: onBoardingTooltips.set,
  getMMScreenSGPDisclaimerStatus: sgpDisclaimer.get,
  setMMScreenSGPDisclaimerStatus: sgpDisclaimer.set,
  getWithdrawalMazoomaTooltipStatus: mazoomaTooltip.get,
  setWithdrawalMazoomaTooltipStatus: mazoomaTooltip.set,
  getChatRulesAcceptanceState: chatRules.get,
  setChatRulesAcceptanceState: chatRules.set,
  getCasinoPromotionModalState: casinoPromotion.get,
  setCasinoPromotionModalState: casinoPromotion.set,
  /** Always false outside development: a release installed over a development build has no switch to turn it off. */
  getDevDeviceHeightEnabled: () => DevConstants.isDevMode && devDeviceHeightEnabled.get(),
  setDevDeviceHeightEnabled: devDeviceHeightEnabled.set,

  /** In whole percent of the screen; 0 when none was chosen. */
  getDevDeviceHeight() {
    const percent = Number(plainStore.get(DEV_DEVICE_HEIGHT)) || plainStore.getNumber(DEV_DEVICE_HEIGHT);
    return Math.max(0, Math.trunc(percent));
  },
  setDevDeviceHeight: (percent: number) => plainStore.set(DEV_DEVICE_HEIGHT, String(percent)),

  areSportsBookOnboardScreensDisplayed: () => plainStore.get(ONBOARDING_DONE) !== '',
  setSportsBookOnboardScreensDisplayed: () => plainStore.set(ONBOARDING_DONE, 'done'),

  getLastReferrerHash: () => plainStore.get(REFERRER_HASH),
  setLastReferrerHash: (hash: string) => plainStore.set(REFERRER_HASH, hash),

  /** Kept in the protected store because server profiles contain client secrets. */
  getSavedAppProfiles: () => protectedStore.get('savedAppProfiles'),
  setSavedAppProfiles: (json: string) => protectedStore.set('savedAppProfiles', json),
};
