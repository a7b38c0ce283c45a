/*
 * Tests the notices and prompts that changes on the server raise over the running app: rewards in
 * a row, a cash credit above a filled ticket, a failed gift card and the rating bar. The server is
 * changed through controlActions or its own objects, and the tests then check what the page shows,
 * what can be tapped and, for the ticket, how many picks the server holds.
 */
import { appForEachTest } from './appForEachTest';
import { minimizeTicket } from './minimizeTicket';
import { press } from './signInSteps';
import { tapOn } from './tapOn';
import { textFaults } from './textFaults';
import { phones } from '../../local_server/accounts/people';
import { controlActions } from '../../local_server/control/controlActions';
import { earnThreeRewards } from '../earnNotices';

const openApp = appForEachTest();

test('three rewards at once are shown in order, and not again after a reload', async () => {
  const { page, server, errors } = await openApp({
    events: 8,
    signedInAs: phones.verified,
    platform: 'android',
    size: { width: 360, height: 640 },
    // The rewards are earned before the page opens, so all three are waiting when the app starts.
    arrange: (it) => earnThreeRewards(it, it.accounts.ofPhone(phones.verified)),
  });
  const notice = page.getByTestId('Notice');
  // The order here is the order in which the notices must come. textContent joins neighbouring
  // elements without a space, hence "earnedBonus" and "of500".
  for (const [text, button] of [
    [/^YOU RECEIVED\s10\.00 QUARN CASH/, 'Collect'],
    [/^You have earnedBonus 50 /, 'OK'],
    [/^You completed all challenges\sand earned a total of500 /, 'Done'],
  ] as const) {
    expect(await notice.textContent()).toMatch(text);
    // Waits, without pressing, until the button stands still, so that the text is measured at
    // rest.
    await notice.getByRole('button').tap({ trial: true });
    expect(await textFaults(page, 'Notice')).toEqual([]);
    await press(page, button);
    // The next notice has the same test id, so this one must be gone before its text is read.
    await notice.waitFor({ state: 'detached' });
  }

  // A repeated cleared credit would come before this one, and a repeated XP notice after it.
  const account = server.accounts.ofPhone(phones.verified);
  // The amount is in cents: 10,000 shows as 100.00 in the notice.
  controlActions.creditCash.run(server, { account, cents: 10_000, kind: 4115 });
  await page.reload();
  expect(await notice.textContent()).toContain('100.00 QUARN CASH');
  await page.keyboard.press('Escape');
  // A notice queued behind this one would need a moment to appear, and count() does not wait for
  // it.
  await page.waitForTimeout(2000);
  expect(await notice.count()).toBe(0);
  expect(errors).toEqual([]);
});

test('tapping on after a notice has closed does not submit the pick below it', async () => {
  const { page, server, errors } = await openApp({
    events: 8,
    signedInAs: phones.verified,
    arrange: (it) => it.configure({ config__personalized__20021: 500 }),
  });
  await page.getByTestId('channel.101').tap();
  await page
    .getByTestId(/CardSingleProposal\.\d$/)
    .and(page.locator(':enabled'))
    .first()
    .tap();
  await press(page, '+ 10,000');
  const submit = page.getByRole('button', { name: 'SUBMIT', exact: true }).last();
  const picksBefore = server.book.picks.length;

  controlActions.creditCash.run(server, { account: server.accounts.ofPhone(phones.verified), cents: 1000, kind: 4117 });
  const collect = page.getByRole('button', { name: 'Collect' });
  // boundingBox works for a covered element too, so SUBMIT can be measured while the notice lies
  // over it.
  await tapOn(collect, [200, 260, 260], (await submit.boundingBox())!);
  // Gives a pick submitted by mistake the time to reach the server before the count is compared.
  await page.waitForTimeout(1000);
  expect(server.book.picks).toHaveLength(picksBefore);

  // The same button must still submit, or a ticket that no longer reacts would pass the check
  // above.
  await submit.tap();
  await page.getByRole('heading', { name: 'Pick Submitted' }).waitFor();
  expect(errors).toEqual([]);
});

test('"Contact Us" closes the sheet below the notice, and the rating bar does not cover the chip or "Sign Up"', async () => {
  const { page, server, errors } = await openApp({
    events: 8,
    signedInAs: phones.verified,
    arrange: (it) => it.configure({ config__personalized__20021: 500 }),
  });
  const account = server.accounts.ofPhone(phones.verified);
  await page.getByTestId('tab.COINS').tap();
  await press(page, 'Claim Free');
  server.giftCards.nextEnding = { after: 0, failure: 30311 };
  server.giftCards.place(account, { slide_brand_uuid: 'bramble-bean', amount_xp: 500 });
  await press(page, 'Contact Us');
  await page.getByTestId('sheet').waitFor({ state: 'detached' });
  await press(page, 'Back');

  controlActions.askForRating.run(server, { account });
  await page.getByTestId('RateAppBox').waitFor();
  await page.getByTestId('tab.HOME').tap();
  await page.getByTestId('channel.101').tap();
  await page.getByTestId('SportsBookScreen.EventsList.listItem.0.CardSingleProposal.0').tap();
  await minimizeTicket(page);
  // A trial tap succeeds only if the chip itself would receive the touch, so it times out while
  // the rating bar covers it. The ticket stays closed.
  await page.getByRole('button', { name: 'Open ticket' }).tap({ trial: true });
  await press(page, 'Yes');
  await page.getByText('Great! Would you').waitFor();

  await page.getByTestId('tab.PROFILE').tap();
  for (const button of ['Menu', 'Log Out', 'Yes']) await press(page, button);
  // This tap also needs an uncovered button, and the next line shows that the bar is still there
  // after the log-out.
  await press(page, 'Sign Up');
  await page.getByTestId('RateAppBox').waitFor();
  expect(errors).toEqual([]);
});
