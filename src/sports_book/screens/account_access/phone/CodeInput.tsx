import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { applyMask } from '@/ui/form/applyMask';
import { Text } from '@/ui/text/Text';

const { gold, whiteOpacity } = AppTheme.colors;
const MASK = '9'.repeat(Constants.phoneVerificationCodeLength);

interface Props {
  readonly value: string;
  readonly onChange: (code: string) => void;
}

/**
 * One box per digit, backed by a single hidden input. Every tap starts the code over: it would otherwise move the hidden
 * caret, and the next digits would land between the old ones.
 */
export function CodeInput({ value, onChange }: Props) {
  const [isFocused, setFocused] = useState(false);
  const clear = () => onChange('');
  return (
    <View style={styles.row}>
      {Array.from(MASK, (_, place) => {
        const isActive = isFocused && place === value.length;
        return (
          <View key={place} aria-hidden style={[styles.box, isActive && styles.active]}>
            {place < value.length ? (
              <Text size={48} weight="bold">
                {value[place]}
              </Text>
            ) : (
              !isActive && <View style={styles.dot} />
            )}
          </View>
        );
      })}
      <StyledTextInput
        aria-label="Code"
        placeholder=""
        autoFocus
        color="transparentText"
        // Hides the caret too. With `caretHidden`, Android would not offer "Paste".
        selectionColor={AppTheme.colors.transparentText}
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        keyboardType="number-pad"
        keyboardAppearance="dark"
        value={value}
        style={StyleSheet.absoluteFill}
        onChangeText={(text) => onChange(applyMask(MASK, text))}
        // A tap on the focused input does not focus it again.
        onTouchStart={clear}
        onFocus={() => {
          setFocused(true);
          clear();
        }}
        onBlur={() => setFocused(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  box: {
    flex: 1,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: whiteOpacity(0.1),
    backgroundColor: whiteOpacity(0.04),
  },
  active: { borderColor: gold },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: whiteOpacity(0.3) },
});
