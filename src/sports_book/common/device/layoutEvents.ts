/** A no-op on phones, where a layout event reaches the view's latest `onLayout`. The browser's version imitates that. */
export function installLayoutEvents() {}
