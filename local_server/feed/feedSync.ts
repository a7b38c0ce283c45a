import { FeedSyncCode } from '@/common/codes/ServerEnumerations';
import type { WireSportsBookDataSets } from '@/model/protocol/SportsBookResponse';
import type { FeedMeta } from '@/server/api/CommonUtils';
import type { WireSlots } from '@test/fixtures/replies';

import { eventsOf, FeedView } from './FeedView';
import { SECOND } from '../Clock';
import type { World } from '../World';

/** For this long after an event is added or removed, both polls return both lists, so no game appears in both. */
const TURNOVER_WINDOW = 10 * SECOND;

function playersOf(eventKey: string, { day, origin }: World) {
  const players = day.games.find(({ key }) => key === eventKey)?.players ?? [];
  return Object.fromEntries(players.map(({ key, picture }) => [key, { image: origin + picture }]));
}

/** Returns every card's market, and all markets of the event in view and of the events in the ticket. */
export function syncFeed(code: FeedSyncCode, meta: FeedMeta, world: World): WireSlots {
  const ticket = meta.focused_ticket_data;
  const updates = new FeedView(world, meta.packed_subfeed_revisions).catchUp({
    showsCard: () => true,
    events: new Set([meta.focused_conflict_fkey, ...ticket.map((item) => item.conflict_fkey)]),
    players: new Set([meta.focused_player_fkey, ...ticket.map((item) => item.player_fkey)]),
  });
  const isCalm = world.clock.now - world.day.lastTurnover > TURNOVER_WINDOW;
  const leavesOut = (poll: FeedSyncCode) => isCalm && code === poll;
  return {
    players: playersOf(meta.focused_conflict_fkey, world),
    ...(!leavesOut(FeedSyncCode.CONST_3056_INPLAY) && {
      active_prematch_conflicts: eventsOf('prematch', world),
      prematch_subfeeds_updates: updates.prematch,
    }),
    ...(!leavesOut(FeedSyncCode.CONST_3055_PREMATCH) && {
      active_inplay_conflicts: eventsOf('inplay', world),
      inplay_subfeeds_updates: updates.inplay,
    }),
  };
}

/** Both lists, and all markets of the events to which the proposals belong, or belonged. */
export function feedOfProposals(proposalKeys: readonly string[], world: World) {
  const updates = new FeedView(world).catchUp({
    showsCard: () => false,
    events: new Set(proposalKeys.map((key) => key.split('.')[0]!)),
    players: new Set(proposalKeys.flatMap((key) => world.day.findProposal(key)?.market.plan.player ?? [])),
  });
  const [prematch, inplay] = [eventsOf('prematch', world), eventsOf('inplay', world)];
  const slots: WireSlots = {
    active_prematch_conflicts: prematch,
    active_inplay_conflicts: inplay,
    prematch_subfeeds_updates: updates.prematch,
    inplay_subfeeds_updates: updates.inplay,
  };
  const data: WireSportsBookDataSets = {
    prematch_conflicts: prematch,
    inplay_conflicts: inplay,
    prematch_subfeeds_update: { packed_subfeed_updates: updates.prematch },
    inplay_subfeeds_update: { packed_subfeed_updates: updates.inplay },
  };
  return { slots, data };
}
