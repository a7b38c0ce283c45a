import { appForEachTest } from './appForEachTest';
import { OFFERS_CHANNEL } from '../../local_server/sport/channels';

const openApp = appForEachTest();

test('the game filter scrolls the boosted offers to the chosen game, and blocks no touches once closed', async () => {
  const { page, errors } = await openApp();
  const list = page.getByTestId('SportsBookScreen.EventsList.List');
  await page.getByTestId(`channel.${OFFERS_CHANNEL}`).tap();
  const heading = list.getByRole('heading').nth(1);
  const teams = (await heading.innerText()).split(' vs ');

  await page.getByText('Select a game').tap();
  await page.getByRole('button', { name: teams.join(' ') }).tap();

  const top = (await list.boundingBox())!.y;
  const chosen = await list.getByRole('heading', { name: teams.join(' vs ') }).elementHandle();
  await page.waitForFunction((at) => Math.abs(at.chosen!.getBoundingClientRect().y - at.top) < 1, { chosen, top });

  // This cell is where the open panel was.
  const odds = list.getByTestId(/listItem\.3\.CardBoostedProposal$/);
  await odds.tap();
  await odds.and(page.locator('[aria-selected=true]')).waitFor();
  expect(errors).toEqual([]);
});
