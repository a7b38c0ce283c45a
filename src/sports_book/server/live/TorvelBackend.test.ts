import { gzipSync, inflateSync } from 'node:zlib';

import { TorvelProtocolVersion } from '@/common/codes/AppEnumerations';
import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { AdapterSBBetProposal } from '@/model/feed/AdapterSBBetProposal';
import { wireEvent, wirePackedUpdate, wireProposal } from '@test/fixtures/feed';
import { launchLiveApp, type LiveApp } from '@test/freshProcess';

const { CONST_0_PLAIN_TEXT_SERIALIZED_JSON: PLAIN, CONST_701_GZIP_SERIALIZED_JSON: COMPRESSED } = TorvelProtocolVersion;
const ENDPOINT = 'wss://feed.example.com/live';
const NOW = 1_800_000_000_000;

let app: LiveApp;
let sockets: FakeSocket[];

class FakeSocket {
  readonly sent: Uint8Array[] = [];
  readonly createdAt = Date.now();
  readonly close = jest.fn();
  onopen = () => {};
  onclose = () => {};
  onmessage = (_: { data: unknown }) => {};

  constructor(
    readonly url: string,
    readonly protocols: string[],
  ) {
    sockets.push(this);
  }

  send(bytes: Uint8Array) {
    this.sent.push(bytes);
  }
}

const socket = () => sockets.at(-1)!;
const bytesOf = (text: string | Buffer) => new Uint8Array(Buffer.from(text)).buffer;
const receive = (message: object) => socket().onmessage({ data: bytesOf(JSON.stringify(message)) });
/** The frames since the last call. */
const takeFrames = () =>
  socket()
    .sent.splice(0)
    .map((bytes) => JSON.parse(String(Buffer.from(bytes))));
const takeCommands = () =>
  takeFrames().map(({ commands: [{ name, topic = '' }] }) => `${name.replace('TCommand___', '')} ${topic}`.trim());

const welcome = { message_name: 'Message_Welcome', text: 'Hello' };
const diff = {
  message_name: 'Message_FeedDiffUpdate',
  inplay_conflicts: [wireEvent({ conflict_fkey: 'a' })],
  inplay_subfeeds_update: { packed_subfeed_updates: [wirePackedUpdate()] },
  server_timestamp: NOW,
};

function open(version = PLAIN) {
  app.TorvelBackend.onDefaultTorvelEndpoint(ENDPOINT, '10.0.0.1', version);
  app.TorvelBackend.enableSubscribe();
  socket().onopen();
  socket().sent.length = 0;
}

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  sockets = [];
  Object.assign(globalThis, { WebSocket: FakeSocket });
  app = launchLiveApp();
});

test('the first connection: URL, subprotocol and the frames sent on open', () => {
  app.TorvelBackend.onDefaultTorvelEndpoint(ENDPOINT, '::1', PLAIN);
  expect(sockets).toEqual([]);
  app.TorvelBackend.enableSubscribe();
  expect(socket().protocols).toEqual(['QUARN1.0']);
  expect(socket().url).toMatch(
    new RegExp(
      `^${ENDPOINT}\\?device_x_id=ios\\.[^&]*&app_x_version=[\\d.]+&app_install_token=[^&]*&app_start_token=\\w{8}` +
        `&ip_address=%3A%3A1&auth_token=anon&device_local_stamp_millis=${NOW}&device_server_stamp_millis=-1` +
        '&app_uptime_millis=-1&seq_no=0&platform=(dev|prod)$',
    ),
  );

  socket().onopen();
  const heartbeat = [1, { name: 'TCommand___Subscribe', topic: '/v3/heartbeat' }];
  const home = [2, { name: 'TCommand___Subscribe', topic: '/v3/channel/-333' }];
  const conn_stats = { c_11_connect: 1, c_12_open: 1, c_22_frames_out_skipped: 2, activeSubscriptionsCount: 2 };
  const declaration = [3, { name: 'TCommand___DeclareConnect', conn_stats, packed_subfeed_revisions: [] }];
  const frames = takeFrames().map(({ header, commands }) => [header.seq_no, ...commands]);
  expect(frames).toMatchObject([heartbeat, home, declaration, heartbeat, home]);
});

