import { StyleSheet, View } from 'react-native';

import type { ThemeColor } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly subtitle: string;
  readonly centered?: boolean;
  readonly color?: ThemeColor;
}

/** Fine print under a field or an offer. */
export const WarningSubtitle = ({ subtitle, centered, color = 'secondaryParagraph' }: Props) => (
  <View style={[styles.row, centered && styles.centered]}>
    <Icon iconName="info" size={12} color={color} style={!centered && styles.onFirstLine} />
    <Text size={12} color={color} style={styles.subtitle}>
      {subtitle}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 5 },
  centered: { alignItems: 'center' },
  onFirstLine: { marginTop: 1 },
  subtitle: { flexShrink: 1 },
});
