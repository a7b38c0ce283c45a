import { type SetStateAction, useCallback, useRef, useState } from 'react';

/**
 * Like `useState`, with a third item that returns the newest state. Handlers need it: a busy phone hands over several
 * touches and texts at once, and React renders only after the last of them.
 */
export function useNewestState<State>(initial: State | (() => State)) {
  const [state, setState] = useState(initial);
  const newest = useRef(state);
  const set = useCallback((change: SetStateAction<State>) => {
    newest.current = change instanceof Function ? change(newest.current) : change;
    setState(newest.current);
  }, []);
  return [state, set, () => newest.current] as const;
}
