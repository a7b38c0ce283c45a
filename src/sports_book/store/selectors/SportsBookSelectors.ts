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

/** The ticket, the markets and the account. A `make…` gives a selector for one item, to keep while that is shown. */
export const SportsBookSelectors = {
  getShoppingCart,
  getCartItems,
  getCartPickType,
  getShoppingCartUIS,
  getCurrencyMode,
  getProposalsMap,
  getBetSupermarket,
  /** Needs no comparison: the merge makes new shelves only when they differ. */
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
