import { Logger } from '@/common/Logger';
import { decodeTorvelMessage } from '@/model/feed/torvelMessages';

import { QuarnWebSocketStats } from './QuarnWebSocketStats';

/** One malformed event can break a frame every second, and every log line is uploaded. */
const FAILURES_PER_LOG_LINE = 100;

export const TorvelUtils = {
  /** Returns undefined if any field of the message is invalid. */
  decodeSerializedMessage(text: string) {
    try {
      return decodeTorvelMessage(JSON.parse(text), 'serialized_message_data');
    } catch (error) {
      if (QuarnWebSocketStats.errorTUDecode++ % FAILURES_PER_LOG_LINE === 0) {
        Logger.warnHandledAny('TorvelUtils.decodeSerializedMessage', error);
      }
      return undefined;
    }
  },
};
