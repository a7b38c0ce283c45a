import { omit } from 'es-toolkit/object';

import { AppUtils } from '@/store/AppUtils';
import { patch } from '@/store/identity';
import type { Submit } from '@/store/records/ShoppingCart';
import { PickUtils } from '@/store/rules/PickUtils';
import { isSamePick } from '@/store/rules/submits';

import type { SportsBookState as State } from './SportsBookState';

// The cart id is an idempotency key: the server books it once and answers a repeat with what it booked. So an
// unanswered submit keeps its id, for when the same pick is sent again (see `getNextSubmit`), and the cart gets a new
// one, for any other pick.

const CART_ID_LENGTH = 10;

const withSubmits = (state: State, unansweredSubmits: readonly Submit[]) =>
  patch(state, { shopping_cart_ui: patch(state.shopping_cart_ui, { unansweredSubmits }) });

function withSubmit(state: State, submit: Submit) {
  const { unansweredSubmits: submits } = state.shopping_cart_ui;
  return submits.some((other) => isSamePick(other, submit)) ? state : withSubmits(state, [...submits, submit]);
}

/** Gives the cart a new id. An empty cart also forgets its unanswered submits. */
export function renewId(state: State) {
  const unique_shopping_cart_id = AppUtils.randomString(CART_ID_LENGTH);
  const renewed = patch(state, { shopping_cart: patch(state.shopping_cart, { unique_shopping_cart_id }) });
  return Object.keys(state.shopping_cart.items).length > 0 ? renewed : withSubmits(renewed, []);
}

/**
 * The submit stays until the cart is emptied, as it is after a success. A refused repeat does not remove it: the first
 * request may still be in flight, or the refusal may have come before the server looked at the id.
 */
export const addUnansweredSubmit = (state: State, submit: Submit) => renewId(withSubmit(state, submit));

/** Without its unavailable legs a parlay is a new pick, but the remaining straight picks may be booked already. */
export const afterLosingLegs = (state: State, lostKeys: readonly string[]) =>
  state.shopping_cart_ui.unansweredSubmits
    .filter(({ pickType }) => !PickUtils.isCombined(pickType))
    .map((submit) => ({ ...submit, stakes: omit(submit.stakes, lostKeys) }))
    .reduce(withSubmit, state);
