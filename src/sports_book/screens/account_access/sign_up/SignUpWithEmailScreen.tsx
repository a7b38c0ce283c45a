import { useRef } from 'react';

import { useNewestRequest } from '@/common/async/useNewestRequest';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { FormPage } from '@/screens/account_access/FormPage';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { Button } from '@/ui/controls/Button';
import type { FormHandle } from '@/ui/form/FormScrollView';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useInputRef } from '@/ui/form/useInputRef';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { areAllValid } from '@/ui/form/ValidationState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { TransparentRegularHeader } from '@/ui/screen/TransparentRegularHeader';

import { TermsCheckBox } from './TermsCheckBox';
import { useSignUpFields, useUniqueField } from './useSignUpFields';

/** Collects what a new account needs; the next screen creates it. */
export function SignUpWithEmailScreen() {
  const fields = useSignUpFields();
  const email = useUniqueField('email', fields.availability);
  const [password, setPassword, validatePassword] = useValidatedInputState('', FormValidationUtils.validateNewPassword);
  const emailRef = useInputRef();
  const passwordRef = useInputRef();
  const newest = useNewestRequest();
  const form = useRef<FormHandle>(null);

  /** Shows all validation errors. Returns the data if there are none. */
  function validate() {
    const verdicts = [...fields.validate(), email.validate(), validatePassword()] as const;
    if (!areAllValid(verdicts)) {
      form.current?.showErrors();
      return null;
    }
    const [username, , , address, secret] = verdicts;
    return {
      username: username.value,
      email: address.value,
      password: secret.value,
      referrer_hash: fields.referrer_hash,
    };
  }

  const createAccount = useOneAtATime(async () => {
    const signUpFilledData = validate();
    if (!signUpFilledData) return;
    // The screen is not blocked during this check, so the user may have left by the time it finishes.
    const isWanted = newest.begin();
    const answer = await fields.availability.ask(
      { username: signUpFilledData.username, email: signUpFilledData.email },
      false,
    );
    if (!isWanted()) return;
    if (!answer.is_error) RootNavigation.navigate('SignUpConfirmationScreen', { signUpFilledData });
    else if (answer.isKnown) validate();
    else AppUIShowModalDialogAction.dispatchShowErrorDialogForException(answer.exception, 'validate_registration_data');
  });

  return (
    <>
      <TransparentRegularHeader title="Sign Up With Email" />
      <FormPage
        testID="SignUpWithEmailScreen"
        form={form}
        buttons={<Button label="Create Account" onPress={createAccount} />}
      >
        <Input.RegularText {...fields.usernameInput} />
        <Input.DateOfBirth {...fields.birthdayInput} nextInputRef={emailRef} />
        <Input.Email {...email.input} ref={emailRef} nextInputRef={passwordRef} />
        <Input.Password
          ref={passwordRef}
          label="Password"
          isHintIconShown
          validationState={password}
          onChangeText={setPassword}
          onBlur={validatePassword}
        />
        <TermsCheckBox {...fields.termsInput} />
      </FormPage>
    </>
  );
}
