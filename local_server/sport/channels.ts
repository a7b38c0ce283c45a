/*
 * Defines the leagues and offer rows of the simulated sportsbook and derives the app's channel
 * list from them. A league's id is also its channel's id, and its place in `leagues` sets its
 * channel's positions. `channel` fills in the defaults, which the league channels then partly
 * override.
 */
import { ChannelSkins as Skin, ChannelType } from '@/common/codes/AppEnumerations';
import type { WireChannel } from '@test/fixtures/config';

import { type Sport, sports } from './sports';

/**
 * The ids of these built-in channels are negative, so they can't collide with those of leagues and
 * offers, which are positive.
 */
export const HOME_CHANNEL = -333;
export const LIVE_CHANNEL = -555;
export const OFFERS_CHANNEL = -777;
/** Makes an offer glow. */
export const SPECIAL_OFFER_FILTER = -801;
/** The one category of events, and the one cap on cash stakes. */
export const CATEGORY = 1;
export const LIMIT_CODE = 1;

/**
 * Several leagues can share a sport; the sport supplies the channel's skin, type and second name,
 * while the league supplies the other names.
 */
export interface League {
  readonly id: number;
  readonly sport: Sport;
  readonly shortName: string;
  readonly name: string;
  /** 'first' leagues are on the channel bar; 'minor' ones are hidden behind "Show More". */
  readonly rank: 'first' | 'major' | 'minor';
  /** The league's share of every forty games. */
  readonly games: number;
  readonly note?: string;
}

const league = (
  id: number,
  sport: Sport,
  shortName: string,
  name: string,
  rank: League['rank'],
  games: number,
  note?: string,
): League => ({ id, sport, shortName, name, rank, games, note });

/**
 * The order matters. It sets the channel positions, the first two leagues get a season winner in
 * `SportsDay`, and games are dealt out in rounds: every league gets one in the first round, but
 * only Hoops, with a share of 5, gets one in the fifth. The shares add up to 40, so a change to
 * one needs a matching change elsewhere to keep that total.
 */
export const leagues: readonly League[] = [
  league(101, sports.basketball, 'Hoops', 'Premier Hoops League', 'first', 5),
  league(201, sports.football, 'Football', 'National Gridiron League', 'first', 4),
  league(301, sports.soccer, 'Soccer', 'First Division', 'first', 4),
  league(401, sports.hockey, 'Hockey', 'Northern Ice League', 'first', 4),
  league(501, sports.baseball, 'Baseball', 'Diamond League', 'first', 4),
  league(601, sports.tennis, 'Tennis', 'Grand Tour', 'first', 4),
  league(102, sports.basketball, 'W Hoops', 'Women’s Hoops League', 'major', 1, 'Playoffs, game 5'),
  // The app shows its Summary tab only for a few leagues, which it recognises by their short names.
  league(103, sports.basketball, 'NCAAB', 'College Basketball', 'major', 2),
  league(202, sports.football, 'NCAAF', 'College Football', 'major', 2),
  league(302, sports.soccer, 'Cup', 'Continental Cup', 'major', 2, 'Semi-final, second leg'),
  league(303, sports.soccer, 'Coastal', 'Coastal League', 'minor', 1),
  league(104, sports.basketball, 'Summer', 'Summer Hoops Series', 'minor', 1),
  league(602, sports.tennis, 'Masters', 'Lakeside Masters', 'minor', 1, 'Quarter-final, center court'),
  league(701, sports.mma, 'MMA', 'Cage Series', 'major', 1),
  league(702, sports.esports, 'eSports', 'Arena Masters', 'major', 1),
  league(703, sports.racing, 'Racing', 'Meadow Match Races', 'major', 1, 'Six furlongs, on turf'),
  league(704, sports.poker, 'Poker', 'Heads-Up Invitational', 'major', 2),
];

/** The rows under "Offers". The skin of an offer's channel determines its card. */
export const offerChannels = {
  boosted: { id: 901, name: 'Boosted', skin: Skin.SB_CHANNEL_ICON_7500_BOOSTED },
  newUser: { id: 902, name: 'New User', skin: Skin.SB_CHANNEL_ICON_7501_NEW_USER },
  creator: { id: 903, name: 'Creators', skin: Skin.SB_CHANNEL_ICON_7502_CREATOR },
  bigGame: { id: 904, name: 'Big Game', skin: Skin.SB_CHANNEL_ICON_7386_SUPER_BOWL },
  bracket: { id: 905, name: 'Bracket', skin: Skin.SB_CHANNEL_ICON_7391_MARCH_MADNESS },
  poker: { id: 906, name: 'Poker', skin: Skin.SB_CHANNEL_ICON_7387_BOOSTED_POKER },
} as const;

/**
 * A plain channel with one name in all three name fields and every position at 0. Offer channels
 * use it as it is.
 */
const channel = (id: number, name: string, skin: Skin, dash_pos = 0): WireChannel => ({
  id,
  skin_id: skin,
  type: ChannelType.CONST_990_NONE,
  name_type_1: name,
  name_type_2: name,
  name_type_3: name,
  dash_pos,
  inplay_pos: 0,
  allsports_pos: 0,
  all_sports_level: 0,
  qc_limit_code: LIMIT_CODE,
});

/**
 * On the bar, Home and Live take positions 1 and 2, the six 'first' leagues take 3 to 8, and
 * Offers comes last with 99. The other leagues keep `dash_pos` 0. The in-play and all-sports
 * positions count down instead, from 17 for Hoops to 1 for Poker. The spread of `channel` must
 * come first, or its defaults would overwrite the league's own values.
 */
export const channels: readonly WireChannel[] = [
  channel(HOME_CHANNEL, 'Home', Skin.SB_CHANNEL_ICON_7300_HOME, 1),
  channel(LIVE_CHANNEL, 'Live', Skin.SB_CHANNEL_ICON_7389_LIVE, 2),
  ...leagues.map(({ id, sport, shortName, name, rank }, index) => ({
    ...channel(id, shortName, sport.skin, rank === 'first' ? 3 + index : 0),
    type: sport.order,
    name_type_2: sport.name,
    name_type_3: name,
    inplay_pos: leagues.length - index,
    allsports_pos: leagues.length - index,
    all_sports_level: rank === 'minor' ? 2 : 1,
  })),
  channel(OFFERS_CHANNEL, 'Offers', Skin.SB_CHANNEL_ICON_7388_OFFERS, 99),
  ...Object.values(offerChannels).map(({ id, name, skin }) => channel(id, name, skin)),
];