test('the reconnect delay grows until a frame arrives, and reconnecting stops in the background', () => {
  const waitAfterLoss = () => {
    const lostAt = Date.now();
    socket().onclose();
    jest.runOnlyPendingTimers();
    socket().onopen();
    return socket().createdAt - lostAt;
  };
  open();
  expect(Array.from({ length: 6 }, waitAfterLoss)).toEqual([200, 400, 800, 1600, 2000, 2000]);
  receive(welcome);
  expect(waitAfterLoss()).toBe(200);

  socket().onclose();
  expect(app.TorvelHealthMonitor.getHealthStateName()).toBe('Reconnecting');
  app.goTo('background');
  jest.advanceTimersByTime(10_000);
  expect(sockets).toHaveLength(8);
  expect(app.TorvelHealthMonitor.getHealthStateName()).toBe('Disconnected');
});

test('a socket that opens after the pause is closed again, and its frames are ignored', () => {
  app.TorvelBackend.onDefaultTorvelEndpoint(ENDPOINT, '', PLAIN);
  app.TorvelBackend.enableSubscribe();
  app.goTo('inactive');
  socket().close.mockClear();
  socket().onopen();
  receive(diff);
  expect(socket().close).toHaveBeenCalled();
  expect([socket().sent, app.sportsBook().last_inplay_conflicts]).toEqual([[], []]);
});

test.each([
  ['a text frame', JSON.stringify(diff), 'c_13_error', true],
  ['an empty frame', bytesOf(''), 'c_13_error', true],
  ['broken JSON', bytesOf('{'), 'errorTUDecode', false],
  ['an unknown message', bytesOf('{"message_name":"constructor"}'), 'errorTUDecode', false],
  ['one bad field', bytesOf(JSON.stringify({ ...diff, server_timestamp: 0 })), 'errorTUDecode', false],
  ['a welcome', bytesOf(JSON.stringify(welcome)), 'errorTBOnIncomingMessage', false],
] as const)('%s is counted and leaves the store alone', (_, data, counter, closes) => {
  open();
  const before = app.sportsBook();
  socket().onmessage({ data });
  expect(app.sportsBook()).toBe(before);
  expect(app.QuarnWebSocketStats[counter]).toBe(1);
  expect(socket().close).toHaveBeenCalledTimes(closes ? 1 : 0);
});

test('a new version alone opens a new connection, which writes zlib, reads gzip and survives corrupt frames', () => {
  open();
  app.TorvelBackend.onDefaultTorvelEndpoint(ENDPOINT, '', COMPRESSED);
  expect(sockets.map(({ close }) => close.mock.calls.length)).toEqual([1, 0]);
  socket().onopen();
  expect(String(inflateSync(socket().sent[0]!))).toContain('"topic":"/v3/heartbeat"');

  socket().onmessage({ data: bytesOf('not compressed') });
  socket().onmessage({ data: bytesOf(gzipSync(JSON.stringify(diff))) });
  expect(app.QuarnWebSocketStats.errorWSOnMessage).toBe(1);
  expect(app.sportsBook().last_inplay_conflicts).toMatchObject([{ conflict_fkey: 'a' }]);
});

test('an endpoint that the platform refuses leaves the feed off until a valid one is announced', () => {
  open();
  Object.assign(globalThis, { WebSocket: undefined });
  app.TorvelBackend.onDefaultTorvelEndpoint('nonsense', '', PLAIN);
  expect([app.TorvelBackend.currentTorvelEndpoint, app.QuarnWebSocketStats.errorTBReconnect]).toEqual(['', 1]);

  Object.assign(globalThis, { WebSocket: FakeSocket });
  app.TorvelBackend.onDefaultTorvelEndpoint(ENDPOINT, '', PLAIN);
  expect(app.TorvelBackend.activeSubscriptionsTopics).toEqual(['/v3/heartbeat', '/v3/channel/-333']);
});

