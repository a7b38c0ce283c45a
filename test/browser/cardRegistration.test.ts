import { appForEachTest } from './appForEachTest';
import { openMenuRow } from './settingsSteps';
import { dismiss, field, press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

test('the registration of a debit card is cancelled, and then completed, which books the redemption', async () => {
  const { page, server, errors } = await openApp({ events: 2, signedInAs: phones.verified });
  const account = server.accounts.ofPhone(phones.verified);
  const before = server.ledger.balancesOf(account);
  async function register(outcome: string, message: string) {
    await openMenuRow(page, 'Redeem Quarn Cash');
    await page.getByTestId('method.fiservCard').tap();
    await field(page, 'Enter amount').fill('60');
    await page.getByRole('radio', { name: 'Register a new debit card' }).tap();
    await press(page, 'Next');
    await press(page, 'Proceed');
    await page.frameLocator('iframe[title=page]').getByRole('button', { name: outcome }).tap();
    await dismiss(page, message);
    await page.getByTestId('MakeWithdrawScreen').waitFor({ state: 'detached' });
  }

  await register('Cancel', 'Cancelled by user');
  expect([server.ledger.balancesOf(account), account.paymentTokens]).toEqual([before, []]);

  await register('Register', 'Your prize redemption request was submitted successfully');
  expect(account.paymentTokens).toMatchObject([{ instrument_type: 8252 }]);
  expect(server.redemptions.booked).toMatchObject([{ order: { payment_method: 7308, amount_in_cents: 6000 } }]);

  await openMenuRow(page, 'Redeem Quarn Cash');
  await page.getByText('You have a pending prize redemption for $60.00').waitFor();
  expect(errors).toEqual([]);
});
