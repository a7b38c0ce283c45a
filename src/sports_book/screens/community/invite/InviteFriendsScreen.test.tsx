import { fireEvent, render, screen, within } from '@testing-library/react-native';

import { AppsflyerAttribution } from '@/server/analytics/AppsflyerAttribution';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { connectApp, finish } from '@test/connectApp';
import { Providers } from '@test/renderWithStore';
import { wait } from '@test/screenSteps';
import { shownTexts, textOf } from '@test/shownTexts';

import { InvitedFriendsList } from './InvitedFriendsList';
import { InviteFriendsScreen } from './InviteFriendsScreen';
import { phones } from '../../../../../local_server/accounts/people';

async function show(content = <InviteFriendsScreen />) {
  render(<Providers>{content}</Providers>);
  await wait(500);
}

test('the report loads on a second try and shows XP; a link that cannot be made leaves its row empty', async () => {
  const { server } = await connectApp({ phone: phones.veteran });
  const generate = jest.spyOn(AppsflyerAttribution, 'generateInviteLink').mockResolvedValue(undefined);
  server.faults.add({ kind: 'lostRequest', on: 'Referral_Report' });
  await show();
  expect(generate).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Refresh' }));
  await wait(500);

  expect(shownTexts().join('|')).toContain('9,600|Total Earnings|4|Friends|juno_j|5,000|RexHalloway|3,100');
  expect(within(screen.getByTestId('My Referral Link')).getAllByText(/./).map(textOf)).toEqual([
    'My Referral Link',
    'Copy',
  ]);
  expect(generate).toHaveBeenCalledTimes(1);
});

test.each([
  [0, 0, 0],
  [250, 0, 100],
  [1, 200, 1],
  [5000, 10_000, 50],
  [12_000, 10_000, 100],
])('%d XP of at most %d fill %d%% of the line', async (earned, maximum, percent) => {
  const { server } = await connectApp();
  server.configure({}, { xp_bonus_referral__max_amount_per_child: maximum });
  await finish(PrivateCoreApi.safeBlockingGetReferralReport());
  const friend = { user_id: 1, username: 'ann', rewards_cash_earned_in_cents: earned };
  await show(<InvitedFriendsList referralData={[friend]} totalAmount={earned} />);
  expect(screen.getByRole('progressbar').props['aria-valuenow']).toBe(percent);
  screen.getByText('Friend');
});

test('a visitor sees only the offer', async () => {
  const { calls } = await connectApp({ phone: null });
  await show();
  screen.getByText('You can invite an unlimited number of friends');
  expect([screen.queryByText('My Referral Code'), calls]).toEqual([null, []]);
});
