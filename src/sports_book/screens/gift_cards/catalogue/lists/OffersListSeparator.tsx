/*
 * Draws a section's title above a thin line, either as a plain row or as a pressable one that ends
 * in "View All".
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly title: string;
  /** Adds "View All" and makes the whole row a button. */
  readonly onPress?: () => void;
}

/** The heading of a section. */
export function OffersListSeparator({ title, onPress }: Props) {
  // Shared by both branches, so the title looks the same with or without a handler. Its flex of 1
  // takes the free width and pushes "View All" to the right edge.
  const heading = (
    <Text accessibilityRole="header" size={18} weight="bold" style={styles.title}>
      {title}
    </Text>
  );

  if (!onPress) return <View style={styles.row}>{heading}</View>;
  return (
    <Pressable role="button" aria-label={`${title}, View All`} hitSlop={10} style={styles.row} onPress={onPress}>
      {heading}
      <Text size={16} opacity={0.5}>
        View All
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 20,
    marginBottom: 15,
    marginHorizontal: 10,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderColor: AppTheme.colors.whiteOpacity(0.05),
  },
  title: { flex: 1 },
});
