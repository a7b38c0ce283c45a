import { mapValues } from 'es-toolkit/object';

import { CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import { TransactionType } from '@/common/codes/ServerEnumerations';
import { Constants } from '@/common/config/Constants';
import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { createSelector } from '@/store/selectors/createSelector';
import {
  fromConfig,
  fromLastSeen,
  fromProfile,
  fromSlice,
  getCustomerProfile,
  getIsCashMode,
} from '@/store/selectors/inputs';

import { Miscellaneous } from './miscellaneous';

const playableQuarnCash = fromProfile('r_5011_v5_playable_quarn_cash');
const redeemableQuarnCash = fromProfile('r_5013_v5_redeemable_quarn_cash');
const totalQuarnCashBalance = (state: AppState) => playableQuarnCash(state) + redeemableQuarnCash(state);

/** In cents. */
export const Balances = {
  playableQuarnCash,
  redeemableQuarnCash,
  totalQuarnCashBalance,
  playableTotalQuarnCashBalance: (state: AppState) =>
    Miscellaneous.isPlayableTotalBalanceRestricted(state) ? playableQuarnCash(state) : totalQuarnCashBalance(state),
  currencyTotalBalanceLabel: createSelector(
    [getCustomerProfile, getIsCashMode, AppSelectors.isAuthenticated],
    (profile, isCashMode, isAuthenticated) => {
      if (!isCashMode) return `${CoinsAmountFormatters.toGoldCoins(profile.amount_v2_tokens)} Quarn Coins`;
      return isAuthenticated ? profile.v_total_balance_on_home_screen : '0.00 Quarn Cash';
    },
  ),
};

// The reducer keeps the report's identity while it is unchanged.
const lastTransactionsReport = fromSlice('lastTransactionsReport');

export const Transactions = {
  lastTransactionsReport,
  lastVisualTransactions: createSelector([lastTransactionsReport], ({ transactions, unfinishedOrders }) =>
    AppUtils.mapTransactionsDataToVisualList({ transactions, unfinished_orders: unfinishedOrders }),
  ),
  lastKnownFailedMazoomaWithdrawalTransaction: createSelector(
    [lastTransactionsReport, fromLastSeen('d_51221_last_v2_transaction_id')],
    ({ transactions }, lastId) => {
      const last = transactions.find(({ id }) => id === lastId);
      return last?.type === TransactionType.CONST_4142_MAZOOMA_TRANSFER_FAILED ? last : null;
    },
  ),
};

const MAX_AMOUNT_FIELDS = {
  cashApp: 'withdraw_7303__CASH_APP__max_amount',
  bankWire: 'withdraw_7307__MAZOOMA_INSTANT__max_amount',
  bitcoin: 'withdraw_7305__BITCOIN__max_amount',
  skrill: 'withdraw_7304__SKRILL__max_amount',
  mazooma: 'withdraw_7306__MAZOOMA_VERIFIED__max_amount',
  fiservBank: 'withdraw_7308__FISERV_VERIFIED__max_amount',
  fiservCard: 'withdraw_7308__FISERV_VERIFIED__max_amount',
} as const;

const minWithdrawalAmount = fromConfig('min_amount_for_withdraw_in_cents');
const nextWithdrawDaysLeft = fromProfile('next_withdraw_days_left');
const withdrawLockedCount = fromProfile('d_51072_withdraw__locked_count');

/** In dollars. */
const withdrawalLimitsConfig = createSelector([getCustomerProfile, minWithdrawalAmount], (profile, minCents) =>
  mapValues(MAX_AMOUNT_FIELDS, (field) => ({
    min: CashAmountFormatters.prepareCentsInDollars(minCents),
    max: CashAmountFormatters.prepareCentsInDollars(profile[field]),
  })),
);

export const Withdrawal = {
  withdrawalLimitsConfig,
  withdrawalLimitSingleConfigFactory: (state: AppState, method: keyof typeof MAX_AMOUNT_FIELDS) =>
    withdrawalLimitsConfig(state)[method],
  nextWithdrawDaysLeft,
  lastWithdrawVisualDate: fromProfile('last_withdraw_visual_date'),
  nextWithdrawMinVisualDate: fromProfile('next_withdraw_min_visual_date'),
  daysPerWithdraw: fromProfile('withdraw_min_days_between_withdraws'),
  maxWithdrawProcessingDays: fromProfile('withdraw_max_days_to_process_withdraw'),
  withdrawLockedAmount: fromProfile('d_51071_withdraw__locked_amount'),
  withdrawLockedCount,
  availableAmountToWithdraw: fromProfile('v2_withdraw_limits_allowed_amount'),
  prevWithdrawalsTotalAmount: fromProfile('d_51073_withdraw__total_approved_amount'),
  isWithdrawalAvailable: (state: AppState) => nextWithdrawDaysLeft(state) === 0 && withdrawLockedCount(state) === 0,
  minWithdrawalAmount,
  withdrawalAvailableMethods: createSelector([withdrawalLimitsConfig], (limits) =>
    Constants.withdrawalMethods.filter((method) => limits[method.value].max > 0),
  ),
};
