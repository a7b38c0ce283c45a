import { groupBy } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';

import { type CurrencyMode, PickType, UIConstants } from '@/common/codes/AppEnumerations';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppUtils } from '@/store/AppUtils';
import type { CartItems, Data__SB_ShoppingCart } from '@/store/records/ShoppingCart';
import {
  Data__SB_ShoppingCartProposalItem,
  getStraightMinBetAmountInCurrencies,
} from '@/store/records/ShoppingCartProposalItem';
import type { MainProposal, ProposalsMap, Shelves } from '@/store/records/SuperMarket';

import { ProposalUtils } from './ProposalUtils';

type Item = Data__SB_ShoppingCartProposalItem;
type Cart = Pick<Data__SB_ShoppingCart, 'items' | 'totalPlacedGoldCoinsAmount' | 'totalPlacedQuarnCashAmount'>;

/** The legs of one event may share a parlay while their calibrations add up to less than this. */
const PARLAY_CALIBRATION_LIMIT = 2;

const decimalOddsOf = (cart: Cart) =>
  Object.values(cart.items).reduce((product, item) => product * PickUtils.usa_coeff_to_eu_coeff(item.coeff), 1);

/**
 * The arithmetic and the rules of picks. "usa" odds are American; "eu" odds are decimal, stake included.
 * A submit states the payout it expects, so neither the order of the operations nor the rounding may change.
 */
export class PickUtils {
  /** The feed may carry any integer, but odds from -100 to 99 cannot be converted. */
  static hasDecimalForm(usaCoeff: number) {
    return usaCoeff < -100 || usaCoeff >= 100;
  }

  static usa_coeff_to_eu_coeff(usaCoeff: number) {
    if (!PickUtils.hasDecimalForm(usaCoeff)) {
      throw new Error(`usa_coeff_to_eu_coeff - unexpected usa_coeff [${usaCoeff}]`);
    }
    return usaCoeff > 0 ? (usaCoeff + 100) / 100 : (-usaCoeff + 100) / -usaCoeff;
  }

  static eu_coeff_to_usa_coeff(euCoeff: number) {
    if (euCoeff <= 0) throw new Error(`eu_coeff_to_usa_coeff - unexpected eu_coeff [${euCoeff}]`);
    return Math.floor(euCoeff >= 2 ? (euCoeff - 1) * 100 : -100 / (euCoeff - 1));
  }

  static parseCoeff(usaCoeff: number) {
    return usaCoeff > 0 ? `+ ${usaCoeff}` : String(usaCoeff);
  }

  static calc_raw_amount(amount: number, factor: number) {
    if (amount < 0) throw new Error(`unexpected (raw_amount < 0) [${amount}]`);
    return Math.floor(amount * factor);
  }

  static recalc_raw_amount_for_coeff(amount: number, euCoeff: number) {
    return PickUtils.calc_raw_amount(amount, euCoeff);
  }

  static getItemRiskAmount(mode: CurrencyMode, item: Item) {
    return UIConstants.isModeCash(mode) ? item.placed_amount__quarn_cash : item.placed_amount__gold_coins;
  }

  static getParlayRiskAmount(cart: Cart, mode: CurrencyMode) {
    return UIConstants.isModeCash(mode) ? cart.totalPlacedQuarnCashAmount : cart.totalPlacedGoldCoinsAmount;
  }

  /** Whether the pick type has a single stake for all legs. */
  static isCombined(pickType: PickType) {
    return pickType === PickType.CONST_82_PARLAY || pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
  }

  static calc_raw_total_bet_amount_impl(cart: Cart, mode: CurrencyMode, pickType: PickType) {
    return PickUtils.isCombined(pickType)
      ? PickUtils.getParlayRiskAmount(cart, mode)
      : sumBy(Object.values(cart.items), (item) => PickUtils.getItemRiskAmount(mode, item));
  }

  static calc_raw_payout_amount_for_cart_item(mode: CurrencyMode, item: Item) {
    return PickUtils.calc_raw_payout_amount_for_cart_item_impl(item, PickUtils.getItemRiskAmount(mode, item));
  }

  static calc_raw_payout_amount_for_cart_item_impl(item: Item, amount: number) {
    return PickUtils.recalc_raw_amount_for_coeff(amount, PickUtils.usa_coeff_to_eu_coeff(item.coeff));
  }

  static calcRawPayoutAmountForSGPPickType(amount: number, quotedCoeff: number) {
    return PickUtils.recalc_raw_amount_for_coeff(amount, PickUtils.usa_coeff_to_eu_coeff(quotedCoeff));
  }

  static calc_raw_payout_amount_for_whole_cart(cart: Cart, mode: CurrencyMode) {
    return PickUtils.calc_raw_payout_amount_for_whole_cart_impl(cart, PickUtils.getParlayRiskAmount(cart, mode));
  }

  static calc_raw_payout_amount_for_whole_cart_impl(cart: Cart, amount: number) {
    return PickUtils.recalc_raw_amount_for_coeff(amount, decimalOddsOf(cart));
  }

