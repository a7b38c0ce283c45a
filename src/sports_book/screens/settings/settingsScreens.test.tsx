import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler, type ReactElement } from 'react';

import { AppContexts } from '@/app/AppContexts';
import { Constants } from '@/common/config/Constants';
import { getClipboardText } from '@/common/device/clipboard';
import { requestStoreReview } from '@/common/device/storeReview';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { HowToPlayModalService } from '@/screens/sports/shared/HowToPlayModalService';
import { NO_ANSWER } from '@/server/api/noAnswer';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { LazyOverlay } from '@/ui/modals/LazyOverlay';
import { connectApp } from '@test/connectApp';
import { wait } from '@test/screenSteps';
import { shownTexts, textOf } from '@test/shownTexts';

import { ChangePasswordScreen } from './account/ChangePasswordScreen';
import { DrawerMenuScreen } from './DrawerMenuScreen';
import { RateAppBox } from './rate_app/RateAppBox';
import { SettingsScreen } from './SettingsScreen';
import { ContactUsScreen } from './support/ContactUsScreen';
import { type Account, changeAccount } from '../../../../local_server/accounts/Account';
import { PASSWORD, phones } from '../../../../local_server/accounts/people';
import { controlActions } from '../../../../local_server/control/controlActions';
import type { LocalServer } from '../../../../local_server/LocalServer';

jest.mock('@/common/device/clipboard');
jest.mock('@/common/device/storeReview');

const REQUIRED = 'This field is required.';

const dialog = () => AppSelectors.coreAppUI(AppStore.staticGetState()).modalDialogMessage;
const field = (label: string) => screen.getByLabelText(label);
const fieldErrors = () => screen.queryAllByRole('alert', { includeHiddenElements: true }).map(textOf);

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(1000);
}

const Stack = createNativeStackNavigator();

/** Opens the page above the home tabs. */
async function open(page: ReactElement, phone: string = phones.player, arrange?: (server: LocalServer) => void) {
  const { server, calls } = await connectApp({ phone });
  const account = server.accounts.ofPhone(phone);
  arrange?.(server);
  render(
    <AppContexts>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="HomeScreenTabs">{() => null}</Stack.Screen>
        <Stack.Screen name="page">{() => page}</Stack.Screen>
      </Stack.Navigator>
    </AppContexts>,
  );
  act(() => RootNavigation.navigationRef.navigate('page'));
  await wait(1000);
  return {
    server,
    account,
    sent: (part: string) =>
      calls.filter(({ url, body }) => `${url} ${body}`.includes(part)).map(({ body }) => JSON.parse(body)),
    async changeProfile(change?: Partial<Account>) {
      changeAccount(account, change);
      void PrivateCoreApi.safeBackgroundRefreshUserProfile();
      await wait(1000);
    },
  };
}

/** How many screens are open after "OK" in the last dialog: if a notice has opened another one, and if not. */
function screensAfterOk() {
  const ok = AppSelectors.coreAppUI(AppStore.staticGetState()).onOkCallback!;
  const count = () => RootNavigation.getRootState()?.routes.length;
  act(() => RootNavigation.push('HomeScreenTabs'));
  act(ok);
  const withNotice = count();
  act(RootNavigation.goBack);
  act(ok);
  return [withNotice, count()];
}

function recordNavigation() {
  const steps: unknown[] = [];
  for (const method of ['goBack', 'replace', 'popToTop'] as const) {
    jest.spyOn(RootNavigation, method).mockImplementation((...args: unknown[]) => void steps.push(method, ...args));
  }
  jest.spyOn(RootNavigation, 'navigate').mockImplementation((...args) => void steps.push(...args));
  jest.spyOn(HowToPlayModalService, 'show').mockImplementation(() => void steps.push('sheet'));
  return steps;
}

afterEach(() => jest.restoreAllMocks());

