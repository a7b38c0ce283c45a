import type { Page } from 'playwright-core';

import { openGame, openTab } from './eventSteps';
import { press } from './signInSteps';
import type { Game } from '../../local_server/sport/Game';

export const chatOf = (game: Game) => String(game.listing.id);

export const messageList = (page: Page) => page.getByTestId('ChatMessageList');

export const bubbleWith = (page: Page, text: string) => page.getByTestId(/^Message\./).filter({ hasText: text });

export const chatInput = (page: Page) => page.getByRole('textbox', { name: 'Message' });

/** Goes from the Sports tab to the game's Chat tab. */
export async function openChat(page: Page, game: Game) {
  await openGame(page, game);
  await openTab(page, 'Chat');
}

export async function write(page: Page, text: string) {
  await chatInput(page).fill(text);
  await press(page, 'Send');
}

/** Uses the mouse, because a browser turns the lifted finger into a click on the sheet's backdrop. */
export async function holdMessage(page: Page, text: string) {
  await page.getByTestId('sheet').waitFor({ state: 'detached' });
  const words = messageList(page).getByText(text, { exact: true });
  await words.hover();
  await page.mouse.down();
  await page.getByTestId('sheet').waitFor();
  await page.mouse.up();
}
