import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FlatList } from 'react-native';
import { Provider } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { responseOf } from '@/model/protocol/ApiResult';
import type { ShortUser } from '@/model/social/users';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { AppStore } from '@/store/AppStore';
import { connectApp, finish } from '@test/connectApp';
import { signIn } from '@test/enterAs';
import { messagesIn } from '@test/replaceNetwork';
import { wait } from '@test/screenSteps';

import { FollowersListScreen } from './FollowersListScreen';
import { FollowingList } from './FollowingList';
import { FollowingListScreen } from './FollowingListScreen';
import { UserRowType } from './list/rowActions';
import { UsersList } from './list/UsersList';
import { PickCopyUsersScreen } from './PickCopyUsersScreen';
import { DiscoverUsersTab } from './search/DiscoverUsersTab';
import { phones } from '../../../../../local_server/accounts/people';
import type { Fault } from '../../../../../local_server/Faults';

const { BLOCK, FOLLOW } = UserRowType;
const Stack = createNativeStackNavigator();
const { navigationRef } = RootNavigation;

const row = (username: string) => within(screen.getByTestId(`UserItem.${username}`));
const labelOf = (username: string) => row(username).getByRole('button').props.accessibilityLabel;
const listed = () => screen.UNSAFE_getByType(FlatList).props.data.map((user: ShortUser) => user.username);

async function pressButtonOf(username: string) {
  fireEvent.press(row(username).getByRole('button'));
  await wait(200);
}

async function reachEnd() {
  await act(async () => void screen.UNSAFE_getByType(FlatList).props.onEndReached());
  await wait(200);
}

