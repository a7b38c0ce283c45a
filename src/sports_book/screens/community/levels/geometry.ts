import type { Extent } from '@/screens/community/leaderboards/pinned_row/edgeOf';

export const LIST_ITEM_HEIGHT = 50;
export const SPACE_BETWEEN_ITEMS = 15;
export const LIST_TOP_PADDING = 10;
export const BANNER_HEIGHT = 52;
export const BANNER_MARGINS = { marginTop: 10, marginBottom: 20 };

const BANNER_SPACE = BANNER_MARGINS.marginTop + BANNER_HEIGHT + BANNER_MARGINS.marginBottom;
const IOS_OFFSET = 5;

/** The extent of the entry at a place, counted from 1. A separator counts as a row, although it is 5 points shorter. */
export function getItemYByRank(place: number, isAndroid: boolean, isBannerVisible: boolean): Extent {
  const firstTop = LIST_TOP_PADDING + (isBannerVisible ? BANNER_SPACE : 0) - (isAndroid ? 0 : IOS_OFFSET);
  const top = firstTop + (LIST_ITEM_HEIGHT + SPACE_BETWEEN_ITEMS) * (place - 1);
  return { start: top - SPACE_BETWEEN_ITEMS, end: top + LIST_ITEM_HEIGHT + SPACE_BETWEEN_ITEMS };
}
