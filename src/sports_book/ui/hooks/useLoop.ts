import { useEffect } from 'react';
import { Easing, ReduceMotion, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/**
 * A shared value that runs from 0 to 1 at a constant speed, and starts over every `millis`. On a phone set to reduce
 * motion it stands still, unless it is told `ReduceMotion.Never`.
 */
export function useLoop(millis: number, reduceMotion = ReduceMotion.System) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const run = withTiming(1, { duration: millis, easing: Easing.linear, reduceMotion });
    progress.set(withRepeat(run, -1, false, undefined, reduceMotion));
  }, [progress, millis, reduceMotion]);
  return progress;
}
