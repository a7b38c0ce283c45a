import type { Locator, Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { SMALL_ANDROID } from './openApp';
import { rowOf } from './peopleSteps';
import { openMenuRow } from './settingsSteps';
import { settledBox } from './settledBox';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

type Box = Awaited<ReturnType<typeof settledBox>>;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

/** Taps `opener` twice, at a point that `covering` will take. Then waits for whatever that may have started. */
async function tapTwice(opener: Locator, covering?: Box) {
  const page = opener.page();
  const box = await settledBox(opener);
  const other = covering ?? box;
  const [x, y] = [Math.max(box.x, other.x) + 30, Math.max(box.y, other.y) + 5];
  expect(y).toBeLessThan(Math.min(box.y + box.height, other.y + other.height));
  for (const pause of [200, 1000]) {
    await page.touchscreen.tap(x, y);
    await page.waitForTimeout(pause);
  }
}

test('a double tap on the ticket chip, SUBMIT or COPY TO QUARN COINS places no other pick and opens no tab', async () => {
  const { page, server } = await openApp({ ...SMALL_ANDROID, signedInAs: phones.verified });
  await page.getByTestId('channel.101').tap();
  await page.getByTestId('SportsBookScreen.EventsList.listItem.1.CardSingleProposal.0').tap();
  const submit = await settledBox(button(page, 'SUBMIT'));
  await press(page, 'Minimize ticket');
  await tapTwice(button(page, 'Open ticket'), submit);
  expect(server.book.picks).toEqual([]);

  await page.getByTestId('Ticket').getByRole('switch').tap();
  await press(page, '+ 10.00');
  await tapTwice(button(page, 'SUBMIT'), (await page.getByTestId('tab.HOME').boundingBox())!);
  await tapTwice(button(page, 'COPY TO QUARN COINS'), submit);
  await button(page, 'SUBMIT').waitFor();
  expect(server.book.picks).toMatchObject([{ currency: 331 }]);
});

test('a double tap on odds selects them', async () => {
  const { page } = await openApp({ events: 8, signedInAs: phones.player });
  await page.getByTestId('channel.101').tap();
  await tapTwice(page.getByTestId('SportsBookScreen.EventsList.listItem.0.CardSingleProposal.0'));
  await page.getByRole('heading', { name: 'Quick Pick' }).waitFor({ timeout: 5000 });
});

test("a double tap on Submit presses nothing on the bank's page that opens", async () => {
  const { page, server } = await openApp({
    size: { width: 320, height: 568 },
    events: 2,
    signedInAs: phones.veteran,
  });
  await page.getByTestId('tab.COINS').tap();
  await press(page, '10,000 Quarn Coins, $9.99');
  await press(page, 'Continue to Purchase');
  await press(page, 'Instant Bank Transfer');
  await page.getByRole('radio', { name: 'Harbor Credit Union' }).tap();
  await tapTwice(button(page, 'Submit'));
  expect(server.shop.invoices).toMatchObject([{ state: 'open' }]);

  await page.frameLocator('iframe[title=page]').getByRole('button', { name: 'Pay', exact: true }).tap();
  await page.getByTestId('SuccessPurchaseModal').waitFor();
});

test('a double tap on a button that fails does not close the error unread', async () => {
  const { page, server } = await openApp({
    signedInAs: phones.verified,
    arrange: ({ ledger, accounts }) => ledger.post(accounts.ofPhone(phones.verified), { lockedCash: 5000 }),
  });
  server.faults.add({ kind: 'lostRequest', on: 'cancel_withdraw_data', times: Infinity });
  await openMenuRow(page, 'Redeem Quarn Cash');
  await press(page, 'Cancel Prize Redemption');
  await page.waitForTimeout(1000);
  await tapTwice(button(page, 'Confirm'));
  await page.getByTestId('ErrorModal').getByText('No Answer').waitFor();
  await press(page, 'OK');
  await page.getByTestId('ErrorModal').waitFor({ state: 'detached' });
});

test('a double tap on Follow does not unfollow again, and another tap does', async () => {
  const { page, server } = await openApp({ signedInAs: phones.player });
  const me = server.community.memberOf(server.accounts.ofPhone(phones.player));
  await page.getByTestId('tab.ACTIVITY').tap();
  await press(page, 'Find friends');
  const row = page
    .getByTestId(/^UserItem\./)
    .filter({ has: button(page, 'Follow') })
    .first();
  const name = (await row.getAttribute('data-testid'))!.replace('UserItem.', '');
  const action = rowOf(page.locator('body'), name).getByRole('button');
  await tapTwice(action);
  expect([...me.following].map(({ username }) => username)).toContain(name);
  await action.tap();
  await action.getByText('Follow', { exact: true }).waitFor();
});

test('a double tap on Log Out only asks', async () => {
  const { page } = await openApp({ ...SMALL_ANDROID, events: 2, signedInAs: phones.player });
  await page.getByTestId('tab.PROFILE').tap();
  await press(page, 'Menu');
  await press(page, 'Log Out');
  const yes = await settledBox(button(page, 'Yes'));
  await press(page, 'No');
  await button(page, 'Yes').waitFor({ state: 'detached' });
  await tapTwice(button(page, 'Log Out'), yes);
  expect(await button(page, 'Yes').count()).toBe(1);

  await press(page, 'Yes');
  await button(page, 'Sign In').waitFor();
});
