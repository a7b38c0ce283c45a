import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { StyledTextInput, type StyledTextInputProps } from '@/ui/controls/StyledTextInput';
import { chainToNextInput } from '@/ui/form/chainToNextInput';
import { trailingSpace } from '@/ui/form/InputBase';
import type { InputRef } from '@/ui/form/useInputRef';
import { type ValidationState, Verdict } from '@/ui/form/ValidationState';

import { fieldBox } from './fieldBox';
import { ValidationStateMark } from './ValidationStateMark';

export interface LegacyRegularTextProps extends Omit<StyledTextInputProps, 'font' | 'weight' | 'size' | 'color'> {
  readonly validationState: ValidationState;
  /** The field that gets the focus when this one is submitted. */
  readonly nextInputRef?: InputRef;
  readonly containerStyle?: StyleProp<ViewStyle>;
}

export function LegacyRegularText({ validationState, containerStyle, style, ...props }: LegacyRegularTextProps) {
  return (
    <View style={[fieldBox(validationState.state === Verdict.invalid), containerStyle]}>
      <StyledTextInput
        autoCapitalize={props.secureTextEntry ? 'none' : undefined}
        {...chainToNextInput(props)}
        value={validationState.value}
        size={16}
        color="purple"
        placeholderTextColor={AppTheme.colors.secondaryParagraph}
        selectionColor={AppTheme.colors.purple}
        style={[styles.input, trailingSpace(), style]}
      />
      <ValidationStateMark label={props.placeholder ?? ''} validationState={validationState} />
    </View>
  );
}

const styles = StyleSheet.create({ input: { flex: 1, paddingVertical: 10, paddingLeft: 8 } });
