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
  /** Of the last failure that may be shown; it outlasts later requests. */
  readonly message: string;
  /** The cart for which the last reply had neither a price nor an error. */
  readonly pricelessCartId: string | null;
}

export const cartIdOf = (app: AppState) => getShoppingCart(app).unique_shopping_cart_id;

/** After a reply without a price it is for the user to ask again: else every typed digit would. */
export const isQuoteDue = (status: QuoteStatus, app: AppState) =>
  getShouldUpdateSGPCoeff(app) && status.state !== QuoteState.LOADING && status.pricelessCartId !== cartIdOf(app);

/** Also where the request went well but the ticket is without a price, and none will come by itself. */
export function canRetryQuote(status: QuoteStatus, app: AppState) {
  if (status.state === QuoteState.TRANSIENT_ERROR) return !getHasOddsWithoutDecimalForm(app);
  if (status.state !== QuoteState.DONE || !getCanQuoteSGP(app)) return false;
  return status.pricelessCartId === cartIdOf(app) || (getSGPCoeff(app) === 0 && !getShouldUpdateSGPCoeff(app));
}
