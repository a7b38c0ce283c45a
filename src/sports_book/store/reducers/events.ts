import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppUtils } from '@/store/AppUtils';
import { haveEqualFields, keepIfSameItems, patch } from '@/store/identity';

import type { SportsBookState } from './SportsBookState';

type Events = readonly Data__SB_SportEvent[];

/** The server resends whole lists. An unchanged event keeps its identity. */
function reconcile(stored: Events, received: Events | null) {
  if (!received) return stored;
  const events = received.map((event) => {
    const known = AppUtils.getEventByConflictKey(stored, event.conflict_fkey);
    return known && haveEqualFields(known, event) ? known : event;
  });
  return keepIfSameItems(stored, events);
}

export function rebuildVisibleEvents(state: SportsBookState) {
  const allowed = state.pdata.conflict_pcats;
  const visible = [...state.last_prematch_conflicts, ...state.last_inplay_conflicts].filter((event) =>
    event.pcats.some((category) => allowed.has(category)),
  );
  return patch(state, { events: keepIfSameItems(state.events, visible) });
}

export function mergeEvents(state: SportsBookState, prematch: Events | null, inplay: Events | null) {
  if (!prematch && !inplay) return state;
  return rebuildVisibleEvents(
    patch(state, {
      last_prematch_conflicts: reconcile(state.last_prematch_conflicts, prematch),
      last_inplay_conflicts: reconcile(state.last_inplay_conflicts, inplay),
    }),
  );
}
