import { useCallback } from 'react';

import { useNewestState } from '@/ui/hooks/useNewestState';
import { useStableHandler } from '@/ui/hooks/useStableHandler';

import { untouched, type ValidationState } from './ValidationState';

/**
 * State for one form field: `[state, onChange, validate, setState]`. Call `validate` on blur, and for every field on
 * submit; it stores the result and returns it. An error message stays while the user types.
 */
export function useValidatedInputState<Value>(
  initialValue: Value,
  validator: (value: NoInfer<Value>) => ValidationState<Value>,
) {
  const [field, setField, getField] = useNewestState(untouched(initialValue));
  const onChange = useCallback((value: Value) => setField((old) => ({ ...old, value })), [setField]);
  const validate = useStableHandler(() => {
    const verdict = validator(getField().value);
    setField(verdict);
    return verdict;
  });
  return [field, onChange, validate, setField] as const;
}
