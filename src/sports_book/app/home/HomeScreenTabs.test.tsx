import { act, fireEvent, render, screen, within } from '@testing-library/react-native';

import { AppContexts } from '@/app/AppContexts';
import { RootStackNavigator } from '@/app/RootStackNavigator';
import { type CurrencyMode, UIConstants } from '@/common/codes/AppEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SportsChannelsProvider } from '@/screens/sports/SportsChannelsProvider';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { InitAppProvider } from '@/server/session/InitAppProvider';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppUtils } from '@/store/AppUtils';
import { connectApp } from '@test/connectApp';
import { wireEvent } from '@test/fixtures/feed';
import { receive } from '@test/fixtures/store';
import { wait } from '@test/screenSteps';

import { phones } from '../../../../local_server/accounts/people';
import { CATEGORY } from '../../../../local_server/sport/channels';

const { CONST__331__CASH: CASH, CONST__333__QUARN_COINS: COINS } = UIConstants;

// The data is already loaded, so the splash has nothing to do.
jest.spyOn(InitAppProvider, 'init').mockResolvedValue();
jest.spyOn(InitAppProvider, 'initDataProvider').mockResolvedValue();

const setMode = (mode: CurrencyMode) => act(() => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(mode));
const currentRoute = () => RootNavigation.getCurrentRoute()?.name;

async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await wait(50);
}

/** Has no games unless the test asks for some, because rendering their cards takes most of the time. */
async function openTabs(settings?: Parameters<typeof connectApp>[0]) {
  const app = await connectApp({ events: 0, ...settings });
  render(
    <AppContexts>
      <SportsChannelsProvider>
        <RootStackNavigator />
      </SportsChannelsProvider>
    </AppContexts>,
  );
  await wait(50);
  act(() => RootNavigation.replace('HomeScreenTabs'));
  await wait(50);
  return app;
}

const topTabs = () =>
  screen.getAllByTestId(/^HomeTopTabs\.Tab\.\d\.container$/).map((tab) => tab.props.accessibilityLabel);

test.each([
  ['a visitor', COINS, null, ['Make Free Picks', 'Leaderboards', 'Challenges']],
  ['a visitor', CASH, null, ['Make Free Picks']],
  ['a member', COINS, phones.player, ['Make Free Picks', 'Leaderboards', 'Challenges']],
  ['a member', CASH, phones.player, ['Make Free Picks', 'Prize Play-Through']],
] as const)('the frame of %s in mode %i', async (_, mode, phone, labels) => {
  await openTabs({ phone });
  setMode(mode);
  expect(topTabs()).toEqual(labels);
  expect(!!screen.queryByTestId('MyPicksButton')).toBe(!!phone);
  expect(!!screen.queryByTestId('NonAuthedPlaque')).toBe(!phone);
});

test('the shortcut opens the leaderboards from cash mode, and the currency switch hides them', async () => {
  await openTabs({ phone: phones.player });
  setMode(CASH);
  await press('tab.CASINO');
  act(() => AppUtils.handleLeaderboardNav());
  await wait(50);
  expect(currentRoute()).toBe('Leaderboards');
  await press('HomeTopTabs.CurrencySwitch');
  expect(currentRoute()).toBe('Sports');
});

test.each([
  ['a member', phones.player, 2],
  ['a visitor', null, 0],
])('only a change of tab is tracked, and refreshes the profile of %s', async (_, phone, refreshes) => {
  const { calls } = await openTabs({ phone });
  const tracked = jest.spyOn(MixPanelGeneral, 'trackBottomTabItemPress').mockClear();
  for (const tab of ['HOME', 'CASINO', 'CASINO', 'HOME']) await press(`tab.${tab}`);
  expect(tracked.mock.calls).toEqual([['CASINO'], ['HOME']]);
  expect(calls.filter(({ body }) => body?.includes('Refresh_User_Profile'))).toHaveLength(refreshes);
});

test('the offers are grouped by game, and the channel chosen after them is not', async () => {
  await openTabs({ events: 20 });
  await press('channel.-777');
  expect(screen.getByText('Select a game')).toBeTruthy();
  // The bar is covered, but choosing a league from the menu works the same way.
  fireEvent.press(
    within(screen.getByTestId('DashboardChannels', { includeHiddenElements: true })).getByTestId('channel.101', {
      includeHiddenElements: true,
    }),
  );
  await wait(50);
  expect(screen.queryByText('Select a game')).toBeNull();
  expect(screen.getAllByTestId(/CardBoostedProposalDetails$/)).not.toEqual([]);
});

test('the live row shows the search from twelve games up, and disappears with the last game', async () => {
  await openTabs({ events: 8 });
  const showLive = (count: number) => {
    const games = Array.from({ length: count }, (_, index) =>
      wireEvent({ conflict_fkey: `${index}_inplay`, pcats: [CATEGORY] }),
    );
    act(() => receive({ active_inplay_conflicts: games }));
  };
  await press('channel.-555');
  const search = () => within(screen.getByTestId('SubChannels')).queryByLabelText('Search');
  showLive(11);
  expect(search()).toBeNull();
  showLive(12);
  expect(search()).toBeTruthy();
  showLive(0);
  expect(screen.queryByTestId('SubChannels')).toBeNull();
  expect(screen.getByText(/There are no games available/)).toBeTruthy();
});

test('closing the menu during the sync does not close another screen afterwards', async () => {
  const { server } = await openTabs({ events: 8 });
  act(() => RootNavigation.navigate('SearchEventScreen'));
  fireEvent.press(screen.getByLabelText('All Sports', { includeHiddenElements: true }));
  server.faults.add({ kind: 'delay', millis: 1000, on: 'Feed_Sync' });
  await press('league.201');
  act(() => RootNavigation.goBack());
  await wait(2000);
  expect(currentRoute()).toBe('SearchEventScreen');
  expect(screen.getByTestId('channel.201', { includeHiddenElements: true })).toBeSelected();
});

test.each([
  ['a verified', phones.verified, true],
  ['an unverified', phones.player, false],
])('each shop visit by %s member resets the currency mode', async (_, phone, isCash) => {
  await openTabs({ phone });
  const isInCashMode = () => screen.getByTestId('CashierHeader.CurrencySwitch').props.accessibilityState.checked;
  for (let visit = 0; visit < 2; visit++) {
    await press('tab.COINS');
    expect(isInCashMode()).toBe(isCash);
    setMode(COINS);
    expect(isInCashMode()).toBe(false);
    await press('tab.HOME');
  }
});

test('the casino button remembers its first press', async () => {
  await openTabs();
  await press('tab.CASINO');
  fireEvent.press(screen.getByText('Sign Up With Kettrin Social Casino'));
  expect(screen.getByText('Sign Up / Login')).toBeTruthy();

  screen.unmount();
  await openTabs();
  await press('tab.CASINO');
  expect(screen.getByText('Sign Up / Login')).toBeTruthy();
});
