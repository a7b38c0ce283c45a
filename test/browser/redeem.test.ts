import type { Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import type { RunningApp } from './openApp';
import { openMenuRow } from './settingsSteps';
import { dismiss, field, press } from './signInSteps';
import { REVIEW_MILLIS } from '../../local_server/accounts/IdentityChecks';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

const SUBMITTED = 'Your prize redemption request was submitted successfully';

/** Goes from the identity vendor's page to the redemption form. */
async function passIdentityCheck({ page, server }: RunningApp) {
  await page.frameLocator('iframe[title=page]').getByRole('button', { name: 'Pass' }).tap();
  await page.getByText("We're Verifying Your Account!").waitFor();
  server.advance(REVIEW_MILLIS);
  await page.getByText('Your account is now verified!').waitFor();
  await press(page, 'OK');
}

async function requestBankTransfer(page: Page, dollars: string) {
  await page.getByTestId('method.bankWire').tap();
  await field(page, 'Enter amount').fill(dollars);
  await field(page, 'Routing Number').fill('990104417');
  await field(page, 'Account Number').fill('4471992036');
  await field(page, 'Account Type').tap();
  await press(page, 'Checking');
  await press(page, 'Submit');
  await press(page, 'Proceed');
}

test('an unverified player verifies e-mail and ID, redeems by bank transfer, and cancels from the Wallet', async () => {
  const app = await openApp({
    events: 2,
    signedInAs: phones.needsDetailsForm,
    arrange: ({ ledger, accounts }) => ledger.post(accounts.ofPhone(phones.needsDetailsForm), { redeemableCash: 9000 }),
  });
  const { page, server, errors } = app;
  const balances = () => server.ledger.balancesOf(server.accounts.ofPhone(phones.needsDetailsForm));

  await openMenuRow(page, 'Redeem Quarn Cash');
  await press(page, "Let's start");
  await press(page, 'Verify Your Email');
  await press(page, 'Submit');
  await press(page, 'OK');
  await page.request.get(server.mailbox.mails.at(-1)!.link);
  await page.getByText(/Email\s+Verified/).waitFor();
  await press(page, 'OK');
  await press(page, 'Verify Your ID');
  await passIdentityCheck(app);

  await requestBankTransfer(page, '60');
  await dismiss(page, SUBMITTED);
  await page.getByTestId('MakeWithdrawScreen').waitFor({ state: 'detached' });
  expect(balances()).toMatchObject({ redeemableCash: 3000, lockedCash: 6000 });
  expect(await page.evaluate('JSON.stringify(localStorage)')).not.toMatch(/990104417|4471992036/);

  await page.getByRole('tab', { name: 'Wallet' }).tap();
  await page.getByText('Prize Redemption - Pending Review').waitFor();
  // The card's total includes the welcome gift of 1.00.
  const cashCard = page.getByTestId('DebitCard.Quarn Cash');
  await cashCard.getByText('31.00').waitFor();
  await press(page, 'Cancel');
  await press(page, 'Cancel Prize Redemption');
  await press(page, 'Confirm');
  await page.getByText('Prize Redemption - Cancelled').waitFor();
  await cashCard.getByText('91.00').waitFor();
  expect(balances()).toMatchObject({ redeemableCash: 9000, lockedCash: 0 });
  expect(errors).toEqual([]);
});

test('a request that reaches the VIP threshold is sent only after the VIP check', async () => {
  const app = await openApp({ events: 2, signedInAs: phones.nearVip, platform: 'android' });
  const { page, server, errors } = app;
  const { redemptions, accounts, config } = server;
  const cents =
    config.amount_which_requires_level_2_verification - redemptions.paidOutOf(accounts.ofPhone(phones.nearVip));

  await openMenuRow(page, 'Redeem Quarn Cash');
  await requestBankTransfer(page, String(cents / 100));
  await press(page, "Let's Start");
  await passIdentityCheck(app);
  expect(redemptions.booked).toEqual([]);

  await requestBankTransfer(page, String(cents / 100));
  await dismiss(page, SUBMITTED);
  expect(redemptions.booked).toMatchObject([{ order: { payment_method: 7307, amount_in_cents: cents } }]);
  expect(errors).toEqual([]);
});
