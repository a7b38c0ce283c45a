import { Image, type ImageSource } from 'expo-image';
import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { SignInResult } from '@/server/session/SignInResult';
import { SportsBookSocialSignInBIF } from '@/server/session/SportsBookSocialSignInBIF';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

import { followSignIn, type SignInAnswer } from './followSignIn';

interface Props {
  /** Called after a successful sign-in, instead of returning to the home tabs. */
  readonly onSocialAuthDone?: () => void;
}

export function SocialButtons({ onSocialAuthDone }: Props) {
  const processSocialLoginResult = (answer: SignInAnswer) =>
    onSocialAuthDone && answer.resultCode === SignInResult.CONST_321_SIGNED_IN
      ? onSocialAuthDone()
      : followSignIn(answer);
  const withApple = useOneAtATime(() => SportsBookSocialSignInBIF.signInWithApple().then(processSocialLoginResult));
  const withGoogle = useOneAtATime(() => SportsBookSocialSignInBIF.signInWithGoogle().then(processSocialLoginResult));

  return (
    <>
      {AppUtils.isPlatformIos && (
        <ProviderButton name="Apple" logo={require('@/assets/pictures/appleLogo.webp')} onPress={withApple} />
      )}
      <ProviderButton name="Google" logo={require('@/assets/pictures/googleLogo.webp')} onPress={withGoogle} />
    </>
  );
}

interface ProviderButtonProps {
  readonly name: string;
  readonly logo: ImageSource;
  readonly onPress: () => void;
}

const ProviderButton = ({ name, logo, onPress }: ProviderButtonProps) => (
  <Button
    label={`Continue with ${name}`}
    color="custom"
    containerStyle={styles.button}
    labelStyle={styles.label}
    onPress={onPress}
  >
    <Image source={logo} contentFit="contain" style={styles.logo} />
  </Button>
);

const styles = StyleSheet.create({
  button: { marginBottom: 10, backgroundColor: AppTheme.colors.white },
  label: { color: AppTheme.colors.purple },
  logo: { position: 'absolute', left: 10, width: 18, height: 18 },
});
