import { type ReactNode } from 'react';
import { type SharedValue } from 'react-native-reanimated';

import { useEntrance } from '@/ui/hooks/useEntrance';

export interface NotificationPartProps {
  /** The progress of the notice's entrance animation, from 0 to 1. */
  readonly sharedValue: SharedValue<number>;
}

interface Props {
  readonly children?: (sharedValue: SharedValue<number>) => ReactNode;
}

/** Runs the entrance animation shared by all parts of a full-screen notice. */
export function NotificationProvider({ children }: Props) {
  const progress = useEntrance();
  return children?.(progress);
}
