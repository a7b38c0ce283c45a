import { SharedAmountsFormatters } from '@/common/AmountFormatters';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { AppUtils } from '@/store/AppUtils';
import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import type { AppState } from '@/store/rootReducer';
import { PickUtils } from '@/store/rules/PickUtils';
import { createSelector } from '@/store/selectors/createSelector';
import {
  fromProfile,
  getCartItems,
  getCartPickType,
  getCurrencyMode,
  getIsCashMode,
  getSportsBookConfig,
} from '@/store/selectors/inputs';

import { amountSelectors, payoutOf } from './amountSelectors';
import { getLegs } from './cartSelectors';

const { getParlayCartTotalPayout, getParlayPickTotalRiskAmount } = amountSelectors;

/** The configuration's limits by currency and kind of pick. */
const LIMITS = {
  cash: {
    straight: {
      minStake: 'quarn_cash_straight__min_pick_amount_in_cents',
      maxStake: 'quarn_cash_straight__max_pick_amount_in_cents',
      maxPayout: 'quarn_cash_straight__max_payout_in_cents',
    },
    parlay: {
      minStake: 'quarn_cash_parlay__min_pick_amount_in_cents',
      maxStake: 'quarn_cash_parlay__max_pick_amount_in_cents',
      maxPayout: 'quarn_cash_parlay__max_payout_in_cents',
    },
  },
  coins: {
    straight: {
      minStake: 'credits_straight__min_pick_amount_in_cents',
      maxStake: 'credits_straight__max_pick_amount_in_cents',
      maxPayout: 'credits_straight__max_payout_in_cents',
    },
    parlay: {
      minStake: 'credits_parlay__min_pick_amount_in_cents',
      maxStake: 'credits_parlay__max_pick_amount_in_cents',
      maxPayout: 'credits_parlay__max_payout_in_cents',
    },
  },
} as const;

const isStraight = (state: AppState) => !PickUtils.isCombined(getCartPickType(state));
const currencyOf = (state: AppState) => (getIsCashMode(state) ? 'cash' : 'coins');
const kindOf = (state: AppState) => (isStraight(state) ? 'straight' : 'parlay');

const minStake = (state: AppState, currency: keyof typeof LIMITS) =>
  getSportsBookConfig(state)[LIMITS[currency][kindOf(state)].minStake];

const maxStake = (state: AppState, currency: keyof typeof LIMITS) =>
  getSportsBookConfig(state)[LIMITS[currency][kindOf(state)].maxStake];

const maxPayout = (state: AppState, kind: 'straight' | 'parlay') =>
  getSportsBookConfig(state)[LIMITS[currencyOf(state)][kind].maxPayout];

const getStakeCaps = fromProfile('qc_limits');

/** The most cash that this user may stake on a straight pick in the leg's channel. */
const capOf = (caps: ReturnType<typeof getStakeCaps>, leg: Data__SB_ShoppingCartProposalItem | undefined) =>
  AppUtils.extractQuarnCashLimit(caps, leg?.max_risk_limit)?.max_amount_in_cents ?? null;

const getIsStraightAnyPickPayoutExceeded = createSelector(
  [getLegs, getCurrencyMode, getStakeCaps, (state: AppState) => maxPayout(state, 'straight')],
  (legs, mode, caps, maximum) =>
    legs.some(
      (leg) =>
        payoutOf(leg, mode) > maximum ||
        (UIConstants.isModeCash(mode) && leg.placed_amount__quarn_cash > (capOf(caps, leg) ?? Infinity)),
    ),
);

const getIsParlayMaxPayoutExceeded = (state: AppState) => getParlayCartTotalPayout(state) > maxPayout(state, 'parlay');

const getLargestStakeCap = createSelector([getLegs, getStakeCaps], (legs, caps) =>
  Math.max(0, ...legs.map((leg) => capOf(caps, leg) ?? 0)),
);

export const limitSelectors = {
  getGCMinPickAmountByPickType: (state: AppState) => minStake(state, 'coins'),
  getQCMinPickAmountByPickType: (state: AppState) => minStake(state, 'cash'),
  getGCMaxPickAmountByPickType: (state: AppState) => maxStake(state, 'coins'),
  getQCMaxPickAmountByPickType: (state: AppState) => maxStake(state, 'cash'),
  getIsMinQCPlacedAmountExceededByPickType(state: AppState) {
    const minimum = minStake(state, 'cash');
    return isStraight(state)
      ? getLegs(state).some((leg) => leg.placed_amount__quarn_cash < minimum)
      : getParlayPickTotalRiskAmount(state) < minimum;
  },
  /** Returns a formatted string. */
  getMaxPayoutByPickType: createSelector(
    [(state: AppState) => maxPayout(state, kindOf(state)), getCurrencyMode],
    SharedAmountsFormatters.formatByCurrency,
  ),
  makeIsInputPayoutMaxAmountExceeded: (payout: number) => (state: AppState) => payout > maxPayout(state, kindOf(state)),
  getIsStraightAnyPickPayoutExceeded,
  getIsParlayMaxPayoutExceeded,
  /** For a Parlay or SGP+ ticket. */
  getAreParlayLimitsBroken(state: AppState) {
    const stake = getParlayPickTotalRiskAmount(state);
    const currency = currencyOf(state);
    return (
      stake < minStake(state, currency) || stake > maxStake(state, currency) || getIsParlayMaxPayoutExceeded(state)
    );
  },
  getIsCartPaxPayoutExceeded: (state: AppState) =>
    isStraight(state) ? getIsStraightAnyPickPayoutExceeded(state) : getIsParlayMaxPayoutExceeded(state),
  makeSelectionQCLimitValueByKey: (groupId: string) => (state: AppState) =>
    capOf(getStakeCaps(state), getCartItems(state)[groupId]),
  getRenderMaxRiskAmount: (state: AppState) =>
    isStraight(state) ? getLargestStakeCap(state) : maxStake(state, 'cash'),
};
