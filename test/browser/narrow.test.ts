/*
 * Checks that text and pictures fit on narrow phones, from the game cards and the ticket to the
 * first screens, the casino headline and the Account tab. Where text could be cut off, textFaults
 * lists the faults in a named part and an empty list is the pass; elsewhere bounding boxes are
 * compared with each other or with the screen's edges.
 */
import type { Locator } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { press } from './signInSteps';
import { textFaults } from './textFaults';
import { phones } from '../../local_server/accounts/people';
import { wireCasinoPromotion } from '../fixtures/config';

const openApp = appForEachTest();

const LIST = 'SportsBookScreen.EventsList.List';
const SMALLEST = { width: 320, height: 568 };
const channels = { hoops: 101, tennis: 601 };

test.each([
  [{ width: 360, height: 640 }, 'Birmingham Commanders'],
  [SMALLEST, 'Riverside Mustangs'],
])('at %j the cards show "%s" whole, and the ticket its totals', async (size, name) => {
  const { page, errors } = await openApp({ size, platform: 'android', signedInAs: phones.verified });
  const list = page.getByTestId(LIST);

  // Waits for a card of the expected layout, then writes the long name into each mounted team
  // label, so the result does not depend on the teams that happen to play.
  async function expectWholeNames(cardPart: RegExp) {
    await list.getByTestId(cardPart).first().waitFor();
    await list.getByTestId(/CardTeamName(\.\d)?$/).evaluateAll((views, text) => {
      for (const { firstChild } of views) firstChild!.nodeValue = text;
    }, name);
    // A home card's header may shorten the name of the sport.
    expect((await textFaults(page, LIST)).filter((fault) => fault !== 'cut off: Basketball')).toEqual([]);
  }

  await expectWholeNames(/CardHomeProposal\.2/);
  // A dispatched click goes straight to the element, without Playwright's scrolling and its check
  // that the element can be hit.
  await page.getByTestId(`channel.${channels.tennis}`).dispatchEvent('click');
  await expectWholeNames(/CardSingleWideNameContainer/);
  const points = (await list.getByText('Pts').first().boundingBox())!;
  const odds = (await list
    .getByTestId(/\.proposal$/)
    .first()
    .boundingBox())!;
  // The points must end left of the first odds: a column at x 200 that is 30 wide needs odds that
  // start beyond 230.
  expect(points.x + points.width).toBeLessThan(odds.x);

  await page.getByTestId(`channel.${channels.hoops}`).dispatchEvent('click');
  await expectWholeNames(/CardSingleProposal/);

  for (const card of [0, 1])
    await list.getByTestId(new RegExp(`listItem.${card}.CardSingleProposal.0$`)).dispatchEvent('click');
  for (const button of ['Open ticket', '+ 10,000']) await press(page, button);
  await press(page, 'SUBMIT');
  // The trial tap waits until the button stands still and can be tapped, but does not press it, so
  // the text below is measured at rest.
  await page.getByRole('button', { name: /^COPY TO/ }).tap({ trial: true });
  expect(await textFaults(page, 'pickConfirmation')).toEqual([]);
  expect(errors).toEqual([]);
});

test('the first screens fit the smallest phone', async () => {
  const { page } = await openApp({ size: SMALLEST, unseen: 'everything' });
  await page.getByRole('button', { name: 'GET STARTED' }).waitFor();
  expect(await textFaults(page, 'OnboardingScreen')).toEqual([]);
  await press(page, 'GET STARTED');

  const button = (await page.getByRole('button', { name: 'Continue' }).boundingBox())!;
  expect(button.y + button.height).toBeLessThan(SMALLEST.height);
  expect(await textFaults(page, 'TrackingTransparencyScreen')).toEqual([]);
});

test('a long casino headline and the picture on a visitor’s Account tab fit the smallest phone', async () => {
  const promotion = wireCasinoPromotion({
    first_slide_second_text: 'Free Quarn Cash and Coins',
    first_slide_third_text: 'Every Day',
  });
  const { page } = await openApp({
    size: SMALLEST,
    arrange: (server) => server.configure({ casino_promotion: promotion }),
  });
  // boundingBox gives null for an element that is not visible. The ! checks nothing at run time,
  // so reading x or y then throws inside eventually.
  const boxOf = async (part: Locator) => (await part.boundingBox())!;
  await page.getByTestId('tab.CASINO').tap();
  await eventually(async () => {
    // Both edges must lie inside the screen, so a headline at x 10 may be at most just under 310
    // wide.
    const headline = await boxOf(page.getByTestId('HeadlineGradient').first());
    expect(headline.x).toBeGreaterThan(0);
    expect(headline.x + headline.width).toBeLessThan(SMALLEST.width);
  });

  await page.getByTestId('tab.PROFILE').tap();
  await eventually(async () => {
    const picture = await boxOf(page.getByRole('img', { name: 'Your picks. Your rewards.' }));
    expect(picture.y).toBeGreaterThan(20);
    // The picture may touch the plaque below it, but not overlap it.
    expect(picture.y + picture.height).toBeLessThanOrEqual((await boxOf(page.getByTestId('NonAuthedPlaque'))).y);
  });
});
