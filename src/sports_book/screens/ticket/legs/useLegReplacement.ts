import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';

import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import type { Data__SB_ShoppingCartProposalItem as Leg } from '@/store/records/ShoppingCartProposalItem';
import type { AppState } from '@/store/rootReducer';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

/** A replaced leg makes a new pick, which the server would book in addition to the one that was sent. */
function mayBeBooked(state: AppState) {
  const { isTicketProcessing, unansweredSubmits } = SportsBookSelectors.getShoppingCartUIS(state);
  return isTicketProcessing || unansweredSubmits.length > 0;
}

function makeReplacementFor(leg: Leg) {
  const selectCandidate = SportsBookSelectors.makeSelectionForReplacement(leg);
  return (state: AppState) =>
    SportsBookSelectors.getCartItems(state)[leg.group_id] === leg && !mayBeBooked(state)
      ? selectCandidate(state)
      : null;
}

/** When the leg becomes unavailable, replaces it with the same side on the market's current line. */
export function useLegReplacement(leg: Leg) {
  const selectReplacement = useMemo(() => makeReplacementFor(leg), [leg]);
  const candidate = useSelector(selectReplacement);

  useEffect(() => {
    // Select again, because another row may have taken the same candidate since both rendered.
    const replacement = candidate && selectReplacement(AppStore.staticGetState());
    if (replacement) CoreUpdateCartItemAction.dispatchReplaceCartItem(replacement, leg.group_id);
  }, [candidate, selectReplacement, leg.group_id]);
}
