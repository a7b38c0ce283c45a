import { logFailure } from '@/common/async/logFailure';
import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';
import { exitApp } from '@/common/device/exitApp';
import { platformName } from '@/common/device/platform';
import { QuarnException } from '@/common/errors/QuarnException';
import { Logger } from '@/common/Logger';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { DefaultBIFResponse } from '@/model/protocol/DefaultBIFResponse';
import type { DataReq__SB_v2_Complete_Profile_Data } from '@/model/protocol/requestData';
import { Analytics } from '@/server/analytics/Analytics';
import { AbstractBIF, ErrorDialogMode } from '@/server/api/AbstractBIF';
import { ApiCore } from '@/server/api/ApiCore';
import { ApiSportsBook } from '@/server/api/ApiSportsBook';
import { SessionGuard } from '@/server/api/SessionGuard';
import { TAKEN_CODES } from '@/server/api/SportsBookBIF';
import { SportsBookRequestFactory } from '@/server/api/SportsBookRequestFactory';
import { CoreLocationManager } from '@/server/location/CoreLocationManager';

import { openStack } from './enterApp';
import { forgetAbandonedSignIn, forgetUser } from './forgetUser';
import { loadAndVerifyUserAccount } from './loadAndVerifyUserAccount';
import { throwIfGate } from './SignInResult';

export interface LoginData {
  /** "phone:" plus the phone number, or "email:" plus the email address. */
  readonly login_token: string;
  /** The password or the SMS code. An empty string requests a code. */
  readonly password: string;
}

export interface SignUpData extends LoginData {
  readonly username: string;
  readonly email: string;
  readonly referrer_hash?: string;
  readonly bonus_code: string;
}

export type SocialBackend = 'google-oauth2' | 'apple-id';
export type ProviderStep = () => Promise<{ readonly token: string; readonly details: string }>;

/** The password grant always uses this username; its password field carries the real login data as JSON. */
const PROTOCOL_USERNAME = 'quarn_v2_auth';
const BAD_CREDENTIALS = QuarnException.ERROR_2001__LOGIN_ERROR__BAD_CREDENTIALS;

const isTaken = (refusal: unknown) => Object.values(TAKEN_CODES).some((code) => QuarnException.isOfCode(refusal, code));

/** Sign-in, sign-up and log-out. After a sign-in, call `enterApp(signInResultOf(answer))`. */
export class SportsBookSignInBIF extends AbstractBIF {
  static buildAuthRequestMeta() {
    return {
      meta_device_os: platformName,
      meta_app_version: AppConfig.marketingVersion,
      meta_app_build: AppConfig.capabilityNumber,
      meta_install_token: PersistentStorage.cachedInstallToken,
      meta_device_id: PersistentStorage.cachedDeviceId,
    };
  }

  static signInWithQuarnAccount(login: LoginData) {
    return this.newSignIn('loginWithQuarnAccount', () => this.passwordLogin(login));
  }

  /**
   * Pass `mayExist` if the reply to an earlier try was lost. The server then refuses the name or the address as taken if
   * that try has created the account, and signing in to it completes the sign-up.
   */
  static signupViaEmailWithAutoSignIn(signUp: SignUpData, mayExist = false) {
    return this.newSignIn('signupViaEmailWithAutoLogin', async () => {
      try {
        await this.passwordGrant('signup_data', signUp, 'Quarn_Signup_V2_Request');
      } catch (refusal) {
        if (!mayExist || !isTaken(refusal)) throw refusal;
        await this.passwordLogin(signUp).catch((failure: unknown) => {
          // The name is somebody else's.
          throw QuarnException.isOfCode(failure, BAD_CREDENTIALS) ? refusal : failure;
        });
      }
    });
  }

  static xloginWithSocialToken(backend: SocialBackend, signInWithProvider: ProviderStep) {
    return this.newSignIn(`loginWithSocialToken_${backend}`, async () => {
      const { token, details } = await signInWithProvider();
      await ApiCore.socialSignIn(backend, token, details);
    });
  }

  static blocking_v2_complete_profile_data(profile: DataReq__SB_v2_Complete_Profile_Data) {
    return this.signInAfter('v2_complete_profile_data', async () => {
      const { operationError } = await ApiSportsBook.sendPossiblyPartialProfileRequest(
        SportsBookRequestFactory.create_for_OPERATION__48__V2_COMPLETE_USER_PROFILE(profile),
        'operationName_v2_complete_profile_data',
      );
      if (operationError) throw operationError;
    });
  }

  /** Shows no dialog, and returns a gate as a failure. */
  static blockingAuthenticateWithSavedTokensOnStartup() {
    return this.commonXBlockingOperation(
      AppConfig.modalProgressBarEnforceIndicatorMode,
      ErrorDialogMode.NEVER,
      'blockingAuthenticateWithSavedTokensOnStartup',
      () => this.authenticateWithSavedTokensOnStartup(),
    );
  }

  /** Throws on failure, and also when the account stops at a gate. */
  static async authenticateWithSavedTokensOnStartup() {
    const result = await loadAndVerifyUserAccount(new SessionGuard());
    throwIfGate(result);
    return DefaultBIFResponse.create_for_resultCode(result);
  }

  static readonly logout = () => {
    Logger.logMessage('[Auth] Log out');
    forgetUser();
    PersistentStorage.resetAuthTokens();
    PersistentStorage.updateLoggedAccountStatusOnLogout();
    Analytics.logOut();
    void logFailure('CoreLocationManager.forgetUser', CoreLocationManager.forgetUser);
    if (AppConfig.keepAppOpenedOnLogout) openStack({ name: 'SplashScreen' });
    else exitApp();
  };

  /** Exits after a failed start-up. A dev build instead logs out and resets the selected server. */
  static readonly logoutSaveSessionCredentials = () => {
    if (!DevConstants.isDevMode) return exitApp();
    PersistentStorage.resetServerOnDevBuildStartupError();
    this.logout();
  };

  private static newSignIn(label: string, grant: () => Promise<void>) {
    forgetAbandonedSignIn();
    return this.signInAfter(label, grant);
  }

  private static signInAfter(label: string, firstStep: () => Promise<void>) {
    const session = new SessionGuard();
    return this.commonBlockingOperation(label, async () => {
      await firstStep();
      return DefaultBIFResponse.create_for_resultCode(await loadAndVerifyUserAccount(session));
    });
  }

  private static passwordLogin({ login_token, password }: LoginData) {
    return this.passwordGrant('login_data', { login_token, password }, 'Quarn_Login_Request');
  }

  private static passwordGrant(key: 'login_data' | 'signup_data', data: LoginData, className: string) {
    const request = { [key]: { ...data, ...this.buildAuthRequestMeta() }, __object_class_name: className };
    return ApiCore.accountSignIn(PROTOCOL_USERNAME, JSON.stringify(request));
  }
}
