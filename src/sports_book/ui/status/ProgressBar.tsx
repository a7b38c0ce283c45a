import { clamp } from 'es-toolkit/math';
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { cardWidth } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;

const HEIGHT = 40;
const START = 5;
const LEFT_TO_RIGHT = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };
/** Faint bands that add up to a soft glow. An SVG blur would be too slow for list rows on Android. */
const GLOW_HEIGHTS = [22, 18, 15, 12, 9, 6];

interface Props {
  /** Clamped to 0-100. */
  readonly progressInPercent: number;
  readonly activeColor: ThemeColor;
  readonly barWidth?: number;
  /** Centred on the line. */
  readonly progressLabel?: string;
  readonly style?: StyleProp<ViewStyle>;
}

const band = (width: number, height: number): ViewStyle => ({
  position: 'absolute',
  left: START,
  top: (HEIGHT - height) / 2,
  width,
  height,
  borderRadius: height / 2,
});

/** A glowing progress line. */
export const ProgressBar = memo(function ProgressBar({ barWidth = cardWidth, progressLabel, ...props }: Props) {
  const percent = clamp(props.progressInPercent, 0, 100);
  const length = (percent / 100) * (barWidth - START);
  const color = colors[props.activeColor];

  return (
    <View
      accessible
      role="progressbar"
      aria-label={progressLabel || 'Progress'}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.trunc(percent)}
      style={[styles.box, props.style]}
    >
      <View style={[band(barWidth - 2 * START, 2), styles.track]} />
      {length > 0 && (
        <>
          {GLOW_HEIGHTS.map((height) => (
            <LinearGradient
              key={height}
              {...LEFT_TO_RIGHT}
              colors={[`${color}00`, color]}
              style={[band(length + height / 4, height), { opacity: 1.6 / height }]}
            />
          ))}
          <LinearGradient {...LEFT_TO_RIGHT} colors={[colors.whiteOpacity(0.5), color]} style={band(length, 4)} />
          <View style={[band(length, 2), styles.core]} />
        </>
      )}
      {!!progressLabel && <PercentLabel label={progressLabel} barWidth={barWidth} />}
    </View>
  );
});

/** The backing hides the line behind the letters, which would otherwise strike them through. */
const PercentLabel = ({ label, barWidth }: { readonly label: string; readonly barWidth: number }) => (
  <View style={[styles.labelBox, { width: barWidth }]}>
    <View style={styles.backing}>
      <Text size={12}>{label}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', height: HEIGHT },
  track: { backgroundColor: colors.whiteOpacity(0.1) },
  core: { backgroundColor: colors.whiteOpacity(0.7) },
  labelBox: { height: HEIGHT, alignItems: 'center', justifyContent: 'center' },
  backing: {
    paddingHorizontal: 2,
    borderRadius: 6,
    backgroundColor: colors.purple,
    boxShadow: `0 0 3px 1px ${colors.purple}`,
  },
});
