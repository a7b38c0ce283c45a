import { AppUtils } from '@/store/AppUtils';
import { patch } from '@/store/identity';
import type { UnansweredSubmit } from '@/store/records/ShoppingCart';

import type { SportsBookState as State } from './SportsBookState';

// The cart id is an idempotency key: the server books it once and answers a repeat with what it booked. So an
// unanswered pick must be resent with the same id, and no other pick may use that id.

const CART_ID_LENGTH = 10;

const withSubmits = (state: State, unansweredSubmits: readonly UnansweredSubmit[]) =>
  patch(state, { shopping_cart_ui: patch(state.shopping_cart_ui, { unansweredSubmits }) });

/** Generates a new cart id, or reuses that of an unanswered submit with the same currency and pick type. */
export function renewId(state: State) {
  const { shopping_cart: cart, shopping_cart_ui: ui } = state;
  const sent = ui.unansweredSubmits.find(
    ({ currency, pickType }) => currency === ui.ui_currency_mode && pickType === cart.pickType,
  );
  const unique_shopping_cart_id = sent?.cartId ?? AppUtils.randomString(CART_ID_LENGTH);
  return patch(state, { shopping_cart: patch(cart, { unique_shopping_cart_id }) });
}

/** Drops the unanswered submits that the changed ticket can no longer repeat, then renews the cart id. */
export const renewIdForgetting = (state: State, isPast: (submit: UnansweredSubmit) => boolean = () => true) =>
  renewId(
    withSubmits(
      state,
      state.shopping_cart_ui.unansweredSubmits.filter((submit) => !isPast(submit)),
    ),
  );

/** Tracks each request separately: an answer to a retry says nothing about the first, which may still be in flight. */
export function noteSubmit(state: State, isUnanswered: boolean) {
  const { unique_shopping_cart_id: cartId, pickType } = state.shopping_cart;
  const { unansweredSubmits: submits, ui_currency_mode: currency } = state.shopping_cart_ui;
  if (isUnanswered) return withSubmits(state, [...submits, { cartId, currency, pickType }]);
  return submits.at(-1)?.cartId === cartId ? withSubmits(state, submits.slice(0, -1)) : state;
}
