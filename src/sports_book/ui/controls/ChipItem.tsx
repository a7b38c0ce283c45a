import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

interface Props {
  /** Takes precedence over `children`. */
  readonly label?: string;
  readonly children?: ReactNode;
}

export const ChipItem = ({ label, children }: Props) => (
  <View style={styles.chip}>{label ? <Text style={styles.label}>{label}</Text> : children}</View>
);

const styles = StyleSheet.create({
  chip: {
    height: '100%',
    minHeight: 35,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 40,
    borderRadius: 30,
    backgroundColor: AppTheme.colors.neutralBlue,
  },
  label: { marginLeft: 10 },
});
