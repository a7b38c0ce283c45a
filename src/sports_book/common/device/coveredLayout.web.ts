/** The stack navigator hides a covered screen with `display: none`. */
const COVERED = '[aria-hidden="true"][style*="display: none"]';

// After an entering animation, a view has a `visibility` of its own.
const RULES = `
  ${COVERED} { display: flex !important; }
  ${COVERED}, ${COVERED} [style*="visibility"] { visibility: hidden !important; }`;

/**
 * Keeps covered screens laid out, as on a phone. Without a layout, a `FlashList` measures its rows as empty, mounts
 * them all and loses its scroll position.
 */
export function installCoveredLayout() {
  document.head.append(Object.assign(document.createElement('style'), { textContent: RULES }));
}
