import type { Tap } from '@/common/device/filterTaps';

/**
 * The taps of a double tap are 80 to 350 ms apart. Whoever means the next button at the same place has to see it first,
 * and takes longer.
 */
const DOUBLE_TAP_MILLIS = 400;
/** Longer where money moves: it is better to press again than to pay by accident. */
export const MONEY_PAUSE_MILLIS = 600;
/** Someone who keeps tapping gets through after this time. */
const MAX_PAUSE_MILLIS = 1200;

/** How far apart the taps of a double tap are at most, in points. */
export const MAX_DISTANCE = 40;
/** Beside the first button, a tap this close is still meant for it. The next key of a keypad is further away. */
const FINGER_RADIUS = 12;

function isSamePlace({ x, y, box }: Tap, next: Tap) {
  const isInBox = next.x >= box.left && next.x <= box.right && next.y >= box.top && next.y <= box.bottom;
  return Math.hypot(next.x - x, next.y - y) < (isInBox ? MAX_DISTANCE : FINGER_RADIUS);
}

/** Recognises the rest of a double tap, which must not press what has come up under the finger meanwhile. */
export function createDoubleTapRule() {
  /** The last tap that pressed something. */
  let press: Tap | null = null;
  let pressBefore: Tap | null = null;
  let lastMillis = -Infinity;
  /** Since the last tap at the same place, whether or not that was ignored. */
  let gapMillis = Infinity;

  return {
    /**
     * Whether the tap follows another at the same place, but meets another button, or one whose label or state has
     * changed.
     */
    isRest(tap: Tap) {
      const isRepeated = !!press && isSamePlace(press, tap) && tap.millis - press.millis < MAX_PAUSE_MILLIS;
      gapMillis = isRepeated ? tap.millis - lastMillis : Infinity;
      lastMillis = tap.millis;
      const isChanged = tap.target !== press?.target || tap.label !== press.label;
      if (isChanged && gapMillis < DOUBLE_TAP_MILLIS) return true;
      pressBefore = press;
      press = tap;
      return false;
    },
    /**
     * Whether a button that moves money or cannot be undone must ignore this press, because its tap follows another one
     * at the same place too soon. Each tap counts only once, because a screen reader presses without a tap.
     */
    isHasty() {
      if (gapMillis >= MONEY_PAUSE_MILLIS) return false;
      gapMillis = Infinity;
      press = pressBefore;
      return true;
    },
  };
}

export const doubleTapRule = createDoubleTapRule();
