import { Logger } from '@/common/Logger';
import { decodeTorvelMessage } from '@/model/feed/torvelMessages';

import { QuarnWebSocketStats } from './QuarnWebSocketStats';

/** A bad event can spoil a frame a second, and every log line is an upload. */
const FAILURES_PER_LOG_LINE = 100;

export const TorvelUtils = {
  /** All or nothing: one bad field anywhere, and there is no message. */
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
