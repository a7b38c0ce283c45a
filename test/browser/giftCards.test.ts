/*
 * Buys gift cards in a browser against the local server, and checks a card that arrives soon, one
 * that arrives late, and a refusal. Every purchase goes from the Profile tab through the brand
 * search to an amount, and then waits until the server has booked the order. After that the tests
 * decide when the outcome comes, by moving the server's clock or by setting the next ending before
 * the order is placed. What the page shows is compared with the server's booked orders and, in the
 * first test, with the player's balance.
 */
import type { Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { openTab } from './eventSteps';
import { eventually } from './eventually';
import type { RunningApp } from './openApp';
import { SMALL_ANDROID } from './openApp';
import { press } from './signInSteps';
import { textFaults } from './textFaults';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

async function searchBrand(page: Page, text: string, brand: string) {
  await page.getByTestId('tab.PROFILE').tap();
  await page.getByRole('tab', { name: /^Rewards/ }).tap();
  await openTab(page, 'Spend');
  await page.getByRole('button', { name: /Purchase Gift Cards/ }).tap();
  // This brand is awaited whichever one is searched for, as the sign that the list of stores has
  // loaded.
  await page.getByRole('button', { name: 'Bramble & Bean' }).waitFor();
  await press(page, 'Search stores, restaurants and more');
  await page.getByTestId('OffersSearchStoreScreen').getByText('Search stores, restaurants and more').waitFor();
  expect(await textFaults(page, 'OffersSearchStoreScreen')).toEqual([]);
  await page.getByRole('searchbox').fill(text);
  await page.getByText(/^\d+ Results/).waitFor();
  await page.getByRole('button', { name: brand }).tap();
}

/**
 * `booked` is the total on the server and not what this tap adds. Once this returns,
 * `server.giftCards.booked[0]` exists, which the tests read without a check.
 */
async function pay({ page, server }: Pick<RunningApp, 'page' | 'server'>, booked = 1) {
  await press(page, 'Pay Now');
  await eventually(async () => expect(server.giftCards.booked).toHaveLength(booked));
}

test('a typed amount buys a card, whose receipt opens again from the Wallet and is never stored or sent', async () => {
  const sent: string[] = [];
  const app = await openApp({
    signedInAs: phones.verified,
    async prepare(page) {
      // Notes the address and body of each request for the search at the end. A request without a
      // body gives null, which becomes an empty string to keep the list searchable.
      page.on('request', (request) => sent.push(request.url(), request.postData() ?? ''));
      await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    },
  });
  const { page, server, errors } = app;
  const xp = () => server.ledger.balancesOf(server.accounts.ofPhone(phones.verified)).xp;
  const before = xp();

  await searchBrand(page, 'bram', 'Bramble & Bean');
  await page.getByTestId('OffersPurchaseTooltip').tap();
  // The amount is typed key by key. 2500 XP shows as $25.00 on the receipt and must be exactly
  // what the balance loses.
  for (const key of '2500') await press(page, key);
  await press(page, 'REVIEW');
  await pay(app);
  server.advance(3000);

  const receipt = page.getByTestId('TransactionReceiptScreen');
  await receipt.getByText('$25.00').waitFor();
  const number = await receipt.getByText(/^\d{4}( \d{4}){3}$/).innerText();
  // The receipt shows four groups of four digits, while the clipboard must hold them without
  // spaces.
  const digits = number.replaceAll(' ', '');
  await receipt.getByRole('button', { name: 'Copy' }).first().tap();
  await receipt.getByRole('button', { name: 'Copied' }).waitFor();
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe(digits);

  await press(page, 'Close');
  await page.getByRole('tab', { name: /^Wallet/ }).tap();
  const row = page.getByTestId(`transaction.${server.giftCards.booked[0]!.update.id}`);
  await row.tap();
  await receipt.getByText(number).waitFor();
  await press(page, 'Close');
  await row.waitFor();

  const stored = await page.evaluate<string>('JSON.stringify([localStorage, sessionStorage, location.href])');
  // Looks for the number with and without its spaces. It runs after the receipt was opened a
  // second time, so both openings are covered. The filter leaves the offending texts, which a
  // failure then prints.
  expect([stored, ...sent].filter((text) => text.includes(number) || text.includes(digits))).toEqual([]);
  expect([before - xp(), await page.getByText('Successful Order').count(), errors]).toEqual([2500, 0, []]);
});

test('a slow order is left at the pending view, and its notice comes later', async () => {
  const app = await openApp({
    ...SMALL_ANDROID,
    signedInAs: phones.verified,
    // Has to be set before the order is placed. The test later advances the clock by the same
    // 30,000, which makes the outcome due.
    arrange: ({ giftCards }) => (giftCards.nextEnding = { after: 30_000 }),
  });
  const { page, server, errors } = app;
  await searchBrand(page, 'pizza', 'Pepper Lane Pizza');
  await page.getByTestId('PurchaseAmountCard.1000').tap();
  await press(page, 'CONFIRM');
  await pay(app);

  const order = server.giftCards.booked[0]!;
  const reference = page.getByText(`Order ID: ${order.id}`);
  const selectedWallet = page.getByRole('tab', { name: /^Wallet/, selected: true });
  // The server's clock is not moved here, so the pending view has to come up in real time, hence
  // the long timeout.
  await reference.waitFor({ timeout: 40_000 });
  await press(page, 'Wallet');
  await selectedWallet.waitFor();
  const pending = page.getByTestId(`order.${order.id}`);
  await pending.getByText('Pending Order...').tap();
  await reference.waitFor();
  await page.keyboard.press('Escape');
  await pending.waitFor();
  await page.getByRole('tab', { name: /^Rewards/ }).tap();

  server.advance(30_000);
  const notice = page.getByRole('heading', { name: 'Successful Order' });
  await notice.waitFor();
  await press(page, 'Wallet');
  await notice.waitFor({ state: 'detached' });
  await selectedWallet.waitFor();
  await page.getByTestId(`transaction.${order.update.id}`).getByText('Pepper Lane Pizza').waitFor();
  expect([await pending.count(), errors]).toEqual([0, []]);
});

test("a refusal that comes with an earlier order's card is shown once the receipt has closed", async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.verified });
  await searchBrand(page, 'pizza', 'Pepper Lane Pizza');
  await page.getByTestId('PurchaseAmountCard.1000').tap();
  await press(page, 'CONFIRM');
  // The route is set after CONFIRM and before Pay Now, so both orders reach the server just ahead
  // of the page's own purchase.
  await page.route('**', (route) => {
    if (route.request().postData()?.includes('purchase_v2_order_data')) {
      // On another phone, the player has just bought one card and ordered a second.
      const order = { slide_brand_uuid: 'bramble-bean', amount_xp: 700 };
      server.giftCards.nextEnding = { after: 0 };
      server.giftCards.place(server.accounts.ofPhone(phones.verified), order);
      server.giftCards.place(server.accounts.ofPhone(phones.verified), order);
    }
    return route.continue();
  });
  // Two orders are booked by the route above, and the page's own, being refused, adds none. The
  // receipt that follows is therefore for 700 XP, $7.00, and not for the 1000 chosen here.
  await pay({ page, server }, 2);

  await page.getByTestId('TransactionReceiptScreen').getByText('$7.00').waitFor();
  await press(page, 'Close');
  await page.getByText(/^Another order is still in progress/).waitFor();
  await press(page, 'Close');
  await page.getByRole('button', { name: /Purchase Gift Cards/ }).waitFor();
  expect(errors).toEqual([]);
});
