import { AppStateManager } from '@/common/AppStateManager';
import { QuarnException } from '@/common/errors/QuarnException';
import { Logger } from '@/common/Logger';
import { Observable } from '@/common/Observable';
import { ServerClock } from '@/common/time/ServerClock';
import { SocialUtils } from '@/model/social/SocialUtils';
import { SessionGuard } from '@/server/api/SessionGuard';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';

import type { ChatClient } from './ChatClient';
import { isUnauthorisedError } from './chatErrors';
import { chatSettings } from './chatSettings';
import { retryChatRequest } from './retryChatRequest';
import { SocialFeedAPI } from './SocialFeedAPI';

type Operation<Result> = (client: ChatClient) => Result | Promise<Result>;

/** A token counts as expired this long before its actual expiry. */
const EXPIRY_MARGIN_MILLIS = 20_000;

/** The SDK is large, so it is evaluated when a chat first starts, not when the app does. */
const loadChatClient = (): typeof ChatClient => require('./ChatClient').ChatClient;

async function refreshToken() {
  Logger.logMessage('Try to refresh PubNub token');
  const { token } = await SocialFeedAPI.backgroundGetChatToken();
  if (!token)
    throw new QuarnException(
      QuarnException.ERROR_31004__CHAT__EMPTY_NEXT_TOKEN,
      'Empty next access token',
      'PubNubManager._refreshToken',
    );
  Logger.logMessage('Successfully refreshed PubNub token');
  return token;
}

/** Owns the user's chat client from sign-in to log-out, and refreshes its access token. */
export class ChatConnection {
  private readonly client = new Observable<ChatClient | null>(null);
  private resumeHandle: number | undefined;

  readonly isUnauthorisedError = isUnauthorisedError;
  readonly onClientChange = this.client.subscribe;

  get ChatSdkInstance() {
    return this.client.get();
  }

  get isTokenExpired() {
    const client = this.client.get();
    return !client || client.tokenEnd - EXPIRY_MARGIN_MILLIS <= ServerClock.server_stamp_millis(false);
  }

  /** Never throws: if every try fails, the chat stays unavailable until the next sign-in. */
  async init(userId: number) {
    if (this.client.get()) return;
    const session = new SessionGuard();
    try {
      Logger.logMessage('Start PubNubManager.init()');
      const isWanted = () => session.isCurrent && !this.client.get();
      const reply = await retryChatRequest(SocialFeedAPI.backgroundGetChatToken, isWanted);
      if (!reply || !isWanted()) return;
      // An empty token counts as expired, so the first call to the chat asks for another.
      const settings = chatSettings(SocialUtils.toValidUserFkey(userId));
      this.client.set(new (loadChatClient())(settings, reply.token, refreshToken));
      this.resumeHandle ??= AppStateManager.runOnAppActivation(() => this.client.get()?.resume());
    } catch (failure) {
      Logger.logMessage(`PubNubManager.init() failed: ${failure}`);
    }
  }

  resetChatClient() {
    const client = this.client.get();
    this.client.set(null);
    try {
      client?.stop();
    } catch (failure) {
      Logger.logMessage(`PubNubManager.resetChatClient() failed: ${failure}`); // the log-out must continue
    }
  }

  /**
   * Wraps every call to the chat service. If the token has expired or is rejected, the operation runs (again) with a
   * new one. If the refresh fails, shows a dialog and resolves to undefined. Any other error is thrown.
   */
  async withToken<Result>(operation: Operation<Result>): Promise<Result | undefined> {
    const client = this.client.get();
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

  /** Retries `operation` directly, not through `withToken`, so a rejection causes at most one refresh and one retry. */
  private async handleUnauthorisedError<Result>(operation: Operation<Result>, client: ChatClient, refused: number) {
    const isLoggedOut = () => client !== this.client.get();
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
