import { UIConstants } from '@/common/codes/AppEnumerations';
import type { AppState } from '@/store/rootReducer';

// Input selectors shared by several subjects.

export const getSportsBookConfig = (state: AppState) => state.sportsBook.config;
export const getCustomerProfile = (state: AppState) => state.sportsBook.profile;
export const getPermissions = (state: AppState) => state.sportsBook.pdata;
export const getEvents = (state: AppState) => state.sportsBook.events;
export const getChannels = (state: AppState) => state.sportsBook.config.channels;
export const getProposalsMap = (state: AppState) => state.sportsBook.proposals;
export const getBetSupermarket = (state: AppState) => state.sportsBook.bet_supermarket.shelves_by_conflict_fkey;
export const getShoppingCart = (state: AppState) => state.sportsBook.shopping_cart;
export const getCartItems = (state: AppState) => state.sportsBook.shopping_cart.items;
export const getCartPickType = (state: AppState) => state.sportsBook.shopping_cart.pickType;
export const getShoppingCartUIS = (state: AppState) => state.sportsBook.shopping_cart_ui;
export const getCurrencyMode = (state: AppState) => state.sportsBook.shopping_cart_ui.ui_currency_mode;
export const getIsCashMode = (state: AppState) => UIConstants.isModeCash(getCurrencyMode(state));

/** Makes the selectors that read one field of a record. */
const fieldsOf =
  <Source>(select: (state: AppState) => Source) =>
  <Name extends keyof Source>(name: Name) =>
  (state: AppState) =>
    select(state)[name];

export const fromSlice = fieldsOf((state) => state.sportsBook);
export const fromConfig = fieldsOf(getSportsBookConfig);
export const fromProfile = fieldsOf(getCustomerProfile);
export const fromPermissions = fieldsOf(getPermissions);
export const fromLastSeen = fieldsOf((state) => state.sportsBook.x_delta_profile);
