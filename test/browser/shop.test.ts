import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { press } from './signInSteps';
import { textFaults } from './textFaults';
import { REVIEW_MILLIS } from '../../local_server/accounts/IdentityChecks';
import { phones } from '../../local_server/accounts/people';
import { controlActions } from '../../local_server/control/controlActions';

const openApp = appForEachTest();

test('an unverified player verifies, then buys a cash bundle with its second bonus by card', async () => {
  const { page, server, errors } = await openApp({ events: 8, signedInAs: phones.needsVendorPage });
  const account = server.accounts.ofPhone(phones.needsVendorPage);
  const before = server.ledger.balancesOf(account);
  const webPage = page.frameLocator('iframe[title=page]');
  await page.getByTestId('tab.COINS').tap();
  await page.getByTestId('CashierHeader.CurrencySwitch').tap();

  await press(page, 'Quarn Cash Sweepstakes Rules');
  const rules = page.getByTestId('TermsAndConditions');
  await eventually(async () => expect((await rules.boundingBox())?.y).toBeLessThan(200));
  await press(page, 'Quarn Cash Sweepstakes Rules');
  await eventually(async () => expect((await rules.boundingBox())?.y).toBeGreaterThan(400));

  await press(page, 'Verify My Account');
  await webPage.getByRole('button', { name: 'Pass' }).tap();
  await page.getByText("We're Verifying Your Account!").waitFor();
  server.advance(REVIEW_MILLIS);
  await page.getByText('Your account is now verified!').waitFor();
  await press(page, 'OK');

  await press(page, '75,000 Quarn Coins, $49.99');
  await page.getByRole('radio', { name: '60.00 Quarn Cash' }).tap();
  await press(page, 'Continue');
  const purchaseButton = page.getByRole('button', { name: 'Continue to Purchase' });
  const [label, price] = await Promise.all(
    ['Continue to Purchase', '$49.99'].map((text) => purchaseButton.getByText(text).boundingBox()),
  );
  expect(price!.x).toBeGreaterThan(label!.x + label!.width);
  await purchaseButton.tap();
  await page.getByText('Credit or Debit Card').tap();
  await webPage.getByRole('button', { name: 'Pay', exact: true }).tap();
  await page.getByTestId('SuccessPurchaseModal').getByText('60.00 FREE Quarn Cash').waitFor();
  await press(page, 'Done');

  const { coins, pendingCash } = server.ledger.balancesOf(account);
  expect([coins - before.coins, pendingCash - before.pendingCash, errors]).toEqual([75_000, 6000, []]);
  await page.getByTestId('CashierHeader').getByRole('switch').waitFor();
  await page
    .getByTestId('CashierHeader')
    .getByLabel(`${(pendingCash / 100).toFixed(2)} Quarn Cash`)
    .waitFor();
});

test('the daily bundle is claimed once, and counted down until it is offered again', async () => {
  const size = { width: 360, height: 640 };
  const { page, server, errors } = await openApp({ events: 8, signedInAs: phones.player, platform: 'android', size });
  const account = server.accounts.ofPhone(phones.player);
  await page.getByTestId('tab.COINS').tap();
  await page.getByTestId('FreeCoinsPlaque').getByText('1,000 Quarn Coins + 0.20 Quarn Cash').waitFor();
  expect(await textFaults(page, 'FreeCoinsPlaque')).toEqual([]);
  await press(page, 'Claim Free');
  await page.getByRole('button', { name: 'Claim Now' }).dblclick();

  await page.getByText('More Daily Bonuses are Available!').waitFor();
  await page.getByText('Claim Your Coins Daily!').or(page.getByText('More Free Coins')).waitFor({ state: 'detached' });
  await page.getByTestId('backdrop').tap({ position: { x: 180, y: 40 } });
  await page.getByTestId('CashierHeader').getByLabel('105,350 Quarn Coins').waitFor();
  const countdown = page.getByTestId('FreeCoinsPlaque').getByRole('timer');
  const first = await countdown.textContent();
  expect(first).toMatch(/^23:5\d:\d\d$/);
  await eventually(async () => expect(await countdown.textContent()).not.toBe(first));

  controlActions.endFreeBundleWait.run(server, { account });
  await page.getByRole('button', { name: 'Claim Free' }).waitFor();
  expect([server.ledger.balancesOf(account).coins, errors]).toEqual([105_350, []]);
});

test("on a short screen, the cash sheet's last page opens at its top", async () => {
  const { page, errors } = await openApp({ events: 8, signedInAs: phones.verified, size: { width: 320, height: 568 } });
  await page.getByTestId('tab.COINS').tap();
  // The price looks like a button of its own.
  await page.getByText('$49.99').tap({ force: true });
  await page.getByRole('radio', { name: '60.00 Quarn Cash' }).tap();
  const sheet = page.getByTestId('sheet');
  const title = sheet.getByText('Quarn Coins Purchase');
  const isTitleInView = async () => (await title.boundingBox())!.y > (await sheet.boundingBox())!.y;
  await page.mouse.move(160, 300);
  await page.mouse.wheel(0, 500);
  await eventually(async () => expect(await isTitleInView()).toBe(false));

  await press(page, 'Continue');
  await eventually(async () => expect(await isTitleInView()).toBe(true));
  expect(errors).toEqual([]);
});
