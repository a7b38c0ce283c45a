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

import { afterLosingLegs, renewId } from './cartId';
import { INITIAL_SPORTS_BOOK, NO_QUOTE, type SportsBookState as State } from './SportsBookState';

export const withCart = (state: State, fields: Partial<Data__SB_ShoppingCart>) =>
  patch(state, { shopping_cart: patch(state.shopping_cart, fields) });

export const withCartUI = (state: State, fields: Partial<ShoppingCartUI>) =>
  patch(state, { shopping_cart_ui: patch(state.shopping_cart_ui, fields) });

const isCash = (state: State) => UIConstants.isModeCash(state.shopping_cart_ui.ui_currency_mode);

function withItems(state: State, items: CartItems, isQuoteDue: boolean) {
  const count = Object.keys(items).length;
  const sgpStatusData = {
    totalCoeff: count > 1 ? state.shopping_cart_ui.sgpStatusData.totalCoeff : 0,
    shouldRequestNewCoeff: isQuoteDue,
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
  return leg && !ProposalUtils.offerFor(leg, state) ? afterLosingLegs(removed, [leg.proposal_fkey]) : removed;
}

function emptyCart(state: State) {
  const shopping_cart = {
    ...INITIAL_SPORTS_BOOK.shopping_cart,
    // The minimum is -1 until the first configuration arrives.
    totalPlacedGoldCoinsAmount: Math.max(0, state.config.credits_parlay__min_pick_amount_in_cents),
  };
  return withCartUI({ ...state, shopping_cart }, { sgpStatusData: NO_QUOTE });
}

/** Without legs the ticket starts over: the next one must not inherit a stake or the pick that this one copied. */
const resetIfEmpty = (state: State) => (Object.keys(state.shopping_cart.items).length > 0 ? state : emptyCart(state));

/** Drops the legs that can no longer be played, and updates the others to the current offer. */
function acceptChanges(state: State) {
  const items: Record<string, Item> = {};
  const lostKeys: string[] = [];
  for (const [key, item] of Object.entries(state.shopping_cart.items)) {
    const live = ProposalUtils.offerFor(item, state);
    if (!live) {
      lostKeys.push(item.proposal_fkey);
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
  return afterLosingLegs(accepted, lostKeys);
}

function withChange(state: State, change: CartItemChange): State {
  const { items } = state.shopping_cart;
  switch (change.actionCode) {
    case CartItemActionCode.TOGGLE:
      return withItems(state, toggle(items, change.item), true);
    case CartItemActionCode.REPLACE:
      return withItems(state, replace(items, change.item, change.existingItemKeyToReplace), false);
    case CartItemActionCode.REMOVE:
      return removeLeg(state, change.item);
    case CartItemActionCode.RESET:
      return emptyCart(state);
    case CartItemActionCode.ACCEPT_CHANGES:
      return acceptChanges(state);
  }
}

export const changeItems = (state: State, change: CartItemChange) => renewId(resetIfEmpty(withChange(state, change)));

export const copyCart = (state: State, shopping_cart: Data__SB_ShoppingCart) =>
  renewId(
    resetIfEmpty(
      withCartUI({ ...state, shopping_cart }, { sgpStatusData: { ...NO_QUOTE, shouldRequestNewCoeff: true } }),
    ),
  );

export const setCurrency = (state: State, ui_currency_mode: CurrencyMode) => withCartUI(state, { ui_currency_mode });

export const setPickType = (state: State, pickType: PickType) => withCart(state, { pickType });

export function setItemAmount(state: State, { amount, marketOfferId }: ItemAmount) {
  const { items } = state.shopping_cart;
  const item = items[marketOfferId];
  if (!item) return state;
  const staked = patch(
    item,
    isCash(state) ? { placed_amount__quarn_cash: amount } : { placed_amount__gold_coins: amount },
  );
  return withCart(state, { items: patch(items, { [marketOfferId]: staked }) });
}

export function setParlayAmount(state: State, amount: number) {
  const total = isCash(state) ? { totalPlacedQuarnCashAmount: amount } : { totalPlacedGoldCoinsAmount: amount };
  return withCart(state, total);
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
