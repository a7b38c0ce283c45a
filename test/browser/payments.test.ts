/*
 * Tests buying coins, once through the phone's store and once by bank transfer. Each purchase is
 * first called off and then paid, and the server's balances are checked along with the screen. In
 * the store test the paid purchase cannot be uploaded until the page has been reloaded, so the
 * credit must come late but still arrive.
 */
import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { dismiss, press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

test.each(['ios', 'android'] as const)(
  'on %s a store purchase whose upload fails is credited after a reload',
  async (platform) => {
    const { page, server } = await openApp({ events: 8, signedInAs: phones.player, platform });
    // Reads the ledger anew at each call, so it gives the balance of that moment.
    const coins = () => server.ledger.balancesOf(server.accounts.ofPhone(phones.player)).coins;
    async function buy(answer: 'accept' | 'dismiss') {
      await press(page, '35,000 Quarn Coins, $9.99');
      const paymentSheet = page.waitForEvent('dialog').then((dialog) => dialog[answer]('pay'));
      // An open dialog holds up the page, and with it the tap that raised it. Tap and answer must
      // therefore run together; awaiting the tap first could hang.
      await Promise.all([paymentSheet, press(page, 'Purchase Now')]);
    }
    await page.getByTestId('tab.COINS').tap();
    await buy('dismiss');
    await dismiss(page, 'In-App Purchase has been canceled by user');

    // Infinity keeps the fault in force until it is cleared, so repeated uploads are lost too.
    server.faults.add({ kind: 'lostRequest', on: 'raw_iap_native_feed', times: Infinity });
    await buy('accept');
    await page.getByTestId('LoadingModal.backdrop').waitFor({ state: 'detached' });
    expect(coins()).toBe(104_350);

    await page.reload();
    // The fault is lifted only once the old page is gone, so the credit can come only from the
    // reloaded one: 104,350 + 35,000 = 139,350.
    server.faults.clear();
    const overlay = page.getByTestId('SuccessPurchaseModal');
    await overlay.getByText('You purchased 35,000').waitFor();
    await overlay.getByText('139,350').waitFor();
    await press(page, 'Done');
    await eventually(() => expect(server.storePurchases.transactions).toMatchObject([{ state: 'finished' }]));
    await page.getByTestId('tab.COINS').tap();
    // Choosing the product again without paying must leave the balance as it is.
    await press(page, '35,000 Quarn Coins, $9.99');
    expect(coins()).toBe(139_350);
  },
);

test('a bank payment is cancelled, and then paid from a saved account after another is deleted', async () => {
  const { page, server, errors, swipe } = await openApp({ events: 8, signedInAs: phones.veteran });
  const account = server.accounts.ofPhone(phones.veteran);
  const before = server.ledger.balancesOf(account);
  const bank = (name: string) => page.getByRole('radio', { name });
  // The bank's page is in an iframe, so its buttons can be found only through a frame locator.
  const answerOnBankPage = (name: string) =>
    page.frameLocator('iframe[title=page]').getByRole('button', { name, exact: true }).tap();
  async function openBankList() {
    await press(page, '10,000 Quarn Coins, $9.99');
    await press(page, 'Continue to Purchase');
    await press(page, 'Instant Bank Transfer');
  }

  await page.getByTestId('tab.COINS').tap();
  await openBankList();
  await bank('Register a new bank account').tap();
  await press(page, 'Next');
  await answerOnBankPage('Cancel');
  await dismiss(page, 'Your payment was processed unsuccessfully.');
  expect(server.ledger.balancesOf(account)).toEqual(before);

  await openBankList();
  await bank('Harbor Credit Union').tap();
  const row = (await bank('First Bank').boundingBox())!;
  // The swipe to the left starts on the First Bank row and brings out its delete button.
  await swipe({ x: 300, y: row.y + 35 }, { x: -150, y: 0 });
  await page.getByTestId('VerifiedBankItem.delete').first().tap();
  await bank('First Bank').waitFor({ state: 'detached' });
  await bank('Harbor Credit Union').tap();
  await press(page, 'Submit');
  await answerOnBankPage('Pay');
  await page.getByTestId('SuccessPurchaseModal').getByText('10.00 FREE Quarn Cash').waitFor();
  await press(page, 'Done');

  await page.getByTestId('CashierScreen').waitFor();
  // The list must hold exactly these two invoices, in the order of the attempts.
  expect(server.shop.invoices).toMatchObject([{ state: 'failed' }, { state: 'paid', paymentToken: 'token_7305' }]);
  const { coins, pendingCash } = server.ledger.balancesOf(account);
  // Differences are compared, so the starting amounts do not matter. The pending 1000 is in cents
  // and matches the 10.00 on the screen.
  expect([coins - before.coins, pendingCash - before.pendingCash, errors]).toEqual([10_000, 1000, []]);
});
