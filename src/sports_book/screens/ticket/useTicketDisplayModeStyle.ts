import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { useIsTicketShown } from './useIsTicketShown';

const FADE = { duration: 400, easing: Easing.linear };
const ABOVE_SCREENS = 2;
const BELOW_SCREENS = -1;

/**
 * Fades out a ticket overlay on screens that hide the ticket. Put `displayModeStyle` last in the overlay's styles, and
 * hide the overlay from screen readers unless `isShown`.
 */
export function useTicketDisplayModeStyle() {
  const isShown = useIsTicketShown();
  const visibilityStateSharedValue = useSharedValue(isShown ? 1 : 0);
  // Not animated: zIndex must be an integer.
  const zIndexDerivedValue = useDerivedValue(() =>
    visibilityStateSharedValue.get() > 0 ? ABOVE_SCREENS : BELOW_SCREENS,
  );

  useEffect(() => {
    visibilityStateSharedValue.set(withTiming(isShown ? 1 : 0, FADE));
  }, [isShown, visibilityStateSharedValue]);

  const displayModeStyle = useAnimatedStyle(() => ({
    opacity: visibilityStateSharedValue.get(),
    zIndex: zIndexDerivedValue.get(),
  }));

  return { isShown, visibilityStateSharedValue, zIndexDerivedValue, displayModeStyle };
}
