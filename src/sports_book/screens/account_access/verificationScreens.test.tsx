import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { WebPage } from '@/common/device/WebPage';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { connectApp } from '@test/connectApp';
import { Providers } from '@test/renderWithStore';
import { wait } from '@test/screenSteps';
import { shownTexts } from '@test/shownTexts';

import { PersonalDetailsScreen } from './details/PersonalDetailsScreen';
import { VerifyPersonalDetailsScreen } from './details/VerifyPersonalDetailsScreen';
import { VerifyChangeEmailScreen } from './email/VerifyChangeEmailScreen';
import { VerifyIdentityPendingScreen } from './identity/VerifyIdentityPendingScreen';
import { VerifyIdentityStatusScreen } from './identity/VerifyIdentityStatusScreen';
import { VerifyIdHomeScreen } from './identity/VerifyIdHomeScreen';
import { VerifyIdScreen } from './identity/VerifyIdScreen';
import { requestCode } from './phone/phoneRequests';
import { VerifyPhoneNumberConfirmScreen } from './phone/VerifyPhoneNumberConfirmScreen';
import { type Account, changeAccount, sampleDetails } from '../../../../local_server/accounts/Account';
import { phones } from '../../../../local_server/accounts/people';

jest.mock('@/common/device/WebPage', () => ({ WebPage: () => null }));

const buttons = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel ?? props['aria-label']);
const vendorPage = (verificationMode: number, verificationUrl = 'https://vendor.example') => ({
  params: { verificationMode, verificationUrl },
});

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(1000);
}

async function open(page: ReactElement, phone: string = phones.player) {
  const { server, calls } = await connectApp({ phone });
  render(<Providers>{page}</Providers>);
  return {
    server,
    calls,
    async changeProfile(change: Partial<Account>) {
      changeAccount(server.accounts.ofPhone(phone), change);
      void PrivateCoreApi.safeBackgroundRefreshUserProfile();
      await wait(100);
    },
  };
}

afterEach(() => jest.restoreAllMocks());

const identities = [7000, 7001, 7002, 7011, 7012, 7013].map((identity) => ({ identity }));
const statuses = [0, 30121, 30122, 30123].map((detailsStatus) => ({ detailsStatus }));

test.each([
  ['waiting for any level', <VerifyIdentityPendingScreen key={0} route={vendorPage(0)} />, [7001, 7002]],
  ['waiting for the VIP check', <VerifyIdentityPendingScreen key={0} route={vendorPage(2)} />, [7002]],
  ['waiting for the details', <VerifyIdentityPendingScreen key={0} route={vendorPage(3)} />, [30121]],
  ['the ID introduction', <VerifyIdHomeScreen key={0} />, [7001, 7002]],
  ['the VIP check', <VerifyIdScreen key={0} route={vendorPage(2)} />, [7002]],
  ['the details', <VerifyPersonalDetailsScreen key={0} route={vendorPage(3)} />, [30121]],
])('%s follows the profile and reports success only when it is true', async (_, page, expected) => {
  const { changeProfile } = await open(page);
  const successes = [];
  for (const change of [...identities, ...statuses]) {
    await changeProfile(change);
    if (screen.queryByTestId('SuccessOverlay')) successes.push(...Object.values(change));
  }
  expect(successes).toEqual(expected);
});

test('an unset status gets the form; the vendor’s page without a URL offers the way back', async () => {
  const goBack = jest.spyOn(RootNavigation, 'goBack');
  const { changeProfile } = await open(<VerifyPersonalDetailsScreen route={vendorPage(3, '')} />);
  await changeProfile({ detailsStatus: 0 });
  expect(shownTexts()).toContain('Enter Account Details');
  await changeProfile({ detailsStatus: 30123 });
  await press('Go Back');
  expect([screen.UNSAFE_queryByType(WebPage), goBack.mock.calls.length]).toEqual([null, 1]);
});

test('the vendor’s page ends once, at its marker, in the waiting page of the same mode', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate');
  await open(<VerifyIdScreen route={vendorPage(2)} />);
  const visit = (url: string) => fireEvent(screen.UNSAFE_getByType(WebPage), 'navigate', url);
  visit('https://vendor.example/menu/persona_verification_done');
  expect(navigate).not.toHaveBeenCalled();
  visit('https://quarn.example/u/persona_verification_done');
  visit('https://quarn.example/u/persona_verification_done');
  expect(navigate.mock.calls).toEqual([['VerifyIdentityPendingScreen', { verificationMode: 2 }]]);
});

