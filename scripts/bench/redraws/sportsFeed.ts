/*
 * Builds one scene for each channel, which measures whether a changed odd on the Sports tab
 * redraws its own cell and nothing else. `open` switches to the channel and lets it settle;
 * `changeOneOdd` then finds a proposal of the first card's game and moves its odds on the server.
 */
import { exactly, rendersDuring, SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import { isOpen } from '../../../local_server/sport/Market';
import type { RunningApp } from '../../../test/browser/openApp';
import { CARDS, CHANNELS, EVENTS, LIST } from '../feed/probes';

async function changeOneOdd({ page, server }: RunningApp) {
  const firstCard = await page.locator(`${LIST} [data-testid$=".listItem.0.SharedCardContainer"]`).innerText();
  // The card is matched to its game by text, and every team's name must occur, as one alone could
  // belong to another game.
  const game = server.day.games.find(({ teams }) => teams.every(({ name }) => firstCard.includes(name)));
  const moneyline = game?.showcase.proposals.find((proposal) => isOpen(proposal) && !proposal.wire.t_151_cell_text_1);
  if (!moneyline) throw new Error(`No open moneyline on the first card: ${firstCard}`);
  const key = moneyline.wire.proposal_fkey;

  const renders = await rendersDuring(page, () => {
    server.day.moveOdds(key, 777);
    return page.getByText('+ 777').waitFor();
  });
  const { seen, isMet } = exactly([key], renders);
  // `exactly` looks at cells only, so runs elsewhere are ruled out here.
  return { seen, isMet: isMet && renders.elsewhere === 0 };
}

export const sportsFeed = Object.entries(CHANNELS).map(([name, channelId]): Scene => ({
  title: `Sports tab, ${EVENTS} events as ${name}; the parts are the odds cells`,
  options: { events: EVENTS, signedInAs: phones.player },
  partOf: 'props.cellParamsHolder?.proposal.proposal_fkey',
  async open({ page }) {
    await page.getByTestId(`channel.${channelId}`).tap();
    await page.locator(CARDS).first().waitFor();
    await page.waitForTimeout(2 * SETTLING_MILLIS);
  },
  rows: [{ change: 'one changed odd, with its glow', goal: 'its cell and nothing else', measure: changeOneOdd }],
}));
