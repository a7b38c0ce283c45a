import { useCallback, useState } from 'react';

import { useStableHandler } from '@/ui/hooks/useStableHandler';

import { untouched, type ValidationState } from './ValidationState';

/**
 * One field of a form: `[state, onChange, validate, setState]`. Run `validate` when the field loses the focus, and for
 * every field on submit; it stores its verdict and returns it. A message stays while the user types.
 */
export function useValidatedInputState<Value>(
  initialValue: Value,
  validator: (value: NoInfer<Value>) => ValidationState<Value>,
) {
  const [field, setField] = useState(untouched(initialValue));
  const onChange = useCallback((value: Value) => setField((old) => ({ ...old, value })), []);
  const validate = useStableHandler(() => {
    const verdict = validator(field.value);
    setField(verdict);
    return verdict;
  });
  return [field, onChange, validate, setField] as const;
}
