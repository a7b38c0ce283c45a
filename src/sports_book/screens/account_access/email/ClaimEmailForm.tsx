import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { TimeUtils } from '@/common/time/TimeUtils';
import { focusWhenEditable } from '@/screens/account_access/focusWhenEditable';
import { FormPage } from '@/screens/account_access/FormPage';
import { ResendCountdown } from '@/screens/account_access/ResendCountdown';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useInputRef } from '@/ui/form/useInputRef';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { untouched } from '@/ui/form/ValidationState';
import { useCountdownTimer } from '@/ui/hooks/useCountdownTimer';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Text } from '@/ui/text/Text';

import { EmailSentModal } from './EmailSentModal';

const RESEND = 'Resend Verification Email';

function stepOf(emailState: number, isChanging: boolean) {
  if (isChanging) return 'entering';
  if (ProfileVerificationUtils.checkIsProfileAttributeVerified(emailState)) return 'verified';
  return ProfileVerificationUtils.checkIsProfileAttributeClaimed(emailState) ? 'claimed' : 'entering';
}

/** Shows the account's e-mail address and its state. Claiming an address makes the server mail a link to it. */
export function ClaimEmailForm() {
  const storedEmail = useSelector(CoreSelectors.Attributes.emailValue);
  const nextClaimStamp = useSelector(CoreSelectors.Attributes.emailMinClaimStamp);
  const [isChanging, setChanging] = useState(false);
  const step = stepOf(useSelector(CoreSelectors.Attributes.emailState), isChanging);

  const [email, setText, validate, setEmail] = useValidatedInputState(storedEmail, FormValidationUtils.validateEmail);
  useEffect(() => setEmail(untouched(storedEmail)), [setEmail, storedEmail]);

  const [timeLeft, startCountdown, , isWaiting] = useCountdownTimer('mm:ss');
  useEffect(() => startCountdown(TimeUtils.fromSecondsToMills(nextClaimStamp)), [startCountdown, nextClaimStamp]);

  const input = useInputRef();
  const sentSheet = useRef<ModalHandle>(null);

  function beginChange() {
    setChanging(true);
    focusWhenEditable(input);
  }

  function changeEmail() {
    setEmail(untouched(''));
    beginChange();
  }

  const claim = useOneAtATime(async () => {
    const { isValid, value } = validate();
    if (!isValid) return;
    const { is_error } = await SportsBookBIF.blocking_claim_primary_email_address({ email_address: value });
    if (is_error) return;
    sentSheet.current?.show();
    setChanging(false);
  });

  function submit() {
    if (isWaiting && !isChanging) return;
    // If the claim is refused, the user can correct the address.
    beginChange();
    claim();
  }

  const buttons = {
    entering: (
      <>
        {!!email.value && <Button label="Change Email" type="secondary" onPress={changeEmail} />}
        <Button label="Submit" onPress={submit} />
      </>
    ),
    claimed: (
      <>
        {isWaiting ? (
          <ResendCountdown label={RESEND} timeLeft={timeLeft} />
        ) : (
          <>
            <Button label="Change Email" type="secondary" onPress={changeEmail} />
            <Button label={RESEND} type="secondary" onPress={claim} />
          </>
        )}
        <Button label="Refresh" onPress={() => PrivateCoreApi.safeBlockingRefreshUserProfile()} />
      </>
    ),
    verified: <Button label="Change Email" onPress={changeEmail} />,
  };

  return (
    <>
      <RegularHeader title="Verify or Change Email" />
      <FormPage testID="VerifyChangeEmailScreen" buttons={buttons[step]}>
        <Text aria-hidden={step !== 'entering'} style={step !== 'entering' && styles.unseen}>
          Enter your email address to receive a verification email
        </Text>
        <Input.Email
          ref={input}
          autoComplete="email"
          returnKeyType="go"
          editable={isChanging || !storedEmail}
          validationState={email}
          onChangeText={setText}
          onSubmitEditing={submit}
        />
        {step === 'claimed' && (
          <>
            <Text>A verification email was sent to the email address above</Text>
            <Text color="secondaryParagraph">Your primary email is unverified</Text>
          </>
        )}
        {step === 'verified' && <Text color="secondaryParagraph">Your primary email is verified</Text>}
      </FormPage>
      <EmailSentModal
        ref={sentSheet}
        title="Verify Primary Email"
        description="We have sent a verification link to your email address. If the email doesn't arrive soon, check your spam folder or try again."
      />
    </>
  );
}

const styles = StyleSheet.create({ unseen: { opacity: 0 } });
