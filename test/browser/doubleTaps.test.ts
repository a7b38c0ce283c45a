import type { Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { openTab } from './eventSteps';
import { type AppOptions, SMALL_ANDROID } from './openApp';
import { openMenuRow } from './settingsSteps';
import { settledBox } from './settledBox';
import { field, press, typeCode } from './signInSteps';
import { tapOn } from './tapOn';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/** Somebody who goes on tapping until something happens. */
const STEADY = Array.from({ length: 12 }, () => 260);

/** Opens the quick pick of a game that has yet to start. */
async function openQuickPick(page: Page) {
  await page.getByTestId('channel.101').tap();
  await page.getByTestId('SportsBookScreen.EventsList.listItem.1.CardSingleProposal.0').tap();
}

test('taps on the chip of a ticket that has a stake open it, and do not submit', async () => {
  const { page, server } = await openApp({ ...SMALL_ANDROID, signedInAs: phones.verified });
  await openQuickPick(page);
  const submit = await settledBox(button(page, 'SUBMIT'));
  await press(page, 'Minimize ticket');
  await tapOn(button(page, 'Open ticket'), STEADY, submit);
  expect(server.book.picks).toEqual([]);
  await press(page, 'SUBMIT');
  await button(page, 'COPY TO QUARN CASH').waitFor();
});

test.each([
  ['steady taps', STEADY.map((pause, index) => pause * index)],
  ['a second tap', [0, 1100]],
])('when the app is busy as the ticket opens, %s cannot submit either', async (_, times) => {
  const { page, server } = await openApp({ ...SMALL_ANDROID, signedInAs: phones.verified });
  await openQuickPick(page);
  const submit = await settledBox(button(page, 'SUBMIT'));
  await press(page, 'Minimize ticket');
  const chip = await settledBox(button(page, 'Open ticket'));
  await page.evaluate(`addEventListener('click', () => setTimeout(() => {
    for (const end = performance.now() + 900; performance.now() < end; );
  }, 60), { once: true, capture: true })`);
  const taps = times.map(async (millis) => {
    await page.waitForTimeout(millis);
    await page.touchscreen.tap(chip.x + chip.width / 2, Math.max(chip.y, submit.y) + 10);
  });
  await Promise.all(taps);
  await button(page, 'SUBMIT').tap({ trial: true });
  expect(server.book.picks).toEqual([]);
});

test('a double tap that closes the ticket does not press what lies below it', async () => {
  const { page } = await openApp({ signedInAs: phones.verified });
  await openQuickPick(page);
  await press(page, 'Minimize ticket');
  await press(page, 'Open ticket');
  const currency = page.getByTestId('HomeTopTabs.CurrencySwitch');
  const before = await currency.getAttribute('aria-checked');
  await settledBox(button(page, 'Minimize ticket'));
  await tapOn(button(page, 'Minimize ticket'), [200]);
  await button(page, 'Open ticket').waitFor();
  expect(await currency.getAttribute('aria-checked')).toBe(before);
});

test('tapping on while a live pick waits places it once, and presses nothing on its confirmation', async () => {
  const { page, server } = await openApp({
    ...SMALL_ANDROID,
    signedInAs: phones.verified,
    arrange: ({ book }) => book.delayNext(1000),
  });
  await openQuickPick(page);
  await page.getByTestId('Ticket').getByRole('switch').tap();
  await press(page, '+ 10.00');
  await tapOn(button(page, 'SUBMIT'), STEADY);
  await tapOn(button(page, 'COPY TO QUARN COINS'), STEADY);
  await page.waitForTimeout(1000);
  expect(server.book.picks.map(({ currency }) => currency)).toEqual([331]);
  expect(await page.getByTestId('tab.HOME').getAttribute('aria-selected')).toBe('true');
});

test.each<[string, string, AppOptions, (page: Page) => Promise<void>]>([
  [
    'Submit',
    'Proceed',
    SMALL_ANDROID,
    async (page) => {
      await openMenuRow(page, 'Redeem Quarn Cash');
      await page.getByTestId('method.skrill').tap();
      await field(page, 'Enter amount').fill('50');
      await field(page, 'Email').fill('pay@example.com');
    },
  ],
  [
    'REVIEW',
    'Pay Now',
    { platform: 'ios' },
    async (page) => {
      await page.getByTestId('tab.PROFILE').tap();
      await page.getByRole('tab', { name: /^Rewards/ }).tap();
      await openTab(page, 'Spend');
      await page.getByRole('button', { name: /Purchase Gift Cards/ }).tap();
      await press(page, 'Bramble & Bean');
      await page.getByTestId('OffersPurchaseTooltip').tap();
      for (const key of '2500') await press(page, key);
    },
  ],
])('steady taps on "%s" do not press "%s"', async (first, second, phone, open) => {
  const { page, server } = await openApp({ ...phone, events: 2, signedInAs: phones.verified });
  const balances = () => server.ledger.balancesOf(server.accounts.ofPhone(phones.verified));
  const before = balances();
  await open(page);
  await press(page, first);
  const box = await settledBox(button(page, second));
  await page.getByTestId('backdrop').tap({ position: { x: 10, y: 10 } });
  await tapOn(button(page, first), STEADY, box);
  await button(page, second).tap({ trial: true });
  expect(balances()).toEqual(before);
});

test('steady taps on "Continue" spend no XP that were chosen before going back', async () => {
  const { page, server } = await openApp({ events: 2, signedInAs: phones.verified });
  const xp = () => server.ledger.balancesOf(server.accounts.ofPhone(phones.verified)).xp;
  const before = xp();
  await page.getByTestId('tab.COINS').tap();
  await page.getByRole('button', { name: /\$19\.99/ }).tap();
  await press(page, 'Continue');
  await page.getByRole('radio', { name: /^Use My Experience Points/ }).tap();
  await press(page, 'Back');
  await tapOn(button(page, 'Continue'), STEADY);
  expect(xp()).toBe(before);
  await press(page, 'Purchase Now');
  await page.getByTestId('SuccessPurchaseModal').waitFor();
});

test("steady taps on Submit press nothing on the bank's page that opens", async () => {
  const size = { width: 320, height: 568 };
  const { page, server } = await openApp({ size, events: 2, signedInAs: phones.veteran });
  await page.getByTestId('tab.COINS').tap();
  await press(page, '10,000 Quarn Coins, $9.99');
  await press(page, 'Continue to Purchase');
  await press(page, 'Instant Bank Transfer');
  await page.getByRole('radio', { name: 'Harbor Credit Union' }).tap();
  await tapOn(button(page, 'Submit'), STEADY);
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
  await tapOn(button(page, 'Confirm'), STEADY);
  await page.getByTestId('ErrorModal').getByText('No Answer').waitFor();
  await press(page, 'OK');
  await page.getByTestId('ErrorModal').waitFor({ state: 'detached' });
});

test('clicks without a pause lead from the first start to a placed pick', async () => {
  const app = await openApp({ unseen: 'everything', location: 'unasked' });
  const { page, server } = app;
  const click = (name: string) => button(page, name).click();
  await click('Continue');
  await click('GET STARTED');
  await click('Continue');
  await click('Got it');
  await click('Sign In');
  await page.getByRole('textbox', { name: 'Phone Number' }).fill(phones.player);
  await click('Send Code');
  await typeCode(app, phones.player);
  await page.getByTestId('channel.101').click();
  await page.getByTestId('SportsBookScreen.EventsList.listItem.1.CardSingleProposal.0').click();
  await click('+ 1,000');
  await click('SUBMIT');
  await page.getByRole('heading', { name: 'Pick Submitted' }).waitFor();
  expect(server.book.picks).toHaveLength(1);
});
