/** @jest-environment ./test/newYorkEnvironment.js */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { AppStore } from '@/store/AppStore';
import { SelectDate } from '@/ui/form/calendar/SelectDate';
import { connectApp } from '@test/connectApp';
import { wait } from '@test/screenSteps';

import { ChallengesScreen } from './ChallengesScreen';
import { phones } from '../../../../../local_server/accounts/people';

const Stack = createNativeStackNavigator();
const { navigationRef } = RootNavigation;

const heading = () => screen.getByRole('header').props.children;
const progress = () => screen.getByRole('progressbar').props['aria-label'];
const rows = () => screen.queryAllByLabelText(/ XP, /).map((row) => row.props.accessibilityLabel.split(',')[0]);

async function pick(day: string) {
  act(() => void screen.UNSAFE_getByType(SelectDate).props.onDateChange(day));
  await wait(200);
}

async function refocus() {
  act(() => RootNavigation.navigate('SearchUsersScreen'));
  act(() => navigationRef.goBack());
  await wait(200);
}

async function open({
  now = '2026-03-10T00:30-04:00',
  phone = phones.player as string | null,
  isFailing = false,
} = {}) {
  const { server, calls } = await connectApp({ phone, now: Date.parse(now), clock: 'manual' });
  const failNext = () => server.faults.add({ kind: 'lostRequest', on: 'report_server_period' });
  if (isFailing) failNext();
  const report = jest.spyOn(server.challenges, 'report');
  render(
    <Provider store={AppStore.store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Challenges" component={ChallengesScreen} />
          <Stack.Screen name="SearchUsersScreen">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await wait(200);
  return {
    server,
    failNext,
    lastPeriod: () => JSON.parse(calls.at(-1)!.body).operation.report_server_period,
    servedDays: () => report.mock.results.map(({ value }) => value.period_visual_start_date),
  };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['2026-03-10T00:30-04:00', '2026-03-09', -1, 'Mar 9, 2026'],
  ['2026-03-10T00:30-04:00', '2026-03-08', -2, 'Mar 8, 2026'],
  ['2026-03-09T23:30-04:00', '2026-02-28', -9, 'Feb 28, 2026'],
  ['2026-11-02T23:30-05:00', '2026-11-01', -1, 'Nov 1, 2026'],
  ['2027-01-01T00:00-05:00', '2026-10-31', -62, 'Oct 31, 2026'],
  ['2026-03-08T23:30-04:00', '2026-03-08', 0, "Today's"],
])('at %s the day %s is asked for with offset %d, served and named', async (now, day, offset, name) => {
  const { lastPeriod, servedDays } = await open({ now });
  await pick(day);
  expect([lastPeriod().offset, servedDays().at(-1), heading()]).toEqual([offset, day, `${name} Challenges`]);
  expect(lastPeriod().anchor_stamp_seconds_utc === -1).toBe(offset === 0);
});

test('titles, the link to a game that is on offer, and a day without challenges', async () => {
  const { listing } = (await open()).server.challenges.game;
  expect(rows()).toEqual([
    'Make a straight pick',
    expect.stringMatching(`^Any pick on ${listing.away.name} vs ${listing.home.name} \\(\\w`),
    'Make In-Play Pick',
    'Place a 3+ team parlay',
    'Make Any Pick',
  ]);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  await pick('2026-03-09');
  expect([rows().length, screen.queryByRole('link')]).toEqual([3, null]);
  await pick('2026-03-07');
  expect(rows().at(-1)).toBe('Unknown Title');
  await pick('2026-03-08');
  screen.getByText(/no challenges available/);
  expect([progress(), screen.getByRole('progressbar').props['aria-valuenow']]).toEqual(['0/0', 0]);
  expect(screen.queryByText(/bonus XP/)).toBeNull();
});

test('a day picked after a failed first load gets its own challenges; a later failure leaves them under their day', async () => {
  const { failNext, servedDays } = await open({ isFailing: true });
  screen.getByRole('button', { name: 'Refresh' });
  await pick('2026-03-09');
  expect([servedDays(), heading(), progress()]).toEqual([
    ['2026-03-10', '2026-03-09'],
    'Mar 9, 2026 Challenges',
    '0/3',
  ]);
  failNext();
  await pick('2026-03-07');
  expect([heading(), progress()]).toEqual(['Mar 9, 2026 Challenges', '0/3']);
});

test('a reply for a day that is no longer picked is dropped', async () => {
  const { failNext } = await open();
  const load = SportsBookBIF.blocking_load_public_challenges_report;
  let release = () => {};
  jest.spyOn(SportsBookBIF, 'blocking_load_public_challenges_report').mockImplementationOnce(async (period) => {
    const result = await load(period);
    await new Promise<void>((resolve) => (release = resolve));
    return result;
  });
  await pick('2026-03-09');
  failNext();
  await pick('2026-03-07');
  release();
  await wait(200);
  expect([heading(), progress()]).toEqual(["Today's Challenges", '0/5']);
});

test.each([
  ['a player', phones.player, 'Complete all 5 challenges and earn 50 bonus XP.', 1],
  ['a visitor', null, 'Complete daily challenges and win cash prizes!', 0],
])('%s who returns after midnight gets the new day', async (_, phone, reward, dateBars) => {
  const { server, servedDays } = await open({ phone, now: '2026-03-10T23:59:58-04:00' });
  server.advance(5000);
  jest.setSystemTime(server.clock.now);
  await refocus();
  expect([servedDays(), heading()]).toEqual([['2026-03-10', '2026-03-11'], "Today's Challenges"]);
  screen.getByText(reward);
  expect(screen.queryAllByRole('button', { name: 'Mar 11, 2026' })).toHaveLength(dateBars);
});
