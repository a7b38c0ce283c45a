import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { GlowSpot } from '@/ui/layout/GlowSpot';

const DRIFT = 200;
/** Android keeps a bitmap of each SVG, so the glow is rendered small and scaled up, which looks the same. */
const ZOOM = 4;

/** Each glow is positioned by its centre, within the animated container. */
const lights = [
  { color: AppTheme.colors.pink, opacity: 0.72, x: 500, y: 10, width: 760 / ZOOM, height: 660 / ZOOM },
  { color: AppTheme.colors.bluebonnet, opacity: 0.6, x: 160, y: 58, width: 680 / ZOOM, height: 480 / ZOOM },
];

/** The glow behind the top of a screen. It moves back and forth, and fades as the keyboard opens. */
export function GradientHeaderBackground() {
  const { progress: keyboard } = useReanimatedKeyboardAnimation();
  const shift = useSharedValue(0);
  useEffect(() => {
    shift.set(withRepeat(withTiming(DRIFT, { duration: 6000 }), -1, true));
  }, [shift]);
  const moving = useAnimatedStyle(() => ({
    opacity: Math.abs(keyboard.get() - 1),
    transform: [{ translateX: shift.get() }],
  }));

  return (
    <View pointerEvents="none" style={styles.clip}>
      <Animated.View style={[styles.drifting, moving]}>
        {lights.map(({ x, y, ...light }) => (
          <GlowSpot
            key={light.color}
            {...light}
            style={{ left: x - light.width / 2, top: y - light.height / 2, transform: [{ scale: ZOOM }] }}
          />
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { position: 'absolute', top: 0, left: 0, right: 0, height: 400, overflow: 'hidden' },
  drifting: { position: 'absolute', top: 0, bottom: 0, left: -DRIFT, right: -DRIFT },
});
