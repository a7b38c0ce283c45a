import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { BundleOfferSkin } from '@/common/codes/ServerEnumerations';
import { Constants } from '@/common/config/Constants';
import { coinsText } from '@/screens/shop/bundles/bundleTexts';
import { SheetGlow } from '@/screens/shop/bundles/SheetGlow';
import { AppUtils } from '@/store/AppUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { InfoBox } from '@/ui/status/InfoBox';
import { Text } from '@/ui/text/Text';

import { Emphasis } from './Emphasis';
import { PurchaseOptions } from './PurchaseOptions';
import { PurchasePrice } from './PurchasePrice';
import type { PurchasePageProps } from './usePurchaseChoice';

/** The purchase sheet's body for every bundle that is not sold with cash. */
export function QuarnCoinBundle({ bundle, choice }: PurchasePageProps) {
  const disclaimer = useSelector(SportsBookSelectors.getCoinsPurchaseDisclaimer);
  const skinId = bundle.level_1_skin || BundleOfferSkin.CONST_801_SKIN_SOCIAL_COINS_PRICE_LEVEL_1;

  return (
    <>
      <SheetGlow currency="coins" />
      <View style={styles.body}>
        <Text accessibilityRole="header" size={18} weight="bold" style={styles.title}>
          Quarn Coins Purchase
        </Text>
        <Text size={16} style={styles.subtitle}>
          You will receive <Emphasis color="gold">{coinsText(bundle.amount_social_coins)}</Emphasis>
          {` for your ${CashAmountFormatters.toDollarAmount(bundle.price_in_cents)} purchase`}
        </Text>
        <Image source={Constants.bundlePrimarySkinMap[skinId]} contentFit="contain" style={styles.picture} />
        {!!disclaimer && bundle.amount_quarn_cash <= 0 && <InfoBox description={disclaimer} labelWeight="bold" />}
        <View style={styles.options}>
          <PurchaseOptions choice={choice} />
        </View>
        <PurchasePrice bundle={bundle} choice={choice} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingHorizontal: 15 },
  title: { textAlign: 'center' },
  subtitle: { marginTop: 10, lineHeight: 23, textAlign: 'center' },
  picture: { width: '100%', height: 150 },
  // A short screen has no room for the gap: it would push the price out of view.
  options: { marginTop: 15, marginBottom: AppUtils.deviceHeight < 700 ? 10 : 60 },
});
