import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

/** A full-width separator: a dark line above a light one. */
export const MultiColorSeparator = ({ style }: { readonly style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.lines, style]} />
);

const styles = StyleSheet.create({
  lines: {
    width: '100%',
    height: 2,
    borderTopWidth: 1,
    borderTopColor: AppTheme.colors.eerieBlack,
    backgroundColor: AppTheme.colors.indigo,
  },
});
