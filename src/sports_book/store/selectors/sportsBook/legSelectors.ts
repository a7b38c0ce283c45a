import type { Data__SB_ShoppingCartProposalItem as Leg } from '@/store/records/ShoppingCartProposalItem';
import type { AppState } from '@/store/rootReducer';
import { getPickCoefficient } from '@/store/rules/getPickCoefficient';
import { PickUtils } from '@/store/rules/PickUtils';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { createSelector, KEEP_EQUAL_RESULT } from '@/store/selectors/createSelector';
import {
  getBetSupermarket,
  getCartItems,
  getCartPickType,
  getEvents,
  getProposalsMap,
  getShoppingCartUIS,
} from '@/store/selectors/inputs';

import { getLegs, isSGP } from './cartSelectors';
import { eventOf } from './marketSelectors';

const offerFor = (state: AppState, leg: Leg) => ProposalUtils.offerFor(leg, state.sportsBook);

const makeIsSelectionUnavailableForBetting = (leg: Leg) => (state: AppState) => !offerFor(state, leg);

const getIsPlacedBettingEventsAvailable = createSelector(
  [getCartItems, getEvents],
  PickUtils.isPlacedBettingEventsAvailable,
);

/** Compare the legs with the current offer. These run on every feed frame, even while the ticket is hidden. */
export const legSelectors = {
  getIsPlacedBettingEventsAvailable,
  getHaveOddsChangedState: (state: AppState) =>
    (isSGP(state) && getShoppingCartUIS(state).sgpStatusData.coeffOnSubmitDidChange) ||
    !getIsPlacedBettingEventsAvailable(state) ||
    ProposalUtils.detectChanges(
      getCartItems(state),
      getProposalsMap(state),
      getBetSupermarket(state),
      getEvents(state),
      getCartPickType(state),
    ),
  isShoppingCartUnavailable: (state: AppState) =>
    getLegs(state).every((leg) => makeIsSelectionUnavailableForBetting(leg)(state)),

  makeIsSelectionUnavailableForBetting,

  makeIsSingleSelectionInvalid: (leg: Leg | null | undefined) =>
    createSelector([getCartItems, getCartPickType], (items, pickType) =>
      PickUtils.isSingleSelectionInvalid(leg, items, pickType),
    ),

  makeSelectionNameChangeConfig: (leg: Leg) =>
    createSelector([(state: AppState) => offerFor(state, leg)?.t_141_selection_name], (liveName) => ({
      isChanged: liveName !== leg.t_141_selection_name || leg.isReplaced,
      selectionName: liveName ?? leg.t_141_selection_name,
    })),

  /** In an SGP+ ticket the text is only the leg's line, so it may be empty. */
  makeSelectionCoeffConfig: (leg: Leg) =>
    createSelector(
      [(state: AppState) => offerFor(state, leg), getCartPickType],
      (live, pickType) =>
        live
          ? {
              isChanged: ProposalUtils.hasPriceMoved(leg, live, pickType) || leg.isReplaced,
              coeff: getPickCoefficient(live.coeff, live.t_142_selection_param_1, pickType),
            }
          : { isChanged: true, coeff: 'N/A' },
      KEEP_EQUAL_RESULT,
    ),

  makeSelectionForReplacement(leg: Leg) {
    const selectEvent = (state: AppState) => eventOf(state, leg.event.conflict_fkey);
    const isUnavailable = makeIsSelectionUnavailableForBetting(leg);
    const selectProposal = (state: AppState) =>
      isUnavailable(state)
        ? PickUtils.findReplacementProposal(
            getBetSupermarket(state),
            getProposalsMap(state),
            leg,
            selectEvent(state),
            getCartItems(state),
          )
        : null;
    return createSelector([selectEvent, selectProposal], (event, proposal) =>
      PickUtils.toReplacementItem(leg, event, proposal),
    );
  },
};
