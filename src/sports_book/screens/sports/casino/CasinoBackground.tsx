/*
 * Paints a decorative backdrop in layers, from back to front: a base gradient, a glow, a moving
 * column of identical image strips and a gradient that hides the lower part. One shared value
 * counts the strips that have passed, and its fraction sets the column's offset, so the loop shows
 * no jump.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { GlowSpot } from '@/ui/layout/GlowSpot';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';

const { colors } = AppTheme;

const WINE = '#4A0B2C';
const PLUM = '#3A0C3E';
/**
 * Width to height: a screen 390 wide gets strips 168 high.
 */
const STRIP_PROPORTIONS = 390 / 168;
const STRIP_PASSES_IN_MILLIS = 14_000;

/** A carpet pattern that drifts upwards under a warm light and fades into the app's background. */
export function CasinoBackground() {
  const { width, height } = useWindowDimensions();
  const bottom = useNonAuthedPlaqueHeight() / 2;
  // Used both as the image height and as the distance of the drift; the two must be equal for a
  // seamless loop.
  const stripHeight = Math.round(width / STRIP_PROPORTIONS);
  // The extra strip fills the gap that the drift opens at the bottom. For 390 by 844: 844 / 168
  // rounds up to 6, plus 1 makes 7.
  const strips = Math.ceil(height / stripHeight) + 1;

  const isFocused = useIsFocused();
  const passed = useSharedValue(0);
  // The screen stays mounted behind the other tabs, so the animation must stop while it is hidden.
  useEffect(() => {
    if (!isFocused) return;
    // Starts from the current value, so the carpet resumes where it stopped. A run from 0.4 to 1.4
    // then repeats from 0.4, which has the same fraction and looks the same.
    const pass = withTiming(passed.get() + 1, { duration: STRIP_PASSES_IN_MILLIS, easing: Easing.linear });
    passed.set(withRepeat(pass, -1));
    return () => cancelAnimation(passed);
  }, [isFocused, passed]);
  // With strips 168 high, a count of 1.25 moves the column up by 42.
  const drifting = useAnimatedStyle(() => ({ transform: [{ translateY: -(passed.get() % 1) * stripHeight }] }));

  return (
    <View pointerEvents="none" style={[styles.frame, { bottom }]}>
      <LinearGradient colors={[WINE, PLUM, colors.purple]} locations={[0, 0.4, 0.92]} style={StyleSheet.absoluteFill} />
      <GlowSpot color={colors.coquelicot} opacity={0.75} width={width + 130} height={420} style={styles.light} />
      <Animated.View style={drifting}>
        {Array.from({ length: strips }, (_, index) => (
          <Image key={index} source={require('@/assets/pictures/casinoCarpet.webp')} style={{ height: stripHeight }} />
        ))}
      </Animated.View>
      <LinearGradient
        colors={[colors.purpleOpacity(0), colors.purpleOpacity(0.7), colors.purple]}
        locations={[0.15, 0.55, 0.85]}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  light: { top: -120, left: -65 },
});
