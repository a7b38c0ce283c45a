import { useEffect, useReducer, useState } from 'react';
import type { ViewProps } from 'react-native';

/** The taps of a double tap are closer together, and a sheet has slid in by then. */
const PAUSE_MILLIS = 350;
/** Nobody reads faster, and it is better to press again than to pay by accident. */
const READING_MILLIS = 500;

const CLOSED = {};

interface Options {
  /** Different content counts as new. */
  readonly content?: unknown;
  /** People must read it before they press: a button moves money, or what it does cannot be undone. */
  readonly mustBeRead?: boolean;
}

/**
 * Somebody who taps twice, or goes on tapping, must not press what has just come up under the finger. So the root of a
 * layer, which gets the returned `touches`, takes all presses itself until there has been none for a moment, and again
 * once the layer closes. `hasSettled` turns true when such a moment is over.
 */
export function useNewLayer(isOpen: boolean, { content = null, mustBeRead = false }: Options = {}) {
  const shown = isOpen ? content : CLOSED;
  const [last, setLast] = useState<{ shown: unknown; hasSettled: boolean }>({ shown: CLOSED, hasSettled: true });
  if (last.shown !== shown) setLast({ shown, hasSettled: false });

  const [touchCount, countTouch] = useReducer((count: number) => count + 1, 0);
  const pause = isOpen && mustBeRead ? READING_MILLIS : PAUSE_MILLIS;
  useEffect(() => {
    if (last.hasSettled) return undefined;
    const timer = setTimeout(() => setLast({ ...last, hasSettled: true }), pause);
    return () => clearTimeout(timer);
  }, [last, pause, touchCount]);

  const touches: ViewProps = {
    // Android would flatten a view that takes no touches itself, and so move its children to another parent.
    collapsable: false,
    pointerEvents: isOpen && last.hasSettled ? undefined : 'box-only',
    onTouchStart: last.hasSettled ? undefined : countTouch,
  };
  return { hasSettled: last.hasSettled, touches };
}
