/*
 * Chooses between two ribbons, a multiplier and a label, and draws either on a shared corner with
 * a slanted band.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Text } from '@/ui/text/Text';

/** The ribbon across a card's upper left corner, if the bundle has one. */
export function BundleRibbon({ bundle }: { readonly bundle: Data__SB_PlayThroughBundle }) {
  // Checked first, so a doubled bundle that also has a label shows just the multiplier.
  if (AppUtils.isBundlePriceDoubled(bundle)) return <BundleMultiplier />;
  return bundle.v_bonus_banner ? <VisualBanner label={bundle.v_bonus_banner} /> : null;
}

/**
 * A label of "25%" appears as "25%" above "MORE".
 */
const VisualBanner = ({ label }: { readonly label: string }) => (
  <Ribbon picture={require('@/assets/pictures/shop/promoRibbon.webp')}>
    <Text font="headline" weight="bold" style={styles.label}>
      {`${label}\nMORE`}
    </Text>
  </Ribbon>
);

/**
 * The number comes from the onboarding promotion in the store and not from the bundle. As a
 * component of its own, it reads the store only when this ribbon is shown.
 */
function BundleMultiplier() {
  const { multiplier } = useSelector(CoreSelectors.Miscellaneous.onboardingPromotion);
  return (
    <Ribbon picture={require('@/assets/pictures/shop/bundleMultiplierRibbon.webp')}>
      <Text font="headline" weight="bold" size={30}>
        {multiplier}
      </Text>
    </Ribbon>
  );
}

/**
 * The picture is a number because React Native's require returns a numeric ID for an image.
 */
const Ribbon = ({ picture, children }: { readonly picture: number; readonly children: ReactNode }) => (
  <View style={styles.corner}>
    <Image source={picture} style={StyleSheet.absoluteFill} />
    <View style={styles.band}>{children}</View>
  </View>
);

/**
 * The band's centre lies at 23 both ways, from -17 + 80 / 2 and 3 + 40 / 2, and the rotation turns
 * around that point. A change of its size needs new offsets.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', top: -1, left: -1, width: 70, height: 70 },
  // Its centre is that of the picture's band.
  band: {
    position: 'absolute',
    top: 3,
    left: -17,
    width: 80,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '-45deg' }],
  },
  label: { lineHeight: 14, textAlign: 'center' },
});
