import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

const SIZE = 70;
const RADIUS = 33;
const LENGTH = 2 * Math.PI * RADIUS;
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none', strokeWidth: 4, strokeLinecap: 'round' } as const;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface Props {
  /** From 0 to 1. */
  readonly progress: number;
  readonly label: string;
}

/** A ring that fills clockwise from the top. */
export function CircularProgress({ progress, label }: Props) {
  const shown = useSharedValue(0);
  useEffect(() => shown.set(withTiming(progress, { easing: Easing.linear })), [progress, shown]);
  const arc = useAnimatedProps(() => ({
    strokeDashoffset: LENGTH * (1 - shown.get()),
    // The round ends of an empty arc would show as a dot.
    strokeOpacity: shown.get() > 0 ? 1 : 0,
  }));

  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(100 * progress)}
      style={styles.box}
    >
      <Svg width={SIZE} height={SIZE} style={styles.canvas}>
        <Circle {...ring} stroke={AppTheme.colors.whiteOpacity(0.1)} />
        <AnimatedCircle
          {...ring}
          stroke={AppTheme.colors.white}
          strokeDasharray={[LENGTH, LENGTH]}
          animatedProps={arc}
        />
      </Svg>
      <Text size={16}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  canvas: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
