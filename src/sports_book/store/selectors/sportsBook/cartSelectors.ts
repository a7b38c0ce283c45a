import { PickType } from '@/common/codes/AppEnumerations';
import type { AppState } from '@/store/rootReducer';
import { PickUtils } from '@/store/rules/PickUtils';
import { isSamePick, submitOf } from '@/store/rules/submits';
import { createSelector } from '@/store/selectors/createSelector';
import {
  fromConfig,
  getCartItems,
  getCartPickType,
  getShoppingCart,
  getShoppingCartUIS,
  getSportsBookConfig,
} from '@/store/selectors/inputs';

const STRAIGHT_MODE = { name: 'Straight', maximum: 'max_number_of_selections_in_straight_mode' } as const;
const PARLAY_MODE = { name: 'Parlay', maximum: 'max_number_of_selections_in_parlay_mode' } as const;
const SGP_MODE = { name: 'SGP', maximum: 'max_number_of_selections_in_sgp_plus_mode' } as const;

export const isParlay = (state: AppState) => getCartPickType(state) === PickType.CONST_82_PARLAY;
export const isSGP = (state: AppState) => getCartPickType(state) === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
export const getLegs = createSelector([getCartItems], (items) => Object.values(items));

const modeOf = (state: AppState) => (isSGP(state) ? SGP_MODE : isParlay(state) ? PARLAY_MODE : STRAIGHT_MODE);

const getCartItemsCount = (state: AppState) => getLegs(state).length;
const getMaxTotalNumberOfSelections = fromConfig('max_number_of_selections_total');
const getMaxNumberOfSelectionsByPickType = (state: AppState) => getSportsBookConfig(state)[modeOf(state).maximum];
const getIsMaxNumberOfSelectionsExceededByPickType = (state: AppState) =>
  getCartItemsCount(state) > getMaxNumberOfSelectionsByPickType(state);

const getIsParlayAllowedToSubmit = createSelector([getCartItems], PickUtils.isParlayAllowed);
const getIsSGPAllowedToSubmit = createSelector([getCartItems], PickUtils.isSGPAllowed);

const getHasOddsWithoutDecimalForm = createSelector([getLegs], (legs) =>
  legs.some((leg) => !PickUtils.hasDecimalForm(leg.coeff)),
);

const getCanQuoteSGP = (state: AppState) =>
  isSGP(state) &&
  !getIsMaxNumberOfSelectionsExceededByPickType(state) &&
  getCartItemsCount(state) > 1 &&
  getIsSGPAllowedToSubmit(state) &&
  !getHasOddsWithoutDecimalForm(state);

const getCartAsSubmit = (state: AppState) =>
  submitOf(getShoppingCart(state), getShoppingCartUIS(state).ui_currency_mode);
const getRepeatedSubmit = (state: AppState) =>
  getShoppingCartUIS(state).unansweredSubmits.find((submit) => isSamePick(submit, getCartAsSubmit(state)));

/** The number of legs, and the pick types that they allow. */
export const cartSelectors = {
  getCartItemsCount,
  getMaxTotalNumberOfSelections,
  getIsBetsCountOver: (state: AppState) => getCartItemsCount(state) >= getMaxTotalNumberOfSelections(state),
  getMaxNumberOfSelectionsByPickType,
  getIsMaxNumberOfSelectionsExceededByPickType,
  getMaxNumberOfSelectionsExceededDisclaimer: (state: AppState) =>
    `Max number of selections in ${modeOf(state).name} mode is ${getMaxNumberOfSelectionsByPickType(state)}`,

  /** Such a cart has no payout and must not be submitted. */
  getHasOddsWithoutDecimalForm,
  getIsParlayAllowedToSubmit,
  getIsSGPAllowedToSubmit,
  getIsSGPDisclaimerVisible: (state: AppState) =>
    isSGP(state) && getCartItemsCount(state) > 1 && !getIsSGPAllowedToSubmit(state),
  getIsRecentParlaySelectionsBelongToSameGame: createSelector(
    [getLegs],
    (legs) => new Set(legs.map((leg) => leg.event.conflict_fkey)).size < legs.length,
  ),
  getIsMinimizedTicketTotalCoeffVisible: (state: AppState) => isSGP(state) || getIsParlayAllowedToSubmit(state),

  getIsRepeatOfUnansweredSubmit: (state: AppState) => getRepeatedSubmit(state) !== undefined,
  /** What a press on Submit would send. The same pick as an unanswered one gets that one's cart id. */
  getNextSubmit: (state: AppState) => getRepeatedSubmit(state) ?? getCartAsSubmit(state),

  getSGPCoeff: (state: AppState) => getShoppingCartUIS(state).sgpStatusData.totalCoeff,
  /** Whether the server could quote this cart, whether or not a quote is due. */
  getCanQuoteSGP,
  getShouldUpdateSGPCoeff: (state: AppState) =>
    getShoppingCartUIS(state).sgpStatusData.shouldRequestNewCoeff && getCanQuoteSGP(state),
  getSGPCoeffRequestFatalErrorCodes: fromConfig('error_codes_for_fatal_sqp_quote_error'),
  getDismissErrorCodesOnGetSGPCoeff: fromConfig('error_codes_for_hide_in_ticket_sqp_error'),
};
