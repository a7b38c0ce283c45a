import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

test('a day picked in the history is the local day, even when daylight saving starts on it', async () => {
  const { page, server, errors } = await openApp({
    signedInAs: phones.player,
    arrange({ ledger, accounts }) {
      const account = accounts.ofPhone(phones.player);
      for (const [coins, time] of [
        [1, '2026-03-07T23:59:59-05:00'],
        [2, '2026-03-08T00:00:00-05:00'],
        [3, '2026-03-08T23:59:59-04:00'],
        [4, '2026-03-09T00:00:00-04:00'],
      ] as const)
        Object.assign(ledger.post(account, { coins }, { type: 4027, amount_in_cents: 199 }), { at: Date.parse(time) });
    },
  });
  const history = page.getByTestId('TransactionsHistoryScreen');
  const day = (name: string) => history.getByRole('button', { name });

  await page.getByTestId('tab.PROFILE').tap();
  await page.getByRole('tab', { name: 'Wallet' }).tap();
  const { coins } = server.ledger.balancesOf(server.accounts.ofPhone(phones.player));
  await page.getByTestId('DebitCard.Quarn Coins').getByText(coins.toLocaleString('en-US')).waitFor();
  await press(page, 'All Transactions');
  await press(page, 'Select Date');
  const isDisabled = (name: string) => day(name).isDisabled();
  expect([await isDisabled('March 14, 2026'), await isDisabled('March 15, 2026')]).toEqual([false, true]);

  // A tap can miss while the calendar is still sliding open.
  await eventually(async () => {
    const label = await history.getByText('All Recent Transactions').boundingBox();
    expect(label?.y).toBeGreaterThan((await day('March 31, 2026').boundingBox())?.y ?? Infinity);
  });
  await day('March 8, 2026').tap();
  await history.getByRole('heading', { name: 'Mar 8, 2026' }).waitFor();
  await day('March 8, 2026').waitFor({ state: 'detached' });
  await history.getByText('2 Quarn Coins').waitFor();
  expect(await history.getByText(/^\d Quarn Coins$/).allInnerTexts()).toEqual(['3 Quarn Coins', '2 Quarn Coins']);
  expect(errors).toEqual([]);
});

test("swipes pass through the Account's inner tabs and on to its next page", async () => {
  const { page, swipe, errors } = await openApp({ events: 8, signedInAs: phones.player });
  const selected = (name: string) => page.getByRole('tab', { name, selected: true }).waitFor();

  await page.getByTestId('tab.PROFILE').tap();
  await page.getByRole('tab', { name: 'Chat' }).waitFor();
  await page.getByText('This Season').tap({ trial: true });
  for (const name of ['Badges', 'Chat', 'Wallet', 'Earn', 'Spend']) {
    await swipe({ x: 375, y: 700 }, { x: -360, y: 0 });
    await selected(name);
    // The next swipe must start on a page that has settled.
    await page.waitForTimeout(600);
  }
  expect(errors).toEqual([]);
});
