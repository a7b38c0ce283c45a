import { countBy, groupBy } from 'es-toolkit/array';
import { sum, sumBy } from 'es-toolkit/math';

import { ChannelSkins, ChannelType } from '@/common/codes/AppEnumerations';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { TimeUtils } from '@/common/time/TimeUtils';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { IconName } from '@/ui/icons/IconName';

type Channels = readonly Data__SB_Channel[];
type SkinId = number | null | undefined;

/** One sport of the All Sports menu. */
export interface LeagueGroup {
  readonly data: Channels;
  readonly skinId: number;
  /** In the order of `data`. */
  readonly eventsCountPerLeague: readonly number[];
  readonly totalCount: number;
}

interface Skin {
  readonly name: string;
  readonly iconName: IconName;
}

const UNKNOWN_SKIN: Skin = { name: 'Unknown', iconName: 'basketball' };

const SKINS: Readonly<Record<number, Skin>> = {
  [ChannelSkins.SB_CHANNEL_ICON_7300_HOME]: { name: 'Home', iconName: 'home' },
  [ChannelSkins.SB_CHANNEL_ICON_7301_BASKETBALL]: { name: 'Basketball', iconName: 'basketball' },
  [ChannelSkins.SB_CHANNEL_ICON_7302_FOOTBALL]: { name: 'Football', iconName: 'nflball' },
  [ChannelSkins.SB_CHANNEL_ICON_7303_HOCKEY]: { name: 'Hockey', iconName: 'nhlball' },
  [ChannelSkins.SB_CHANNEL_ICON_7304_SOCCER]: { name: 'Soccer', iconName: 'soccer' },
  [ChannelSkins.SB_CHANNEL_ICON_7305_BASEBALL]: { name: 'Baseball', iconName: 'baseball' },
  [ChannelSkins.SB_CHANNEL_ICON_7306_MMA]: { name: 'MMA', iconName: 'mma' },
  [ChannelSkins.SB_CHANNEL_ICON_7307_TENNIS]: { name: 'Tennis', iconName: 'tennis' },
  [ChannelSkins.SB_CHANNEL_ICON_7308_BOXING]: { name: 'Boxing', iconName: 'boxing' },
  [ChannelSkins.SB_CHANNEL_ICON_7309_ESPORTS]: { name: 'eSports', iconName: 'gamepad' },
  [ChannelSkins.SB_CHANNEL_ICON_7310_GOLF]: { name: 'Golf', iconName: 'golf' },
  [ChannelSkins.SB_CHANNEL_ICON_7311_HORSE_RACING]: { name: 'Horse Racing', iconName: 'horseracing' },
  [ChannelSkins.SB_CHANNEL_ICON_7312_LACROSSE]: { name: 'Lacrosse', iconName: 'lacrosse' },
  [ChannelSkins.SB_CHANNEL_ICON_7341_OLYMPICS]: { name: 'Olympics', iconName: 'olympics' },
  [ChannelSkins.SB_CHANNEL_ICON_7386_SUPER_BOWL]: { name: 'Super Bowl', iconName: 'superbowl' },
  [ChannelSkins.SB_CHANNEL_ICON_7387_BOOSTED_POKER]: { name: 'Poker', iconName: 'poker' },
  [ChannelSkins.SB_CHANNEL_ICON_7388_OFFERS]: { name: 'Offers', iconName: 'boosted-offers' },
  [ChannelSkins.SB_CHANNEL_ICON_7389_LIVE]: { name: 'Live', iconName: 'live' },
  [ChannelSkins.SB_CHANNEL_ICON_7390_OTHER_1]: { name: 'Other', iconName: 'gamepad' },
  [ChannelSkins.SB_CHANNEL_ICON_7391_MARCH_MADNESS]: { name: 'March Madness', iconName: 'basketball' },
  [ChannelSkins.SB_CHANNEL_ICON_7392_POKER]: { name: 'Poker', iconName: 'poker' },
  [ChannelSkins.SB_CHANNEL_ICON_7500_BOOSTED]: { name: 'Boosted', iconName: 'rocket' },
  [ChannelSkins.SB_CHANNEL_ICON_7501_NEW_USER]: { name: 'New User', iconName: 'boosted-new' },
  [ChannelSkins.SB_CHANNEL_ICON_7502_CREATOR]: { name: 'Creator', iconName: 'boosted-verified' },
  [ChannelSkins.SB_CHANNEL_ICON_7503_USER]: { name: 'User', iconName: 'boosted-user' },
  [-1]: UNKNOWN_SKIN,
};

const LEAGUES_WITH_SUMMARY_TAB = ['NFL', 'MLB', 'NCAAF', 'NCAAB', 'NHL', 'NBA'];
const MAJOR_LEAGUE = 1;
const MINOR_LEAGUE = 2;

/** A league's visibility is one of these, or the time at which it was first seen without events. */
const { _CHANNEL_VISIBLE_STATE: VISIBLE, _CHANNEL_INVISIBLE_STATE: HIDDEN } = PersistentStorage;
const EMPTY_LEAGUE_STAYS_MILLIS = TimeUtils._oneDayInMs;

const skinOf = (skinId: SkinId) => SKINS[skinId ?? -1] ?? UNKNOWN_SKIN;

const sortedBy = (channels: Channels, rank: (channel: Data__SB_Channel) => number) =>
  [...channels].sort((one, other) => rank(one) - rank(other));

