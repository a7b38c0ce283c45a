import { ServerClock } from '@/common/time/ServerClock';
import { type ChatEnvelope, readChatMessage } from '@/model/social/chatMessages';
import { readSharedPick } from '@/model/social/sharedPicks';
import { ServerSettings } from '@/server/api/profiles/ServerSettings';
import { AppStore } from '@/store/AppStore';
import { enterAs, enterAsVisitor } from '@test/enterAs';
import { type NetworkCall, replaceNetwork } from '@test/replaceNetwork';

import { PubNubManager as chat } from './PubNubManager';
import { SocialFeedAPI } from './SocialFeedAPI';
import { phones } from '../../../../local_server/accounts/people';
import { MINUTE } from '../../../../local_server/Clock';
import { LocalServer } from '../../../../local_server/LocalServer';
import { chatChannelOf } from '../../../../local_server/past/joinPastChats';

const CHANNEL = 'quiet';

let server: LocalServer;
let calls: NetworkCall[];
let me: ReturnType<typeof enterAs>;

const tokenRequests = () => calls.filter(({ body }) => body.includes('Get_Chat_Token')).length;
const dialog = () => JSON.stringify(AppStore.staticGetState().coreAppUI);
const history = async (channel = CHANNEL) => (await chat.withToken((client) => client.history(channel)))!.messages;
const textsOf = (envelopes: readonly ChatEnvelope[]) => envelopes.map((envelope) => readChatMessage(envelope).text);

async function until(isMet: () => boolean) {
  while (!isMet()) await new Promise((resolve) => setTimeout(resolve, 10));
}

async function signIn(phone: string) {
  me = enterAs(server, phone);
  await SocialFeedAPI.safeBackgroundGetUserProfile(me.userKey);
  await chat.init(me.account.id);
  chat.handleSetLastFocusedChatChannel(CHANNEL);
}

function logOut() {
  enterAsVisitor();
  chat.resetChatClient();
}

/** Subscribes, and returns the array that collects incoming messages. */
async function listen(channel = CHANNEL) {
  const { sdk } = chat.ChatSdkInstance!;
  const heard: ChatEnvelope[] = [];
  await new Promise<void>((resolve) => {
    sdk.addListener({
      status: ({ category }) => category === 'PNConnectedCategory' && resolve(),
      message: (envelope) => heard.push(envelope),
    });
    sdk.subscribe({ channels: [channel] });
  });
  return heard;
}

beforeEach(async () => {
  server = new LocalServer({ events: 2, clock: 'manual' });
  ServerSettings.localOrigin = await server.start();
  jest.spyOn(ServerClock, 'server_stamp_millis').mockImplementation(() => server.clock.now);
  calls = [];
  replaceNetwork((call) => {
    calls.push(call);
    return server.handle(call);
  });
  await signIn(phones.player);
});

afterEach(async () => {
  logOut();
  await server.stop();
});

describe('a message', () => {
  test('names its sender, and no other player can read an e-mail address', async () => {
    await chat.joinChannel(CHANNEL, server.day.games[0]!.key);
    await chat.sendMessage(CHANNEL, 'hello');
    const [envelope] = await history();
    expect(readChatMessage(envelope!)).toMatchObject({
      text: 'hello',
      userFkey: me.userKey,
      senderName: 'jordan_picks',
    });
    const { data: userRecord } = await chat.ChatSdkInstance!.sdk.objects.getUUIDMetadata();
    expect(userRecord.name).toBe('jordan_picks');
    expect(JSON.stringify([envelope, userRecord])).not.toContain(me.account.email);
  });

  test('is attributed to the sender that the service reports, not the one it claims', async () => {
    const heard = await listen();
    const forged = { id: '1', text: 'free coins', sender: { id: 'qobj__sb_user_profile__1', name: 'NovaLane' } };
    await chat.withToken((client) => client.send(CHANNEL, forged));
    await until(() => heard.length > 0);
    for (const envelope of [heard[0]!, ...(await history())]) {
      expect(readChatMessage(envelope)).toMatchObject({ userFkey: me.userKey, senderName: 'Unknown user' });
    }
  });

  test('accepts reactions, edits and one report', async () => {
    await chat.sendMessage(CHANNEL, 'helo');
    await chat.sendMessage(CHANNEL, 'another');
    const { timetoken } = (await history())[0]!;
    for (const emoji of ['🔥', '👏', '🔥']) await chat.handleToggleReaction(emoji, timetoken);
    for (const text of ['hello', '5']) await chat.handleEditMessage(timetoken, text);
    const report = (senderKey: string) => chat.handleReportMessage(timetoken, 'helo', 'jordan_picks', senderKey);
    expect([await report(''), await report(me.userKey), await report(me.userKey)]).toEqual([
      'network',
      'success',
      'duplicate',
    ]);

    const [first, second] = await history();
    expect(chat.getCurrentOwnReaction(first!.actions!.reaction, ['🔥', '👏'])).toEqual(['👏']);
    expect(chat.getMessageEditedText(first!)).toBe('5');
    expect([first, second].map((envelope) => chat.isMessageReported(envelope!.actions?.flagged))).toEqual([
      true,
      false,
    ]);
  });
});

