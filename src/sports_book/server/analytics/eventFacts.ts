// What the events of both services have in common.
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

/** Older accounts come by the sign-up's screens too, when they verify a phone. */
export const isNewAccount = (userId: number) => userId >= Constants.minUserIDAsSignUp;

/** The name for a purchase with money that the profile does not count yet. */
export const purchaseEvent = (first: string, second: string, later: string) =>
  [first, second][SportsBookSelectors.getTotalMoneyPurchaseCount(AppStore.staticGetState())] ?? later;
