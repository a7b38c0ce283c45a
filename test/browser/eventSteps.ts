import type { Page } from 'playwright-core';

import type { Game } from '../../local_server/sport/Game';

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last().tap();

/** Taps the card of a game that is near the top of its league, which must be on the channel bar. */
export async function openGame(page: Page, game: Game) {
  await page.getByTestId(`channel.${game.listing.channel}`).tap();
  const cards = page.getByRole('link').filter({ hasText: game.home.name });
  await cards.first().getByText(game.home.name).first().tap();
  await page.getByTestId('MoreMarketsScreen').waitFor();
}

/** Picks another game of the league in the header's drop-down. */
export async function switchGame(page: Page, game: Game) {
  await page.getByTestId('MoreMarketsHeader.toggle').tap();
  const row = page.getByTestId(`game.${game.key}`);
  await row.tap();
  await row.waitFor({ state: 'detached' });
}