test('a new user renews the subscriptions on the same connection', () => {
  open();
  app.TorvelBackend.onNewAuthToken('user_7');
  app.TorvelBackend.onNewAuthToken('user_7');
  expect(takeFrames().map(({ header, commands: [{ name }] }) => `${name} ${header.auth_token}`)).toEqual([
    ...Array(2).fill('TCommand___Unsubscribe user_7'),
    ...Array(2).fill('TCommand___Subscribe user_7'),
  ]);
  expect(sockets).toHaveLength(1);
});

test("a log-out ends the user's connection: its frames are ignored, and no later URL has their id", () => {
  app.TorvelBackend.onNewAuthToken('user_7');
  open();
  const former = socket();
  app.TorvelBackend.onLogout();
  former.onmessage({ data: bytesOf(JSON.stringify(diff)) });
  former.onclose();
  socket().onclose();
  jest.advanceTimersByTime(200);

  expect(former.close).toHaveBeenCalled();
  expect(app.sportsBook().events).toEqual([]);
  const namesInUrls = sockets.map(({ url }) => new URL(url).searchParams.get('auth_token'));
  expect(namesInUrls).toEqual(['user_7', 'anon', 'anon']);
});

test('a topic stays as long as the ticket or the focus needs it', () => {
  const { TorvelBackend: feed, MemoryStorage } = app;
  const toggle = (conflict_fkey: string, player_fkey = '') => {
    const event = AdapterEvent.decode(wireEvent({ conflict_fkey }), '');
    const proposal = AdapterSBBetProposal.decode(wireProposal(), '');
    const leg = { ...proposal, player_fkey, global_radio_set_check__fkey: conflict_fkey + player_fkey };
    app.CoreUpdateCartItemAction.dispatchToggleCartItem(new app.Data__SB_ShoppingCartProposalItem(event, leg));
  };
  const enter = (key: string) => {
    feed.subscribeForConflictFkey(key);
    MemoryStorage.setFocusedConflictFkey(key);
  };
  const leave = (key: string) => {
    feed.unsubscribeForConflictFkeyFromFeed(key);
    MemoryStorage.resetFocusedConflictFkey();
  };
  const steps: [() => void, string[]][] = [
    [() => toggle('a', 'p'), ['Subscribe /v3/conflict/a', 'Subscribe /v3/conflict/a/player/p']],
    [() => feed.unsubscribeForPlayerFkeyFromFeed('a', 'p'), []],
    [() => toggle('a'), []],
    [() => toggle('a', 'p'), ['Unsubscribe /v3/conflict/a/player/p']],
    [() => enter('a'), []],
    [() => leave('a'), []],
    [() => enter('b'), ['Subscribe /v3/conflict/b']],
    [() => toggle('b'), []],
    [() => app.CoreUpdateCartItemAction.dispatchResetCart(), ['Unsubscribe /v3/conflict/a']],
    [() => leave('b'), ['Unsubscribe /v3/conflict/b']],
    [() => feed.subscribeForChannelId(0), []],
  ];
  open();
  const sent = steps.map(([step]) => {
    step();
    return takeCommands();
  });
  expect(sent).toEqual(steps.map(([, commands]) => commands));
});

test('heartbeats are sent every ten seconds, and the interval restarts when the clock is set back', () => {
  open();
  const beats = [0, 9999, 10_000, -50_000, -40_001, -40_000].filter((offset) => {
    jest.setSystemTime(NOW + offset);
    app.TorvelBackend.onTick();
    return takeCommands().includes('ClientHeartbeat');
  });
  expect(beats).toEqual([0, 10_000, -40_000]);
});
