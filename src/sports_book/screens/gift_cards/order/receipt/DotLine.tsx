import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';

export const DOT_SIZE = 8;

/** The tear line of a white card: dots between two notches, all in the colour of the screen behind the card. */
export const DotLine = () => (
  <View style={styles.row}>
    <View style={[styles.notch, styles.left]} />
    {Array.from({ length: Math.round(AppUtils.deviceWidth / 2 / DOT_SIZE) }, (_, index) => (
      <View key={index} style={styles.dot} />
    ))}
    <View style={[styles.notch, styles.right]} />
  </View>
);

const backgroundColor = AppTheme.colors.purple;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 10, overflow: 'hidden' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, marginVertical: 2, borderRadius: DOT_SIZE / 2, backgroundColor },
  notch: {
    position: 'absolute',
    top: 9,
    width: 14,
    height: 14,
    borderRadius: 2,
    backgroundColor,
    transform: [{ rotate: '45deg' }],
  },
  left: { left: -8 },
  right: { right: -8 },
});
