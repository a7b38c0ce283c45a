import { MoreMarketsChatCode } from '@/common/codes/AppEnumerations';
import { impact } from '@/common/device/haptics';
import { randomUuid } from '@/common/device/randomUuid';
import { QuarnException } from '@/common/errors/QuarnException';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { type ChatMembership, readMemberships, toChannelCustom } from '@/model/social/chatChannels';
import {
  type ChatActions,
  type ChatEnvelope,
  type ChatMessage,
  getEnvelopeUUID,
  getMessageEditedText,
  publicChatUser,
  toRenderMessage,
} from '@/model/social/chatMessages';
import { SessionGuard } from '@/server/api/SessionGuard';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { AppUtils } from '@/store/AppUtils';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

import { ChatConnection } from './ChatConnection';
import { chatExceptionOf } from './chatErrors';
import { reportMessage, type ReportOutcome } from './reportMessage';

/** An event's chat stays open for seven days from its start. */
const CHAT_WINDOW_MILLIS = 604_800_000;

const ignore = () => {};

function ownProfile() {
  const profile = SocialSelectors.socialMyProfile(AppStore.staticGetState());
  if (!profile) throw new QuarnException(QuarnException.ERROR_31001__CHAT__USER_DOESNT_EXIST, "User doesn't exist");
  return profile;
}

/** Returns an error handler that shows the error dialog, unless the user has logged out since this call. */
function errorDialog(source: string) {
  const session = new SessionGuard();
  return (failure: unknown) => {
    if (!session.isCurrent) return;
    AppUIShowModalDialogAction.dispatchShowErrorDialogForException(chatExceptionOf(failure), source);
  };
}

class ChatManager extends ChatConnection {
  private copiedPick: Data__SB_Pick | null = null;
  private focusedChannel = '';
  private nextMembershipsPage = '';

  readonly getEnvelopeUUID = getEnvelopeUUID;
  readonly getMessageEditedText = getMessageEditedText;
  readonly toRenderMessage = toRenderMessage;

  /** The user's own pick whose id they copied last; the chat offers to share it. */
  get lastSavedCopiedPickMeta() {
    return this.copiedPick;
  }

  handleSaveLastCopiedPickMeta(pick: Data__SB_Pick | null) {
    this.copiedPick = pick;
  }

  handleSetLastFocusedChatChannel(channel: string) {
    this.focusedChannel = channel;
  }

  override resetChatClient() {
    super.resetChatClient();
    this.copiedPick = null;
    this.focusedChannel = '';
    this.nextMembershipsPage = '';
  }

  isChatAvailable(chatMode: number) {
    return this.ChatSdkInstance !== null && chatMode === MoreMarketsChatCode.CONST_7137_CHAT_FULLY_ACCESSIBLE;
  }

  initAllMyMemberships() {
    this.nextMembershipsPage = '';
    return this.loadMemberships(ignore);
  }

  async loadMoreAllMyMemberships() {
    return this.nextMembershipsPage ? this.loadMemberships(errorDialog('.loadMoreAllMyMemberships')) : null;
  }

  private async loadMemberships(onFailure: (failure: unknown) => void): Promise<ChatMembership[] | null> {
    const { ChatSdkInstance: asked, nextMembershipsPage: cursor } = this;
    const page = await this.withToken((client) => client.memberships(cursor)).catch(onFailure);
    if (!page || asked !== this.ChatSdkInstance) return null;
    // A list can request the same page several times while loading; only the first reply may be appended.
    if (cursor && cursor !== this.nextMembershipsPage) return null;
    this.nextMembershipsPage = (page.data.length > 0 && page.next !== page.prev && page.next) || '';
    const events = CoreSelectors.Events.rawEvents(AppStore.staticGetState());
    return readMemberships(page.data, (id) => AppUtils.getEventByConflictKeyPrefix(events, id)).filter(
      // Another event's key would make the row open that event's chat.
      ({ channel }) => AppUtils.getEventFKeyPrefix(channel.custom.conflict_fkey) === channel.id,
    );
  }

  /** Runs before every message that the user sends, so the channel's metadata stays in sync with the event. */
  async joinChannel(channel: string, conflictKey: string) {
    await this.withToken(async (client) => {
      const state = AppStore.staticGetState();
      const { id, ...user } = publicChatUser(ownProfile());
      const event = AppUtils.getEventByConflictKey(CoreSelectors.Events.rawEvents(state), conflictKey);
      if (!event) return;
      await client.ensureUser({ ...user, type: 'default' });
      await client.join(channel, {
        name: ChannelUtils.getEventTeams(event, null),
        description: 'no_description',
        custom: toChannelCustom(event),
      });
    }).catch(errorDialog('PubNubManager.joinChannel'));
  }

  async leaveChannel(channel: string) {
    await this.withToken((client) => client.leave(channel)).catch(ignore);
  }

  /** Resolves to the message once it is published, or undefined if the token refresh failed. Throws other errors. */
  sendMessage(channel: string, text: string) {
    return this.withToken(async (client): Promise<ChatEnvelope> => {
      const sender = publicChatUser(ownProfile());
      const message: ChatMessage = {
        id: randomUuid(),
        text,
        type: 'default',
        sender,
        createdAt: new Date().toISOString(),
      };
      return { timetoken: await client.send(channel, message), uuid: client.userId, message };
    });
  }

  async handleToggleReaction(emoji: string, timetoken: string | number) {
    const channel = this.focusedChannel;
    if (this.ChatSdkInstance) impact('light');
    await this.withToken((client) => client.toggleReaction(channel, String(timetoken), emoji)).catch(ignore);
  }

  async handleEditMessage(timetoken: string | number, text: string) {
    const channel = this.focusedChannel;
    await this.withToken((client) => client.edit(channel, String(timetoken), text)).catch(ignore);
  }

  async handleReportMessage(
    messageTimetoken: string | number,
    text: string,
    senderName: string,
    senderKey: string,
  ): Promise<ReportOutcome> {
    const channel_id = this.focusedChannel;
    const reporter = SocialSelectors.socialMyProfile(AppStore.staticGetState());
    if (!reporter || !senderKey || !this.ChatSdkInstance) return 'network';
    const outcome = await this.withToken((client) =>
      reportMessage({
        username: senderName,
        reporter_username: reporter.username,
        channel_id,
        message_text: text,
        uuid: client.userId,
        messageTimetoken,
        user_id: senderKey,
      }),
    );
    return outcome ?? 'other';
  }

  isOwnItem(userKey: string) {
    return this.ChatSdkInstance?.userId === userKey;
  }

  isMessageReported(flagged: ChatActions | undefined) {
    return this.hasOwnAction(flagged, 'messageReport');
  }

  getCurrentOwnReaction(reactions: ChatActions | null | undefined, supported: readonly string[] | undefined) {
    return reactions && supported?.length ? supported.filter((emoji) => this.hasOwnAction(reactions, emoji)) : null;
  }

  toChatChannelEndTime(eventStart: number) {
    return eventStart + CHAT_WINDOW_MILLIS;
  }

  private hasOwnAction(actions: ChatActions | undefined, value: string) {
    return actions?.[value]?.some(({ uuid }) => this.isOwnItem(uuid)) ?? false;
  }
}

/** The event chats: one public channel for each sports event. */
export const PubNubManager = new ChatManager();
