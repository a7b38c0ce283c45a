import {
  getBetSupermarket,
  getCartItems,
  getCartPickType,
  getCurrencyMode,
  getCustomerProfile,
  getProposalsMap,
  getShoppingCart,
  getShoppingCartUIS,
  getSportsBookConfig,
} from './inputs';
import { accountSelectors } from './sportsBook/accountSelectors';
import { amountSelectors } from './sportsBook/amountSelectors';
import { cartSelectors } from './sportsBook/cartSelectors';
import { legSelectors } from './sportsBook/legSelectors';
import { limitSelectors } from './sportsBook/limitSelectors';
import { marketSelectors } from './sportsBook/marketSelectors';

/**
 * Ticket, market and account selectors. A `make…` returns a selector for one item; reuse it while the item is shown.
 */
export const SportsBookSelectors = {
  getShoppingCart,
  getCartItems,
  getCartPickType,
  getShoppingCartUIS,
  getCurrencyMode,
  getProposalsMap,
  getBetSupermarket,
  /** Needs no deep comparison: the merge creates new shelves only when they differ. */
  getBetSupermarketDeepEqual: getBetSupermarket,
  getSportsBookConfig,
  getCustomerProfile,
  ...cartSelectors,
  ...amountSelectors,
  ...limitSelectors,
  ...legSelectors,
  ...marketSelectors,
  ...accountSelectors,
};
