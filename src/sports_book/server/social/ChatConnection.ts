import { AppStateManager } from '@/common/AppStateManager';
import { QuarnException } from '@/common/errors/QuarnException';
import { Logger } from '@/common/Logger';
import { ServerClock } from '@/common/time/ServerClock';
import { SocialUtils } from '@/model/social/SocialUtils';
import { SessionGuard } from '@/server/api/SessionGuard';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

import type { ChatClient } from './ChatClient';
import { isUnauthorisedError } from './chatErrors';
import { chatSettings } from './chatSettings';
import { SocialFeedAPI } from './SocialFeedAPI';

type Operation<Result> = (client: ChatClient) => Result | Promise<Result>;

/** A token counts as expired this long before its end. */
const EXPIRY_MARGIN_MILLIS = 20_000;

/** The SDK is large, so it is evaluated when a chat first starts, not when the app does. */
const loadChatClient = (): typeof ChatClient => require('./ChatClient').ChatClient;

async function fetchToken() {
  const { token } = await SocialFeedAPI.backgroundGetChatToken();
  if (!token)
    throw new QuarnException(
      QuarnException.ERROR_31004__CHAT__EMPTY_NEXT_TOKEN,
      'Empty next access token',
      'PubNubManager._refreshToken',
    );
  return token;
}

async function refreshToken() {
  Logger.logMessage('Try to refresh PubNub token');
  const token = await fetchToken();
  Logger.logMessage('Successfully refreshed PubNub token');
  return token;
}

/** The signed-in user's chat client, from sign-in to log-out, and the care of its access token. */
export class ChatConnection {
  private client: ChatClient | null = null;
  private resumeHandle: number | undefined;

  readonly isUnauthorisedError = isUnauthorisedError;

  get ChatSdkInstance() {
    return this.client;
  }

  get isTokenExpired() {
    return !this.client || this.client.tokenEnd - EXPIRY_MARGIN_MILLIS <= ServerClock.server_stamp_millis(false);
  }

  /** Never raises: after a failure the chat stays unavailable until the next sign-in. */
  async init(userId: number) {
    if (this.client) return;
    const session = new SessionGuard();
    try {
      Logger.logMessage('Start PubNubManager.init()');
      const token = await fetchToken();
      if (!session.isCurrent || this.client) return;
      this.client = new (loadChatClient())(chatSettings(SocialUtils.toValidUserFkey(userId)), token, refreshToken);
      this.resumeHandle ??= AppStateManager.runOnAppActivation(() => this.client?.resume());
    } catch (failure) {
      Logger.logMessage(`PubNubManager.init() failed: ${failure}`);
    }
  }

  resetChatClient() {
    const { client } = this;
    this.client = null;
    try {
      client?.stop();
    } catch (failure) {
      Logger.logMessage(`PubNubManager.resetChatClient() failed: ${failure}`); // the log-out must go on
    }
  }

  /**
   * The way to call the chat service. When the token has expired or is refused, the operation runs (once more) with a
   * new one; when none can be had, the user is told and the result is undefined. Every other failure is raised.
   */
  async withToken<Result>(operation: Operation<Result>): Promise<Result | undefined> {
    const { client } = this;
    if (!client) throw new QuarnException(QuarnException.ERROR_31005__MISSING_CHAT_SDK, 'Missing Chat SDK');
    const { tokenNumber } = client;
    if (!this.isTokenExpired) {
      try {
        return await operation(client);
      } catch (failure) {
        if (!isUnauthorisedError(failure)) throw failure;
      }
    }
    return this.handleUnauthorisedError(operation, client, tokenNumber);
  }

  /** The repeat is the operation itself, never `withToken`: one refusal costs one refresh and one repeat at most. */
  private async handleUnauthorisedError<Result>(operation: Operation<Result>, client: ChatClient, refused: number) {
    const isLoggedOut = () => client !== this.client;
    if (isLoggedOut()) return undefined;
    try {
      await client.replaceToken(refused);
    } catch {
      if (isLoggedOut()) return undefined;
      AppUIShowModalDialogAction.dispatchShowInfoDialog(
        'Chat unavailable',
        'The chat is currently unavailable, please try again in a few moments.',
      );
      return undefined;
    }
    return isLoggedOut() ? undefined : operation(client);
  }
}
