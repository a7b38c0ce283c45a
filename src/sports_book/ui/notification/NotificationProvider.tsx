import { type ReactNode, useEffect } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

export interface NotificationPartProps {
  /** The progress of the notice's entrance animation, from 0 to 1. */
  readonly sharedValue: SharedValue<number>;
}

interface Props {
  readonly children?: (sharedValue: SharedValue<number>) => ReactNode;
}

/** Runs the entrance animation shared by all parts of a full-screen notice. */
export function NotificationProvider({ children }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(1, { duration: 500 })), [progress]);
  return children?.(progress);
}