const framed = (content: ReactNode) => (
  <Provider store={AppStore.store}>
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="List">{() => content}</Stack.Screen>
        <Stack.Screen name="ActivityFeedProfileScreen">{() => null}</Stack.Screen>
        <Stack.Screen name="SignUpScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

async function connect(phone: string | null = phones.veteran) {
  const { server, calls } = await connectApp({ phone });
  const me = server.community.memberOf(server.accounts.ofPhone(phones.veteran));
  const sent = (name: string) => messagesIn(calls, name);
  return { server, me, sent };
}

const find = async (name: string) =>
  responseOf(await finish(SocialFeedAPI.safeBackgroundSearchUsers(name, 1))).users[0]!;

describe('a row', () => {
  test.each([
    { type: FOLLOW, state: { relation: 4239 }, labels: ['Follow', 'Unfollow'], code: 3863, line: '2 Followers' },
    { type: FOLLOW, state: { relation: 4231 }, labels: ['Follow', 'Unfollow'], code: 3863, line: '2 Followers' },
    { type: FOLLOW, state: { relation: 4232 }, labels: ['Unfollow', 'Follow'], code: 3864, line: '0 Followers' },
    { type: FOLLOW, state: { relation: 4233 }, labels: ['Unfollow', 'Follow'], code: 3864, line: '0 Followers' },
    { type: BLOCK, state: { access_level: 5070 }, labels: ['Block', 'Unblock'], code: 3861, line: '1 Follower' },
    { type: BLOCK, state: { access_level: 5079 }, labels: ['Unblock', 'Block'], code: 3862, line: '1 Follower' },
  ])('with $state sends $code, which its label names', async ({ type, state, labels, code, line }) => {
    const { sent } = await connect();
    const user = { ...(await find('NovaLane')), count_followers: 1, ...state };
    render(framed(<UsersList type={type} data={[user]} />));
    const before = labelOf('NovaLane');
    await pressButtonOf('NovaLane');
    expect([before, labelOf('NovaLane')]).toEqual(labels);
    expect(row('NovaLane').getByText(line)).toBeTruthy();
    expect(sent('Modify_Relationship')).toMatchObject([{ operation_code: code, anchor_user_fkey: user.user_fkey }]);
  });

  test('leads a visitor to sign-up and sends nothing', async () => {
    const { sent } = await connect(null);
    render(framed(<UsersList type={FOLLOW} data={[await find('NovaLane')]} />));
    await pressButtonOf('NovaLane');
    expect(RootNavigation.getCurrentRoute()?.name).toBe('SignUpScreen');
    act(RootNavigation.goBack);
    expect([labelOf('NovaLane'), sent('Modify_Relationship')]).toEqual(['Follow', []]);
  });

  test('of the signed-in user takes no press', async () => {
    const { me, sent } = await connect();
    render(framed(<UsersList type={FOLLOW} data={[{ ...(await find('NovaLane')), user_fkey: me.key }]} />));
    fireEvent.press(row('NovaLane').getByRole('link'));
    await pressButtonOf('NovaLane');
    expect([RootNavigation.getCurrentRoute()?.name, sent('Modify_Relationship')]).toEqual(['List', []]);
  });

  test('keeps a refused change until its record changes or a stored profile differs', async () => {
    const { server } = await connect();
    const user = await find('pick_ace');
    const show = (state: Partial<ShortUser>) => framed(<UsersList type={BLOCK} data={[{ ...user, ...state }]} />);
    server.faults.add({ kind: 'error', code: 500, on: 'Modify_Relationship' });
    render(show({}));
    await pressButtonOf('pick_ace');
    screen.rerender(show({ count_followers: 9 }));
    expect(labelOf('pick_ace')).toBe('Unblock');

    fireEvent.press(row('pick_ace').getByRole('link'));
    await act(() => finish(SocialFeedAPI.safeBackgroundGetUserProfile(user.user_fkey)));
    act(RootNavigation.goBack);
    expect(labelOf('pick_ace')).toBe('Block');

    screen.rerender(show({ access_level: 5079 }));
    expect(labelOf('pick_ace')).toBe('Unblock');
  });
});

test('the followers that came with the profile show a block made since', async () => {
  const { me } = await connect();
  const [follower] = me.followers;
  await finish(SocialFeedAPI.safeBackgroundGetUserProfile(me.key));
  await finish(SocialFeedAPI.safeBlockingBlockUser(follower!.key));
  render(framed(<FollowersListScreen route={{ params: { userFKey: me.key } }} />));
  expect(labelOf(follower!.username)).toBe('Unblock');
  expect(listed()).toHaveLength(40);
});

test('a followed player whom the user has looked at before the sign-in can be unfollowed after it', async () => {
  const { server, me } = await connect(null);
  const [followed] = me.following;
  await finish(SocialFeedAPI.safeBackgroundGetUserProfile(followed!.key));
  signIn(server, phones.veteran);
  await finish(SocialFeedAPI.safeBackgroundGetUserProfile(me.key));
  render(framed(<FollowingListScreen route={{ params: { userFKey: me.key } }} />));
  expect(labelOf(followed!.username)).toBe('Unfollow');
});

test('the followings survive a null list, a failed page and an unfollow between two pages', async () => {
  const { server, me } = await connect();
  const names = [...me.following].map(({ username }) => username);
  render(framed(<FollowingList following={{ users: null }} />));
  expect(screen.getByText(/^Find friends or players/)).toBeTruthy();
  server.faults.add({ kind: 'error', code: 500, on: 'Users_For_Relationship' });
  await reachEnd();
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  await wait(200);

  await pressButtonOf(names[0]!);
  await reachEnd();
  await reachEnd();
  expect(listed()).toEqual(names);
});

describe('the search', () => {
  async function openDiscover(fault?: Fault) {
    const app = await connect();
    if (fault) app.server.faults.add(fault);
    render(framed(<DiscoverUsersTab />));
    await wait(200);
    const searches = () => app.sent('Search_User').map(({ user_name_prefix, since }) => `${user_name_prefix} ${since}`);
    return { ...app, searches };
  }

  async function type(text: string, pause = 500) {
    fireEvent.changeText(screen.getByRole('searchbox'), text);
    await wait(pause);
  }

  test('sends one request per pause, and none for a refused or cleared text', async () => {
    const { searches } = await openDiscover();
    for (const text of ['p', 'pi', 'pick_']) await type(text, 299);
    for (const text of ['pick_ ', 'pick_.', 'pick_é', 'p'.repeat(33)]) await type(text);
    expect(screen.getByRole('searchbox').props.value).toBe('pick_');
    await type('pick_a', 100);
    await type('');
    expect(searches()).toEqual(['pick_ 1']);
    expect(screen.getByText('Suggested Follows')).toBeTruthy();
  });

  test('works although the suggestions have failed', async () => {
    await openDiscover({ kind: 'lostRequest', on: 'Suggested_Follows' });
    await type('Nova');
    expect(listed()).toEqual(['NovaLane']);
  });

  test('never mixes the results of two texts', async () => {
    const { server, searches } = await openDiscover();
    await type('pick');
    const firstPage = listed();
    server.faults.add({ kind: 'error', code: 500, on: 'Search_User' });
    await type('p');
    await reachEnd();
    expect(listed()).toEqual(firstPage);

    await type('pick');
    const late = finishLater();
    await reachEnd();
    await type('Nova');
    late.arrive();
    await wait(200);
    expect(listed()).toEqual(['NovaLane']);

    const lateFirstPage = finishLater();
    await type('Rex');
    await type('Teo', 0);
    lateFirstPage.arrive();
    await wait(200);
    expect(listed()).toEqual(['NovaLane']);
    expect(searches()).toEqual(['pick 1', 'p 1', 'pick 1', 'pick 2', 'Nova 1', 'Rex 1']);
  });

  /** Holds back the reply to the next search. */
  function finishLater() {
    const search = SocialFeedAPI.safeBackgroundSearchUsers;
    const late = { arrive() {} };
    const arrival = new Promise<void>((resolve) => (late.arrive = resolve));
    jest
      .spyOn(SocialFeedAPI, 'safeBackgroundSearchUsers')
      .mockImplementationOnce((text, page) => search(text, page).finally(() => arrival));
    return late;
  }
  afterEach(() => jest.restoreAllMocks());

  test('a followed suggestion is still followed after a search', async () => {
    await openDiscover();
    const [name] = listed();
    await pressButtonOf(name);
    await type('pick');
    await type('');
    expect(labelOf(name)).toBe('Unfollow');
  });
});

test.each([0, 1])('the copy tracker with %i copiers who are not listed', async (hidden) => {
  const { server } = await connect();
  const { key, copiers } = server.community.posts.findLast(({ isInCoins }) => isInCoins)!;
  copiers.clear();
  copiers.add(server.community.players[0]!);
  if (hidden) copiers.add(server.community.players.find(({ hidesCopies }) => hidesCopies)!);
  render(framed(<PickCopyUsersScreen route={{ params: { pickFKey: key } }} />));
  await wait(200);
  expect(listed()).toEqual(['NovaLane']);
  expect(screen.queryAllByText(/^Additional \d users have copied this ticket/)).toHaveLength(hidden);
});
