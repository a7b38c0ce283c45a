import { AppConfig } from '@/common/config/AppConfig';
import { appleSignIn } from '@/common/device/appleSignIn';
import { googleSignIn } from '@/common/device/googleSignIn';
import { QuarnException as Failure } from '@/common/errors/QuarnException';

import { type ProviderStep, type SocialBackend, SportsBookSignInBIF } from './SportsBookSignInBIF';

const APPLE_STATUS_BASE = 2000;

const googleFailures: Readonly<Record<string, number>> = {
  [googleSignIn.errorCodes.inProgress]: Failure.ERROR_2532__SDK_GOOGLE__IN_PROGRESS,
  [googleSignIn.errorCodes.noPlayServices]: Failure.ERROR_2533__SDK_GOOGLE__PLAY_SERVICES_NOT_AVAILABLE,
};

const APPLE_CANCELED = Failure.ERROR_2621__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_CANCELED;
const appleFailures: Readonly<Record<string, number>> = {
  ERR_REQUEST_CANCELED: APPLE_CANCELED,
  ERR_INVALID_RESPONSE:
    Failure.ERROR_2622__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_APPLE_AUTHENTICATION_CREDENTIAL,
  ERR_REQUEST_FAILED:
    Failure.ERROR_2624__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_APPLE_AUTHENTICATION_REQUEST_FAILED,
  ERR_REQUEST_NOT_HANDLED:
    Failure.ERROR_2625__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_APPLE_AUTHENTICATION_UNAVAILABLE,
};

/** A provider's SDK can throw a value of any shape. */
function readFailure(failure: unknown) {
  const { code = '', message = '' }: { code?: unknown; message?: unknown } = Object(failure);
  return {
    code: String(code ?? ''),
    message: String(message),
    summary: `(error.code: ${code}, error.message: ${message})`,
  };
}

/** Runs a step and rethrows its errors with `code`, unless they are already a `QuarnException`. */
async function withErrorCode<Result>(code: number, step: string, work: () => Result | Promise<Result>) {
  try {
    return await work();
  } catch (failure) {
    throw failure instanceof Failure ? failure : new Failure(code, `${step} failed`);
  }
}

/** The server reads the keys in this order. */
const detailsOf = (
  id: string,
  email: string | null,
  name: { readonly givenName: string | null; readonly familyName: string | null } | null,
  realUserStatus = '',
) =>
  JSON.stringify({
    provider_user_id: id,
    provider_email: email ?? '',
    provider_givenName: name?.givenName ?? '',
    provider_familyName: name?.familyName ?? '',
    provider_realUserStatus: realUserStatus,
  });

/** Sign-in and sign-up with a Google or Apple account. */
export class SportsBookSocialSignInBIF extends SportsBookSignInBIF {
  static signInWithGoogle() {
    return this._commonSocialSignIn('google-oauth2', Failure.ERROR_2599__SDK_GOOGLE__UNKNOWN_ERROR, async () => {
      await this._signInWithGoogleConfigure();
      await this._signInWithGoogleSignOut();
      await this._signInWithGooglePlayServicesCheck();
      return this._signInWithGoogleSignIn();
    });
  }

  static signInWithApple() {
    return this._commonSocialSignIn('apple-id', Failure.ERROR_2699__SDK_APPLEID__UNKNOWN_ERROR, async () => {
      const { user, email, fullName, identityToken, realUserStatus } = await this._signInWithAppleSignIn();
      const status = String(APPLE_STATUS_BASE + realUserStatus);
      return { token: identityToken ?? '', details: detailsOf(user, email, fullName, status) };
    });
  }

  private static _commonSocialSignIn(backend: SocialBackend, unexpectedCode: number, step: ProviderStep) {
    return this.xloginWithSocialToken(backend, () => withErrorCode(unexpectedCode, backend, step));
  }

  /** Signs out so that the account chooser always shows. Fails when nobody is signed in, which is harmless. */
  private static _signInWithGoogleSignOut() {
    const ignore = () => {};
    return googleSignIn.revokeAccess().then(() => void googleSignIn.signOut().catch(ignore), ignore);
  }

  private static _signInWithGoogleConfigure() {
    return withErrorCode(Failure.ERROR_2501__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_CONFIGURE, 'configure', () =>
      googleSignIn.configure(AppConfig.googleClientId),
    );
  }

  private static _signInWithGooglePlayServicesCheck() {
    return withErrorCode(
      Failure.ERROR_2502__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_HASPLAYSERVICES,
      'Play services check',
      () => googleSignIn.requirePlayServices(),
    );
  }

  private static async _signInWithGoogleSignIn() {
    const rethrow = (failure: unknown): never => {
      const { code, summary } = readFailure(failure);
      if (!code) throw new Failure(Failure.ERROR_2504__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_SIGN_IN_UNKNOWN, summary);
      const known = googleFailures[code];
      if (known) throw new Failure(known, summary);
      throw new Failure(
        Failure.ERROR_2503__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_SIGN_OTHER,
        `detected unknown code ${summary}`,
      );
    };
    const user = await googleSignIn.chooseUser().catch(rethrow);
    if (!user) throw new Failure(Failure.ERROR_2531__SDK_GOOGLE__SIGN_IN_CANCELLED, 'cancelled');
    const token = await googleSignIn.getAccessToken().catch(rethrow);
    if (!token) throw new Failure(Failure.ERROR_2521__SDK_GOOGLE__NO_ACCESS_TOKEN, 'no access token');
    return { token, details: detailsOf(user.id, user.email, user) };
  }

  private static _signInWithAppleSignIn() {
    return appleSignIn.request().catch((failure: unknown) => {
      const { code, message, summary } = readFailure(failure);
      if (!code)
        throw new Failure(Failure.ERROR_2602__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_UNKNOWN, summary);
      const known = appleFailures[code];
      if (known) throw new Failure(known, message || (known === APPLE_CANCELED ? 'Login canceled' : summary));
      throw new Failure(
        Failure.ERROR_2601__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_OTHER,
        `detected unknown code ${summary}`,
      );
    });
  }
}
