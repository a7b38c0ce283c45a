import type { GestureResponderEvent, ViewProps } from 'react-native';

interface NativeView {
  readonly parentElement: NativeView | null;
}

/** A node of React's tree. Native views have a string as their type. */
interface Fiber {
  readonly type: unknown;
  readonly return: Fiber | null;
  /** Unlike the fiber's own props, these are always those of the last render. */
  readonly stateNode: { readonly canonical: { readonly currentProps: { readonly onClick?: unknown } } };
}

/** Private fields: React Native has no public way to read a touched view's props. The crash reporter uses them too. */
type TouchStart = GestureResponderEvent & { readonly _targetInst: Fiber; readonly target: NativeView };

/** The touched button: every component that takes presses sets `onClick`, for screen readers. */
function buttonOf({ _targetInst, target }: TouchStart) {
  // A view that is being removed no longer has a parent.
  let view: NativeView | null = target;
  for (let fiber: Fiber | null = _targetInst; fiber && view; fiber = fiber.return) {
    if (typeof fiber.type !== 'string') continue;
    if (fiber.stateNode.canonical.currentProps.onClick) return view;
    view = view.parentElement;
  }
  return target;
}

let pressed: object | null = null;

/** The view that was pressed last, by a finger or by a screen reader. */
export const lastPressed = () => pressed;

/** Props for the root view. */
export const watchPresses: ViewProps = {
  onStartShouldSetResponderCapture(event) {
    try {
      pressed = buttonOf(event as TouchStart);
    } catch {
      // Another version of React may keep its internals elsewhere.
    }
    return false;
  },
  // Android's screen reader presses without a touch.
  ...{ onClickCapture: ({ target }: GestureResponderEvent) => void (pressed = target) },
};
