import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { moveReaderInto, rememberReader } from '@/common/device/readerFocus';

/** A screen reader finds only what has arrived on the screen. Most requests end earlier, so their overlay stays silent. */
const DELAY_MILLIS = 500;

/**
 * Moves the screen reader into a view that covers the others, and back when it closes: nothing else tells a blind user
 * that it has opened. Returns the view's ref.
 */
export function useReaderFocus(isOpen: boolean) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (!isOpen) return undefined;
    const moveReaderBack = rememberReader();
    let hasMoved = false;
    const timer = setTimeout(() => {
      hasMoved = !!ref.current;
      if (ref.current) moveReaderInto(ref.current);
    }, DELAY_MILLIS);
    return () => {
      clearTimeout(timer);
      if (hasMoved) moveReaderBack();
    };
  }, [isOpen]);
  return ref;
}
