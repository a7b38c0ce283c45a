/*
 * Measures which chat bubbles redraw when something happens in a chat of 1,000 loaded messages.
 * `arrange` says the messages on the local server, `open` scrolls until the history before them
 * shows, and each row then makes one change and compares the redrawn timetokens with those it
 * expects. `newest` carries the last timetoken from `arrange` through `newMessage` to `react`.
 * Runs outside the bubbles are reported but don't decide the outcome.
 */
import { exactly, rendersDuring, SETTLING_MILLIS } from './renders';
import type { Scene } from './Scene';
import { phones } from '../../../local_server/accounts/people';
import type { LocalServer } from '../../../local_server/LocalServer';
import { isOpen } from '../../../local_server/sport/Market';
import { bubbleWith, chatInput, chatOf, messageList, openChat } from '../../../test/browser/chatSteps';
import type { RunningApp } from '../../../test/browser/openApp';

const MESSAGES = 1000;

const gameOf = ({ day }: LocalServer) => day.games[0]!;
const speakerOf = ({ community }: LocalServer) => community.players[0]!;
const say = (server: LocalServer, text: string) =>
  server.community.chatter.say(chatOf(gameOf(server)), speakerOf(server), text);

/** The timetoken of the message that was said last. */
let newest = '';

async function newMessage({ page, server }: RunningApp) {
  // Kept before `say` overwrites `newest`, since the bubble before the new one is expected to
  // redraw too.
  const previous = newest;
  const renders = await rendersDuring(page, () => {
    newest = say(server, 'Fresh');
    return bubbleWith(page, 'Fresh').waitFor();
  });
  return exactly([previous, newest], renders);
}

async function react({ page, server }: RunningApp) {
  const renders = await rendersDuring(page, () => {
    // The reaction goes to the last message, so `newest` must still hold that message's timetoken.
    server.chat.messages.reactToLast(chatOf(gameOf(server)), 'somebody', '🍀');
    return bubbleWith(page, '🍀').waitFor();
  });
  return exactly([newest], renders);
}

const typeLetter = async ({ page }: RunningApp) =>
  exactly([], await rendersDuring(page, () => chatInput(page).pressSequentially('a')));

async function typist({ page, server }: RunningApp) {
  const renders = await rendersDuring(page, () => {
    server.chat.messages.signal(chatOf(gameOf(server)), speakerOf(server).key, { type: 'typing_on' });
    return page.getByPlaceholder('1 person typing...').waitFor();
  });
  return exactly([], renders);
}

async function liveFrame({ page, server }: RunningApp) {
  const game = gameOf(server);
  const renders = await rendersDuring(page, () => {
    // The wait below sees only the score; the odds have the settling time of `rendersDuring` to
    // arrive.
    for (const { wire } of game.showcase.proposals.filter(isOpen)) server.day.moveOdds(wire.proposal_fkey, 777);
    server.day.setScore(game, { home: 177, away: 0 });
    return page.getByText('177', { exact: true }).filter({ visible: true }).first().waitFor();
  });
  return exactly([], renders);
}

export const eventChat: Scene = {
  title: `Chat tab, ${MESSAGES} messages loaded; the parts are the bubbles`,
  options: {
    signedInAs: phones.player,
    arrange(server) {
      for (let count = 1; count <= MESSAGES; count++) newest = say(server, `Line ${count}.`);
    },
  },
  partOf: 'props.envelope?.timetoken',
  async open({ page, server }) {
    await openChat(page, gameOf(server));
    const list = messageList(page);
    // The first game has a history of its own before these lines.
    while ((await list.getByText(/MARCH 13/).count()) === 0) {
      // `scrollHeight` is read anew on each pass, because it grows as older messages load. Older
      // messages lie towards the large offsets, so offset 0 is the newest end, where the changes
      // appear.
      await list.evaluate((view) => void (view.scrollTop = view.scrollHeight));
      await page.waitForTimeout(50);
    }
    await list.evaluate((view) => void (view.scrollTop = 0));
    await page.waitForTimeout(2 * SETTLING_MILLIS);
  },
  rows: [
    { change: 'a new message', goal: 'its bubble and the one before', measure: newMessage },
    { change: 'a reaction', goal: 'that bubble and no other', measure: react },
    { change: 'a typed letter', goal: 'no bubble', measure: typeLetter },
    { change: 'a typist', goal: 'no bubble', measure: typist },
    { change: 'a live frame with odds and the score', goal: 'no bubble', measure: liveFrame },
  ],
};
