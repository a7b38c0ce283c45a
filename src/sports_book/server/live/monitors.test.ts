import { PollFantasyRequestMode } from '@/model/config/PollFantasyRequestMode';
import { launchLiveApp, type LiveApp } from '@test/freshProcess';

import { phones } from '../../../../local_server/accounts/people';
import { LocalServer } from '../../../../local_server/LocalServer';

const PROFILE = 'Refresh_User_Profile';
const PREMATCH = '"code":3055';
const IN_PLAY = '"code":3056';
const FANTASY = 'Fantasy_Feed_Snapshot';

let server: LocalServer;
let app: LiveApp;
let requests: { readonly body: string; readonly at: number }[];

const timesOf = (kind: string) => requests.filter(({ body }) => body.includes(kind)).map(({ at }) => at);
const pass = (millis: number) => jest.advanceTimersByTimeAsync(millis);

beforeEach(() => {
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  const start = performance.now();
  requests = [];
  server = new LocalServer({ events: 2, clock: 'manual' });
  app = launchLiveApp();
  app.replaceNetwork((call) => {
    requests.push({ body: call.body, at: performance.now() - start });
    return server.handle(call);
  });
});

afterEach(() => {
  jest.clearAllTimers();
  jest.restoreAllMocks();
});

describe('the polls', () => {
  beforeEach(() => {
    Object.assign(app.MemoryStorage, { enableBackgroundRefresh: true, enableSportsBookMonitor: true });
    // Twice, as after a log-out.
    app.SportsBookMonitor.init();
    app.SportsBookMonitor.init();
  });

  test.each([
    [PROFILE, [500, 20_500, 30_500]],
    [PREMATCH, [500, 3500, 33_500]],
    [IN_PLAY, [500, 3500, 4500]],
  ])('%s waits one period after an error and another after a success', async (kind, times) => {
    app.signIn(server, phones.player);
    server.faults.add({ kind: 'lostRequest', on: kind });
    await pass(34_000);
    expect(timesOf(kind).slice(0, 3)).toEqual(times);
  });

  test('a slow reply delays the next poll, and a clock set back does not', async () => {
    server.faults.add({ kind: 'delay', on: IN_PLAY, millis: 2200 });
    await pass(4000);
    jest.setSystemTime(Date.now() - 3_600_000);
    await pass(1500);
    expect(timesOf(IN_PLAY)).toEqual([500, 4000, 4500, 5500]);
  });

  test('wait for the start-up; the profile poll also needs a user, and speeds up for a pending order', async () => {
    app.MemoryStorage.enableBackgroundRefresh = false;
    await pass(1000);
    expect(requests).toEqual([]);
    app.MemoryStorage.enableBackgroundRefresh = true;
    await pass(1000);
    app.signIn(server, phones.player);
    app.MemoryStorage.local_poll_interval_profile_during_monitor_purchase_progress = 1000;
    server.faults.add({ kind: 'lostRequest', on: PROFILE });
    await pass(2500);
    expect([timesOf(PREMATCH), timesOf(PROFILE)]).toEqual([[1500], [2500, 3500, 4500]]);
  });

  test('pause in the background; on foreground, profile and transactions are requested immediately', async () => {
    app.signIn(server, phones.player);
    app.goTo('background');
    const { oldOdds } = app.MemoryStorage;
    await pass(60_000);
    app.goTo('active');
    await pass(0);
    expect([requests.length, timesOf(PROFILE), timesOf('Get_Transactions_Report')]).toEqual([2, [60_000], [60_000]]);
    expect(oldOdds).toBeTruthy();
    expect(app.MemoryStorage.oldOdds).not.toBe(oldOdds);
  });
});

test('the fantasy poll starts at a random time, ignores changes until it has run, and reports each run', async () => {
  const change = (period: number) =>
    app.FantasyTempMonitor.onChange(period, PollFantasyRequestMode.CONST_12302_EMPTY_RESPONSE);
  const track = jest.spyOn(app.MixPanelGeneral, 'trackFantasyPollRequest').mockImplementation();
  // The server's replies must not set a different period.
  app.receiveSlots({ sb_config: server.config });
  jest.spyOn(Math, 'random').mockReturnValue(0.01);
  server.faults.add({ kind: 'delay', on: FANTASY, millis: 1000 });
  server.faults.add({ kind: 'error', on: FANTASY, code: 40001 });

  change(10_000);
  change(2000);
  await pass(12_000);
  change(5000);
  await pass(5000);
  change(-1);
  await pass(60_000);

  expect(timesOf(FANTASY)).toEqual([100, 11_100, 17_000]);
  expect(requests[0]!.body).toContain('"request_mode":12302');
  expect(track.mock.calls.map(([record]) => record)).toMatchObject([
    { callCounter: 1, responseTimeInMs: 1000, responseStatus: 'success' },
    { callCounter: 2, responseSizeInBytes: 0, responseStatus: 40001 },
    { callCounter: 3, responseStatus: 'success' },
  ]);
});
