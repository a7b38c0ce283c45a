import { debounce } from 'es-toolkit/function';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import type { CurrencyMode, PickType } from '@/common/codes/AppEnumerations';

import { isNewAccount, pickProperties, type PurchasedBundle, purchaseEvent } from './eventFacts';
import { MixPanelWrapper } from './MixPanelWrapper';

export type FantasyPollReport = {
  readonly callCounter: number;
  readonly responseTimeInMs: number;
  readonly responseSizeInBytes: number;
  readonly responseStatus: string | number;
};

type CustomerId = string | number;

const track: typeof MixPanelWrapper.trackEvent = (event, properties) => MixPanelWrapper.trackEvent(event, properties);
const price = (cents: number) => ({ 'Product Price': CashAmountFormatters.quarnCentsAsNumber(cents) });

/** Every analytics event of the app. Tracking an event never throws. */
export const MixPanelGeneral = {
  trackAppOpen: () => track('App Open'),
  trackSignUp(userId: number) {
    if (isNewAccount(userId)) track('Account Registration');
  },
  trackPlacePick: (currencyMode: CurrencyMode, pickType: PickType) =>
    track('Pick Submitted', pickProperties(currencyMode, pickType)),
  trackCoinsCashPurchase: (vendor: string | number, bundle: PurchasedBundle) =>
    track(purchaseEvent('First Coins Cash Purchase', 'Full Conversion (Purchase)', 'Coins Cash Purchase'), {
      ...price(bundle.price_in_cents),
      Vendor: vendor,
    }),
  trackCoinsXPPurchase: (priceInCents: number) => track('Coins XP Purchase', price(priceInCents)),
  trackCoinsQCPurchase: (priceInCents: number) => track('Coins QC Purchase', price(priceInCents)),
  /** Reports the price in cents, unlike the other purchase events, and only the last of purchases within a second. */
  trackAndroidInAppPurchase: debounce(
    (transactionId: string, priceInCents: number) =>
      track('Android In-App Purchase', { transactionId, 'Product Price': priceInCents }),
    1000,
  ),
  trackGroupExpand: (marketName: string) => track('More Markets Market Expand Press', { marketName }),
  trackAddFavoriteMarket: () => track('Add Market To Favorites'),
  trackRemoveFavoriteMarket: () => track('Remove Market From Favorites'),
  trackActivityFeedCopyPress: (customerId: CustomerId) => track('Activity Feed Copy Press', { customerId }),
  trackActivityFeedProfilePress: (customerId: CustomerId) => track('Activity Feed Profile Press', { customerId }),
  trackLeaderboardProfilePress: (customerId: CustomerId) => track('Leaderboard Profile Press', { customerId }),
  trackBottomTabItemPress: (name: string) => track('Bottom Tab Bar Item Press', { Name: name }),
  trackHomeTopTabItemPress: (name: string) => track('Home Top Tab Bar Item Press', { Name: name }),
  trackMyPicksPress: () => track('My Picks Button Tap'),
  trackOffersScreenFocus: () => track('Offers Screen Focus'),
  trackOffersBrandsPress: (brandName: string) => track('Offers Brand Press', { 'Brand Name': brandName }),
  trackOffersReviewPress: () => track('Offers Review Press'),
  trackInviteFriendsFromRewards: () => track('Invite Friends Press'),
  trackLocationCheckStatus: (status: 'timeout' | 'success' | 'error') => track('Location Check', { status }),
  trackFantasyPollRequest: (report: FantasyPollReport) => track('Fantasy Poll', report),
  setUserATTStatus: () => MixPanelWrapper.setCustomerATTStatus(),
  logOut: () => MixPanelWrapper.reset(),
};
