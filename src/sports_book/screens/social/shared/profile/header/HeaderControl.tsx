import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useHeaderMeasurements } from '@/ui/tabs/useHeaderMeasurements';

import { fadeDistances } from './collapse';

interface Props {
  /** How far the header may have collapsed for the control to take touches. */
  readonly reach?: number;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/**
 * Wraps a control that fades with the header, so it cannot be pressed unseen. The rest of the header must let touches
 * through: a drag scrolls only if it reaches the list underneath.
 */
export function HeaderControl({ reach = fadeDistances.content, style, children }: Props) {
  const { top } = useHeaderMeasurements();
  const touches = useAnimatedStyle(() => ({ pointerEvents: top.get() < -reach ? 'none' : 'auto' }));
  return <Animated.View style={[style, touches]}>{children}</Animated.View>;
}
