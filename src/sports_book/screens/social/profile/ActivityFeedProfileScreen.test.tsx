import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { connectApp, finish } from '@test/connectApp';
import { Providers } from '@test/renderWithStore';
import { wait } from '@test/screenSteps';

import { ActivityFeedProfileScreen } from './ActivityFeedProfileScreen';
import { EditBioScreen } from './EditBioScreen';
import { phones } from '../../../../../local_server/accounts/people';
import type { Member } from '../../../../../local_server/social/Member';

const Stack = createNativeStackNavigator<ReactNavigation.RootParamList & Record<string, object | undefined>>();
const { navigationRef } = RootNavigation;
const Blank = () => null;

const button = (name: string) => screen.queryByRole('button', { name });
const route = () => navigationRef.getCurrentRoute()?.name;

async function press(name: string, times = 1) {
  const target = screen.getByRole('button', { name });
  for (let count = 0; count < times; count++) fireEvent.press(target);
  await wait(500);
}

async function open({ key }: Member) {
  act(() => RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey: key }));
  await wait(500);
}

async function start(phone: string | null = phones.verified) {
  const { server, calls } = await connectApp({ phone });
  const me = server.community.memberOf(server.accounts.ofPhone(phones.verified));
  const player = server.community.players[0]!;
  me.unfollow(player);
  player.unfollow(me);
  render(
    <Providers>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="HomeScreenTabs" component={Blank} />
          <Stack.Screen name="SignUpScreen" component={Blank} />
          <Stack.Screen name="ActivityFeedProfileScreen" component={ActivityFeedProfileScreen} />
          <Stack.Screen name="EditBioScreen" component={EditBioScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Providers>,
  );
  const sent = (request: string) => calls.map(({ body }) => body).filter((body) => body.includes(request));
  const refuse = (on: string) => server.faults.add({ kind: 'error', code: 40001, on });
  return { server, me, player, sent, refuse };
}

test('a first visit that fails offers a retry and a way back; a stored profile outlasts a failed refresh', async () => {
  const { player, sent, refuse } = await start();
  refuse('Get_User_Profile');
  await open(player);
  expect(button('Back')).toBeTruthy();
  await press('Refresh');
  expect(screen.getByText(player.bio)).toBeTruthy();

  await press('Back');
  refuse('Get_User_Profile');
  await open(player);
  expect(screen.getByText(player.bio)).toBeTruthy();
  const names = sent('Get_User_Profile').map((body) => /"legacy_username":"(\w*)"/.exec(body)?.[1]);
  expect(names).toEqual(['', '', player.username]);
});

test('a record that a follow left behind shows empty tabs, and another player replaces the content', async () => {
  const { server, player, refuse } = await start();
  await act(() => finish(SocialFeedAPI.safeBlockingFollowUser(player.key)));
  refuse('Get_User_Profile');
  await open(player);
  expect(screen.getByText('No statistics available yet')).toBeTruthy();

  const other = server.community.players[1]!;
  await open(other);
  expect(screen.getByRole('header', { name: other.username })).toBeTruthy();
  expect(screen.getByText('This Season')).toBeTruthy();
});

test('a refused follow or unfollow changes nothing, and a double tap sends one request', async () => {
  const { me, player, sent, refuse } = await start();
  const count = player.followers.size;
  await open(player);
  refuse('Modify_Relationship');
  await press('Follow');
  expect(screen.getByLabelText(`${count} Followers`)).toBeTruthy();

  await press('Follow', 2);
  expect(screen.getByLabelText(`${count + 1} Followers`)).toBeTruthy();
  expect(button('Follow')).toBeNull();

  refuse('Modify_Relationship');
  await press('Following');
  await press('Confirm', 2);
  expect(button('Following')).toBeTruthy();
  expect(me.following.has(player)).toBe(true);
  expect(sent('Modify_Relationship').map((body) => /"operation_code":(\d+)/.exec(body)?.[1])).toEqual([
    '3863',
    '3863',
    '3864',
  ]);
});

test('a visitor who presses Follow is sent to sign up, and the profile reloads on return', async () => {
  const { player, sent } = await start(null);
  await open(player);
  await press('Follow');
  expect(route()).toBe('SignUpScreen');
  expect(sent('Modify_Relationship')).toEqual([]);

  player.bio = 'Changed meanwhile';
  act(() => RootNavigation.goBack());
  await wait(500);
  expect(screen.getByText('Changed meanwhile')).toBeTruthy();
});

test('a bio that is too short is not sent, a failed save keeps the text, and a saved one is trimmed', async () => {
  const { me, sent, refuse } = await start();
  me.bio = 'The old one';
  await open(me);
  await press('Edit Bio');
  fireEvent.changeText(screen.getByDisplayValue('The old one'), ' four ');
  await press('Save');
  expect(button('This field needs to be 5-160 characters long.')).toBeTruthy();
  expect(sent('Update_User_Profile')).toEqual([]);

  fireEvent.changeText(screen.getByDisplayValue('four'), ' Overs only\n');
  refuse('Update_User_Profile');
  await press('Save');
  expect(screen.getByDisplayValue('Overs only')).toBeTruthy();

  await press('Save', 2);
  expect(sent('Update_User_Profile')).toHaveLength(2);
  expect([route(), me.bio]).toEqual(['ActivityFeedProfileScreen', 'Overs only']);
  expect(screen.getByText('Overs only')).toBeTruthy();
});
