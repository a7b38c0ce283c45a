// Event properties shared by Mixpanel and AppsFlyer.
import { type CurrencyMode, PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { Constants } from '@/common/config/Constants';
import { AppStore } from '@/store/AppStore';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

export interface PurchasedBundle {
  readonly price_in_cents: number;
}

const bettingModes: Partial<Record<PickType, string>> = {
  [PickType.CONST_81_STRAIGHT]: 'Straight',
  [PickType.CONST_82_PARLAY]: 'Parlay',
};

export const pickProperties = (currencyMode: CurrencyMode, pickType: PickType) => ({
  'Pick Type': UIConstants.isModeCash(currencyMode) ? 'Quarn Cash' : 'Quarn Coins',
  'Betting Mode': bettingModes[pickType] ?? 'SGP',
});

/** Older accounts also pass through the sign-up screens when they verify a phone number. */
export const isNewAccount = (userId: number) => userId >= Constants.minUserIDAsSignUp;

/** Returns the event name for a real-money purchase. Call before the profile's purchase count includes it. */
export const purchaseEvent = (first: string, second: string, later: string) =>
  [first, second][SportsBookSelectors.getTotalMoneyPurchaseCount(AppStore.staticGetState())] ?? later;
