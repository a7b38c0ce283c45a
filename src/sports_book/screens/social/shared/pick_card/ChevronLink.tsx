/*
 * Draws a small chevron in a filled circle. It handles no press itself, so the element around it
 * has to, and a passed style can override the circle's own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';

/** Marks a name or a tip that can be tapped. */
export const ChevronLink = ({ style }: { readonly style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.circle, style]}>
    <Icon iconName="chevron-right" size={7} />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 12,
    height: 12,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.neutralBlue,
  },
});
