/*
 * Builds the wallet's three card entries, each with a title, a component and three description
 * lines. The arguments affect the Quarn Cash entry alone: the mode picks its first line, and the
 * minimum prize, given in cents, is formatted into its third. Every call returns new arrays and
 * objects, so a caller that compares entries by reference has to keep the result.
 */
import type { ComponentType } from 'react';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { type ImageIcon, ImageIcons } from '@/ui/icons/ImageIcons';

import { GoldCoinsDebitCard, QuarnCashDebitCard, XPDebitCard } from './currencyCards';

export interface CardEntry {
  readonly title: string;
  /**
   * Set on one entry and left undefined on the others, so test it for truthiness and not against
   * `false`.
   */
  readonly isQuarnCash?: boolean;
  /**
   * A component type, not an element. It is rendered without props, so a card has to get its data
   * from the store.
   */
  readonly Card: ComponentType;
  /** `Icon` is an emoji or a picture. */
  readonly descriptions: readonly { readonly Icon: string | ImageIcon; readonly desc: string }[];
}

/** From the back of the stack to its front, as the Wallet first shows them. */
export const getCardsStack = (isFullUIMode: boolean, minPrizeInCents: number): readonly CardEntry[] => [
  {
    title: 'Quarn Cash',
    isQuarnCash: true,
    Card: QuarnCashDebitCard,
    descriptions: [
      {
        Icon: ImageIcons.tokenCoinIcon,
        desc: isFullUIMode
          ? 'Can be obtained through select Coin\npurchases or alternative methods.'
          : 'Sweepstake prizes are redeemable at any time. Contact us if you have any question.',
      },
      { Icon: '🎁', desc: 'Redeemable for cash prizes or Quarn Coins.' },
      { Icon: '💰', desc: `Minimum prize value is ${CashAmountFormatters.toDollarAmount(minPrizeInCents)} USD.` },
    ],
  },
  {
    title: 'Experience Points',
    Card: XPDebitCard,
    descriptions: [
      { Icon: '🚀', desc: 'Earn 1 XP for every 1,000 Coins the first time you play with them.' },
      { Icon: '🎁', desc: 'Earn more XP by referring friends and completing challenges.' },
      { Icon: ImageIcons.tokenCoinIcon, desc: 'Convert your XP to gift cards or Coins.' },
    ],
  },
  {
    title: 'Quarn Coins',
    Card: GoldCoinsDebitCard,
    descriptions: [
      { Icon: '🏅', desc: 'Claim free Coins or purchase more in the Shop.' },
      { Icon: '⏱\uFE0F', desc: 'Make picks to climb the leaderboards, level up, earn badges, and gain followers.' },
      { Icon: ImageIcons.xpIcon, desc: 'Earn loyalty XP rewards by making picks.' },
    ],
  },
];
