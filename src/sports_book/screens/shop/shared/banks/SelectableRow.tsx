import type { PropsWithChildren } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Checkmark } from '@/ui/icons/Checkmark';

export const ROW_RADIUS = 10;

interface Props extends PropsWithChildren<Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'>> {
  readonly label: string;
  readonly height: number;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

/** A white row of the bank list. It does not fade when pressed, which would show the delete action behind it. */
export const SelectableRow = ({ label, height, isSelected, children, ...props }: Props) => (
  <Pressable
    {...props}
    accessibilityRole="radio"
    aria-label={label}
    aria-checked={isSelected}
    style={[styles.row, { height }]}
  >
    {children}
    {isSelected && (
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.frame]}>
        <Checkmark size={18} background="neutralBlue" />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: ROW_RADIUS, backgroundColor: AppTheme.colors.white },
  frame: {
    alignItems: 'flex-end',
    padding: 4,
    borderWidth: 3,
    borderRadius: ROW_RADIUS,
    borderColor: AppTheme.colors.neutralBlue,
  },
});
