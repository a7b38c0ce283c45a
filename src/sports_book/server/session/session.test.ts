import { start } from '@/app/start';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { PickType } from '@/common/codes/AppEnumerations';
import { DevConstants } from '@/common/config/DevConstants';
import * as analyticsSdk from '@/common/device/analyticsSdk';
import * as attributionSdk from '@/common/device/attributionSdk';
import * as bootSplash from '@/common/device/bootSplash';
import { crashReporter } from '@/common/device/crashReporter';
import * as exit from '@/common/device/exitApp';
import { keyValueStore } from '@/common/device/keyValueStore';
import { simulatedLocation } from '@/common/device/simulatedLocation.web';
import { requestTracking } from '@/common/device/tracking';
import { RootNavigation, type StackEntry } from '@/common/navigation/RootNavigation';
import { RestrictedModalService } from '@/common/overlays/RestrictedModalService';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { TorvelHealthMonitor } from '@/server/live/TorvelHealthMonitor';
import { PubNubManager } from '@/server/social/PubNubManager';
import { SocialPopulateReactionsAction } from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { buildValues } from '@test/buildValues';
import { connectApp, finish } from '@test/connectApp';
import { fillCart } from '@test/fillCart';
import type { NetworkCall } from '@test/replaceNetwork';

import { enterApp } from './enterApp';
import { InitAppProvider } from './InitAppProvider';
import { SignInResult, signInResultOf } from './SignInResult';
import { SportsBookSignInBIF as BIF } from './SportsBookSignInBIF';
import { phones } from '../../../../local_server/accounts/people';
import { controlActions } from '../../../../local_server/control/controlActions';
import type { LocalServer } from '../../../../local_server/LocalServer';

jest.mock('@/common/device/fonts', () => ({ loadFonts: () => new Promise(() => {}) }));
jest.mock('@/server/social/ChatClient', () => ({
  ChatClient: class {
    constructor({ userId }: { userId: string }) {
      Object.assign(this, { userId, stop() {} });
    }
  },
}));

let server: LocalServer;
let calls: NetworkCall[];
let stack: StackEntry[];

const HOME = { name: 'HomeScreenTabs' } as const;
const state = () => AppStore.staticGetState();
const storedTokens = () => PersistentStorage.loadAuthTokens().slice(1, 3).join('');
const pass = (millis: number) => finish(AppUtilsCore.sleep(millis));

beforeEach(async () => {
  jest.restoreAllMocks();
  ({ server, calls } = await connectApp({ phone: null }));
  start();
  PubNubManager.resetChatClient();
  keyValueStore.clearAll();
  await AppTokensManager.initOnStartup();
  simulatedLocation.access = 'granted';
  MemoryStorage.enableBackgroundRefresh = false;
  stack = [{ name: 'SplashScreen' }];
  jest.spyOn(RootNavigation, 'reset').mockImplementation(({ routes }) => void (stack = routes));
  jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => void (stack = stack.slice(0, 1)));
  jest.spyOn(RootNavigation, 'getRootState').mockImplementation(() => ({ routes: stack }) as never);
});

async function asReturningUser() {
  PersistentStorage.setSportsBookOnboardScreensDisplayed();
  await requestTracking();
}

function saveTokensOf(phone: string) {
  const { access_token, refresh_token } = server.tokensFor(phone);
  PersistentStorage.saveAuthTokens('prod', access_token, refresh_token, 'test', 1);
}

/** Returns the final state of the splash: "busy", "idle" or the code of a failure. */
async function startUp() {
  let shown: string | number = 'idle';
  await finish(
    InitAppProvider.initDataProvider({
      show: () => (shown = 'busy'),
      hide: () => (shown = 'idle'),
      showError: (_message, _title, code) => (shown = code),
    }),
  );
  return shown;
}

const signIn = (username: string, password = 'Example-123') =>
  finish(BIF.signInWithQuarnAccount({ login_token: `email:${username}@example.com`, password }));

