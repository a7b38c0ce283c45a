import type * as device from './announce';

/** A screen reader reports only changes of a live region that it already knows, so the text is set a little later. */
const DELAY_MILLIS = 100;
const LIFETIME_MILLIS = 5000;

/** Browsers announce through a live region. Unit tests have no document. */
export const announce: typeof device.announce = (text) => {
  if (typeof document === 'undefined') return;
  const region = document.body.appendChild(document.createElement('div'));
  region.role = 'status';
  region.style.cssText = 'position: fixed; top: 0; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  setTimeout(() => (region.textContent = text), DELAY_MILLIS);
  setTimeout(() => region.remove(), LIFETIME_MILLIS);
};
