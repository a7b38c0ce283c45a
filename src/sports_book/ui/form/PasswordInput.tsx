import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppUtils } from '@/store/AppUtils';
import { Icon } from '@/ui/icons/Icon';

import { RegularTextInput, type RegularTextInputProps } from './RegularTextInput';
import { ValidationTooltip } from './ValidationTooltip';

/** Stops a browser from moving focus to a pressed button, which would validate a half-typed password. */
const keepsFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };

interface Props extends RegularTextInputProps {
  /** Shows the button that opens the password rules. */
  readonly isHintIconShown?: boolean;
}

export function PasswordInput({ isHintIconShown, ...props }: Props) {
  const [isHidden, setHidden] = useState(true);
  const [anchor, setAnchor] = useState<{ x: number; y: number } | null>(null);
  const hint = useRef<View>(null);
  const androidKeyboard = isHidden ? 'default' : 'visible-password';

  return (
    <RegularTextInput
      textContentType="password"
      {...props}
      secureTextEntry={isHidden}
      keyboardType={AppUtils.isPlatformIos ? 'ascii-capable' : androidKeyboard}
      autoCorrect={false}
      autoCapitalize="none"
    >
      <View {...keepsFocus} style={styles.buttons}>
        {isHintIconShown && (
          <TouchableOpacity
            ref={hint}
            accessibilityRole="button"
            aria-label="Password rules"
            style={styles.button}
            onPress={() => hint.current?.measureInWindow((x, y) => setAnchor({ x, y }))}
          >
            <Icon iconName="hint" size={20} />
          </TouchableOpacity>
        )}
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={isHidden ? 'Show password' : 'Hide password'}
          style={styles.button}
          onPress={() => setHidden(!isHidden)}
        >
          <Icon
            iconName={isHidden ? 'eye' : 'eye-disabled'}
            size={18}
            color={isHidden ? 'white' : 'secondaryParagraph'}
          />
        </TouchableOpacity>
      </View>
      {anchor && <ValidationTooltip {...anchor} value={props.validationState.value} onClose={() => setAnchor(null)} />}
    </RegularTextInput>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', paddingRight: 5 },
  button: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
});
