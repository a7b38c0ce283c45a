/*
 * Draws a strip with a small picture, a PROMO pill and a cash amount on a purple gradient that
 * fades out. The picture is looked up among the bonus skins first and among the primary bundle
 * skins second, so an id found in both maps gets the bonus picture.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { Text } from '@/ui/text/Text';

import { promoText } from './bundleTexts';

const { colors } = AppTheme;

interface Props {
  /** The skin of a bonus or of a bundle. */
  readonly skinId: number;
  /** In cents. */
  readonly amount: number;
  /**
   * False puts "Up to" before the amount.
   */
  readonly isStrictAmount: boolean;
  /**
   * Applied after the strip's own row style, so a caller's value wins where both set the same
   * property.
   */
  readonly style?: StyleProp<ViewStyle>;
}

/** The cash that comes with a bundle. */
export const PromoQuarnCash = ({ skinId, amount, isStrictAmount, style }: Props) => (
  <LinearGradient colors={[colors.purple, colors.purpleOpacity(0)]} style={[styles.row, style]}>
    <Image
      source={Constants.bundleBonusSkinMap[skinId] ?? Constants.bundlePrimarySkinMap[skinId]}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <View style={styles.pill}>
        <Text size={8} weight="bold" color="tertiary">
          PROMO
        </Text>
      </View>
      <Text size={12} weight="bold" color="tertiary" numberOfLines={1} adjustsFontSizeToFit>
        {promoText(amount, isStrictAmount)}
      </Text>
    </View>
  </LinearGradient>
);

/**
 * `flexShrink` lets the texts become narrower than their content, which gives the one-line amount
 * a width to shrink its font to.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingLeft: 10, paddingRight: 5 },
  picture: { width: 25, height: 25 },
  texts: { flexShrink: 1, gap: 2 },
  pill: {
    width: 35,
    height: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.tertiaryOpacity(0.1),
  },
});
