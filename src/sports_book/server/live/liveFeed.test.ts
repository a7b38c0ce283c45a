import { WebSocket } from 'ws';

import { TorvelProtocolVersion } from '@/common/codes/AppEnumerations';
import { launchLiveApp, type LiveApp } from '@test/freshProcess';

import { phones } from '../../../../local_server/accounts/people';
import { LocalServer } from '../../../../local_server/LocalServer';
import type { Market } from '../../../../local_server/sport/Market';

// The app's client against the local server, over real sockets. No poll runs unless a test sends it.

const { CONST_0_PLAIN_TEXT_SERIALIZED_JSON: PLAIN, CONST_701_GZIP_SERIALIZED_JSON: COMPRESSED } = TorvelProtocolVersion;
const DEFAULT_TOPICS = ['/v3/heartbeat', '/v3/channel/-333'];

let server: LocalServer;
let app: LiveApp;
let urls: string[];

/** Like React Native's WebSocket, this does not throw when there is no error listener. */
class PlatformSocket extends WebSocket {
  constructor(url: string, protocols: string[]) {
    super(url, protocols);
    urls.push(url);
    this.on('error', () => {});
  }
}

async function eventually(check: () => void) {
  for (const end = Date.now() + 30_000; ; await new Promise((resolve) => setTimeout(resolve, 5))) {
    try {
      return check();
    } catch (failure) {
      if (Date.now() > end) throw failure;
    }
  }
}

const keyOf = (market: Market) => market.proposals[0]!.wire.proposal_fkey;
const playerOf = (market: Market) => market.proposals[0]!.wire.player_fkey;
const oddsOf = (market: Market) => app.sportsBook().proposals.get(keyOf(market))?.coeff;
/** A player market that is not shown on any card, so only its event's topic delivers it. */
const innerMarket = (game: number) =>
  server.day.games[game]!.markets.find((market) => !market.plan.player && playerOf(market))!;
const topicOf = (market: Market) => `/v3/conflict/${market.event.key}`;
const topicsOfLeg = (market: Market) => [topicOf(market), `${topicOf(market)}/player/${playerOf(market)}`];

const expectServerTopics = (topics: readonly string[]) =>
  eventually(() => expect([...server.feed.connections].map((one) => one.topics)).toEqual([new Set(topics)]));
const appShows = (market: Market, coeff: number) => eventually(() => expect(oddsOf(market)).toBe(coeff));

function focus(market: Market) {
  app.MemoryStorage.setFocusedConflictFkey(market.event.key);
  app.TorvelBackend.subscribeForConflictFkey(market.event.key);
}

/** Opens the market's event, chooses a proposal and leaves again. */
async function addToTicket(market: Market) {
  focus(market);
  await eventually(() => expect(oddsOf(market)).toBeDefined());
  const { events, proposals } = app.sportsBook();
  const event = events.find(({ conflict_fkey }) => conflict_fkey === market.event.key)!;
  const leg = new app.Data__SB_ShoppingCartProposalItem(event, proposals.get(keyOf(market))!);
  app.CoreUpdateCartItemAction.dispatchToggleCartItem(leg);
  app.TorvelBackend.unsubscribeForConflictFkeyFromFeed(market.event.key);
  app.MemoryStorage.resetFocusedConflictFkey();
}

/** The server's next reply carries the change. */
async function announce(permissions: Parameters<LocalServer['configure']>[0]) {
  server.configure(permissions);
  await app.PublicCoreApi.executeNonBlockingPingRequest();
}

async function start(version: TorvelProtocolVersion) {
  urls = [];
  Object.assign(globalThis, { WebSocket: PlatformSocket });
  server = new LocalServer({ events: 8, clock: 'manual' });
  await server.start();
  server.configure({ torvel_protocol_version: version });
  app = launchLiveApp();
  app.replaceNetwork((call) => server.handle(call));
  await app.PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
  app.TorvelBackend.enableSubscribe();
  await expectServerTopics(DEFAULT_TOPICS);
}

afterEach(async () => {
  app.goTo('background');
  await server.stop();
});

