/*
 * Measures what the Activity tab redraws and how many cards it keeps mounted. `open` scrolls deep
 * into the feed, and the rows then go through paging, a reaction, live and polled odds, and
 * scrolling. They share one app and its server, so their order matters: each inherits the scroll
 * position, odds and feed state that the previous one left.
 */
import { exactly, noneOf, rendersDuring, SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import { PAGE_SIZE } from '../../../local_server/paging';
import { isOpen } from '../../../local_server/sport/Market';
import { cardOf, feedOf, mountedPicks, openArena, pickKeysOf, scrollToPick } from '../../../test/browser/activitySteps';
import type { RunningApp } from '../../../test/browser/openApp';
import { press } from '../../../test/browser/signInSteps';

const CARDS = 300;
const SCREENS_ALLOWED = 3;

/**
 * The delayed reply keeps the footer on screen long enough to settle and to list the mounted
 * cards. Only those are held against the result, so the new page's own cards may render.
 */
async function nextPage(app: RunningApp) {
  const { page, server } = app;
  server.faults.add({ kind: 'delay', millis: 3 * SETTLING_MILLIS, on: 'Activity_Feed_Data' });
  await feedOf(page).evaluate((list) => void (list.scrollTop = list.scrollHeight));
  const footer = page.getByText('Loading More picks...');
  await footer.waitFor();
  await page.waitForTimeout(SETTLING_MILLIS);
  const shown = await mountedPicks(page);
  return noneOf(shown, await rendersDuring(page, () => footer.waitFor({ state: 'detached' })));
}

async function react({ page }: RunningApp) {
  // Takes the third mounted card. It is scrolled into view and left to settle before counting, so
  // that only the reaction is measured.
  const key = (await mountedPicks(page))[2] ?? '';
  const button = cardOf(page, key).getByRole('button', { name: 'Add reaction' });
  await button.scrollIntoViewIfNeeded();
  await page.waitForTimeout(SETTLING_MILLIS);
  return exactly([key], await rendersDuring(page, () => button.tap().then(() => press(page, '🎯'))));
}

/**
 * `step` must differ between calls on one app: 1 gives odds of 771 and a score of 1 to 0, 2 gives
 * 772 and 2 to 0. With a repeated step the awaited text would already be there, and the wait would
 * end before the change arrived.
 */
async function moveOddsAndScores({ page, server: { day } }: RunningApp, step: number) {
  const renders = await rendersDuring(page, async () => {
    for (const game of day.games) {
      if (game.phase === 'inplay') day.setScore(game, { home: step, away: 0 });
      for (const { wire } of game.showcase.proposals.filter(isOpen)) day.moveOdds(wire.proposal_fkey, 770 + step);
    }
    // The Sports tab stays mounted, and shows when the change has arrived.
    await page
      .getByText(`+ ${770 + step}`)
      .first()
      .waitFor({ state: 'attached' });
  });
  return exactly([], renders);
}

export async function liveFrame(app: RunningApp) {
  // Sync requests are lost so that the change has to arrive by live frame. `Infinity` keeps the
  // fault active, so it is cleared afterwards even if the measurement throws.
  app.server.faults.add({ kind: 'lostRequest', on: 'Feed_Sync', times: Infinity });
  return moveOddsAndScores(app, 1).finally(() => app.server.faults.clear());
}

/**
 * The feed is not brought up again, so the rows after this one run without it.
 */
function poll(app: RunningApp) {
  app.server.feed.isDown = true;
  app.server.feed.drop();
  return moveOddsAndScores(app, 2);
}

async function scrollUnderChip({ page, server, swipe }: RunningApp) {
  await swipe({ x: 200, y: 500 }, { x: 0, y: -150 });
  server.advance(30_000);
  await page.getByRole('button', { name: 'New Picks' }).waitFor();
  await page.waitForTimeout(SETTLING_MILLIS);
  // A missing element yields NaN, and as `NaN > 0` is false, the goal then counts as missed.
  const topOf = async (testId: string) => (await page.getByTestId(testId).boundingBox())?.y ?? NaN;
  const tops = async () => [await topOf('ActivityFeed.filter'), await topOf('NewPicksChip')];

  const before = await tops();
  const renders = await rendersDuring(page, () => swipe({ x: 200, y: 300 }, { x: 0, y: 150 }));
  const moves = (await tops()).map((top, index) => Math.round(top - (before[index] ?? NaN)));
  const { seen, isMet } = noneOf(['filter', 'chip'], renders);
  return { seen: `they moved by ${moves.join(' and ')}, ${seen}`, isMet: isMet && moves.every((move) => move > 0) };
}

/**
 * Climbs 150 pixels per frame from wherever the list stands and keeps the largest total height of
 * mounted cards. A list already at the top would give 0 screens.
 */
async function scrollThroughAll({ page }: RunningApp) {
  const most = await feedOf(page).evaluate(async (list) => {
    let height = 0;
    while (list.scrollTop > 0) {
      list.scrollTop -= 150;
      await new Promise(requestAnimationFrame);
      const cards = [...list.querySelectorAll('[data-testid^="pickCard."]')];
      height = Math.max(
        height,
        cards.reduce((total, card) => total + card.clientHeight, 0),
      );
    }
    return height / window.innerHeight;
  });
  // The rounded figure is compared, so 3.4 screens pass, while 3.5 becomes 4 and misses the goal.
  return { seen: `at most ${most.toFixed(1)} screens of cards mounted`, isMet: Math.round(most) <= SCREENS_ALLOWED };
}

export const activityFeed: Scene = {
  title: `Activity tab, a feed of ${CARDS} picks; the parts are the cards, the tab filter and the chip`,
  options: { signedInAs: phones.player },
  partOf: `props.pick?.pick_fkey
    ?? (props.testID === 'ActivityFeed.filter' ? 'filter' : props.testID === 'NewPicksChip' ? 'chip' : undefined)`,
  // A page size of 20 would start at index 300 - 30 = 270. The page size has to be even, or the
  // index is not a whole number and finds no pick.
  async open(app) {
    await openArena(app.page, 'Global');
    // Stops before the end of the last page but one.
    await scrollToPick(app.page, pickKeysOf(app.server, phones.player, 'global')[CARDS - 1.5 * PAGE_SIZE] ?? '');
  },
  rows: [
    { change: 'a next page', goal: 'none of the cards already shown', measure: nextPage },
    { change: 'a reaction', goal: 'that card and no other', measure: react },
    { change: 'a live frame with odds and scores', goal: 'no card', measure: liveFrame },
    { change: 'a poll with odds and scores', goal: 'no card', measure: poll },
    { change: 'a scroll', goal: 'filter and chip follow without a redraw', measure: scrollUnderChip },
    { change: 'a fast scroll to the top', goal: `about ${SCREENS_ALLOWED} screens`, measure: scrollThroughAll },
  ],
};
