import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  LinearTransition,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { StyledTextInput, type StyledTextInputProps } from '@/ui/controls/StyledTextInput';
import { Text } from '@/ui/text/Text';

import { applyMask } from './applyMask';
import { useFieldError } from './useFieldError';

const { colors } = AppTheme;

/** Right padding that leaves room for the field's buttons and icons. */
export const trailingSpace = () => ({ paddingRight: AppUtils.isPlatformAndroid ? 44 : 42 });

export interface InputBaseProps extends Omit<StyledTextInputProps, 'style'> {
  /** Each 9 stands for one digit; all other characters are inserted automatically. */
  readonly mask?: string;
  readonly errorMessage?: string;
  readonly label?: string;
  /** Hides the floating label; the placeholder then shows even when the field is not focused. */
  readonly isLabelHidden?: boolean;
  readonly isLayoutAnimationDisabled?: boolean;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly inputContainerStyle?: StyleProp<ViewStyle>;
  readonly inputStyle?: StyleProp<TextStyle>;
}

/** A field with a floating label and an error line. Its children render inside the box, after the text. */
export const InputBase = memo(function InputBase(props: InputBaseProps) {
  const { mask, errorMessage, label, isLabelHidden, isLayoutAnimationDisabled, children, ...others } = props;
  const { containerStyle, inputContainerStyle, inputStyle, placeholder = '', ...field } = others;
  const [isFocused, setFocused] = useState(false);
  const view = useFieldError(label || placeholder, errorMessage ?? '');
  const format = (text: string) => (mask ? applyMask(mask, text) : text);

  return (
    <Animated.View
      ref={view}
      layout={isLayoutAnimationDisabled ? undefined : LinearTransition}
      style={[styles.column, containerStyle]}
    >
      <View style={[styles.box, inputContainerStyle, isFocused && styles.focused, !!errorMessage && styles.invalid]}>
        <StyledTextInput
          aria-label={label || placeholder}
          placeholderTextColor={colors.secondaryParagraph}
          {...field}
          value={field.value && format(field.value)}
          placeholder={isLabelHidden || isFocused ? placeholder : ''}
          selectionColor={colors.white}
          keyboardAppearance="dark"
          style={[styles.input, trailingSpace(), inputStyle]}
          onChangeText={(text) => field.onChangeText?.(format(text))}
          onFocus={(event) => {
            setFocused(true);
            field.onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            field.onBlur?.(event);
          }}
        />
        {!isLabelHidden && !!label && (
          <FloatingLabel label={label} font={field.font} weight={field.weight} isRaised={isFocused || !!field.value} />
        )}
        {children}
      </View>
      {!!errorMessage && (
        <Text role="alert" size={12} color="primary">
          {errorMessage}
        </Text>
      )}
    </Animated.View>
  );
});

interface FloatingLabelProps extends Pick<InputBaseProps, 'label' | 'font' | 'weight'> {
  readonly isRaised: boolean;
}

/** Shrinks from size 14 to 12 with a scale transform, so the animation needs no layout pass. */
function FloatingLabel({ label, isRaised, ...type }: FloatingLabelProps) {
  const progress = useDerivedValue(() => withTiming(isRaised ? 1 : 0));
  const raised = useAnimatedStyle(() => ({
    transform: [{ translateY: -12 * progress.get() }, { scale: interpolate(progress.get(), [0, 1], [1, 12 / 14]) }],
  }));
  return (
    <Animated.View aria-hidden pointerEvents="none" style={[styles.label, raised]}>
      <Text {...type} color="secondaryParagraph" numberOfLines={1}>
        {label}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 5 },
  box: {
    height: 50,
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.whiteOpacity(0.1),
    backgroundColor: colors.whiteOpacity(0.04),
  },
  focused: { borderColor: colors.goldGradient },
  invalid: { borderColor: colors.primary },
  input: { flex: 1, paddingTop: 20, paddingBottom: 10, paddingLeft: 10 },
  label: { position: 'absolute', top: 0, bottom: 0, left: 10, justifyContent: 'center', transformOrigin: 'left' },
});
