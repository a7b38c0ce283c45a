import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';

// An amount is a card's value in cents, and also its price in XP.

/** Whether the brand sells a card of this value. */
export const isAmountOffered = (store: Data__Slide_GiftCardBrand, amount: number) =>
  store.cvc_increment === 1
    ? amount >= store.cvc_min_value && amount <= store.cvc_max_value
    : store.cvc_denominations.includes(amount);
