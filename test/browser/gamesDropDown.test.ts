/*
 * Opens the header's list of games from a game that has not started, and checks that a live game's
 * row can be reached and follows the score.
 */
import { appForEachTest } from './appForEachTest';
import { openGame } from './eventSteps';
import { eventually } from './eventually';
import { MINUTE } from '../../local_server/Clock';

const openApp = appForEachTest();

test('a list of games that fits the screen keeps its live games under "In-Play", also when a score changes', async () => {
  const { page, server } = await openApp();
  const league = server.day.games.filter(({ listing }) => listing.channel === 101);
  const live = league.find(({ phase }) => phase === 'inplay')!;
  await openGame(
    page,
    league.findLast(({ phase }) => phase === 'prematch')!,
  );
  await page.getByTestId('MoreMarketsHeader.toggle').tap();
  const row = page.getByTestId(`game.${live.key}`);
  // A trial tap runs the checks for a real one without tapping, so it fails if something covers
  // the row.
  await row.tap({ trial: true });

  const before = await row.innerText();
  server.advance(MINUTE);
  await eventually(async () => expect(await row.innerText()).not.toBe(before));
  // The list's own sub-header, and the copy that is pinned over it.
  expect(await page.getByTestId('GamesDropDown').getByText('In-Play').count()).toBe(2);
});