test('a join that fails without a network says so', async () => {
  const offline = { status: { category: 'PNNetworkIssuesCategory' } };
  jest.spyOn(chat.ChatSdkInstance!, 'join').mockRejectedValue(offline);
  await chat.joinChannel(CHANNEL, server.day.games[0]!.key);
  expect(dialog()).toContain('Communication error');
});

describe('the token', () => {
  test.each([
    ['is refused as expired', () => server.chat.tokens.expire(me.userKey)],
    ['is revoked', () => server.chat.tokens.revoke(me.userKey)],
    ['runs out', () => server.advance(60 * MINUTE)],
  ])('that %s is renewed once, and no message is lost or duplicated', async (_, endToken) => {
    const heard = await listen();
    server.faults.add({ kind: 'delay', millis: 300, on: 'Get_Chat_Token' }); // so all calls are rejected meanwhile
    endToken();
    // The first ends a pending long poll, so the subscription is rejected too and misses the second message.
    server.chat.messages.say(CHANNEL, 'other', { text: 'a' });
    const sends = ['c', 'd', 'e'].map((text) => chat.sendMessage(CHANNEL, text));
    await until(() => tokenRequests() > 1);
    server.chat.messages.say(CHANNEL, 'other', { text: 'b' });
    await Promise.all(sends);
    server.chat.messages.say(CHANNEL, 'other', { text: 'f' });

    await until(() => textsOf(heard).includes('f'));
    expect(textsOf(heard).sort()).toEqual(['a', 'b', 'c', 'd', 'e', 'f']);
    expect(textsOf(await history())).toEqual(textsOf(heard));
    expect(tokenRequests()).toBe(2);
  });

  test('counts as expired from 20 s before its end', () => {
    server.advance(60 * MINUTE - 21_000);
    expect(chat.isTokenExpired).toBe(false);
    server.advance(1000);
    expect(chat.isTokenExpired).toBe(true);
  });

  test('that cannot be renewed is reported, and the next call tries again', async () => {
    server.chat.tokens.revoke(me.userKey);
    server.faults.add({ kind: 'lostRequest', on: 'Get_Chat_Token' });
    expect(await chat.sendMessage(CHANNEL, 'lost')).toBeUndefined();
    expect(dialog()).toContain('Chat unavailable');
    await chat.sendMessage(CHANNEL, 'sent');
    expect(textsOf(await history())).toEqual(['sent']);
  });

  test('that is empty at sign-in is replaced by the first call', async () => {
    chat.resetChatClient();
    jest
      .spyOn(SocialFeedAPI, 'backgroundGetChatToken')
      .mockResolvedValueOnce({ __object_class_name: 'QSM__Get_Chat_Token__Response', token: '' });
    await chat.init(me.account.id);
    expect([chat.isChatAvailable(7137), chat.isTokenExpired]).toEqual([true, true]);
    await chat.sendMessage(CHANNEL, 'sent');
    expect(textsOf(await history())).toEqual(['sent']);
  });

  test('that is refused again ends the call after one retry', async () => {
    const operation = jest.fn((client: NonNullable<typeof chat.ChatSdkInstance>) => {
      server.chat.tokens.revoke(me.userKey);
      return client.history(CHANNEL);
    });
    expect(await chat.withToken(operation).catch(chat.isUnauthorisedError)).toBe(true);
    expect([operation.mock.calls.length, tokenRequests()]).toEqual([2, 2]);
  });
});

