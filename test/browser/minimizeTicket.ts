import type { Page } from 'playwright-core';

import { press } from './signInSteps';

/** Waits until the ticket has slid up. Before that, a tap on the header can land on the currency switch below it. */
export async function minimizeTicket(page: Page) {
  await page.getByRole('button', { name: 'MAX', exact: true }).tap({ trial: true });
  await press(page, 'Minimize ticket');
}
