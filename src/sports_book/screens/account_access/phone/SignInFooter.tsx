import { StyleSheet, View } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AppProfileInfo } from '@/screens/account_access/shared/AppProfileInfo';
import { SocialButtons } from '@/screens/account_access/SocialButtons';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { Text } from '@/ui/text/Text';

/** The other sign-in methods. They are fully hidden once the keyboard is half open. */
export function SignInFooter() {
  const isEmailDisabled = useSelector(SportsBookSelectors.getIsEmailSignInDisabled);
  const { progress } = useReanimatedKeyboardAnimation();
  const fading = useAnimatedStyle(() => {
    const opacity = Math.max(0, 1 - 2 * progress.get());
    return { opacity, pointerEvents: opacity > 0 ? 'auto' : 'none' };
  });

  return (
    <Animated.View style={[styles.footer, fading]}>
      <AppProfileInfo />
      <View style={styles.or}>
        <View style={styles.line} />
        <Text color="secondaryParagraph">Or</Text>
        <View style={styles.line} />
      </View>
      <SocialButtons />
      {!isEmailDisabled && (
        <Button
          label="Continue with Email"
          type="secondary"
          onPress={() => RootNavigation.navigate('SignInWithEmailScreen')}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  footer: { marginTop: 10 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 20 },
  line: { flex: 1, height: 1, backgroundColor: AppTheme.colors.whiteOpacity(0.1) },
});
