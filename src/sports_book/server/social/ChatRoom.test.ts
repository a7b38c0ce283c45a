import { ServerClock } from '@/common/time/ServerClock';
import { getMessageEditedText, readChatMessage } from '@/model/social/chatMessages';
import { ServerSettings } from '@/server/api/profiles/ServerSettings';
import { AppStore } from '@/store/AppStore';
import { enterAs, enterAsVisitor } from '@test/enterAs';
import { replaceNetwork } from '@test/replaceNetwork';

import { ChatClient } from './ChatClient';
import { ChatRoom } from './ChatRoom';
import { PubNubManager } from './PubNubManager';
import { SocialFeedAPI } from './SocialFeedAPI';
import { phones } from '../../../../local_server/accounts/people';
import { type Damage, damages } from '../../../../local_server/Faults';
import { LocalServer } from '../../../../local_server/LocalServer';
import { html, json } from '../../../../local_server/Route';

const A = 'a';
const B = 'b';
const ANN = 'qobj__sb_user_profile__1';

let server: LocalServer;
let me: ReturnType<typeof enterAs>;
let closers: (() => void)[];

const numbers = (from: number, to: number) => Array.from({ length: to - from }, (_, index) => `${from + index}`);
const say = (texts: string[], channel = A) => texts.map((text) => server.chat.messages.say(channel, ANN, { text }));
const textsOf = ({ history }: ChatRoom) => history.messages.get().map((envelope) => readChatMessage(envelope).text);
const present = (channel = A) => server.chat.presence.usersIn(channel);
const dialog = () => JSON.stringify(AppStore.staticGetState().coreAppUI);

