import type { Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import type { RunningApp } from './openApp';
import { dismiss, field, press, signInByPhone } from './signInSteps';
import { REVIEW_MILLIS } from '../../local_server/accounts/IdentityChecks';
import { PASSWORD, phones } from '../../local_server/accounts/people';
import { CONTROL_PATH } from '../../local_server/control/controlPage';

const openApp = appForEachTest();

/** Includes screens that are covered by others. */
const openScreens = (page: Page) =>
  page
    .getByTestId(/^(SignIn|Forgot|Verify).*Screen$/)
    .evaluateAll((screens) => screens.map((screen) => screen.getAttribute('data-testid')));

async function startPick({ page }: RunningApp) {
  await page.getByRole('tab').and(page.getByTestId('channel.101')).tap();
  await page
    .getByTestId(/CardSingleProposal\.\d$/)
    .filter({ hasText: /\d{3}/ })
    .first()
    .tap();
  await press(page, '+ 1,000');
  await press(page, 'SUBMIT');
  await press(page, "Let's start");
}

async function finishPick({ page, server }: RunningApp) {
  expect(server.book.picks).toEqual([]);
  await press(page, 'OK');
  await press(page, 'SUBMIT');
  await page.getByRole('heading', { name: 'Pick Submitted' }).waitFor();
  expect([server.book.picks.length, await openScreens(page)]).toEqual([1, []]);
}

test('a forgotten password is reset by the mailed link; the sign-in with it ends with the texted code', async () => {
  const app = await openApp({ events: 8 });
  const { page, server } = app;
  const account = server.accounts.ofPhone(phones.player);
  account.needsSecondFactor = true;
  await press(page, 'Sign In');
  await press(page, 'Continue with Email');
  await page.getByRole('link', { name: 'Forgot Password?' }).tap();
  await press(page, 'Submit');
  await page.getByTestId('ForgotPasswordScreen').getByText('This field is required.').waitFor();
  await field(page, 'Email').last().fill(` ${account.email} `);
  await page.keyboard.press('Enter');
  await press(page, 'OK');

  const control = await page.context().newPage();
  await control.goto(server.origin + CONTROL_PATH);
  const [mailedPage] = await Promise.all([
    page.context().waitForEvent('page'),
    control.getByRole('link', { name: 'Reset your password' }).tap(),
  ]);
  await field(mailedPage, 'New password').fill('Another-456');
  await press(mailedPage, 'Save');
  await mailedPage.getByText('Your password is changed').waitFor();
  await page.bringToFront();

  await press(page, 'Back');
  await field(page, 'Email').fill(account.email);
  await field(page, 'Password').fill(PASSWORD);
  await press(page, 'Sign In');
  await dismiss(page, 'Please verify your password and try again.');
  await field(page, 'Password').fill(' Another-456 ');
  await page.keyboard.press('Enter');
  await dismiss(page, 'Please confirm this sign-in with your phone number.');
  await page.getByText('Enter your phone number to receive sign in code.').waitFor();
  await signInByPhone(app, phones.player);
  await page.getByText('104,350 Quarn Coins').first().waitFor({ state: 'attached' });
  expect(await openScreens(page)).toEqual([]);
});

test('a pick that needs personal details is placed after the form', async () => {
  const app = await openApp({ events: 20, signedInAs: phones.needsDetailsForm });
  const { page, server, errors } = app;
  const saves: unknown[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes('"personal_data"')) saves.push(request.postDataJSON().operation.personal_data);
  });
  await startPick(app);
  await press(page, 'Save');
  await page.getByRole('button', { name: 'This field is required.' }).nth(6).waitFor();

  await field(page, 'First Name').fill('Dana ');
  await field(page, 'Last Name').fill("O'Neil");
  await field(page, 'State').tap();
  await press(page, 'New Jersey');
  await press(page, 'Date of Birth');
  await field(page, 'Date').fill('1994-04-17');
  await page.getByTestId('backdrop').tap({ position: { x: 195, y: 100 } });
  await field(page, 'Date').waitFor({ state: 'detached' });
  await field(page, 'Address').fill('12 Elm Street');
  await field(page, 'City').fill('Newark');
  await field(page, 'Zipcode').pressSequentially('07a1029');

  server.faults.add({ kind: 'error', code: 30065, message: 'Please try again.', on: '"personal_data"' });
  await press(page, 'Save');
  await dismiss(page, 'Please try again.');
  server.faults.add({ kind: 'delay', millis: 1000, on: '"personal_data"' });
  await field(page, 'Zipcode').press('Enter');
  await field(page, 'Zipcode').press('Enter');
  await page.getByText('Personal Details are Verified').waitFor();
  await finishPick(app);

  const info = {
    first_name: 'Dana',
    last_name: "O'Neil",
    country_state: 'New Jersey',
    country_code: 'USA',
    date_of_birth: '1994-04-17',
    address_2: '',
    address_1: '12 Elm Street',
    city: 'Newark',
    zip_code: '07102',
  };
  const body = { mode: 1072, info, is_locally_verified_with_persona: null, avatar_id: null };
  expect([saves, errors]).toEqual([[body, body], []]);
});

test('a pick that needs personal details is placed after the vendor’s page and the waiting page', async () => {
  const app = await openApp({ events: 20, signedInAs: phones.needsVendorPage, platform: 'android' });
  const { page, server, errors } = app;
  await startPick(app);
  await page.frameLocator('iframe[title=page]').getByRole('button', { name: 'Pass' }).tap();
  await page.getByText("We're Verifying Your Account!").waitFor();
  expect(await openScreens(page)).toEqual(['VerifyIdentityPendingScreen']);

  server.advance(REVIEW_MILLIS);
  await page.getByText('Your account is now verified!').waitFor();
  await finishPick(app);
  expect(errors).toEqual([]);
});
