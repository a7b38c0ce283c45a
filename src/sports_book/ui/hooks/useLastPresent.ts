import { useState } from 'react';

/** `value`, or while it is missing, the last one that was there. An overlay uses it to keep its content as it closes. */
export function useLastPresent<Value extends object>(value: Value | null | undefined) {
  const [last, setLast] = useState(value ?? null);
  if (value && value !== last) setLast(value);
  return value ?? last;
}
