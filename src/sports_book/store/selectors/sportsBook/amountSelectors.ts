import { sumBy } from 'es-toolkit/math';

import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import type { AppState } from '@/store/rootReducer';
import { PickUtils } from '@/store/rules/PickUtils';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';
import { Balances } from '@/store/selectors/core/wallet';
import { createSelector } from '@/store/selectors/createSelector';
import {
  getCartItems,
  getCurrencyMode,
  getCustomerProfile,
  getIsCashMode,
  getShoppingCart,
} from '@/store/selectors/inputs';

import { cartSelectors, getLegs, isParlay, isSGP } from './cartSelectors';

const {
  getCartItemsCount,
  getHasOddsWithoutDecimalForm,
  getIsParlayAllowedToSubmit,
  getIsSGPAllowedToSubmit,
  getSGPCoeff,
} = cartSelectors;

export const payoutOf = (leg: Data__SB_ShoppingCartProposalItem | undefined, mode: CurrencyMode) =>
  leg && PickUtils.hasDecimalForm(leg.coeff) ? PickUtils.calc_raw_payout_amount_for_cart_item(mode, leg) : 0;

/** Selectors run during render, so odds that cannot be converted must not reach the arithmetic, which would throw. */
const unlessUnpriced = (select: (state: AppState) => number) => (state: AppState) =>
  getHasOddsWithoutDecimalForm(state) ? 0 : select(state);

const getParlayPickTotalRiskAmount = (state: AppState) =>
  PickUtils.getParlayRiskAmount(getShoppingCart(state), getCurrencyMode(state));

const getCartRawTotalByPickType = createSelector([getShoppingCart, getCurrencyMode], (cart, mode) =>
  Math.floor(PickUtils.calc_raw_total_bet_amount_impl(cart, mode, cart.pickType)),
);

const getTotalParlayOddsCount = unlessUnpriced(createSelector([getShoppingCart], PickUtils.getParlayOddsCoeff));
const getQuotedCoeff = unlessUnpriced(getSGPCoeff);
const getParlayTotalCoeff = (state: AppState) =>
  isSGP(state) ? getQuotedCoeff(state) : getTotalParlayOddsCount(state);

const getWholeCartPayout = unlessUnpriced(
  createSelector([getShoppingCart, getCurrencyMode], PickUtils.calc_raw_payout_amount_for_whole_cart),
);

function getParlayCartTotalPayout(state: AppState) {
  if (!isSGP(state)) return getIsParlayAllowedToSubmit(state) ? getWholeCartPayout(state) : 0;
  const quote = getQuotedCoeff(state);
  return quote === 0 ? 0 : PickUtils.calcRawPayoutAmountForSGPPickType(getParlayPickTotalRiskAmount(state), quote);
}

const getBalanceInSelectedCurrency = (state: AppState) =>
  getIsCashMode(state) ? Balances.playableTotalQuarnCashBalance(state) : getCustomerProfile(state).amount_v2_tokens;

const getInsufficientBalanceAmount = (state: AppState) =>
  getCartRawTotalByPickType(state) - getBalanceInSelectedCurrency(state);

/** Stakes, odds and payouts in the chosen currency: cents or coins. */
export const amountSelectors = {
  makeStraightSelectionRiskAmount: (groupId: string) => (state: AppState) =>
    PlacePickUtils.extractAmountPlaced(getShoppingCart(state), groupId, getCurrencyMode(state)),
  makeStraightSelectionPayoutAmount: (groupId: string) => (state: AppState) =>
    payoutOf(getCartItems(state)[groupId], getCurrencyMode(state)),
  getStraightCartTotalCartPayout: unlessUnpriced(
    createSelector([getLegs, getCurrencyMode], (legs, mode) => sumBy(legs, (leg) => payoutOf(leg, mode))),
  ),
  getParlayPickTotalRiskAmount,
  getCartRawTotalByPickType,
  getTotalParlayOddsCount,
  getParlayTotalCoeff,
  getParlayCartTotalPayout,
  getIsTicketParlayTotalCoeffVisible: (state: AppState) =>
    getParlayTotalCoeff(state) !== 0 &&
    getCartItemsCount(state) > 1 &&
    (isSGP(state) ? getIsSGPAllowedToSubmit(state) : isParlay(state) && getIsParlayAllowedToSubmit(state)),

  getBalanceInSelectedCurrency,
  getIsCartBalanceExceededByPickType: (state: AppState) => getInsufficientBalanceAmount(state) > 0,
  /** Negative while the balance suffices. */
  getInsufficientBalanceAmount,
};
