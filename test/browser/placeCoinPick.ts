import type { Page } from 'playwright-core';

import { press } from './signInSteps';

/** Places a straight pick from the Sports tab. The account must be rich enough to be offered "+ 10,000". */
export async function placeCoinPick(page: Page) {
  await page.getByTestId('channel.101').tap();
  await page.getByTestId('SportsBookScreen.EventsList.listItem.1.CardSingleProposal.0').tap();
  await press(page, '+ 10,000');
  await press(page, 'SUBMIT');
  await page.getByRole('heading', { name: 'Pick Submitted' }).waitFor();
  await press(page, 'Close');
}
