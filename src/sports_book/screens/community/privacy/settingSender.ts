import { debounce } from 'es-toolkit/function';

import { SessionNumber } from '@/common/async/SessionNumber';

const PAUSE_MILLIS = 500;

/**
 * Sends the last value of a burst. Create it at module level, so that a choice made just before leaving the screen is
 * still sent. A log-out cancels it.
 */
export function settingSender<Value>(update: (value: Value) => unknown): (value: Value) => void {
  const send = debounce(update, PAUSE_MILLIS);
  SessionNumber.onIncrement(send.cancel);
  return send;
}
