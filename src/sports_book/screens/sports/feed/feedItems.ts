import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { CardKind } from '@/screens/sports/cards/records/GameCard';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import { AppUtils } from '@/store/AppUtils';
import type { LayoutMarket, Shelves } from '@/store/records/SuperMarket';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { ProposalUtils } from '@/store/rules/ProposalUtils';

type Events = readonly Data__SB_SportEvent[];
type Channels = readonly Data__SB_Channel[];

export const GROUP_HEADER = -10;

/** The header above one game's boosted offers. Without a game, it heads the offers that belong to no game. */
export interface GroupHeader {
  readonly type: typeof GROUP_HEADER;
  readonly text: string;
  readonly game: Data__SB_SportEvent | null;
}

/** The row for an event's card. It contains no live data, so the list stays the same while scores change. */
export interface CardItem {
  readonly type: CardKind;
  readonly eventConflictFkey: string;
}

export type FeedItem = CardItem | GroupHeader;

export interface FeedSource {
  readonly events: Events;
  readonly isHomeMapping: boolean;
  /** When set, the cards are grouped by their related game. */
  readonly games: Events | undefined;
}

/** Two teams can meet twice in a day, so a header is keyed by its game, not by its text. */
export function keyOfItem(item: FeedItem) {
  if (item.type !== GROUP_HEADER) return item.eventConflictFkey;
  return item.game ? `header_${item.game.conflict_fkey}` : item.text;
}

interface Listed {
  readonly market: LayoutMarket;
  readonly card: CardItem;
}

export const showcaseOf = (event: Data__SB_SportEvent, shelves: Shelves) =>
  shelves.get(event.conflict_fkey)?.markets.find(ProposalUtils.isMarketShowcase);

const relatedGameOf = (market: LayoutMarket, games: Events) =>
  ProposalUtils.getProposalsFromSingleMarket(market)
    .map(({ t_303_related_conflict_id: id }) => (id ? AppUtils.getEventByConflictKeyPrefix(games, String(id)) : null))
    .findLast((game) => game !== null) ?? null;

function groupByGame(offers: readonly Listed[], games: Events, channels: Channels): FeedItem[] {
  const groups = new Map<Data__SB_SportEvent | null, CardItem[]>();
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
  const listed = events.flatMap<Listed>((event) => {
    const market = showcaseOf(event, shelves);
    if (!market) return [];
    const skinId = ChannelUtils.getChannelById(channels, event.channelId)?.skin_id;
    const type = GameCardUtils.getTypeForGameCard({ event, market }, skinId, isHomeMapping);
    return { market, card: { type, eventConflictFkey: event.conflict_fkey } };
  });
  return games ? groupByGame(listed, games, channels) : listed.map(({ card }): FeedItem => card);
}
