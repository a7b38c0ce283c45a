import { record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';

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

/** The event that a chat is about, as it was when somebody last joined. */
export interface ChatChannelEvent extends ReturnType<typeof eventOfChannel> {}

export interface ChatMembership {
  readonly channel: { readonly id: string; readonly custom: ChatChannelEvent };
}

/** The chat service stores only scalar values. */
export const toChannelCustom = ({ pcats, filter_ids, ...plainValues }: Data__SB_SportEvent) => plainValues;

/** Any client that joins writes the channel's data, so a channel whose data is not a valid event is skipped. */
export function readMemberships(
  page: readonly { readonly channel: { readonly id: string; readonly custom?: unknown } }[],
): ChatMembership[] {
  return page.flatMap(({ channel: { id, custom } }) => {
    try {
      return { channel: { id, custom: eventOfChannel(custom, 'channel.custom') } };
    } catch {
      return [];
    }
  });
}
