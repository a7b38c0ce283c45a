import { logFailure } from '@/common/async/logFailure';
import { resultWithin } from '@/common/async/resultWithin';
import { Logger } from '@/common/Logger';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { DeviceUptimeClock } from '@/common/time/DeviceUptimeClock';
import { ServerClock } from '@/common/time/ServerClock';
import type { ServerObj_Temp_Data_For_Complete_Profile as TempAccount } from '@/model/account/ServerObj_Temp_Data_For_Complete_Profile';
import { responseOf } from '@/model/protocol/ApiResult';
import type { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import { SocialUtils } from '@/model/social/SocialUtils';
import { Analytics } from '@/server/analytics/Analytics';
import { type UserRecord, userRecordOf } from '@/server/analytics/UserRecord';
import { ApiSportsBook } from '@/server/api/ApiSportsBook';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SportsBookRequestFactory } from '@/server/api/SportsBookRequestFactory';
import { CoreLocationManager } from '@/server/location/CoreLocationManager';
import { PubNubManager } from '@/server/social/PubNubManager';
import { retryChatRequest } from '@/server/social/retryChatRequest';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { CoreStateAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { SignInResult } from './SignInResult';

/** Sign-in waits this long for the social profile; a slower one is stored when it arrives. */
const SOCIAL_PROFILE_WAIT_MILLIS = 2000;

async function loadAccount() {
  const sentAt = DeviceUptimeClock.native_device_uptime_millis();
  const request =
    SportsBookRequestFactory.createSportsBookRequest_for__OPERATION__50__PARTIALLY_VALID_USER__SYNC_ON_LOGIN(
      PersistentStorage.getRateUsNagData(),
    );
  const reply = await ApiSportsBook.sendPossiblyPartialProfileRequest(request, 'load_data_on_login');
  const account = reply.temp_quarn_account;
  if (!account) throw new Error('unexpected (sresp.temp_quarn_account == null)');
  if (reply.operationError) throw reply.operationError;
  if (!ServerClock.is_initialized()) await ServerClock.init(reply.server_timestamp, sentAt);
  return { reply, account };
}

function gateBefore(account: TempAccount) {
  if (!account.is_completed) return SignInResult.CONST_1903_PROFILE_NOT_COMPLETED;
  if (account.is_primary_phone_number_required) return SignInResult.CONST_1905_PHONE_NUMBER_REQUIRED;
  return account.is_accept_terms_of_use_required ? SignInResult.CONST_1906_TERMS_NOT_ACCEPTED : undefined;
}

/** The user is already signed in here, and stays so even if these services fail. */
async function startUserServices(user: UserRecord) {
  Analytics.init(user);
  void logFailure('initUserDataOnAuthSuccess', () => CoreLocationManager.initUserDataOnAuthSuccess(user));
  const session = new SessionGuard();
  const userKey = SocialUtils.toValidUserFkey(user.userId);
  const load = async () => responseOf(await SocialFeedAPI.safeBackgroundGetUserProfile(userKey, user.username));
  // Without the profile there is no chat, and only the Account tab would ask for it again.
  const socialProfile = logFailure('safeBackgroundGetUserProfile', () =>
    retryChatRequest(load, () => session.isCurrent),
  );
  // The profile reply contains the chat token endpoint. No screen waits for the chat and its large SDK.
  void socialProfile.then(() => (session.isCurrent ? PubNubManager.init(user.userId) : undefined));
  await resultWithin(SOCIAL_PROFILE_WAIT_MILLIS, socialProfile);
}

async function completeSignIn(reply: SportsBookResponse) {
  Logger.logMessage('[Auth] Successfully authenticated the user. Start the dispatch');
  AppTokensManager.persistAuthTokens();
  // A sign-in by phone comes here twice, and the action forgets what a visitor was shown.
  if (!AppSelectors.isAuthenticated(AppStore.staticGetState())) {
    AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
  }
  CoreStateAction.dispatchUpdateCoreState(reply);
  if (!reply.profile) {
    Logger.warnHandledAny('[Auth] Profile is not available on SportsBookBIF [login_step__4__on_all_done]');
    return;
  }
  await startUserServices(userRecordOf(reply.profile));
  Logger.logMessage('[Auth] Finish account authentication successfully.');
}

/** The last step of every sign-in, once there are tokens. They are not persisted if the account stops at a gate. */
export async function loadAndVerifyUserAccount(session: SessionGuard): Promise<SignInResult> {
  session.assertCurrent();
  Logger.logMessage('[Auth] Start account authentication');
  const { reply, account } = await loadAccount();
  session.assertCurrent();
  PersistentStorage.saveLastLoggedProfile(account.id, account.username);

  const gate = gateBefore(account);
  if (gate) {
    Logger.warnHandledAny('[Auth] Profile is incomplete', account);
    AppSetUserAccountAction.dispatchSetIncompleteProfile(reply);
    return gate;
  }
  await completeSignIn(reply);
  session.assertCurrent();
  return SignInResult.CONST_321_SIGNED_IN;
}
