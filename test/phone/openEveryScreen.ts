import assert from 'node:assert/strict';

import type { RouteGroup, RouteName } from '@/common/navigation/routes';

import type { BootedPhone } from './bootPhone';
import { routeParams } from './routeParams';
import type { LocalServer } from '../../local_server/LocalServer';

const BOTTOM_TAB = /^tab\./;

/** Taps every tab on the screen except the bottom tabs. The newest goes first, so nested tabs are not skipped. */
export async function openInnerTabs(phone: BootedPhone) {
  const tapped = new Set<number>();
  for (;;) {
    await phone.settle();
    const [tab] = phone
      .tappableTabs()
      .filter(({ family, reactProps }) => !tapped.has(family.tag) && !BOTTOM_TAB.test(reactProps.testID))
      .sort((one, other) => other.family.tag - one.family.tag);
    if (!tab) return;
    tapped.add(tab.family.tag);
    await phone.tap(tab);
  }
}

/** Opens the bottom tabs from right to left, each with its inner tabs. */
export async function openEveryTab(phone: BootedPhone) {
  for (const { name } of phone.exported('homeTabs').toReversed()) {
    await phone.tap(`tab.${name}`);
    await openInnerTabs(phone);
  }
}

/** Opens every route of these groups, with its tabs, and goes back. */
export async function openEveryRoute(phone: BootedPhone, server: LocalServer, groups: readonly RouteGroup[]) {
  const navigation = phone.exported('RootNavigation');
  for (const [name, { group }] of phone.exported('rootRoutes')) {
    if (!groups.includes(group) || name === 'SplashScreen' || name === 'HomeScreenTabs') continue;
    try {
      navigation.push(name, routeParams[name as RouteName]?.(server));
      assert.equal(navigation.getRootState().routes.at(-1).name, name, 'The route is not available');
      await openInnerTabs(phone);
      if (phone.platform === 'android') phone.pressBack();
      // Some screens ignore the back button.
      if (navigation.getRootState().index > 0) navigation.popToTop();
      await phone.settle();
    } catch (error) {
      throw new Error(`In ${name}: ${(error as Error).message}`);
    }
  }
}
