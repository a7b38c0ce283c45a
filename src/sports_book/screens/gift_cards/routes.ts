import type { UnfinishedOrderStateCategory } from '@/common/codes/AppEnumerations';
import type { QuarnException } from '@/common/errors/QuarnException';
import { defineRoutes } from '@/common/navigation/routes';
import type { Data__QCM_Transaction } from '@/model/wallet/AdapterQCMTransaction';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';

export const giftCardsRoutes = defineRoutes({
  TransactionReceiptScreen: {
    group: 'signedIn',
    animation: 'slide_from_bottom',
    load: () =>
      require('./order/receipt/TransactionReceiptScreen') as typeof import('./order/receipt/TransactionReceiptScreen'),
  },
  OffersCategoriesScreen: {
    group: 'giftCards',
    load: () =>
      require('./catalogue/categories/OffersCategoriesScreen') as typeof import('./catalogue/categories/OffersCategoriesScreen'),
  },
  OffersAvailableGiftCardsScreen: {
    group: 'giftCards',
    load: () =>
      require('./purchase/OffersAvailableGiftCardsScreen') as typeof import('./purchase/OffersAvailableGiftCardsScreen'),
  },
  OffersPurchaseScreen: {
    group: 'giftCards',
    load: () => require('./purchase/OffersPurchaseScreen') as typeof import('./purchase/OffersPurchaseScreen'),
  },
  OffersHomeScreen: {
    group: 'giftCards',
    load: () => require('./catalogue/home/OffersHomeScreen') as typeof import('./catalogue/home/OffersHomeScreen'),
  },
  OffersHowToPayScreen: {
    group: 'giftCards',
    animation: 'slide_from_bottom',
    load: () =>
      require('./order/how_to_pay/OffersHowToPayScreen') as typeof import('./order/how_to_pay/OffersHowToPayScreen'),
  },
  OffersPurchaseStateScreen: {
    group: 'giftCards',
    animation: 'slide_from_bottom',
    load: () =>
      require('./order/status/OffersPurchaseStateScreen') as typeof import('./order/status/OffersPurchaseStateScreen'),
  },
  OffersSearchStoreScreen: {
    group: 'giftCards',
    animation: 'fade',
    load: () => require('./catalogue/OffersSearchStoreScreen') as typeof import('./catalogue/OffersSearchStoreScreen'),
  },
});

interface OrderStatus {
  readonly state?: 'error' | 'pending' | 'in-progress';
  readonly stateCategory?: UnfinishedOrderStateCategory;
  readonly orderId?: number;
  /** The request's error, or else the order's `state_code`. */
  readonly error?: QuarnException | number;
  readonly isPurchaseTimeoutExceeded?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TransactionReceiptScreen: { readonly transaction: Data__QCM_Transaction };
      OffersCategoriesScreen: { readonly categoryIndex?: number } | undefined;
      OffersAvailableGiftCardsScreen: { readonly store: Data__Slide_GiftCardBrand };
      OffersPurchaseScreen: { readonly store: Data__Slide_GiftCardBrand };
      OffersHomeScreen: undefined;
      OffersHowToPayScreen: { readonly store: Data__Slide_GiftCardBrand };
      OffersPurchaseStateScreen: OrderStatus;
      OffersSearchStoreScreen: undefined;
    }
  }
}
