import { legacy_createStore } from 'redux';

import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';

import { ApiCore } from './ApiCore';
import { AppTokensManager } from './AppTokensManager';
import { PrivateCoreApi } from './PrivateCoreApi';
import { ServerSettings } from './profiles/ServerSettings';
import { PublicCoreApi } from './PublicCoreApi';
import { SportsBookBIF } from './SportsBookBIF';
import { LocalServer } from '../../../../local_server/LocalServer';

const server = new LocalServer({ events: 8 });

beforeAll(async () => {
  ServerSettings.localOrigin = await server.start();
  AppStore.connect(legacy_createStore(rootReducer));
});
afterAll(() => server.stop());

test('a session over real connections: start, sign-in, refresh, lost reply, end', async () => {
  await PublicCoreApi.executeSyncTimeWithServerRequest();
  await PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
  expect(AppStore.staticGetState().sportsBook.events).not.toHaveLength(0);

  const login_data = { login_token: 'email:casey_cash@example.com', password: 'Example-123' };
  await ApiCore.accountSignIn('quarn_v2_auth', JSON.stringify({ login_data }));
  server.tokens.expire();
  const rating = { account_id: 1, display_stamp: 0, action_stamp: 0, action_code: 0, nag_debug_reason: '' };
  expect(
    await Promise.all([
      PrivateCoreApi.safeBackgroundRefreshUserProfile(),
      SportsBookBIF.background_rate_us_data(rating),
    ]),
  ).toMatchObject([{ error: null }, { is_error: false }]);
  expect([server.tokens.refreshes, AppStore.staticGetState().sportsBook.profile.username]).toEqual([1, 'casey_cash']);

  server.faults.add({ kind: 'lostReply' });
  expect((await PrivateCoreApi.safeBackgroundRefreshUserProfile()).error?.errorCode).toBe(1001);

  server.tokens.revoke();
  expect((await PrivateCoreApi.safeBlockingRefreshUserProfile()).error?.errorCode).toBe(1902);
  expect(AppTokensManager.hasSavedCredentials).toBe(false);
  expect(AppStore.staticGetState().coreAppUI.modalDialogAutoExitOnOk).toBe(true);
});
