import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, TouchableOpacity } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { CurrencyIcon } from '@/ui/icons/CurrencyIcon';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';

/** Delays the keyboard until the screen has faded in. */
const FOCUS_DELAY_MILLIS = 600;

interface Props {
  readonly canClear: boolean;
  /** Also called when the text is cleared. */
  readonly onChangeText: (text: string) => void;
}

export function SportsBookSearchHeader({ canClear, onChangeText }: Props) {
  const field = useRef<TextInput>(null);

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MILLIS);
    return () => clearTimeout(timer);
  }, []);

  const clear = () => {
    field.current?.clear();
    onChangeText('');
  };

  return (
    <HeaderContainer backButtonType="chevron-left" contentPosition="left">
      <StyledTextInput
        ref={field}
        font="headline"
        size={30}
        autoCorrect={false}
        returnKeyType="search"
        placeholderTextColor={AppTheme.colors.secondaryParagraph}
        style={styles.field}
        onChangeText={onChangeText}
      />
      {canClear && (
        <TouchableOpacity accessibilityRole="button" aria-label="Clear search" style={styles.clear} onPress={clear}>
          <CurrencyIcon iconName="cross" size={11} />
        </TouchableOpacity>
      )}
    </HeaderContainer>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, paddingLeft: 10, paddingVertical: 0 },
  clear: { padding: 10 },
});
