import { clamp, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { DEFAULT_HEADER_BUTTON_SIZE } from '@/ui/screen/HeaderButton';
import { useHeaderMeasurements } from '@/ui/tabs/useHeaderMeasurements';

/** The space above the username, where the pictures are. */
export const COLLAPSIBLE_TOP_PADDING = 200;
/** How much more of that space the header on the Account tab has. */
export const HEADER_TOP_OFFSET = 50;
export const COLLAPSIBLE_USERNAME_CONTAINER_HEIGHT = 27;
/** The bar that remains of a collapsed header. */
export const COLLAPSIBLE_HEADER_MINIMIZED_HEIGHT = AppTheme.HEADER_HEIGHT - AppTheme.STATUS_BAR_HEIGHT;

/** Like every header, the bar reaches a little into the top inset. */
const centredInBar = (height: number) =>
  (COLLAPSIBLE_HEADER_MINIMIZED_HEIGHT - AppTheme.topInsetReduceHeightValue - height) / 2;

/** The top of the username row within the bar. */
const COLLAPSIBLE_HEADER_CENTER = centredInBar(COLLAPSIBLE_USERNAME_CONTAINER_HEIGHT);
export const HEADER_BUTTON_CENTER = centredInBar(DEFAULT_HEADER_BUTTON_SIZE);

/** After how many points of collapse each part is gone. */
export const fadeDistances = {
  pictures: COLLAPSIBLE_TOP_PADDING / 2,
  content: COLLAPSIBLE_TOP_PADDING / 1.5,
  ownPageContent: COLLAPSIBLE_TOP_PADDING + HEADER_TOP_OFFSET,
};

export function useFadeStyle(distance: number) {
  const { top } = useHeaderMeasurements();
  return useAnimatedStyle(() => ({ opacity: clamp(1 + top.get() / distance, 0, 1) }));
}

/** Holds a picture still while the header is pulled down. In a collapse it lags behind by the share `lag`. */
export function useParallaxStyle(lag: number) {
  const { top } = useHeaderMeasurements();
  return useAnimatedStyle(() => ({ transform: [{ translateY: -top.get() * (top.get() < 0 ? lag : 1) }] }));
}

/** `progress` runs from 0 (open, or not measured yet) to 1 (only the bar is left). */
export function useCollapse() {
  const { top, height } = useHeaderMeasurements();
  const distance = height - COLLAPSIBLE_HEADER_MINIMIZED_HEIGHT;
  const progress = useDerivedValue(() => (distance > 0 ? clamp(-top.get() / distance, 0, 1) : 0));
  /** The shift that takes the username row into the bar. */
  const shiftIntoBar = distance - COLLAPSIBLE_TOP_PADDING + COLLAPSIBLE_HEADER_CENTER;
  return { top, progress, shiftIntoBar };
}
