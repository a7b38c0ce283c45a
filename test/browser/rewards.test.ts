import type { Locator } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { openTab } from './eventSteps';
import { eventually } from './eventually';
import { SMALL_ANDROID } from './openApp';
import { press } from './signInSteps';
import { textFaults } from './textFaults';
import { phones } from '../../local_server/accounts/people';
import { json } from '../../local_server/Route';

const openApp = appForEachTest();

const HOOPS = 101;

test('a bought bundle shows in the Wallet and as a pod, and its cash is redeemable once played through', async () => {
  const { page, server, errors } = await openApp({
    events: 8,
    signedInAs: phones.verified,
    arrange: (it) => it.ledger.setBalances(it.accounts.ofPhone(phones.verified), { pendingCash: 0, redeemableCash: 0 }),
  });
  const account = server.accounts.ofPhone(phones.verified);
  await page.getByTestId('tab.COINS').tap();
  await press(page, '10,000 Quarn Coins, $9.99');
  await press(page, 'Continue to Purchase');
  await page.getByText('Credit or Debit Card').tap();
  await page.frameLocator('iframe[title=page]').getByRole('button', { name: 'Pay', exact: true }).tap();
  await press(page, 'Done');

  await page.getByTestId('tab.PROFILE').tap();
  await page.getByRole('tab', { name: /^Wallet/ }).tap();
  await page.getByTestId('MyProfileScreen').getByText('$9.99').first().waitFor();

  const tab = page.getByTestId('PlayThroughProgressScreen');
  const pod = page.getByTestId(`pod.${server.ledger.podsOf(account).find(({ isOpen }) => isOpen)?.id}`);
  await page.getByTestId('tab.HOME').tap();
  await openTab(page, 'Prize Play-Through');
  await pod.getByText('0.00 out of 10.00').waitFor();

  const game = server.day.games.find(({ listing }) => listing.filters.includes(HOOPS))!;
  const homeWin = game.showcase.proposals.find(
    ({ wire }) => wire.t_141_selection_name === game.listing.home.name && !wire.t_142_selection_param_1,
  )!;
  server.day.moveOdds(homeWin.wire.proposal_fkey, 325);
  await openTab(page, 'Make Free Picks');
  await page.getByTestId(`channel.${HOOPS}`).tap();
  await page
    .getByTestId(/CardSingleProposal\.\d$/)
    .filter({ hasText: '+ 325' })
    .first()
    .tap();
  await press(page, 'MAX');
  await press(page, 'SUBMIT');
  await page.getByRole('heading', { name: 'Pick Submitted' }).waitFor();
  await press(page, 'Close');

  await openTab(page, 'Prize Play-Through');
  await pod.getByText('Play-Through Completed').waitFor();
  await pod.getByRole('button', { name: 'View Picks' }).tap();
  await page
    .getByTestId('sheet')
    .getByTestId(/^pickCard\./)
    .waitFor();
  await press(page, 'Close picks');

  server.day.end(game, { home: 101, away: 99 });
  await tab
    .getByRole('button', { name: /^Redeemable/ })
    .getByText('42.50')
    .waitFor();
  await press(page, 'Play-Through History');
  await page.getByTestId('PlayThroughHistoryScreen').locator(pod).getByText('42.50').waitFor();
  expect(errors).toEqual([]);
});

test("a pod's bubble opens the explainer, and the history pages through every pod once", async () => {
  const { page, server, errors } = await openApp({ events: 8, signedInAs: phones.veteran, ...SMALL_ANDROID });
  await page.getByRole('switch').first().tap();
  await openTab(page, 'Prize Play-Through');
  await press(page, 'About Play Progress');
  const bubble = page.getByTestId('TooltipInfoModal');
  await bubble.getByRole('link', { name: 'Learn More' }).tap();
  await bubble.waitFor({ state: 'detached' });
  await page.getByTestId('sheet').getByRole('button').last().tap();

  await press(page, 'Play-Through History');
  const cards = page.getByTestId('PlayThroughHistoryScreen').getByTestId(/^pod\./);
  await cards.first().waitFor();
  expect(await textFaults(page, 'PlayThroughHistoryScreen')).toEqual([]);
  const seen = new Set<string | undefined>();
  const all = server.ledger.podsOf(server.accounts.ofPhone(phones.veteran)).map(({ id }) => `pod.${id}`);
  await page.mouse.move(180, 400);
  await eventually(async () => {
    const mounted = await cards.evaluateAll((views) => views.map((view) => view.dataset.testid));
    for (const id of mounted) seen.add(id);
    await page.mouse.wheel(0, 400);
    expect(seen).toEqual(new Set(all));
  });
  expect(errors).toEqual([]);
});

test('the Rewards page opens the dashboard, the XP history and the Shop', async () => {
  const { page, errors } = await openApp({ events: 8, signedInAs: phones.veteran });
  await page.getByTestId('tab.PROFILE').tap();
  await page.getByRole('tab', { name: /^Rewards/ }).tap();
  const opening = page.context().waitForEvent('page');
  await page.getByText('Referrals Dashboard').tap();
  const dashboard = await opening;
  await dashboard.getByText('Signed in as robin_regular.').waitFor();
  await dashboard.close();

  await page.getByTestId('BalanceContainer').tap();
  await page.getByText('Quarn Coins Pick').first().waitFor();
  await press(page, 'Back');
  await openTab(page, 'Spend');
  await page.getByText('Purchase Coins').tap();
  await page.getByTestId('CashierHeader').waitFor();
  expect(errors).toEqual([]);
});

test('of a thousand XP entries, invited friends or badges, only those near the screen are rendered', async () => {
  const { page, server, errors } = await openApp({ events: 8, signedInAs: phones.veteran });
  const lengthen = (key: string, value: unknown) =>
    /^(data|badges)$/.test(key) && Array.isArray(value)
      ? Array.from({ length: 1000 }, (_, index) => ({ ...value[0], user_id: index + 1 }))
      : value;
  server.faults.add({
    kind: 'damagedReply',
    on: /recent_transactions|Referral_Report|Get_User_Badges/,
    times: 3,
    damage: (reply) => json(JSON.parse(String(reply.body), lengthen)),
  });
  const expectFew = async (rows: Locator) => {
    await rows.first().waitFor();
    expect(await rows.count()).toBeLessThan(40);
  };

  await page.getByTestId('tab.PROFILE').tap();
  await page.getByRole('tab', { name: /^Rewards/ }).tap();
  await page.getByTestId('BalanceContainer').tap();
  await expectFew(page.getByTestId('RewardsPointsHistoryScreen').getByText('Challenge Completed'));
  await press(page, 'Back');
  await page.getByText('Invite Friends').tap();
  await expectFew(page.getByTestId(/^ReferralFriendItem/));
  await press(page, 'Back');
  await page.getByRole('tab', { name: /^Profile/ }).tap();
  await page.getByRole('tab', { name: 'Badges' }).tap();
  await page
    .getByRole('button', { name: /won \d+ times/ })
    .first()
    .tap();
  await expectFew(page.getByTestId('sheet').getByText('Sharp Eye'));
  expect(errors).toEqual([]);
});
