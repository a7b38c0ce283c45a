import { SessionNumber } from '@/common/async/SessionNumber';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { wireAuthTokens } from '@test/fixtures/replies';
import { openStore, select } from '@test/fixtures/store';
import { type NetworkCall, replaceNetwork } from '@test/replaceNetwork';

import { ApiCore } from './ApiCore';
import { AppTokensManager } from './AppTokensManager';

const helper = AppTokensManager.apiExecutorTokensHelper;
const REJECTED = {
  status: 401,
  body: { status: 3, status_text: 'No', response: { detail: 'Authentication credentials were not provided.' } },
};
const REFUSED_GRANT = { status: 400, body: { error: 'invalid_grant' } };

let calls: NetworkCall[];
let issued: number;
let validToken: string;
let answerGrant: () => Promise<{ status: number; body: unknown }>;

async function issue() {
  validToken = `access-${++issued}`;
  return { status: 200, body: wireAuthTokens({ access_token: validToken, refresh_token: `refresh-${issued}` }) };
}

const expireToken = () => (validToken = 'none');
const isGrant = (call: NetworkCall) => call.url.includes('token');
const signedRequest = () => ApiCore.apiRequestWrapper('label', { method: 'POST', url: '/signed' }, ({ data }) => data);
const storedPair = () => PersistentStorage.loadAuthTokens().slice(1, 3);

beforeEach(async () => {
  [calls, issued, answerGrant] = [[], 0, issue];
  replaceNetwork(async (call) => {
    calls.push(call);
    if (isGrant(call)) return answerGrant();
    return call.headers.Authorization === `Bearer ${validToken}` ? { status: 200, body: 'done' } : REJECTED;
  });
  await AppTokensManager.initOnStartup();
  await ApiCore.accountSignIn('ann', 'p&ss word');
});

test('each grant sends the client credentials in its own format', async () => {
  await ApiCore.socialSignIn('apple-id', 'id+token', '{}');
  expect(calls).toMatchObject([
    {
      headers: { Authorization: `Basic ${btoa('example-client:example-secret')}` },
      body: 'grant_type=password&username=ann&password=p%26ss%20word',
    },
    {
      url: 'http://127.0.0.1:9300/api/v1/users/qconvert-token',
      body: 'grant_type=convert_token&client_id=example-client&client_secret=example-secret&backend=apple-id&token=id%2Btoken&details=%7B%7D',
    },
  ]);
  expect(calls[1]?.headers).not.toHaveProperty('Authorization');
  expect(helper.tokens).toMatchObject({ tokensSource: 'social_login__apple-id', tokensRefreshCount: 1 });
});

test('wrong credentials throw 2001 and leave no tokens', async () => {
  answerGrant = async () => REFUSED_GRANT;
  await expect(ApiCore.accountSignIn('ann', 'x')).rejects.toMatchObject({
    error_code: 2001,
    debug_error_source: 'account_login',
  });
  await expect(signedRequest()).rejects.toMatchObject({ error_code: 1901 });
});

test('any number of rejected requests share one refresh', async () => {
  AppTokensManager.damageAccessToken();
  expect(await Promise.all([1, 2, 3, 4, 5].map(signedRequest))).toEqual(Array(5).fill('done'));
  expect(helper.tokens).toEqual({
    accessToken: 'access-2',
    refreshToken: 'refresh-2',
    tokensSource: 'account_login__ann',
    tokensRefreshCount: 2,
  });
});

test('tokens are persisted only once the sign-in completes, and restored at the next start', async () => {
  expireToken();
  await signedRequest();
  expect(storedPair()).toEqual(['', '']);

  AppTokensManager.persistAuthTokens();
  expireToken();
  await signedRequest();
  AppTokensManager.forgetAuthTokens();
  expect(await AppTokensManager.initOnStartup()).toBe(true);
  expect(helper.tokens).toMatchObject({ accessToken: 'access-3', tokensRefreshCount: 3 });
});

test('tokens for a server that the build does not know are dropped at start', async () => {
  PersistentStorage.saveAuthTokens('elsewhere', 'a', 'r', '', 1);
  expect(await AppTokensManager.initOnStartup()).toBe(false);
  expect(PersistentStorage.loadAuthTokens()).toEqual(['prod', '', '', '', 0]);
});

test('a request that is always rejected is sent three times', async () => {
  answerGrant = async () => ({ status: 200, body: wireAuthTokens() });
  validToken = 'never issued';
  await expect(signedRequest()).rejects.toMatchObject({ error_code: 9021 });
  expect(calls.slice(1).map(isGrant)).toEqual([false, true, false, true, false]);
});

test.each([
  ['a refused refresh token ends the session, and says so', REFUSED_GRANT, [1902, 1901], '', 'Session expired [1902]'],
  ['a failing server does not', { status: 502, body: '' }, [13502, 13502], 'refresh-1', ''],
  ['nor does a malformed reply', { status: 200, body: {} }, [6001, 6001], 'refresh-1', ''],
])('%s', async (_, answer, codes, refreshToken, dialogTitle) => {
  openStore();
  const show = jest.spyOn(AppUIShowModalDialogAction, 'dispatchShowErrorDialogForException').mockClear();
  AppTokensManager.persistAuthTokens();
  expireToken();
  answerGrant = async () => answer;
  const failures = await Promise.allSettled([signedRequest(), signedRequest()]);
  expect(failures).toMatchObject(codes.map((error_code) => ({ reason: { error_code } })));
  expect([helper.tokens.refreshToken, storedPair()[1]]).toEqual([refreshToken, refreshToken]);
  expect(select(AppSelectors.coreAppUI).modalDialogTitle).toBe(dialogTitle);
  expect(show).toHaveBeenCalledTimes(dialogTitle ? 1 : 0);
});

test.each([
  ['granted', { status: 200, body: wireAuthTokens({ access_token: 'former' }) }],
  ['refused', REFUSED_GRANT],
])("a refresh that is %s after a log-out leaves the next user's tokens alone", async (_, answer) => {
  answerGrant = async () => {
    SessionNumber.increment();
    AppTokensManager.forgetAuthTokens();
    helper.installAuthTokensResponse({ accessToken: 'next', refreshToken: 'next' });
    AppTokensManager.persistAuthTokens();
    return answer;
  };
  expireToken();
  await expect(signedRequest()).rejects.toMatchObject({ error_code: 1901 });
  expect([helper.tokens.accessToken, ...storedPair()]).toEqual(['next', 'next', 'next']);
});

test("a request rejected after a log-out is not retried with the next user's token", async () => {
  replaceNetwork(async (call) => {
    calls.push(call);
    SessionNumber.increment();
    helper.installAuthTokensResponse({ accessToken: 'next', refreshToken: 'next' });
    return REJECTED;
  });
  await expect(signedRequest()).rejects.toMatchObject({ error_code: 1901 });
  expect(calls.slice(1).map(({ headers }) => headers.Authorization)).toEqual(['Bearer access-1']);
});
