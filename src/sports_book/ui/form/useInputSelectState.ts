import { useValidatedInputState } from './useValidatedInputState';
import { valid, type ValidationState } from './ValidationState';

/** State for a select: `[state, onSelect, validate]`. A chosen option is valid at once; call `validate` on submit. */
export function useInputSelectState<Value>(
  initialValue: Value,
  validator: (value: NoInfer<Value>) => ValidationState<Value>,
) {
  const [field, , validate, setField] = useValidatedInputState(initialValue, validator);
  const onSelect = (value: Value) => () => setField(valid(value));
  return [field, onSelect, validate] as const;
}