async function until(read: () => unknown, expected: unknown) {
  const end = Date.now() + 8000;
  while (JSON.stringify(read()) !== JSON.stringify(expected) && Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
  expect(read()).toEqual(expected);
}

function open(channel = A) {
  const room = new ChatRoom(PubNubManager.ChatSdkInstance!, channel);
  const close = room.open();
  closers.push(close);
  return Object.assign(room, { close });
}

async function connected(channel = A) {
  const room = open(channel);
  await until(() => room.presence.get().isUserListed, true);
  // A signal arrives only through the subscription.
  await until(() => {
    server.chat.messages.signal(channel, ANN, { type: 'typing_on' });
    return room.typing.typists.get();
  }, 1);
  return room;
}

async function scrollToStart({ history }: ChatRoom) {
  while (!history.paginationEnd.get()) await history.fetchHistory();
}

beforeEach(async () => {
  server = new LocalServer({ events: 2, clock: 'manual' });
  ServerSettings.localOrigin = await server.start();
  jest.spyOn(ServerClock, 'server_stamp_millis').mockImplementation(() => server.clock.now);
  replaceNetwork((call) => server.handle(call));
  me = enterAs(server, phones.player);
  await SocialFeedAPI.safeBackgroundGetUserProfile(me.userKey);
  await PubNubManager.init(me.account.id);
  closers = [];
});

afterEach(async () => {
  closers.forEach((close) => close());
  enterAsVisitor();
  PubNubManager.resetChatClient();
  await server.stop();
  jest.restoreAllMocks();
});

describe('the history', () => {
  test('comes page by page, one request at a time, and deleted messages do not end it', async () => {
    const timetokens = say(numbers(0, 80));
    for (const deleted of timetokens.slice(30, 56)) server.chat.messages.act(A, deleted, 'deleted', 'x', 'service');
    const room = await connected();
    const lengths = [];
    while (!room.history.paginationEnd.get()) {
      await Promise.all([room.history.fetchHistory(), room.history.fetchHistory()]);
      lengths.push(textsOf(room).length);
    }
    expect(lengths).toEqual([25, 75, 80]); // the second page has nothing to show, so the third follows at once
    expect(textsOf(room)).toEqual(numbers(0, 80));
  });

  test('goes on through hundreds of deleted messages until there is enough to show', async () => {
    say(['first']);
    for (const deleted of say(numbers(0, 150))) server.chat.messages.act(A, deleted, 'deleted', 'x', ANN);
    say(['last']);
    const { history } = await connected();
    await history.fetchHistory();
    expect([history.messages.get().length, history.paginationEnd.get()]).toEqual([152, true]);
  });

  test('goes on after a short page that is marked with "more"', async () => {
    const [, timetoken] = say(['old', 'new']);
    const room = await connected();
    const channels = { [A]: [{ channel: A, timetoken: timetoken!, message: { text: 'new' } }] };
    const more = { url: '', start: timetoken!, max: 25 };
    jest.spyOn(PubNubManager.ChatSdkInstance!.sdk, 'fetchMessages').mockResolvedValueOnce({ channels, more });
    await scrollToStart(room);
    expect(textsOf(room)).toEqual(['old', 'new']);
  });

  test('keeps an action that arrives while its page is on the way', async () => {
    const [timetoken] = say(['helo']);
    const room = await connected();
    const { history } = ChatClient.prototype;
    jest.spyOn(ChatClient.prototype, 'history').mockImplementationOnce(async function (this: ChatClient, channel) {
      const page = await history.call(this, channel);
      server.chat.messages.edit(A, timetoken!, ANN, 'hello');
      say(['next']);
      await until(() => textsOf(room), ['next']);
      return page;
    });
    await room.history.fetchFirstPage();
    expect(room.history.messages.get().map(getMessageEditedText)).toEqual(['hello', undefined]);
  });
});

describe('every message shows once', () => {
  test('if it is said between the first page and the first connection', async () => {
    say(['before']);
    server.faults.add({ kind: 'delay', millis: 400, on: '/v2/subscribe' });
    const room = open();
    await room.history.fetchFirstPage();
    say(['between']);
    await until(() => textsOf(room), ['before', 'between']);
  });

  test('after the token has expired', async () => {
    const room = await connected();
    await room.history.fetchFirstPage();
    server.faults.add({ kind: 'delay', millis: 200, on: 'Get_Chat_Token' });
    server.chat.tokens.expire(me.userKey);
    say(['0']); // ends the running long poll, so that the next one is refused
    await until(() => textsOf(room), ['0']);
    say(['1']);
    expect(await room.send('2', 'gone')).toBe(true);
    await until(() => textsOf(room), numbers(0, 3));
  });

  test.each<[string, Damage]>([
    ['a web page', () => html('<h1>Free Wi-Fi</h1>')],
    ['half a reply', damages.truncated],
    ['a reply without its fields', () => json({})],
    ['a position that the service then rejects', () => json({ t: { t: 'x', r: 1 }, m: [] })],
  ])('after the subscription got %s', async (_, damage) => {
    jest.spyOn(console, 'error').mockImplementation(); // the SDK logs what it cannot read
    const room = await connected();
    await room.history.fetchFirstPage();
    server.faults.add({ kind: 'damagedReply', damage, on: '/v2/subscribe' });
    say(['0']);
    await until(() => textsOf(room), ['0']);
    say(['1']);
    await until(() => textsOf(room), ['0', '1']);
  });

  test('after an event that cannot be read, even if it is sent again', async () => {
    const room = await connected();
    await room.history.fetchFirstPage();
    server.chat.messages.say(`${A}-pnpres`, '', null);
    say(['0']);
    await until(() => textsOf(room), ['0']);
    say(['1']);
    await until(() => textsOf(room), ['0', '1']);
  });

  test("if it is the user's own and the subscription is down, and those missed before it follow", async () => {
    const room = await connected();
    await room.history.fetchFirstPage();
    say(['0']);
    await until(() => textsOf(room), ['0']);
    server.faults.add({ kind: 'httpStatus', status: 404, on: '/v2/subscribe', times: Infinity });
    PubNubManager.ChatSdkInstance!.resume();
    say(numbers(1, 41));
    expect(await room.send('41', 'gone')).toBe(true);
    expect(textsOf(room)).toEqual(['0', '41']);
    server.faults.clear();
    await until(() => textsOf(room), numbers(0, 42));
  });

  test('if the first page failed because the token could not be renewed', async () => {
    say(['before']);
    server.chat.tokens.expire(me.userKey);
    server.faults.add({ kind: 'lostRequest', on: 'Get_Chat_Token', times: Infinity });
    const room = open();
    await room.history.fetchFirstPage();
    expect(dialog()).toContain('Chat unavailable');
    server.faults.clear();
    await until(() => textsOf(room), ['before']);
  });

  // The service replays nothing here, as after a long break.
  test.each([
    { missed: 60, loaded: numbers(0, 61) },
    { missed: 230, loaded: numbers(31, 231) },
  ])('after a break in which $missed were missed', async ({ missed, loaded }) => {
    say(['0']);
    const room = await connected();
    await room.history.fetchFirstPage();
    const { sdk } = PubNubManager.ChatSdkInstance!;
    sdk.disconnect();
    const last = say(numbers(1, missed + 1)).at(-1);
    sdk.reconnect({ timetoken: last });
    await until(() => textsOf(room), loaded);
    await scrollToStart(room);
    expect(textsOf(room)).toEqual(numbers(0, missed + 1));
  });
});

test('each room gets only its own channel, which stays subscribed until its last room closes', async () => {
  const [first, second, other] = [await connected(), await connected(), await connected(B)];
  first.close();
  say(['for a']);
  say(['for b'], B);
  await until(() => [first, second, other].map(textsOf), [[], ['for a'], ['for b']]);

  second.close();
  await until(() => [present(A), present(B)], [[], [me.userKey]]);
  say(['meanwhile']);
  const again = await connected();
  await scrollToStart(again);
  expect(textsOf(again)).toEqual(['for a', 'meanwhile']);
});

test('the occupancy follows joins, leaves and the interval reports of a busy channel', async () => {
  server.chat.presence.enter(A, ANN, 5);
  const { presence } = await connected();
  await until(presence.get, { occupancy: 2, isUserListed: true });
  server.advance(6000);
  await until(presence.get, { occupancy: 1, isUserListed: true });
  server.chat.messages.say(`${A}-pnpres`, '', { action: 'interval', occupancy: 140, timeout: [me.userKey] });
  await until(presence.get, { occupancy: 140, isUserListed: false });
});

test('a message whose reply is lost counts as sent if the subscription brings it soon', async () => {
  const room = await connected();
  server.faults.add({ kind: 'delayedReply', millis: 300, on: '/v2/subscribe' });
  say(['0']); // ends the running long poll
  await until(() => textsOf(room), ['0']);
  server.faults.add({ kind: 'lostReply', on: '/publish' });
  expect(await room.send('1', 'gone')).toBe(true);
  expect(textsOf(room)).toEqual(['0', '1']);
  expect(dialog()).not.toContain('Error');
});

test.each([
  { fault: { kind: 'httpStatus', status: 500, on: '/publish' }, told: '31000' },
  { fault: { kind: 'lostRequest', on: 'Get_Chat_Token' }, told: 'Chat unavailable' },
] as const)('a send that fails says "$told" and does not count as sent', async ({ fault, told }) => {
  const room = new ChatRoom(PubNubManager.ChatSdkInstance!, A);
  server.chat.tokens.revoke(me.userKey);
  server.faults.add({ ...fault, times: Infinity });
  expect(await room.send('lost', 'gone')).toBe(false);
  expect(dialog()).toContain(told);
});
