import { useEffect } from 'react';
import {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AppUtils } from '@/store/AppUtils';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';

import { useTicketContext } from './shared/useTicketContext';

const OFF_SCREEN = 100;
const SLIDE = { duration: 500, easing: Easing.out(Easing.exp) };
const LIFT = { duration: 700, easing: Easing.out(Easing.exp) };
const RESTING_DEGREES = 3;
const WIGGLE_DEGREES = [-7, 7, -7, RESTING_DEGREES];
const WIGGLE_STEP = { duration: 100 };

interface Inputs {
  readonly isVisible: SharedValue<number>;
  /** Includes the bottom inset. */
  readonly tabBarHeight: number;
  readonly count: number;
  readonly coeff: number;
}

/**
 * The chip slides in from the right, stays above a visitor's plaque, moves down if there is no tab bar, and wiggles
 * when its legs or odds change.
 */
export function useChipMotion({ isVisible, tabBarHeight, count, coeff }: Inputs) {
  const { minimizedTicketMeta } = useTicketContext();
  const plaqueHeight = useNonAuthedPlaqueHeight();
  const isTabBarCovered = useSharedValue(AppUtils.isTicketShown(RootNavigation.getRootState()?.routes));
  const degrees = useSharedValue(RESTING_DEGREES);

  useEffect(
    () =>
      RootNavigation.navigationRef.addListener('state', ({ data }) =>
        isTabBarCovered.set(AppUtils.isTicketShown(data.state?.routes)),
      ),
    [isTabBarCovered],
  );

  useEffect(() => {
    if (count > 0) degrees.set(withSequence(...WIGGLE_DEGREES.map((to) => withTiming(to, WIGGLE_STEP))));
  }, [count, coeff, degrees]);

  const x = useDerivedValue(() => withTiming(isVisible.get() ? 0 : OFF_SCREEN, SLIDE));
  const y = useDerivedValue(() => {
    const withoutTabBar = minimizedTicketMeta?.get()?.extraBottomOffset ?? tabBarHeight;
    return withTiming(isTabBarCovered.get() ? withoutTabBar : -plaqueHeight, LIFT);
  });

  return useAnimatedStyle(() => ({
    // Off screen, the chip would still cast its shadow and be reachable by a screen reader.
    display: x.get() < OFF_SCREEN ? 'flex' : 'none',
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { rotate: `${degrees.get()}deg` }],
  }));
}
