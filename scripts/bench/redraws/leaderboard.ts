/*
 * Measures redraws of a leaderboard of 500 rows with the user in place 105. One scroll is checked
 * for rows that redraw without having entered, a fast one for the amount mounted, and a live frame
 * for redraws of the standings. The user's row can exist twice, in the list and as a pinned copy;
 * `partOf` tests for the copy first, so its runs count as `pinned` and not under the username.
 */
import { liveFrame } from './activityFeed';
import { rendersDuring, SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import { openLeaderboards, scrollTo, standingsOf } from '../../../test/browser/leaderboardSteps';
import type { RunningApp } from '../../../test/browser/openApp';
import { fillLeaderboards } from '../../../test/fillLeaderboards';

const ROWS = 500;
const OWN_PLACE = 105;
const ROW_PITCH = 58;
const SCREENS_ALLOWED = 3;
const STANDINGS = '[data-testid^="standing."]';

/**
 * Turns a test id such as `standing.ann` into `ann`, to be compared with the username under which
 * `partOf` counts a row.
 */
const mountedNames = ({ page }: RunningApp) =>
  page.locator(STANDINGS).evaluateAll((rows) => rows.map(({ dataset }) => dataset.testid?.replace('standing.', '')));

/** Ten rows further, the user's own row has come into view and its pinned copy has gone. */
async function scrollToOwnRow(app: RunningApp) {
  const list = standingsOf(app.page);
  // 970 + 58 × (105 − 25) = 5610, from where ten rows further is 6190.
  const start = 970 + ROW_PITCH * (OWN_PLACE - 25);
  await scrollTo(list, start);
  await app.page.waitForTimeout(SETTLING_MILLIS);
  const before = await mountedNames(app);
  const { parts } = await rendersDuring(app.page, () => scrollTo(list, start + 10 * ROW_PITCH));
  const entered = (await mountedNames(app)).filter((name) => !before.includes(name));
  // `list` may redraw when rows enter; a row that was mounted before, the pinned copy or the
  // screen may not.
  const others = Object.keys(parts).filter((part) => part !== 'list' && !entered.includes(part));
  const isPinned = await app.page.getByRole('button', { name: /^Your position/ }).isVisible();
  return {
    seen: `${entered.length} rows entered; also redrawn: ${others.join(', ') || 'nothing'}; the copy ${isPinned ? 'stayed' : 'went'}`,
    isMet: entered.length > 0 && others.length === 0 && !isPinned,
  };
}

async function scrollThroughAll({ page }: RunningApp) {
  const most = await standingsOf(page).evaluate(async (list, selector) => {
    let height = 0;
    for (let offset = 0; offset < list.scrollHeight; offset += 150) {
      list.scrollTop = offset;
      await new Promise(requestAnimationFrame);
      const rows = [...list.querySelectorAll(selector)];
      // The area is later divided by the list's width, so that a narrow row counts for its share:
      // one 50 pixels high and half as wide as the list adds 25.
      const area = rows.reduce((total, row) => total + row.clientHeight * row.clientWidth, 0);
      height = Math.max(height, area / list.clientWidth);
    }
    return height / window.innerHeight;
  }, STANDINGS);
  return { seen: `at most ${most.toFixed(1)} screens of rows mounted`, isMet: Math.round(most) <= SCREENS_ALLOWED };
}

export const leaderboard: Scene = {
  title: `Leaderboards, ${ROWS} rows; the parts are the rows, the pinned row, the list and the rest of the screen`,
  options: {
    signedInAs: phones.player,
    arrange: (server) => fillLeaderboards(server, { rows: ROWS, ownPlace: OWN_PLACE }),
  },
  partOf: `outerPart === 'pinned' || props.pinnedRow ? 'pinned'
    : props.item?.username
    ?? (props.testID === 'StandingsList' ? 'list' : props.testID === 'LeaderBoardScreen' ? 'screen' : undefined)`,
  open: ({ page }) => openLeaderboards(page),
  rows: [
    { change: 'a scroll by ten rows', goal: 'only the rows that enter', measure: scrollToOwnRow },
    { change: 'a fast scroll to the end', goal: `about ${SCREENS_ALLOWED} screens`, measure: scrollThroughAll },
    { change: 'a live frame with odds and scores', goal: 'no standing', measure: liveFrame },
  ],
};
