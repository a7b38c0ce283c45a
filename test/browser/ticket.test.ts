/*
 * Takes picks through the ticket from selected odds to the confirmation, and checks the page
 * against the picks and balances on the local server. openFeed opens the app on the basketball
 * channel and gives three offers odds of their own, by which tapOdds finds their cells. A test can
 * then move those odds, or intercept the submit request, to make page and server disagree at a
 * chosen moment. The later tests look at what the ticket and its minimized chip cover, for the eye
 * and for a screen reader.
 */
import type { Locator } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { bubbleWith, write } from './chatSteps';
import { openGame, openTab } from './eventSteps';
import { minimizeTicket } from './minimizeTicket';
import type { RunningApp } from './openApp';
import { settledBox } from './settledBox';
import { press, signUpAsNewUser } from './signInSteps';
import { phones } from '../../local_server/accounts/people';
import type { LocalServer } from '../../local_server/LocalServer';

const openApp = appForEachTest();

const HOOPS = 101;
/**
 * Text that marks the body of a submit request. The route handlers and recordSubmits recognize
 * requests by it.
 */
const ON_SUBMIT = 'unique_shopping_cart_id';

/** The first games of the basketball channel, each with its first two offers, at odds that identify their cells. */
function offersOf(server: LocalServer) {
  const games = server.day.games
    .filter(({ listing }) => listing.filters.includes(HOOPS))
    .sort((one, other) => one.listing.weight - other.listing.weight);
  // Finds a proposal in the game's showcase and moves it to the given odds. The returned coeff
  // stays at this first value when setOdds is called later, so a cell must be tapped before its
  // odds change. Without a matching proposal, this throws.
  const offer = (index: number, isIt: (name: string, param: string) => boolean, coeff: number) => {
    const game = games[index]!;
    const { wire } = game.showcase.proposals.find(({ wire }) =>
      isIt(wire.t_141_selection_name, wire.t_142_selection_param_1),
    )!;
    const setOdds = (odds: number) => server.day.moveOdds(wire.proposal_fkey, odds);
    setOdds(coeff);
    return { game, coeff, setOdds, key: wire.proposal_fkey };
  };
  // The name alone is not enough: a proposal on the same team that carries a parameter is passed
  // over.
  const homeWin = (index: number, coeff: number) =>
    offer(index, (name, param) => name === games[index]!.listing.home.name && !param, coeff);
  // `first` and `over` belong to the same game, `second` to the next one. This lets a test build a
  // ticket within one game or a parlay across two.
  return { first: homeWin(0, 325), second: homeWin(1, 175), over: offer(0, (name) => name === 'Over', 133) };
}

/** Opens the app on the basketball channel, and returns helpers to inspect its ticket. */
async function openFeed(...options: Parameters<typeof openApp>) {
  const app = await openApp(...options);
  const { page, server } = app;
  await page
    .getByRole('tab')
    .and(page.getByTestId(`channel.${HOOPS}`))
    .tap();
  const ticket = page.getByTestId('Ticket');
  return {
    ...app,
    ...offersOf(server),
    ticket,
    // The odds are moved after the page has opened, so the tap also waits until the new odds reach
    // the cell.
    tapOdds: ({ coeff }: { readonly coeff: number }) =>
      page
        .getByTestId(/CardSingleProposal\.\d$/)
        .filter({ hasText: `+ ${coeff}` })
        .first()
        .tap(),
    // Matches part of the text, ignoring case, and waits until a match is visible.
    see: (testId: string, text: string) => page.getByTestId(testId).filter({ hasText: text }).first().waitFor(),
  };
}

/**
 * Call this before the requests of interest. The returned array keeps growing, so read it at the
 * time of the check.
 */
function recordSubmits({ page }: RunningApp) {
  const bodies: string[] = [];
  page.on('request', (request) => request.postData()?.includes(ON_SUBMIT) && bodies.push(request.postData()!));
  return bodies;
}

