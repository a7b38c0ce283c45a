import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

const { primary, whiteOpacity } = AppTheme.colors;

interface Props {
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
}

/** The glowing dot of a live event. It uses shadows because it appears in list rows, where SVG is too expensive. */
export const LiveIndicator = memo(function LiveIndicator({ style, testID }: Props) {
  return (
    <View testID={testID && `${testID}.outer`} accessible role="img" aria-label="Live" style={[styles.box, style]}>
      <View style={styles.dot}>
        <View style={styles.highlight} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { width: 14, height: 14, alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: primary,
    boxShadow: `0 0 6px ${primary}, 0 0 6px ${primary}`,
  },
  highlight: {
    position: 'absolute',
    top: 1,
    right: 1,
    width: 3,
    height: 3,
    borderRadius: 2,
    backgroundColor: whiteOpacity(0.55),
  },
});
