import { PickType } from '@/common/codes/AppEnumerations';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { storeQuote } from '@/screens/ticket/quote/storeQuote';
import { AppsflyerWrapper } from '@/server/analytics/AppsflyerWrapper';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { placePick } from '@/server/api/picks/placePick';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import type { Data__SB_ShoppingCart } from '@/store/records/ShoppingCart';

export interface PlacedTicket {
  readonly cart: Data__SB_ShoppingCart;
  /** As the server booked them. */
  readonly picks: readonly Data__SB_Pick[];
}

const sportsBook = () => AppStore.staticGetState().sportsBook;

function closeTicket(picks: PlacedTicket['picks']): PlacedTicket {
  const { shopping_cart: cart, shopping_cart_ui: ui, profile } = sportsBook();
  CoreUpdateCartItemAction.dispatchResetCart();
  MixPanelGeneral.trackPlacePick(ui.ui_currency_mode, cart.pickType);
  AppsflyerWrapper.trackPlacePick(ui.ui_currency_mode, cart.pickType, profile.s_1_total_picks);
  return { cart, picks };
}

/** Submits the current ticket. Returns what was placed, or null, in which case the cart is kept. */
export async function submitTicket(): Promise<PlacedTicket | null> {
  const isSGP = sportsBook().shopping_cart.pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
  const outcome = await placePick();
  if (outcome.kind === 'placed') return closeTicket(outcome.picks);
  if (outcome.kind === 'requoted') storeQuote(outcome.coeff, true);
  // Without an answer the quote is kept, so that the same pick can be resent.
  if (outcome.kind === 'failed' && isSGP) storeQuote(0);
  return null;
}
