import type { PickType } from '@/common/codes/AppEnumerations';
import {
  CoreUpdateCartItemAction,
  CoreUpdateCartItemAmountsAction,
  CoreUpdateTicketParlayRiskAmountAction,
  CoreUpdateTicketPickTypeAction,
} from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';

import type { Proposal } from '../local_server/sport/Market';

/** Makes a new ticket of proposals of the local server that the store holds, with one stake on each and on all. */
export function fillCart(legs: readonly Proposal[], pickType: PickType, amount: number) {
  const { events, proposals } = AppStore.staticGetState().sportsBook;
  CoreUpdateCartItemAction.dispatchResetCart();
  for (const { wire, market } of legs) {
    const event = events.find(({ conflict_fkey }) => conflict_fkey === market.event.key);
    const proposal = proposals.get(wire.proposal_fkey);
    if (!event || !proposal) throw new Error(`The store does not hold ${wire.proposal_fkey}`);
    CoreUpdateCartItemAction.dispatchToggleCartItem(new Data__SB_ShoppingCartProposalItem(event, proposal));
  }
  CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(pickType);
  stakeCart(amount);
}

/** In the chosen currency, on each leg and on all. */
export function stakeCart(amount: number) {
  for (const marketOfferId of Object.keys(AppStore.staticGetState().sportsBook.shopping_cart.items)) {
    CoreUpdateCartItemAmountsAction.dispatchUpdateCartItemAmounts({ amount, marketOfferId });
  }
  CoreUpdateTicketParlayRiskAmountAction.dispatchUpdateTicketParlayRiskAmount(amount);
}
