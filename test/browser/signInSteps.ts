import type { Page } from 'playwright-core';

import type { RunningApp } from './openApp';
import { phones } from '../../local_server/accounts/people';

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().tap();

export const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

/** Waits for the error dialog with this message, and closes it. */
export async function dismiss(page: Page, message: string) {
  const dialog = page.getByTestId('ErrorModal');
  await dialog.getByText(message).waitFor();
  await dialog.getByRole('button').tap();
  await dialog.waitFor({ state: 'detached' });
}

/** Goes from the sign-up or phone screen, whichever is open or opening, to the code screen. */
export async function askForCode({ page }: RunningApp, phone: string) {
  const input = page.getByRole('textbox', { name: 'Phone Number' });
  const link = page.getByRole('link', { name: 'Sign In', exact: true });
  await input.or(link).waitFor();
  if (await link.isVisible()) await link.tap();
  await input.fill(phone);
  await press(page, 'Send Code');
}

export async function typeCode({ page, server }: RunningApp, phone: string) {
  const input = page.getByRole('textbox', { name: 'Code' });
  await input.waitFor();
  await input.fill(server.codes.lastOf(phone) ?? '');
  await press(page, 'Continue');
}

export async function completeProfile({ page }: RunningApp, username: string) {
  await page.getByRole('textbox', { name: 'Username' }).fill(username);
  await page.getByRole('textbox', { name: 'Date of Birth' }).fill('04171994');
  await page.getByRole('checkbox').tap({ position: { x: 10, y: 10 } });
  await press(page, 'Continue');
}

export const acceptTerms = ({ page }: RunningApp) =>
  page.frameLocator('iframe').getByRole('button', { name: 'I Accept' }).tap();

/** Waits until no screen covers the tabs, and nothing blocks them. */
export async function backAtHome({ page }: RunningApp) {
  await page.getByTestId('tab.HOME').waitFor();
  await page.getByTestId('LoadingModal.backdrop').waitFor({ state: 'detached' });
}

/** Signs in an existing player, starting from the sign-up or phone screen. */
export async function signInByPhone(app: RunningApp, phone: string) {
  await askForCode(app, phone);
  await typeCode(app, phone);
  await backAtHome(app);
}

/** Signs up a new user, starting from the sign-up or phone screen. Returns the server's new account. */
export async function signUpAsNewUser(app: RunningApp, phone: string = phones.stranger, username = 'casey_rivers') {
  await askForCode(app, phone);
  await typeCode(app, phone);
  await completeProfile(app, username);
  await acceptTerms(app);
  await backAtHome(app);
  return app.server.accounts.ofPhone(phone);
}
