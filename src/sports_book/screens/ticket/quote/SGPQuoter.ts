/*
 * Turns the cart into a quote request, sends it by one of two API routes and files the result in
 * two places: the odds go to the store, the progress to a private status that listeners can
 * follow. Both routes reduce their replies to one Answer, so request() handles them alike. The
 * status object is replaced on each change and its identity marks the running request, so a reply
 * is dropped if reset() came in between.
 */
import { QuarnException } from '@/common/errors/QuarnException';
import { exceptionOf } from '@/model/protocol/ApiResult';
import type { DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import { quoteIn } from '@/server/api/picks/PickStatus';
import { quoteByOperation } from '@/server/api/picks/quoteByOperation';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppStore } from '@/store/AppStore';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { cartIdOf, QuoteState, type QuoteStatus } from './QuoteStatus';
import { storeQuote } from './storeQuote';

interface Answer {
  readonly quote: number | null;
  readonly hasFailed: boolean;
  /** Null for a failure caused by the ticket changing during a server-requested wait. */
  readonly exception: QuarnException | null;
}

async function byOperation(body: DataReq__SB_PlacePickRequest): Promise<Answer> {
  const { resultObject, is_error, exception } = await quoteByOperation(body);
  return { quote: quoteIn(resultObject), hasFailed: is_error, exception };
}

async function byMessage(body: DataReq__SB_PlacePickRequest): Promise<Answer> {
  const { picks, unique_shopping_cart_id: cartId, verify_mode } = body;
  const { response, error } = await PrivateCoreApi.safeBlockingTransparentGetSGPCoeff(picks, cartId, verify_mode);
  const quote = quoteIn(response?.place_picks_operation_status);
  return { quote, hasFailed: error !== null, exception: error && exceptionOf(error) };
}

/** Requests the odds of an SGP+ ticket, stores them, and tracks the status of the last request. */
export class SGPQuoter {
  /**
   * Replaced, never mutated: useSyncExternalStore compares snapshots by identity, and so does
   * request() after its wait.
   */
  private status: QuoteStatus = { state: QuoteState.IDLE, message: '', unquotedCartId: null };
  private readonly listeners = new Set<() => void>();

  /**
   * An arrow property, like subscribe and request, so that it still works when passed on without
   * its object.
   */
  readonly getStatus = () => this.status;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  readonly request = async () => {
    // One request at a time: a second call while one runs does nothing.
    if (this.status.state === QuoteState.LOADING) return;
    const state = AppStore.staticGetState();
    const cart = SportsBookSelectors.getShoppingCart(state);
    const body = PlacePickUtils.prepareSGPCoeffRequest(cart, SportsBookSelectors.getCurrencyMode(state));
    const loading = this.enter(QuoteState.LOADING);

    const answer = await (CoreSelectors.Miscellaneous.isPlacePickV1Used(state) ? byOperation : byMessage)(body);
    // reset() has entered another status meanwhile, so this answer no longer counts.
    if (this.status !== loading) return;

    const cartId = cartIdOf(AppStore.staticGetState());
    if (cartId !== body.unique_shopping_cart_id) {
      // The cart has changed, so this quote is stale.
      this.enter(QuoteState.IDLE);
    } else if (answer.quote !== null) {
      // The store is updated before LOADING ends. In the other order, listeners would hear of DONE
      // while the store still asks for a quote, and isQuoteDue could be true again.
      storeQuote(answer.quote);
      this.enter(QuoteState.DONE);
    } else if (answer.hasFailed) {
      storeQuote(0);
      this.fail(answer.exception);
    } else {
      // Recording the cart keeps isQuoteDue false until the cart id changes, while canRetryQuote
      // can still offer a retry.
      this.enter(QuoteState.DONE, { unquotedCartId: cartId });
    }
  };

  /** For a cart with too few legs to have a price. */
  reset() {
    storeQuote(0);
    this.enter(QuoteState.IDLE);
  }

  private fail(exception: QuarnException | null) {
    const state = AppStore.staticGetState();
    const isAmong = (codes: readonly number[]) => exception !== null && codes.includes(exception.error_code);
    const isFatal = isAmong(SportsBookSelectors.getSGPCoeffRequestFatalErrorCodes(state));
    const isShown = exception !== null && !isAmong(SportsBookSelectors.getDismissErrorCodesOnGetSGPCoeff(state));
    // Without an exception, or with a dismissed code, the earlier message stays, but the state
    // still becomes an error.
    const message = isShown ? QuarnException.getVisualErrorTextsForException(exception)[1] : this.status.message;
    this.enter(isFatal ? QuoteState.FATAL_ERROR : QuoteState.TRANSIENT_ERROR, { message });
  }

  private enter(state: QuoteState, details?: Partial<QuoteStatus>) {
    // The cart id is cleared unless details sets it, while the message carries over.
    this.status = { state, message: this.status.message, unquotedCartId: null, ...details };
    this.listeners.forEach((listener) => listener());
    return this.status;
  }
}
