/*
 * Tests finding, following and blocking players in lists that mount only some of their rows, and
 * editing the own bio. What is done on the page is checked both there and in the server's
 * community, in sets such as following and blocked. scrollToUser pages through a list and returns
 * the names in the order they came, so a missing or misplaced row shows up. One test instead
 * checks that the feed keeps its place while the search covers it.
 */
import { cardOf, feedOf, openArena, pickKeysOf } from './activitySteps';
import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { mountedNames, openUserSearch, rowOf, scrollToUser } from './peopleSteps';
import { placeCoinPick } from './placeCoinPick';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';
import { fanNames } from '../../local_server/social/cast';

const openApp = appForEachTest();

test('search past a late answer, page on, follow a row and unfollow on the profile', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.player });
  const me = server.community.memberOf(server.accounts.ofPhone(phones.player));
  // The last but one name is far down the results, so its row is not mounted while the list is at
  // the top.
  const player = server.community.members.find(({ username }) => username === fanNames.at(-2))!;
  const results = page.getByTestId('SearchResultsList');
  const row = rowOf(results, player.username);

  /** Holds back the search for this text. Resolves, once it has been sent, to the function that releases it. */
  const hold = (text: string) =>
    new Promise<() => Promise<void>>((resolve) => {
      void page.route('**/*', (route) => {
        // The closing quote after the text keeps the search for "m" apart from longer texts that
        // begin with it.
        const isHeld = route.request().postData()?.includes(`"user_name_prefix":"${text}","since":1`);
        // Two of these routes are in force at once, and Playwright asks the newest first. fallback
        // passes a request on to the other route, where continue would send it past that hold.
        return isHeld ? resolve(() => route.continue()) : route.fallback();
      });
    });

  await openUserSearch(page);
  const [earlier, later] = [hold('m'), hold('pick')];
  await page.getByRole('searchbox').fill('m');
  // Resolves only when the search for "m" has really been sent, so the next text is typed while
  // that answer is outstanding.
  const releaseEarlier = await earlier;
  await page.getByRole('searchbox').fill('pick');
  await releaseEarlier();
  const releaseLater = await later;
  // The answer for "m" has been let through and the one for "pick" is still held, so no row may
  // show.
  expect(await mountedNames(results)).toEqual([]);
  await releaseLater();
  expect(await scrollToUser(results, fanNames.at(-1)!)).toEqual(fanNames);

  await row.getByRole('button', { name: 'Follow', exact: true }).tap();
  await eventually(() => expect(me.following.has(player)).toBe(true));
  // The row is unmounted at the top of the list, and must come back as it was.
  await results.evaluate((list) => void (list.scrollTop = 0));
  await row.waitFor({ state: 'detached' });
  await scrollToUser(results, player.username);
  // The follow has raised the count from 1 to 2; the unfollow below brings it back to 1.
  expect(await row.innerText()).toMatch(/2 Followers\s+Unfollow/);

  await row.getByRole('link').tap();
  await press(page, 'Following');
  await press(page, 'Confirm');
  await page.getByTestId('ActivityFeedProfileScreen').getByRole('button', { name: 'Follow', exact: true }).waitFor();
  // The question must be gone first, as it could still cover the Back button.
  await page.getByText(/^Do you want to unfollow/).waitFor({ state: 'detached' });
  await press(page, 'Back');
  await row.waitFor();
  // The change was made on the profile, yet the row must show it without a new search.
  expect(await row.innerText()).toMatch(/1 Follower\s+Follow/);
  expect(me.following.has(player)).toBe(false);
  expect(errors).toEqual([]);
});

test('the feed keeps its place and its few mounted cards while the search covers it', async () => {
  const { page, errors } = await openApp({ signedInAs: phones.player });
  await openArena(page, 'Global');
  await page
    .getByTestId(/^pickCard\./)
    .first()
    .waitFor();
  // The handle stays with this one element, so the later checks fail if the feed is replaced by a
  // new list.
  const feed = (await feedOf(page).elementHandle())!;
  async function expectInPlace() {
    // A list that has lost its layout mounts more rows with every measurement.
    await page.waitForTimeout(1000);
    expect(await feed.evaluate((list) => list.scrollTop)).toBe(1500);
    expect(await page.getByTestId(/^pickCard\./).count()).toBeLessThan(10);
  }
  await feed.evaluate((list) => void (list.scrollTop = 1500));
  await expectInPlace();

  await press(page, 'Find friends');
  // From here the feed is out of sight, and it must still hold its scroll position of 1500.
  await feed.waitForElementState('hidden');
  await expectInPlace();

  await press(page, 'Back');
  await feed.waitForElementState('visible');
  await expectInPlace();
  expect(errors).toEqual([]);
});

test('edit the bio, block a follower, and find the block again after visiting profiles', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.veteran, platform: 'android' });
  const me = server.community.memberOf(server.accounts.ofPhone(phones.veteran));
  // Takes the first follower in the set. The list shows the set's order, as the end of this test
  // checks, so the row is mounted without scrolling.
  const [follower] = me.followers;
  const followers = page.getByTestId('FollowersList');
  const row = rowOf(followers, follower!.username);

  async function visitFollower() {
    await row.getByRole('link').tap();
    await page.getByRole('heading', { name: follower!.username }).waitFor();
    await press(page, 'Back');
  }

  // A new pick puts the own card at the top of the feed.
  await placeCoinPick(page);
  await openArena(page, 'Global');
  await cardOf(page, pickKeysOf(server, phones.veteran, 'global')[0]!)
    .getByText(me.username)
    .tap();

  const bio = 'Unders on Sundays, overs all week.';
  await press(page, 'Edit Bio');
  await page.getByPlaceholder('Enter your bio').fill(bio);
  await press(page, 'Save');
  await page.getByTestId('ActivityFeedProfileScreen').getByText(bio).waitFor();
  expect(me.bio).toBe(bio);

  await press(page, `${me.followers.size} Followers`);
  // This visit stores the follower's profile as not blocked.
  await visitFollower();
  await row.getByRole('button', { name: 'Block', exact: true }).tap();
  await eventually(() => expect(me.blocked.has(follower!)).toBe(true));
  // The profile stored by the first visit is now out of date. If it won over the block, the row
  // would offer "Block" again and the next tap would find no "Unblock".
  await visitFollower();
  await row.getByRole('button', { name: 'Unblock' }).tap();
  await eventually(() => expect(me.blocked.has(follower!)).toBe(false));

  const names = [...me.followers].map(({ username }) => username);
  // Ends with the whole list, which must match the server's set in content and order.
  expect(await scrollToUser(followers, names.at(-1)!)).toEqual(names);
  expect(errors).toEqual([]);
});
