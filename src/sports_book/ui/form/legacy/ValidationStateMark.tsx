import { TouchableOpacity } from 'react-native';

import { TooltipMessageModalService } from '@/common/overlays/TooltipMessageModalService';
import { useFieldError } from '@/ui/form/useFieldError';
import { type ValidationState, Verdict } from '@/ui/form/ValidationState';
import { Checkmark } from '@/ui/icons/Checkmark';
import { ExclamationMark } from '@/ui/icons/ExclamationMark';

import { markPosition } from './fieldBox';

interface Props {
  readonly label: string;
  readonly validationState: ValidationState<unknown>;
}

/** The icon at the right of a light field: a checkmark, a "!" that shows the error, or nothing before validation. */
export function ValidationStateMark({ label, validationState }: Props) {
  if (validationState.state === Verdict.invalid)
    return <Tooltip label={label} message={validationState.validationError} />;
  return validationState.state === Verdict.valid ? <Checkmark containerStyle={markPosition} /> : null;
}

function Tooltip({ label, message }: { readonly label: string; readonly message: string }) {
  const anchor = useFieldError(label, message);
  return (
    <TouchableOpacity
      ref={anchor}
      accessibilityRole="button"
      aria-label={message}
      style={markPosition}
      onPress={() => TooltipMessageModalService.onShow(anchor, message)}
    >
      <ExclamationMark />
    </TouchableOpacity>
  );
}
