/*
 * Checks which event the live feed is focused on while the markets screen changes games, and how
 * the screen bridges the gap between a prematch event and its live successor. Market loading is
 * mocked, and the focus is read from `MemoryStorage`, where an empty string means that it has been
 * released.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppStore } from '@/store/AppStore';
import { wireChannel } from '@test/fixtures/config';
import { wireEvent } from '@test/fixtures/feed';
import { openStore, receive } from '@test/fixtures/store';
import { wait } from '@test/screenSteps';

import { GamesDropDown } from './games/GamesDropDown';
import { MoreMarketsScreen } from './MoreMarketsScreen';

const screenOf = (eventConflictFkey: string) => (
  <Provider store={AppStore.store}>
    <MoreMarketsScreen route={{ params: { eventConflictFkey, eventChannelId: wireChannel().id } }} />
  </Provider>
);

test('the focus follows the route and the drop-down, and is released for an unknown event and on leaving', async () => {
  // This load never settles, so the focus has to move when a request starts, not when it ends.
  const load = jest.spyOn(PublicCoreApi, 'safeBackgroundLoadEventMarkets').mockReturnValue(new Promise(() => {}));
  openStore();
  const { rerender, unmount } = render(screenOf('A'));
  expect(MemoryStorage.focusedConflictFkey).toBe('A');

  // The drop-down's rows take presses through an animated style, which does not update here.
  act(() => void screen.UNSAFE_getByType(GamesDropDown).props.setSelectedEvent({ conflict_fkey: 'B' }));
  expect(MemoryStorage.focusedConflictFkey).toBe('B');
  // The key is the route's old 'A', but `screenOf` builds a new params object, which is enough to
  // override the picked 'B'.
  rerender(screenOf('A'));
  expect(MemoryStorage.focusedConflictFkey).toBe('A');

  rerender(screenOf('unknown'));
  await screen.findByText('Network Error');
  expect(MemoryStorage.focusedConflictFkey).toBe('');

  rerender(screenOf('C'));
  expect(MemoryStorage.focusedConflictFkey).toBe('C');
  unmount();
  expect(MemoryStorage.focusedConflictFkey).toBe('');
  // One load each for A, B, A again and C; the unknown key asks for nothing.
  expect(load).toHaveBeenCalledTimes(4);
});

// With the start due now, the wait for a live event ends between 29 and 31 seconds. Ten minutes
// before the start, one millisecond is enough to give up.
test.each([
  ['stays open while its live event is due', 0, 29_000, false],
  ['is unavailable when no live event has followed', 0, 31_000, true],
  ['is unavailable at once long before its start', 600_000, 1, true],
])('a prematch game that leaves the feed %s', async (_, millisToStart, gap, isUnavailable) => {
  jest.useFakeTimers();
  const reply = { error: null, response: {} as never };
  jest.spyOn(PublicCoreApi, 'safeBackgroundLoadEventMarkets').mockResolvedValue(reply);
  const gameIn = (phase: string) =>
    wireEvent({
      conflict_fkey: `7_${phase}`,
      channel_id: wireChannel().id,
      event_start_timestamp_utc: Date.now() + millisToStart,
    });
  openStore({ active_prematch_conflicts: [gameIn('prematch')] });
  render(screenOf('7_prematch'));
  await wait(0);

  act(() => receive({ active_prematch_conflicts: [] }));
  await wait(gap);
  expect(!!screen.queryByText('Go Back')).toBe(isUnavailable);

  // The live event takes over in all three rows, even where the screen had already become
  // unavailable.
  act(() => receive({ active_inplay_conflicts: [gameIn('inplay')] }));
  await wait(0);
  expect([MemoryStorage.focusedConflictFkey, !!screen.queryByText('Go Back')]).toEqual(['7_inplay', false]);
});