describe('start-up', () => {
  test.each([
    ['a visitor, iOS', null, true, [{ name: 'OnboardingScreen' }]],
    ['a visitor, Android', null, false, [HOME]],
    ['a player, iOS', phones.player, true, [{ name: 'TrackingTransparencyScreen' }]],
    [
      '1903',
      phones.needsProfile,
      true,
      [HOME, { name: 'CompleteProfileScreen', params: { isLaunchedOnAppInit: true } }],
    ],
    ['1905', phones.needsPhone, true, [HOME, { name: 'VerifyPhoneNumberScreen', params: { mode: 3 } }]],
    ['1906', phones.needsTerms, true, [HOME, { name: 'TermsOfUseAcceptanceScreen' }]],
  ])('the first screen of %s', async (_, phone, isIos, expected) => {
    jest.spyOn(AppUtilsCore, 'isPlatformIos', 'get').mockReturnValue(isIos);
    if (phone) saveTokensOf(phone);
    expect(await startUp()).toBe('idle');
    expect(stack).toEqual(expected);
    expect(state().app.authenticated).toBe(phone === phones.player);
    expect(MemoryStorage.enableBackgroundRefresh).toBe(true);
  });

  const losing = (on: string) => () => server.faults.add({ kind: 'lostRequest', on });
  const noRegion = () => {
    server.location = { vendor: 'internal', state: 'Undefined' };
    jest.spyOn(DevConstants, 'enforceLegacyIPDetectedState', 'get').mockReturnValue('');
  };

  test.each([
    ['no clock', losing('Ping'), 1001],
    ['no position', () => (simulatedLocation.access = 'failing'), -1],
    ['no position in time', () => (simulatedLocation.access = 'silent'), 9996],
    ['no confirmation of the position', losing('Register_Radar'), 1001],
    ['no region for the IP address', noRegion, 9998],
    ['no account', losing('sports_book_check'), 1001],
    ['no events', losing('Public_Feed_Sync'), 1001],
  ])('%s: nobody gets in, and the next try succeeds', async (_, arrange, code) => {
    await asReturningUser();
    saveTokensOf(phones.player);
    arrange();
    expect(await startUp()).toBe(code);
    expect(stack).toEqual([{ name: 'SplashScreen' }]);
    expect(MemoryStorage.enableBackgroundRefresh).toBe(false);

    simulatedLocation.access = 'granted';
    server.location.state = 'TX';
    await startUp();
    expect(stack).toEqual([HOME]);
  });

  test.each([
    ['radar', 'unasked', 'TX', 2],
    ['radar', 'denied', 'TX', 1],
    ['radar', 'granted', 'WA', 0],
    ['an unknown vendor', 'granted', 'WA', 0],
  ])('%s, location %s in %s: the gate stops with status %d', async (vendor, access, region, status) => {
    server.location = { vendor, state: region };
    simulatedLocation.access = access;
    await startUp();
    expect(stack).toMatchObject([{ name: 'VerifyLocationScreen', params: { locationState: { status } } }]);
    expect(calls.filter(({ body }) => body.includes('Public_Feed_Sync'))).toEqual([]);
  });

  test('a restricted IP address pauses the start-up at the restriction dialog', async () => {
    await asReturningUser();
    server.location = { vendor: 'internal', state: 'ID' };
    jest.spyOn(DevConstants, 'enforceLegacyIPDetectedState', 'get').mockReturnValue('');
    const show = jest.spyOn(RestrictedModalService, 'show');
    expect(await startUp()).toBe('idle');
    expect(show).toHaveBeenCalledWith('ID', expect.any(Function), false);
    expect(stack).toEqual([{ name: 'SplashScreen' }]);

    await finish(show.mock.calls[0]![1]());
    expect(stack).toEqual([HOME]);
  });

  test('a lost request for the social profile is repeated, because nobody can chat without it', async () => {
    await asReturningUser();
    saveTokensOf(phones.player);
    losing('Get_User_Profile')();
    await startUp();
    await pass(1000);
    expect(SocialSelectors.socialMyProfile(state())).toBeTruthy();
  });

  test('tokens that the server has revoked fail one start; the next one starts signed out', async () => {
    await asReturningUser();
    saveTokensOf(phones.player);
    server.tokens.revoke();
    expect(await startUp()).toBe(1902);
    await startUp();
    expect([stack, state().app.authenticated, storedTokens()]).toEqual([[HOME], false, '']);
  });
});

