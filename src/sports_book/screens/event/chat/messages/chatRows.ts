import { TimeUtils } from '@/common/time/TimeUtils';
import { type ChatList, compareTimetokens } from '@/model/social/chatLists';
import { type ChatEnvelope, getEnvelopeUUID, isMessageDeleted } from '@/model/social/chatMessages';

export interface ChatRow {
  readonly envelope: ChatEnvelope;
  /** The newest of a run of messages from one sender. The list is inverted, so it comes first. */
  readonly isFirst: boolean;
  /** The oldest of its run. */
  readonly isLast: boolean;
  readonly opensDay: boolean;
}

export const sentAt = ({ timetoken }: ChatEnvelope) => TimeUtils.fromMicroSecondsToMills(timetoken);

/** Runs for every loaded message at every change, and Day.js's `isSame` is many times slower. */
const dayOf = (envelope: ChatEnvelope) => new Date(sentAt(envelope)).setHours(0, 0, 0, 0);

/** Newest first. A deleted message has no row, but still counts for the runs and days of its neighbours. */
export function chatRowsOf(messages: ChatList): ChatRow[] {
  const days = messages.map(dayOf);
  const senders = messages.map(getEnvelopeUUID);
  return messages
    .map((envelope, index) => ({
      envelope,
      isFirst: senders[index + 1] !== senders[index],
      isLast: senders[index - 1] !== senders[index],
      opensDay: days[index - 1] !== days[index],
    }))
    .filter(({ envelope }) => !isMessageDeleted(envelope))
    .reverse();
}

/** The message by which the list has grown, if it is a single one at the newest end. */
export function newMessageOf(before: ChatList, after: ChatList) {
  const [previous, newest] = [before.at(-1), after.at(-1)];
  if (!previous || !newest || after.length !== before.length + 1) return null;
  return compareTimetokens(newest.timetoken, previous.timetoken) > 0 ? newest : null;
}
