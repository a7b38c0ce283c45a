import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { RootNavigation } from '@/common/navigation/RootNavigation';

import { isTicketShownIn } from './isTicketShownIn';

const FADE = { duration: 400, easing: Easing.linear };
const ABOVE_SCREENS = 2;
const BELOW_SCREENS = -1;

/** Fades out a ticket overlay on screens that hide the ticket. Put `displayModeStyle` last in the overlay's styles. */
export function useTicketDisplayModeStyle() {
  const visibilityStateSharedValue = useSharedValue(1);
  // Not animated: zIndex must be an integer.
  const zIndexDerivedValue = useDerivedValue(() =>
    visibilityStateSharedValue.get() > 0 ? ABOVE_SCREENS : BELOW_SCREENS,
  );

  useEffect(
    () =>
      RootNavigation.navigationRef.addListener('state', () =>
        visibilityStateSharedValue.set(withTiming(isTicketShownIn(RootNavigation.getRootState()) ? 1 : 0, FADE)),
      ),
    [visibilityStateSharedValue],
  );

  const displayModeStyle = useAnimatedStyle(() => ({
    opacity: visibilityStateSharedValue.get(),
    zIndex: zIndexDerivedValue.get(),
  }));

  return { visibilityStateSharedValue, zIndexDerivedValue, displayModeStyle };
}
