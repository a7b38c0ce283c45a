import { useEffect, useState } from 'react';

/**
 * Returns what `read` returns, and reads it again every `millis` while the component is mounted. For values that
 * change without notifying anyone. Define `read` outside the component, or each render restarts the timer.
 */
export function usePolledValue<Value>(read: () => Value, millis: number) {
  const [value, setValue] = useState(read);
  useEffect(() => {
    const timer = setInterval(() => setValue(read()), millis);
    return () => clearInterval(timer);
  }, [read, millis]);
  return value;
}
