/*
 * Tests the profile screen's collapsing header, and following and unfollowing from that screen.
 * Swipes move the header, and the positions of its parts are compared with those measured while it
 * was open. The first test uses another player's profile and returns to it through the feed; the
 * second uses the own profile on a small phone, with drags that begin on controls.
 */
import type { Locator } from 'playwright-core';

import { cardOf, feedOf, scrollToPick } from './activitySteps';
import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { openStranger } from './profileSteps';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

test('collapse a profile, change tabs, open a badge; follow, find the picks under Following, unfollow', async () => {
  const app = await openApp({ signedInAs: phones.verified });
  const { page, swipe, errors } = app;
  const { me, player, pickKey } = await openStranger(app, phones.verified);
  const profile = page.getByTestId('ActivityFeedProfileScreen');
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  // Rounding to whole pixels lets positions be compared exactly, without failing on fractions.
  const topOf = async (element: Locator) => Math.round((await element.boundingBox())!.y);
  const name = profile.getByRole('heading', { name: player.username });
  const back = profile.getByRole('button', { name: 'Back' });
  const tops = async () => ({ back: await topOf(back), name: await topOf(name), tabs: await topOf(tab('Stats')) });
  // Must be read before the first swipe, as the open header is the reference for the later checks.
  const open = await tops();

  // A drag that starts on the header's pictures scrolls the list under it.
  await swipe({ x: 250, y: 220 }, { x: 0, y: -120 });
  // The finger moves 120 up; tabs that rise by more than 50 are proof enough that the list
  // scrolled.
  expect((await tops()).tabs).toBeLessThan(open.tabs - 50);
  await swipe({ x: 200, y: 780 }, { x: 0, y: -500 });
  const collapsed = await tops();
  expect(collapsed.back).toBe(open.back);
  // When collapsed, Back has not moved, the name is level with it and the tabs follow 48 below:
  // with Back at 20, the tabs are at 68.
  expect(collapsed.tabs).toBe(collapsed.back + 48);
  expect(Math.abs(collapsed.name - collapsed.back)).toBeLessThan(10);
  const faded = profile.getByRole('button', { name: 'Follow', exact: true });
  // The faded button is still in the page, so it must let touches through instead of following the
  // player unseen.
  expect(await faded.evaluate((view) => getComputedStyle(view).pointerEvents)).toBe('none');

  for (const label of ['Picks', 'Badges']) {
    await tab(label).tap();
    await page.getByRole('tab', { name: label, selected: true }).waitFor();
    await page.waitForTimeout(800);
    // Changing tabs must not open the header again or shift it.
    expect(await tops()).toEqual(collapsed);
  }
  const badge = page.getByTestId('BadgesList').getByRole('button').first();
  // Measured from the top edge of the tabs, so the first badge must begin right under them and not
  // where the open header would end.
  expect((await topOf(badge)) - collapsed.tabs).toBeLessThan(50);
  await badge.tap();
  await page.getByRole('heading', { name: /^Achievement Badge/ }).waitFor();
  await press(page, 'OK');
  await page.getByTestId('sheet').waitFor({ state: 'detached' });

  await swipe({ x: 200, y: 300 }, { x: 0, y: 500 });
  // The header may still be gliding after the swipe, so the positions are read until they match
  // those at the start.
  await eventually(async () => expect(await tops()).toEqual(open));
  await press(page, 'Follow');
  await profile.getByRole('button', { name: 'Following', exact: true }).waitFor();
  expect(me.following.has(player)).toBe(true);

  await back.tap();
  // The scroll to the player's card has hidden the feed's tabs.
  await feedOf(page).waitFor();
  await feedOf(page).evaluate((list) => void (list.scrollTop = 0));
  await tab('Following').tap();
  await page.waitForTimeout(500);
  // Finding the pick under this tab shows that the follow has reached the feed.
  await scrollToPick(page, pickKey);
  await cardOf(page, pickKey).getByText(player.username).tap();
  await profile.getByRole('button', { name: 'Following', exact: true }).tap();
  await page.getByText(`Do you want to unfollow ${player.username}?`).waitFor();
  await press(page, 'Confirm');
  await profile.getByRole('button', { name: 'Follow', exact: true }).waitFor();
  expect(me.following.has(player)).toBe(false);
  expect(errors).toEqual([]);
});

test('on a small phone, a drag that starts on a button or the tab bar moves the header and presses nothing', async () => {
  const size = { width: 360, height: 640 };
  const { page, swipe, errors } = await openApp({ signedInAs: phones.verified, platform: 'android', size });
  const button = page.getByRole('button', { name: 'Edit Bio' });
  const badges = page.getByRole('tab', { name: 'Badges' });
  const topOfTabs = async () => (await badges.boundingBox())!.y;
  async function drag(control: Locator, y: number) {
    // Waits until the control stands still: the header glides on after a drag.
    await control.tap({ trial: true });
    const box = (await control.boundingBox())!;
    // The swipe starts at the control's centre: a box at x 20 that is 100 wide is touched at x 70.
    // The touch thus begins on something that could be pressed.
    await swipe({ x: box.x + box.width / 2, y: box.y + box.height / 2 }, { x: 0, y });
  }
  await page.getByTestId('tab.PROFILE').tap();
  await button.tap({ trial: true });
  const open = await topOfTabs();

  await drag(button, -250);
  await eventually(async () => expect(await topOfTabs()).toBeLessThan(open - 200));
  // Longer than the 250 of the drag up, so that the header opens all the way and the tabs return
  // to their exact place.
  await drag(badges, 360);
  await eventually(async () => expect(await topOfTabs()).toBe(open));
  // Had the drag from "Badges" counted as a tap, that tab would be selected now.
  expect(await page.getByRole('tab', { name: 'Stats', selected: true }).isVisible()).toBe(true);

  // A plain tap must still open the bio form, so ignoring drags has not made the button dead.
  await button.tap();
  await page.getByPlaceholder('Enter your bio').waitFor();
  expect(errors).toEqual([]);
});
