import { useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that changes the newest amount and returns the result. A busy phone hands over several presses at
 * once, and React renders `amount` only after the last of them.
 */
export function useNewestAmount(amount: number, onChange: (amount: number) => void) {
  const newest = useRef(amount);
  useLayoutEffect(() => {
    newest.current = amount;
  });
  return (change: (now: number) => number) => {
    newest.current = change(newest.current);
    onChange(newest.current);
    return newest.current;
  };
}
