/*
 * Checks that following one player redraws only that player's row in a search list of 400.
 * `arrange` adds `crowd_1` to `crowd_400`, and `open` searches for their common prefix and scrolls
 * to the last.
 */
import { exactly, rendersDuring, SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import type { RunningApp } from '../../../test/browser/openApp';
import { openUserSearch, rowOf, scrollToUser } from '../../../test/browser/peopleSteps';

const PLAYERS = 400;

const nameOf = (place: number) => `crowd_${place}`;
const resultsOf = ({ page }: RunningApp) => page.getByTestId('SearchResultsList');

async function follow(app: RunningApp) {
  // This is `crowd_397`, near the end that `open` has scrolled to.
  const name = nameOf(PLAYERS - 3);
  const button = rowOf(resultsOf(app), name).getByRole('button', { name: 'Follow', exact: true });
  // Scrolling may mount rows, so it happens and settles before the counting starts.
  await button.scrollIntoViewIfNeeded();
  await app.page.waitForTimeout(SETTLING_MILLIS);
  // The tap isn't followed by a wait of its own; the settling time in `rendersDuring` covers the
  // redraw.
  return exactly([name], await rendersDuring(app.page, () => button.tap()));
}

export const usersList: Scene = {
  title: `User search, a list of ${PLAYERS} players; the parts are the rows`,
  options: {
    signedInAs: phones.player,
    arrange({ community }) {
      for (let place = 1; place <= PLAYERS; place++) community.addFan(nameOf(place));
    },
  },
  partOf: 'props.user?.username',
  async open(app) {
    await openUserSearch(app.page);
    await app.page.getByRole('searchbox').fill('crowd');
    await scrollToUser(resultsOf(app), nameOf(PLAYERS));
  },
  rows: [{ change: 'a follow', goal: 'that row and no other', measure: follow }],
};
