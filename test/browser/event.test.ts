/*
 * Plays out the game screen in a browser against the local server and checks two views of what a
 * reader is watching: the topics held on the server's feed connections, and the focus fields that
 * the page posts in its sync requests. Games come from the server's own day, so keys, names and
 * prices are read from there and not written into the tests. Taps alternate with waits on the
 * topics, because a subscription follows a tap only after a while. The later tests also steer the
 * server itself, by losing requests, taking the feed down, and starting or ending a game.
 */
import { appForEachTest } from './appForEachTest';
import { bubbleWith, chatInput, openChat } from './chatSteps';
import { openGame, openTab, switchGame } from './eventSteps';
import { eventually } from './eventually';
import type { RunningApp } from './openApp';
import { press } from './signInSteps';
import { phones } from '../../local_server/accounts/people';
import type { Game } from '../../local_server/sport/Game';

const openApp = appForEachTest();

/** The topics of events and players, as the server has them. */
const expectTopics = ({ server }: RunningApp, ...expected: string[]) =>
  eventually(() => {
    // Duplicates are kept, so two connections on one game give its key twice. The test with two
    // readers relies on that.
    const topics = [...server.feed.connections].flatMap((connection) => [...connection.topics]);
    // Keeps what follows "conflict/" and drops topics without it: "conflict/G/player/P" becomes
    // "G/player/P". Both sides are sorted, so order does not matter, and a call with no expected
    // topics waits until none are left.
    expect(topics.flatMap((topic) => /conflict\/(.+)/.exec(topic)?.[1] ?? []).sort()).toEqual(expected.sort());
  });

async function nextFocus({ page }: RunningApp) {
  // Only requests sent after this call are seen, so the result tells the next sync and not one
  // that has already gone out.
  const request = await page.waitForRequest((it) => !!it.postData()?.includes('Feed_Sync'));
  const meta = request.postDataJSON().invocation.request.subfeed_meta;
  return [meta.focused_conflict_fkey, meta.focused_player_fkey];
}

/**
 * Gives the day's first game, in whatever phase, and a later one of its league that has not
 * started.
 */
function gamesOfFirstLeague({ server }: RunningApp) {
  const [first, ...others] = server.day.games;
  return [
    first!,
    others.find((game) => game.seat.league === first!.seat.league && game.phase === 'prematch')!,
  ] as const;
}

const playerTopic = (game: Game, index: number) => `${game.key}/player/${game.players[index]!.key}`;
const openPlayer = ({ page }: RunningApp, game: Game, index: number) =>
  press(page, `${game.players[index]!.name}, alternative lines`);

async function closePlayer({ page }: RunningApp) {
  // The position counts from the backdrop's top left corner. A tap without one would aim at the
  // middle, which an open sheet can cover.
  await page.getByTestId('backdrop').tap({ position: { x: 195, y: 10 } });
  await page.getByTestId('AltPlayerPropsModal').waitFor({ state: 'detached' });
}

