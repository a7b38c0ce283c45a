import { useCallback, useLayoutEffect, useRef } from 'react';

/** A function that never changes and always runs the handler of the newest drawing. Not for use while drawing. */
export function useStableHandler<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const newest = useRef(handler);
  useLayoutEffect(() => {
    newest.current = handler;
  });
  return useCallback((...args: Args) => newest.current(...args), []);
}
