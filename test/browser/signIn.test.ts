import type { Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import {
  acceptTerms,
  askForCode,
  backAtHome,
  completeProfile,
  dismiss,
  field,
  press,
  signInByPhone,
  signUpAsNewUser,
  typeCode,
} from './signInSteps';
import { phones } from '../../local_server/accounts/people';
import { CODE_SECONDS } from '../../local_server/accounts/PhoneCodes';

const openApp = appForEachTest();

const ACCOUNT_LOAD = /sports_book_check.*"code":50\b/;
const balanceShown = (page: Page, balance: string) => page.getByText(balance).first().waitFor({ state: 'attached' });
const waitShown = (page: Page, time: string) => page.getByText(`I didn’t receive a code (${time}`).waitFor();

/** Includes screens that are covered by others. */
const countSignInScreens = (page: Page) => page.getByTestId(/^(Splash|SignUp|Verify|Complete|Terms).*Screen$/).count();

test('a new user signs up and returns to the screen where they started', async () => {
  const app = await openApp({ events: 8 });
  const { page, server, errors } = app;
  let accountLoads = 0;
  page.on('request', (request) => ACCOUNT_LOAD.test(`${request.url()} ${request.postData()}`) && accountLoads++);
  await page.getByTestId('tab.COINS').tap();
  await press(page, 'Sign Up');

  const account = await signUpAsNewUser(app, '+1 (212) 555-0100');

  expect(await page.getByTestId('tab.COINS').getAttribute('aria-selected')).toBe('true');
  expect(await countSignInScreens(page)).toBe(0);
  expect(server.codes.texts.map(({ phone }) => phone)).toEqual(['+12125550100']);
  expect(account).toMatchObject({ username: 'casey_rivers', hasAcceptedTerms: true });
  expect(account.id).toBeLessThan(server.config.min_user_profile_id_which_requires_kyc_before_place_pick);
  // Two loads after the code, one after the profile, and one for the terms page, which reports completion twice.
  expect(accountLoads).toBe(4);
  // The server answers "code sent" with a 400.
  expect(errors.filter((error) => !error.includes('status of 400'))).toEqual([]);

  await page.reload();
  await balanceShown(page, '10,000 Quarn Coins');
});

test('a lost connection at each sign-up step is reported, and the next press resumes', async () => {
  const app = await openApp({ events: 8 });
  const { page, server } = app;
  const told = () => dismiss(page, 'Please check your network settings');
  await press(page, 'Sign In');

  server.faults.add({ kind: 'lostReply', on: 'grant_type=password' });
  await askForCode(app, phones.stranger);
  await told();
  await press(page, 'Send Code');

  // The code has already been used by then.
  server.faults.add({ kind: 'lostRequest', on: ACCOUNT_LOAD, times: 2 });
  await typeCode(app, phones.stranger);
  await told();
  await press(page, 'Continue');
  await told();
  await press(page, 'Continue');

  server.faults.add({ kind: 'lostReply', on: 'complete_profile_data' });
  server.faults.add({ kind: 'lostRequest', on: 'Initiate_TOU_Session' });
  await completeProfile(app, 'casey_rivers');
  await told();
  // A late username check would now report the name as taken, by this same account.
  await page.waitForTimeout(1500);
  await press(page, 'Continue');
  server.faults.add({ kind: 'httpStatus', status: 504, on: 'GET /u/tou_session/' });
  await press(page, 'Refresh');
  await page.frameLocator('iframe').getByText('Something went wrong.').waitFor();
  await press(page, 'Refresh');

  server.faults.add({ kind: 'lostRequest', on: ACCOUNT_LOAD });
  await acceptTerms(app);
  await told();
  await press(page, 'Refresh');

  await backAtHome(app);
  await balanceShown(page, '10,000 Quarn Coins');
  expect([server.codes.texts.length, await countSignInScreens(page)]).toEqual([1, 0]);
});

test('the resend countdown survives leaving the screen; a new code works after a wrong or expired one', async () => {
  const app = await openApp({ events: 8 });
  const { page, server } = app;
  await press(page, 'Sign In');
  await field(page, 'Phone Number').fill(phones.player);
  await page.keyboard.press('Enter');
  await waitShown(page, '01:');
  await page.getByText(`Your Quarn code is ${server.codes.lastOf(phones.player)}`).waitFor();
  await field(page, 'Code').fill('123');
  await field(page, 'Code').tap({ position: { x: 20, y: 20 } });
  await page.keyboard.type('456');
  expect(await field(page, 'Code').inputValue()).toBe('456');
  await field(page, 'Code').fill('000000');
  await press(page, 'Continue');
  await dismiss(page, 'wrong or has expired');

  await press(page, 'Back');
  server.advance((CODE_SECONDS - 5) * 1000);
  await press(page, 'Sign In');
  await askForCode(app, phones.player);
  await page.getByRole('button', { name: 'Send New Code' }).waitFor();
  expect(server.codes.texts).toHaveLength(1);
  server.advance(5000);
  await typeCode(app, phones.player);
  await dismiss(page, 'wrong or has expired');

  await press(page, 'Send New Code');
  await waitShown(page, '01:');
  await typeCode(app, phones.player);
  await backAtHome(app);
  await balanceShown(page, '104,350 Quarn Coins');
});

test('a sign-up by e-mail reports a taken name, then completes the phone and terms steps', async () => {
  const app = await openApp({ events: 8 });
  const { page, server } = app;
  // Fails the background check, so that only the final check can report the name as taken.
  server.faults.add({ kind: 'lostRequest', on: '"is_background_check":true', times: Infinity });
  await press(page, 'Sign Up');
  await press(page, 'Continue with Email');
  await field(page, 'Email').fill('robin@example.com');
  await field(page, 'Password').fill('Example-123');
  await field(page, 'Username').fill('jordan_picks');
  await field(page, 'Date of Birth').fill('04171994');
  await page.getByRole('checkbox').tap({ position: { x: 10, y: 10 } });
  await press(page, 'Create Account');
  await page.getByText('Username already exists').waitFor();

  await field(page, 'Username').fill('robin');
  server.faults.add({ kind: 'lostRequest', on: 'validate_register_data' });
  await press(page, 'Create Account');
  await dismiss(page, 'Please check your network settings');
  await press(page, 'Create Account');

  const coins = page.getByTestId('SignUpPromoInfo').locator('img');
  await coins.waitFor();
  await page.setViewportSize({ width: 390, height: 520 }); // what an open keyboard leaves
  await coins.waitFor({ state: 'detached' });

  // The first press creates the account, and the second signs in to it.
  server.faults.add({ kind: 'lostReply', on: 'signup_data' });
  await press(page, "Let's Play!");
  await dismiss(page, 'Please check your network settings');
  server.faults.add({ kind: 'lostRequest', on: ACCOUNT_LOAD });
  await press(page, "Let's Play!");
  await dismiss(page, 'Please check your network settings');
  await press(page, "Let's Play!");

  await askForCode(app, phones.stranger);
  server.faults.add({ kind: 'lostReply', on: 'verification_code' });
  await typeCode(app, phones.stranger);
  await dismiss(page, 'Please check your network settings');
  await press(page, 'Continue');
  await page.getByTestId('SuccessOverlay').getByRole('button').tap();
  await acceptTerms(app);
  await backAtHome(app);
  expect(server.accounts.ofPhone(phones.stranger)).toMatchObject({ username: 'robin', email: 'robin@example.com' });
});

test('a refused form closes the keyboard, scrolls to its first invalid field and announces all errors', async () => {
  const app = await openApp({ events: 2, size: { width: 320, height: 568 } });
  const { page } = app;
  const isInView = async (message: string) => {
    const [error, button] = await Promise.all(
      [page.getByText(message), page.getByRole('button', { name: 'Continue' })].map((it) => it.boundingBox()),
    );
    return error!.y > 100 && error!.y + error!.height <= button!.y;
  };
  await press(page, 'Sign In');
  await askForCode(app, phones.stranger);
  await typeCode(app, phones.stranger);

  await field(page, 'Username').fill('casey_rivers');
  await field(page, 'Date of Birth').fill('04171994');
  await press(page, 'Continue');
  await eventually(async () => expect(await isInView('All terms need to be accepted.')).toBe(true));

  await field(page, 'Username').fill('');
  await field(page, 'Date of Birth').fill('04172024');
  await field(page, 'Date of Birth').press('Tab');
  await page.getByRole('link', { name: 'Enter' }).tap();
  await field(page, 'Referrer Code (Optional)').press('Enter');
  const texts = [
    'Username: This field is required.',
    'Date of Birth: You must be at least 18 years of age in order to proceed.',
    'All terms need to be accepted.',
  ];
  await page.getByRole('status').getByText(texts.join(' ')).waitFor({ state: 'attached' });
  await eventually(async () => expect(await isInView('This field is required.')).toBe(true));
  expect(await page.locator(':focus').count()).toBe(0);
});

test('a second factor leads to the phone code', async () => {
  const app = await openApp({ events: 8 });
  const { page, server } = app;
  page.on('dialog', (chooser) => chooser.accept('casey_cash@example.com'));
  server.faults.add({ kind: 'error', code: 30079, message: 'Confirm by phone.', on: 'convert_token' });
  await press(page, 'Sign Up');
  await press(page, 'Continue with Apple');
  await dismiss(page, 'Confirm by phone.');
  await page.getByText('Enter your phone number to receive sign in code.').waitFor();
  await signInByPhone(app, phones.verified);
  await balanceShown(page, '250,000 Quarn Coins');
});

test('a player who signs in with Google leaves no sign-in screen on the stack', async () => {
  const app = await openApp({ events: 8, platform: 'android' });
  const { page } = app;
  page.on('dialog', (chooser) => chooser.accept('jordan_picks@example.com'));
  await press(page, 'Sign In');
  await page.getByRole('link', { name: 'Sign Up Now' }).tap();
  await press(page, 'Continue with Google');
  await backAtHome(app);
  await balanceShown(page, '104,350 Quarn Coins');
  expect(await countSignInScreens(page)).toBe(0);
});

test('a log-out at the phone step leaves neither the account nor the chosen channel to the next user', async () => {
  const app = await openApp({ events: 20 });
  const { page } = app;
  page.on('dialog', (chooser) => chooser.accept('pat_nophone@example.com'));
  const channel = page.getByRole('tab').and(page.getByTestId('channel.101'));
  await channel.tap();
  await channel.and(page.getByRole('tab', { selected: true })).waitFor();
  await press(page, 'Sign In');
  await press(page, 'Continue with Google');
  await press(page, 'Log Out');

  await press(page, 'Sign In');
  await signInByPhone(app, phones.player);
  await balanceShown(page, '104,350 Quarn Coins');
  expect([await channel.getAttribute('aria-selected'), await countSignInScreens(page)]).toEqual(['false', 0]);
});
