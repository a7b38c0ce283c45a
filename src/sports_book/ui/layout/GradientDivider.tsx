import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

interface Props {
  readonly width: number;
  /** From the top of the parent. */
  readonly offset: number;
}

/** A line that fades out towards both ends. */
export const GradientDivider = ({ width, offset }: Props) => (
  <LinearGradient
    pointerEvents="none"
    colors={AppTheme.cardGradientsColors.divider}
    start={LEFT}
    end={RIGHT}
    style={[styles.line, { width, top: offset }]}
  />
);

const styles = StyleSheet.create({ line: { position: 'absolute', height: 2 } });
