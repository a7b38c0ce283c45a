import type { Page } from 'playwright-core';

import { press } from './signInSteps';
import { DOUBLE_TAP_MILLIS } from '../../src/sports_book/ui/controls/doubleTap';

/** Confirms the review sheet, which ignores a press that could be the rest of a double tap. */
export async function proceed(page: Page) {
  await page.getByRole('button', { name: 'Proceed' }).waitFor();
  await page.waitForTimeout(DOUBLE_TAP_MILLIS);
  await press(page, 'Proceed');
}
