import { AppUtilsCore } from '@/common/AppUtilsCore';
import { isObject } from '@/common/isObject';

import { SocialUtils } from './SocialUtils';
import type { SocialUser } from './users';

export interface ChatAction {
  readonly uuid: string;
  readonly actionTimetoken: string | number;
}

/** The actions of one type on one message: maps each value to the users who added it. */
export type ChatActions = Readonly<Record<string, readonly ChatAction[] | undefined>>;

/** A message from the chat service. The sender controls `message`; the service sets all other fields. */
export interface ChatEnvelope {
  readonly timetoken: string | number;
  /** The sender's user key: `uuid` in the history, `publisher` when it arrives live. */
  readonly uuid?: string;
  readonly publisher?: string;
  readonly message: unknown;
  readonly actions?: Readonly<Record<string, ChatActions | undefined>>;
}

/** Somebody added an action to a message, or removed one. */
export interface ActionChange {
  readonly event: 'added' | 'removed';
  readonly data: ChatAction & { readonly type: string; readonly value: string; readonly messageTimetoken: string };
}

/** The sender's public details, included in every message. */
export function publicChatUser(profile: Pick<SocialUser, SenderField>) {
  return {
    id: profile.user_fkey,
    name: profile.username,
    ...(profile.rpm_avatar_half_body && { profileUrl: profile.rpm_avatar_half_body }),
    custom: { rpmBgColor: profile.rpm_bgcolor, userType: profile.user_type },
  };
}
type SenderField = 'user_fkey' | 'username' | 'rpm_avatar_half_body' | 'rpm_bgcolor' | 'user_type';

export type ChatMessage = {
  readonly id: string;
  /** For a shared pick, its JSON. */
  readonly text: string;
  readonly type: 'default';
  readonly sender: ReturnType<typeof publicChatUser>;
  readonly createdAt: string;
};

/** Reads a field of a value that may be anything. */
export const field = (value: unknown, key: string): unknown => (isObject(value) ? value[key] : undefined);

export function textField(value: unknown, key: string) {
  const text = field(value, key);
  return typeof text === 'string' ? text : undefined;
}

export const getEnvelopeUUID = (envelope: Pick<ChatEnvelope, 'uuid' | 'publisher'> | null) =>
  envelope?.uuid || envelope?.publisher || '';

/** As many as the chat's field takes, so only other clients can send more. */
export const MAX_MESSAGE_LENGTH = 350;
/** For names and ids. Usernames have at most 32 characters. */
export const MAX_NAME_LENGTH = 50;

/** For texts of strangers: thousands of accents on one letter would freeze the screen. Never halves an emoji. */
export const cutText = (text: string, length: number) => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');

/**
 * Any client can publish any JSON, so this never throws and takes the sender's identity from the chat service.
 * The sender details inside the message are used only if they belong to that same user.
 */
export function readChatMessage(envelope: ChatEnvelope) {
  const userFkey = getEnvelopeUUID(envelope);
  const claimed = field(envelope.message, 'sender');
  const sender = userFkey && field(claimed, 'id') === userFkey ? claimed : undefined;
  const custom = field(sender, 'custom');
  const userType = field(custom, 'userType');
  return {
    text: textField(envelope.message, 'text') ?? '',
    userFkey,
    senderName: cutText(textField(sender, 'name') ?? '', MAX_NAME_LENGTH) || 'Unknown user',
    /** Any text. Loading it would tell its host the reader's IP address, so check the host first. */
    profileUrl: textField(sender, 'profileUrl') ?? '',
    userType: typeof userType === 'number' ? userType : undefined,
    rpmBgColor: textField(custom, 'rpmBgColor'),
    rpmBgGradientName: textField(custom, 'rpmBgGradientName'),
    /** Any text, too. This app does not send it, but other clients may. */
    playerLevelIcon: textField(custom, 'playerLevelIcon') ?? '',
  };
}

type WithActions = Pick<ChatEnvelope, 'uuid' | 'publisher' | 'actions'>;

/** Any client can add an action to any message, so an edit or a deletion counts only from the author or the service. */
function authorisedActions(envelope: WithActions, type: 'updated' | 'deleted') {
  const author = getEnvelopeUUID(envelope);
  return Object.entries(envelope.actions?.[type] ?? {})
    .flatMap(([value, actions = []]) => actions.map((action) => ({ ...action, value })))
    .filter(({ uuid }) => uuid === author || !SocialUtils.isValidUserFKey(String(uuid)));
}

export const isMessageDeleted = (envelope: WithActions) => authorisedActions(envelope, 'deleted').length > 0;

/** The latest edit by timestamp. Key order is unreliable, because integer-like keys such as "5" always come first. */
export function getMessageEditedText(envelope: WithActions) {
  let latest: { readonly text: string; readonly time: bigint } | undefined;
  for (const { value, actionTimetoken } of authorisedActions(envelope, 'updated')) {
    const time = BigInt(actionTimetoken);
    if (!latest || time > latest.time) latest = { text: value, time };
  }
  return latest?.text;
}

/** An edit is either the new text or a JSON object with the text in `message`. */
export const toRenderMessage = (text: string | undefined, edited?: string) =>
  edited ? (textField(AppUtilsCore.isJson(edited), 'message') ?? edited) : (text ?? '');