/** Taps twice, as an impatient user does, then waits until the button takes presses again. */
async function acceptChanges({ page }: RunningApp) {
  const button = page.getByRole('button', { name: 'ACCEPT CHANGES' });
  // A dialog that is still fading out would take the taps.
  await button.tap({ trial: true });
  // The place is measured once, and the second tap lands there 150 ms later, whatever button has
  // come up by then. The parlay test finds the book still empty afterwards, so that tap must not
  // submit.
  const box = (await button.boundingBox())!;
  for (const pause of [150, 600]) {
    await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2);
    await page.waitForTimeout(pause);
  }
}

test("a new user's flow: select odds, sign up, see the confirmation and the payout", async () => {
  const app = await openFeed();
  const { page, server, errors, first, see } = app;
  await app.tapOdds(first);
  await page.getByRole('heading', { name: 'Quick Pick' }).waitFor();
  // At +325 a stake of 1,000 wins 3,250, which makes a payout of 4,250 with the stake included.
  await press(page, '+ 1,000');
  await see('SelectionsList.Leg.Inputs.Payout', '4,250');

  await press(page, 'LOGIN or SIGN UP');
  await signUpAsNewUser(app);
  // The selection and the stake must survive the sign-up, since nothing is entered again before
  // SUBMIT.
  await see('Ticket', 'Balance: 10,000 Quarn Coins');
  await press(page, 'SUBMIT');

  await see('pickConfirmation', 'Pick Submitted');
  await see('pickConfirmation', '4,250');
  await see('HomeTopTabs.Balance', '9,000 Quarn Coins');
  expect(server.book.picks).toMatchObject([{ type: 81, currency: 333, stake: 1000, coeff: 325, payout: 4250 }]);

  await press(page, 'Close');
  // A home win settles the pick: 10,000 less the stake is 9,000, and the payout of 4,250 brings it
  // to 13,250.
  server.day.end(first.game, { home: 101, away: 99 });
  await see('HomeTopTabs.Balance', '13,250 Quarn Coins');
  // The server reports "code sent" as an error.
  expect(errors).toEqual([expect.stringContaining('status of 400')]);
});

test('a parlay whose odds change twice, before and during the submit, is placed once at the last odds', async () => {
  const app = await openFeed({ signedInAs: phones.verified });
  const { page, server, errors, ticket, first, second, see } = app;
  await app.tapOdds(first);
  await press(page, 'Minimize ticket');
  await app.tapOdds(second);
  await press(page, 'Open ticket');
  await ticket.getByRole('tab', { name: 'Parlay', selected: true }).waitFor();
  await ticket.getByRole('switch').tap();
  // After the switch the digits count as hundredths, so 555 is a stake of 5.55. The odds +325 and
  // +175 multiply it by 4.25 × 2.75 = 11.6875, which gives 64.865…, shown as 64.86.
  for (const digit of '555') await press(page, digit);
  await see('TicketTotal.Payout', '64.86');

  first.setOdds(300);
  await see('ChangeMark', '+ 300');
  await see('TicketTotal.Payout', '64.86');
  await acceptChanges(app);
  // The payout moves only once the change is accepted: 5.55 × 4 × 2.75 = 61.05.
  await see('TicketTotal.Payout', '61.05');
  expect(server.book.picks).toEqual([]);

  // The odds move while the request is held here, so it leaves the page with the old odds and
  // reaches a server that already has the new ones.
  await page.route('**/*', (route) => {
    if (route.request().postData()?.includes(ON_SUBMIT)) second.setOdds(150);
    return route.continue();
  });
  await press(page, 'SUBMIT');
  await page.getByText('The odds have changed.').waitFor();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await press(page, 'OK');
  await see('ChangeMark', '+ 150');
  expect(server.book.picks).toEqual([]);

  await acceptChanges(app);
  await press(page, 'SUBMIT');
  await see('pickConfirmation', '55.50');
  // Now 4 × 2.5 = 10, which is +900, and 555 × 10 = 5550. The array must match in length too, so a
  // pick placed twice would fail.
  expect(server.book.picks).toMatchObject([{ type: 82, currency: 331, stake: 555, coeff: 900, payout: 5550 }]);

  await press(page, 'COPY TO QUARN COINS');
  await see('HomeTopTabs.Balance', 'Quarn Coins');
  await press(page, 'Open ticket');
  // The copied ticket keeps both legs, as the unchanged odds show.
  await see('TicketTotal.Odds', '+ 900');
  expect(errors).toEqual([]);
});