describe('sign-in', () => {
  test('the login data is sent as the password of the grant, and the tokens are stored', async () => {
    expect(await signIn('jordan_picks')).toMatchObject({ is_error: false, resultCode: 321 });
    const grant = new URLSearchParams(calls[0]!.body);
    expect(grant.get('username')).toBe('quarn_v2_auth');
    expect(grant.get('password')).toBe(
      '{"login_data":{"login_token":"email:jordan_picks@example.com","password":"Example-123","meta_device_os":"ios",' +
        `"meta_app_version":"1.0.0","meta_app_build":1,"meta_install_token":"${PersistentStorage.cachedInstallToken}",` +
        '"meta_device_id":"browser"},"__object_class_name":"Quarn_Login_Request"}',
    );
    expect(state().sportsBook.profile.username).toBe('jordan_picks');
    expect(storedTokens()).not.toBe('');
  });

  test('a wrong password is a failure, not a gate', async () => {
    const answer = await signIn('jordan_picks', 'wrong');
    expect([answer.exception?.error_code, signInResultOf(answer)]).toEqual([2001, undefined]);
    expect(AppTokensManager.hasSavedCredentials).toBe(false);
  });

  test('an account at a gate keeps its tokens in memory only; signing in with them fails silently', async () => {
    expect(signInResultOf(await signIn('pat_nophone'))).toBe(1905);
    expect(state().app).toMatchObject({ authenticated: false, tempUserAccount: { username: 'pat_nophone' } });
    expect(storedTokens()).toBe('');

    const again = await finish(BIF.blockingAuthenticateWithSavedTokensOnStartup());
    expect([again.is_error, signInResultOf(again)]).toEqual([true, 1905]);
    expect(state().coreAppUI.isModalDialogVisible).toBe(false);
  });

  test('a sign-up whose reply was lost signs in at the next try; a name that somebody else has stays taken', async () => {
    const signUp = async (username: string, mayExist?: boolean) => {
      const email = `${username}@example.com`;
      const data = { username, email, login_token: `email:${email}`, password: 'Newcomer-456', bonus_code: '' };
      return signInResultOf(await finish(BIF.signupViaEmailWithAutoSignIn(data, mayExist)));
    };
    server.faults.add({ kind: 'lostReply' });
    expect(await signUp('newcomer')).toBeUndefined();
    expect(await signUp('newcomer', true)).toBe(1905);
    expect(await signUp('jordan_picks', true)).toBeUndefined();
    expect(state().coreAppUI.modalDialogMessage).toContain('This username is taken.');
  });

  test('a sign-in by phone, which ends twice, keeps what the open feed has loaded meanwhile', async () => {
    await signIn('jordan_picks');
    SocialPopulateReactionsAction.dispatchPopulateReactions({ 900: {} });
    await finish(BIF.blockingAuthenticateWithSavedTokensOnStartup());
    expect(SocialSelectors.selectSocialReactions(state())).toHaveProperty('900');
  });

  test('a provider’s new account opens the profile gate above the open tabs, then the next gate', async () => {
    stack = [HOME, { name: 'SignUpScreen' }];
    const answer = await finish(BIF.xloginWithSocialToken('apple-id', async () => ({ token: 't', details: '{}' })));
    await enterApp(signInResultOf(answer));
    expect(stack).toEqual([HOME, { name: 'CompleteProfileScreen', params: { isLaunchedOnAppInit: false } }]);

    const complete = (username: string) =>
      finish(BIF.blocking_v2_complete_profile_data({ username, referrer_hash: '', bonus_code: '' }));
    expect((await complete('jordan_picks')).is_error).toBe(true);
    expect(signInResultOf(await complete('newcomer'))).toBe(SignInResult.CONST_1905_PHONE_NUMBER_REQUIRED);
  });
});

test('a user who leaves at a gate is gone when the next one signs in, except what visitors see too', async () => {
  await asReturningUser();
  await startUp();
  const former = server.accounts.ofPhone(phones.needsPhone);
  controlActions.creditCash.run(server, { account: former, cents: 1000, kind: 4117 });
  await signIn('pat_nophone');
  await finish(PrivateCoreApi.safeBlockingInitiateTOUSession());
  expect(state().sportsBook.x_delta_profile.d_51252_last_transaction_4117_cleared_qc_credit).not.toBeNull();
  server.faults.add({ kind: 'delayedReply', on: 'Initiate_TOU', millis: 3000 });
  void PrivateCoreApi.safeBlockingInitiateTOUSession();
  await pass(10);

  const { config, proposals } = state().sportsBook;
  calls.length = 0;
  await signIn('jordan_picks');
  await pass(4000);
  const account = server.accounts.ofPhone(phones.player);
  expect(calls[1]!.body).toContain('"id_51252":0');
  expect(JSON.stringify(state())).not.toContain('pat_nophone');
  expect(state().sportsBook.x_delta_profile.d_51252_last_transaction_4117_cleared_qc_credit).toBeNull();
  expect(state().sportsBook.profile.user_id).toBe(account.id);
  expect([state().sportsBook.config, state().sportsBook.proposals.values()]).toEqual([config, proposals.values()]);
  expect(state().sportsBook.isAltPropButtonEnabled).toBe(true);
});

test('a ticket stays when a user leaves at a gate and the next one signs in', async () => {
  await asReturningUser();
  await startUp();
  fillCart([server.day.games[0]!.showcase.proposals[0]!], PickType.CONST_81_STRAIGHT, 500);
  await signIn('pat_nophone');
  await signIn('jordan_picks');
  expect(Object.keys(state().sportsBook.shopping_cart.items)).toHaveLength(1);
});

