import { useEffect, useState } from 'react';

import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { useInputRef } from '@/ui/form/useInputRef';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';

import { Availability } from './Availability';

const validators = { username: FormValidationUtils.validateUsername, email: FormValidationUtils.validateEmail };

/** A field whose value must be unique. It is checked with the server while the user types. */
export function useUniqueField(field: keyof typeof validators, availability: Availability, initialText = '') {
  const [validationState, setText, validate] = useValidatedInputState(initialText, (text) =>
    validators[field](text, availability.isFree(field, text)),
  );
  function onChangeText(text: string) {
    setText(text);
    availability.askSoon(field, text, validate);
  }
  return { validate, input: { validationState, onChangeText, onBlur: validate } };
}

/** The fields shared by both sign-up flows. Spread each `input` onto its field. */
export function useSignUpFields(proposedUsername?: string) {
  const [availability] = useState(() => new Availability());
  useEffect(() => () => availability.askSoon.cancel(), [availability]);
  const [referrer_hash] = useState(() => PersistentStorage.getLastReferrerHash() || undefined);

  const username = useUniqueField('username', availability, proposedUsername);
  const [birthday, setBirthday, validateBirthday] = useValidatedInputState('', FormValidationUtils.validateDateOfBirth);
  const [terms, setTerms, validateTerms] = useValidatedInputState(false, FormValidationUtils.validateTermsAccepted);
  const birthdayRef = useInputRef();

  return {
    availability,
    referrer_hash,
    usernameInput: {
      ...username.input,
      label: 'Username',
      maxLength: 32,
      autoCapitalize: 'none',
      autoCorrect: false,
      nextInputRef: birthdayRef,
    },
    birthdayInput: { ref: birthdayRef, validationState: birthday, onChangeText: setBirthday, onBlur: validateBirthday },
    termsInput: { validationState: terms, onChange: setTerms },
    /** Shows the errors of all three fields, and returns the verdicts. Only the username, the first one, is sent. */
    validate: () => [username.validate(), validateBirthday(), validateTerms()] as const,
  } as const;
}
