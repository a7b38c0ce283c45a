import { useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';

import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { createSelector } from '@/store/selectors/createSelector';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { type FeedItem, feedItems, type FeedSource } from './feedItems';

const haveSameRows = (one: readonly FeedItem[], other: readonly FeedItem[]) =>
  one.length === other.length && one.every((item, index) => shallowEqual(item, other[index]));

/** The same list for as long as its rows are the same, whatever happens to scores and markets. */
export function useFeedItems({ events, isHomeMapping, games }: FeedSource) {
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
