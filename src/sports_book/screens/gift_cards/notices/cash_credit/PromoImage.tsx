/*
 * Animates the bundle with three shared values: `drop` for its height, `scale` for size and
 * opacity, and `degrees` for tilt. The entrance springs run once; when the growth ends, its
 * callback starts an endless tilt cycle, whose steps in turn trigger the swelling and shrinking.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { ImageIcons } from '@/ui/icons/ImageIcons';

const DROP_HEIGHT = 400;
const REST_MILLIS = 1200;

/** At rest within a thousandth of its distance; the energy goes with the square. */
const SPRING = { mass: 1, energyThreshold: 1e-6 };
const DROP = { ...SPRING, damping: 30.17, stiffness: 361.47 };
const GROW = { ...SPRING, damping: 20.17, stiffness: 381.47 };
const SWING = { ...SPRING, damping: 20.17, stiffness: 431.47 };
const RESIZE = { duration: 300, easing: Easing.bezier(0, 0, 0.58, 1) };
const TIP = { duration: 300, easing: Easing.bezier(0.42, 0, 0.58, 1) };
const STRAIGHTEN = { duration: 300, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** A bundle of cash that drops into place, and from then on swells and wobbles after every rest. */
export function PromoImage() {
  const scale = useSharedValue(0);
  const drop = useSharedValue(0);
  const degrees = useSharedValue(0);

  useEffect(() => {
    const swell = (isFinished?: boolean) => {
      'worklet';
      // An interrupted animation reports false, which ends the chain here instead of starting
      // another step.
      if (isFinished) scale.set(withDelay(REST_MILLIS, withTiming(1.1, RESIZE)));
    };
    const shrink = (isFinished?: boolean) => {
      'worklet';
      if (isFinished) scale.set(withTiming(1, RESIZE));
    };
    const wobble = (isFinished?: boolean) => {
      'worklet';
      if (!isFinished) return;
      // The cycle calls `swell` only at its end, so the first swelling is started by hand. Both
      // wait 1200 ms, so swelling and tipping begin together.
      swell(true);
      const cycle = withSequence(
        withDelay(REST_MILLIS, withTiming(10, TIP)),
        withSpring(-10, SWING, shrink),
        withTiming(0, STRAIGHTEN, swell),
      );
      // Each cycle ends at 0 degrees, where the next begins, so the repeat does not jump.
      degrees.set(withRepeat(cycle, -1));
    };
    drop.set(withSpring(1, DROP));
    scale.set(withSpring(1, GROW, wobble));
  }, [scale, drop, degrees]);

  // `drop` at 0 puts the bundle 400 above its place, and at 1 exactly on it.
  const motion = useAnimatedStyle(() => ({
    opacity: scale.get(),
    transform: [
      { translateY: DROP_HEIGHT * (drop.get() - 1) },
      { scale: scale.get() },
      { rotate: `${degrees.get()}deg` },
    ],
  }));

  return (
    <Animated.View pointerEvents="none" style={[styles.place, motion]}>
      <ImageIcons.quarnCashBagIcon style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: '20%', left: '20%', width: '60%', height: '60%', marginTop: -30 },
});
