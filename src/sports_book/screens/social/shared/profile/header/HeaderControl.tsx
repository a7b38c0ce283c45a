import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useHeaderMeasurements } from '@/ui/tabs/useHeaderMeasurements';

import { fadeDistances } from './collapse';

interface Props {
  readonly disabled?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/**
 * Wraps a control that fades with the header, so it cannot be pressed unseen. The rest of the header must let touches
 * through: a drag on a control moves only the header, while one that reaches the list scrolls freely.
 */
export function HeaderControl({ disabled = false, style, children }: Props) {
  const { top } = useHeaderMeasurements();
  const touches = useAnimatedStyle(() => ({
    pointerEvents: disabled || top.get() < -fadeDistances.content ? 'none' : 'auto',
  }));
  return <Animated.View style={[style, touches]}>{children}</Animated.View>;
}