test.each<[Partial<Account>, string[], number]>([
  [{ email: '', isEmailVerified: false, isPhoneVerified: false }, ['Add Email', 'Add Phone Number'], 0],
  [{ isEmailVerified: false }, ['Verify Your Email'], 1],
  [{ claimedPhone: '+12125550199' }, ['Verify Your Phone Number'], 1],
  [{ identity: 7013 }, ['Verify Your ID'], 2],
  [{ identity: 7002 }, [], 3],
])('the checklist at %j offers %j', async (change, offers, done) => {
  await (await open(<VerifyIdentityStatusScreen />)).changeProfile(change);
  expect(buttons()).toEqual(['Back', ...offers]);
  expect(screen.getByRole('progressbar', { name: `${done} of 3 steps done` })).toBeTruthy();
});

test('a date of birth is shown as its own day in every time zone, or as it came', async () => {
  const { changeProfile } = await open(<PersonalDetailsScreen />, phones.verified);
  for (const [date_of_birth, shown] of [
    ['1990-04-12T00:00:00Z', '1990-04-12'],
    ['12.4.90', '12.4.90'],
  ] as const) {
    await changeProfile({ details: { ...sampleDetails, date_of_birth } });
    expect(shownTexts()).toContain(shown);
  }
});

test('a phone code whose reply was lost counts at the next press, and a wrong code does not', async () => {
  const phoneNumber = '+12125550199';
  const { server } = await open(<VerifyPhoneNumberConfirmScreen route={{ params: { phoneNumber, mode: 0 } }} />);
  await act(() => requestCode(phoneNumber, 0));
  const enter = async (code: string) => {
    act(AppUIHideModalDialogAction.dispatchHideModalDialog);
    fireEvent.changeText(screen.getByLabelText('Code'), code);
    await press('Continue');
    return AppStore.staticGetState().coreAppUI.modalDialogMessage || shownTexts();
  };

  expect(await enter('000000')).toContain('wrong or has expired');
  server.faults.add({ kind: 'lostReply' });
  const code = server.codes.lastOf(phoneNumber)!;
  expect(await enter(code)).toContain('network settings');
  expect(await enter(code)).toContain('Phone Number\nVerified');
});

describe('the e-mail address', () => {
  const input = () => screen.getByLabelText('Email');

  test('is claimed once, trimmed; a resend has to wait; the link brings the success page', async () => {
    const { server, calls } = await open(<VerifyChangeEmailScreen />, phones.needsVendorPage);
    expect(buttons()).toEqual(['Back', 'Submit']);
    fireEvent.changeText(input(), 'val@');
    await press('Submit');
    expect(shownTexts()).toContain('Invalid email address.');

    fireEvent.changeText(input(), ' val@example.com ');
    fireEvent(input(), 'submitEditing');
    fireEvent(input(), 'submitEditing');
    await wait(100);
    expect(calls.map(({ body }) => JSON.parse(body).operation)).toMatchObject([
      { code: 32, primary_email_address_data: { email_address: 'val@example.com' } },
    ]);
    await press('OK');
    await wait(55_000);
    expect(shownTexts()).toContainEqual(expect.stringMatching(/^Resend Verification Email \(00:0\d\)$/));
    expect(buttons()).toEqual(['Back', 'Refresh']);

    await wait(6000);
    await press('Resend Verification Email');
    await press('OK');
    expect([server.mailbox.mails.length, buttons()]).toEqual([2, ['Back', 'Refresh']]);
    await server.handle({ method: 'GET', url: server.mailbox.mails[1]!.link });
    await press('Refresh');
    expect(shownTexts()).toContain('Email \nVerified');
  });

  test('that is verified shows no success page, and a refused change stays as typed', async () => {
    await open(<VerifyChangeEmailScreen />);
    expect([buttons(), input().props.editable]).toEqual([['Back', 'Change Email'], false]);
    await press('Change Email');
    fireEvent.changeText(input(), 'casey_cash@example.com');
    await press('Submit');
    expect(input().props).toMatchObject({ value: 'casey_cash@example.com', editable: true });
    expect(buttons()).toEqual(['Back', 'Change Email', 'Submit']);
  });
});