  static calc_raw_payout_amount_impl(item: Item | null | undefined, cart: Cart, mode: CurrencyMode) {
    return item
      ? PickUtils.calc_raw_payout_amount_for_cart_item(mode, item)
      : PickUtils.calc_raw_payout_amount_for_whole_cart(cart, mode);
  }

  static calc_usa_coeff_for_whole_cart(cart: Cart) {
    const [first, second] = Object.values(cart.items);
    return first && !second ? first.coeff : PickUtils.eu_coeff_to_usa_coeff(decimalOddsOf(cart));
  }

  /** 0 for an empty cart. */
  static getParlayOddsCoeff(cart: Cart) {
    const coeff = PickUtils.calc_usa_coeff_for_whole_cart(cart);
    return Number.isFinite(coeff) ? coeff : 0;
  }

  static isSingleCartItemForceDisabled(item: Item) {
    return item.parlays_not_allowed > 0;
  }

  static isParlayForceDisabled(items: CartItems) {
    return Object.values(items).some(PickUtils.isSingleCartItemForceDisabled);
  }

  static isParlayAllowed(items: CartItems) {
    const legsByEvent = Object.values(groupBy(Object.values(items), (item) => item.parlay_id));
    const isOnePerEvent = legsByEvent.every((legs) => legs.length <= 1);
    const isCalibrated = legsByEvent.every(
      (legs) => sumBy(legs, (leg) => leg.parlayCalibrate) < PARLAY_CALIBRATION_LIMIT,
    );
    return (isOnePerEvent || isCalibrated) && !PickUtils.isParlayForceDisabled(items);
  }

  /** The `parlay_id` of each leg that is not its event's first; of every leg if the cart may be a parlay. */
  static _getDuplicatedPicksParlayIds(items: CartItems) {
    const ids = Object.values(items).map((item) => item.parlay_id);
    return PickUtils.isParlayAllowed(items) ? ids : ids.filter((id, index) => ids.indexOf(id) < index);
  }

  static isSGPAllowed(items: CartItems) {
    return Object.values(items).every((item) => item.isSGPSupported);
  }

  /** Whether this leg prevents the cart from being played as `pickType`. */
  static isSingleSelectionInvalid(item: Item | null | undefined, items: CartItems, pickType: PickType) {
    if (!item) return false;
    switch (pickType) {
      case PickType.CONST_82_PARLAY:
        return (
          !PickUtils.isParlayAllowed(items) &&
          (PickUtils.isSingleCartItemForceDisabled(item) ||
            PickUtils._getDuplicatedPicksParlayIds(items).includes(item.parlay_id))
        );
      case PickType.CONST_84_SAME_GAME_PARLAY_PLUS:
        return Object.keys(items).length !== 1 && !item.isSGPSupported;
      default:
        return false;
    }
  }

  static isPlacedBettingEventsAvailable(items: CartItems, events: readonly Data__SB_SportEvent[]) {
    return Object.values(items).every((item) => AppUtils.getEventByConflictKey(events, item.event.conflict_fkey));
  }

  static readonly getStraightMinBetAmountInCurrencies = getStraightMinBetAmountInCurrencies;

  /**
   * Finds a replacement for an unavailable leg: the same side of the same market on another line.
   * @param event the current event from the store; without it there is no replacement
   * @param cartItems the legs that a replacement must not displace
   */
  static findReplacementProposal(
    shelves: Shelves,
    proposals: ProposalsMap,
    item: Item,
    event: Data__SB_SportEvent | null,
    cartItems: CartItems = {},
  ): MainProposal | null {
    const market = ProposalUtils.getMarketByFkey(shelves.get(item.event.conflict_fkey)?.markets, item.market_fkey);
    if (!market) return null;
    const otherLegs = Object.values(cartItems).filter((leg) => leg.group_id !== item.group_id);

    for (const cell of ProposalUtils.getProposalsFromSingleMarket(market)) {
      const full = proposals.get(cell.proposal_fkey);
      const isFit =
        full &&
        cell.proposal_fkey !== item.proposal_fkey &&
        !ProposalUtils.isSelectionUnavailable(full, event) &&
        cell.type === item.proposal_type &&
        (item.group_fkey ? full.group_fkey === item.group_fkey : full.leadership_flag > 0) &&
        !otherLegs.some(
          (leg) => leg.proposal_fkey === full.proposal_fkey || leg.group_id === full.global_radio_set_check__fkey,
        );
      if (isFit) return full;
    }
    return null;
  }

  static toReplacementItem(item: Item, event: Data__SB_SportEvent | null, proposal: MainProposal | null) {
    const amounts = { cash: item.placed_amount__quarn_cash, coins: item.placed_amount__gold_coins };
    return (
      event && proposal && new Data__SB_ShoppingCartProposalItem(event, proposal, true, item.createdStamp, amounts)
    );
  }

  static getCartItemForReplacement(
    shelves: Shelves,
    proposals: ProposalsMap,
    item: Item,
    event: Data__SB_SportEvent | null,
    cartItems?: CartItems,
  ) {
    const proposal = PickUtils.findReplacementProposal(shelves, proposals, item, event, cartItems);
    return PickUtils.toReplacementItem(item, event, proposal);
  }
}
