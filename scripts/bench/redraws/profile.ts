/*
 * Checks what a player's profile redraws during swipes, a live frame and a changed balance. `open`
 * waits until the screen has settled, then each row makes its change and looks at the parts
 * `header` and `rest`. The swipes only forbid redraws of the header; the balance forbids both.
 */
import { liveFrame } from './activityFeed';
import { exactly, noneOf, rendersDuring, SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import type { RunningApp } from '../../../test/browser/openApp';
import { openStranger } from '../../../test/browser/profileSteps';

async function collapseAndOpen({ page, swipe }: RunningApp) {
  const portrait = page.getByTestId('ProfileHeader.portrait');
  const opacities: string[] = [];
  const renders = await rendersDuring(page, async () => {
    // The first swipe goes up from 780 to 280 and collapses the header, the second goes down from
    // 200 to 800 and opens it.
    for (const [y, distance] of [
      [780, -500],
      [200, 600],
    ] as const) {
      await swipe({ x: 200, y }, { x: 0, y: distance });
      opacities.push(await portrait.evaluate((view) => getComputedStyle(view).opacity));
    }
  });
  const { seen, isMet } = noneOf(['header'], renders);
  // The opacities prove that the swipes took effect: without them, a header that never moved would
  // pass as not redrawn.
  return {
    seen: `the portrait's opacity went to ${opacities.join(' and ')}, ${seen}`,
    isMet: isMet && opacities.join() === '1,0',
  };
}

async function changeBalance({ page, server }: RunningApp) {
  const renders = await rendersDuring(page, async () => {
    server.ledger.setBalances(server.accounts.ofPhone(phones.verified), { coins: 77_123 });
    // The Sports tab's header shows when the profile poll has brought the balance.
    await page.getByText('77,123').first().waitFor({ state: 'attached' });
  });
  return exactly([], renders);
}

export const profile: Scene = {
  title: "A player's profile; the parts are the header and the rest of the screen",
  options: { signedInAs: phones.verified },
  partOf: `props.user?.profile ? 'header' : props.userFKey && 'rest'`,
  async open(app) {
    await openStranger(app, phones.verified);
    await app.page.waitForTimeout(SETTLING_MILLIS);
  },
  rows: [
    { change: 'collapsing and opening the header', goal: 'nothing in the header', measure: collapseAndOpen },
    { change: 'a live frame with odds and scores', goal: 'no part', measure: liveFrame },
    { change: 'a changed balance', goal: 'no part', measure: changeBalance },
  ],
};
