import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly label: string;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly labelStyle?: StyleProp<TextStyle>;
}

/** A section heading: the label, then a line that fills the remaining width. */
export const LabelSeparator = memo(function LabelSeparator({ label, containerStyle, labelStyle }: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text accessibilityRole="header" size={12} color="secondaryParagraph" style={[styles.label, labelStyle]}>
        {label}
      </Text>
      <View style={styles.line} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', paddingTop: 10, paddingBottom: 20 },
  label: { flexShrink: 1, paddingRight: 10 },
  line: { flex: 1, height: 1, marginTop: 12, marginRight: 2, backgroundColor: AppTheme.colors.lineColor },
});
