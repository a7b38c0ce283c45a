import { shallowEqual, useSelector } from 'react-redux';

import { impact } from '@/common/device/haptics';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import type { Data__CellParamsHolder } from '@/store/records/SuperMarket';
import type { AppState } from '@/store/rootReducer';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { eventOf } from '@/store/selectors/sportsBook/marketSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

const OFF_THE_BOARD = { isProposalOTB: true, isOptionSelected: false, mainProposalCoeff: undefined };

const mainProposalOf = (state: AppState, { event, proposal }: Data__CellParamsHolder) =>
  SportsBookSelectors.makeMainBetProposal(proposal.proposal_fkey, event.conflict_fkey)(state);

/** The holder's event may be stale: a cell does not re-render for a new score, and search results are snapshots. */
const currentEventOf = (state: AppState, { event }: Data__CellParamsHolder) =>
  eventOf(state, event.conflict_fkey) ?? event;

/** Selects only what the cell shows, because a proposal's revision changes whenever any proposal in its market does. */
function shownStateOf(state: AppState, holder: Data__CellParamsHolder | undefined) {
  const proposal = holder && mainProposalOf(state, holder);
  if (!proposal) return OFF_THE_BOARD;
  const { proposal_fkey, global_radio_set_check__fkey: radioGroup } = proposal;
  return {
    isProposalOTB: ProposalUtils.isProposalOTB(proposal.status, currentEventOf(state, holder).live_status),
    isOptionSelected: SportsBookSelectors.isOptionSelectedFactory(proposal_fkey, radioGroup)(state),
    mainProposalCoeff: proposal.coeff,
  };
}

function toggleInTicket(holder: Data__CellParamsHolder) {
  const state = AppStore.staticGetState();
  const proposal = mainProposalOf(state, holder);
  if (!proposal || shownStateOf(state, holder).isProposalOTB) return;

  const { global_radio_set_check__fkey: radioGroup } = proposal;
  const isNewGroup = !SportsBookSelectors.makeIsCartItemsIncludesProposalFactory(radioGroup)(state);
  // Negative until the server has sent its limit.
  const limit = SportsBookSelectors.getMaxTotalNumberOfSelections(state);
  if (isNewGroup && limit >= 0 && SportsBookSelectors.getIsBetsCountOver(state)) {
    AppUIShowModalDialogAction.dispatchShowErrorDialog('MAX PICKS LIMIT', `Maximum number of picks is ${limit}.`);
    return;
  }

  const event = currentEventOf(state, holder);
  impact('medium');
  CoreUpdateCartItemAction.dispatchToggleCartItem(new Data__SB_ShoppingCartProposalItem(event, proposal));
}

/** The state of one odds cell, and its press handler, which adds it to the ticket or removes it. */
export function useProposalOptions(holder: Data__CellParamsHolder | undefined) {
  const shown = useSelector((state: AppState) => shownStateOf(state, holder), shallowEqual);
  const onPress = () => holder && toggleInTicket(holder);
  return { ...shown, onPress };
}
