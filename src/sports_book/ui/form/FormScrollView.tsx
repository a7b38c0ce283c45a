import { type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  type KeyboardAwareScrollViewRef,
  KeyboardController,
} from 'react-native-keyboard-controller';

import { announce } from '@/common/device/announce';

import { type FieldRef, FormContext } from './useFieldError';

/** The keyboard has closed, but the error messages may still be moving the fields. */
const LAYOUT_MILLIS = 100;
/** Shows the label above a light field too. */
const MARGIN = 40;

export interface FormHandle {
  /** For a refused submit: closes the keyboard, scrolls the first invalid field into view and announces all errors. */
  readonly showErrors: () => void;
}

interface Props extends KeyboardAwareScrollViewProps {
  readonly form: Ref<FormHandle>;
}

const frameOf = ({ current }: FieldRef) =>
  new Promise<{ top: number; bottom: number }>((resolve) =>
    current?.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height })),
  );

/** The scrolling part of every form. It keeps the focused field clear of the keyboard. */
export function FormScrollView({ form, children, ...props }: Props) {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const viewport = useRef<View>(null);
  const content = useRef<View>(null);
  const errors = useRef(new Map<FieldRef, string>());
  const isRefused = useRef(false);

  const reportError = useCallback((field: FieldRef, text: string) => {
    errors.current.set(field, text);
    // After a refused submit, all errors are announced together.
    if (!isRefused.current) announce(text);
    return () => void errors.current.delete(field);
  }, []);

  async function revealErrors() {
    isRefused.current = false;
    const fields = await Promise.all(
      [...errors.current].map(async ([field, text]) => ({ text, ...(await frameOf(field)) })),
    );
    const [first, ...others] = fields.sort((a, b) => a.top - b.top);
    if (!first) return;
    announce([first, ...others].map(({ text }) => text).join(' '));
    const [visible, whole] = await Promise.all([frameOf(viewport), frameOf(content)]);
    const top = first.top - MARGIN;
    if (top < visible.top || first.bottom > visible.bottom)
      scrollView.current?.scrollTo({ y: Math.max(0, top - whole.top) });
  }

  function showErrors() {
    isRefused.current = true;
    Keyboard.dismiss();
    // While the keyboard closes, the scroll view returns to where it was before the keyboard opened.
    void KeyboardController.dismiss().then(() => setTimeout(revealErrors, LAYOUT_MILLIS));
  }

  useImperativeHandle(form, () => ({ showErrors }));

  return (
    <View ref={viewport} collapsable={false} style={styles.filling}>
      <KeyboardAwareScrollView
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...props}
      >
        <View ref={content} collapsable={false}>
          <FormContext value={reportError}>{children}</FormContext>
        </View>
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
