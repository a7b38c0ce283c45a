import type { Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { openTab } from './eventSteps';
import { eventually } from './eventually';
import { openMenuRow } from './settingsSteps';
import { backAtHome, dismiss, field, press, signInByPhone } from './signInSteps';
import { PASSWORD, phones } from '../../local_server/accounts/people';
import { CONTROL_PATH } from '../../local_server/control/controlPage';

const openApp = appForEachTest();

async function logOut(page: Page) {
  await openMenuRow(page, 'Log Out');
  await press(page, 'Yes');
  await page.getByRole('button', { name: 'Sign In', exact: true }).waitFor();
}

test('after a password change and a log-out, the next player finds nothing of the first', async () => {
  const app = await openApp({ events: 20, signedInAs: phones.veteran });
  const { page, server } = app;
  const first = server.accounts.ofPhone(phones.veteran);
  const sent: { readonly text: string; readonly token?: string }[] = [];
  page.on('request', (request) =>
    sent.push({ text: `${request.url()} ${request.postData()}`, token: request.headers().authorization }),
  );
  const coins = server.ledger.balancesOf(first).coins.toLocaleString('en-US');
  const chats = page.getByTestId(/^ChannelItem\./);
  const wallet = page.getByTestId('Wallet');
  const countTraces = () =>
    Promise.all(
      [
        page.getByText(first.username),
        page.getByText(coins),
        chats,
        wallet.getByText('Bramble & Bean'),
        page.getByTestId('ticketMinimized.count').filter({ hasText: '1' }),
      ].map((trace) => trace.count()),
    );

  await page.getByTestId('channel.101').tap();
  await page.getByTestId('SportsBookScreen.EventsList.listItem.1.CardSingleProposal.0').tap();
  await press(page, 'Minimize ticket');
  await page.getByTestId('tab.PROFILE').tap();
  await openTab(page, 'Chat');
  await chats.first().waitFor();
  await openTab(page, 'Wallet');
  await eventually(async () => expect(await countTraces()).not.toContain(0));

  await openMenuRow(page, 'Settings');
  await press(page, 'Change Password');
  await field(page, 'Current Password').fill(PASSWORD);
  await field(page, 'New Password').fill('Another-456');
  await field(page, 'Confirm New Password').fill('Another-456');
  await page.keyboard.press('Enter');
  await dismiss(page, 'Your password has been successfully changed.');
  await page.getByTestId('ChangePasswordScreen').waitFor({ state: 'detached' });
  await press(page, 'Back');
  await logOut(page);

  const firstTokens = sent.splice(0).flatMap(({ token }) => token ?? []);
  await press(page, 'Sign In');
  await signInByPhone(app, phones.player);
  await page.getByTestId('tab.PROFILE').tap();
  await page.getByText('jordan_picks').first().waitFor();
  await openTab(page, 'Chat');
  await page.getByTestId('MyChatChannelsList').waitFor();
  await openTab(page, 'Wallet');
  await wallet.getByText('104,350').first().waitFor();
  await wallet.getByTestId('RegularLoadingContainer.LoadingLayout').waitFor({ state: 'detached' });
  expect(await countTraces()).toEqual([0, 0, 0, 0, 0]);
  const firstNames = new RegExp(`${first.username}|user_profile__${first.id}\\b`);
  expect(firstTokens).not.toEqual([]);
  expect(sent.filter(({ token = '' }) => firstTokens.includes(token))).toEqual([]);
  // Until somebody signs in, an uploaded log names the last account, marked as no longer authorized.
  expect(sent.filter(({ text }) => firstNames.test(text) && !text.includes('authorized: empty'))).toEqual([]);
  const stored = await page.evaluate('JSON.stringify([localStorage, sessionStorage])');
  expect(`${stored} ${server.uploadedLogs}`).not.toMatch(new RegExp(`${PASSWORD}|Another-456`));

  await logOut(page);
  await press(page, 'Sign In');
  await press(page, 'Continue with Email');
  await field(page, 'Email').fill(first.email);
  await field(page, 'Password').fill(PASSWORD);
  await press(page, 'Sign In');
  await dismiss(page, 'Please verify your password and try again.');
  await field(page, 'Password').fill('Another-456');
  await press(page, 'Sign In');
  await backAtHome(app);
  await page.getByText(`${coins} Quarn Coins`).first().waitFor({ state: 'attached' });
});

test("the next player sees neither the first one's pods nor the saved accounts", async () => {
  const app = await openApp({ events: 2, signedInAs: phones.veteran });
  const { page, server } = app;
  const ids = server.ledger.podsOf(server.accounts.ofPhone(phones.veteran)).map(({ id }) => id);
  async function countTraces() {
    const currencySwitch = page.getByTestId('HomeTopTabs.CurrencySwitch');
    if (!(await currencySwitch.isChecked())) await currencySwitch.tap();
    await openTab(page, 'Prize Play-Through');
    await page
      .getByTestId(/^pod\./)
      .first()
      .waitFor();
    const pods = await page.getByTestId(new RegExp(`^pod\\.(${ids.join('|')})$`)).count();

    await openMenuRow(page, 'Redeem Quarn Cash');
    await page.getByTestId('method.mazooma').tap();
    await page.getByRole('radio', { name: 'Register a new bank account' }).waitFor();
    const accounts = await page.getByRole('radio', { name: '****' }).count();
    await press(page, 'Back');
    return [pods, accounts];
  }

  expect(await countTraces()).not.toContain(0);
  await logOut(page);
  await press(page, 'Sign In');
  await signInByPhone(app, phones.verified);
  expect(await countTraces()).toEqual([0, 0]);
});

test('a support message with a nested subject and a pick ID reaches the mailbox', async () => {
  const { page, server, errors } = await openApp({ events: 8, signedInAs: phones.player, platform: 'android' });
  await openMenuRow(page, 'Contact Us');
  for (const [level, name] of ['Picks', 'Settlement', 'Wrong result'].entries()) {
    await page.getByRole('combobox', { name: 'Subject' }).nth(level).tap();
    await press(page, name);
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
  await field(page, 'Pick ID').pressSequentially('12a3');
  await field(page, 'Message').fill('My pick <b>won</b>, I think.');
  await press(page, 'Submit');
  await dismiss(page, 'An email has been sent to Quarn support.');
  await page.getByRole('heading', { name: 'My Account' }).waitFor();
  expect([await page.getByTestId('DrawerMenuScreen').count(), errors]).toEqual([0, []]);

  await page.goto(server.origin + CONTROL_PATH);
  expect(await page.getByRole('listitem').innerText()).toMatch(
    /^From jordan_picks@example.com to support: Picks \/ Settlement \/ Wrong result \/ PickID: 123\nMy pick <b>won<\/b>, I think\.\s+={14}\s+username: jordan_picks/,
  );
});

test('an address changed from Settings is verified by its link, and OK returns to Settings', async () => {
  const { page, server, errors } = await openApp({ events: 8, signedInAs: phones.player });
  await openMenuRow(page, 'Settings');
  await press(page, 'Verify / Change Email');
  await press(page, 'Change Email');
  await field(page, 'Email').fill('jordan@new.example.com');
  await press(page, 'Submit');
  await press(page, 'OK');
  await server.handle({ method: 'GET', url: server.mailbox.mails.at(-1)!.link });
  await page.getByTestId('SuccessOverlay').getByRole('button', { name: 'OK' }).tap();

  await page.getByRole('heading', { name: 'Settings', exact: true }).waitFor();
  expect(server.accounts.ofPhone(phones.player)).toMatchObject({
    email: 'jordan@new.example.com',
    isEmailVerified: true,
  });
  await press(page, 'Back');
  await page.getByRole('heading', { name: 'My Account' }).waitFor();
  expect(errors).toEqual([]);
});
