import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FormHandle, FormScrollView } from '@/ui/form/FormScrollView';

/** Leaves room for an error message between the focused field and the keyboard. */
const KEYBOARD_OFFSET = 50;

interface Props {
  readonly form: Ref<FormHandle>;
  readonly gap: number;
  readonly children: ReactNode;
}

/** A column of fields, `gap` points apart, that scrolls the focused one clear of the keyboard. */
export const ScrollingForm = ({ form, gap, children }: Props) => (
  <FormScrollView form={form} bottomOffset={KEYBOARD_OFFSET}>
    <View style={[styles.fields, { gap }]}>{children}</View>
  </FormScrollView>
);

const styles = StyleSheet.create({ fields: { padding: 15 } });
