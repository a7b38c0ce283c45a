/*
 * Draws a coin bundle as a wide, low card: picture and coins on the left, an optional cash badge,
 * and the price on the right. CoinBundle takes the values from the bundle and hands them to small
 * components that only format and draw them. BundleCard supplies the frame and receives the press.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { BundleCard } from '@/screens/shop/bundles/BundleCard';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

import { BonusQuarnCash } from './BonusQuarnCash';

const ITEM_WIDTH = AppUtils.deviceWidth - 20;
/**
 * Half the screen width less 20, halved again: a width of 390 gives (195 - 20) / 2 = 87.5. The
 * picture's size and the glow's position follow from this height.
 */
const ITEM_HEIGHT = (AppUtils.deviceWidth / 2 - 20) / 2;

interface Props {
  readonly bundle: Data__SB_PlayThroughBundle;
  readonly onPress: () => void;
}

/**
 * The comparison with 0 yields false for a bundle without cash. Testing the bare amount would
 * leave the number 0 as a child, which React Native cannot draw outside a Text.
 */
export const CoinBundle = ({ bundle, onPress }: Props) => (
  <BundleCard
    bundle={bundle}
    width={ITEM_WIDTH}
    height={ITEM_HEIGHT}
    glowAt={{ left: 50, top: ITEM_HEIGHT / 2 }}
    contentStyle={styles.row}
    onPress={onPress}
  >
    <CoinBundleSkin skinId={bundle.level_1_skin} coinsAmount={bundle.amount_social_coins} />
    {bundle.amount_quarn_cash > 0 && <BonusQuarnCash amount={bundle.amount_quarn_cash} />}
    <CoinBundlePrice price={bundle.price_in_cents} />
  </BundleCard>
);

/**
 * Takes up the width that the badge and the price leave free, which keeps those two at the right
 * edge.
 */
const CoinBundleSkin = ({ skinId, coinsAmount }: { readonly skinId: number; readonly coinsAmount: number }) => (
  <View style={styles.skin}>
    <Image source={Constants.bundlePrimarySkinMap[skinId]} contentFit="contain" style={styles.picture} />
    <Text size={20} weight="bold" color="gold">
      {`${CoinsAmountFormatters.toGoldCoins(coinsAmount)}\nQuarn Coins`}
    </Text>
  </View>
);

/**
 * The gradient ends at 1.4 times the pill's height, below its lower edge, so the pill shows about
 * the first 71% of it and does not reach the last colour.
 */
const CoinBundlePrice = ({ price }: { readonly price: number }) => (
  <LinearGradient colors={AppTheme.buttonGradients.gold.colors} end={{ x: 0.5, y: 1.4 }} style={styles.price}>
    <Text weight="bold" color="purple">
      {CashAmountFormatters.toDollarAmount(price)}
    </Text>
  </LinearGradient>
);

/**
 * The price's radius of 15 is half its height, which gives round ends. The minimum width of 60
 * keeps short prices from making the pill narrower.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  skin: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  // The bag is about 60 wide; the rest of the picture is its glow.
  picture: { width: ITEM_HEIGHT - 6, height: ITEM_HEIGHT - 6, marginLeft: -4, marginTop: -4 },
  price: {
    minWidth: 60,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 15,
  },
});
