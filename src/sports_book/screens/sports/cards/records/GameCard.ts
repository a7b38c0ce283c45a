import type { Data__CellParamsHolder } from '@/store/records/SuperMarket';

/** A "noted" kind is the same card with a row for a note. */
export enum CardKind {
  None = -1,
  Grid2x3 = 0,
  Grid2x3Noted = 0.5,
  Grid3x3 = 1,
  Grid3x3Noted = 1.5,
  Boosted = 2,
  InfluencerBoosted = 2.5,
  PokerBoosted = 2.6,
  SuperBowlBoosted = 2.7,
  MarchMadnessBoosted = 2.8,
  BoostedNoted = 3,
  Home = 4,
  HomeNoted = 4.5,
  Tennis = 5,
  TennisNoted = 5.5,
  ESports = 7,
  ESportsNoted = 7.5,
  HorseRacing = 8,
  HorseRacingNoted = 8.5,
  Poker = 9,
  PokerNoted = 9.5,
}

/** Undefined when the card has a slot for a cell but the market has no proposal for it. */
export type CellSlot = Data__CellParamsHolder | undefined;

/** In display order: `homeTeamLogo` is shown first. */
interface Logos {
  readonly homeTeamLogo: string;
  readonly awayTeamLogo: string;
}

/** Cards contain texts and keys, never odds. Each cell looks up its own odds, so an odds change rebuilds no card. */
export interface GameCardSharedData {
  readonly eventConflictFkey: string;
  readonly channelId: number;
  readonly marketsCount: number;
  readonly eventStartDateStamp: number;
  readonly liveStateDesc: string;
  readonly isLive: boolean;
  readonly liveScoreHome: number;
  readonly liveScoreAway: number;
}

/** In both grids, row 0 contains the column headers and column 0 the team names. */
export interface GameCardGrid extends GameCardSharedData {
  readonly type: CardKind.Grid2x3 | CardKind.Grid2x3Noted | CardKind.Grid3x3 | CardKind.Grid3x3Noted;
  readonly topGridTexts: readonly (readonly string[])[];
  readonly shoppingCartProposalItems: readonly (readonly CellSlot[])[];
  readonly logos: Logos;
  readonly eventNote: string;
}

/** One moneyline for each group of the market. */
export interface GameCard1x1Shared extends GameCardSharedData {
  readonly teamNames: readonly string[];
  readonly shoppingCartProposalItems: readonly CellSlot[];
  readonly logos: Logos;
  readonly eventNote: string;
}

export interface GameCard1x1 extends GameCard1x1Shared {
  readonly type:
    | CardKind.Home
    | CardKind.HomeNoted
    | CardKind.ESports
    | CardKind.ESportsNoted
    | CardKind.HorseRacing
    | CardKind.HorseRacingNoted
    | CardKind.Poker
    | CardKind.PokerNoted;
}

export type TennisScore = readonly [home: string, away: string];

export interface GameCardTennis extends GameCard1x1Shared {
  readonly type: CardKind.Tennis | CardKind.TennisNoted;
  readonly sets: TennisScore;
  readonly games: TennisScore;
  readonly points: TennisScore;
}

export interface GameCardBoosted extends GameCardSharedData {
  readonly type:
    | CardKind.Boosted
    | CardKind.BoostedNoted
    | CardKind.InfluencerBoosted
    | CardKind.PokerBoosted
    | CardKind.SuperBowlBoosted
    | CardKind.MarchMadnessBoosted;
  readonly title: string;
  readonly note: string;
  readonly boostedNote: string;
  readonly marketName: string;
  /** On a card with an avatar, the two sponsor fields are the user's name and picture. */
  readonly sponsorName: string;
  readonly sponsorUrl: string;
  readonly userFKey: string;
  readonly shoppingCartProposalItem: CellSlot;
  readonly isSpecialOffer: boolean;
}

export type GameCard = GameCardGrid | GameCard1x1 | GameCardTennis | GameCardBoosted;

export const tennisGameCardGuard = (card: GameCard): card is GameCardTennis =>
  card.type === CardKind.Tennis || card.type === CardKind.TennisNoted;
