import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { PhoneVerificationMode as Mode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ScreenProps } from '@/common/navigation/routes';
import { focusWhenEditable } from '@/screens/account_access/focusWhenEditable';
import { GoldLinkRow } from '@/screens/account_access/GoldLinkRow';
import { KeyboardBar } from '@/screens/account_access/KeyboardBar';
import { ResendCountdown } from '@/screens/account_access/ResendCountdown';
import { openAboveHome } from '@/server/session/enterApp';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { Button } from '@/ui/controls/Button';
import { Input } from '@/ui/form/Input';
import { useInputRef } from '@/ui/form/useInputRef';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { RegularHeaderNoBack } from '@/ui/screen/RegularHeaderNoBack';
import { Screen } from '@/ui/screen/Screen';
import { TransparentRegularHeader } from '@/ui/screen/TransparentRegularHeader';
import { Text } from '@/ui/text/Text';

import { requestCode } from './phoneRequests';
import { SignInFooter } from './SignInFooter';
import { usePhoneNumberValidation } from './usePhoneNumberValidation';
import { useResendCodeCountdown } from './useResendCodeCountdown';
import { useStoredPhone } from './useStoredPhone';

const claim = { title: 'Verify Your Number', hint: 'Enter your phone number to receive verification code.' };

const looks = {
  [Mode.CONST_0_VERIFY_SIGNED_IN_USER]: { ...claim, Header: RegularHeader },
  [Mode.CONST_1_REQUIRED_AFTER_SIGN_UP]: { ...claim, Header: RegularHeaderNoBack },
  [Mode.CONST_2_SIGN_IN]: { title: 'Sign In With Phone Number', hint: '', Header: TransparentRegularHeader },
  [Mode.CONST_2_5_SECOND_FACTOR]: {
    title: 'Enter Your Phone Number',
    hint: 'Enter your phone number to receive sign in code.',
    Header: RegularHeader,
  },
  [Mode.CONST_3_REQUIRED_AFTER_SIGN_IN]: { ...claim, Header: RegularHeaderNoBack },
};

/** Asks for a phone number, to sign in with or to claim for the account, and requests an SMS code for it. */
export function VerifyPhoneNumberScreen({ route }: ScreenProps<'VerifyPhoneNumberScreen'>) {
  const { mode } = route.params;
  const { Header, title, hint } = looks[mode];
  const isSignInPage = mode === Mode.CONST_2_SIGN_IN;
  const isGate = mode === Mode.CONST_1_REQUIRED_AFTER_SIGN_UP || mode === Mode.CONST_3_REQUIRED_AFTER_SIGN_IN;

  const { verifiedNumber } = useStoredPhone(mode);
  const [editable, setEditable] = useState(!verifiedNumber);
  const { rawPhoneNumber, formattedPhoneNumber, setText, getNewestNumber } = usePhoneNumberValidation(verifiedNumber);
  const input = useInputRef();

  const countdown = useResendCodeCountdown(mode);
  const mustWait = countdown.isRunning && mode !== Mode.CONST_3_REQUIRED_AFTER_SIGN_IN;

  function changeNumber() {
    setText('');
    setEditable(true);
    focusWhenEditable(input);
  }

  const submit = useOneAtATime(async () => {
    const phoneNumber = getNewestNumber();
    if (!phoneNumber || mustWait) return;
    if (!editable) return changeNumber();
    const sent = await requestCode(phoneNumber, mode);
    if (!sent) return;
    const params = { phoneNumber, mode, ...sent };
    // A signed-in user returns to the settings, so the screens below this one must stay on the stack.
    if (sent.secondsToResend && mode !== Mode.CONST_0_VERIFY_SIGNED_IN_USER) {
      openAboveHome({ name: 'VerifyPhoneNumberConfirmScreen', params });
    } else RootNavigation.replace('VerifyPhoneNumberConfirmScreen', params);
  });

  return (
    <>
      <Header title={title} />
      <Screen testID="VerifyPhoneNumberScreen" withHeaderGradient={isSignInPage} withAppInfo={isSignInPage}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          alwaysBounceVertical={false}
          contentContainerStyle={styles.content}
        >
          {!!hint && (
            <Text aria-hidden={!editable} style={!editable && styles.unseen}>
              {hint}
            </Text>
          )}
          <Input.PhoneNumber
            ref={input}
            label="Phone Number"
            // The mask alone would mistake a country prefix for the area code.
            mask={undefined}
            autoComplete="tel"
            autoFocus={editable && !isSignInPage}
            editable={editable}
            value={rawPhoneNumber}
            onChangeText={setText}
            onSubmitEditing={submit}
          />
          {!editable && <Text color="secondaryParagraph">Phone Number Verified</Text>}
          {isSignInPage && (
            <>
              <GoldLinkRow
                question="Don’t have an account?"
                link="Sign Up Now"
                onPress={() => RootNavigation.navigate('SignUpScreen')}
              />
              <SignInFooter />
            </>
          )}
        </ScrollView>
        <KeyboardBar isAboveAppInfo={isSignInPage}>
          {mustWait && <ResendCountdown timeLeft={countdown.timeLeft} />}
          {isGate && <Button label="Log Out" type="secondary" onPress={SportsBookSignInBIF.logout} />}
          <Button
            label={editable ? 'Send Code' : 'Change Phone Number'}
            disabled={!formattedPhoneNumber || mustWait}
            onPress={submit}
          />
        </KeyboardBar>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  content: { padding: 15, gap: 20 },
  unseen: { opacity: 0 },
});
