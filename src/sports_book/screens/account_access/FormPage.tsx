import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { Screen } from '@/ui/screen/Screen';

import { KeyboardBar } from './KeyboardBar';

/** Keeps the focused field clear of the buttons above the keyboard. */
const BUTTONS_OFFSET = 100;

interface Props {
  readonly testID: string;
  readonly withHeaderGradient?: boolean;
  /** Full-width content that scrolls with the fields. */
  readonly top?: ReactNode;
  readonly buttons: ReactNode;
  readonly children: ReactNode;
}

export const FormPage = ({ testID, withHeaderGradient, top, buttons, children }: Props) => (
  <Screen testID={testID} withHeaderGradient={withHeaderGradient}>
    <KeyboardAwareScrollView
      bottomOffset={BUTTONS_OFFSET}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {top}
      <View style={styles.fields}>{children}</View>
    </KeyboardAwareScrollView>
    <KeyboardBar>{buttons}</KeyboardBar>
  </Screen>
);

const styles = StyleSheet.create({ fields: { padding: 15, gap: 10 } });
