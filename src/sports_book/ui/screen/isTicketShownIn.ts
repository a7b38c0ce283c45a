import type { RouteName } from '@/common/navigation/routes';
import { AppUtils } from '@/store/AppUtils';

/** The fields that are read from a navigator's state. A navigator that is not mounted yet has no index. */
export interface NavigatorState {
  readonly index?: number;
  readonly routes: readonly { readonly name: string; readonly state?: NavigatorState }[];
}

const HOME_TAB = 0;
const ACTIVITY_TAB = 1;
const SPORTS_TOP_TAB = 0;

const stateOf = (parent: NavigatorState | undefined, route: RouteName) =>
  parent?.routes.find(({ name }) => name === route)?.state;

/** These screens can be opened while the ticket is up, by the ticket itself or by a notice, and it would cover them. */
const ROUTES_BELOW_TICKET: readonly string[] = [
  'SignUpScreen',
  'PersonalDetailsScreen',
  'ContactUsScreen',
] satisfies RouteName[];
const opensBelowTicket = (route: string) => ROUTES_BELOW_TICKET.includes(route) || route.startsWith('Verify');

/** Whether the ticket, its chip and the confirmation are shown for this state of the root stack. */
export function isTicketShownIn(root: NavigatorState | null) {
  if (!root) return false;
  if (root.index !== 0) {
    return AppUtils.isTicketShown(root.routes) && !root.routes.some(({ name }) => opensBelowTicket(name));
  }
  const tabs = stateOf(root, 'HomeScreenTabs');
  return tabs?.index === ACTIVITY_TAB || (tabs?.index === HOME_TAB && stateOf(tabs, 'HOME')?.index === SPORTS_TOP_TAB);
}
