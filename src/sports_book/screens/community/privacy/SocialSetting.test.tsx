import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { SessionNumber } from '@/common/async/SessionNumber';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { AppStore } from '@/store/AppStore';
import { connectApp, finish } from '@test/connectApp';
import { messagesIn } from '@test/replaceNetwork';
import { wait } from '@test/screenSteps';

import { PrivacySettingsScreen } from './PrivacySettingsScreen';
import { ReactionsSettingsScreen } from './ReactionsSettingsScreen';
import { phones } from '../../../../../local_server/accounts/people';

const selected = () => screen.queryByRole('radio', { checked: true })?.props.accessibilityLabel.split('.')[0];

async function choose(title: string, pause: number) {
  fireEvent.press(screen.getByText(title));
  await wait(pause);
}

async function open(content: ReactNode) {
  render(<Provider store={AppStore.store}>{content}</Provider>);
  await wait(200);
}

async function connect() {
  const { server, calls } = await connectApp();
  const updates = () => messagesIn(calls, 'Update_User_Profile');
  return { server, updates, me: server.community.memberOf(server.accounts.ofPhone(phones.verified)) };
}

test.each([
  { Screen: ReactionsSettingsScreen, isStored: false, held: { showsReactions: false }, shown: 'Hide' },
  { Screen: ReactionsSettingsScreen, isStored: true, held: { showsReactions: false }, shown: 'Hide' },
  { Screen: PrivacySettingsScreen, isStored: true, held: { privacy: 6602 }, shown: 'Friends-Only' },
  { Screen: PrivacySettingsScreen, isStored: false, held: { privacy: 6603 }, shown: undefined },
])('shows $shown when the server holds $held (older record stored: $isStored)', async ({ Screen, ...row }) => {
  const { me } = await connect();
  if (row.isStored) await finish(SocialFeedAPI.safeBackgroundGetUserProfile(me.key));
  Object.assign(me, row.held);
  await open(<Screen />);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(selected()).toBe(row.shown);
});

test('only the last choice of a burst is sent, even after the screen has closed', async () => {
  const { updates } = await connect();
  await open(<PrivacySettingsScreen />);
  await choose('Limited', 600);
  await choose('Friends-Only', 499);
  await choose('Limited', 600);
  await choose('Friends-Only', 0);
  screen.unmount();
  await wait(600);
  expect(updates()).toMatchObject([{ privacy_level: 6601 }, { privacy_level: 6602 }]);
});

test('the last of two presses in one busy moment counts', async () => {
  const { updates } = await connect();
  await open(<PrivacySettingsScreen />);
  act(() => {
    for (const title of ['Friends-Only', 'Limited']) fireEvent.press(screen.getByText(title));
  });
  await wait(600);
  expect([selected(), updates()]).toMatchObject(['Limited', [{ privacy_level: 6601 }]]);
});

test('a refused choice stays selected until the next visit, and a log-out cancels a waiting one', async () => {
  const { server, updates } = await connect();
  server.faults.add({ kind: 'error', code: 500, on: 'Update_User_Profile' });
  await open(<ReactionsSettingsScreen />);
  await choose('Hide', 600);
  expect(selected()).toBe('Hide');
  screen.unmount();
  await open(<ReactionsSettingsScreen />);
  expect(selected()).toBe('Show');

  await choose('Hide', 0);
  SessionNumber.increment();
  await wait(600);
  expect(updates()).toMatchObject([{ show_personal_pick_reactions: false }]);
});
