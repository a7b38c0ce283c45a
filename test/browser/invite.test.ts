/*
 * Follows a referral from start to end: a player copies the code from the invite screen, a
 * stranger signs up with it in a second app on the same server, and the player's report then lists
 * the newcomer.
 */
import type { Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { openUserSearch } from './peopleSteps';
import { acceptTerms, askForCode, backAtHome, completeProfile, press, typeCode } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();

/**
 * Returns the clipboard's text once the same row is seen to show it. The page needs the clipboard
 * permissions granted in `prepare`.
 */
async function copy(page: Page, title: string) {
  const row = page.getByTestId(title);
  await row.getByRole('button', { name: 'Copy' }).tap();
  await row.getByRole('button', { name: 'Copied' }).waitFor();
  const copied = await page.evaluate<string>('navigator.clipboard.readText()');
  await row.getByText(copied, { exact: true }).waitFor();
  return copied;
}

test('a stranger who signs up with the copied code joins the report', async () => {
  const { page, server, errors } = await openApp({
    signedInAs: phones.player,
    prepare: (it) => it.context().grantPermissions(['clipboard-read', 'clipboard-write']),
  });
  const screen = page.getByTestId('InviteFriendsScreen');
  await openUserSearch(page);
  await press(page, 'Invite');
  await screen.getByText('Friends', { exact: true }).waitFor();
  expect(await copy(page, 'My Referral Link')).toMatch(/^https:\/\/.+\/invite501$/);
  const code = await copy(page, 'My Referral Code');
  await press(page, 'Back');

  // Sharing the server is what makes the code valid here and lets the first player's report see
  // the sign-up.
  const stranger = await openApp({ server });
  await stranger.page.getByTestId('tab.COINS').tap();
  await press(stranger.page, 'Sign Up');
  await askForCode(stranger, phones.stranger);
  await typeCode(stranger, phones.stranger);
  await stranger.page.getByRole('link', { name: 'Enter', exact: true }).tap();
  await stranger.page.getByRole('textbox', { name: 'Referrer Code' }).fill(code);
  await completeProfile(stranger, 'casey_rivers');
  await acceptTerms(stranger);
  await backAtHome(stranger);

  await press(page, 'Invite');
  await screen.getByTestId('ReferralFriendItem.casey_rivers').waitFor();
  // The label was "Friends" before anyone joined. With one it is singular, and the exact match
  // tells the two apart.
  await screen.getByText('Friend', { exact: true }).waitFor();
  expect(errors).toEqual([]);
});
