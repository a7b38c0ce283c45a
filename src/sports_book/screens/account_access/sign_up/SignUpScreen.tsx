import { StyleSheet, View } from 'react-native';

import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { GoldLinkRow } from '@/screens/account_access/GoldLinkRow';
import { AppProfileInfo } from '@/screens/account_access/shared/AppProfileInfo';
import { SocialButtons } from '@/screens/account_access/SocialButtons';
import { enterApp } from '@/server/session/enterApp';
import { SignInResult } from '@/server/session/SignInResult';
import { Button } from '@/ui/controls/Button';
import { Screen } from '@/ui/screen/Screen';
import { TransparentRegularHeader } from '@/ui/screen/TransparentRegularHeader';

import { QuarnLogoDesc } from './QuarnLogoDesc';

/** Returns to the screen that opened the sign-up. The sign-in may already have removed this screen. */
function leave() {
  const open = RootNavigation.getRootState()?.routes.map(({ name }) => name) ?? [];
  if (open.includes('VerifyPhoneNumberScreen')) void enterApp(SignInResult.CONST_321_SIGNED_IN);
  else if (open.at(-1) === 'SignUpScreen') RootNavigation.goBack();
}

const signIn = () =>
  RootNavigation.navigate('VerifyPhoneNumberScreen', { mode: PhoneVerificationMode.CONST_2_SIGN_IN });

export const SignUpScreen = () => (
  <>
    <TransparentRegularHeader title="Sign Up" />
    <Screen testID="SignUpScreen" withHeaderGradient withAppInfo>
      <View style={styles.middle}>
        <QuarnLogoDesc />
      </View>
      <View style={styles.ways}>
        <AppProfileInfo />
        <SocialButtons onSocialAuthDone={leave} />
        <Button
          label="Continue with Email"
          type="secondary"
          onPress={() => RootNavigation.navigate('SignUpWithEmailScreen')}
        />
      </View>
      <View style={styles.link}>
        <GoldLinkRow question="Have an account ?" link="Sign In" onPress={signIn} />
      </View>
    </Screen>
  </>
);

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  ways: { marginHorizontal: 15 },
  link: { marginVertical: 25 },
});
