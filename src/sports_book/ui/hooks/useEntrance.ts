import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

/** A shared value that eases from 0 to 1 when the component mounts. */
export function useEntrance(millis = 500) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(1, { duration: millis })), [progress, millis]);
  return progress;
}
