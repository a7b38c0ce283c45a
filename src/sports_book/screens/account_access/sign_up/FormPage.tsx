import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { KeyboardBar } from '@/screens/account_access/KeyboardBar';
import { Screen } from '@/ui/screen/Screen';

/** Keeps the focused field clear of the buttons above the keyboard. */
const BUTTONS_OFFSET = 100;

interface Props {
  readonly testID: string;
  /** Full-width content that scrolls with the fields. */
  readonly top?: ReactNode;
  readonly buttons: ReactNode;
  readonly children: ReactNode;
}

export const FormPage = ({ testID, top, buttons, children }: Props) => (
  <Screen testID={testID}>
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
