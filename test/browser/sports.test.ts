/*
 * Drives the sports screens in a browser while the tests change the games of the local server's
 * day. A test opens the app, taps its way to a channel or a search, and then compares the page
 * with the server: the cards against the day's events in order of weight, and the subscribed
 * topics against the selected channel. Expected lists come from the server's state at the moment
 * of the check, so changes to the day must come first. Page and server settle at their own pace,
 * so such checks repeat until they hold.
 */
import type { Page } from 'playwright-core';

import { appForEachTest } from './appForEachTest';
import { eventually } from './eventually';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';
import type { LocalServer } from '../../local_server/LocalServer';
import { HOME_CHANNEL, LIVE_CHANNEL } from '../../local_server/sport/channels';

const openApp = appForEachTest();

const HOOPS = 101;
const SUMMER_HOOPS = 104;
const SOCCER = 301;
const FEED = 'SportsBookScreen.EventsList';
const RESULTS = 'SearchEventScreen.EventsList';

/**
 * The role matters as well as the test id: a tab that is hidden from the accessibility tree does
 * not match.
 */
const channel = (page: Page, id: number) => page.getByRole('tab').and(page.getByTestId(`channel.${id}`));

/**
 * Gathers the topics of all open connections without removing duplicates, so a second connection
 * or a leftover subscription makes the comparison in expectTopics fail.
 */
const topics = (server: LocalServer) => [...server.feed.connections].flatMap(({ topics }) => [...topics]).sort();
/**
 * The topics arrive sorted, so `others` must be sorted too and must fall between the channel and
 * the heartbeat. "/v3/conflict/…" does, as "ch" < "co" < "h".
 */
const expectTopics = (server: LocalServer, channelId: number, ...others: string[]) =>
  eventually(() => expect(topics(server)).toEqual([`/v3/channel/${channelId}`, ...others, '/v3/heartbeat']));

/** Returns the text of every card in a list, by scrolling through the list and then back to the top. */
async function readCards(page: Page, list: string) {
  const scroller = page.getByTestId(`${list}.List`);
  // The end anchor keeps out elements inside a card whose test ids go on after the container's
  // name.
  const cards = scroller.getByTestId(/listItem\.\d+\.(SharedCardContainer|CardSharedContainer)$/);
  const texts: string[] = [];
  // The height is read again before each step, because it can change as cards render. At a height
  // of 1200 the steps are 0, 500 and 1000.
  for (let top = 0; top < (await scroller.evaluate((element) => element.scrollHeight)); top += 500) {
    await scroller.evaluate((element, y) => void (element.scrollTop = y), top);
    await page.waitForTimeout(100);
    const shown = await cards.evaluateAll((all) => all.map((it) => ({ id: it.dataset.testid, text: it.textContent })));
    // The card's number in the list is its slot, so a card seen at two scroll positions is stored
    // once. A number that never shows up leaves a hole, which matches no expected title.
    for (const { id = '', text } of shown) texts[Number(/\d+/.exec(id))] = text;
  }
  await scroller.evaluate((element) => void (element.scrollTop = 0));
  return texts;
}

/**
 * Both types are taken from the server's own data, so they follow its shape without a second
 * definition.
 */
type Game = LocalServer['day']['games'][number];
type SportEvent = LocalServer['day']['events'][number];

/**
 * Smaller weights come first. The filter returns a new array, so sorting it leaves the server's
 * own order alone.
 */
const eventsOf = (server: LocalServer, channelId: number) =>
  server.day.events
    .filter(({ listing }) => listing.filters.includes(channelId))
    .sort((one, other) => one.listing.weight - other.listing.weight);

/** Expects exactly one card for each of these events, in order. A game is identified by its two teams. */
async function expectCards(page: Page, server: LocalServer, events: readonly SportEvent[], list = FEED) {
  const isOn = (text: string) => (game: Game) =>
    text.includes(game.listing.home.name) && text.includes(game.listing.away.name);
  // Events are matched to games by identity. One that is not a game becomes "no game", so its
  // place in the order is checked but not its content: game, other event, game gives [title, "no
  // game", title].
  const expected = events.map((event) => server.day.games.find((game) => game === event)?.title ?? 'no game');
  // Without this, an empty expectation would pass on a list that has not loaded any cards.
  expect(expected).not.toEqual([]);
  await eventually(async () => {
    const cards = await readCards(page, list);
    expect(cards.map((text) => server.day.games.find(isOn(text ?? ''))?.title ?? 'no game')).toEqual(expected);
  });
}

