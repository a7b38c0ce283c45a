import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { NON_AUTHED_PLAQUE_HEIGHT } from '@/ui/screen/useNonAuthedPlaqueHeight';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;

const signUp = () => RootNavigation.navigate('SignUpScreen');
const signIn = () =>
  RootNavigation.navigate('VerifyPhoneNumberScreen', { mode: PhoneVerificationMode.CONST_2_SIGN_IN });

/** Invites a visitor to sign up. It covers the bottom of every tab; its image and title come from the server. */
export function NonAuthedPlaque({ bottom }: { readonly bottom: number }) {
  const promotion = useSelector(CoreSelectors.Miscellaneous.onboardingPromotion);
  const color = useCurrencyColors().accent;
  const uri = promotion.sticky_bottom_sheet_banner_image_url;

  return (
    <View testID="NonAuthedPlaque" style={[styles.plaque, { bottom }]}>
      <LinearGradient pointerEvents="none" colors={[colors.blackOpacity(0), colors.black]} style={styles.shade} />
      <View style={styles.content}>
        {!!uri && <Image source={{ uri }} transition={200} style={StyleSheet.absoluteFill} />}
        <Text size={16} weight="bold">
          {promotion.sticky_bottom_sheet_banner_title}
        </Text>
        <View style={styles.buttons}>
          <Button label="Sign Up" size="small" preset="flex" color={color} onPress={signUp} />
          <Button label="Sign In" size="small" preset="flex" color={color} type="secondary" onPress={signIn} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plaque: { position: 'absolute', left: 0, right: 0 },
  shade: { position: 'absolute', left: 0, right: 0, bottom: NON_AUTHED_PLAQUE_HEIGHT - 10, height: 25 },
  content: {
    height: NON_AUTHED_PLAQUE_HEIGHT,
    justifyContent: 'center',
    gap: 15,
    paddingHorizontal: 15,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: colors.purple,
    overflow: 'hidden',
  },
  buttons: { flexDirection: 'row', gap: 10 },
});
