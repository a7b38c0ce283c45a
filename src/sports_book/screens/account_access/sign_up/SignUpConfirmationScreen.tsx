import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import type { ScreenProps } from '@/common/navigation/routes';
import { followSignIn } from '@/screens/account_access/followSignIn';
import { resumeSignIn } from '@/screens/account_access/resumeSignIn';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { isUnanswered } from '@/server/api/unanswered';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { Button } from '@/ui/controls/Button';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { Screen } from '@/ui/screen/Screen';
import { TransparentRegularHeader } from '@/ui/screen/TransparentRegularHeader';

import { SignUpPromoInfo } from './SignUpPromoInfo';

/** The last step of a sign-up by e-mail: creates the account and signs the user in. */
export function SignUpConfirmationScreen({ route }: ScreenProps<'SignUpConfirmationScreen'>) {
  const { signUpFilledData } = route.params;
  const [bonusCode, setBonusCode, validateCode] = useValidatedInputState('', FormValidationUtils.validateCouponCode);
  // If only the sign-in failed, a retry must skip the sign-up, which would find its own username taken.
  const [isAccountCreated, setAccountCreated] = useState(false);
  // The reply to a sign-up was lost.
  const [mayExist, setMayExist] = useState(false);

  const submit = useOneAtATime(async () => {
    if (isAccountCreated) return resumeSignIn();
    const { isValid, value: bonus_code } = validateCode();
    if (!isValid) return;
    const login_token = `email:${signUpFilledData.email}`;
    const signUp = { ...signUpFilledData, login_token, bonus_code };
    const answer = await SportsBookSignInBIF.signupViaEmailWithAutoSignIn(signUp, mayExist);
    setAccountCreated(AppTokensManager.hasSavedCredentials);
    setMayExist(mayExist || isUnanswered(answer));
    return followSignIn(answer, PhoneVerificationMode.CONST_1_REQUIRED_AFTER_SIGN_UP);
  });

  return (
    <>
      <TransparentRegularHeader title="Sign Up With Email" />
      <Screen testID="SignUpConfirmationScreen" keyboardSafe applyBottomInset>
        <SignUpPromoInfo />
        <View style={styles.footer}>
          <Input.CouponCode value={bonusCode.value} onChangeText={setBonusCode} onSubmitEditing={submit} />
          <Button label="Let's Play!" onPress={submit} />
        </View>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ footer: { padding: 15, gap: 20 } });