describe('the rows', () => {
  const pending = (verificationMode: number) => ['VerifyIdentityPendingScreen', { verificationMode }];

  test.each<[string, Partial<Account>, unknown[]]>([
    ['How to Play', {}, ['goBack', 'sheet']],
    ['Redeem Quarn Cash', {}, ['goBack', 'VerifyIdentityHomeScreen', { type: 'withdrawal' }]],
    ['Redeem Quarn Cash', { identity: 7013 }, ['goBack', ...pending(0)]],
    ['Redeem Quarn Cash', { identity: 7001 }, ['goBack', 'MakeWithdrawScreen']],
  ])('of the menu: %s at %j', async (label, change, expected) => {
    await (await open(<DrawerMenuScreen />)).changeProfile(change);
    const steps = recordNavigation();
    await press(label);
    expect(steps).toEqual(expected);
  });

  test('of the menu leave out redemption in the light mode', async () => {
    const { server, changeProfile } = await open(<DrawerMenuScreen />);
    server.permissions = { ui_mode: 100 };
    await changeProfile();
    expect(shownTexts()).not.toContain('Redeem Quarn Cash');
  });

  test('of the settings follow the verification statuses', async () => {
    const { changeProfile } = await open(<SettingsScreen />);
    const steps = recordNavigation();
    const detailsPage = ['VerifyPersonalDetailsScreen', expect.objectContaining({ verificationMode: 3 })];
    const cases: [string, Partial<Account>, unknown[]][] = [
      ['Verify My Account Details', { detailsStatus: 30122 }, detailsPage],
      ['Verify My Account Details', { detailsStatus: 30123 }, detailsPage],
      ['View My Account Details', { detailsStatus: 30121 }, ['PersonalDetailsScreen']],
      ['Verify My ID', { identity: 7000 }, ['VerifyIdHomeScreen']],
      ['Verify My ID', { identity: 7011 }, pending(1)],
      ['Verify My ID', { identity: 7012 }, pending(1)],
      ['Verify My ID', { identity: 7013 }, pending(1)],
      ['Verify My ID', { identity: 7002 }, ['VerifyIdHomeScreen']],
    ];
    for (const [label, change, expected] of cases) {
      await changeProfile(change);
      await press(label);
      expect([change, steps.splice(0)]).toEqual([change, expected]);
    }
  });
});

describe('deleting the account', () => {
  const CONFIRM = 'I do, delete my account';

  async function begin() {
    fireEvent.press(screen.getByRole('link', { name: 'Tap here' }));
    await wait(1000);
  }

  test('takes two separate confirmations, and sends one request', async () => {
    const { server } = await open(<SettingsScreen />, phones.needsVendorPage);
    await begin();
    await press('Delete');
    await press('Cancel');
    await begin();
    await press('Delete');
    expect(server.mailbox.supportMails).toEqual([]);

    const button = screen.getByRole('button', { name: CONFIRM });
    fireEvent.press(button);
    fireEvent.press(button);
    await wait(1000);
    expect(server.mailbox.supportMails).toEqual([
      {
        from: Constants.deleteAccountCustomerEmail,
        subject: 'Account Deletion Request',
        body: expect.stringMatching(/^\(In-app request\): Please delete.*\n\n\n=+\n\nusername: val_vendor/),
      },
    ]);
    expect(dialog()).toContain('Your request has been received.');
  });

  test('is not reported as received when the request fails', async () => {
    const { server, account, sent } = await open(<SettingsScreen />);
    server.faults.add({ kind: 'error', code: 30065, message: 'Try later.' });
    await begin();
    await press('Delete');
    await press(CONFIRM);
    expect(sent('email-feedback')).toMatchObject([{ email: account.email }]);
    expect(dialog()).toContain('Try later.');
  });

  test('is no longer asked about when another screen opens', async () => {
    await open(<SettingsScreen />);
    await begin();
    expect(screen.getByRole('button', { name: 'Delete' })).toBeOnTheScreen();
    act(() => RootNavigation.push('HomeScreenTabs'));
    await wait(1000);
    expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
  });
});

test('a password change is validated, survives a refusal or a lost reply, and is sent once and untrimmed', async () => {
  const { server, account, sent } = await open(<ChangePasswordScreen />);
  const type = (...texts: string[]) =>
    ['Current Password', 'New Password', 'Confirm New Password'].forEach((label, index) =>
      fireEvent.changeText(field(label), texts[index]),
    );

  type(PASSWORD, PASSWORD, 'Another-456');
  await press('Submit');
  expect(fieldErrors()).toEqual([
    expect.stringContaining('must be different'),
    expect.stringContaining('do not match'),
  ]);
  expect(sent('new-password')).toEqual([]);

  type(`${PASSWORD} `, 'Another-456', 'Another-456');
  await press('Submit');
  expect([dialog(), account.password]).toEqual([expect.stringContaining('is not correct'), PASSWORD]);

  fireEvent.changeText(field('Current Password'), PASSWORD);
  server.faults.add({ kind: 'lostReply', on: 'new-password' });
  await press('Submit');
  expect([dialog(), account.password]).toEqual([NO_ANSWER.password, 'Another-456']);

  type('Another-456', 'Third-789', 'Third-789');
  fireEvent(field('Confirm New Password'), 'submitEditing');
  fireEvent(field('Confirm New Password'), 'submitEditing');
  await wait(1000);
  expect([sent('new-password').length, account.password]).toEqual([3, 'Third-789']);
  expect(dialog()).toBe('Your password has been successfully changed.');
  expect(screensAfterOk()).toEqual([3, 1]);
});

