import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';
import { Text } from '@/ui/text/Text';

const { colors, buttonGradients } = AppTheme;

export const BIG_BUTTON_HEIGHT = 50;

export const containerSizeStyles = {
  big: { height: BIG_BUTTON_HEIGHT },
  small: { height: 35, paddingHorizontal: 15 },
  tiny: { height: 25, width: 60 },
} as const;

export type ButtonType = 'primary' | 'secondary';
export type ButtonColor = 'purple' | 'gold' | 'tertiary' | 'custom';

interface Look {
  readonly face?: string;
  readonly label?: TextStyle;
  /** The colour of the strip along the button's bottom edge. */
  readonly lip?: string;
}

const faintWhite = colors.whiteOpacity(0.15);

/** Anything a button type does not set comes from the caller's styles. */
export const stylesByType: Readonly<Record<ButtonType, Readonly<Record<ButtonColor, Look>>>> = {
  primary: {
    purple: { lip: colors.violetLight },
    gold: { face: colors.goldGradient, label: { color: colors.purple }, lip: colors.goldGradientLight },
    tertiary: { face: colors.greenGradient, label: { color: colors.purple }, lip: colors.greenGradientLight },
    custom: {},
  },
  secondary: {
    purple: { face: colors.spaceCadet, label: { color: colors.white }, lip: faintWhite },
    gold: { face: colors.spaceCadet, label: { color: colors.goldGradient }, lip: faintWhite },
    tertiary: { face: colors.spaceCadet, label: { color: colors.tertiary }, lip: faintWhite },
    custom: { label: { backgroundColor: faintWhite }, lip: faintWhite },
  },
};

const presets = StyleSheet.create({
  flex: { flex: 1 },
  stretch: { alignSelf: 'stretch' },
  stickBottom: { position: 'absolute', bottom: 30, left: 15, right: 15 },
});

export interface ButtonProps {
  readonly label: string;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  /** For screen readers, when the button is one of several choices. */
  readonly isSelected?: boolean;
  readonly size?: keyof typeof containerSizeStyles;
  /** Overrides the height of `size`. */
  readonly height?: number;
  readonly type?: ButtonType;
  readonly color?: ButtonColor;
  readonly preset?: keyof typeof presets;
  readonly iconName?: IconName;
  readonly iconSize?: number;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly labelStyle?: StyleProp<TextStyle>;
  /** A disabled button keeps its full opacity. */
  readonly shouldSkipDisabledStyle?: boolean;
  readonly testID?: string;
  /** Rendered inside the button, after the label and on its line. */
  readonly children?: ReactNode;
}

export function Button({ size = 'big', type = 'primary', color = 'purple', iconSize = 18, ...props }: ButtonProps) {
  const { label, disabled, preset, iconName, height } = props;
  const sizeStyle = height ? { ...containerSizeStyles[size], height } : containerSizeStyles[size];
  const look = stylesByType[type][color];
  const gradient = type === 'primary' && color !== 'custom' && buttonGradients[color];
  const isRow = !!iconName || !!props.children;

  return (
    <TouchableOpacity
      testID={props.testID}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-selected={props.isSelected}
      disabled={disabled}
      onPress={() => props.onPress?.()}
      style={[
        styles.rounded,
        preset && presets[preset],
        { height: sizeStyle.height },
        props.containerStyle,
        disabled && !props.shouldSkipDisabledStyle && styles.disabled,
      ]}
    >
      <View pointerEvents="none" style={[styles.rounded, styles.lip, sizeStyle, { backgroundColor: look.lip }]} />
      <View
        // In a browser, the face of a disabled button would take the presses that are meant for the card below it.
        pointerEvents={props.shouldSkipDisabledStyle ? 'none' : undefined}
        style={[styles.rounded, styles.face, isRow && styles.row, sizeStyle, { backgroundColor: look.face }]}
      >
        {gradient && (
          <LinearGradient
            colors={gradient.colors}
            start={{ x: 0, y: gradient.start }}
            end={{ x: 0, y: gradient.end }}
            style={[StyleSheet.absoluteFill, styles.rounded]}
          />
        )}
        {!!iconName && <Icon iconName={iconName} size={iconSize} />}
        <Text weight="bold" style={[styles.label, look.label, props.labelStyle]}>
          {label}
        </Text>
        {props.children}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  rounded: { borderRadius: 10 },
  disabled: { opacity: 0.3 },
  lip: { position: 'absolute', top: 2, left: 0, right: 0 },
  face: { alignItems: 'center', justifyContent: 'center', gap: 5 },
  row: { flexDirection: 'row' },
  label: { textAlign: 'center' },
});
