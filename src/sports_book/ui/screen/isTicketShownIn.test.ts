import { isTicketShownIn, type NavigatorState } from './isTicketShownIn';

const tabs = (index: number, topTab?: number): NavigatorState => ({
  index,
  routes: [{ name: 'HOME', state: topTab === undefined ? undefined : { index: topTab, routes: [] } }],
});

const stack = (state: NavigatorState | undefined, ...pushed: string[]): NavigatorState => ({
  index: pushed.length,
  routes: [{ name: 'HomeScreenTabs', state }, ...pushed.map((name) => ({ name }))],
});

const sports = tabs(0, 0);

test.each([
  ['the sports feed', stack(sports), true],
  ['another top tab', stack(tabs(0, 1)), false],
  ['the activity tab', stack(tabs(1, 2)), true],
  ['the shop', stack(tabs(4, 0)), false],
  ['tabs that are not mounted yet', stack(undefined), false],
  ['no navigation yet', null, false],
  ['My Picks', stack(sports, 'MyPicksScreen'), false],
  ['an event, whatever tab lies beneath', stack(tabs(4), 'MoreMarketsScreen'), true],
  ['a screen over an event', stack(sports, 'MoreMarketsScreen', 'MyPicksScreen'), true],
  ['the sign-up over an event', stack(sports, 'MoreMarketsScreen', 'SignUpScreen'), false],
  ['the support form over an event', stack(sports, 'MoreMarketsScreen', 'ContactUsScreen'), false],
  ['a verification over the search', stack(sports, 'SearchEventScreen', 'VerifyIdentityHomeScreen'), false],
  ['personal details over a profile', stack(sports, 'ActivityFeedProfileScreen', 'PersonalDetailsScreen'), false],
])('on %s', (_, root, isShown) => expect(isTicketShownIn(root)).toBe(isShown));
