import { debounce } from 'es-toolkit/function';
import { useEffect, useState } from 'react';

import { useStableHandler } from './useStableHandler';

/** Calls `handler` once the calls have paused for `millis`, with the last arguments. Unmounting cancels that call. */
export function useDebounced<Args extends unknown[]>(handler: (...args: Args) => void, millis: number) {
  const latestHandler = useStableHandler(handler);
  const [debounced] = useState(() => debounce(latestHandler, millis));
  useEffect(() => debounced.cancel, [debounced]);
  return debounced;
}
