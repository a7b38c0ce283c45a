import { cardOf, feedOf, mountedPicks, openArena, pickKeysOf, scrollToPick } from './activitySteps';
import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import type { RunningApp } from './openApp';
import { SMALL_ANDROID } from './openApp';
import { press, signInByPhone } from './signInSteps';
import { phones } from '../../local_server/accounts/people';
import { PAGE_SIZE } from '../../local_server/paging';
import { HIGH_STAKES } from '../../local_server/social/arenas';

const openApp = appForEachTest();

async function pullToRefresh({ page, swipe }: RunningApp) {
  await feedOf(page).evaluate((list) => void (list.scrollTop = 0));
  await swipe({ x: 200, y: 250 }, { x: 0, y: 200 });
}

test('page through an arena, react, jump to the new picks, and leave while a refresh is late', async () => {
  const app = await openApp({ signedInAs: phones.player });
  const { page, server, errors } = app;
  const keysOf = (arenaCode: string) => pickKeysOf(server, phones.player, arenaCode);
  const expectAtTop = (arenaCode: string) =>
    eventually(async () => expect((await mountedPicks(page)).slice(0, 2)).toEqual(keysOf(arenaCode).slice(0, 2)));

  await openArena(page, 'Global');
  await expectAtTop('global');
  const key = keysOf('global')[PAGE_SIZE + 2]!;
  const passed = await scrollToPick(page, key);
  expect(passed).toEqual(keysOf('global').slice(0, passed.length));

  await cardOf(page, key).getByRole('button', { name: 'Add reaction' }).tap();
  await press(page, '🎯');
  await cardOf(page, key).getByRole('button', { name: 'Your reaction: 🎯' }).waitFor();
  const me = server.community.memberOf(server.accounts.ofPhone(phones.player));
  const { reactions } = server.community.posts.find((post) => post.key === key)!;
  await eventually(() => expect(reactions.get(me)).toBe('🎯'));

  const chip = page.getByRole('button', { name: 'New Picks' });
  expect(await chip.count()).toBe(0);
  server.advance(30_000);
  await chip.tap();
  await chip.waitFor({ state: 'detached' });
  await expectAtTop('global');
  await eventually(async () => expect(await feedOf(page).evaluate((list) => list.scrollTop)).toBe(0));

  const isRefresh = (body: string | null) => /Activity_Feed_Data.*"global"/.test(body ?? '');
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/*', async (route) => {
    if (isRefresh(route.request().postData())) await released;
    await route.continue();
  });
  const spinner = page.getByRole('progressbar', { name: 'Refreshing' });
  await pullToRefresh(app);
  await spinner.waitFor();
  await page.getByRole('tab', { name: 'High Stakes' }).tap();
  await expectAtTop(HIGH_STAKES);
  expect(await spinner.count()).toBe(0);

  const lateReply = page.waitForEvent('requestfinished', (request) => isRefresh(request.postData()));
  release();
  await lateReply;
  const highStakes = await scrollToPick(page, keysOf(HIGH_STAKES)[PAGE_SIZE + 2]!);
  expect(highStakes).toEqual(keysOf(HIGH_STAKES).slice(0, highStakes.length));
  expect(errors).toEqual([]);
});

test('a parlay copied from the feed in cash mode is placed in coins, and counted after a refresh', async () => {
  const app = await openApp({ signedInAs: phones.verified, platform: 'android' });
  const { page, server, errors } = app;
  const { key, pick, copiers } = server.community.posts.findLast(
    ({ isOpen, isInCoins, pick: { type, legs } }) =>
      isOpen && isInCoins && type === 82 && legs.every(({ market }) => market.event.phase === 'prematch'),
  )!;
  const copiesBefore = copiers.size;
  const card = cardOf(page, key);

  await page.getByRole('switch', { name: 'Quarn Cash' }).tap();
  await page.getByRole('switch', { name: 'Quarn Cash', checked: true }).waitFor();
  await openArena(page, 'Global');
  await scrollToPick(page, key);
  await card.getByRole('button', { name: 'Copy pick' }).tap();
  await press(page, 'Open ticket');
  await press(page, '+ 1,000');
  await press(page, 'SUBMIT');
  await page.getByRole('button', { name: /^COPY TO/ }).waitFor();
  await press(page, 'Close');
  await page.getByRole('button', { name: /^COPY TO/ }).waitFor({ state: 'hidden' });
  await page.getByTestId('tab.ACTIVITY').tap({ trial: true });

  const proposalsOf = ({ legs }: typeof pick) => legs.map(({ wire }) => wire.proposal_fkey).sort();
  expect(server.book.picks).toMatchObject([{ currency: 333, type: 82, stake: 1000, copiedFrom: key }]);
  expect(server.book.picks.map(proposalsOf)).toEqual([proposalsOf(pick)]);

  await pullToRefresh(app);
  await cardOf(page, pickKeysOf(server, phones.verified, 'global')[0]!).waitFor();
  await scrollToPick(page, key);
  await card.getByRole('button', { name: `Copied by ${copiesBefore + 1}`, exact: true }).waitFor();
  expect(errors).toEqual([]);
});

test('on a small phone, the error panel and a tab chosen by a tip are in view', async () => {
  const app = await openApp(SMALL_ANDROID);
  const { page, server } = app;
  server.faults.add({ kind: 'lostRequest', on: 'Top_Event_Stats', times: Infinity });
  await page.getByTestId('tab.ACTIVITY').tap();
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await refresh.waitFor();
  server.faults.clear();
  await refresh.tap();
  await page.getByText('Most popular upcoming games').waitFor();

  server.community.memberOf(server.accounts.ofPhone(phones.player)).following.clear();
  await press(page, 'Sign In');
  await signInByPhone(app, phones.player);
  await page.getByRole('tab', { name: 'Following' }).tap();
  await page.getByRole('button', { name: /High Stakes/ }).tap();
  await eventually(async () => {
    const { x, width } = (await page.getByRole('tab', { name: 'High Stakes', selected: true }).boundingBox())!;
    expect(x + width).toBeLessThan(360);
  });
});
