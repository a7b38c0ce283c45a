import { useRef } from 'react';
import { TouchableOpacity, type View } from 'react-native';

import { TooltipMessageModalService } from '@/common/overlays/TooltipMessageModalService';
import { type ValidationState, Verdict } from '@/ui/form/ValidationState';
import { Checkmark } from '@/ui/icons/Checkmark';
import { ExclamationMark } from '@/ui/icons/ExclamationMark';

import { markPosition } from './fieldBox';

/** The icon at the right of a light field: a checkmark, a "!" that shows the error, or nothing before validation. */
export function ValidationStateMark({ validationState }: { readonly validationState: ValidationState<unknown> }) {
  if (validationState.state === Verdict.invalid) return <Tooltip message={validationState.validationError} />;
  return validationState.state === Verdict.valid ? <Checkmark containerStyle={markPosition} /> : null;
}

function Tooltip({ message }: { readonly message: string }) {
  const anchor = useRef<View>(null);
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
