import { partition } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';

import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';

export const EVENT_CONTAINER_HEIGHT_LIVE = 72;
export const EVENT_CONTAINER_HEIGHT_DEFAULT = 52;
export const SUBHEADER_HEIGHT = 30;
export const BOTTOM_SPACING = 10;

export type GameEntry =
  | { readonly type: 'subHeader'; readonly key: string; readonly isLive: boolean }
  | { readonly type: 'inPlay' | 'preMatch'; readonly key: string; readonly event: Data__SB_SportEvent };

const heights = {
  subHeader: SUBHEADER_HEIGHT,
  inPlay: EVENT_CONTAINER_HEIGHT_LIVE,
  preMatch: EVENT_CONTAINER_HEIGHT_DEFAULT,
};

function section(type: 'inPlay' | 'preMatch', events: readonly Data__SB_SportEvent[]): GameEntry[] {
  if (events.length === 0) return [];
  return [
    { type: 'subHeader', key: type, isLive: type === 'inPlay' },
    ...events.map((event) => ({ type, key: event.conflict_fkey, event })),
  ];
}

/** The live games, then the upcoming ones, each in the given order and under a sub-header. */
export function gameEntriesOf(events: readonly Data__SB_SportEvent[]) {
  const [live, upcoming] = partition(events, (event) => event.isLive);
  return [...section('inPlay', live), ...section('preMatch', upcoming)];
}

export const contentHeightOf = (entries: readonly GameEntry[]) =>
  sumBy(entries, ({ type }) => heights[type]) + BOTTOM_SPACING;
