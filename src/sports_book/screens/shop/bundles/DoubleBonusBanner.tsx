/*
 * Draws a promotional strip with a title and description beside a picture, over a violet glow. The
 * texts come from the caller, while the picture's address comes from the onboarding promotion in
 * the store, with `isCashMode` choosing between its two addresses.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { GlowSpot } from '@/ui/layout/GlowSpot';
import { GradientDivider } from '@/ui/layout/GradientDivider';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly title: string;
  readonly description: string;
  readonly isCashMode: boolean;
}

export function DoubleBonusBanner({ title, description, isCashMode }: Props) {
  const { glow_for_shop_url, coins_url } = useSelector(CoreSelectors.Miscellaneous.onboardingPromotion);
  // An empty or missing address drops the picture. The `!!` in the markup turns an empty string
  // into false, so that no bare string becomes a child of the View.
  const uri = isCashMode ? glow_for_shop_url : coins_url;

  return (
    <View testID="DoubleBonusBanner" style={styles.banner}>
      <GlowSpot width={360} height={220} color={AppTheme.colors.violet} opacity={0.7} style={styles.glow} />
      <GradientDivider width={AppUtils.deviceWidth} offset={0} />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text size={16} weight="bold">
            {title}
          </Text>
          <Text size={12} color="secondaryParagraph">
            {description}
          </Text>
        </View>
        {!!uri && <Image source={{ uri }} contentFit="contain" style={styles.picture} />}
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the 220-high glow to the banner, which is much lower. The 65-high
 * picture fits into the 70 minimum of the row.
 */
const styles = StyleSheet.create({
  banner: { overflow: 'hidden' },
  glow: { top: -150, left: 20 },
  row: { minHeight: 70, flexDirection: 'row', alignItems: 'center', marginHorizontal: 10, paddingHorizontal: 5 },
  texts: { flex: 1, gap: 4 },
  picture: { width: 65, height: 65 },
});
