import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SocialUtils } from '@/model/social/SocialUtils';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { AppLogoutAction } from '@/store/actions/account';
import { connectApp, finish } from '@test/connectApp';
import { signIn } from '@test/enterAs';
import { receive, sportsBook } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';
import { wait } from '@test/screenSteps';

import { ActivityFeedScreen } from './ActivityFeedScreen';
import { phones } from '../../../../../local_server/accounts/people';
import { deltaProfileOf } from '../../../../../local_server/accounts/profile';

const Tabs = createBottomTabNavigator();
const { navigationRef } = RootNavigation;

const cards = () => screen.queryAllByTestId(/^pickCard\./).map((card) => card.props.testID);
const chip = () => screen.queryByRole('button', { name: 'New Picks' });
const selectedTab = () => screen.getByRole('tab', { selected: true }).props.accessibilityLabel;

async function press(role: 'tab' | 'button', name: string | RegExp) {
  fireEvent.press(screen.getAllByRole(role, { name })[0]!);
  await wait(200);
}

async function pull() {
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await wait(200);
}

function receiveOwnArenas(server: App['server']) {
  receive({ sb_delta_user_profile: deltaProfileOf(server.accounts.ofPhone(phones.player), server) });
}

type App = Awaited<ReturnType<typeof connectApp>>;

async function openActivity(phone: string | null = phones.player, arrange?: (app: App) => unknown) {
  const app = await connectApp({ phone });
  await arrange?.(app);
  render(
    <Providers>
      <NavigationContainer ref={navigationRef}>
        <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
          <Tabs.Screen name="ACTIVITY" component={ActivityFeedScreen} />
        </Tabs.Navigator>
      </NavigationContainer>
    </Providers>,
  );
  await wait(200);
  return { ...app, count: (request: string) => app.calls.filter(({ body }) => body.includes(request)).length };
}

afterEach(() => jest.restoreAllMocks());

test('a failed first load shows the error layout; a failed reload leaves the content', async () => {
  const failNext = ({ server }: App) => server.faults.add({ kind: 'lostRequest', on: /Top_Event_Stats|Feed_Data/ });
  const app = await openActivity(phones.player, failNext);
  await press('button', 'Refresh');
  expect(screen.getByText('Most popular upcoming games')).toBeTruthy();

  failNext(app);
  await press('tab', 'Global');
  expect(cards()).toEqual([]);
  await press('button', 'Refresh');
  const shown = cards();
  expect(shown).not.toEqual([]);

  failNext(app);
  await pull();
  expect(cards()).toEqual(expect.arrayContaining(shown));
  expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false);

  failNext(app);
  await press('tab', 'Summary');
  expect(screen.getByText('Most popular parlays')).toBeTruthy();
});

test('an arena whose first load failed shows the picks as soon as a check brings them', async () => {
  const { server } = await openActivity();
  server.faults.add({ kind: 'lostRequest', on: 'Feed_Data' });
  await press('tab', 'Global');
  expect(cards()).toEqual([]);
  await wait(6000);
  expect(cards()).not.toEqual([]);
});

test('only the selected tab polls', async () => {
  const { count } = await openActivity();
  await wait(300_000);
  expect([count('Top_Event_Stats'), count('Feed_Meta')]).toEqual([2, 0]);
  await press('tab', 'Global');
  await wait(10_000);
  expect([count('Top_Event_Stats'), count('Feed_Meta')]).toEqual([2, 2]);
  await press('tab', 'Summary');
  await wait(10_000);
  expect([count('Top_Event_Stats'), count('Feed_Meta')]).toEqual([3, 2]);
});

test('a check that was overtaken by a refresh does not show the chip', async () => {
  const { server } = await openActivity();
  await press('tab', 'Global');
  server.faults.add({ kind: 'delayedReply', millis: 2000, on: 'Feed_Meta' });
  await wait(5000);
  server.advance(30_000);
  await pull();
  await wait(2000);
  expect(cards()).toContain(`pickCard.${server.community.posts.at(-1)?.key}`);
  expect(chip()).toBeNull();

  server.advance(30_000);
  await wait(5000);
  expect(chip()).not.toBeNull();
});

