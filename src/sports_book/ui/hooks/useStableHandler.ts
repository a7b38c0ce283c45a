import { useCallback, useLayoutEffect, useRef } from 'react';

/** A stable callback that always calls the latest `handler`. Do not call it during render. */
export function useStableHandler<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const newest = useRef(handler);
  useLayoutEffect(() => {
    newest.current = handler;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
