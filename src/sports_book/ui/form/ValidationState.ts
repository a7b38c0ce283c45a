export const Verdict = { untouched: -1, invalid: 0, valid: 1 } as const;

/** The value of a form field and the result of its last validation. */
export interface ValidationState<Value = string> {
  /** The value as the validator returned it; most validators trim text. */
  readonly value: Value;
  readonly isValid: boolean;
  readonly validationError: string;
  readonly state: (typeof Verdict)[keyof typeof Verdict];
}

export const untouched = <Value>(value: Value): ValidationState<Value> => ({
  value,
  isValid: true,
  validationError: '',
  state: Verdict.untouched,
});

export const valid = <Value>(value: Value): ValidationState<Value> => ({ ...untouched(value), state: Verdict.valid });

export const invalid = <Value>(value: Value, validationError: string): ValidationState<Value> => ({
  value,
  isValid: false,
  validationError,
  state: Verdict.invalid,
});

export const validIf = <Value>(value: Value, passes: boolean, message: string) =>
  passes ? valid(value) : invalid(value, message);

export const areAllValid = (states: readonly ValidationState<unknown>[]) => states.every(({ isValid }) => isValid);
