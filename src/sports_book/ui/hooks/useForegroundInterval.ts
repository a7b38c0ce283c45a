import { useEffect, useEffectEvent } from 'react';

import { AppStateManager } from '@/common/AppStateManager';

/**
 * Calls `onTick` every `millis` and on each return to the foreground. After a pause, a full period passes before the
 * next tick. `key` must be unique among the running timers.
 */
export function useForegroundInterval(key: string, millis: number, isPaused: boolean, onTick: () => void) {
  const tick = useEffectEvent(onTick);
  useEffect(() => {
    if (isPaused) return;
    AppStateManager.initInterval(() => tick(), millis, key, { ticksOnActivation: true });
    return () => AppStateManager.clearSingleInterval(key);
  }, [key, millis, isPaused]);
}