test('a sign-in reloads the open arena, and the Summary replaces an arena that leaves the list', async () => {
  const { server, count } = await openActivity(null);
  act(() => navigationRef.navigate('ACTIVITY', { shouldOpenGlobalTab: true }));
  await wait(200);
  expect(selectedTab()).toBe('Global');
  expect(RootNavigation.getCurrentRoute()?.params).toEqual({ shouldOpenGlobalTab: false });
  expect(screen.queryByText('Find friends')).toBeNull();

  act(() => void signIn(server, phones.player));
  await wait(200);
  expect([selectedTab(), count('Feed_Data')]).toEqual(['Global', 2]);

  act(() => receiveOwnArenas(server));
  await press('tab', 'Following');
  act(() => AppLogoutAction.dispatchLogout());
  await wait(200);
  expect(selectedTab()).toBe('Summary');
});

const followNobody = ({ server }: App) => {
  const account = server.accounts.ofPhone(phones.player);
  server.community.memberOf(account).following.clear();
  receiveOwnArenas(server);
  return finish(SocialFeedAPI.safeBackgroundGetUserProfile(SocialUtils.toValidUserFkey(account.id)));
};

test('an empty Following feed fills itself after the first follow', async () => {
  const { server } = await openActivity(phones.player, followNobody);
  await press('tab', 'Following');
  expect(cards()).toEqual([]);
  await finish(SocialFeedAPI.safeBlockingFollowUser(server.community.players[0]!.key));
  await wait(6000);
  expect(cards()).not.toEqual([]);
});

test('a feed that stays empty is requested once for each pick that the server names', async () => {
  const { count } = await openActivity(phones.player, followNobody);
  const name = (newest_feed_key: string) =>
    jest.spyOn(SocialFeedAPI, 'safeBackgroundGetActivityFeedMeta').mockResolvedValue({
      error: null,
      response: { __object_class_name: 'QSM__Get_Activity_Feed_Meta__Response', newest_feed_key },
    });
  name('first');
  await press('tab', 'Following');
  await wait(20_000);
  expect(count('Feed_Data')).toBe(2);
  name('second');
  await wait(20_000);
  expect(count('Feed_Data')).toBe(3);
});

test('a player who follows nobody gets tips, which lead to High Stakes', async () => {
  await openActivity(phones.player, followNobody);
  await press('tab', 'Friends');
  expect(screen.getByText('How to connect with friends ?')).toBeTruthy();
  await press('tab', 'Following');
  expect(screen.getByText('You are not following any players')).toBeTruthy();
  await press('button', /High Stakes/);
  expect(selectedTab()).toBe('High Stakes');
});

test.each([
  [phones.player, 1],
  [null, 0],
])('for user %s, a popular game opens its event on tab %i', async (phone, initialTabIndex) => {
  const { server } = await openActivity(phone);
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockReturnValue();
  const card = screen.getAllByTestId('PopularUpcomingGame')[0]!;
  const { key, listing } = server.day.games.find(({ teams }) =>
    teams.every(({ name }) => within(card).queryByText(name)),
  )!;
  fireEvent.press(card);
  expect(navigate).toHaveBeenCalledWith('MoreMarketsScreen', {
    eventConflictFkey: key,
    eventChannelId: listing.channel,
    initialTabIndex,
  });
});

test('the copy button of a popular parlay puts all its legs into the ticket', async () => {
  await openActivity();
  const { response } = await finish(SocialFeedAPI.safeBackgroundGetTopEventStats());
  await press('button', 'Copy parlay');
  const legs = Object.values(sportsBook().shopping_cart.items);
  expect(legs.map((leg) => leg.proposal_fkey)).toEqual(
    response?.popular_parlays[0]?.proposals.map((leg) => leg.proposal_fkey),
  );
});
