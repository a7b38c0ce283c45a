import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';

const DOT_WIDTH = 22;
const DOT_COUNT = Math.round((AppUtils.deviceWidth * 0.6) / DOT_WIDTH);

/** The perforated lower edge. It overlaps the view above it by 9 points and takes no layout space. */
export const CardEnd = () => (
  <View style={styles.row}>
    {Array.from({ length: DOT_COUNT }, (_, index) => (
      <View key={index} style={styles.dot} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-around', marginHorizontal: 10, marginTop: -9, marginBottom: -5 },
  dot: { width: DOT_WIDTH, height: 14, borderRadius: 8, backgroundColor: AppTheme.colors.purple },
});
