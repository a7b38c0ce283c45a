import { AppUtils } from '@/store/AppUtils';
import { patch } from '@/store/identity';
import type { UnansweredSubmit } from '@/store/records/ShoppingCart';

import type { SportsBookState as State } from './SportsBookState';

// The server books a cart id once, and answers its repetition with what it booked. So a pick that was sent without
// an answer must go out under the same id again, and no other pick may.

const CART_ID_LENGTH = 10;

const withSubmits = (state: State, unansweredSubmits: readonly UnansweredSubmit[]) =>
  patch(state, { shopping_cart_ui: patch(state.shopping_cart_ui, { unansweredSubmits }) });

/** A new id, unless the ticket in this currency and of this type still waits for an answer. */
export function renewId(state: State) {
  const { shopping_cart: cart, shopping_cart_ui: ui } = state;
  const sent = ui.unansweredSubmits.find(
    ({ currency, pickType }) => currency === ui.ui_currency_mode && pickType === cart.pickType,
  );
  const unique_shopping_cart_id = sent?.cartId ?? AppUtils.randomString(CART_ID_LENGTH);
  return patch(state, { shopping_cart: patch(cart, { unique_shopping_cart_id }) });
}

/** For a change after which the ticket can no longer repeat these submits. */
export const renewIdForgetting = (state: State, isPast: (submit: UnansweredSubmit) => boolean = () => true) =>
  renewId(
    withSubmits(
      state,
      state.shopping_cart_ui.unansweredSubmits.filter((submit) => !isPast(submit)),
    ),
  );

/** Each request counts by itself: the answer to a repeat says nothing of the first, which may still be on its way. */
export function noteSubmit(state: State, isUnanswered: boolean) {
  const { unique_shopping_cart_id: cartId, pickType } = state.shopping_cart;
  const { unansweredSubmits: submits, ui_currency_mode: currency } = state.shopping_cart_ui;
  if (isUnanswered) return withSubmits(state, [...submits, { cartId, currency, pickType }]);
  return submits.at(-1)?.cartId === cartId ? withSubmits(state, submits.slice(0, -1)) : state;
}
