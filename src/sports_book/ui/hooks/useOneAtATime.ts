import { useRef } from 'react';

import { useStableHandler } from './useStableHandler';

/**
 * Ignores calls while the previous one is pending. The progress overlay blocks touches, but not the keyboard's Go key.
 */
export function useOneAtATime(work: () => Promise<unknown>) {
  const isPending = useRef(false);
  return useStableHandler(() => {
    if (isPending.current) return;
    isPending.current = true;
    void work().finally(() => {
      isPending.current = false;
    });
  });
}
