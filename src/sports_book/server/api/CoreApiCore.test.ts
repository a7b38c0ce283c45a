import { AppUIModesManager } from '@/common/AppUIModesManager';
import { SessionNumber } from '@/common/async/SessionNumber';
import { CommonLocationManager } from '@/common/CommonLocationManager';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { ServerClock } from '@/common/time/ServerClock';
import { AppLogoutAction } from '@/store/actions/account';
import { AppStore } from '@/store/AppStore';
import { buildValues } from '@test/buildValues';
import { connectApp, finish } from '@test/connectApp';
import { wireProtocolReply } from '@test/fixtures/replies';
import { type NetworkCall, replaceNetwork } from '@test/replaceNetwork';

import { AppTokensManager } from './AppTokensManager';
import { CoreApiUrlManager } from './CoreApiUrlManager';
import { PrivateCoreApi } from './PrivateCoreApi';
import { PublicCoreApi } from './PublicCoreApi';

const envelopeOf = (call: NetworkCall | undefined) => JSON.parse(call?.body ?? '');
const appUI = () => AppStore.staticGetState().coreAppUI;

afterEach(() => CoreApiUrlManager.setLastKnownUrls('', '', '', 'test'));

test('a private request has the user id in its header and URL, and the token in neither', async () => {
  const { calls } = await connectApp();
  const { profile, config } = AppStore.staticGetState().sportsBook;
  await PrivateCoreApi.safeBackgroundGetLastTransactions();

  const { header, ...content } = envelopeOf(calls[0]);
  expect(header).toMatchObject({
    auth_token: `qobj__sb_user_profile__${profile.user_id}`,
    app_x_version: '1.0.0.1',
    platform: 'dev',
  });
  expect(content).toEqual({
    invocation: {
      request: { __object_class_name: 'QCM__Get_Transactions_Report__Request', sb_last_transaction_id: -1 },
    },
    x_invocations: null,
    x_sb_meta: {
      sb_config_version: config.obj_version,
      sb_user_profile_version: profile.obj_version,
      sb_user_profile_meta: expect.objectContaining({ id_51202: 0 }),
    },
  });
  const { url, body, headers } = calls[0]!;
  const { accessToken } = AppTokensManager.apiExecutorTokensHelper.tokens;
  expect(Object.fromEntries(new URL(url).searchParams)).toEqual({ ...header, conn_id: String(header.conn_id) });
  expect(headers.Authorization).toBe(`Bearer ${accessToken}`);
  expect(url + body).not.toContain(accessToken);
  expect(MemoryStorage.lastKnownTransactionId).not.toBe(-1);
});

test('each kind of request goes to its own endpoint, a refresh to the private one', async () => {
  const { server, calls } = await connectApp();
  buildValues.APP_FANTASY_URL = 'http://fantasy.test/';
  CoreApiUrlManager.setLastKnownUrls('http://public.test/', 'http://private.test/', 'http://feed.test/', 'test');
  server.tokens.expire();
  await PublicCoreApi.safeBackgroundUploadMobileLog('line');
  await PublicCoreApi.safeBackgroundInplayFeedUpdate();
  await PublicCoreApi.safeBackgroundGetFantasyFeedSnapshot(12301);
  expect((await PrivateCoreApi.safeBackgroundRefreshUserProfile()).error).toBeNull();
  expect(calls.map(({ url, headers }) => [url.split('?')[0], 'Authorization' in headers])).toEqual([
    ['http://public.test/qc_mobile_api_public', false],
    ['http://feed.test/qc_mobile_api_public', false],
    ['http://fantasy.test/qc_mobile_api_public', false],
    ['http://private.test/qc_mobile_api_private', true],
    ['http://private.test/api/v1/oauth2/token/', true],
    ['http://private.test/qc_mobile_api_private', true],
  ]);
});

test.each([
  [2, 3, undefined],
  [Infinity, 4, 40791],
])('asked %d times to resend, a request is sent %i times', async (times, sends, errorCode) => {
  const { server, calls } = await connectApp({ phone: null });
  server.faults.add({ kind: 'error', code: 40791, times });
  expect((await PublicCoreApi.safeBackgroundUploadMobileLog('line')).error?.errorCode).toBe(errorCode);

  const [first, ...resent] = calls.map(envelopeOf);
  expect(first.header).not.toHaveProperty('incident_tag');
  expect(first.x_sb_meta).toMatchObject({ sb_user_profile_version: -1, sb_user_profile_meta: null });
  expect(resent).toHaveLength(sends - 1);
  resent.forEach(({ header }, index) =>
    expect(header).toMatchObject({
      conn_id: first.header.conn_id + index + 1,
      incident_tag: expect.stringMatching(/^incident/),
    }),
  );
});

