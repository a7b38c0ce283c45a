/*
 * Checks the standings and the league of levels, above all the pinned copy of the reader's own row
 * and the place in the list after a visit to a profile. The server's rows are arranged first, so
 * that the own row's place is known or the list is long enough to scroll. Scroll offsets and boxes
 * are read from the page itself, after short pauses that let movements end. The last tests turn to
 * a reader without a rank, the league's introduction, and lists that fail to load.
 */
import type { Locator, Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { openLeaderboards, scrollTo, standingsOf } from './leaderboardSteps';
import { press } from './signInSteps';
import { textFaults } from './textFaults';
import { phones } from '../../local_server/accounts/people';
import { fillLeaderboards } from '../fillLeaderboards';
import { SMALL_ANDROID } from './openApp';

const openApp = appForEachTest();

const TABS_HEIGHT = 60;

const pinnedOf = (page: Page) => page.getByRole('button', { name: /^Your position/ });
const offsetOf = (list: Locator) => list.evaluate((view) => view.scrollTop);

/** Taps the pinned copy, which must then give way to the real row, whole and clear of what covers the list's top. */
async function followPinnedRow(page: Page, list: Locator, row: Locator, topCover = 0) {
  await pinnedOf(page).tap();
  await pinnedOf(page).waitFor({ state: 'hidden' });
  await page.waitForTimeout(800);
  const [frame, box] = [(await list.boundingBox())!, (await row.boundingBox())!];
  // With the list's top at 100 and a cover of 60, the row has to start at 160 or lower.
  expect(box.y).toBeGreaterThanOrEqual(frame.y + topCover);
  expect(box.y + box.height).toBeLessThanOrEqual(frame.y + frame.height);
  expect(await pinnedOf(page).isVisible()).toBe(false);
  // The copy stays in the page while hidden, and Playwright counts an element with zero opacity as
  // visible, so the style is read directly.
  expect(await page.getByTestId('CurrentUserPosition').evaluate((copy) => getComputedStyle(copy).opacity)).toBe('0');
}

test('go a week back, change the arena, find the own row among ties, and return from a profile to it', async () => {
  const { page, server, errors } = await openApp({
    signedInAs: phones.player,
    // Place and rank differ because of ties: the own row is the 25th in the list but shares rank
    // 12.
    arrange: (it) => fillLeaderboards(it, { rows: 50, ownPlace: 25, ownRank: 12 }),
  });
  const list = standingsOf(page);
  const ownRow = page.getByTestId(`standing.${server.accounts.ofPhone(phones.player).username}`);
  await openLeaderboards(page);
  await page.getByText('Mar 8 - 14').waitFor();
  await press(page, 'Previous week');
  await page.getByText('Mar 1 - 7').waitFor();
  // The wait begins before the tap and is awaited after it. Started later, it could miss the
  // request.
  const request = page.waitForRequest((it) => !!it.postData()?.includes('Get_Leaderboard'));
  await page.getByRole('tab', { name: 'Following' }).tap();
  // An offset of -1 is the week before the current one, so the change of arena must have kept the
  // chosen week.
  expect((await request).postData()).toMatch(/followings__.*"offset":-1/);
  await page.getByText('Mar 1 - 7').waitFor();

  await followPinnedRow(page, list, ownRow);
  // The browser limits this to the end of the list. The own row now lies above the view, so the
  // jump comes from below and the row could end up under the tabs.
  await scrollTo(list, 9999);
  await followPinnedRow(page, list, ownRow, TABS_HEIGHT);

  const offset = await offsetOf(list);
  // The hidden copy lets a tap through to the row under it.
  const copy = (await page.getByTestId('CurrentUserPosition').boundingBox())!;
  // A tap by coordinates goes to whatever lies at that point, without Playwright's checks on an
  // element. That is how it can show that the copy lets it through.
  await page.touchscreen.tap(200, copy.y + copy.height / 2);
  await page.getByTestId('Stats').waitFor();
  const reload = page.waitForResponse((it) => !!it.request().postData()?.includes('Get_Leaderboard'));
  await press(page, 'Back');
  // The offset is compared only after the reload has been answered, since fresh rows are what
  // could move the list.
  await reload;
  await page.waitForTimeout(500);
  expect(await offsetOf(list)).toBe(offset);
  expect(await ownRow.isVisible()).toBe(true);
  expect(await pinnedOf(page).isVisible()).toBe(false);
  await page.getByText('Mar 1 - 7').waitFor();
  expect(errors).toEqual([]);
});

test('a reload that shortens the scrolled list leaves the remaining rows on show', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.player });
  await openLeaderboards(page);
  await scrollTo(standingsOf(page), 2000);
  await page.waitForTimeout(500);
  // Whose profile opens does not matter. The tap only has to leave the list while it is scrolled.
  await page.touchscreen.tap(200, 450);
  await page.getByTestId('Stats').waitFor();
  // The rows are cut to three while the profile is open, so the list that loads on the way back is
  // much shorter than the old offset of 2000.
  fillLeaderboards(server, { rows: 3, ownPlace: 2 });
  await press(page, 'Back');
  await page.getByTestId('standing.row1').waitFor();
  await page.waitForTimeout(500);
  expect(errors).toEqual([]);
});

