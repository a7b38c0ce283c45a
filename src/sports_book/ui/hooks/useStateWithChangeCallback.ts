import { useEffect, useRef, useState } from 'react';

/** Like `useState`, but calls the callback after each change has rendered. It is not called for the initial value. */
export function useStateWithChangeCallback<Value>(initial: Value, onChange: (value: Value) => void) {
  const [value, setValue] = useState(initial);
  const reported = useRef(value);

  useEffect(() => {
    if (Object.is(reported.current, value)) return;
    reported.current = value;
    onChange(value);
  }, [value, onChange]);

  return [value, setValue] as const;
}
