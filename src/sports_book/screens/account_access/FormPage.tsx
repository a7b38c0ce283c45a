import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FormHandle, FormScrollView } from '@/ui/form/FormScrollView';
import { Screen } from '@/ui/screen/Screen';

import { KeyboardBar } from './KeyboardBar';

/** Keeps the focused field clear of the buttons above the keyboard. */
const BUTTONS_OFFSET = 100;

interface Props {
  readonly testID: string;
  readonly form?: Ref<FormHandle>;
  readonly withHeaderGradient?: boolean;
  /** Full-width content that scrolls with the fields. */
  readonly top?: ReactNode;
  readonly buttons: ReactNode;
  readonly children: ReactNode;
}

export const FormPage = ({ testID, form, withHeaderGradient, top, buttons, children }: Props) => (
  <Screen testID={testID} withHeaderGradient={withHeaderGradient}>
    <FormScrollView form={form} bottomOffset={BUTTONS_OFFSET}>
      {top}
      <View style={styles.fields}>{children}</View>
    </FormScrollView>
    <KeyboardBar>{buttons}</KeyboardBar>
  </Screen>
);

const styles = StyleSheet.create({ fields: { padding: 15, gap: 10 } });
