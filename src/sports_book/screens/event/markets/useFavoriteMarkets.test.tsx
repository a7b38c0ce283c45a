/*
 * Checks that starring a market works from the favourites in storage for the current channel, even
 * when the user or the channel changes while the hook stays mounted.
 */
import { act, renderHook } from '@testing-library/react-native';

import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { openStore } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';

import { useFavoriteMarkets } from './useFavoriteMarkets';

test('a star keeps the stored favourites, also after a sign-in or a change of channel under the open list', () => {
  openStore();
  PersistentStorage.setMoreMarketsFavorites(['a'], 1);
  PersistentStorage.setMoreMarketsFavorites(['x', 'y'], 2);
  const { result, rerender } = renderHook(useFavoriteMarkets, { wrapper: Providers, initialProps: 1 });
  // The list is empty while signed out, although channel 1 has "a" stored.
  expect(result.current.favoriteMarkets).toEqual([]);

  act(() => AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth());
  // Must add to the stored "a" and not to the empty list shown before the sign-in.
  act(() => result.current.handleFavorites('b'));
  rerender(2);
  // "x" is already a favourite of channel 2, so this press removes it.
  act(() => result.current.handleFavorites('x'));

  expect(result.current.favoriteMarkets).toEqual(['y']);
  expect([1, 2].map(PersistentStorage.getMoreMarketsFavorites)).toEqual([['a', 'b'], ['y']]);
});