test('all the coins on one pick whose reply is lost: the next press finds it, on both protocols', async () => {
  const app = await openFeed({
    signedInAs: phones.player,
    arrange: (server) => {
      server.configure({ use_place_pick_v1: true });
      server.ledger.setBalances(server.accounts.ofPhone(phones.player), { coins: 3000 });
    },
  });
  const { page, server, see } = app;
  await app.tapOdds(app.first);
  await press(page, 'MAX');
  await page.route('**/*', async (route) => {
    if (!route.request().postData()?.includes(ON_SUBMIT)) return route.continue();
    const response = await route.fetch();
    // The server has handled the request before this choice is made. Replies pass while the book
    // is empty. Once a pick is in it, the reply is dropped, so the pick exists but the page cannot
    // know.
    return server.book.picks.length > 0 ? route.abort() : route.fulfill({ response });
  });
  await press(page, 'SUBMIT');
  await page.getByText('Your pick may have been placed.').waitFor();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await press(page, 'OK');
  // The stake has already left the account, so the next press has to find the existing pick
  // instead of failing for lack of coins.
  await see('Ticket', 'Balance: 0 Quarn Coins');

  await press(page, 'SUBMIT');
  await see('pickConfirmation', '12,750');
  // Two presses, one pick: 3000 × 4.25 = 12,750.
  expect(server.book.picks).toMatchObject([{ stake: 3000, payout: 12_750 }]);
});

test('a screen reader finds only what is on top, and hears what changes on the ticket', async () => {
  const app = await openFeed({ signedInAs: phones.verified });
  const { page, ticket, first } = app;
  // Waits for the element to be attached rather than visible, because an announcement need not be
  // seen on screen.
  const heard = (text: string) => page.getByRole('status').filter({ hasText: text }).waitFor({ state: 'attached' });
  // Lookups by role skip what is hidden from the accessibility tree. Waiting for this to be
  // detached therefore means that a screen reader cannot reach the tab, even if it is still in the
  // page.
  const tabBar = page.getByRole('tab').and(page.getByTestId('tab.HOME'));
  await app.tapOdds(first);
  await minimizeTicket(page);
  await page.getByTestId('tab.PROFILE').tap();
  await page.getByRole('button', { name: 'Open ticket' }).waitFor({ state: 'detached' });

  await tabBar.tap();
  await press(page, 'Open ticket');
  await page.getByRole('dialog', { name: 'Ticket' }).and(page.locator('[aria-modal=true]')).waitFor();
  await tabBar.waitFor({ state: 'detached' });

  await ticket.getByRole('switch').tap();
  await page.getByRole('button', { name: /^SUBMIT, Min [\d.]+, Max [\d.,]+$/ }).waitFor();
  for (const digit of '555') await press(page, digit);
  first.setOdds(300);
  await heard('Odds or availability has changed.');
  await acceptChanges(app);
  await press(page, 'SUBMIT');
  await heard('Pick Submitted');
  await tabBar.waitFor();
});

