import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { ScreenProps } from '@/common/navigation/routes';
import { LocationCheckStatus } from '@/server/location/LocationCheckStatus';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

import { useLocationCheck } from './useLocationCheck';

const { purple } = AppTheme.colors;

interface Texts {
  readonly title: string;
  readonly description?: string;
  readonly button?: string;
}

const config: Readonly<Record<LocationCheckStatus, Texts>> = {
  [LocationCheckStatus.CONST_0_NOT_AVAILABLE_HERE]: { title: 'Quarn is not available in your location' },
  [LocationCheckStatus.CONST_1_PERMISSION_DENIED]: {
    title: 'Location Access is Restricted',
    description: 'Please allow us to access your location so we can check if the app is available in your location.',
    button: AppUtils.isPlatformAndroid ? 'Grant Location Permission' : 'Location Settings',
  },
  [LocationCheckStatus.CONST_2_TO_RUN_OR_PASSED]: {
    title: 'Location check',
    description: 'To use Quarn we need to check if the app is available in your location',
    button: 'Continue',
  },
  [LocationCheckStatus.CONST_3_PERMISSION_UNDECIDED]: {
    title: 'Location Access is Restricted',
    description:
      'Please enable location access so we can verify if the app is available in your region. If you have already granted permission, please restart the app to apply the settings.',
    button: 'Location Settings',
  },
};

/** Blocks start-up while the user's US state is unknown or restricted. */
export function VerifyLocationScreen({ route }: ScreenProps<'VerifyLocationScreen'>) {
  const { state, proceed } = useLocationCheck(route.params.locationState);
  const { title, description, button } = config[state.status];

  return (
    <>
      <Image source={require('@/assets/pictures/locationBackground.webp')} style={StyleSheet.absoluteFill} />
      {state.status === LocationCheckStatus.CONST_0_NOT_AVAILABLE_HERE ? (
        <Image source={require('@/assets/pictures/globeUnavailable.webp')} style={StyleSheet.absoluteFill} />
      ) : (
        <Image source={require('@/assets/pictures/globeActive.webp')} style={styles.globe} />
      )}
      <LinearGradient colors={[`${purple}00`, purple]} locations={[0.3, 1]} style={StyleSheet.absoluteFill} />
      <Screen testID="VerifyLocationScreen" backgroundColor="transparent" applyTopInset applyBottomInset>
        <Image source={require('@/assets/pictures/logo.webp')} alt="Quarn" contentFit="contain" style={styles.logo} />
        <View style={styles.footer}>
          <Text accessibilityRole="header" size={24} weight="bold" style={styles.title}>
            {title}
          </Text>
          {!!description && <Text style={styles.description}>{description}</Text>}
          {!!state.debugInfo && (
            <Text selectable color="secondaryParagraph">
              {state.debugInfo}
            </Text>
          )}
          {!!button && <Button label={button} containerStyle={styles.button} onPress={proceed} />}
        </View>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({
  globe: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 750 / 699 },
  logo: { alignSelf: 'center', width: 250, height: 100 },
  footer: { gap: 10, marginTop: 'auto', marginHorizontal: 15, marginBottom: 20 },
  title: { lineHeight: 30 },
  description: { lineHeight: 20 },
  button: { marginTop: 40 },
});
