import { isAxiosError } from 'axios';

import { AppConfig } from '@/common/config/AppConfig';
import { DateFormatters } from '@/common/time/DateFormatters';
import { HttpClient } from '@/server/api/http/HttpClient';
import { ServerSettings } from '@/server/api/profiles/ServerSettings';
import { AppStore } from '@/store/AppStore';
import { AppUtils } from '@/store/AppUtils';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

export type ReportOutcome = 'success' | 'duplicate' | 'network' | 'other';

interface Report {
  /** The name of the message's sender. */
  readonly username: string;
  readonly reporter_username: string;
  readonly channel_id: string;
  readonly message_text: string;
  /** The reporter's user key. */
  readonly uuid: string;
  readonly messageTimetoken: string | number;
  /** The sender's user key. */
  readonly user_id: string;
}

const TIMETOKENS_PER_MILLISECOND = 10_000n;
const CONFLICT = 409;

/** Sends a message to the chat service's report function, which accepts one report per user and message. */
export async function reportMessage({ user_id, ...report }: Report): Promise<ReportOutcome> {
  const events = CoreSelectors.Events.rawEvents(AppStore.staticGetState());
  const event = AppUtils.getEventByConflictKeyPrefix(events, report.channel_id);
  const messageTime = Number(BigInt(report.messageTimetoken) / TIMETOKENS_PER_MILLISECOND);
  try {
    await HttpClient.send(ServerSettings.url('APP_CHAT_REPORT_URL'), {
      method: 'POST',
      url: `/v1/blocks/sub-key/${AppConfig.pubnubSubscribeKey}/quarn-pubnub-user-report`,
      data: {
        ...report,
        messageTime,
        messageTimeFormatted: DateFormatters.formatDateTime(messageTime),
        event_name: event ? ChannelUtils.getEventTeams(event, null) : 'Missing event',
        conflict_fkey: event ? report.channel_id : undefined,
        user_id,
      },
    });
    return 'success';
  } catch (failure) {
    return isAxiosError(failure) && failure.response?.status === CONFLICT ? 'duplicate' : 'network';
  }
}
