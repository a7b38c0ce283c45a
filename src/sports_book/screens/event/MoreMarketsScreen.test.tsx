import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppStore } from '@/store/AppStore';
import { wireChannel } from '@test/fixtures/config';
import { openStore } from '@test/fixtures/store';

import { GamesDropDown } from './games/GamesDropDown';
import { MoreMarketsScreen } from './MoreMarketsScreen';

const screenOf = (eventConflictFkey: string) => (
  <Provider store={AppStore.store}>
    <MoreMarketsScreen route={{ params: { eventConflictFkey, eventChannelId: wireChannel().id } }} />
  </Provider>
);

test('the focus follows the route and the drop-down, and is released for an unknown event and on leaving', async () => {
  const load = jest.spyOn(PublicCoreApi, 'safeBackgroundLoadEventMarkets').mockReturnValue(new Promise(() => {}));
  openStore();
  const { rerender, unmount } = render(screenOf('A'));
  expect(MemoryStorage.focusedConflictFkey).toBe('A');

  // The drop-down's rows take presses through an animated style, which does not update here.
  act(() => void screen.UNSAFE_getByType(GamesDropDown).props.setSelectedEvent({ conflict_fkey: 'B' }));
  expect(MemoryStorage.focusedConflictFkey).toBe('B');
  rerender(screenOf('A'));
  expect(MemoryStorage.focusedConflictFkey).toBe('A');

  rerender(screenOf('unknown'));
  await screen.findByText('Network Error');
  expect(MemoryStorage.focusedConflictFkey).toBe('');

  rerender(screenOf('C'));
  expect(MemoryStorage.focusedConflictFkey).toBe('C');
  unmount();
  expect(MemoryStorage.focusedConflictFkey).toBe('');
  expect(load).toHaveBeenCalledTimes(4);
});
