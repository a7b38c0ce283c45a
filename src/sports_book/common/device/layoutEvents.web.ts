type Handler = (event: unknown) => void;

/** The property of an element in which react-native-web keeps its `onLayout`. */
const HANDLER = '__reactLayoutHandler';

/**
 * Sends each layout event to the view's latest `onLayout`. react-native-web reads the handler at the resize but calls
 * it a timer later. A `FlashList` row may have been recycled by then, and its old handler throws "index out of bounds"
 * if the list has become shorter.
 */
export function installLayoutEvents() {
  const latest = new WeakMap<Element, Handler | undefined>();
  Object.defineProperty(Element.prototype, HANDLER, {
    set(this: Element, handler?: Handler) {
      latest.set(this, handler);
    },
    get(this: Element): Handler | undefined {
      return latest.get(this) && ((event) => latest.get(this)?.(event));
    },
  });
}
