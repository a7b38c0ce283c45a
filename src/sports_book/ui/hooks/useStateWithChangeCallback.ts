import { useEffect, useRef, useState } from 'react';

/** A state whose callback runs after every change of the value has been drawn, never for the first value. */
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
