import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const HALF_TURN = 180;
const FLIP_MILLIS = 350;

/** Turns a two-sided card about its horizontal axis. The angle only grows, so every flip goes the same way. */
export function useRotateXAnimation(perspective: number) {
  const [flips, setFlips] = useState(0);
  const angle = useSharedValue(0);
  useEffect(() => angle.set(withTiming(flips * HALF_TURN, { duration: FLIP_MILLIS })), [angle, flips]);

  const frontStyle = useAnimatedStyle(() => ({ transform: [{ perspective }, { rotateX: `${angle.get()}deg` }] }));
  const backStyle = useAnimatedStyle(() => ({
    transform: [{ perspective }, { rotateX: `${angle.get() + HALF_TURN}deg` }],
  }));
  return { frontStyle, backStyle, isFlipped: flips % 2 === 1, flip: () => setFlips((count) => count + 1) };
}
