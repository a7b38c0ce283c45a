import { chainToNextInput } from './chainToNextInput';
import { InputBase, type InputBaseProps } from './InputBase';
import type { InputRef } from './useInputRef';
import type { ValidationState } from './ValidationState';

export interface RegularTextInputProps extends InputBaseProps {
  readonly validationState: ValidationState;
  /** The field that gets the focus when this one is submitted. */
  readonly nextInputRef?: InputRef;
}

export function RegularTextInput({ validationState, ...props }: RegularTextInputProps) {
  const { value, validationError } = validationState;
  return <InputBase {...chainToNextInput(props)} value={value} errorMessage={validationError} />;
}
