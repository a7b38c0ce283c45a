/*
 * Defines the sports on offer as plain data: how each is named, how its sides are ordered, which
 * periods it has, and how its score and player statistics grow. Small helpers build the repeated
 * parts, and all of it is computed once, when the module loads. Soccer alone uses the order that
 * includes a draw, which is what `hasDraw` tests.
 */
import { ChannelSkins as Skin, ChannelType } from '@/common/codes/AppEnumerations';

/** Something that is counted during a game. */
export interface Count {
  /** The typical value at the end of a game. */
  readonly usual: number;
  /** The possible increments. */
  readonly steps: readonly number[];
}

export interface Sport {
  readonly name: string;
  readonly skin: Skin;
  /**
   * Also decides whether a draw exists, since `hasDraw` looks at nothing else.
   */
  readonly order: ChannelType;
  readonly sides: 'teams' | 'people' | 'horses';
  readonly periods: readonly string[];
  /** The length of a period on the game's clock, for sports that have one. */
  readonly minutes?: number;
  /** The score of one side. */
  readonly score: Count;
  /** The unit of the score. Without it, only the winner is on offer. */
  readonly unit?: string;
  /** The statistics of individual players, by name. */
  readonly props?: Readonly<Record<string, Count>>;
}

const { CONST_991_12_HOME_FIRST: HOME_FIRST, CONST_992_12_AWAY_FIRST: AWAY_FIRST } = ChannelType;
/**
 * Without steps, a count goes up by 1: `count(7)` gives `{ usual: 7, steps: [1] }`. Repeated steps
 * are kept, so `count(23, 3, 7, 7)` holds 7 twice.
 */
const count = (usual: number, ...steps: number[]): Count => ({ usual, steps: steps.length ? steps : [1] });
/**
 * Numbers start at 1, not at the index 0: `numbered('Q', 4)` gives Q1, Q2, Q3 and Q4.
 */
const numbered = (prefix: string, length: number) => Array.from({ length }, (_, index) => `${prefix}${index + 1}`);
/**
 * Sets no unit, clock or props, so only the winner is on offer unless the caller spreads the
 * result and adds a unit, as tennis does. There the new `score` must follow the spread, or
 * `count(6)` would replace it.
 */
const duel = (name: string, skin: Skin, sides: Sport['sides'], periods: string[]): Sport => ({
  name,
  skin,
  order: HOME_FIRST,
  sides,
  periods,
  score: count(6),
});

/**
 * `satisfies` checks each entry against `Sport` yet keeps the exact keys, so a misspelt sport
 * fails to compile, which a `Record<string, Sport>` annotation would let pass.
 */
export const sports = {
  basketball: {
    name: 'Basketball',
    skin: Skin.SB_CHANNEL_ICON_7301_BASKETBALL,
    order: AWAY_FIRST,
    sides: 'teams',
    periods: numbered('Q', 4),
    minutes: 12,
    score: count(109, 1, 2, 2, 2, 3),
    unit: 'Points',
    props: { Points: count(19, 1, 2, 2, 3), Rebounds: count(7) },
  },
  football: {
    name: 'Football',
    skin: Skin.SB_CHANNEL_ICON_7302_FOOTBALL,
    order: AWAY_FIRST,
    sides: 'teams',
    periods: numbered('Q', 4),
    minutes: 15,
    score: count(23, 3, 7, 7),
    unit: 'Points',
    props: { 'Receiving Yards': count(52, 4, 9, 13, 22), Receptions: count(4.5) },
  },
  soccer: {
    name: 'Soccer',
    skin: Skin.SB_CHANNEL_ICON_7304_SOCCER,
    order: ChannelType.CONST_993_1_X_2_HOME_FIRST,
    sides: 'teams',
    periods: ['1H', '2H'],
    minutes: 45,
    score: count(1.4),
    unit: 'Goals',
    props: { Shots: count(2.6) },
  },
  hockey: {
    name: 'Hockey',
    skin: Skin.SB_CHANNEL_ICON_7303_HOCKEY,
    order: AWAY_FIRST,
    sides: 'teams',
    periods: numbered('P', 3),
    minutes: 20,
    score: count(3),
    unit: 'Goals',
    props: { 'Shots on Goal': count(3) },
  },
  baseball: {
    name: 'Baseball',
    skin: Skin.SB_CHANNEL_ICON_7305_BASEBALL,
    order: AWAY_FIRST,
    sides: 'teams',
    periods: numbered('Inning ', 9),
    score: count(4.4, 1, 1, 2),
    unit: 'Runs',
    props: { 'Total Bases': count(2, 1, 1, 2) },
  },
  tennis: {
    ...duel('Tennis', Skin.SB_CHANNEL_ICON_7307_TENNIS, 'people', numbered('Set ', 3)),
    score: count(11),
    unit: 'Games',
  },
  mma: duel('MMA', Skin.SB_CHANNEL_ICON_7306_MMA, 'people', numbered('Round ', 5)),
  esports: duel('eSports', Skin.SB_CHANNEL_ICON_7309_ESPORTS, 'teams', numbered('Map ', 3)),
  racing: duel('Horse Racing', Skin.SB_CHANNEL_ICON_7311_HORSE_RACING, 'horses', numbered('Heat ', 3)),
  poker: duel('Poker', Skin.SB_CHANNEL_ICON_7392_POKER, 'people', numbered('Level ', 6)),
} as const satisfies Record<string, Sport>;

export const hasDraw = (sport: Sport) => sport.order === ChannelType.CONST_993_1_X_2_HOME_FIRST;
