import type { AccessibilityState, GestureResponderEvent, ViewProps } from 'react-native';

export interface Tap {
  readonly x: number;
  readonly y: number;
  /** When the finger touched the screen, on a clock that only serves to compare taps. */
  readonly millis: number;
  /** The button under the finger, or the touched view if nothing there can be pressed. */
  readonly target: object;
  /** The button's name for screen readers, or its text, and whether it is selected or checked. */
  readonly label: string;
  readonly box: Pick<DOMRect, 'left' | 'top' | 'right' | 'bottom'>;
}

interface NativeView {
  readonly parentElement: NativeView | null;
  readonly textContent: string;
  getBoundingClientRect(): DOMRect;
}

/** A node of React's tree. Native views have a string as their type. */
interface Fiber {
  readonly type: unknown;
  readonly return: Fiber | null;
  /** Unlike the fiber's own props, these are always those of the last render. */
  readonly stateNode: { readonly canonical: { readonly currentProps: Props } };
}

interface Props {
  /** Every component that takes presses sets it, for screen readers. */
  readonly onClick?: unknown;
  readonly accessibilityLabel?: string;
  readonly accessibilityState?: AccessibilityState;
}

/** Private fields: React Native has no public way to read a touched view's props. The crash reporter uses them too. */
type TouchStart = GestureResponderEvent & { readonly _targetInst: Fiber; readonly target: NativeView };

function tapOf(event: GestureResponderEvent): Tap {
  const { _targetInst, target, nativeEvent } = event as TouchStart;
  const tap = { x: nativeEvent.pageX, y: nativeEvent.pageY, millis: nativeEvent.timestamp };
  // A view that is being removed no longer has a parent.
  let view: NativeView | null = target;
  for (let fiber: Fiber | null = _targetInst; fiber && view; fiber = fiber.return) {
    if (typeof fiber.type !== 'string') continue;
    const { onClick, accessibilityLabel, accessibilityState } = fiber.stateNode.canonical.currentProps;
    if (onClick) {
      const { selected, checked } = accessibilityState ?? {};
      const label = [accessibilityLabel ?? view.textContent, selected, checked].join();
      return { ...tap, target: view, label, box: view.getBoundingClientRect() };
    }
    view = view.parentElement;
  }
  return { ...tap, target, label: '', box: target.getBoundingClientRect() };
}

let pressed: object | null = null;

/** The view that was pressed last, by a finger or by a screen reader. */
export const lastPressed = () => pressed;

/**
 * Asks `isIgnored` about every tap before a button gets it. Returns props for the root view. An ignored touch can still
 * scroll, and still reaches native controls such as a web page, because native code does not ask who handles it.
 */
export const filterTaps = (isIgnored: (tap: Tap) => boolean): ViewProps => ({
  onStartShouldSetResponderCapture(event) {
    try {
      const tap = tapOf(event);
      if (isIgnored(tap)) return true;
      pressed = tap.target;
    } catch {
      // Another version of React may keep its internals elsewhere. Then every touch must still get through.
    }
    return false;
  },
  // Android's screen reader presses without a touch.
  ...{ onClickCapture: ({ target }: GestureResponderEvent) => void (pressed = target) },
});
