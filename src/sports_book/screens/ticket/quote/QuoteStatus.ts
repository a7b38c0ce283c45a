import type { AppState } from '@/store/rootReducer';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

const { getCanQuoteSGP, getHasOddsWithoutDecimalForm, getSGPCoeff, getShoppingCart, getShouldUpdateSGPCoeff } =
  SportsBookSelectors;

export enum QuoteState {
  IDLE = 100,
  LOADING = 101,
  FATAL_ERROR = 102,
  TRANSIENT_ERROR = 103,
  DONE = 104,
}

export interface QuoteStatus {
  readonly state: QuoteState;
  /** The message of the last failure that may be shown. It is kept across later requests. */
  readonly message: string;
  /** The cart for which the last reply had neither a price nor an error. */
  readonly unquotedCartId: string | null;
}

export const cartIdOf = (app: AppState) => getShoppingCart(app).unique_shopping_cart_id;

/** After a reply without a price only the user retries; otherwise every typed digit would send a request. */
export const isQuoteDue = (status: QuoteStatus, app: AppState) =>
  getShouldUpdateSGPCoeff(app) && status.state !== QuoteState.LOADING && status.unquotedCartId !== cartIdOf(app);

/** Also true when the request succeeded but the ticket has no price and no automatic request is due. */
export function canRetryQuote(status: QuoteStatus, app: AppState) {
  if (status.state === QuoteState.TRANSIENT_ERROR) return !getHasOddsWithoutDecimalForm(app);
  if (status.state !== QuoteState.DONE || !getCanQuoteSGP(app)) return false;
  return status.unquotedCartId === cartIdOf(app) || (getSGPCoeff(app) === 0 && !getShouldUpdateSGPCoeff(app));
}
