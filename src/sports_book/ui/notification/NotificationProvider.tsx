import { type ReactNode, useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

export interface NotificationPartProps {
  /** The entrance of the notice, from 0 to 1. */
  readonly sharedValue: SharedValue<number>;
}

interface Props {
  readonly children?: (sharedValue: SharedValue<number>) => ReactNode;
}

/** Runs the entrance that all parts of a full-screen notice follow. */
export function NotificationProvider({ children }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(1, { duration: 500 })), [progress]);
  return children?.(progress);
}
