import type { MarketsByClassCode } from '@/store/selectors/sportsBook/marketSelectors';

import { MoreMarketUtils } from './MoreMarketUtils';
import { useMarketKeys } from './useMarketKeys';

const initialKeysOf = (marketsMap: MarketsByClassCode) =>
  MoreMarketUtils.initiallyCollapsed(MoreMarketUtils.classListsOf(marketsMap));

/** The keys of the folded markets. They are reset for another game; markets that arrive later start unfolded. */
export function useCollapsedMarkets(marketsMap: MarketsByClassCode, eventKey: string) {
  const [collapsedGroups, setKeys] = useMarketKeys(marketsMap, eventKey, initialKeysOf);

  const handleMarketHeaderPress = (marketFkey: string) =>
    setKeys((before) => {
      const keys = new Set(before);
      if (!keys.delete(marketFkey)) keys.add(marketFkey);
      return keys;
    });

  return { collapsedGroups, handleMarketHeaderPress };
}
