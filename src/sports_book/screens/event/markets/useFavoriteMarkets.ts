/*
 * Keeps the starred market kinds of one channel in React state and writes each toggle through to
 * persistent storage. The state also records the user and channel it was read for, so a render
 * that finds either changed reads the list again. A toggle updates the state first, then the
 * storage, then analytics.
 */
import { xor } from 'es-toolkit/array';
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useStableHandler } from '@/ui/hooks/useStableHandler';

function read(userId: number | null, channelId: number) {
  // Without a signed-in user the storage is not read, and a missing list becomes an empty one.
  const kinds: readonly string[] = (userId !== null && PersistentStorage.getMoreMarketsFavorites(channelId)) || [];
  return { userId, channelId, kinds };
}

/** The kinds of market (`xmarket_fkey`) that the user has starred in this channel. */
export function useFavoriteMarkets(channelId: number) {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const profileId = useSelector(CoreSelectors.userId);
  const userId = isAuthenticated ? profileId : null;
  const [favorites, setFavorites] = useState(() => read(userId, channelId));
  // Otherwise the next star would overwrite the stored list with that of the previous user or channel.
  if (favorites.userId !== userId || favorites.channelId !== channelId) setFavorites(read(userId, channelId));

  const handleFavorites = useStableHandler((kind: string) => {
    // `xor` toggles: ['a', 'b'] with 'b' gives ['a'], and with 'c' gives ['a', 'b', 'c'].
    const kinds = xor(favorites.kinds, [kind]);
    setFavorites({ userId, channelId, kinds });
    PersistentStorage.setMoreMarketsFavorites(kinds, channelId);
    if (kinds.includes(kind)) MixPanelGeneral.trackAddFavoriteMarket();
    else MixPanelGeneral.trackRemoveFavoriteMarket();
  });

  return { favoriteMarkets: favorites.kinds, handleFavorites };
}
