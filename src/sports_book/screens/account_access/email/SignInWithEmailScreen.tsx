import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { followSignIn } from '@/screens/account_access/followSignIn';
import { FormPage } from '@/screens/account_access/FormPage';
import { GoldLink } from '@/screens/account_access/GoldLink';
import { GoldLinkRow } from '@/screens/account_access/GoldLinkRow';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { Button } from '@/ui/controls/Button';
import type { FormHandle } from '@/ui/form/FormScrollView';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useInputRef } from '@/ui/form/useInputRef';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { TransparentRegularHeader } from '@/ui/screen/TransparentRegularHeader';

export function SignInWithEmailScreen() {
  const [email, setEmail, validateEmail] = useValidatedInputState('', FormValidationUtils.validateEmail);
  const [password, setPassword, validatePassword] = useValidatedInputState('', FormValidationUtils.validateOldPassword);
  const passwordRef = useInputRef();
  const form = useRef<FormHandle>(null);

  const handleAuthenticate = useOneAtATime(async () => {
    const [address, secret] = [validateEmail(), validatePassword()];
    if (!address.isValid || !secret.isValid) return form.current?.showErrors();
    const login = { login_token: `email:${address.value}`, password: secret.value.trim() };
    await followSignIn(await SportsBookSignInBIF.signInWithQuarnAccount(login));
  });

  return (
    <>
      <TransparentRegularHeader title="Sign In With Email" />
      <FormPage
        testID="SignInWithEmailScreen"
        form={form}
        withHeaderGradient
        buttons={<Button label="Sign In" onPress={handleAuthenticate} />}
      >
        <Input.Email
          autoComplete="email"
          validationState={email}
          nextInputRef={passwordRef}
          onChangeText={setEmail}
          onBlur={validateEmail}
        />
        <Input.Password
          ref={passwordRef}
          label="Password"
          autoComplete="current-password"
          returnKeyType="go"
          validationState={password}
          onChangeText={setPassword}
          onBlur={validatePassword}
          onSubmitEditing={handleAuthenticate}
        />
        <View style={styles.forgot}>
          <GoldLink text="Forgot Password?" onPress={() => RootNavigation.navigate('ForgotPasswordScreen')} />
        </View>
        <GoldLinkRow
          question="Don’t have an account?"
          link="Sign Up Now"
          onPress={() => RootNavigation.navigate('SignUpScreen')}
        />
      </FormPage>
    </>
  );
}

const styles = StyleSheet.create({ forgot: { alignSelf: 'flex-end', marginTop: 5, marginBottom: 20 } });
