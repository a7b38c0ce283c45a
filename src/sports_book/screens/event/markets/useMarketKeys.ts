import { useState } from 'react';

import { AppUtils } from '@/store/AppUtils';
import type { MarketsByClassCode } from '@/store/selectors/sportsBook/marketSelectors';

import { MoreMarketUtils } from './MoreMarketUtils';

type Keys = ReadonlySet<string>;

const marketsOf = (map: MarketsByClassCode) => MoreMarketUtils.classListsOf(map).flat();

/** The keys of the markets in `after` that are of the same kinds as those of `keys` in `before`. */
function keysOfSameKinds(keys: Keys, before: MarketsByClassCode, after: MarketsByClassCode): Keys {
  const chosen = marketsOf(before).filter((market) => keys.has(market.market_fkey));
  const kinds = new Set(chosen.map((market) => market.xmarket_fkey));
  const same = marketsOf(after).filter((market) => kinds.has(market.xmarket_fkey));
  return new Set(same.map((market) => market.market_fkey));
}

/**
 * A set of market keys and its setter. When a game starts, it gets new markets, and the set continues with those of
 * the same kinds. `keysForGame` returns the set for the first game and for each other game.
 */
export function useMarketKeys(
  marketsMap: MarketsByClassCode,
  eventKey: string,
  keysForGame: (marketsMap: MarketsByClassCode, keysBefore: Keys) => Keys,
) {
  const [held, setHeld] = useState(() => ({ eventKey, marketsMap, keys: keysForGame(marketsMap, new Set()) }));

  function currentKeys() {
    if (held.eventKey === eventKey) return held.keys;
    const isSameGame = AppUtils.getEventFKeyPrefix(held.eventKey) === AppUtils.getEventFKeyPrefix(eventKey);
    return isSameGame ? keysOfSameKinds(held.keys, held.marketsMap, marketsMap) : keysForGame(marketsMap, held.keys);
  }
  if (held.eventKey !== eventKey || held.marketsMap !== marketsMap) {
    setHeld({ eventKey, marketsMap, keys: currentKeys() });
  }

  const setKeys = (change: (keys: Keys) => Keys) => setHeld((latest) => ({ ...latest, keys: change(latest.keys) }));
  return [held.keys, setKeys] as const;
}
