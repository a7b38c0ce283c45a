import { isEqualWith } from 'es-toolkit/predicate';

import type { GameCard } from '@/screens/sports/cards/records/GameCard';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import type { Data__SB_SportEvent } from '@/server/model/AdapterEvent';
import type { Data__SB_Channel } from '@/server/model/AdapterSBChannel';
import { AppUtils } from '@/store/AppUtils';
import type { LayoutMarket, Shelves } from '@/store/records/SuperMarket';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { ProposalUtils } from '@/store/rules/ProposalUtils';

type Events = readonly Data__SB_SportEvent[];
type Channels = readonly Data__SB_Channel[];

export const GROUP_HEADER = -10;

/** Stands above the boosted offers of one game; without a game, above those of none. */
export interface GroupHeader {
  readonly type: typeof GROUP_HEADER;
  readonly text: string;
  readonly game: Data__SB_SportEvent | null;
}

export type FeedItem = GameCard | GroupHeader;

export interface FeedSource {
  readonly events: Events;
  readonly isHomeMapping: boolean;
  /** Given to group the cards by the game that they are about. */
  readonly games: Events | undefined;
}

/** Two teams can meet twice in a day, so a header is known by its game and not by its text. */
export function keyOfItem(item: FeedItem) {
  if (item.type !== GROUP_HEADER) return item.eventConflictFkey;
  return item.game ? `header_${item.game.conflict_fkey}` : item.text;
}

interface Built {
  readonly market: LayoutMarket;
  readonly channels: Channels;
  readonly card: GameCard;
}

// The store keeps unchanged events and markets as they are. So do these with their cards, and a score redraws one card.
const homeCards = new WeakMap<Data__SB_SportEvent, Built>();
const channelCards = new WeakMap<Data__SB_SportEvent, Built>();

/** Moving odds bring a new market. All that differs in it are the previous odds, which only boosted cards show. */
function lookTheSame(one: GameCard, other: GameCard) {
  const showsPreviousOdds = 'shoppingCartProposalItem' in one;
  return isEqualWith(one, other, (_, __, field) => (field === 'prev_coeff' && !showsPreviousOdds) || undefined);
}

function buildCard(event: Data__SB_SportEvent, shelves: Shelves, channels: Channels, isHomeMapping: boolean) {
  const market = shelves.get(event.conflict_fkey)?.markets.find(ProposalUtils.isMarketShowcase);
  if (!market) return undefined;
  const cache = isHomeMapping ? homeCards : channelCards;
  const known = cache.get(event);
  if (known?.market === market && known.channels === channels) return known;

  const channel = ChannelUtils.getChannelById(channels, event.channelId);
  const kind = GameCardUtils.getTypeForGameCard({ event, market }, channel?.skin_id, isHomeMapping);
  const card = GameCardUtils.gamesCardsConfigByType[kind].mapper?.(market, event, channel);
  if (!card) return undefined;
  const built = { market, channels, card: known && lookTheSame(known.card, card) ? known.card : card };
  cache.set(event, built);
  return built;
}

const relatedGameOf = (market: LayoutMarket, games: Events) =>
  ProposalUtils.getProposalsFromSingleMarket(market)
    .map(({ t_303_related_conflict_id: id }) => (id ? AppUtils.getEventByConflictKeyPrefix(games, String(id)) : null))
    .findLast((game) => game !== null) ?? null;

function groupByGame(offers: readonly Built[], games: Events, channels: Channels): FeedItem[] {
  const groups = new Map<Data__SB_SportEvent | null, GameCard[]>();
  for (const { market, card } of offers) {
    const game = relatedGameOf(market, games);
    groups.set(game, [...(groups.get(game) ?? []), card]);
  }
  if (groups.size < 2) return offers.map(({ card }) => card);

  const startOf = (game: Data__SB_SportEvent | null) => game?.event_start_timestamp_utc ?? Infinity;
  const textOf = (game: Data__SB_SportEvent | null) =>
    game ? ChannelUtils.getEventTeams(game, ChannelUtils.getChannelById(channels, game.channelId)) : 'Other';
  return [...groups]
    .sort(([one], [other]) => startOf(one) - startOf(other))
    .flatMap<FeedItem>(([game, cards]) => [{ type: GROUP_HEADER, text: textOf(game), game }, ...cards]);
}

/** The rows of an events list: a card for each event that has a showcase market. */
export function feedItems({ events, isHomeMapping, games }: FeedSource, shelves: Shelves, channels: Channels) {
  const built = events
    .map((event) => buildCard(event, shelves, channels, isHomeMapping))
    .filter((each) => each !== undefined);
  return games ? groupByGame(built, games, channels) : built.map(({ card }): FeedItem => card);
}
