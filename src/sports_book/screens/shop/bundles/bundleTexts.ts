import { CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';

export const coinsText = (coins: number) => `${CoinsAmountFormatters.toGoldCoins(coins)} Quarn Coins`;

export const cashText = (cents: number) => `${CashAmountFormatters.toQuarnCash(cents)} Quarn Cash`;

/** An amount that is not strict is the largest of several bonuses. */
export const promoText = (cents: number, isStrictAmount: boolean) =>
  isStrictAmount ? cashText(cents) : `Up to ${cashText(cents)}`;
