import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;

export const OPTION_PICTURE = { width: 36, height: 36 };

interface Props {
  readonly picture: ReactNode;
  readonly title: string;
  readonly subtitle?: string;
  readonly isSelected: boolean;
  readonly selectedColor?: ThemeColor;
  readonly disabled?: boolean;
  readonly onPress: () => void;
  /** Rendered before the radio. */
  readonly children?: ReactNode;
}

export function OptionRow({ picture, title, subtitle, isSelected, selectedColor = 'tertiary', ...props }: Props) {
  const selected = isSelected && { borderColor: colors[selectedColor] };
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={subtitle ? `${title}, ${subtitle}` : title}
      aria-checked={isSelected}
      disabled={props.disabled}
      style={[styles.row, selected, props.disabled && styles.disabled]}
      onPress={props.onPress}
    >
      {picture}
      <View style={styles.texts}>
        <Text weight="bold">{title}</Text>
        {!!subtitle && (
          <Text size={13} color="secondaryParagraph" numberOfLines={1} adjustsFontSizeToFit>
            {subtitle}
          </Text>
        )}
      </View>
      {props.children}
      <View style={[styles.radio, selected]}>
        {isSelected && <View style={[styles.dot, { backgroundColor: colors[selectedColor] }]} />}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 13,
    borderWidth: 1.5,
    borderColor: colors.transparent,
    borderRadius: 10,
    backgroundColor: colors.whiteOpacity(0.06),
  },
  disabled: { opacity: 0.5 },
  texts: { flex: 1, gap: 2 },
  radio: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.whiteOpacity(0.25),
    borderRadius: 11,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
