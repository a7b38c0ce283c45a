import type { AppState } from '@/store/rootReducer';
import { createDeepEqualSelector } from '@/store/selectors/createDeepEqualSelector';
import { createSelector } from '@/store/selectors/createSelector';
import {
  fromConfig,
  fromLastSeen,
  fromProfile,
  getCustomerProfile,
  getIsCashMode,
  getSportsBookConfig,
} from '@/store/selectors/inputs';

const AUTH_MODE_WITHOUT_EMAIL = 101;

const getAuthMode = fromConfig('auth_mode');
const getXPRequiredForBonus = fromConfig('xp_bonus_progress__amount_required_for_bonus');
const getEarnedBonusXP = fromProfile('amount_xp_bonus_progress_tokens');

/** The server resends these records, but the notification queue must see each only once. */
const lastRecord = <Name extends Parameters<typeof fromLastSeen>[0]>(name: Name) =>
  createDeepEqualSelector([fromLastSeen(name)], (record) => record);

export const accountSelectors = {
  getGoldCoinsBalance: fromProfile('amount_v2_tokens'),
  getPendingPicksCount: (state: AppState) =>
    getCustomerProfile(state)[
      getIsCashMode(state) ? 'd_51004_quarn_cash_active_picks_count' : 'd_51002_tokens_active_picks_count'
    ],
  getIsPurchaseProcessing: (state: AppState) => getCustomerProfile(state).open_orders_count !== 0,
  getDisableIapUiUnfinishedPurchaseInProgress: (state: AppState) =>
    getCustomerProfile(state).open_iap_purchases_count > 0,
  getTotalMoneyPurchaseCount: fromProfile('s_3_total_money_in_purchase_count'),
  getAvailablePaymentMethods: fromProfile('avalable_payment_vendors'),

  getIdentityVerificationStatus: fromProfile('identity_verification_status'),
  getPersonalDetailsVerificationStatus: fromProfile('account_details_status'),
  getProfilePersonalDetails: fromProfile('personal_info'),
  getAmountRequiredForSecondLevelVerification: fromConfig('amount_which_requires_level_2_verification'),
  getAuthMode,
  getIsEmailSignInDisabled: (state: AppState) => getAuthMode(state) === AUTH_MODE_WITHOUT_EMAIL,

  getAffiliateHash: fromProfile('sb_affiliate_hash'),
  getBonusCode: fromProfile('own_bonus_code'),
  getInviteFriendsDescriptions: createSelector(
    [fromConfig('referral_bonus__text_1'), fromConfig('referral_bonus__text_2')],
    (title, disclaimer) => ({ title, disclaimer }),
  ),
  getReferralBonusReceivedAmountPerFriendPurchase: fromConfig('referral_bonus__percent_from_child_purchase'),
  getReferralMaxBonusReceivedAmount: fromConfig('xp_bonus_referral__max_amount_per_child'),
  getRewardEarnItemDescs: createSelector(
    [fromConfig('server_config__text_11'), fromConfig('server_config__text_21')],
    (text1, text2) => ({ text1, text2 }),
  ),
  getCoinsPurchaseDisclaimer: fromConfig('server_config__text_41'),
  getMayDisplayRateUsNag: fromProfile('may_display_rate_us_nag'),
  getMayDisplayRateUsDebugReason: fromProfile('may_display_rate_us_reason'),
  getIsSurveyEnabled: (state: AppState) => getCustomerProfile(state).survey_title !== '',
  getSurveyConfig: createSelector(
    [
      fromProfile('survey_title'),
      fromProfile('survey_description'),
      fromProfile('survey_url'),
      fromProfile('survey_logo_url'),
    ],
    (title, description, uri, logoUrl) => ({ title, description, uri, logoUrl }),
  ),

  getXPBalance: fromProfile('amount_v3_xpoints'),
  getMaxAmountPointsForPlacePicks: fromProfile('amount_max_v3_xpoints_for_place_pick'),
  getXPRequiredForBonus,
  getEarnedBonusXP,
  /** In percent, not rounded. */
  getXPEarningProgress(state: AppState) {
    const required = getXPRequiredForBonus(state);
    return required > 0 ? ((getEarnedBonusXP(state) % required) / required) * 100 : 0;
  },
  getNextBonusXPAmount: fromConfig('xp_bonus_progress__amount_bonus'),

  makeConflictClassByCodeFactory: (code: number) => (state: AppState) =>
    getSportsBookConfig(state).conflict_classes.find((conflictClass) => conflictClass.code === code) ?? null,

  getLastV4XPointsBonus: lastRecord('d_51207_last_v4_xpoints_bonus'),
  getLastV2CompletedDailyChallenge: lastRecord('d_51206_last_v2_completed_daily_challenge'),
  getLastV3PurchaseErrorOrder: lastRecord('d_51231_last_v3_purchase_error_order'),
  getLastV3PurchaseSuccessTransaction: lastRecord('d_51232_last_v3_purchase_success_transaction'),
  getLastTransaction4115mailinEntry: lastRecord('d_51250_last_transaction_4115_mail_in_entry'),
  getLastTransaction4116PendingQCCredit: lastRecord('d_51251_last_transaction_4116_pending_qc_credit'),
  getLastTransaction4117ClearedQCCredit: lastRecord('d_51252_last_transaction_4117_cleared_qc_credit'),
};
