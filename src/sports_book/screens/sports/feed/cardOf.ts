import { isEqualWith } from 'es-toolkit/predicate';

import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { GameCard } from '@/screens/sports/cards/records/GameCard';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import type { LayoutMarket, Shelves } from '@/store/records/SuperMarket';
import { ChannelUtils } from '@/store/rules/ChannelUtils';

import { type CardItem, showcaseOf } from './feedItems';

interface Built {
  readonly market: LayoutMarket;
  readonly channels: readonly Data__SB_Channel[];
  readonly card: GameCard;
}

// Caches cards by event and market, whose identity is stable in the store, so a score update re-renders one card.
const built = new WeakMap<Data__SB_SportEvent, Map<CardItem['type'], Built>>();

/** An odds change creates a new market object. Only its previous odds differ, and only boosted cards show those. */
function lookTheSame(one: GameCard, other: GameCard) {
  const showsPreviousOdds = 'shoppingCartProposalItem' in one;
  return isEqualWith(one, other, (_, __, field) => (field === 'prev_coeff' && !showsPreviousOdds) || undefined);
}

/** Returns the event's card data for this kind, or nothing if the event no longer has a showcase market. */
export function cardOf(
  type: CardItem['type'],
  event: Data__SB_SportEvent,
  shelves: Shelves,
  channels: Built['channels'],
) {
  const market = showcaseOf(event, shelves);
  if (!market) return undefined;
  const cards = built.get(event) ?? new Map<CardItem['type'], Built>();
  const known = cards.get(type);
  if (known?.market === market && known.channels === channels) return known.card;

  const channel = ChannelUtils.getChannelById(channels, event.channelId);
  const fresh = GameCardUtils.gamesCardsConfigByType[type].mapper?.(market, event, channel);
  if (!fresh) return undefined;
  const card = known && lookTheSame(known.card, fresh) ? known.card : fresh;
  built.set(event, cards.set(type, { market, channels, card }));
  return card;
}
