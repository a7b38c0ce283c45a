import { record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';

import { field } from './chatMessages';

const textOrEmpty = withDefault(Check.assertOptionalString, '');

const eventOfChannel = record({
  conflict_fkey: Check.assertNonEmptyString,
  channelId: Check.assertPositiveInteger,
  event_start_timestamp_utc: Check.assertPositiveInteger,
  isLive: Check.assertBoolean,
  homeTeamName: Check.assertNonEmptyString,
  homeTeamLogo: textOrEmpty,
  awayTeamName: Check.assertNonEmptyString,
  awayTeamLogo: textOrEmpty,
  event_note: textOrEmpty,
});

/** The event that a chat is about, as it was when the user last joined. */
export interface ChatChannelEvent extends ReturnType<typeof eventOfChannel> {}

export interface ChatMembership {
  readonly channel: { readonly id: string; readonly custom: ChatChannelEvent };
  /** When the user last joined, as a timestamp in milliseconds. Set by the service, unlike the channel's data. */
  readonly joinedAt: number;
}

/** The chat service stores only scalar values. */
export const toChannelCustom = ({ pcats, filter_ids, ...plainValues }: Data__SB_SportEvent) => plainValues;

interface WireMembership {
  readonly channel: { readonly id: string; readonly custom?: unknown };
  readonly custom?: unknown;
  readonly updated: string;
}

/**
 * The event comes from the feed, or else from the user's own membership. Any client can write the channel's data, so
 * that counts only for a membership without an event, as other clients may write it. A channel whose data is not a valid
 * event is skipped.
 */
export function readMemberships(
  page: readonly WireMembership[],
  eventInFeed: (channelId: string) => Data__SB_SportEvent | null,
): ChatMembership[] {
  return page.flatMap(({ channel: { id, custom }, custom: own, updated }) => {
    try {
      const stored = field(own, 'conflict_fkey') ? own : custom;
      const event = eventOfChannel(eventInFeed(id) ?? stored, 'channel.custom');
      return { channel: { id, custom: event }, joinedAt: Date.parse(updated) };
    } catch {
      return [];
    }
  });
}
