import { memo, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { fonts } from '@/ui/text/Text';

export interface StyledTextInputProps extends TextInputProps {
  readonly ref?: Ref<TextInput>;
  readonly font?: keyof typeof fonts;
  readonly weight?: 'regular' | 'bold';
  readonly size?: number;
  readonly color?: ThemeColor;
}

/**
 * On an iPhone set to Arabic, "number-pad" types Arabic digits, which the fields drop. This keyboard has 0 to 9 in every
 * language, but React Native's types lack it.
 */
const plainDigits: object = { keyboardType: 'ascii-capable-number-pad' };

/** A plain `TextInput` in the app's font. `style` cannot override the font. */
export const StyledTextInput = memo(function StyledTextInput(props: StyledTextInputProps) {
  const { font = 'body', weight = 'regular', size = 14, color = 'white', placeholder = 'Search', ...rest } = props;
  const type = { fontFamily: fonts[font][weight], fontSize: size, color: AppTheme.colors[color] };
  return (
    <TextInput
      allowFontScaling={false}
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor={AppTheme.colors.white}
      selectionColor={AppTheme.colors.white}
      {...rest}
      {...(AppUtils.isPlatformIos && rest.keyboardType === 'number-pad' && plainDigits)}
      underlineColorAndroid="transparent"
      style={[styles.field, rest.style, type]}
    />
  );
});

const styles = StyleSheet.create({
  // Removes the browser's focus ring and default minimum width.
  field: { outlineStyle: 'solid', outlineWidth: 0, minWidth: 0 },
});