test('a newcomer in cash mode follows the tip of the empty Following feed, and is pinned without a rank', async () => {
  const { page, errors } = await openApp({
    signedInAs: phones.stranger,
    platform: 'android',
    size: { width: 360, height: 640 },
    // Marks the stranger's sign-up as complete, so that the app opens for a known user who has no
    // standing yet.
    arrange: ({ accounts }) =>
      Object.assign(accounts.ofPhone(phones.stranger), {
        username: 'newbie',
        isCompleted: true,
        isPhoneVerified: true,
        hasAcceptedTerms: true,
      }),
  });
  await page.getByRole('switch', { name: 'Quarn Cash' }).tap();
  await page.getByRole('switch', { name: 'Quarn Cash', checked: true }).waitFor();
  await page.getByTestId('tab.ACTIVITY').tap();
  await page.getByRole('tab', { name: 'Following' }).tap();
  await page.getByRole('button', { name: /top performers/ }).tap();

  const pinned = page.getByRole('button', { name: 'Your position: Unranked' });
  await pinned.waitFor();
  await page.getByTestId('CurrentUserPosition').getByText('newbie').waitFor();
  expect(await textFaults(page, 'CurrentUserPosition')).toEqual([]);
  await pinned.tap();
  // Without a rank there is no real row to give way to: the tap scrolls far down the list, and the
  // pinned copy stays.
  await eventually(async () => expect(await offsetOf(standingsOf(page))).toBeGreaterThan(2500));
  expect(await pinned.isVisible()).toBe(true);
  expect(errors).toEqual([]);
});

test('the league explains the levels, finds the own row, and keeps its introduction hidden', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.player, size: { width: 360, height: 640 } });
  const list = page.getByTestId('PlayerLevelsList');
  const me = server.community.memberOf(server.accounts.ofPhone(phones.player));
  me.skill = 0.3;
  await page.getByTestId('tab.PROFILE').tap();
  await page.getByRole('tab', { name: 'Profile' }).tap();
  await press(page, 'Level: Playmaker');
  await page.getByRole('heading', { name: 'Playmaker Leaderboard' }).waitFor();
  await press(page, 'Learn');
  await page.getByTestId('sheet').getByText('All-Star').waitFor();
  await press(page, 'OK');
  await page.getByTestId('sheet').waitFor({ state: 'detached' });
  await press(page, 'Hide');
  await followPinnedRow(page, list, page.getByTestId(`PlayerLevel.${me.username}`));

  await press(page, 'Back');
  await press(page, 'Level: Playmaker');
  // `count()` does not wait, and on a page still loading it would be 0 anyway. The pinned row is
  // awaited first, so that the missing Learn button means something.
  await pinnedOf(page).waitFor();
  expect(await page.getByRole('button', { name: 'Learn' }).count()).toBe(0);
  expect(errors).toEqual([]);
});

// Each case names the tab, a piece of the request to lose, and a text that appears only once the
// list has loaded.
test.each([
  ['Leaderboards', 'Get_Leaderboard', '01'],
  ['Challenges', 'report_server_period', 'Make Any Pick'],
])('on a small phone a visitor can scroll the %s error clear of the plaque and retry', async (tab, request, text) => {
  const { page, server } = await openApp(SMALL_ANDROID);
  // The loss goes on until the faults are cleared, so requests repeated by the app cannot remove
  // the error before Refresh is pressed.
  server.faults.add({ kind: 'lostRequest', on: request, times: Infinity });
  await page.getByRole('tab', { name: tab }).tap();
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  server.faults.clear();
  await press(page, 'Refresh');
  await page.getByText(text, { exact: true }).waitFor();
});
