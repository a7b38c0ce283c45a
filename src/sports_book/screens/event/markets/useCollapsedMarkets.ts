/*
 * Keeps the set of folded markets for one event, computed from its markets at first and then
 * changed by presses on their titles.
 */
import { useState } from 'react';

import type { MarketsByClassCode } from '@/store/selectors/sportsBook/marketSelectors';

import { MoreMarketUtils } from './MoreMarketUtils';

const initialState = (marketsMap: MarketsByClassCode, eventKey: string) => ({
  eventKey,
  keys: MoreMarketUtils.initiallyCollapsed(MoreMarketUtils.classListsOf(marketsMap)),
});

/** The keys of the folded markets. They are reset for another event; markets that arrive later start unfolded. */
export function useCollapsedMarkets(marketsMap: MarketsByClassCode, eventKey: string) {
  const [folds, setFolds] = useState(() => initialState(marketsMap, eventKey));
  // Setting state while rendering makes React render again at once, before the children see the
  // old folds. The new state carries the new key, which ends the repetition.
  if (folds.eventKey !== eventKey) setFolds(initialState(marketsMap, eventKey));

  const handleMarketHeaderPress = (marketFkey: string) =>
    setFolds((before) => {
      const keys = new Set(before.keys);
      // `delete` returns false if the key was absent, so one line both folds and unfolds.
      if (!keys.delete(marketFkey)) keys.add(marketFkey);
      return { ...before, keys };
    });

  return { collapsedGroups: folds.keys, handleMarketHeaderPress };
}
