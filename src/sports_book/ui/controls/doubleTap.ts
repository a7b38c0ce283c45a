export const DOUBLE_TAP_MILLIS = 600;

/** For a button that has just turned into an irreversible action: its next press may be the rest of a double tap. */
export function createDoubleTapPause() {
  let pausedUntil = 0;
  return {
    start: () => {
      pausedUntil = performance.now() + DOUBLE_TAP_MILLIS;
    },
    isRunning: () => performance.now() < pausedUntil,
  };
}

/**
 * For the button of a review sheet, which slides in over the button that opens the sheet and out over others. It is
 * ready only while the sheet is open and a double tap would be over.
 */
export function createReviewGuard() {
  const pause = createDoubleTapPause();
  let isOpen = false;
  return {
    open: () => {
      isOpen = true;
      pause.start();
    },
    close: () => {
      isOpen = false;
    },
    isReady: () => isOpen && !pause.isRunning(),
  };
}
