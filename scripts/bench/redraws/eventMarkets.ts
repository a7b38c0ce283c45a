/*
 * Measures redraws on the event screen with 300 markets: for a changed odd, for a new score, and
 * the amount of rows mounted in a fast scroll. `openUnfolded` brings the list to its full length
 * before the rows run. Within the list a cell counts under its proposal's key and the rest counts
 * as `list`; a cell outside it, such as one on the screen beneath, counts as elsewhere.
 */
import { exactly, rendersDuring, SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import { openGame } from '../../../test/browser/eventSteps';
import type { RunningApp } from '../../../test/browser/openApp';

const MARKETS = 300;
const SCREENS_ALLOWED = 3;

const gameOf = ({ server }: RunningApp) => server.day.games[0]!;

/** A long tab starts folded, but markets that arrive later do not. So they are offered once the list is open. */
async function openUnfolded(app: RunningApp) {
  const { page, server } = app;
  const late = gameOf(app).markets.filter(({ plan }) => plan.name.startsWith('Extra'));
  for (const market of late) server.day.setMarketState(market, 'withdrawn');
  await openGame(page, gameOf(app));
  await page.getByTestId('MoreMarketsList').waitFor();
  for (const market of late) server.day.setMarketState(market, 'open');
  // The late markets render now, and 3 seconds keep that out of the first measurement.
  await page.waitForTimeout(2 * SETTLING_MILLIS);
}

async function changeOneOdd(app: RunningApp) {
  const { page, server } = app;
  // Not of the showcase market, which the Sports tab beneath this screen shows too.
  const key = gameOf(app).markets[1]!.proposals[0]!.wire.proposal_fkey;
  const renders = await rendersDuring(page, () => {
    server.day.moveOdds(key, 777);
    return page.getByText('+ 777').waitFor();
  });
  const { seen, isMet } = exactly([key], renders);
  // `exactly` ignores `elsewhere`, so it is checked here as well: a redraw outside the list, such
  // as on the screen beneath, fails the goal.
  return { seen, isMet: isMet && renders.elsewhere === 0 };
}

async function changeScore(app: RunningApp) {
  const renders = await rendersDuring(app.page, () => {
    // Unlike the day's `setScore`, this leaves the odds as they are.
    gameOf(app).setScore({ home: 177, away: 0 });
    return app.page.getByTestId('MoreMarketsHeader').getByText('177').waitFor();
  });
  return exactly([], renders);
}

async function scrollThroughAll({ page }: RunningApp) {
  const { most, total } = await page.getByTestId('MoreMarketsList').evaluate(async (list) => {
    let height = 0;
    // A scroll offset can be fractional and stop just short of the end, so the last pixel isn't
    // required.
    while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
      list.scrollTop += 300;
      await new Promise(requestAnimationFrame);
      const rows = [...list.querySelectorAll('[data-testid^="marketRow."]')];
      height = Math.max(
        height,
        rows.reduce((sum, row) => sum + row.clientHeight, 0),
      );
    }
    return { most: height / window.innerHeight, total: list.scrollHeight / window.innerHeight };
  });
  // Rounding gives some room: 3.4 screens pass and 3.5 fail. `most > 0` keeps a list in which no
  // row was found from passing.
  return {
    seen: `at most ${most.toFixed(1)} of ${Math.round(total)} screens of rows mounted`,
    isMet: most > 0 && Math.round(most) <= SCREENS_ALLOWED,
  };
}

export const eventMarkets: Scene = {
  title: `Event screen, ${MARKETS} markets, unfolded; the parts are the odds cells and the rest of the list`,
  options: { markets: MARKETS, signedInAs: phones.player },
  partOf: `props.cellParamsHolder && outerPart ? props.cellParamsHolder.proposal.proposal_fkey
    : props.testID === 'MoreMarketsList' ? 'list' : undefined`,
  open: openUnfolded,
  rows: [
    { change: 'one changed odd, with its glow', goal: 'its cell and nothing else', measure: changeOneOdd },
    { change: 'a new score', goal: 'no market row', measure: changeScore },
    { change: 'a fast scroll to the end', goal: `about ${SCREENS_ALLOWED} screens`, measure: scrollThroughAll },
  ],
};
