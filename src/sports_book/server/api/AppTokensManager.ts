import { AsyncLock } from '@/common/async/AsyncLock';
import { QuarnException } from '@/common/errors/QuarnException';
import { AuthTokensResponse } from '@/model/account/AuthTokensResponse';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { type HttpRequest, type PlainSend, REQUEST_CODE_HEADER } from './http/HttpClient';
import { SessionGuard } from './SessionGuard';
import { ApiExecutorTokensHelper } from './tokens/ApiExecutorTokensHelper';
import { refreshGrant } from './tokens/grants';

const MAX_TRIES = 3;

const helper = new ApiExecutorTokensHelper();
const lock = new AsyncLock();

/**
 * The request that meets the refusal may be a background one, so this does not leave the dialog to its caller. At the
 * app's start there is no user yet, and the splash screen shows the failure.
 */
function showEndOfSession(error: QuarnException) {
  if (!AppSelectors.hasUser(AppStore.staticGetState())) return;
  AppUIShowModalDialogAction.dispatchShowErrorDialogForException(error, 'refresh_token');
}

async function refresh(send: PlainSend, session: SessionGuard) {
  try {
    const { data } = await send(refreshGrant(helper.tokens.refreshToken), 'refresh_token');
    session.assertCurrent();
    helper.installAuthTokensResponse(AuthTokensResponse.decode(data));
  } catch (error) {
    session.assertCurrent();
    // Whatever became of the refresh, the request that waits for the token has not been carried out.
    if (error instanceof QuarnException) error.isUnanswered = false;
    if (!QuarnException.isOfCode(error, QuarnException.ERROR_13092__REFRESH_TOKEN__INVALID_OR_EXPIRED_REFRESH_TOKEN))
      throw error;
    helper.resetAuthTokens();
    const endOfSession = new QuarnException(
      QuarnException.ERROR_1902__SESSION_EXPIRED__INVALID_REFRESH_TOKEN,
      `invalid or expired refresh token: ${error.error_message}`,
      error.debug_error_source,
    );
    showEndOfSession(endOfSession);
    throw endOfSession;
  }
}

/** Runs under the lock, so when several requests had the same token rejected, only the first refreshes it. */
async function ensureAccessToken(send: PlainSend, debugSource: string, rejectedToken: string, session: SessionGuard) {
  // One user's request must never be sent with the next user's token.
  session.assertCurrent();
  if (!helper.tokens.refreshToken) {
    throw new QuarnException(QuarnException.ERROR_1901__SESSION_EXPIRED, 'missing refresh token', debugSource);
  }
  if (helper.tokens.accessToken === rejectedToken) helper.resetAccessToken();
  if (!helper.tokens.accessToken) await refresh(send, session);
  if (!helper.isComplete) {
    throw new QuarnException(
      QuarnException.ERROR_9022__INVALID_TOKENS_IN_ENSURE_TOKENS,
      'invalid tokens in ensure_tokens',
      debugSource,
    );
  }
  return helper.tokens.accessToken;
}

/** Signs requests with the user's bearer token, and gets a new one when the server rejects it. */
export class AppTokensManager {
  static readonly apiExecutorTokensHelper = helper;

  static get hasSavedCredentials() {
    return helper.isComplete;
  }

  static readonly initOnStartup = () => helper.initOnStartup();
  static readonly persistAuthTokens = () => helper.persistAuthTokens();
  static readonly resetAuthTokens = () => helper.resetAuthTokens();
  static readonly forgetAuthTokens = () => helper.forgetAuthTokens();
  static readonly damageAccessToken = () => helper.damageAccessToken();

  /** A token refresh, if needed, uses the same `send` as the request. */
  static async apiRequestWithAuthImpl(send: PlainSend, request: HttpRequest, debugSource: string) {
    const session = new SessionGuard();
    let token = '';
    for (let tries = 0; tries < MAX_TRIES; tries++) {
      try {
        token = await lock.acquire('tokens', () => ensureAccessToken(send, debugSource, token, session));
        const signature = { Authorization: `Bearer ${token}`, [REQUEST_CODE_HEADER]: 'access_token_auth' };
        return await send({ ...request, headers: { ...request.headers, ...signature } }, debugSource);
      } catch (error) {
        if (!QuarnException.isOfCode(error, QuarnException.ERROR_13091__REFRESH_TOKEN__INVALID_OR_EXPIRED_ACCESS_TOKEN))
          throw error;
      }
    }
    throw new QuarnException(
      QuarnException.ERROR_9021__CANNOT_OBTAIN_NEW_VALID_TOKENS,
      'cannot obtain valid tokens',
      debugSource,
    );
  }
}
