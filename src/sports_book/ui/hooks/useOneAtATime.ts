import { useState } from 'react';

import { oneAtATime } from '@/common/async/oneAtATime';

import { useStableHandler } from './useStableHandler';

/**
 * Ignores calls while the previous one is pending. The progress overlay blocks touches, but not the keyboard's Go key.
 */
export function useOneAtATime<Args extends unknown[] = []>(work: (...args: Args) => Promise<unknown>) {
  const latestWork = useStableHandler(work);
  const [run] = useState(() => oneAtATime(latestWork));
  return useStableHandler((...args: Args) => void run(...args));
}
