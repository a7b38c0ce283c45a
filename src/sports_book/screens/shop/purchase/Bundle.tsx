import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { BundleOfferSkin } from '@/common/codes/ServerEnumerations';
import { Constants } from '@/common/config/Constants';
import { cashText, coinsText } from '@/screens/shop/bundles/bundleTexts';
import { CoinsAmount } from '@/screens/shop/bundles/CoinsAmount';
import { PromoQuarnCash } from '@/screens/shop/bundles/PromoQuarnCash';
import { AppUtils } from '@/store/AppUtils';
import { DEFAULT_HEADER_BUTTON_SIZE, HeaderButton } from '@/ui/screen/HeaderButton';
import { Text } from '@/ui/text/Text';

import { Emphasis } from './Emphasis';
import { PurchaseOptions } from './PurchaseOptions';
import { PurchasePrice } from './PurchasePrice';
import type { PurchasePageProps } from './usePurchaseChoice';

const { colors } = AppTheme;

/** The last page of a cash bundle's sheet: what is bought, and how it is paid. */
export function Bundle({ bundle, choice }: PurchasePageProps) {
  const { selectedBundleBonus: bonus, isBonusSelectAvailable } = choice;
  return (
    <>
      <View style={[styles.header, isBonusSelectAvailable && styles.balanced]}>
        {isBonusSelectAvailable && (
          <HeaderButton iconName="chevron-left" variant="semi-transparent" onPress={choice.onBackPress} />
        )}
        <Text
          accessibilityRole="header"
          size={24}
          weight="bold"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
          Quarn Coins Purchase
        </Text>
      </View>
      <Text size={16} style={styles.description}>
        You are purchasing <Emphasis color="gold">{coinsText(bundle.amount_social_coins)}</Emphasis>
        {bonus && (
          <>
            {' and receiving '}
            <Emphasis color="tertiary">{cashText(bonus.amount_quarn_cash)}</Emphasis>
            {' with '}
            <Emphasis color="tertiary">
              {AppUtils.getPodMultiplier(bonus.multiplier_in_percents)}x play-through
            </Emphasis>
            {' as a promotion'}
          </>
        )}
        .
      </Text>
      <Artwork bundle={bundle} choice={choice} />
      <PurchaseOptions choice={choice} />
      <View style={styles.price}>
        <PurchasePrice bundle={bundle} choice={choice} />
      </View>
    </>
  );
}

function Artwork({ bundle, choice: { selectedBundleBonus: bonus } }: PurchasePageProps) {
  const skinId = bundle.level_1_skin || BundleOfferSkin.CONST_901_SKIN_QUARN_CASH_PRICE_LEVEL_1;
  return (
    <View style={styles.artwork}>
      <View style={styles.scene}>
        <Image
          source={require('@/assets/pictures/shop/bundleBackdrop.webp')}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
        <Image source={Constants.bundleSecondarySkinMap[skinId]} contentFit="contain" style={StyleSheet.absoluteFill} />
        <LinearGradient colors={[colors.purpleOpacity(0), colors.purple]} style={styles.fade} />
      </View>
      <View style={styles.amounts}>
        <CoinsAmount coinsAmount={bundle.amount_social_coins} titleSize={24} subtitleSize={14} />
        {bonus && (
          <PromoQuarnCash
            skinId={bonus.level_2_skin}
            amount={bonus.amount_quarn_cash}
            isStrictAmount
            style={styles.promo}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: DEFAULT_HEADER_BUTTON_SIZE, flexDirection: 'row', alignItems: 'center' },
  balanced: { marginRight: DEFAULT_HEADER_BUTTON_SIZE },
  title: { flex: 1, marginHorizontal: 5, textAlign: 'center' },
  description: { marginTop: 12, lineHeight: 23 },
  // Takes the height that the rest of the page leaves, so that the options fit on a short screen.
  artwork: { flexGrow: 1, minHeight: 130, maxHeight: 248, marginBottom: 12, marginHorizontal: -15 },
  scene: { flexGrow: 1, marginBottom: -12 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '25%' },
  amounts: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingRight: 10 },
  promo: {
    flexShrink: 1,
    height: 46,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: colors.tertiary,
    borderRadius: 10,
  },
  price: { marginTop: 'auto', paddingTop: 5 },
});
