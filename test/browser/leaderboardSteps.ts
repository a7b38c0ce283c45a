/*
 * Steps shared by leaderboard tests. Opening waits for a first row, and scrolling sets the offset
 * at once, without a gesture.
 */
import type { Locator, Page } from 'playwright-core';

export const standingsOf = (page: Page) => page.getByTestId('StandingsList');

export async function openLeaderboards(page: Page) {
  await page.getByRole('tab', { name: 'Leaderboards' }).tap();
  await page
    .getByTestId(/^standing\./)
    .first()
    .waitFor();
}

export const scrollTo = (list: Locator, offset: number) =>
  list.evaluate((view, top) => void (view.scrollTop = top), offset);
