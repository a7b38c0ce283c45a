import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppUtils } from '@/store/AppUtils';
import { haveEqualFields, keepIfSameItems, patch } from '@/store/identity';

import type { SportsBookState } from './SportsBookState';

type Events = readonly Data__SB_SportEvent[];

/** The server sends whole lists again and again. An event that has not changed stays the object it was. */
function reconcile(held: Events, received: Events | null) {
  if (!received) return held;
  const events = received.map((event) => {
    const known = AppUtils.getEventByConflictKey(held, event.conflict_fkey);
    return known && haveEqualFields(known, event) ? known : event;
  });
  return keepIfSameItems(held, events);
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
