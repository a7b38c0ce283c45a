import { throttledWarning } from '@/common/throttledWarning';
import { decodeTorvelMessage } from '@/model/feed/torvelMessages';

import { QuarnWebSocketStats } from './QuarnWebSocketStats';

/** One malformed event can break a frame every second. */
const warnOfMalformedFrame = throttledWarning('TorvelUtils.decodeSerializedMessage');

export const TorvelUtils = {
  /** Returns undefined if any field of the message is invalid. */
  decodeSerializedMessage(text: string) {
    try {
      return decodeTorvelMessage(JSON.parse(text), 'serialized_message_data');
    } catch (error) {
      QuarnWebSocketStats.errorTUDecode++;
      warnOfMalformedFrame(error);
      return undefined;
    }
  },
};
