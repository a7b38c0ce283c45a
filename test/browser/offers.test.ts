/*
 * Tests the game filter on the offers channel, where choosing a game must scroll its heading to
 * the top edge of the list. The first test chooses the second game and then taps odds where the
 * filter's panel was; the second chooses the last two entries.
 */
import { appForEachTest } from './appForEachTest';
import { phones } from '../../local_server/accounts/people';
import { OFFERS_CHANNEL } from '../../local_server/sport/channels';

const openApp = appForEachTest();

test('the game filter scrolls the boosted offers to the chosen game, and blocks no touches once closed', async () => {
  const { page, errors } = await openApp();
  const list = page.getByTestId('SportsBookScreen.EventsList.List');
  await page.getByTestId(`channel.${OFFERS_CHANNEL}`).tap();
  const heading = list.getByRole('heading').nth(1);
  // "A vs B" becomes ["A", "B"], because the filter's button is named "A B" while the heading
  // keeps " vs ".
  const teams = (await heading.innerText()).split(' vs ');

  await page.getByText('Select a game').tap();
  await page.getByRole('button', { name: teams.join(' ') }).tap();

  const top = (await list.boundingBox())!.y;
  const chosen = await list.getByRole('heading', { name: teams.join(' vs ') }).elementHandle();
  await page.waitForFunction((at) => Math.abs(at.chosen!.getBoundingClientRect().y - at.top) < 1, { chosen, top });

  // This cell is where the open panel was.
  const odds = list.getByTestId(/listItem\.3\.CardBoostedProposal$/);
  // A tap waits until the cell itself would receive the touch, so a leftover panel on top would
  // make it time out.
  await odds.tap();
  await odds.and(page.locator('[aria-selected=true]')).waitFor();
  expect(errors).toEqual([]);
});

test('the game filter also brings the last groups to the top', async () => {
  const { page } = await openApp({ signedInAs: phones.player });
  const list = page.getByTestId('SportsBookScreen.EventsList.List');
  await page.getByTestId(`channel.${OFFERS_CHANNEL}`).tap();
  await list.getByRole('heading').first().waitFor();
  const top = (await list.boundingBox())!.y;

  // nth(-1) is the last game and nth(-2) the one before it.
  for (const place of [-1, -2]) {
    await page.getByText('Select a game').tap();
    const game = page
      .getByRole('button', { name: /(Today|Tomorrow) at/ })
      .filter({ hasNot: list })
      .nth(place);
    const text = await game.innerText();
    await game.tap();
    await page.waitForTimeout(1500);
    const headings = await list
      .getByRole('heading')
      .evaluateAll((all) =>
        all.map((it) => ({ teams: it.textContent.split(' vs '), y: it.getBoundingClientRect().y })),
      );
    // The button's text also holds the start time, so the heading is found by both team names
    // occurring in it. With precision 0, its position may differ from the top by less than 0.5.
    expect(headings.find(({ teams }) => teams.every((team) => text.includes(team)))?.y).toBeCloseTo(top, 0);
  }
});
