import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly label: string;
  readonly iconName: IconName;
  readonly onPress: () => void;
}

export const ActionRow = ({ label, iconName, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <Icon iconName={iconName} size={15} />
    <Text size={16} style={styles.label}>
      {label}
    </Text>
    <Icon iconName="chevron-right" size={15} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderTopWidth: 1,
    borderColor: AppTheme.colors.whiteOpacity(0.2),
  },
  label: { flex: 1 },
});
