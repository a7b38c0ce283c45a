import { useCallback } from 'react';
import {
  clamp,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';

/** Hides a header by as much as its list scrolls down, and brings it back on any scroll up. Runs on the UI thread. */
export function useCollapsibleHeader(headerHeight: number) {
  const scrollY = useSharedValue(0);
  /** How much of the header is hidden. */
  const collapsibleHeaderY = useSharedValue(0);

  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const y = Math.max(0, contentOffset.y);
    collapsibleHeaderY.set(clamp(collapsibleHeaderY.get() + y - scrollY.get(), 0, headerHeight));
    scrollY.set(y);
  });
  const headerTranslateY = useDerivedValue(() => -collapsibleHeaderY.get());
  const headerY = useAnimatedStyle(() => ({ transform: [{ translateY: headerTranslateY.get() }] }));

  /** Shows the whole header again, for a list that is removed or replaced. */
  const reset = useCallback(() => {
    scrollY.set(0);
    collapsibleHeaderY.set(0);
  }, [scrollY, collapsibleHeaderY]);

  return { reset, handleScroll, headerY, collapsibleHeaderY, scrollY, headerTranslateY };
}
