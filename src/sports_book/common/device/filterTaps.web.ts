import type * as device from './filterTaps';

/** The browser itself knows what has the focus. */
export const lastPressed: typeof device.lastPressed = () => null;

/** In a browser, a press is a click. */
export const filterTaps: typeof device.filterTaps = (isIgnored) => {
  const filter = (event: MouseEvent) => {
    // Keys and screen readers click without a finger.
    if (event.detail === 0 || !(event.target instanceof Element)) return;
    const button = event.target.closest('a, button, [tabindex="0"]');
    const target = button ?? event.target;
    const tap = {
      x: event.clientX,
      y: event.clientY,
      millis: event.timeStamp,
      target,
      label: [button?.ariaLabel ?? button?.textContent, button?.ariaSelected, button?.ariaChecked].join(),
      box: target.getBoundingClientRect(),
    };
    if (!isIgnored(tap)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  globalThis.document?.addEventListener('click', filter, true);
  return {};
};
