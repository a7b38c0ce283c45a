import type { Page } from 'playwright-core';

import { press } from './signInSteps';

export async function openMenuRow(page: Page, label: string) {
  await page.getByTestId('tab.PROFILE').tap();
  await press(page, 'Menu');
  await press(page, label);
}
