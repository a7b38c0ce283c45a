import assert from 'node:assert/strict';

import type { HomeTab } from '@/common/navigation/RootNavigation';
import type { Route, RouteGroup, RouteName } from '@/common/navigation/routes';

import type { BootedPhone } from './bootPhone';
import { innerTabs } from './innerTabs';
import { routeParams } from './routeParams';
import type { LocalServer } from '../../local_server/LocalServer';

type User = keyof typeof innerTabs;

/** Who opens the routes of each group. */
const usersOf: Record<RouteGroup, readonly [User, ...User[]]> = {
  firstRun: ['newcomer'],
  signedOut: ['visitor'],
  signedIn: ['player'],
  giftCards: ['player'],
  always: ['visitor', 'player'],
};

const BOTTOM_TAB = /^tab\./;
const ALL_CHANNELS = 'Back to all channels';

/** Names the place in the message of a failure. */
const within = (place: string, steps: () => Promise<void>) =>
  steps().catch((error: Error) => {
    throw new Error(`In ${place}: ${error.message}`);
  });

/** Scrolls to the tab, taps it and waits until it is selected. */
async function openTab({ find, reveal, tap, settle }: BootedPhone, name: string) {
  await tap(await find(name, (view) => view.isTab && reveal(view)));
  await within(`the tapped tab "${name}", which is not selected`, async () => {
    await find(name, (view) => view.isTab && view.reactProps.accessibilityState?.selected);
  });
  await settle();
}

/** Opens these tabs in order, and after each of them the other tabs that it shows, such as a league's or a category's. */
export async function openInnerTabs(phone: BootedPhone, labels: readonly string[] = []) {
  const known = new Set(labels);
  // The newest comes first, because opening an older one would remove the tabs that are nested in it.
  const shownLabels = () =>
    phone
      .tabs()
      .filter((tab) => !BOTTOM_TAB.test(tab.reactProps.testID))
      .sort((one, other) => other.family.tag - one.family.tag)
      .map((tab) => tab.label);

  async function openOthers() {
    const others = shownLabels().filter((label) => !known.has(label));
    for (const label of others) known.add(label);
    for (const label of others) {
      // The leagues of Live and the kinds of Offers cover the channel bar.
      if (!shownLabels().includes(label) && phone.shows(ALL_CHANNELS)) await phone.tap(ALL_CHANNELS);
      await openTab(phone, label);
      await openOthers();
    }
  }
  for (const label of labels) {
    await openTab(phone, label);
    await openOthers();
  }
  await openOthers();
}

/** Opens the bottom tabs from left to right, each with its inner tabs. */
export async function openEveryTab(phone: BootedPhone, user: User) {
  for (const { name } of phone.exported('homeTabs') as { name: HomeTab }[]) {
    await within(name, async () => {
      await openTab(phone, `tab.${name}`);
      await openInnerTabs(phone, innerTabs[user][name]);
    });
  }
}

/** Opens every route that this user has, with its tabs, and goes back. */
export async function openEveryRoute(phone: BootedPhone, server: LocalServer, user: User) {
  const navigation = phone.exported('RootNavigation');
  for (const [name, { group }] of phone.exported('rootRoutes') as [RouteName, Route][]) {
    // Every walk begins with these two.
    if (!usersOf[group].includes(user) || name === 'SplashScreen' || name === 'HomeScreenTabs') continue;
    await within(name, async () => {
      navigation.push(name, routeParams[name]?.(server));
      await phone.settle();
      assert.equal(navigation.getRootState().routes.at(-1).name, name, 'The route did not open, or has left');
      assert.ok(!phone.shows('ErrorModal'), 'The route shows an error dialog');
      await openInnerTabs(phone, innerTabs[user][name]);
      if (phone.platform === 'android') phone.pressBack();
      // Some screens ignore the back button.
      if (navigation.getRootState().index > 0) navigation.popToTop();
      await phone.settle();
    });
  }
}