describe('log-out', () => {
  test('two users in turn: nothing of the first, not even a reply in flight, reaches the second', async () => {
    await asReturningUser();
    saveTokensOf(phones.verified);
    server.faults.add({ kind: 'delayedReply', on: 'Get_Chat_Token', millis: 9000 });
    await startUp();
    await finish(PrivateCoreApi.safeBackgroundGetLastTransactions());
    expect(state().sportsBook.profile.username).toBe('casey_cash');

    server.faults.add({ kind: 'delayedReply', on: 'Refresh_User_Profile', millis: 9000 });
    void PrivateCoreApi.safeBackgroundRefreshUserProfile();
    await pass(10);
    server.tokens.expire();
    server.faults.add({ kind: 'delayedReply', on: 'grant_type=refresh_token', millis: 3000 });
    void PrivateCoreApi.safeBlockingGetReferralReport();
    await pass(10);

    BIF.logout();
    expect(stack).toEqual([{ name: 'SplashScreen' }]);
    expect(PersistentStorage.getLastLoggedProfileStatus()).toBe('');
    expect([MemoryStorage.lastKnownTransactionId, TorvelHealthMonitor.lastAuthToken]).toEqual([-1, 'anon']);
    await startUp();
    await pass(4000);
    expect([stack, storedTokens(), AppTokensManager.hasSavedCredentials]).toEqual([[HOME], '', false]);
    expect(state().sportsBook.config.obj_version).toBe(server.config.obj_version);

    await signIn('jordan_picks');
    await pass(6000);
    const { id } = server.accounts.ofPhone(phones.player);
    expect(JSON.stringify(state())).not.toMatch(/casey_cash|Morgan/);
    expect(state().sportsBook.profile.user_id).toBe(id);
    expect(PubNubManager.ChatSdkInstance?.userId).toContain(String(id));
    expect(TorvelHealthMonitor.lastAuthToken).toBe(`user_${id}`);
    expect([state().coreAppUI.isModalDialogVisible, MemoryStorage.is_blocking_operation_in_progress]).toEqual([
      false,
      false,
    ]);
  });

  test('ends the chat', async () => {
    await signIn('jordan_picks');
    await pass(10);
    expect(PubNubManager.ChatSdkInstance).not.toBeNull();
    BIF.logout();
    expect(PubNubManager.ChatSdkInstance).toBeNull();
  });

  test('cancels a sign-in that is in flight', async () => {
    server.faults.add({ kind: 'delayedReply', on: 'sports_book_check', millis: 500 });
    setTimeout(BIF.logout, 100);
    expect((await signIn('jordan_picks')).is_error).toBe(true);
    expect([state().app.authenticated, storedTokens()]).toEqual([false, '']);
  });

  test('clears the tokens before it exits the app; "Exit" in a release build keeps them', async () => {
    const tokensAtExit: boolean[] = [];
    jest.spyOn(exit, 'exitApp').mockImplementation(() => void tokensAtExit.push(storedTokens() !== ''));
    await signIn('jordan_picks');
    jest.spyOn(DevConstants, 'isDevMode', 'get').mockReturnValue(false);
    jest.replaceProperty(buildValues, 'KEEP_APP_OPENED_ON_LOGOUT', 'false');
    BIF.logoutSaveSessionCredentials();
    BIF.logout();
    expect(tokensAtExit).toEqual([true, false]);
  });
});

// Must be last, because the analytics client starts only once per process.
test('services that fail or never answer block neither the start nor a sign-in', async () => {
  const fail = () => {
    throw new Error('broken');
  };
  jest.replaceProperty(buildValues, 'APP_MIXPANEL_CLIENT_KEY', 'a-true-key');
  jest.spyOn(analyticsSdk, 'startAnalyticsClient').mockReturnValue(new Promise(() => {}));
  jest.spyOn(attributionSdk, 'attributionSdk').mockImplementation(fail);
  jest.spyOn(crashReporter, 'init').mockImplementation(fail);
  jest.spyOn(crashReporter, 'setUser').mockImplementation(fail);
  const hideBootSplash = jest.spyOn(bootSplash, 'hideBootSplash');
  server.faults.add({ kind: 'delay', on: 'Get_User_Profile', millis: 60000 });

  await finish(InitAppProvider.init());
  expect(hideBootSplash).toHaveBeenCalled();
  const before = Date.now();
  expect((await signIn('jordan_picks')).resultCode).toBe(321);
  expect(Date.now() - before).toBeLessThanOrEqual(2000);
  await pass(100);
  expect(server.uploadedLogs.join()).toContain('[Handled] crashReporter.init');
});
