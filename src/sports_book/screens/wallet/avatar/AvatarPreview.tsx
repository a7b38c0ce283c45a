import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { AvatarBackgroundGradient } from '@/model/social/users';
import { AvatarImage } from '@/screens/social/shared/players/AvatarImage';
import { AppUtils } from '@/store/AppUtils';
import { ModalTopGradient } from '@/ui/modals/ModalTopGradient';
import { LoadingSpinner } from '@/ui/status/LoadingSpinner';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;

const AVATAR_HEIGHT = 340;

interface Props {
  readonly uri: string;
  /** Without one, the avatar stands on the sheet's own colour. */
  readonly gradient: AvatarBackgroundGradient | undefined;
}

/** The top of the customization sheet: the avatar as the vendor renders it, under the sheet's title. */
export const AvatarPreview = ({ uri, gradient }: Props) => (
  <View testID="AvatarPreview" style={styles.block}>
    {gradient && (
      <ModalTopGradient
        gradientHeight={AVATAR_HEIGHT}
        gradientColors={gradient.modalColors}
        borderGradientColors={[colors.whiteOpacity(0), colors.whiteOpacity(0.4)]}
      />
    )}
    <AvatarImage size={AVATAR_HEIGHT} rpmAvatarUri={uri} customLoading={<Generating />} style={styles.avatar} />
    {gradient && <Image source={{ uri: AppUtils.toValidBase64Image(gradient.sparkles) }} style={styles.sparkles} />}
    <LinearGradient
      colors={[colors.purpleOpacity(0), colors.purpleOpacity(0.85), colors.purple]}
      locations={[0, 0.6, 1]}
      style={styles.fade}
    />
    <Text accessibilityRole="header" size={18} weight="bold">
      Customize Your Avatar
    </Text>
    <Text size={12}>Personalize your avatar to reflect your unique style.</Text>
  </View>
);

const Generating = () => (
  <View style={[StyleSheet.absoluteFill, styles.generating]}>
    <LoadingSpinner size="medium" />
    <Text>We are generating new avatar</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { minHeight: AVATAR_HEIGHT, alignItems: 'center', justifyContent: 'flex-end', gap: 5 },
  avatar: { position: 'absolute', top: 0, width: '100%', borderRadius: 15 },
  sparkles: { position: 'absolute', top: 0, width: '100%', height: 200 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '40%' },
  generating: { alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: colors.purple },
});
