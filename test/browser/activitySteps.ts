import type { Page } from 'playwright-core';

import type { LocalServer } from '../../local_server/LocalServer';
import { postsOfArena } from '../../local_server/social/feed';

export const feedOf = (page: Page) => page.getByTestId('ActivityFeed.List');
export const cardOf = (page: Page, pickKey: string) => feedOf(page).getByTestId(`pickCard.${pickKey}`);

/** The keys of an arena's picks as the server would list them for this user, newest first. */
export function pickKeysOf({ community, accounts }: LocalServer, phone: string, arenaCode: string) {
  const me = community.memberOf(accounts.ofPhone(phone));
  return postsOfArena(arenaCode, { community, me }).map(({ key }) => key);
}

export async function openArena(page: Page, name: string) {
  await page.getByTestId('tab.ACTIVITY').tap();
  await page.getByRole('tab', { name, exact: true }).tap();
  await feedOf(page).waitFor();
}

/** The keys of the mounted cards from top to bottom. A recycling list keeps them in another order. */
export const mountedPicks = (page: Page) =>
  feedOf(page)
    .getByTestId(/^pickCard\./)
    .evaluateAll((cards) =>
      cards
        .sort((one, other) => one.getBoundingClientRect().top - other.getBoundingClientRect().top)
        .map(({ dataset }) => dataset.testid?.replace('pickCard.', '') ?? ''),
    );

/** A recycled card gets its content before its position, so the order counts only once it has stopped changing. */
async function settledPicks(page: Page, previous?: readonly string[]): Promise<readonly string[]> {
  const keys = await mountedPicks(page);
  if (keys.join() === previous?.join()) return keys;
  await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
  return settledPicks(page, keys);
}

/** Scrolls down, through as many pages as it takes, until this card is mounted. Returns the keys that passed. */
export async function scrollToPick(page: Page, pickKey: string) {
  const passed = new Set<string>();
  const deadline = Date.now() + 100_000;
  while (Date.now() < deadline) {
    for (const key of await settledPicks(page)) passed.add(key);
    if (passed.has(pickKey)) return [...passed];
    await feedOf(page).evaluate((list) => void (list.scrollTop += list.clientHeight));
    await page.waitForTimeout(100);
  }
  throw new Error(`The feed does not reach ${pickKey}`);
}
