/*
 * Turns events into list rows with a memoized selector, then compares the rows so that an equal
 * result does not re-render the list.
 */
import { useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';

import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { createSelector } from '@/store/selectors/createSelector';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { type FeedItem, feedItems, type FeedSource } from './feedItems';

/**
 * Order counts: the same rows in another order are a change.
 */
const haveSameRows = (one: readonly FeedItem[], other: readonly FeedItem[]) =>
  one.length === other.length && one.every((item, index) => shallowEqual(item, other[index]));

/** Returns the same array while the rows are unchanged, even when scores and markets update. */
export function useFeedItems({ events, isHomeMapping, games }: FeedSource) {
  // The dependencies are the separate fields, so a caller may pass a new source object on each
  // render, as long as `events` and `games` keep their identity.
  const selectItems = useMemo(
    () =>
      createSelector(
        [SportsBookSelectors.getBetSupermarketDeepEqual, CoreSelectors.Channels.allChannels],
        (shelves, channels) => feedItems({ events, isHomeMapping, games }, shelves, channels),
      ),
    [events, isHomeMapping, games],
  );
  return useSelector(selectItems, haveSameRows);
}
