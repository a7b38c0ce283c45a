import { PickType } from '@/common/codes/AppEnumerations';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import type { DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import { quoteIn, storeQuote } from '@/screens/ticket/quote/quotes';
import { AppsflyerWrapper } from '@/server/analytics/AppsflyerWrapper';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { CoreSetTicketProcessingStateAction, CoreUpdateCartItemAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import type { Data__SB_ShoppingCart } from '@/store/records/ShoppingCart';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

export interface PlacedTicket {
  readonly cart: Data__SB_ShoppingCart;
  /** As the server booked them. */
  readonly picks: readonly Data__SB_Pick[];
}

interface Outcome {
  readonly quote: number | null;
  /** Null for a failure, which the server layer has already shown to the user. */
  readonly picks: PlacedTicket['picks'] | null;
}

/** Places a pick over one of the two protocols. Resolves to undefined when nothing was submitted. */
type PlacePick = (body: DataReq__SB_PlacePickRequest) => Promise<Outcome | undefined>;

const byOperation: PlacePick = async (body) => {
  if (MemoryStorage.is_blocking_operation_in_progress) return undefined;
  CoreSetTicketProcessingStateAction.dispatchSetTicketProcessingState(true);
  const { resultObject } = await SportsBookBIF.blocking_place_pick(body, 'place_pick');
  return { quote: quoteIn(resultObject), picks: resultObject?.picks ?? null };
};

const byMessage: PlacePick = async ({ picks, unique_shopping_cart_id, verify_mode }) => {
  const result = await PrivateCoreApi.safeBlockingPlacePick(picks, unique_shopping_cart_id, verify_mode);
  return (
    result && {
      quote: quoteIn(result.response?.place_picks_operation_status),
      picks: result.error ? null : result.response.picks,
    }
  );
};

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
  const session = new SessionGuard();
  const { shopping_cart: cart, shopping_cart_ui: ui } = sportsBook();
  const body = PlacePickUtils.prepareRequest(cart, cart.pickType, ui.ui_currency_mode, ui.sgpStatusData.totalCoeff);
  const placePick = CoreSelectors.Miscellaneous.isPlacePickV1Used(AppStore.staticGetState()) ? byOperation : byMessage;

  const outcome = await placePick(body);
  if (!outcome || !session.isCurrent) return null;

  if (outcome.quote !== null) {
    storeQuote(outcome.quote, true);
  } else if (outcome.picks) {
    return closeTicket(outcome.picks);
  } else if (cart.pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS) {
    // Without an answer the quote is kept, so that the same pick can be resent.
    const wasAnswered = sportsBook().shopping_cart_ui.unansweredSubmits.length <= ui.unansweredSubmits.length;
    if (wasAnswered) storeQuote(0);
  }
  return null;
}
