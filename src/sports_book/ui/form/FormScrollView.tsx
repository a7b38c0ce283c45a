import { type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  type KeyboardAwareScrollViewRef,
  KeyboardController,
} from 'react-native-keyboard-controller';

import { announce } from '@/common/device/announce';

import { type FieldRef, FormContext } from './useFieldError';

const LAYOUT_MILLIS = 100;
/** Shows the label above a light field too. */
const MARGIN = 40;

export interface FormHandle {
  /** For a refused submit: announces all errors. If the first invalid field is out of view, the form scrolls to it. */
  readonly showErrors: () => void;
}

interface Props extends KeyboardAwareScrollViewProps {
  readonly form?: Ref<FormHandle>;
}

interface Frame {
  readonly top: number;
  readonly bottom: number;
}

const frameOf = ({ current }: FieldRef) =>
  new Promise<Frame>((resolve) =>
    current?.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height })),
  );

/** The scrolling part of every form. It keeps the focused field clear of the keyboard. */
export function FormScrollView({ form, bottomOffset = 0, children, ...props }: Props) {
  const { height: windowHeight } = useWindowDimensions();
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

  /** The reported errors, from the top of the form to its bottom. */
  async function findErrors() {
    // The error messages may still be moving the fields.
    await new Promise((resolve) => setTimeout(resolve, LAYOUT_MILLIS));
    const fields = await Promise.all(
      [...errors.current].map(async ([field, text]) => ({ text, ...(await frameOf(field)) })),
    );
    return fields.sort((a, b) => a.top - b.top);
  }

  /** The scroll offset that shows the field; null if it is in view, above the keyboard. */
  async function offsetFor({ top, bottom }: Frame) {
    const [visible, whole] = await Promise.all([frameOf(viewport), frameOf(content)]);
    const keyboard = KeyboardController.isVisible() ? KeyboardController.state().height + bottomOffset : 0;
    const start = Math.max(top - MARGIN, whole.top);
    const isInView = start >= visible.top && bottom <= Math.min(visible.bottom, windowHeight - keyboard);
    return isInView ? null : start - whole.top;
  }

  async function showErrors() {
    isRefused.current = true;
    const fields = await findErrors();
    isRefused.current = false;
    if (!fields[0]) return;
    announce(fields.map(({ text }) => text).join(' '));
    if ((await offsetFor(fields[0])) === null) return;

    Keyboard.dismiss();
    // While the keyboard closes, the scroll view returns to where it was before the keyboard opened.
    await KeyboardController.dismiss();
    const [first] = await findErrors();
    const y = first ? await offsetFor(first) : null;
    if (y !== null) scrollView.current?.scrollTo({ y });
  }

  useImperativeHandle(form, () => ({ showErrors: () => void showErrors() }));

  return (
    <View ref={viewport} collapsable={false} style={styles.filling}>
      <KeyboardAwareScrollView
        ref={scrollView}
        bottomOffset={bottomOffset}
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
