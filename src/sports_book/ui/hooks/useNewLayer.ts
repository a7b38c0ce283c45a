import { useEffect, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';

/** Nobody can have seen what has just come up, let alone mean to press it. */
export const UNSEEN_MILLIS = 600;
/** The taps of somebody who keeps tapping are closer together. */
const REST_MILLIS = 400;

const NOTHING = {};

/**
 * Props for the view that contains a layer. It takes all touches, but its buttons get them only while it is open, once
 * people can have seen it and the finger that opened it rests. Different `content` counts as new.
 */
export function useNewLayer(isOpen: boolean, content: unknown = null): ViewProps {
  const [seen, setSeen] = useState<unknown>(NOTHING);
  if (!isOpen && seen !== NOTHING) setSeen(NOTHING);
  const wait = useRef<(millis: number) => void>(undefined);

  useEffect(() => {
    if (!isOpen) return undefined;
    const openedAt = performance.now();
    let timer: ReturnType<typeof setTimeout> | undefined;
    wait.current = (millis) => {
      clearTimeout(timer);
      timer = setTimeout(() => setSeen(content), Math.max(millis, openedAt + UNSEEN_MILLIS - performance.now()));
    };
    wait.current(0);
    return () => clearTimeout(timer);
  }, [isOpen, content]);

  const isReady = isOpen && seen === content;
  return {
    pointerEvents: isReady ? 'auto' : 'box-only',
    onTouchStart: isReady ? undefined : () => wait.current?.(REST_MILLIS),
  };
}