test.each([
  ['no JSON', '<html>', 9003],
  ['an unknown class', wireProtocolReply({ response: { __object_class_name: 'QCM__New__Response' } }), 6001],
  [
    "another request's class",
    wireProtocolReply({ response: { __object_class_name: 'QCM__Obtain_Bundle__Response' } }),
    6001,
  ],
  ['neither message nor error', wireProtocolReply({}), 6001],
])('a reply with %s is an error', async (_, body, errorCode) => {
  await connectApp({ phone: null });
  replaceNetwork(async () => ({ status: 200, body }));
  expect(await PublicCoreApi.safeBackgroundInplayFeedUpdate()).toMatchObject({
    error: { errorCode, errorSource: 'error in server_v2/ApiBase' },
    response: null,
  });
});

test('slots without a message are a success only if the reply has no fields', async () => {
  await connectApp();
  replaceNetwork(async () => ({ status: 200, body: wireProtocolReply({ response: null }, { players: {} }) }));
  await expect(PublicCoreApi.nonBlockingNoErrorModalInitPublicData()).resolves.toBeDefined();
  expect((await PrivateCoreApi.safeBackgroundGetLastTransactions()).error?.errorCode).toBe(6001);
});

test.each([
  ['safeBlockingRefreshUserProfile', 40001, 2000, true],
  ['safeBlockingRefreshUserProfile', 30060, 2000, false],
  ['safeBlockingGetReferralReport', 40001, -1, false],
  ['safeBackgroundRefreshUserProfile', 40001, false, false],
] as const)('%s that fails with %i: overlay %s, dialog %s', async (method, code, mode, hasDialog) => {
  const { server } = await connectApp();
  server.faults.add({ kind: 'error', code });
  const result = PrivateCoreApi[method]();
  expect(appUI().isModalProgressIndicatorVisible && appUI().modalProgressIndicatorMode).toBe(mode);
  expect(MemoryStorage.is_blocking_operation_in_progress).toBe(mode !== false);

  expect((await result).error?.errorCode).toBe(code);
  expect(appUI()).toMatchObject({ isModalProgressIndicatorVisible: false, isModalDialogVisible: hasDialog });
  expect(MemoryStorage.is_blocking_operation_in_progress).toBe(false);
});

test('a reply that comes after a log-out is returned to its caller but not stored', async () => {
  const { server } = await connectApp();
  server.configure({});
  server.faults.add({ kind: 'delayedReply', millis: 1000 });
  const result = PrivateCoreApi.safeBackgroundGetLastTransactions();
  await jest.advanceTimersByTimeAsync(500);
  SessionNumber.increment();
  AppLogoutAction.dispatchLogout();
  const emptied = AppStore.staticGetState();

  expect((await finish(result)).error).toBeNull();
  expect(AppStore.staticGetState()).toBe(emptied);
  expect(MemoryStorage.lastKnownTransactionId).toBe(-1);
});

test.each([
  [[400], 0],
  [[700, 300], 1],
  [[700, 700], 0],
])('of pings that take %j ms, number %i sets the clock', async (roundTrips, kept) => {
  const { server, calls } = await connectApp({ phone: null });
  const init = jest.spyOn(ServerClock, 'init').mockClear().mockImplementation();
  const sentAt = Date.now() + kept * 700;
  for (const millis of roundTrips) server.faults.add({ kind: 'delayedReply', millis });
  await finish(PublicCoreApi.executeSyncTimeWithServerRequest());
  expect(calls).toHaveLength(roundTrips.length);
  expect(init.mock.calls).toEqual([[sentAt, sentAt]]);
});

test('a ping loads the restricted states, and the next header contains the region', async () => {
  const { calls } = await connectApp({ phone: null });
  await PublicCoreApi.safeBackgroundPingRequest();
  CommonLocationManager.setModeByRegionCode('WA');
  expect(AppUIModesManager.isDisabledMode).toBe(true);
  CommonLocationManager.setModeByRegionCode('TX');
  expect(AppUIModesManager.isDefaultMode).toBe(true);
  await PublicCoreApi.safeBackgroundPingRequest();
  expect(envelopeOf(calls[1]).header).toMatchObject({ auth_token: '', usa_state_code: 'TX' });
});
