import { StyleSheet } from 'react-native';

import { type AppTextProps, Text } from '@/ui/text/Text';

/** Rows have fixed heights, so a text that is too long shrinks. */
export function CardLine({ style, ...props }: AppTextProps) {
  const lineHeight = StyleSheet.flatten(style)?.lineHeight;
  // Rounding can leave the box a hair lower than its line. No size fits then, and iOS settles for 4 points.
  const slack = lineHeight !== undefined && { minHeight: lineHeight + 1, marginBottom: -1 };
  return <Text color="purple" numberOfLines={1} adjustsFontSizeToFit {...props} style={[style, slack]} />;
}
