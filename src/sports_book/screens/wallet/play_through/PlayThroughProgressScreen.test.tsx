/*
 * Runs the play-through tab in a real tab navigator against the local server, covering failed
 * loads, balance changes and a late reply. Each test starts with `openTab`, then changes the
 * server's ledger or adds a fault, and moves the focus or presses a button. The pauses let replies
 * arrive, so they are part of each step.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';

import { AppContexts } from '@/app/AppContexts';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { connectApp } from '@test/connectApp';
import { measureSheets, wait } from '@test/screenSteps';

import { PlayThroughProgressScreen } from './PlayThroughProgressScreen';
import { phones } from '../../../../../local_server/accounts/people';
import type { Fault } from '../../../../../local_server/Faults';

/**
 * Spent by one request: the tests expect the next load to succeed and add the fault again for a
 * second failure.
 */
const FAILURE: Fault = { kind: 'httpStatus', status: 500, on: 'Get_Pods_Report' };

const Tabs = createBottomTabNavigator();
/**
 * Serves both as the second tab and as an empty tab bar.
 */
const Elsewhere = () => null;

const shownPods = () => screen.queryAllByTestId(/^pod\./).map((pod) => pod.props.testID);

async function press(name: string, scope: Pick<typeof screen, 'getByRole'> = screen) {
  fireEvent.press(scope.getByRole('button', { name }));
  measureSheets();
  await wait(1000);
}

/**
 * Leaves the tab and comes back, since it is the return that makes the screen load.
 */
async function refocus() {
  for (const route of ['Elsewhere', 'PlayThrough']) {
    act(() => RootNavigation.navigationRef.navigate(route));
    await wait(1000);
  }
}

async function openTab(fault?: Fault) {
  const { server } = await connectApp({ phone: phones.veteran });
  // Has to precede `render`, because the first focus already sends the request.
  if (fault) server.faults.add(fault);
  render(
    <AppContexts>
      <Tabs.Navigator tabBar={Elsewhere} screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="PlayThrough" component={PlayThroughProgressScreen} />
        <Tabs.Screen name="Elsewhere" component={Elsewhere} />
      </Tabs.Navigator>
    </AppContexts>,
  );
  await wait(1000);
  return { server, account: server.accounts.ofPhone(phones.veteran) };
}

test('a failed first load offers "Refresh"; a failed reload keeps the pods until the next focus', async () => {
  const { server, account } = await openTab(FAILURE);
  expect(screen.queryByText('Pending')).toBeNull();
  await press('Refresh');
  const pods = shownPods();
  expect(pods.length).toBeGreaterThan(1);

  // The new pod exists on the server from here on, so an unchanged list after the failed reload
  // shows the old pods were kept.
  server.ledger.post(account, { pendingCash: 700 });
  server.faults.add(FAILURE);
  await refocus();
  expect(shownPods()).toEqual(pods);
  await refocus();
  expect(shownPods()).toHaveLength(pods.length + 1);
});

test('the pods follow the pending balance while the tab is open', async () => {
  const { server, account } = await openTab();
  const before = shownPods().length;
  server.ledger.post(account, { pendingCash: 700 });
  // The ledger entry alone does not reach the app. This refresh brings the new balance into the
  // store, and that change triggers the reload of the pods without any change of focus.
  void PrivateCoreApi.safeBackgroundRefreshUserProfile();
  await wait(1000);
  await wait(1000);
  expect(shownPods()).toHaveLength(before + 1);
});

test("a late reply does not show one pod's picks under another", async () => {
  const { server, account } = await openTab();
  server.ledger.post(account, { pendingCash: 700 });
  await refocus();
  const pods = server.ledger.podsOf(account);
  // A pod with a locked amount has picks to show; the one just posted with 700 has none.
  const [played, unplayed] = [pods.find((pod) => pod.locked > 0)!, pods.find((pod) => pod.initial === 700)!];
  const viewPicks = ({ id }: typeof played) => press('View Picks', within(screen.getByTestId(`pod.${id}`)));
  const cards = () => screen.queryAllByTestId(/^pickCard\./);

  // Delays this pod's reply only. The other pod is opened after about 2000 ms, so the reply is
  // still under way and arrives during the wait below.
  server.faults.add({ kind: 'delayedReply', millis: 4000, on: played.key });
  await viewPicks(played);
  await press('Close picks');
  await viewPicks(unplayed);
  await wait(4000);
  expect([cards(), screen.queryAllByText(/^There are no picks available/).length]).toEqual([[], 1]);

  // Shows that the first pod does have picks, so the empty list above was not empty for lack of
  // data.
  await press('Close picks');
  await viewPicks(played);
  expect(cards().length).toBeGreaterThan(0);
});