test('the main flow: pick a channel, see odds move, add and remove a leg, search, open a league', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.player });
  await channel(page, HOOPS).tap();
  await expectTopics(server, HOOPS);

  // From here on polls get no response, so only the live feed can deliver the new odds.
  await page.route('**/*', (route) =>
    route.request().postData()?.includes('Feed_Sync') ? undefined : route.continue(),
  );
  // The game with the lowest weight should be the top card, which is why the cell below is looked
  // for in listItem.0.
  const game = eventsOf(server, HOOPS)[0]!;
  const moneyline = game.showcase.proposals.at(-1)!;
  server.day.moveOdds(moneyline.wire.proposal_fkey, 1234);
  const cell = page.getByTestId(new RegExp(`${FEED}.listItem.0.CardSingleProposal.\\d$`)).filter({ hasText: '1234' });
  await cell.waitFor();
  await page.unrouteAll({ behavior: 'ignoreErrors' });

  await cell.tap();
  // A selected cell means that the leg is on the ticket, which also adds a conflict topic for its
  // game.
  await cell.and(page.locator('[aria-selected=true]')).waitFor();
  await expectTopics(server, HOOPS, `/v3/conflict/${game.key}`);
  await press(page, 'Minimize ticket');
  await channel(page, HOME_CHANNEL).tap();
  // The same offer also shows on the home channel. Tapping it there, already selected, takes the
  // leg off again, and the conflict topic must go with it.
  const homeCell = page.getByTestId(/CardHomeProposal.\d.CardCellWrapper$/).filter({ hasText: '1234' });
  await homeCell.and(page.locator('[aria-selected=true]')).tap();
  await homeCell.and(page.locator('[aria-selected=false]')).waitFor();
  await expectTopics(server, HOME_CHANNEL);

  await press(page, 'Search');
  // Upper case shows that the search ignores case.
  await page.getByPlaceholder('Search').fill(game.listing.home.name.toUpperCase());
  await expectCards(page, server, [game], RESULTS);
  await page.getByPlaceholder('Search').fill('nobody');
  await page.getByTestId(`${RESULTS}.List`).getByText('There are no games available').waitFor();
  await press(page, 'Clear search');
  // "nobody" left no cards, so a card with number 2 proves that the full list is back.
  await page
    .getByTestId(new RegExp(`${RESULTS}.listItem.2`))
    .first()
    .waitFor();
  expect(await page.getByPlaceholder('Search').inputValue()).toBe('');
  await press(page, 'Back');

  await press(page, 'All Sports');
  await page.getByRole('button', { name: 'Show More' }).first().tap();
  await page.getByTestId(`league.${SUMMER_HOOPS}`).tap();
  await channel(page, SUMMER_HOOPS).and(page.locator('[aria-selected=true]')).waitFor();
  await expectTopics(server, SUMMER_HOOPS);
  await expectCards(page, server, eventsOf(server, SUMMER_HOOPS));
  expect(errors).toEqual([]);
});

test('the feed follows the channel, and lists each event once while games start and end', async () => {
  const { page, server, errors } = await openApp({ platform: 'android' });
  await expectTopics(server, HOME_CHANNEL);
  await expectCards(page, server, eventsOf(server, HOME_CHANNEL));

  await channel(page, SOCCER).tap();
  await expectTopics(server, SOCCER);
  const soccer = server.day.games.filter(({ listing }) => listing.channel === SOCCER);
  server.day.start(soccer.find(({ phase }) => phase === 'prematch')!);
  server.day.end(soccer.find(({ phase }) => phase === 'inplay')!);
  // The expected cards are worked out after the start and the end, so they reflect both changes.
  await expectCards(page, server, eventsOf(server, SOCCER));

  // The next connection subscribes to the channel that was selected while offline.
  server.feed.isDown = true;
  // The feed is already down at this point, so the page cannot reconnect before the next channel
  // is tapped.
  server.feed.drop();
  await channel(page, LIVE_CHANNEL).tap();
  await page.getByTestId('SubChannels').waitFor();
  server.feed.isDown = false;
  // The live channel has no topic of its own here: the page subscribes to its first league.
  await expectTopics(server, HOOPS);

  await channel(page, SOCCER).tap();
  await expectTopics(server, SOCCER);
  // Under the live channel, the soccer tab lists just the games in play, unlike the same tab in
  // the main bar.
  const liveSoccer = eventsOf(server, SOCCER).filter(({ phase }) => phase === 'inplay');
  await expectCards(page, server, liveSoccer);

  await press(page, 'Back to all channels');
  await expectTopics(server, HOME_CHANNEL);
  // Dropping the connection makes the browser log WebSocket errors, which are expected here.
  expect(errors.filter((error) => !error.includes('WebSocket'))).toEqual([]);
});

