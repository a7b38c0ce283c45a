import { StyleSheet, TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly title: string;
  readonly onPress: () => void;
  readonly noBorder?: boolean;
}

export const NavRow = ({ title, onPress, noBorder }: Props) => (
  <TouchableOpacity accessibilityRole="link" style={[styles.row, !noBorder && styles.border]} onPress={() => onPress()}>
    <Text size={16}>{title}</Text>
    <Icon iconName="chevron-right" size={15} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    paddingVertical: 20,
  },
  border: { borderBottomWidth: 1, borderBottomColor: AppTheme.colors.whiteOpacity(0.5) },
});
