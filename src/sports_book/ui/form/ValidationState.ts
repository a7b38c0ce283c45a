export const Verdict = { untouched: -1, invalid: 0, valid: 1 } as const;

/** The content of a form field and what its last check said about it. */
export interface ValidationState<Value = string> {
  /** As the validator gave it back: most texts are trimmed. */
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

export const judge = <Value>(value: Value, passes: boolean, message: string) =>
  passes ? valid(value) : invalid(value, message);