test("a visitor's ticket covers neither the Sign In button nor, for a screen reader, the sign-up screen", async () => {
  const app = await openFeed();
  const { page, ticket } = app;
  await app.tapOdds(app.first);
  await press(page, 'Minimize ticket');
  // A trial tap presses nothing, but waits until the chip has stopped moving, so that its box can
  // be measured.
  await page.getByRole('button', { name: 'Open ticket' }).tap({ trial: true });
  const chip = (await page.getByTestId('ticketMinimized').boundingBox())!;
  expect(chip.y + chip.height).toBeLessThan((await page.getByTestId('NonAuthedPlaque').boundingBox())!.y);

  await press(page, 'Open ticket');
  await press(page, 'LOGIN or SIGN UP');
  await page.getByRole('button', { name: 'Continue with Email' }).waitFor();
  // The ticket may still be in the page behind the sign-up screen, but none of its buttons may be
  // exposed.
  expect(await ticket.getByRole('button').count()).toBe(0);
});

test('the chip covers neither the last odds of a game, nor the newest chat message, nor the last popular parlay', async () => {
  const app = await openFeed({ signedInAs: phones.verified });
  const { page, first } = app;
  // The item's lower edge must lie above the chip's upper edge. The chip is measured once it has
  // settled.
  const expectAboveChip = async (item: Locator) => {
    const [box, chip] = [(await item.boundingBox())!, await settledBox(page.getByTestId('ticketMinimized'))];
    expect(box.y + box.height).toBeLessThan(chip.y);
  };
  // The pointer has to be over the list for the wheel to scroll it. The repeated turns and pauses
  // allow for items that render, and lengthen the list, on the way down.
  const scrollToEnd = async (items: Locator) => {
    await items.first().hover();
    for (let turns = 0; turns < 10; turns++) {
      await page.mouse.wheel(0, 5000);
      await page.waitForTimeout(100);
    }
  };
  await app.tapOdds(first);
  await minimizeTicket(page);

  await openGame(page, first.game);
  const odds = page.getByTestId('MoreMarketsList').getByTestId(/^cell\./);
  await scrollToEnd(odds);
  await expectAboveChip(odds.last());

  await openTab(page, 'Chat');
  await write(page, 'Mine');
  // Waits until the bubble is in place and not covered, before its position is measured.
  await bubbleWith(page, 'Mine').tap({ trial: true });
  await expectAboveChip(bubbleWith(page, 'Mine'));

  await press(page, 'Back');
  await page.getByTestId('tab.ACTIVITY').tap();
  const parlays = page.getByTestId('PopularParlay');
  await scrollToEnd(parlays);
  await expectAboveChip(parlays.last());
});

test('an SGP+ ticket is priced once it is open; with too few coins, the user is sent to the shop', async () => {
  const app = await openFeed({
    signedInAs: phones.player,
    // No stake is entered in this test, and 30 coins are too few for the one that the ticket opens
    // with.
    arrange: ({ accounts, ledger }) => ledger.setBalances(accounts.ofPhone(phones.player), { coins: 30 }),
  });
  const { page, errors, ticket, see } = app;
  const requests = recordSubmits(app);
  await app.tapOdds(app.first);
  await app.tapOdds(app.over);
  await see('ticketMinimized.odds', 'SGP+');
  // While the ticket is minimized, adding legs must not send a request.
  expect(requests).toHaveLength(0);

  await press(page, 'Open ticket');
  await ticket.getByTestId('TicketTotal.Odds').waitFor();
  await press(page, 'SUBMIT');
  await see('sheet', '70 is required to submit this pick. Purchase Quarn Coins to continue.');
  await press(page, 'Buy Coins');
  await page.getByTestId('tab.COINS').and(page.locator('[aria-selected=true]')).waitFor();
  // The tab bar is reachable only after the ticket has closed.
  await page.getByTestId('tab.HOME').tap();
  // Back on the home tab the ticket is open again, or there would be nothing to minimize.
  await press(page, 'Minimize ticket');
  // Opening the ticket and pressing SUBMIT have together sent one marked request, not two.
  expect([requests.length, errors]).toEqual([1, []]);
});