test('a star, an alternative line and another game; after going back only the ticket’s topics stay', async () => {
  const app = await openApp({ signedInAs: phones.player });
  const { page, errors } = app;
  const [game, other] = gamesOfFirstLeague(app);
  await openGame(page, game);
  await expectTopics(app, game.key);

  await page.getByRole('checkbox', { name: 'Favorite: Player Points' }).tap();
  await openTab(page, 'Favorites');
  await openPlayer(app, game, 1);
  await expectTopics(app, game.key, playerTopic(game, 1));
  await closePlayer(app);
  await expectTopics(app, game.key);

  await openPlayer(app, game, 0);
  await openTab(page, 'Player Rebounds');
  const player = game.players[0]!;
  const { wire } = game.markets.find(({ plan }) => plan.player === player.key && plan.name === 'Player Rebounds')!
    .proposals[1]!;
  // The button's name is built from the wire fields. A positive price gets a plus and a space, a
  // negative one has its own minus: 120 reads "+ 120", -110 reads "-110".
  await press(
    page,
    `${wire.t_141_selection_name}, ${wire.t_151_cell_text_1}, ${wire.coeff > 0 ? '+ ' : ''}${wire.coeff}`,
  );
  const withTicket = await page.waitForRequest((it) => !!it.postData()?.includes(wire.proposal_fkey));
  expect(withTicket.postDataJSON().invocation.request.subfeed_meta.focused_ticket_data).toHaveLength(1);
  await closePlayer(app);
  // The picked line is now on the ticket, so this player's topic must outlive the sheet, unlike
  // the one opened from Favorites above.
  const ofTicket = [game.key, playerTopic(game, 0)];

  await switchGame(page, other);
  await openTab(page, 'Favorites');
  await page.getByRole('button', { name: `${other.players[0]!.name}, alternative lines` }).waitFor();
  expect(await page.getByTestId('MoreMarketsList').getByRole('checkbox', { checked: true }).count()).toBe(1);
  expect(await page.getByTestId('MoreMarketsList').getByText('GAME LINES').count()).toBe(0);
  await expectTopics(app, ...ofTicket, other.key);
  expect(await nextFocus(app)).toEqual([other.key, '']);

  await press(page, 'Back');
  await expectTopics(app, ...ofTicket);
  expect(await nextFocus(app)).toEqual(['', '']);
  expect(errors).toEqual([]);
});

test('markets that fail to load can be refreshed; a game that ends closes its player sheet and releases it', async () => {
  const app = await openApp();
  const { page, server } = app;
  const [game] = gamesOfFirstLeague(app);
  // The socket and the polls would bring the markets too.
  await page.getByTestId('channel.101').waitFor();
  server.feed.isDown = true;
  server.feed.drop();
  // The fault has no end of its own: repeated requests for this game are lost too, until the
  // faults are cleared.
  server.faults.add({ kind: 'lostRequest', on: `"focused_conflict_fkey":"${game.key}"`, times: Infinity });
  await openGame(page, game);
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  server.faults.clear();
  server.faults.add({ kind: 'lostRequest', on: /"code":305[56]/, times: Infinity });
  await press(page, 'Refresh');

  await press(page, 'Show All');
  server.faults.clear();
  server.feed.isDown = false;
  await openPlayer(app, game, 7);
  await page.getByText('No Alt Props Found').waitFor();
  await expectTopics(app, game.key, playerTopic(game, 7));

  const { key } = game;
  server.day.end(game);
  await page.getByRole('button', { name: 'Go Back' }).waitFor();
  // The end of the game releases the player's topic only. The game's own topic stays until the
  // reader goes back.
  await expectTopics(app, key);
  expect(await nextFocus(app)).toEqual([key, '']);
  expect(await page.getByTestId('MoreMarketsHeader').innerText()).toContain(game.title);
  await press(page, 'Go Back');
  await expectTopics(app);
});

test('when a game starts, its tabs and half-written messages stay, and its readers share one chat', async () => {
  const ann = await openApp({ signedInAs: phones.player });
  const { server } = ann;
  const bob = await openApp({ signedInAs: phones.verified, server, platform: 'android' });
  const [, game] = gamesOfFirstLeague(ann);
  await openChat(ann.page, game);
  await chatInput(ann.page).fill('Here we');
  await openGame(bob.page, game);
  await openTab(bob.page, 'Player Props');

  server.day.start(game);
  for (const { page } of [ann, bob]) await page.getByTestId('MoreMarketsHeader').getByText('Q1').waitFor();
  await expectTopics(ann, game.key, game.key);
  expect(await bob.page.getByRole('tab', { selected: true }).last().innerText()).toBe('Player Props');

  await openTab(bob.page, 'Chat');
  // These keys are added to the draft, whereas `fill` would replace it. "Here we" and " go" make
  // the expected bubble only if the draft survived the start.
  await chatInput(ann.page).pressSequentially(' go');
  await press(ann.page, 'Send');
  await bubbleWith(bob.page, 'Here we go').waitFor();
});
