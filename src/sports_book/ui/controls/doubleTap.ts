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
