/*
 * Checks that the account tab redraws only what a change affects. `open` mounts the pages and lets
 * them settle, then each row causes or awaits one event and compares the parts that rendered with
 * the expected ones. The rows share one app and its server, so a changed balance or a new
 * transaction remains for the rows that follow.
 */
import { exactly, rendersDuring, SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import { openTab } from '../../../test/browser/eventSteps';
import type { RunningApp } from '../../../test/browser/openApp';

const PURCHASE = { type: 4027, amount_in_cents: 199 };

/**
 * Triggers nothing itself: it waits for the reply to the app's next profile poll, recognised by
 * the request name in the posted body.
 */
async function pollWithoutChange({ page }: RunningApp) {
  const poll = () => page.waitForResponse((reply) => !!reply.request().postData()?.includes('Refresh_User_Profile'));
  return exactly([], await rendersDuring(page, poll));
}

async function changeBalance({ page, server }: RunningApp) {
  const renders = await rendersDuring(page, async () => {
    // The server holds 77123 and the card shows 77,123. Without the wait for that text, an empty
    // result could just mean that the balance had not arrived yet.
    server.ledger.setBalances(server.accounts.ofPhone(phones.veteran), { coins: 77_123 });
    await page.getByTestId('DebitCard.Quarn Coins').getByText('77,123').waitFor();
  });
  return exactly([], renders);
}

/**
 * The purchase is posted while the COINS tab is open and before counting starts, so the count
 * covers the new row's first render on the return to PROFILE.
 */
async function returnAfterPurchase({ page, server }: RunningApp) {
  await page.getByTestId('tab.COINS').tap();
  const { id } = server.ledger.post(server.accounts.ofPhone(phones.veteran), { coins: 1000 }, PURCHASE);
  const { parts, elsewhere } = await rendersDuring(page, async () => {
    await page.getByTestId('tab.PROFILE').tap();
    await page.getByTestId(`transaction.${id}`).waitFor();
  });
  // Other parts may redraw on the return, so only transactions are compared.
  const rows = Object.entries(parts).filter(([part]) => part.startsWith('transaction.'));
  return exactly([`transaction.${id}`], { parts: Object.fromEntries(rows), elsewhere });
}

/** Android mounts every page of the tab at once. */
export const account: Scene = {
  title: 'Account tab with all its pages; the parts are the transactions, chats, stats, badges and pods',
  options: { signedInAs: phones.veteran, platform: 'android' },
  // A chat's countdown ticks by itself, so it belongs to no part.
  partOf: `props.transaction ? 'transaction.' + props.transaction.id
    : props.endTime ? ''
    : props.chatChannelId ?? props.playThroughPod?.pod_fkey
      ?? ({ Stats: 'stats', BadgesList: 'badges', MyChatChannelsList: 'chats' })[props.testID]`,
  // Counting must not start before the first renders are over, hence the wait for a row of each
  // kind and the pause after it.
  async open({ page }) {
    await page.getByRole('switch').first().tap();
    await openTab(page, 'Prize Play-Through');
    await page
      .getByTestId(/^pod\./)
      .first()
      .waitFor();
    await page.getByTestId('tab.PROFILE').tap();
    await page.getByRole('tab', { name: /^Wallet/ }).tap();
    for (const row of [/^transaction\./, /^ChannelItem\./]) await page.getByTestId(row).first().waitFor();
    await page.waitForTimeout(2 * SETTLING_MILLIS);
  },
  rows: [
    { change: 'a profile poll that changes nothing', goal: 'no part', measure: pollWithoutChange },
    { change: 'a changed balance', goal: 'no part', measure: changeBalance },
    {
      change: 'a return to the tab after a purchase',
      goal: 'of the transactions, only the new one',
      measure: returnAfterPurchase,
    },
  ],
};
