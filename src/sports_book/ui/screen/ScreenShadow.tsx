import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';

const { colors } = AppTheme;

interface Props {
  readonly position?: 'top' | 'bottom';
  readonly fillColor?: ThemeColor;
  readonly style?: StyleProp<ViewStyle>;
}

/** A band along an edge of its parent, darkest at that edge. */
export function ScreenShadow({ position = 'bottom', fillColor, style }: Props) {
  const dark = fillColor ? colors[fillColor] : colors.blackOpacity(0.3);
  return (
    <LinearGradient
      pointerEvents="none"
      colors={position === 'top' ? [dark, colors.transparent] : [colors.transparent, dark]}
      style={[styles.band, styles[position], style]}
    />
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', width: '100%', height: 20, zIndex: 3 },
  top: { top: 0 },
  bottom: { bottom: 0 },
});