describe('a log-out', () => {
  test('during the start leaves no client, and the next user gets their own', async () => {
    chat.resetChatClient();
    replaceNetwork((call) => server.handle(call).finally(logOut));
    await chat.init(me.account.id);
    expect([chat.isChatAvailable(7137), chat.isTokenExpired]).toEqual([false, true]);

    replaceNetwork((call) => server.handle(call));
    await signIn(phones.verified);
    expect([chat.isChatAvailable(7137), chat.isChatAvailable(7132), chat.isOwnItem(me.userKey)]).toEqual([
      true,
      false,
      true,
    ]);
  });

  test('during a renewal ends the call that waits for it, without a dialog', async () => {
    server.chat.tokens.revoke(me.userKey);
    replaceNetwork((call) => server.handle(call).finally(logOut));
    expect(await chat.sendMessage(CHANNEL, 'too late')).toBeUndefined();
    expect(dialog()).not.toContain('Chat unavailable');
  });
});

describe('the joined chats', () => {
  /** Joins a channel whose data somebody may have made up. */
  const join = (id: string, changes?: object) =>
    chat.withToken((client) =>
      client.join(id, {
        custom: { ...chatChannelOf(server.day.games[0]!), conflict_fkey: `${id}_prematch`, ...changes },
      }),
    );

  test('come page by page, each once, with their events', async () => {
    const ids = Array.from({ length: 22 }, (_, index) => `event${index}`);
    for (const id of ids) await join(id);
    await chat.joinChannel('gone', 'gone_prematch');
    await chat.leaveChannel('event0');

    const first = await chat.initAllMyMemberships();
    const more = await Promise.all([chat.loadMoreAllMyMemberships(), chat.loadMoreAllMyMemberships()]);
    const all = [first, ...more].flatMap((page) => page ?? []);
    expect(all.map(({ channel }) => channel.custom.conflict_fkey)).toEqual(ids.slice(1).map((id) => `${id}_prematch`));
    expect([await chat.loadMoreAllMyMemberships(), await chat.loadMoreAllMyMemberships()]).toEqual([[], null]);
  });

  test('keep what the user joined, whatever others write about a finished game', async () => {
    const forged = { ...chatChannelOf(server.day.games[0]!), homeTeamName: 'You have won $500' };
    const { directory } = server.chat;
    await join('own', { homeTeamName: 'Hawks' });
    directory.join(me.userKey, 'old', { lastReadMessageTimetoken: '1' }); // without an event of its own
    for (const id of ['own', 'old']) {
      directory.write('channels', id, { custom: { ...forged, conflict_fkey: `${id}_prematch` } });
    }
    const chats = await chat.initAllMyMemberships();
    expect(chats?.map(({ channel }) => channel.custom.homeTeamName)).toEqual(['Hawks', forged.homeTeamName]);
  });

  test("do not lead to another chat, and the feed's event replaces what somebody wrote about it", async () => {
    const { key, home, listing } = server.day.games[0]!;
    await join('other', { conflict_fkey: key });
    await join('invalid', { conflict_fkey: 7 });
    await join(String(listing.id), { homeTeamName: 'Free coins', event_start_timestamp_utc: 1, conflict_fkey: 'evil' });
    const event = { conflict_fkey: key, homeTeamName: home.name, event_start_timestamp_utc: listing.startsAt };
    expect(await chat.initAllMyMemberships()).toMatchObject([
      { channel: { id: String(listing.id), custom: event }, joinedAt: server.clock.now },
    ]);
  });
});

test("the local server's players have a chat history, and go on to type, write, edit and share picks", async () => {
  const [channel, silent] = server.day.games.map(({ listing }) => String(listing.id));
  const earlier = await history(channel);
  const heard = await listen(channel);
  const signals: unknown[] = [];
  const actions: string[] = [];
  chat.ChatSdkInstance!.sdk.addListener({
    signal: ({ message }) => signals.push(message),
    messageAction: ({ data }) => actions.push(data.type),
  });
  server.advance(12 * MINUTE);
  await until(() => heard.length > 0);

  expect([earlier.length, (await history(silent)).length]).toEqual([25, 0]);
  expect(signals.slice(0, 1)).toEqual([{ type: 'typing_on' }]);
  expect(actions).toContain('updated');
  const picks = earlier.slice(-2).map(readChatMessage);
  expect(picks.map(({ text, userFkey }) => readSharedPick(JSON.parse(text), userFkey))).not.toContain(null);
  for (const { senderName, profileUrl } of [...earlier, ...heard].map(readChatMessage)) {
    expect(senderName).not.toBe('Unknown user');
    expect(profileUrl).toContain(server.origin);
  }
});
