import type { InputRef } from '@/ui/form/useInputRef';

const RENDER_MILLIS = 50;

/** For a field that is just being made editable: it can be focused only after it has rendered that way. */
export function focusWhenEditable(input: InputRef) {
  setTimeout(() => input.current?.focus(), RENDER_MILLIS);
}
