import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';

/** Dims its parent. It fades in slowly, so a quick load barely shows it. */
export function LoadingBackground() {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withTiming(0.7, { duration: 1000 })), [opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[StyleSheet.absoluteFill, styles.layer, fading]} />;
}

const styles = StyleSheet.create({ layer: { zIndex: 1, backgroundColor: AppTheme.colors.purple } });
