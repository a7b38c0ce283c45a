import { useEffect, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';

/** The second tap of a double tap comes sooner, and a sheet has slid in by then. */
const PAUSE_MILLIS = 350;
/** It is better to press again than to pay by accident. */
const READING_MILLIS = 500;
/** The taps of somebody who goes on tapping are closer together. A second try, after a tap that was too early, is not. */
const REST_MILLIS = 400;
/** After more time than this the app was busy: what comes up may lag behind, and touches have yet to be handled. */
const LONGEST_TICK_MILLIS = 80;

const CLOSED = {};

interface Options {
  /** Different content counts as new. */
  readonly content?: unknown;
  /** People must read it before they press: a button moves money, or what it does cannot be undone. */
  readonly mustBeRead?: boolean;
  /** How long after it has opened the layer begins to show. */
  readonly delayMillis?: number;
  /** Already true before the next render: a busy app may get the press that closes the layer and another one at once. */
  readonly isClosing?: () => boolean;
}

/**
 * Somebody who taps twice, or goes on tapping, must not press what has just come up under the finger. So the root of a
 * layer, which gets the returned `touches`, takes all presses itself until people can have seen the buttons and the
 * finger rests, and again once the layer closes. `hasSettled` tells when that is over.
 */
export function useNewLayer(isOpen: boolean, options: Options = {}) {
  const { content = null, mustBeRead = false, delayMillis = 0, isClosing } = options;
  const shown = isOpen ? content : CLOSED;
  const [last, setLast] = useState({ shown: CLOSED as unknown, hasSettled: true, touchCount: 0 });
  if (last.shown !== shown) setLast({ shown, hasSettled: false, touchCount: 0 });

  const pause = isOpen ? delayMillis + (mustBeRead ? READING_MILLIS : PAUSE_MILLIS) : PAUSE_MILLIS;
  /** How long the layer has been open; busy times hardly count. */
  const age = useRef(0);
  useEffect(() => {
    if (last.hasSettled) return undefined;
    if (last.touchCount === 0) age.current = 0;
    const end = last.touchCount === 0 ? pause : Math.max(pause, age.current + REST_MILLIS);
    let before = performance.now();
    const timer = setInterval(() => {
      const now = performance.now();
      age.current += Math.min(now - before, LONGEST_TICK_MILLIS);
      before = now;
      if (age.current >= end) setLast({ ...last, hasSettled: true });
    }, LONGEST_TICK_MILLIS / 2);
    return () => clearInterval(timer);
  }, [last, pause]);

  const countTouch = () => {
    // Taps that begin only now, after the finger has rested, are meant for this layer. They do not make it wait longer.
    if (last.touchCount === 0 && age.current >= REST_MILLIS) return;
    setLast((now) => ({ ...now, touchCount: now.touchCount + 1 }));
  };
  const touches: ViewProps = {
    // Android would flatten a view that takes no touches itself, and so move its children to another parent.
    collapsable: false,
    pointerEvents: isOpen && last.hasSettled ? undefined : 'box-only',
    // A touch that has waited for a busy app still goes to the view that was under the finger then.
    onStartShouldSetResponderCapture: isOpen && last.hasSettled ? isClosing : () => true,
    onTouchStart: last.hasSettled ? undefined : countTouch,
  };
  return { hasSettled: last.hasSettled, touches };
}
