import type { GameCardBoosted } from '@/screens/sports/cards/records/GameCard';

export interface BoostedCardProps {
  readonly cardData: GameCardBoosted;
  /** The card keeps its height. */
  readonly isGameCardFooterHidden: boolean;
  readonly testID: string;
}
