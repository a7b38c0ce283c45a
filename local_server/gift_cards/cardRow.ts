/*
 * Builds the ledger row of an issued gift card. Its digits come from a generator seeded with
 * `serial`, for which `GiftCardOrders` passes the order's id.
 */
import { TransactionType } from '@/common/codes/ServerEnumerations';
import { wireGiftCard } from '@test/fixtures/wallet';

import type { Brand } from './brands';
import type { Row } from '../ledger/Entry';
import { Random } from '../Random';

/** The transaction of an issued card. Its number and PIN follow from `serial`. */
export function cardRow({ wire, hasPin, hasCode }: Brand, cents: number, serial: number, cashback = 0): Row {
  const random = new Random(serial);
  // Starting at 1000 avoids leading zeros, which would shorten a group.
  const fourDigits = () => String(Math.floor(random.between(1000, 10_000)));
  // The number is drawn before the PIN, so a brand's `hasPin` has no effect on it.
  const groups = ['6041', fourDigits(), fourDigits(), fourDigits()];
  return {
    type: cashback
      ? TransactionType.CONST_4062_SLIDE_GIFT_CARD_CASHBACK
      : TransactionType.CONST_4063_SLIDE_GIFT_CARD_PURCHASE_WITHOUT_CASHBACK,
    amount_in_cents: cents,
    user_gift_card: wireGiftCard({
      amount_denomination: cents,
      amount_paid_via_points: cents,
      amount_balance: cents,
      amount_cashback: cashback,
      brand: wire,
      brand_name: wire.b_name,
      card_number: groups.join(' '),
      card_barcode_value: hasCode ? groups.join('') : '',
      card_csc: hasPin ? fourDigits() : '',
    }),
  };
}
