import { StyleSheet } from 'react-native';

import { type AppTextProps, Text } from '@/ui/text/Text';

/** Rows have fixed heights, so a text that is too long shrinks. */
export function CardLine({ style, ...props }: AppTextProps) {
  const lineHeight = StyleSheet.flatten(style)?.lineHeight;
  // Rounding can make the box slightly shorter than its line. Then no font size fits, and iOS falls back to 4 points.
  const slack = lineHeight !== undefined && { minHeight: lineHeight + 1, marginBottom: -1 };
  return <Text color="purple" numberOfLines={1} adjustsFontSizeToFit {...props} style={[style, slack]} />;
}
