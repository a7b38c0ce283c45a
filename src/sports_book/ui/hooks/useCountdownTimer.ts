import { useCallback, useEffect, useRef, useState } from 'react';

import { TimeUtils } from '@/common/time/TimeUtils';

/** `[text, start, stop, isRunning]`: the time left until a target, by the device's clock. Stops on unmount. */
export function useCountdownTimer(format: string | ((millisLeft: number) => string) = 'HH:mm:ss') {
  const [millisLeft, setMillisLeft] = useState<number | null>(null);
  const [isRunning, setRunning] = useState(false);
  const interval = useRef<ReturnType<typeof setInterval>>(undefined);

  const stop = useCallback(() => {
    clearInterval(interval.current);
    setRunning(false);
  }, []);

  /** A target that is not in the future leaves the text as it is. */
  const start = useCallback(
    (targetMillis: number) => {
      stop();
      if (targetMillis <= Date.now()) return;
      const tick = () => {
        const left = Math.max(0, targetMillis - Date.now());
        setMillisLeft(left);
        if (left === 0) stop();
      };
      interval.current = setInterval(tick, 1000);
      setRunning(true);
      tick();
    },
    [stop],
  );

  useEffect(() => () => clearInterval(interval.current), []);

  const textOf = (millis: number) =>
    typeof format === 'string' ? TimeUtils.getMillsDuration(millis).format(format) : format(millis);
  const text = millisLeft === null ? '' : textOf(millisLeft);
  return [text, start, stop, isRunning] as const;
}
