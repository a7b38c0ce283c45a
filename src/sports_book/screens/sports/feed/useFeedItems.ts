import { useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';

import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { createSelector } from '@/store/selectors/createSelector';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { feedItems, type FeedSource } from './feedItems';

/** The same list for as long as its rows are the same, whatever happens to the markets of other events. */
export function useFeedItems({ events, isHomeMapping, games }: FeedSource) {
  const selectItems = useMemo(
    () =>
      createSelector(
        [SportsBookSelectors.getBetSupermarketDeepEqual, CoreSelectors.Channels.allChannels],
        (shelves, channels) => feedItems({ events, isHomeMapping, games }, shelves, channels),
      ),
    [events, isHomeMapping, games],
  );
  return useSelector(selectItems, shallowEqual);
}
