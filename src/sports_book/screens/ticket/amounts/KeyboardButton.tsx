import { memo, type ReactNode } from 'react';
import { type Insets, StyleSheet, TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { impact } from '@/common/device/haptics';
import { Text, type TextSize } from '@/ui/text/Text';

interface Props {
  /** With children, this is only the accessibility label. */
  readonly label: string;
  readonly labelSize?: TextSize;
  readonly children?: ReactNode;
  readonly onPress: () => void;
  readonly flex?: number;
  readonly width?: number;
  readonly height?: number;
  readonly hitSlop?: Insets;
}

export const KeyboardButton = memo(function KeyboardButton({ label, flex, width, height = 40, ...props }: Props) {
  const press = () => {
    impact('medium');
    props.onPress();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={props.hitSlop}
      onPress={press}
      style={[styles.key, { flex, width, height }]}
    >
      {props.children ?? (
        <Text weight="bold" color="purple" size={props.labelSize}>
          {label}
        </Text>
      )}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  key: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: AppTheme.colors.lightGrey,
    backgroundColor: AppTheme.colors.white,
  },
});
