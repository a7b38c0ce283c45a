import { mapValues, pick } from 'es-toolkit/object';

import { rebuildVisibleEvents } from './events';
import { INITIAL_SPORTS_BOOK, type SportsBookState } from './SportsBookState';

/** What visitors have too: the server's public data and a ticket. */
const PUBLIC_FIELDS = [
  'events',
  'last_prematch_conflicts',
  'last_inplay_conflicts',
  'bet_supermarket',
  'proposals',
  'proposalKeysByMarket',
  'heldBackProposals',
  'eventStats',
  'players',
  'config',
  'last_default_pdata',
  'shopping_cart',
  'shopping_cart_ui',
  'isAltPropButtonEnabled',
] as const satisfies readonly (keyof SportsBookState)[];

/** Returns the state that a visitor would have. */
export function withoutUser(state: SportsBookState): SportsBookState {
  const visitor = {
    ...INITIAL_SPORTS_BOOK,
    ...pick(state, [...PUBLIC_FIELDS]),
    pdata: state.last_default_pdata ?? INITIAL_SPORTS_BOOK.pdata,
    // This part of the statistics names the players whom the user follows.
    eventStats: mapValues(state.eventStats, (stats) => ({ ...stats, friends_and_follows_proposals: [] })),
  };
  return rebuildVisibleEvents(visitor);
}
