import { omit } from 'es-toolkit/object';

import { type CurrencyMode, type PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { CartItemActionCode, type CartItemChange, type ItemAmount, type SGPQuote } from '@/store/actions/cart';
import { AppUtils } from '@/store/AppUtils';
import { patch } from '@/store/identity';
import type { CartItems, Data__SB_ShoppingCart, ShoppingCartUI } from '@/store/records/ShoppingCart';
import type { Data__SB_ShoppingCartProposalItem as Item } from '@/store/records/ShoppingCartProposalItem';
import { FeedMergeUtils } from '@/store/rules/FeedMergeUtils';
import { PickUtils } from '@/store/rules/PickUtils';
import { ProposalUtils } from '@/store/rules/ProposalUtils';

import { renewId, renewIdForgetting } from './cartId';
import { INITIAL_SPORTS_BOOK, NO_QUOTE, type SportsBookState as State } from './SportsBookState';

export const withCart = (state: State, fields: Partial<Data__SB_ShoppingCart>) =>
  patch(state, { shopping_cart: patch(state.shopping_cart, fields) });

export const withCartUI = (state: State, fields: Partial<ShoppingCartUI>) =>
  patch(state, { shopping_cart_ui: patch(state.shopping_cart_ui, fields) });

const hasUnansweredSubmits = (state: State) => state.shopping_cart_ui.unansweredSubmits.length > 0;

/** Another currency or pick type is a new pick. Switching back restores the cart id of the unanswered submit. */
const afterSwitch = (state: State) => (hasUnansweredSubmits(state) ? renewId(state) : state);

/** A changed stake is a new pick, so it must not reuse the cart id of an unanswered submit. */
function afterAmountChange(before: State, after: State) {
  if (after === before || !hasUnansweredSubmits(before)) return after;
  return renewIdForgetting(
    after,
    ({ currency, pickType }) =>
      currency === after.shopping_cart_ui.ui_currency_mode &&
      PickUtils.isCombined(pickType) === PickUtils.isCombined(after.shopping_cart.pickType),
  );
}

/** Dropping an unavailable leg makes a parlay a new pick, but the remaining straight picks keep their cart id. */
function afterLosingLegs(before: State, after: State) {
  const keepsLeg = Object.values(after.shopping_cart.items).some(
    (leg) => before.shopping_cart.items[leg.group_id]?.proposal_fkey === leg.proposal_fkey,
  );
  return renewIdForgetting(after, ({ pickType }) => PickUtils.isCombined(pickType) || !keepsLeg);
}

const afterEditingLegs = (before: State, after: State) =>
  after.shopping_cart.items === before.shopping_cart.items ? renewId(after) : renewIdForgetting(after);

const isCash = (state: State) => UIConstants.isModeCash(state.shopping_cart_ui.ui_currency_mode);

function withItems(state: State, items: CartItems, isQuoteDue: boolean) {
  const count = Object.keys(items).length;
  const sgpStatusData = {
    totalCoeff: count > 1 ? state.shopping_cart_ui.sgpStatusData.totalCoeff : 0,
    shouldRequestNewCoeff: count > 0 && isQuoteDue,
    coeffOnSubmitDidChange: false,
  };
  return withCartUI(withCart(state, { items }), { sgpStatusData });
}

const withoutGroupOf = (items: CartItems, { group_id }: Item): CartItems =>
  items[group_id] ? omit(items, [group_id]) : items;

function toggle(items: CartItems, item: Item): CartItems {
  const others = withoutGroupOf(items, item);
  return items[item.group_id]?.proposal_fkey === item.proposal_fkey ? others : { ...others, [item.group_id]: item };
}

/** The new leg takes the old one's place in the order. */
function replace(items: CartItems, item: Item, oldKey: string): CartItems {
  return { ...AppUtils.renameProp(oldKey, item.group_id, withoutGroupOf(items, item)), [item.group_id]: item };
}

/** Removing an unavailable leg does not count as an edit, because accepting the changes would drop it too. */
function removeLeg(state: State, item: Item) {
  const { items } = state.shopping_cart;
  const leg = items[item.group_id];
  const removed = withItems(state, withoutGroupOf(items, item), leg !== undefined);
  return leg && !ProposalUtils.offerFor(leg, state)
    ? afterLosingLegs(state, removed)
    : afterEditingLegs(state, removed);
}

function emptyCart(state: State) {
  const shopping_cart = {
    ...INITIAL_SPORTS_BOOK.shopping_cart,
    // The minimum is -1 until the first configuration arrives.
    totalPlacedGoldCoinsAmount: Math.max(0, state.config.credits_parlay__min_pick_amount_in_cents),
  };
  return renewIdForgetting(withCartUI({ ...state, shopping_cart }, { sgpStatusData: NO_QUOTE }));
}

/** Drops the legs that can no longer be played, and updates the others to the current offer. */
function acceptChanges(state: State) {
  const items: Record<string, Item> = {};
  let hasLostLegs = false;
  for (const [key, item] of Object.entries(state.shopping_cart.items)) {
    const live = ProposalUtils.offerFor(item, state);
    if (!live) {
      hasLostLegs = true;
      continue;
    }
    items[key] = patch(item, {
      coeff: live.coeff,
      t_141_selection_name: live.t_141_selection_name,
      t_142_selection_param_1: live.t_142_selection_param_1,
      revisionId: live.revision_id,
      isReplaced: false,
    });
  }
  const accepted = withCartUI(withCart(state, { items }), {
    sgpStatusData: {
      ...state.shopping_cart_ui.sgpStatusData,
      shouldRequestNewCoeff: true,
      coeffOnSubmitDidChange: false,
    },
  });
  return hasLostLegs ? afterLosingLegs(state, accepted) : renewId(accepted);
}

export function changeItems(state: State, change: CartItemChange): State {
  const { items } = state.shopping_cart;
  switch (change.actionCode) {
    case CartItemActionCode.TOGGLE:
      return afterEditingLegs(state, withItems(state, toggle(items, change.item), true));
    case CartItemActionCode.REPLACE:
      return afterLosingLegs(
        state,
        withItems(state, replace(items, change.item, change.existingItemKeyToReplace), false),
      );
    case CartItemActionCode.REMOVE:
      return removeLeg(state, change.item);
    case CartItemActionCode.RESET:
      return emptyCart(state);
    case CartItemActionCode.ACCEPT_CHANGES:
      return acceptChanges(state);
  }
}

export const copyCart = (state: State, shopping_cart: Data__SB_ShoppingCart) =>
  renewIdForgetting(
    withCartUI({ ...state, shopping_cart }, { sgpStatusData: { ...NO_QUOTE, shouldRequestNewCoeff: true } }),
  );

export const setCurrency = (state: State, ui_currency_mode: CurrencyMode) =>
  afterSwitch(withCartUI(state, { ui_currency_mode }));

export const setPickType = (state: State, pickType: PickType) => afterSwitch(withCart(state, { pickType }));

export function setItemAmount(state: State, { amount, marketOfferId }: ItemAmount) {
  const { items } = state.shopping_cart;
  const item = items[marketOfferId];
  if (!item) return state;
  const staked = patch(
    item,
    isCash(state) ? { placed_amount__quarn_cash: amount } : { placed_amount__gold_coins: amount },
  );
  return afterAmountChange(state, withCart(state, { items: patch(items, { [marketOfferId]: staked }) }));
}

export function setParlayAmount(state: State, amount: number) {
  const total = isCash(state) ? { totalPlacedQuarnCashAmount: amount } : { totalPlacedGoldCoinsAmount: amount };
  return afterAmountChange(state, withCart(state, total));
}

export function takeQuote(state: State, { coeff, hasChangedOnSubmit }: SGPQuote) {
  const sgpStatusData = {
    totalCoeff: PickUtils.hasDecimalForm(coeff) ? coeff : 0,
    shouldRequestNewCoeff: false,
    coeffOnSubmitDidChange: hasChangedOnSubmit,
  };
  return renewId(withCartUI(state, { sgpStatusData }));
}

export function setProcessing(state: State, isTicketProcessing: boolean) {
  const flagged = withCartUI(state, { isTicketProcessing });
  return isTicketProcessing || state.heldBackProposals.length === 0
    ? flagged
    : { ...flagged, ...FeedMergeUtils.releaseHeldBackProposals(state) };
}
