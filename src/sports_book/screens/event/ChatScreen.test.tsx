/*
 * Runs the chat screen in a real navigator and store under fake timers, to check when it closes
 * itself and which event data it follows. `openChatEndingIn` puts the chat on top of an empty home
 * screen and places its end a given time from now. `pass` then moves the clock, and `outcome`
 * reads the route and the dialog's title together, so that a close without its notice, or a notice
 * without the close, fails the test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { RouteName } from '@/common/navigation/routes';
import { AppStore } from '@/store/AppStore';
import { wireConfig } from '@test/fixtures/config';
import { wireEvent } from '@test/fixtures/feed';
import type { WireSlots } from '@test/fixtures/replies';
import { receive } from '@test/fixtures/store';
import { renderWithStore } from '@test/renderWithStore';

import { ChatScreen } from './ChatScreen';

const WEEK = 604_800_000;
const { navigationRef } = RootNavigation;
const Stack = createNativeStackNavigator<Pick<ReactNavigation.RootParamList, RouteName>>();
const Empty = () => null;

const pass = (millis: number) => act(() => jest.advanceTimersByTime(millis));
const outcome = () => [navigationRef.getCurrentRoute()?.name, AppStore.staticGetState().coreAppUI.modalDialogTitle];

function openChatEndingIn(millis: number, feed: WireSlots = {}) {
  jest.useFakeTimers();
  renderWithStore(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="HomeScreenTabs" component={Empty} />
        <Stack.Screen name="ChatScreen" component={ChatScreen} />
        <Stack.Screen name="SearchEventScreen" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => receive(feed));
  // A chat ends a week after its event's start, so a start of now + 5000 - WEEK ends it five
  // seconds from now, and -1 means that it ended a millisecond ago.
  const chatChannel = {
    conflict_fkey: '7_inplay',
    channelId: 1,
    event_start_timestamp_utc: Date.now() + millis - WEEK,
    isLive: true,
    homeTeamName: 'Kings',
    homeTeamLogo: '',
    awayTeamName: 'Comets',
    awayTeamLogo: '',
    event_note: '',
  };
  act(() => RootNavigation.navigate('ChatScreen', { chatChannel }));
}

test('a chat that has ended closes at once', () => {
  openChatEndingIn(-1);
  expect(outcome()).toEqual(['HomeScreenTabs', 'Chat expired']);
});

test('a chat whose event has left the feed shows the stored teams until it ends', () => {
  openChatEndingIn(5000);
  pass(4000);
  expect(screen.getByText('Comets vs Kings')).toBeTruthy();
  pass(1000);
  expect(outcome()).toEqual(['HomeScreenTabs', 'Chat expired']);
});

test("the feed's event counts, whatever the chat's channel says about it", () => {
  // The channel says '7_inplay' and the feed '7_prematch', which match by their prefix. The
  // channel's start would close the chat at once; the feed's start, a week ahead, keeps it open.
  const event = wireEvent({ conflict_fkey: '7_prematch', event_start_timestamp_utc: Date.now() + WEEK });
  openChatEndingIn(-1, { sb_config: wireConfig(), active_prematch_conflicts: [event] });
  expect(outcome()).toEqual(['ChatScreen', '']);
  expect(screen.getByText('Away vs Home')).toBeTruthy();
});

test('a chat that ends while it is covered closes only when the user returns', () => {
  openChatEndingIn(5000);
  act(() => RootNavigation.navigate('SearchEventScreen'));
  // One second past the end: nothing closes under the covering screen, and no dialog appears over
  // it.
  pass(6000);
  expect(outcome()).toEqual(['SearchEventScreen', '']);
  act(RootNavigation.goBack);
  expect(outcome()).toEqual(['HomeScreenTabs', 'Chat expired']);
});
