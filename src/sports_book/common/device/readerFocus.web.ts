import type * as device from './readerFocus';

/** Unit tests have no document. */
const focused = () => globalThis.document?.activeElement as HTMLElement | null | undefined;

export const rememberReader: typeof device.rememberReader = () => {
  const element = focused();
  return () => {
    // The layer's button may have put the cursor into a field of the screen below.
    if (!focused()?.matches('input, textarea')) element?.focus({ preventScroll: true });
  };
};

export const moveReaderInto: typeof device.moveReaderInto = (view) => {
  const layer = view as unknown as HTMLElement;
  if (!focused() || layer.contains(focused()!)) return;
  const dialog = layer.querySelector<HTMLElement>('[role=dialog]') ?? layer;
  dialog.tabIndex = -1;
  dialog.style.outline = 'none';
  dialog.focus({ preventScroll: true });
};
