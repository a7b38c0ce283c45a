/*
 * Wires the legacy inputs to local state in three ways. Text and date fields use the validation
 * hook, with typing and blur calling its setter and check; the method select keeps a bare string;
 * the state select keeps a finished validation state. TooltipMessageModal is mounted here because
 * the overlays of SectionPage do not include it.
 */
import { useState } from 'react';

import { TooltipMessageModal } from '@/app/overlays/TooltipMessageModal';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import { useInputRef } from '@/ui/form/useInputRef';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { invalid, untouched, valid } from '@/ui/form/ValidationState';
import { ExclamationMark } from '@/ui/icons/ExclamationMark';

import { Specimen } from '../Specimen';

/**
 * The value is what goes into state on selection, while label and picture are for display. The
 * pictures are required by literal paths, which the bundler needs in order to find them.
 */
const methods = [
  {
    value: 'bank',
    label: 'Standard Bank Transfer',
    imageSource: require('@/assets/pictures/withdrawalMethods/bank_transfer.png'),
  },
  { value: 'bitcoin', label: 'Bitcoin', imageSource: require('@/assets/pictures/withdrawalMethods/bitcoin.png') },
];

export function LightForms() {
  // Must equal the value of one of the methods for an entry to be preselected; "bank" is the
  // first.
  const [method, setMethod] = useState('bank');
  // Starts out invalid so that the error look is visible without any input. Choosing an entry
  // replaces it with valid(value), and no validator runs.
  const [state, setState] = useState(invalid('', 'This field is required.'));
  const [routing, setRouting, checkRouting] = useValidatedInputState('', FormValidationUtils.validateRoutingNumber);
  const [email, setEmail, checkEmail] = useValidatedInputState('', FormValidationUtils.validateEmail);
  // The date field reports through onChange, not onChangeText, but feeds the same kind of setter.
  const [birthday, setBirthday, checkBirthday] = useValidatedInputState('', FormValidationUtils.validateDateTime);
  const [bio, setBio, checkBio] = useValidatedInputState('', FormValidationUtils.validateProfileBio);
  // Links one pair only: the routing number names the email field as its next input.
  const emailRef = useInputRef();

  // The method string is wrapped by untouched on each render, because the select takes a
  // validation state and not a bare value. Both selects return a function from onSelect, and the
  // state changes only when that function is called.
  return (
    <>
      <Specimen title="LegacyInput">
        <LegacyInput.Select
          data={methods}
          validationState={untouched(method)}
          onSelect={(value) => () => setMethod(value)}
        />
        <LegacyInput.RegularText
          placeholder="Routing Number"
          validationState={routing}
          nextInputRef={emailRef}
          onChangeText={setRouting}
          onBlur={checkRouting}
        />
        <LegacyInput.Email ref={emailRef} validationState={email} onChangeText={setEmail} onBlur={checkEmail} />
        <LegacyInput.StateSelect validationState={state} onSelect={(value) => () => setState(valid(value))} />
        <LegacyInput.DateTime
          placeholder="Date of Birth"
          validationState={birthday}
          onChange={setBirthday}
          onBlur={checkBirthday}
        />
        <LegacyInput.TextArea placeholder="Bio" validationState={bio} onChangeText={setBio} onBlur={checkBio} />
      </Specimen>
      <Specimen title="ExclamationMark" row>
        <ExclamationMark />
        <ExclamationMark size="small" color="orange" />
      </Specimen>
      <TooltipMessageModal />
    </>
  );
}
