import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppStore } from '@/store/AppStore';
import { connectApp } from '@test/connectApp';
import { enterAsVisitor } from '@test/enterAs';
import { receive } from '@test/fixtures/store';
import { wait } from '@test/screenSteps';

import { LeaderBoardScreen } from './LeaderBoardScreen';
import { phones } from '../../../../../local_server/accounts/people';
import { deltaProfileOf } from '../../../../../local_server/accounts/profile';
import { PAST_WEEKS } from '../../../../../local_server/social/weeks';

const Tabs = createBottomTabNavigator();
const { navigationRef } = RootNavigation;
const Profile = () => null;
const REQUEST = 'Get_Leaderboard';

type App = Awaited<ReturnType<typeof connectApp>>;

const standings = () => screen.queryAllByTestId(/^standing\./);
const podium = () =>
  standings()
    .slice(0, 3)
    .map(({ props }) => props.testID);
const week = () => screen.getByTestId('DateSelectionTabs.week').props.children;
const failNext = ({ server }: App) => server.faults.add({ kind: 'lostRequest', on: REQUEST });

async function press(role: 'tab' | 'button', name: string) {
  fireEvent.press(screen.getByRole(role, { name }));
  await wait(200);
}

async function visitLeader() {
  fireEvent.press(standings()[0]!);
  await wait(200);
  expect(RootNavigation.getCurrentRoute()?.name).toBe('ActivityFeedProfileScreen');
  act(() => RootNavigation.goBack());
  await wait(200);
}

async function open(phone: string | null, arrange?: (app: App) => unknown) {
  const app = await connectApp({ phone });
  if (phone) receive({ sb_delta_user_profile: deltaProfileOf(app.server.accounts.ofPhone(phone), app.server) });
  arrange?.(app);
  render(
    <Provider store={AppStore.store}>
      <NavigationContainer ref={navigationRef}>
        <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
          <Tabs.Screen name="Leaderboards" component={LeaderBoardScreen} />
          <Tabs.Screen name="ActivityFeedProfileScreen" component={Profile} />
        </Tabs.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await wait(200);
  return { ...app, count: () => app.calls.filter(({ body }) => body.includes(REQUEST)).length };
}

afterEach(() => jest.restoreAllMocks());

test('a failed first load can be repeated; a failed change of week or reload leaves the rows and their week', async () => {
  const app = await open(phones.player, failNext);
  await press('button', 'Refresh');
  const shown = [week(), podium()];
  expect(podium()).toHaveLength(3);

  failNext(app);
  await press('button', 'Previous week');
  failNext(app);
  await visitLeader();
  expect(app.count()).toBe(4);
  expect([week(), podium()]).toEqual(shown);
});

test('a return to the screen shows the standings although the first load failed', async () => {
  await open(phones.player, failNext);
  expect(podium()).toEqual([]);
  act(() => RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey: '' }));
  act(() => RootNavigation.goBack());
  await wait(200);
  expect(podium()).toHaveLength(3);
});

test('a late reply for another week or arena is dropped', async () => {
  const { server } = await open(phones.player);
  const delayNext = () => server.faults.add({ kind: 'delayedReply', millis: 3000, on: REQUEST });
  delayNext();
  await visitLeader();
  await press('button', 'Previous week');
  const shown = [week(), podium()];
  await wait(3000);
  expect([week(), podium()]).toEqual(shown);
  expect(week()).toBe('Nov 5 - 11,  2023');

  delayNext();
  await press('tab', 'Friends');
  await press('tab', 'Global');
  await wait(3000);
  expect([week(), podium()]).toEqual(shown);
});

test('the oldest week is empty, and its tip leads to the first arena in the same week', async () => {
  await open(phones.player);
  await press('tab', 'Following');
  for (let back = 0; back <= PAST_WEEKS; back++) await press('button', 'Previous week');
  const oldest = week();
  expect(screen.getByText('There is no one here... 😕')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Previous week' })).toBeDisabled();
  expect(screen.queryByTestId('CurrentUserPosition', { includeHiddenElements: true })).toBeNull();

  fireEvent.press(screen.getByText(/top performers/));
  await wait(200);
  expect(screen.getByText("There's no one here yet")).toBeTruthy();
  expect(week()).toBe(oldest);
});

test('screen readers name the figures that only icons explain', async () => {
  await open(phones.player);
  const leader = within(standings()[0]!);
  for (const name of [/^[\d,]+ points$/, /^[\d.]+K coins won$/, /^\d+% hit rate$/]) leader.getByLabelText(name);
});

test.each([
  { phone: phones.player, count: 1 },
  { phone: null, count: 0 },
])('only a signed-in user is pinned and tracked, and can change the week: %j', async ({ phone, count }) => {
  const tracked = jest.spyOn(MixPanelGeneral, 'trackLeaderboardProfilePress').mockClear();
  await open(phone);
  expect(screen.queryAllByTestId('CurrentUserPosition', { includeHiddenElements: true })).toHaveLength(count);
  expect(screen.queryAllByRole('button', { name: 'Previous week' })).toHaveLength(count);
  await visitLeader();
  expect(tracked).toHaveBeenCalledTimes(count);
});

test('nothing is sent without arenas, and the first is selected when the chosen one leaves', async () => {
  const { server, count } = await open(null, enterAsVisitor);
  expect(screen.getByText("There's no one here yet")).toBeTruthy();
  expect(count()).toBe(0);

  const receiveArenasOf = (phone: string) =>
    act(() => receive({ sb_delta_user_profile: deltaProfileOf(server.accounts.ofPhone(phone), server) }));
  receiveArenasOf(phones.player);
  await press('tab', 'Friends');
  receiveArenasOf(phones.verified);
  await wait(200);
  expect(screen.getByRole('tab', { name: 'Global' })).toBeSelected();
  expect(podium()).toHaveLength(3);
});
