import { AppTheme } from '@/common/AppTheme';
import { SocialUtils } from '@/model/social/SocialUtils';

import type { Extent } from './pinned_row/edgeOf';

const { TAB_FILTER_HEIGHT } = AppTheme;

export const FIRST_STANDING_ITEM_HEIGHT = 180;
export const SECONDARY_STANDING_ITEM_HEIGHT = 170;
export const LIST_ITEM_HEIGHT = 48;
export const ITEM_GAP = 10;
/** The leader's card and four pairs of cards come before the plain rows. */
export const CARD_COUNT = 9;

/** Extents lie this much lower than their rows, so the copy at the bottom stays until the real row is clear of it. */
const ITEM_TOP_OFFSET = 45;
/** What must be scrolled back from the start of an extent to show its row below the arena tabs. */
export const TOP_COVER = TAB_FILTER_HEIGHT + ITEM_TOP_OFFSET;

const FIRST_ITEM_END = TOP_COVER + FIRST_STANDING_ITEM_HEIGHT + ITEM_GAP;
const PAIR_PITCH = SECONDARY_STANDING_ITEM_HEIGHT + ITEM_GAP;
const SECONDARY_ITEMS_END = FIRST_ITEM_END + ((CARD_COUNT - 1) / 2) * PAIR_PITCH;
/** What rounding to pixels adds to each row. */
const ITEM_PLATFORM_OFFSET = { ios: 0.0085, android: -0.175 };
const UNRANKED_PLACE = 999;

/** The extent of the card or row at a place, counted from 1. Computed, because most rows are not mounted. */
export function getItemYByRank(place: number, isAndroid: boolean, headerTranslateY?: number): Extent {
  'worklet';
  if (place === 1) return { start: TAB_FILTER_HEIGHT, end: FIRST_ITEM_END };
  if (place <= CARD_COUNT) {
    const start = FIRST_ITEM_END + PAIR_PITCH * Math.floor((place - 2) / 2);
    return { start, end: start + SECONDARY_STANDING_ITEM_HEIGHT };
  }
  const pitch = LIST_ITEM_HEIGHT + ITEM_GAP + ITEM_PLATFORM_OFFSET[isAndroid ? 'android' : 'ios'];
  const top = SECONDARY_ITEMS_END + pitch * (place - CARD_COUNT - 1);
  const shownTabs = headerTranslateY === undefined ? 0 : TAB_FILTER_HEIGHT + headerTranslateY;
  return { start: Math.round(top - ITEM_GAP - shownTabs), end: Math.round(top + LIST_ITEM_HEIGHT + ITEM_GAP) };
}

interface Ranked {
  readonly user_fkey: string;
  readonly rank: number;
}

/** Ties shift rows against their ranks, so the rank stands in for the place only when the row is not listed. */
export function ownPlaceOf(rows: readonly Ranked[], own: Ranked | null) {
  if (!own || SocialUtils.isUnranked(own.rank)) return { place: UNRANKED_PLACE, isListed: false };
  const place = rows.findIndex(({ user_fkey }) => user_fkey === own.user_fkey) + 1;
  return { place: place || own.rank, isListed: place > 0 };
}
