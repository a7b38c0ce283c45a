import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';

import { AppContexts } from '@/app/AppContexts';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { connectApp } from '@test/connectApp';
import { wait } from '@test/screenSteps';

import { TransactionsHistoryScreen } from './transactions/TransactionsHistoryScreen';
import { Wallet } from './Wallet';
import { phones } from '../../../../local_server/accounts/people';
import type { LocalServer } from '../../../../local_server/LocalServer';

const HOUR = 3_600_000;
const [PENDING, CANCELLED, PAID, PURCHASE] = [4023, 4022, 4171, 4027];

const Tabs = createBottomTabNavigator();
const Elsewhere = () => null;
const Page = () => (
  <CollapsibleTabs>
    {[
      <Tab key="Wallet" name="Wallet">
        <Wallet />
      </Tab>,
    ]}
  </CollapsibleTabs>
);

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait(500);
}

async function open(route: string) {
  act(() => RootNavigation.navigationRef.navigate(route));
  await wait(500);
}

async function refocus() {
  await open('Elsewhere');
  await open('Wallet');
}

const post = (server: LocalServer, ...types: number[]) => {
  for (const type of types) {
    jest.setSystemTime(Date.now() + 1000);
    server.ledger.post(server.accounts.ofPhone(phones.player), {}, { type, amount_in_cents: 5000 });
  }
};

async function openWallet(arrange?: (server: LocalServer) => unknown, phone: string = phones.player) {
  const { server } = await connectApp({ phone, events: 0 });
  await arrange?.(server);
  render(
    <AppContexts>
      <Tabs.Navigator tabBar={Elsewhere} screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="Wallet" component={Page} />
        <Tabs.Screen name="Elsewhere" component={Elsewhere} />
        <Tabs.Screen name="TransactionsHistoryScreen" component={TransactionsHistoryScreen} />
      </Tabs.Navigator>
    </AppContexts>,
  );
  await wait(500);
  return server;
}

/** The ends of the redemptions' titles, newest first. */
const redemptions = () =>
  screen.queryAllByTestId(/^transaction\./).flatMap((row) => {
    const title = within(row)
      .queryByText(/^Prize Redemption/)
      ?.props.children.split(' - ')[1];
    return title ? [within(row).queryByText('Cancel') ? `${title}, Cancel` : title] : [];
  });

beforeEach(() => PersistentStorage.set('@PROP_HIDDEN_TRANSACTION_IDS', ''));

test('only the newest pending redemption can be cancelled, and its outcome replaces it, in the history too', async () => {
  const server = await openWallet((it) => post(it, PENDING, PENDING, PURCHASE));
  expect(redemptions()).toEqual(['Pending Review, Cancel', 'Pending Review']);

  post(server, CANCELLED);
  await refocus();
  expect(redemptions()).toEqual(['Cancelled', 'Pending Review']);
  await press('All Transactions');
  expect(screen.getByText('All Recent Transactions')).toBeTruthy();
  expect(redemptions()).toEqual(['Cancelled', 'Pending Review']);
});

test('a pending redemption that newer rows push off the Wallet is not hidden', async () => {
  const server = await openWallet((it) => post(it, PENDING));
  post(server, ...Array<number>(10).fill(PURCHASE));
  await refocus();
  expect(screen.getAllByTestId(/^transaction\./)).toHaveLength(10);
  expect([redemptions(), PersistentStorage.getHiddenTransactionIds()]).toEqual([[], []]);
});

test('a payout reads as processing until the first focus after 24 hours', async () => {
  await openWallet((it) => post(it, PAID));
  jest.setSystemTime(Date.now() + 23.9 * HOUR);
  await refocus();
  expect(redemptions()).toEqual(['Processing']);
  jest.setSystemTime(Date.now() + 0.1 * HOUR);
  await refocus();
  expect(redemptions()).toEqual(['Complete']);
});

test('a failed first load offers "Refresh"; a failed reload keeps the rows; a failed day keeps the label', async () => {
  const fail = (it: LocalServer) => it.faults.add({ kind: 'httpStatus', status: 500, on: 'Get_Transactions_Report' });
  const server = await openWallet((it) => [post(it, PENDING), fail(it)]);
  await press('Refresh');
  fail(server);
  await refocus();
  expect(redemptions()).toEqual(['Pending Review, Cancel']);

  await press('All Transactions');
  await press('Select Date');
  await press('Previous month');
  fail(server);
  await press(/ 15, /);
  expect(screen.getByText('All Recent Transactions')).toBeTruthy();
  await press('Refresh');
  expect(screen.getByText(/^\w{3} 15, \d{4}$/)).toBeTruthy();
  expect(screen.getByText('No transactions have been made')).toBeTruthy();
});

test.each([
  [100, { hasNotice: true, opensContactForm: true, hasSheet: false, hasRedemption: false }],
  [250, { hasNotice: false, opensContactForm: false, hasSheet: true, hasRedemption: false }],
  [300, { hasNotice: false, opensContactForm: false, hasSheet: true, hasRedemption: true }],
])('two taps bring the cash card to the front; in UI mode %i: %j', async (ui_mode, expected) => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockClear();
  await openWallet(async (server) => {
    server.configure({ ui_mode });
    await PrivateCoreApi.safeBackgroundRefreshUserProfile();
  });
  for (const label of ['What are Quarn Coins ?', 'What are Experience Points ?']) {
    expect(screen.getByText(label)).toBeTruthy();
    fireEvent.press(screen.getByTestId('DebitCard.Quarn Cash'));
  }
  await press('What is Quarn Cash ?');
  expect({
    hasNotice: !!screen.queryByText(/Due to policy restrictions/),
    opensContactForm: navigate.mock.calls.some(([route]) => route === 'ContactUsScreen'),
    hasSheet: !!screen.queryByText('Currency Details'),
    hasRedemption: !!screen.queryByText('Redeemable'),
  }).toEqual(expected);
});

test.each([
  [undefined, /Gift Card$/],
  [30311, 'Unsuccessful Due to Error.'],
])('an order that ends (failure: %s) while the Wallet is open stops being pending', async (failure, text) => {
  const server = await openWallet(({ accounts, ledger, giftCards }) => {
    const account = accounts.ofPhone(phones.verified);
    ledger.setBalances(account, { xp: 500 });
    giftCards.nextEnding = { after: 3000, failure };
    giftCards.place(account, { slide_brand_uuid: 'bramble-bean', amount_xp: 500 });
  }, phones.verified);
  expect(screen.getByText('Pending Order...')).toBeTruthy();

  server.advance(3000);
  await act(() => PrivateCoreApi.safeBackgroundRefreshUserProfile());
  await wait(500);
  expect([screen.queryByText('Pending Order...'), screen.queryAllByText(text).length]).toEqual([null, 1]);
});
