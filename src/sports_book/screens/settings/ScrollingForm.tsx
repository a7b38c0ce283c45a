import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

/** Leaves room for an error message between the focused field and the keyboard. */
const KEYBOARD_OFFSET = 50;

/** A column of fields, `gap` points apart, that scrolls the focused one clear of the keyboard. */
export const ScrollingForm = ({ gap, children }: { readonly gap: number; readonly children: ReactNode }) => (
  <KeyboardAwareScrollView
    bottomOffset={KEYBOARD_OFFSET}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
  >
    <View style={[styles.fields, { gap }]}>{children}</View>
  </KeyboardAwareScrollView>
);

const styles = StyleSheet.create({ fields: { padding: 15 } });
