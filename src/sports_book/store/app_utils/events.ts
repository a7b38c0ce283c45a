import { PickType } from '@/common/codes/AppEnumerations';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { perList } from '@/store/perList';

type Events = readonly Data__SB_SportEvent[];

const compareTexts = (a: string, b: string) => (a < b ? -1 : Number(a > b));

export const sortEvents = (events: Events): Data__SB_SportEvent[] =>
  events
    .map((event) => ({ event, teams: (event.awayTeamName + event.homeTeamName).toLowerCase() }))
    .sort(
      (a, b) =>
        a.event.weight - b.event.weight ||
        a.event.event_start_timestamp_utc - b.event.event_start_timestamp_utc ||
        compareTexts(a.teams, b.teams),
    )
    .map(({ event }) => event);

export const sortMarketTabs = <Tab extends { readonly tab_pos: number }>(tabs: readonly Tab[], order: 'asc' | 'desc') =>
  [...tabs].sort((a, b) => (order === 'asc' ? a.tab_pos - b.tab_pos : b.tab_pos - a.tab_pos));

interface OfEvent {
  readonly conflict_fkey: string;
}

/** A leg of the ticket carries its event, a leg of a placed pick only the key. */
type Leg = OfEvent | { readonly event: OfEvent };

const eventKeyOf = (leg: Leg) => ('event' in leg ? leg.event : leg).conflict_fkey;

/** In a same-game parlay the legs are grouped by event; every other pick keeps its order. */
export const sortProposalEntriesByConflictFkey = <Entry extends Leg>(
  pickType: PickType,
  entries: readonly Entry[],
): readonly Entry[] =>
  pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS
    ? [...entries].sort((a, b) => compareTexts(eventKeyOf(a), eventKeyOf(b)))
    : entries;

/** Chat channels and related offers identify an event by this part of its key only. */
export function getEventFKeyPrefix(key: string) {
  const end = key.indexOf('_');
  return end === -1 ? key : key.slice(0, end);
}

/** Indexed because every odds cell looks up its event. If several events share a key, the first wins. */
const indexBy = (keyOf: (eventKey: string) => string) =>
  perList((events: Events) => {
    const index = new Map<string, Data__SB_SportEvent>();
    for (const event of events) {
      const key = keyOf(event.conflict_fkey);
      if (!index.has(key)) index.set(key, event);
    }
    return index;
  });

const byKey = indexBy((key) => key);
const byPrefix = indexBy(getEventFKeyPrefix);

export const getEventByConflictKey = (events: Events, key: string | null | undefined) =>
  key ? (byKey(events).get(key) ?? null) : null;

export const getEventByConflictKeyPrefix = (events: Events, key: string) =>
  byPrefix(events).get(getEventFKeyPrefix(key)) ?? null;
