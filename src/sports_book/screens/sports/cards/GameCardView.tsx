import { BoostedCard } from './boosted/BoostedCard';
import { InfluencerBoostedCard } from './boosted/InfluencerBoostedCard';
import { ThemedBoostedCard } from './boosted/ThemedBoostedCard';
import { GridCard } from './grid/GridCard';
import { CardKind, type GameCard } from './records/GameCard';
import { HomeCard } from './single/HomeCard';
import { WideCard } from './single/WideCard';

interface Props {
  readonly cardData: GameCard;
  /** Only boosted cards use it. */
  readonly isGameCardFooterHidden: boolean;
  readonly testID: string;
}

/** Renders the component for the card's kind. */
export function GameCardView({ cardData, ...boosted }: Props) {
  const { testID } = boosted;
  switch (cardData.type) {
    case CardKind.Grid2x3:
    case CardKind.Grid2x3Noted:
    case CardKind.Grid3x3:
    case CardKind.Grid3x3Noted:
      return <GridCard cardData={cardData} testID={testID} />;
    case CardKind.Boosted:
    case CardKind.BoostedNoted:
      return <BoostedCard cardData={cardData} {...boosted} />;
    case CardKind.InfluencerBoosted:
      return <InfluencerBoostedCard cardData={cardData} {...boosted} />;
    case CardKind.PokerBoosted:
    case CardKind.SuperBowlBoosted:
    case CardKind.MarchMadnessBoosted:
      return <ThemedBoostedCard cardData={cardData} {...boosted} />;
    case CardKind.Home:
    case CardKind.HomeNoted:
      return <HomeCard cardData={cardData} testID={testID} />;
    case CardKind.Tennis:
    case CardKind.TennisNoted:
    case CardKind.ESports:
    case CardKind.ESportsNoted:
    case CardKind.HorseRacing:
    case CardKind.HorseRacingNoted:
    case CardKind.Poker:
    case CardKind.PokerNoted:
      return <WideCard cardData={cardData} testID={testID} />;
  }
}
