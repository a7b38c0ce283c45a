import { BetProposalTypes, ChannelSkins as Skin } from '@/common/codes/AppEnumerations';
import { Constants } from '@/common/config/Constants';
import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import {
  type CardMapper,
  to1x1Card,
  toBoostedCard,
  toGridCard,
  toTennisCard,
} from '@/screens/sports/cards/records/cardMappers';
import { CardKind as Kind, type GameCard } from '@/screens/sports/cards/records/GameCard';
import type { LayoutMarket } from '@/store/records/SuperMarket';
import { ChannelUtils } from '@/store/rules/ChannelUtils';

const SPACE_BELOW_CARD = 15;

interface CardConfig {
  readonly type: Kind;
  /** The height of the card's list row, including the space below the card. */
  readonly height: number;
  readonly mapper?: CardMapper<GameCard>;
}

const row = <Type extends Kind>(type: Type, height: number, mapperFor: (type: Type) => CardMapper<GameCard>) => ({
  type,
  height,
  mapper: mapperFor(type),
});

const gamesCardsConfigByType: Readonly<Record<Kind, CardConfig>> = {
  [Kind.None]: { type: Kind.None, height: 100 },
  [Kind.Grid2x3]: row(Kind.Grid2x3, 195, toGridCard),
  [Kind.Grid2x3Noted]: row(Kind.Grid2x3Noted, 225, toGridCard),
  [Kind.Grid3x3]: row(Kind.Grid3x3, 245, toGridCard),
  [Kind.Grid3x3Noted]: row(Kind.Grid3x3Noted, 275, toGridCard),
  [Kind.Boosted]: row(Kind.Boosted, 175, toBoostedCard),
  [Kind.InfluencerBoosted]: row(Kind.InfluencerBoosted, 195, toBoostedCard),
  [Kind.PokerBoosted]: row(Kind.PokerBoosted, 160, toBoostedCard),
  [Kind.SuperBowlBoosted]: row(Kind.SuperBowlBoosted, 160, toBoostedCard),
  [Kind.MarchMadnessBoosted]: row(Kind.MarchMadnessBoosted, 160, toBoostedCard),
  [Kind.BoostedNoted]: row(Kind.BoostedNoted, 205, toBoostedCard),
  [Kind.Home]: row(Kind.Home, 190, to1x1Card),
  [Kind.HomeNoted]: row(Kind.HomeNoted, 220, to1x1Card),
  [Kind.Tennis]: row(Kind.Tennis, 180, toTennisCard),
  [Kind.TennisNoted]: row(Kind.TennisNoted, 210, toTennisCard),
  [Kind.ESports]: row(Kind.ESports, 180, to1x1Card),
  [Kind.ESportsNoted]: row(Kind.ESportsNoted, 210, to1x1Card),
  [Kind.HorseRacing]: row(Kind.HorseRacing, 180, to1x1Card),
  [Kind.HorseRacingNoted]: row(Kind.HorseRacingNoted, 210, to1x1Card),
  [Kind.Poker]: row(Kind.Poker, 180, to1x1Card),
  [Kind.PokerNoted]: row(Kind.PokerNoted, 210, to1x1Card),
};

/** The skins that determine the card kind regardless of the market. */
const kindsBySkin: Readonly<Record<number, readonly [plain: Kind, noted: Kind]>> = {
  [Skin.SB_CHANNEL_ICON_7307_TENNIS]: [Kind.Tennis, Kind.TennisNoted],
  [Skin.SB_CHANNEL_ICON_7306_MMA]: [Kind.Home, Kind.HomeNoted],
  [Skin.SB_CHANNEL_ICON_7308_BOXING]: [Kind.Home, Kind.HomeNoted],
  [Skin.SB_CHANNEL_ICON_7309_ESPORTS]: [Kind.ESports, Kind.ESportsNoted],
  [Skin.SB_CHANNEL_ICON_7311_HORSE_RACING]: [Kind.HorseRacing, Kind.HorseRacingNoted],
  [Skin.SB_CHANNEL_ICON_7392_POKER]: [Kind.Poker, Kind.PokerNoted],
  [Skin.SB_CHANNEL_ICON_7387_BOOSTED_POKER]: [Kind.PokerBoosted, Kind.PokerBoosted],
  [Skin.SB_CHANNEL_ICON_7386_SUPER_BOWL]: [Kind.SuperBowlBoosted, Kind.SuperBowlBoosted],
  [Skin.SB_CHANNEL_ICON_7391_MARCH_MADNESS]: [Kind.MarchMadnessBoosted, Kind.MarchMadnessBoosted],
};

interface Showcase {
  readonly event: Data__SB_SportEvent;
  readonly market: LayoutMarket;
}

/** Decides which card an event gets, and the order in which its teams are shown. */
export class GameCardUtils {
  static readonly noteContainerHeight = 30;
  static readonly gamesCardsConfigByType = gamesCardsConfigByType;

  static getGameCardHeightByType(type: Kind) {
    return gamesCardsConfigByType[type].height - SPACE_BELOW_CARD;
  }

  static getTypeForGameCard(showcase: Showcase | undefined, skinId: number | undefined, isHomeMapping: boolean): Kind {
    if (!showcase) return Kind.None;
    const { event, market } = showcase;
    const byNote = (plain: Kind, noted: Kind) => (event.event_note ? noted : plain);
    if (isHomeMapping) return byNote(Kind.Home, Kind.HomeNoted);

    const skin = skinId ?? 0;
    const kindsOfSkin = kindsBySkin[skin];
    if (kindsOfSkin) return byNote(...kindsOfSkin);
    if (market.groups.length === 3) return byNote(Kind.Grid3x3, Kind.Grid3x3Noted);

    const offer = Constants.boostedChannelsSkinIds.includes(skin) && market.groups[0]?.proposals[0];
    if (!offer) return byNote(Kind.Grid2x3, Kind.Grid2x3Noted);
    if (offer.t_301_user_profile_fkey) return Kind.InfluencerBoosted;
    const hasFooterText = !!(offer.t_132_market_note || offer.t_201_sponsor_name);
    return offer.type === BetProposalTypes.CONST_7801_BOOSTED_OFFER && hasFooterText ? Kind.BoostedNoted : Kind.Boosted;
  }

  /** All values are in display order. `leadingTeam` is 1 or 2, or 0 for a tie. */
  static getTeamsNamesInfo(isHomeFirst: boolean, homeScore: number, awayScore: number) {
    const [teamScore1, teamScore2] = isHomeFirst ? [homeScore, awayScore] : [awayScore, homeScore];
    const leader = teamScore1 > teamScore2 ? 1 : 2;
    return { teamScore1, teamScore2, leadingTeam: teamScore1 === teamScore2 ? 0 : leader };
  }

  /** Here "home" is the team shown first, wherever it plays. */
  static getGameTeamsInfo(channels: readonly Data__SB_Channel[], event: Data__SB_SportEvent) {
    const isHomeFirst = ChannelUtils.getIsHomeFirst(ChannelUtils.getChannelById(channels, event.channelId));
    const { live_score_home, live_score_away, homeTeamName, awayTeamName } = event;
    const { leadingTeam, ...scores } = GameCardUtils.getTeamsNamesInfo(isHomeFirst, live_score_home, live_score_away);
    return {
      homeTeamName: isHomeFirst ? homeTeamName : awayTeamName,
      awayTeamName: isHomeFirst ? awayTeamName : homeTeamName,
      isHomeTeamWinning: leadingTeam === 1,
      isAwayTeamWinning: leadingTeam === 2,
      ...scores,
    };
  }
}
