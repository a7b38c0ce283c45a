import { useRef } from 'react';

import { useStableHandler } from './useStableHandler';

/** Ignores a press while the last one is at work. The progress overlay stops touches, but not the keyboard's go key. */
export function useOneAtATime(work: () => Promise<unknown>) {
  const isAtWork = useRef(false);
  return useStableHandler(() => {
    if (isAtWork.current) return;
    isAtWork.current = true;
    void work().finally(() => {
      isAtWork.current = false;
    });
  });
}
