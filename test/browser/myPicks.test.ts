/*
 * Follows one coin pick through My Picks against the local server: Active at first, then Settled
 * with a win once its game has ended. The same test then switches currency while a delayed page of
 * coin picks is on its way, and looks up each shown card in the server's book to learn its
 * currency.
 */
import { appForEachTest } from './appForEachTest';
import { placeCoinPick } from './placeCoinPick';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';

const openApp = appForEachTest();
const LATE_MILLIS = 2000;

test('a pick moves from Active to Settled, and a late page never shows in the other currency', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.veteran });
  const cards = page.getByTestId(/^pickCard\./);
  const card = (id: number) => page.getByTestId(`pickCard.${id}`);
  const openMyPicks = () => page.getByRole('button', { name: /^My Picks/ }).tap();
  const openTab = (name: string) => page.getByRole('tab', { name, exact: true }).tap();

  await placeCoinPick(page);
  const placed = server.book.picks[0]!;

  await openMyPicks();
  expect(await card(placed.id).innerText()).toMatch(/Active[^]*Risk: 10,000/);

  await press(page, 'Back');
  const game = server.day.games.find((it) => it === placed.legs[0]!.market.event)!;
  server.day.end(game, { home: 80, away: 120 });
  await openMyPicks();
  // count() does not wait, so a card must be there before the absence of the placed pick means
  // anything.
  await cards.first().waitFor();
  expect(await card(placed.id).count()).toBe(0);
  await openTab('Settled');
  expect(await card(placed.id).innerText()).toContain('WIN');

  // Switch to cash while the second page of coin picks is on its way.
  const nextPage = '"action_code":2051';
  server.faults.add({ kind: 'delayedReply', millis: LATE_MILLIS, on: nextPage });
  // Both waits are set up before the scroll, since Playwright reports only what happens after the
  // call.
  const lateReply = page.waitForResponse((reply) => !!reply.request().postData()?.includes(nextPage));
  const lateRequest = page.waitForRequest((request) => !!request.postData()?.includes(nextPage));
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 20_000);
  await lateRequest;
  // The switch is tapped after the request has left and within the 2000 ms for which its reply is
  // held.
  await page.getByTestId('MyPicksHeader.CurrencySwitch').tap();
  await lateReply;
  // Long enough for the page to get its reactions and be rendered, if it were wanted.
  await page.waitForTimeout(500);
  await page.mouse.wheel(0, 20_000);
  await page.waitForTimeout(500);

  // A test id such as pickCard.12 gives 12. An empty list fails as well, because the set must hold
  // exactly 331.
  const shownIds = await cards.evaluateAll((all) => all.map((it) => Number(it.dataset.testid?.split('.')[1])));
  const currencies = shownIds.map((shown) => server.book.all.find(({ id }) => id === shown)?.currency);
  expect(new Set(currencies)).toEqual(new Set([331]));
  expect(errors).toEqual([]);
});