test('a visitor reads How to Play once, and can return from every tab and from sign-up and sign-in', async () => {
  const { page, errors } = await openApp({ unseen: ['howToPlay'] });
  await press(page, 'Got it');
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  // After the reload the dialog must stay away. That is checked at the end, once the tabs and both
  // doors have been visited.
  await page.reload();
  // HOME comes last, because the steps after the loop start from there.
  for (const tab of ['ACTIVITY', 'PROFILE', 'CASINO', 'COINS', 'HOME']) {
    await page.getByTestId(`tab.${tab}`).tap();
    await page.getByTestId(`tab.${tab}`).and(page.locator('[aria-selected=true]')).waitFor();
  }
  for (const door of ['Sign Up', 'Sign In']) {
    await page.getByTestId('NonAuthedPlaque').getByRole('button', { name: door }).tap();
    await page.getByRole('button', { name: /^(Back|Close)$/ }).tap();
  }
  await channel(page, HOOPS).tap();
  expect(await page.getByRole('dialog').count()).toBe(0);
  expect(errors).toEqual([]);
});

const cardsOf = (page: Page, list: string) =>
  page.getByTestId(new RegExp(`^${list}.listItem.\\d+.(SharedCardContainer|CardSharedContainer)$`));
/**
 * Keeps the feed's order but leaves out events that are not games.
 */
const gamesOf = (server: LocalServer, channelId: number) =>
  eventsOf(server, channelId).flatMap((event) => server.day.games.filter((game) => game === event));

test('the cards stay in place when a game above them ends, and a list at its top stays there', async () => {
  const { page, server, errors } = await openApp({ signedInAs: phones.player });
  await channel(page, HOOPS).tap();
  await expectTopics(server, HOOPS);
  const scroller = page.getByTestId(`${FEED}.List`);
  const scrollTop = () => scroller.evaluate((element) => element.scrollTop);
  const scrollTo = (y: number) =>
    scroller.evaluate((element, top) => void (element.scrollTop = top), y).then(() => page.waitForTimeout(500));
  const cardOf = (game: Game) => cardsOf(page, FEED).filter({ hasText: game.listing.home.name });
  // Rounded, so that fractions of a pixel do not count as movement.
  const topOf = async (game: Game) => Math.round((await cardOf(game).boundingBox())!.y);

  const games = gamesOf(server, HOOPS);
  await cardOf(games[0]!).waitFor();
  await scrollTo(450);
  const before = await topOf(games[2]!);
  // The next game takes over the seat, and would otherwise fill the gap.
  Object.assign(games[0]!.seat, { weight: 999 });
  server.day.end(games[0]!);
  // The list makes up for the lost card by scrolling up by its height. Waiting for this first
  // keeps the comparison below from passing before the card is gone.
  await eventually(async () => expect(await scrollTop()).toBeLessThan(450));
  await page.waitForTimeout(300);
  expect(await topOf(games[2]!)).toBe(before);

  await scrollTo(0);
  // The last game that has not started gets weight 1, so it has to travel from far down the list
  // to the top.
  const promoted = games.findLast(({ phase }) => phase === 'prematch')!;
  Object.assign(promoted.listing, { weight: 1 });
  server.day.start(promoted);
  await cardOf(promoted)
    .and(page.getByTestId(/listItem\.0\./))
    .waitFor();
  await page.waitForTimeout(300);
  // If the list held its cards in place here as well, the new first card would end up above the
  // visible part and scrollTop would exceed 0.
  expect(await scrollTop()).toBe(0);

  await press(page, 'Search');
  const results = page.getByTestId(`${RESULTS}.List`);
  await cardsOf(page, RESULTS).first().waitFor();
  await results.evaluate((element) => void (element.scrollTop = 900));
  await page.waitForTimeout(500);
  await page.getByPlaceholder('Search').fill('a');
  // A new query must bring the results back to the top, even after scrolling down.
  await eventually(async () => expect(await results.evaluate((element) => element.scrollTop)).toBe(0));
  expect(errors).toEqual([]);
});

test('when the last game of the selected live league ends, the feed moves to the first league', async () => {
  const { page, server } = await openApp();
  await channel(page, LIVE_CHANNEL).tap();
  // The search is limited to the sub-channels, since the main bar uses the same test ids.
  const league = (id: number) => page.getByTestId('SubChannels').getByTestId(`channel.${id}`);
  await league(SOCCER).tap();
  await expectTopics(server, SOCCER);

  // The list of games is built once, before the first one ends, so ending games does not disturb
  // the loop.
  for (const game of gamesOf(server, SOCCER)) if (game.phase === 'inplay') server.day.end(game);
  await expectTopics(server, HOOPS);
  await league(HOOPS).and(page.locator('[aria-selected=true]')).waitFor();
  await cardsOf(page, FEED).first().waitFor();
});

test('the fade of the channel bar reaches the last visible label, to show that more follow', async () => {
  const { page } = await openApp();
  const label = (await channel(page, SOCCER).getByText('Soccer').boundingBox())!;
  const fade = (await page.getByTestId('channelBarFade').boundingBox())!;
  // The middle of the label must lie within the fade. With a label at 300 that is 60 wide, the
  // fade has to start before 330 and end after it.
  expect(fade.x).toBeLessThan(label.x + label.width / 2);
  expect(fade.x + fade.width).toBeGreaterThan(label.x + label.width / 2);
});
