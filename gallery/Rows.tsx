/*
 * Makes numbered labels and draws each as a fixed-height, underlined row. The two steps are
 * exported separately, so a virtualized list can take them as its data and renderItem, while Rows
 * runs the same pair in one go.
 */
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

/**
 * Numbering starts at 1: rowsOf('Pick', 3) gives "Pick 1", "Pick 2", "Pick 3". A count of 0 gives
 * an empty array.
 */
export const rowsOf = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${name} ${index + 1}`);

export const renderRow = ({ item }: { readonly item: string }) => (
  <View key={item} style={styles.row}>
    <Text>{item}</Text>
  </View>
);

/** Filler rows for scrolling examples. */
export const Rows = ({ name = 'Row', count }: { readonly name?: string; readonly count: number }) =>
  rowsOf(name, count).map((item) => renderRow({ item }));

const styles = StyleSheet.create({
  row: {
    height: 50,
    justifyContent: 'center',
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: AppTheme.colors.whiteOpacity(0.1),
  },
});