describe('Contact Us', () => {
  const page = <ContactUsScreen route={{ params: { body: ' Please check this. ' } }} />;

  async function choose(...names: string[]) {
    for (const [level, name] of names.entries()) {
      fireEvent.press(screen.getByTestId(`SubjectsInput.${level}.container`));
      await wait(1000);
      await press(name);
    }
  }

  test('a changed subject drops the deeper choices; a failed send keeps the form; Go sends once', async () => {
    const { server, account, sent } = await open(page);
    await choose('Picks', 'Wrong odds');
    fireEvent.changeText(field('Pick ID'), '123');
    await choose('Purchases');
    await press('Submit');
    expect([fieldErrors(), screen.queryByLabelText('Pick ID')]).toEqual([[REQUIRED], null]);
    await choose('Picks', 'Wrong odds');
    await press('Submit');
    expect([fieldErrors(), sent('email-feedback')]).toEqual([[REQUIRED], []]);

    fireEvent.changeText(field('Pick ID'), '45');
    server.faults.add({ kind: 'error', code: 30065, message: 'Try later.' });
    await press('Submit');
    expect(dialog()).toContain('Try later.');
    fireEvent(field('Message'), 'submitEditing');
    fireEvent(field('Message'), 'submitEditing');
    await wait(1000);
    expect(server.mailbox.supportMails).toEqual([
      {
        from: account.email,
        subject: 'Picks / Wrong odds / PickID: 45',
        body: expect.stringMatching(/^Please check this\.\n\n\n=/),
      },
    ]);
    expect(screensAfterOk()).toEqual([3, 1]);
  });

  test('a failed subject tree can be refreshed; only a pick ID is pasted', async () => {
    await open(page, phones.player, ({ faults }) => faults.add({ kind: 'error', code: 30065, on: 'Subject_Line' }));
    expect([screen.queryByLabelText('Message'), dialog()]).toEqual([null, expect.stringContaining('went wrong')]);
    await press('Refresh');
    await choose('Picks', 'Wrong odds');
    for (const text of [' 4567 ', '12345678901', 'pick 12', '']) {
      jest.mocked(getClipboardText).mockResolvedValue(text);
      await press('Paste');
      expect(field('Pick ID').props.value).toBe('4567');
    }
  });
});

describe('the rating bar', () => {
  async function ask() {
    const onRender = jest.fn();
    const app = await open(
      <Profiler id="bar" onRender={onRender}>
        <LazyOverlay when={SportsBookSelectors.getMayDisplayRateUsNag}>{() => <RateAppBox />}</LazyOverlay>
      </Profiler>,
    );
    expect(shownTexts()).toEqual([]);
    // An answer from long ago travels with the display, and must not count as a new one.
    PersistentStorage.onRateUsAction(60, 146, 'earlier');
    controlActions.askForRating.run(app.server, app);
    await app.changeProfile();
    await wait(1000);
    return { ...app, onRender };
  }

  test.each<[string[], number, number[]]>([
    [['No'], 145, []],
    [['Yes', 'No'], 146, []],
    [['Yes', 'Yes'], 147, [147]],
  ])('%j is recorded as %i, and nothing is asked again in this run', async (answers, code, storedAtPrompts) => {
    const prompts: number[] = [];
    jest.mocked(requestStoreReview).mockImplementation(async () => {
      prompts.push(PersistentStorage.getRateUsNagData().action_code);
      return 'The store is busy.';
    });
    const { server, account, sent, changeProfile } = await ask();
    expect(account.ratingAskedAt).toBeGreaterThan(0);
    for (const answer of answers) await press(answer);

    expect([sent('rateus_data').length, account.ratingAskedAt, prompts]).toEqual([2, 0, storedAtPrompts]);
    expect(account.ratingRecord).toMatchObject({ action_code: code, nag_debug_reason: 'asked on the control page' });
    expect(dialog() === 'The store is busy.').toBe(code === 147);

    controlActions.askForRating.run(server, { account });
    await changeProfile();
    expect(shownTexts()).toEqual([]);
  });

  test('stays until it is answered, and does not render when the store changes', async () => {
    const { onRender, changeProfile } = await ask();
    onRender.mockClear();
    await changeProfile({ ratingAskedAt: 0 });
    expect([shownTexts()[0], onRender.mock.calls]).toEqual(['Do you enjoy Quarn ?', []]);
  });
});
