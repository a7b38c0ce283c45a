import { sumBy } from 'es-toolkit/math';
import { isEqual } from 'es-toolkit/predicate';

import { CONST_TOTAL_AMOUNT_PARLAY, type CurrencyMode, PickType, UIConstants } from '@/common/codes/AppEnumerations';
import type { DataReq__SB_Pick, DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import { AppStore } from '@/store/AppStore';
import type { Data__SB_ShoppingCart as Cart } from '@/store/records/ShoppingCart';
import type { Data__SB_ShoppingCartProposalItem as Item } from '@/store/records/ShoppingCartProposalItem';

import { PickUtils } from './PickUtils';
import { ProposalUtils } from './ProposalUtils';

const selectionOf = ({ proposal_fkey, coeff }: Item) => ({ proposal_fkey, coeff });

const straightPick = (item: Item, currency: CurrencyMode): DataReq__SB_Pick => ({
  type: PickType.CONST_81_STRAIGHT,
  currency_code: currency,
  risk_amount: PickUtils.getItemRiskAmount(currency, item),
  confirmed_server_quote_coeff: 0,
  expected_payout_amount: PickUtils.calc_raw_payout_amount_for_cart_item(currency, item),
  selections: [selectionOf(item)],
  is_same_game_parlay_mode: false,
});

/** The expected payout is computed from the legs' own odds, even when a quote sets the price. */
const combinedPick = (cart: Cart, type: PickType, currency: CurrencyMode, quote: number): DataReq__SB_Pick => ({
  type,
  currency_code: currency,
  risk_amount: PickUtils.getParlayRiskAmount(cart, currency),
  confirmed_server_quote_coeff: type === PickType.CONST_84_SAME_GAME_PARLAY_PLUS ? quote : 0,
  expected_payout_amount: PickUtils.calc_raw_payout_amount_for_whole_cart(cart, currency),
  selections: Object.values(cart.items).map(selectionOf),
  is_same_game_parlay_mode: false,
});

/** A pick counts as a copy only while it has exactly the legs of the one that the cart was filled from. */
function withSource(pick: DataReq__SB_Pick, { sourcePick }: Cart): DataReq__SB_Pick {
  const keys = pick.selections.map((selection) => selection.proposal_fkey);
  const isCopy = sourcePick && isEqual(keys.sort(), [...sourcePick.proposalFKeys].sort());
  return isCopy ? { ...pick, copied_from_pick_fkey: sourcePick.pickFKey } : pick;
}

const bodyOf = (
  { unique_shopping_cart_id }: Cart,
  picks: readonly DataReq__SB_Pick[],
): DataReq__SB_PlacePickRequest => ({
  unique_shopping_cart_id,
  verify_mode: 0,
  picks,
});

const playThroughCredit = (stake: number, payout: number, cap: number) =>
  payout === 0 ? 0 : Math.min(stake, cap, payout - stake);

/** Builds the server requests from the cart. */
export class PlacePickUtils {
  static prepareRequest(cart: Cart, pickType: PickType, currency: CurrencyMode, acceptedQuote: number) {
    const picks = PickUtils.isCombined(pickType)
      ? [combinedPick(cart, pickType, currency, acceptedQuote)]
      : Object.values(cart.items).map((item) => straightPick(item, currency));
    return bodyOf(
      cart,
      picks.map((pick) => withSource(pick, cart)),
    );
  }

  /** Builds the request for the price of an SGP+ ticket. That request books nothing. */
  static prepareSGPCoeffRequest(cart: Cart, currency: CurrencyMode) {
    const pick = combinedPick(cart, PickType.CONST_84_SAME_GAME_PARLAY_PLUS, currency, 0);
    return bodyOf(cart, [{ ...pick, is_same_game_parlay_mode: true }]);
  }

  /** The stake of the leg with that `group_id`; the ticket's for `CONST_TOTAL_AMOUNT_PARLAY`, written as a string. */
  static extractAmountPlaced(cart: Cart, key: string, currency: CurrencyMode) {
    if (key === String(CONST_TOTAL_AMOUNT_PARLAY)) return PickUtils.getParlayRiskAmount(cart, currency);
    const item = cart.items[key];
    return item ? PickUtils.getItemRiskAmount(currency, item) : 0;
  }

  /** In cents, whatever the currency mode. Each straight pick may use the whole playable balance. */
  static countPlayThroughAmountOnSubmit(cart: Cart, parlayPayout: number, playableCash: number) {
    if (PickUtils.isCombined(cart.pickType)) {
      return playThroughCredit(cart.totalPlacedQuarnCashAmount, parlayPayout, playableCash);
    }
    // This runs during render, so odds that cannot be converted must not throw.
    const items = Object.values(cart.items).filter((item) => PickUtils.hasDecimalForm(item.coeff));
    return sumBy(items, (item) => {
      const payout = PickUtils.calc_raw_payout_amount_for_cart_item(UIConstants.CONST__331__CASH, item);
      return playThroughCredit(item.placed_amount__quarn_cash, payout, playableCash);
    });
  }

  /** Whether the cart, at the latest odds, is still what the user confirmed. */
  static isCurrentPickValid() {
    const { sportsBook } = AppStore.staticGetState();
    const { items, pickType } = sportsBook.shopping_cart;
    const { events, proposals, bet_supermarket } = sportsBook;
    return (
      !ProposalUtils.detectChanges(items, proposals, bet_supermarket.shelves_by_conflict_fkey, events, pickType) &&
      PickUtils.isPlacedBettingEventsAvailable(items, events)
    );
  }
}
