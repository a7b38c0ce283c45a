import { CashAmountFormatters } from '@/common/AmountFormatters';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';

// An amount is a card's value in cents, and also its price in XP.

/** Whether the brand sells a card of this value. */
export const isAmountOffered = (store: Data__Slide_GiftCardBrand, amount: number) =>
  store.cvc_increment === 1
    ? amount >= store.cvc_min_value && amount <= store.cvc_max_value
    : store.cvc_denominations.includes(amount);

export type KeypadKey = number | 'delete';

const MAX_TYPED_AMOUNT = 100_000;

/** Digits enter as cents from the right: 2, 5, 0, 0 make $25.00. A digit that exceeds $1,000.00 is ignored. */
export function amountAfterKey(amount: number, key: KeypadKey) {
  if (key === 'delete') return Math.floor(amount / 10);
  const longer = amount * 10 + key;
  return longer <= MAX_TYPED_AMOUNT ? longer : amount;
}

/** Empty if the typed amount is within the brand's limits, or if nothing is typed yet. */
export function limitMessageOf({ cvc_min_value, cvc_max_value }: Data__Slide_GiftCardBrand, amount: number) {
  if (amount > cvc_max_value) return `Maximum amount is ${CashAmountFormatters.toDollarAmount(cvc_max_value)}`;
  if (amount > 0 && amount < cvc_min_value)
    return `Minimum amount is ${CashAmountFormatters.toDollarAmount(cvc_min_value)}`;
  return '';
}
