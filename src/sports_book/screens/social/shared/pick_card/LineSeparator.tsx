import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

interface Props {
  readonly position?: keyof typeof positions;
  /** For a coloured background. */
  readonly light?: boolean;
}

/** Overlays an edge of its parent and takes no layout space. */
export const LineSeparator = ({ position = 'bottom', light }: Props) => (
  <View style={[styles.line, positions[position], light && styles.light]} />
);

const positions = StyleSheet.create({ top: { top: 0 }, bottom: { bottom: 0 } });

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: AppTheme.colors.lineColor },
  light: { backgroundColor: AppTheme.colors.purpleOpacity(0.1) },
});