function toLeagueGroups(events: readonly Data__SB_SportEvent[], leagues: Channels): LeagueGroup[] {
  const counts = countBy(events, (event) => event.channelId);
  return Object.entries(groupBy(leagues, (league) => league.skin_id))
    .map(([skinId, data]) => {
      const eventsCountPerLeague = data.map((league) => counts[league.id] ?? 0);
      return { data, skinId: Number(skinId), eventsCountPerLeague, totalCount: sum(eventsCountPerLeague) };
    })
    .sort((one, other) => one.skinId - other.skinId);
}

/** Helpers for sports channels. `ChannelIcon` renders their icons. */
export class ChannelUtils {
  static getChannelById(channels: Channels, id: number | null | undefined) {
    return (id && channels.find((channel) => channel.id === id)) || null;
  }

  static shouldChannelIncludeSummary(channels: Channels, id: number | null | undefined) {
    const channel = ChannelUtils.getChannelById(channels, id);
    return channel !== null && LEAGUES_WITH_SUMMARY_TAB.includes(channel.visualName);
  }

  static getIsHomeFirst(channel: Data__SB_Channel | null) {
    return (
      channel?.type === ChannelType.CONST_991_12_HOME_FIRST || channel?.type === ChannelType.CONST_993_1_X_2_HOME_FIRST
    );
  }

  static getEventTeams(
    event: Pick<Data__SB_SportEvent, 'homeTeamName' | 'awayTeamName'> | null,
    channel: Data__SB_Channel | null,
  ) {
    if (!event) return 'Missing event';
    const { homeTeamName: home, awayTeamName: away } = event;
    return ChannelUtils.getIsHomeFirst(channel) ? `${home} vs ${away}` : `${away} vs ${home}`;
  }

  /** Returns both logos or none. `homeTeamLogo` belongs to the team shown first, even if that is the away team. */
  static getEventLogos({ homeTeamLogo, awayTeamLogo }: Data__SB_SportEvent, channel: Data__SB_Channel | null) {
    if (!homeTeamLogo || !awayTeamLogo) return { homeTeamLogo: '', awayTeamLogo: '' };
    return ChannelUtils.getIsHomeFirst(channel)
      ? { homeTeamLogo, awayTeamLogo }
      : { homeTeamLogo: awayTeamLogo, awayTeamLogo: homeTeamLogo };
  }

  /** Returns null unless the value, which may be a string, is the id of a known skin. */
  static getValidChannelSkinId(value: unknown) {
    const skinId = Number(value);
    return skinId in SKINS ? skinId : null;
  }

  static getChannelGroupNameBySkinId(skinId: SkinId) {
    return skinOf(skinId).name;
  }

  static extractChannelIconName(skinId: SkinId) {
    return skinOf(skinId).iconName;
  }

  static sortChannelByDashPos(channels: Channels) {
    return sortedBy(channels, (channel) => channel.dash_pos);
  }

  static sortChannelsByAllSportsPos(channels: Channels, order: 'asc' | 'desc') {
    return sortedBy(channels, (channel) => (order === 'asc' ? channel.allsports_pos : -channel.allsports_pos));
  }

  static sortLiveChannels(channels: Channels) {
    return sortedBy(channels, (channel) => -channel.inplay_pos);
  }

  static sortChannelsById(channels: Channels) {
    return sortedBy(channels, (channel) => channel.id);
  }

  static isLeagueMajor(league: Data__SB_Channel) {
    return league.all_sports_level === MAJOR_LEAGUE;
  }

  static isLeagueMinor(league: Data__SB_Channel) {
    return league.all_sports_level === MINOR_LEAGUE;
  }

  static extractMajorLeagues(leagues: Channels) {
    return leagues.filter(ChannelUtils.isLeagueMajor);
  }

  static extractMinorLeagues(leagues: Channels) {
    return leagues.filter(ChannelUtils.isLeagueMinor);
  }

  static extractMajorLeaguesEventsCount(group: LeagueGroup) {
    return ChannelUtils.extractMajorLeagues(group.data).map((league) => ChannelUtils.getLeaguesCount([league], group));
  }

  static extractMinorLeaguesEventsCount(group: LeagueGroup) {
    return ChannelUtils.extractMinorLeagues(group.data).map((league) => ChannelUtils.getLeaguesCount([league], group));
  }

  static getLeaguesCount(leagues: Channels, group: LeagueGroup) {
    return sumBy(
      leagues,
      ({ id }) => group.eventsCountPerLeague[group.data.findIndex((league) => league.id === id)] ?? 0,
    );
  }

  static getAllSportsPreMatchRecentLeagues(leagues: Channels, visibility: Readonly<Partial<Record<number, number>>>) {
    return leagues.filter((league) => {
      const state = visibility[league.id] ?? HIDDEN;
      return state === VISIBLE || (state !== HIDDEN && Date.now() - state < EMPTY_LEAGUE_STAYS_MILLIS);
    });
  }

  /** Builds the All Sports menu. Also stores which leagues have no events left: they stay listed for one more day. */
  static initPremMatchChannels(events: readonly Data__SB_SportEvent[], leagues: Channels) {
    PersistentStorage.syncAllSportsLeaguesMap(toLeagueGroups(events, leagues));
    const visibility = PersistentStorage.getAllSportsLeaguesMap() ?? {};
    return toLeagueGroups(events, ChannelUtils.getAllSportsPreMatchRecentLeagues(leagues, visibility));
  }
}
