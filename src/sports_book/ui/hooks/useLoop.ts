import { useEffect } from 'react';
import { Easing, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

/** A shared value that runs from 0 to 1 at a constant speed, and starts over every `millis`. */
export function useLoop(millis: number) {
  const progress = useSharedValue(0);
  useEffect(
    () => progress.set(withRepeat(withTiming(1, { duration: millis, easing: Easing.linear }), -1)),
    [progress, millis],
  );
  return progress;
}
