import { useRef } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { FormPage } from '@/screens/account_access/FormPage';
import { SportsBookCommonBIF } from '@/server/api/SportsBookCommonBIF';
import { Button } from '@/ui/controls/Button';
import type { FormHandle } from '@/ui/form/FormScrollView';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Text } from '@/ui/text/Text';

import { EmailSentModal } from './EmailSentModal';

/** Requests the e-mail with the password-reset link. */
export function ForgotPasswordScreen() {
  const [email, setEmail, validate] = useValidatedInputState('', FormValidationUtils.validateEmail);
  const sentSheet = useRef<ModalHandle>(null);
  const form = useRef<FormHandle>(null);

  const resetForgottenPassword = useOneAtATime(async () => {
    Keyboard.dismiss();
    const { isValid, value } = validate();
    if (!isValid) return form.current?.showErrors();
    const { is_error } = await SportsBookCommonBIF.blockingResetForgottenPassword(value);
    if (!is_error) sentSheet.current?.show();
  });

  return (
    <>
      <RegularHeader title="Forgot Password" />
      <FormPage
        testID="ForgotPasswordScreen"
        form={form}
        buttons={<Button label="Submit" onPress={resetForgottenPassword} />}
      >
        <Input.Email
          autoFocus
          autoComplete="email"
          returnKeyType="go"
          validationState={email}
          onChangeText={setEmail}
          onSubmitEditing={resetForgottenPassword}
        />
        <Text color="secondaryParagraph" style={styles.hint}>
          Enter the e-mail address you used to register your account and we will send you instructions to reset your
          password.
        </Text>
      </FormPage>
      <EmailSentModal
        ref={sentSheet}
        title="Forgot Password Success"
        description="Instructions to reset your password have been sent to your email address."
      />
    </>
  );
}

const styles = StyleSheet.create({ hint: { lineHeight: 20 } });
