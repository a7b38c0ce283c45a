import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { useEntrance } from '@/ui/hooks/useEntrance';

/** Dims its parent. It fades in slowly, so a quick load barely shows it. */
export function LoadingBackground() {
  const progress = useEntrance(1000);
  const fading = useAnimatedStyle(() => ({ opacity: 0.7 * progress.get() }));
  return <Animated.View style={[StyleSheet.absoluteFill, styles.layer, fading]} />;
}

const styles = StyleSheet.create({ layer: { zIndex: 1, backgroundColor: AppTheme.colors.purple } });
