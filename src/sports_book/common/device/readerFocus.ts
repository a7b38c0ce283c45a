import { AccessibilityInfo, TextInput, type View } from 'react-native';

import { lastPressed } from './lastPressed';

interface NativeView {
  readonly tagName: string;
  readonly textContent: string;
  readonly isConnected: boolean;
  readonly children: Iterable<NativeView>;
}

const focus = (view: unknown) => AccessibilityInfo.sendAccessibilityEvent(view as View, 'focus');

/** Icons are texts too, but have no letters. */
function firstText(view: NativeView): NativeView | undefined {
  if (view.tagName === 'RN:Paragraph') return /\w/.test(view.textContent) ? view : undefined;
  for (const child of view.children) {
    const text = firstText(child);
    if (text) return text;
  }
  return undefined;
}

/** Returns a function that moves the screen reader back to where it is now: on the button that was pressed last. */
export function rememberReader() {
  const view = lastPressed() as NativeView | null;
  return () => {
    if (view?.isConnected) focus(view);
  };
}

/** Moves the screen reader to the first text in the layer, unless a text field there has the focus. */
export function moveReaderInto(layer: View) {
  // Opening a layer closes the keyboard, so a field that has the focus is in the layer.
  if (!TextInput.State.currentlyFocusedInput()) focus(firstText(layer as unknown as NativeView) ?? layer);
}
