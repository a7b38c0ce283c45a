/*
 * Checks that a live frame redraws neither the header nor a challenge row on the open Challenges
 * tab, with the challenged game started by `arrange`.
 */
import { liveFrame } from './activityFeed';
import { SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import { openTab } from '../../../test/browser/eventSteps';

export const challenges: Scene = {
  title: "Today's challenges, one of them on a live game; the parts are the header and the rows",
  options: { signedInAs: phones.player, arrange: ({ day, challenges: { game } }) => day.start(game) },
  partOf: `props.challenges ? 'header' : props.challenge?.id`,
  // The pause after the link appears lets the renders of opening finish, so they don't count
  // towards the frame.
  async open({ page }) {
    await openTab(page, 'Challenges');
    await page.getByRole('link', { name: 'Any pick on' }).waitFor();
    await page.waitForTimeout(SETTLING_MILLIS);
  },
  rows: [{ change: 'a live frame with odds and scores', goal: 'no part', measure: liveFrame }],
};
