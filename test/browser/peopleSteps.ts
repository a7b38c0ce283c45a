import type { Locator, Page } from 'playwright-core';

import { press } from './signInSteps';

export const rowOf = (list: Locator, username: string) => list.getByTestId(`UserItem.${username}`);

export const mountedNames = (list: Locator) =>
  list
    .getByTestId(/^UserItem\./)
    .evaluateAll((rows) => rows.map(({ dataset }) => dataset.testid?.replace('UserItem.', '') ?? ''));

export async function openUserSearch(page: Page) {
  await page.getByTestId('tab.ACTIVITY').tap();
  await press(page, 'Find friends');
  await page.getByText('Suggested Follows').waitFor();
}

/** Scrolls down, through as many pages as it takes, until this row is mounted. Returns the names that passed. */
export async function scrollToUser(list: Locator, username: string) {
  const passed = new Set<string>();
  const deadline = Date.now() + 100_000;
  while (Date.now() < deadline) {
    for (const name of await mountedNames(list)) passed.add(name);
    if (passed.has(username)) return [...passed];
    // Scrolls only as far as rows are mounted, so none is missed on a slow machine.
    await list
      .getByTestId(/^UserItem\./)
      .evaluateAll((rows) => rows.at(-1)?.scrollIntoView({ block: 'end', inline: 'nearest' }));
    await list.page().waitForTimeout(100);
  }
  throw new Error(`The list does not reach ${username}`);
}
