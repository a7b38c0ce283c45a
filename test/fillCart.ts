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

/** Builds a new ticket from local-server proposals that are in the store, with the same stake per leg and in total. */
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

/** Sets the stake in the selected currency, on each leg and on the whole ticket. */
export function stakeCart(amount: number) {
  for (const marketOfferId of Object.keys(AppStore.staticGetState().sportsBook.shopping_cart.items)) {
    CoreUpdateCartItemAmountsAction.dispatchUpdateCartItemAmounts({ amount, marketOfferId });
  }
  CoreUpdateTicketParlayRiskAmountAction.dispatchUpdateTicketParlayRiskAmount(amount);
}