describe.each([
  ['plain', PLAIN, COMPRESSED],
  ['compressed', COMPRESSED, PLAIN],
])('%s', (_, version, otherVersion) => {
  beforeEach(() => start(version));

  const losses: Record<string, { lose(): unknown; regain(): unknown }> = {
    'a broken socket': { lose: () => server.feed.drop(), regain() {} },
    'a time without network': {
      async lose() {
        server.feed.isDown = true;
        server.feed.drop();
        await eventually(() => expect(app.QuarnWebSocketStats.c_14_on_close).toBeGreaterThan(1));
      },
      regain: () => (server.feed.isDown = false),
    },
    'the background': { lose: () => app.goTo('background'), regain: () => app.goTo('active') },
    'a withdrawn endpoint': {
      lose: () => announce({ torvel_endpoint: '' }),
      regain() {
        server.permissions = {};
        return announce({ torvel_protocol_version: version });
      },
    },
    'a new endpoint, and then the background': {
      async lose() {
        await announce({ torvel_protocol_version: otherVersion });
        app.goTo('background');
      },
      regain: () => app.goTo('active'),
    },
  };

  test.each(Object.entries(losses))('after %s it has the right topics and the newest odds', async (_, loss) => {
    const [inTicket, inView] = [innerMarket(0), innerMarket(1)];
    await addToTicket(inTicket);
    server.day.moveOdds(keyOf(inTicket), 777);
    await appShows(inTicket, 777);

    await loss.lose();
    server.day.moveOdds(keyOf(inTicket), 888);
    server.day.moveOdds(keyOf(inView), 999);
    focus(inView);
    await loss.regain();

    await expectServerTopics([...DEFAULT_TOPICS, ...topicsOfLeg(inTicket), topicOf(inView)]);
    await appShows(inTicket, 888);
    await appShows(inView, 999);
    expect(app.TorvelBackend.currentTorvelEndpoint).toBe(server.config.default_pdata.torvel_endpoint);
    expect(app.TorvelHealthMonitor.getHealthStateName()).toBe('Connected');
    expect(app.QuarnWebSocketStats).toMatchObject({ errorWSOnMessage: 0, errorTUDecode: 0 });
  });

  test("the next user gets odds again, and none of the previous user's topics", async () => {
    const [formerLeg, nextLeg] = [innerMarket(0), innerMarket(1)];
    app.signIn(server, phones.player);
    await addToTicket(formerLeg);

    app.AppLogoutAction.dispatchLogout();
    app.TorvelBackend.onLogout();
    await expectServerTopics(DEFAULT_TOPICS);
    await app.PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
    app.TorvelBackend.enableSubscribe();
    const { account } = app.signIn(server, phones.verified);
    await addToTicket(nextLeg);
    server.day.moveOdds(keyOf(nextLeg), 777);

    await appShows(nextLeg, 777);
    await expectServerTopics([...DEFAULT_TOPICS, ...topicsOfLeg(nextLeg)]);
    expect(app.TorvelHealthMonitor.lastAuthToken).toBe(`user_${account.id}`);
  });
});

test('a log-out at a gate, where the feed knows no user yet, leaves no game without its markets', async () => {
  await start(PLAIN);
  const market = innerMarket(0);
  focus(market);
  await eventually(() => expect(oddsOf(market)).toBeDefined());

  app.AppLogoutAction.dispatchLogout();
  app.TorvelBackend.onLogout();
  server.day.moveOdds(keyOf(market), 777);
  await appShows(market, 777);
  await app.PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
  const markets = server.day.games[0]!.markets.filter(({ plan }) => !plan.player);
  await eventually(() => expect(markets.map(keyOf).filter((key) => !app.sportsBook().proposals.get(key))).toEqual([]));
});

test('a poll reply older than the feed does not restore old odds', async () => {
  await start(PLAIN);
  const market = innerMarket(0);
  focus(market);
  let deliver = () => {};
  const held = new Promise<void>((resolve) => (deliver = resolve));
  let lateReply = '';
  app.replaceNetwork(async (call) => {
    const reply = await server.handle(call);
    lateReply = String(reply.body);
    await held;
    return reply;
  });

  server.day.moveOdds(keyOf(market), 777);
  const poll = app.PublicCoreApi.safeBackgroundInplayFeedUpdate();
  await eventually(() => expect(lateReply).toContain('"coeff":777'));
  server.day.moveOdds(keyOf(market), 888);
  await appShows(market, 888);
  deliver();

  expect((await poll).error).toBeNull();
  expect(oddsOf(market)).toBe(888);
});

test('no OAuth token appears in a URL or a log line', async () => {
  await start(PLAIN);
  const lines: string[] = [];
  app.Logger.sink = { init() {}, logg: (line) => lines.push(line) };
  app.Logger.init();
  app.replaceNetwork((call) => {
    urls.push(call.url);
    return server.handle(call);
  });
  const issue = jest.spyOn(server, 'tokensFor');
  const { account } = app.signIn(server, phones.player);
  app.MemoryStorage.enableSportsBookMonitor = true;
  server.configure({ torvel_protocol_version: COMPRESSED });
  app.SportsBookMonitor.sportsBookForceUpdate();
  await eventually(() => expect(app.TorvelBackend.isGzipEnabled).toBe(true));

  const { access_token, refresh_token } = issue.mock.results[0]!.value;
  const written = [...urls, ...lines].join('\n');
  expect(written).toMatch(new RegExp(`^ws:.*&auth_token=user_${account.id}&`, 'm'));
  expect(written).toContain('qc_mobile_api_private');
  expect(written).toContain("Urls' are set");
  expect(written).not.toContain(access_token);
  expect(written).not.toContain(refresh_token);
});
