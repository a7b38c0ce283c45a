/*
 * Draws one card of the cash grid: the bundle's picture, its coins, its price and, when there is
 * one, a strip with the cash bonus. The bonus is worked out once from the second-level entries and
 * then used both for the strip and for the promotion text given to BundleCard. The card's size
 * derives from the screen width and `GRID_GAP`, which the grid in VerifiedState uses as well.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { BundleCard } from '@/screens/shop/bundles/BundleCard';
import { promoText } from '@/screens/shop/bundles/bundleTexts';
import { CoinsAmount } from '@/screens/shop/bundles/CoinsAmount';
import { PromoQuarnCash } from '@/screens/shop/bundles/PromoQuarnCash';
import { AppUtils } from '@/store/AppUtils';
import { Button } from '@/ui/controls/Button';

/** Between the two cards of a row, and on both sides of the grid. */
export const GRID_GAP = 10;

/**
 * Takes off the two sides and the middle gap, then halves the rest. A width of 375 gives (375 -
 * 30) / 2 = 172.5, rounded down to 172, so two cards and three gaps take 374. Rounding up would
 * need 376 and wrap the second card.
 */
const ITEM_SIZE = Math.floor((AppUtils.deviceWidth - 3 * GRID_GAP) / 2);
const ITEM_HEIGHT = 225;
const SHADE = AppTheme.colors.purpleOpacity(0.7);

interface Props {
  readonly playThroughBundle: Data__SB_PlayThroughBundle;
  readonly onPress: () => void;
}

/** The card of a cash bundle, with its largest bonus. */
export function VerifiedBundle({ playThroughBundle: bundle, onPress }: Props) {
  const skinId = bundle.level_1_skin;
  // The largest cash amount in cents: entries of 500 and 1000 give 1000. The leading 0 covers a
  // missing or empty list, for which `Math.max` would otherwise return -Infinity.
  const bonus = Math.max(0, ...(bundle.level_2_data ?? []).map((level) => level.amount_quarn_cash));
  // Where a bonus can be selected, the largest one is just an upper limit, so the text starts with
  // "Up to".
  const isStrictAmount = !AppUtils.isBundleBonusSelectAvailable(bundle);
  const promotion = bonus > 0 ? promoText(bonus, isStrictAmount) : undefined;

  // The price is a Button for its looks alone. It is disabled, ignores touches and is hidden from
  // screen readers, so that the whole card acts as one control.
  return (
    <BundleCard
      bundle={bundle}
      width={ITEM_SIZE}
      height={ITEM_HEIGHT}
      glowAt={{ left: ITEM_SIZE / 2, top: 72 }}
      promotion={promotion}
      onPress={onPress}
    >
      <Image source={Constants.bundleSecondarySkinMap[skinId]} contentFit="contain" style={styles.picture} />
      <View style={styles.shade} />
      <CoinsAmount
        coinsAmount={bundle.amount_social_coins}
        subtitleSize={14}
        subtitleOffset={30}
        style={styles.coins}
      />
      <View aria-hidden pointerEvents="none" style={styles.price}>
        <Button
          label={CashAmountFormatters.toDollarAmount(bundle.price_in_cents)}
          size="small"
          type="secondary"
          color="gold"
          disabled
          shouldSkipDisabledStyle
          labelStyle={styles.priceLabel}
        />
      </View>
      {bonus > 0 && (
        <PromoQuarnCash skinId={skinId} amount={bonus} isStrictAmount={isStrictAmount} style={styles.promo} />
      )}
    </BundleCard>
  );
}

const styles = StyleSheet.create({
  picture: { width: '80%', height: 138, alignSelf: 'center' },
  // Darkens the bag's gold star, which lies behind the gold amount.
  shade: {
    position: 'absolute',
    top: 100,
    width: 50,
    height: 18,
    alignSelf: 'center',
    borderRadius: 9,
    backgroundColor: SHADE,
    boxShadow: `0 0 16px 14px ${SHADE}`,
  },
  coins: { position: 'absolute', top: '35%', left: 0, right: 0, alignItems: 'center' },
  price: { marginTop: 3, marginHorizontal: 15 },
  priceLabel: { fontSize: 16 },
  promo: { flex: 1, marginTop: 6 },
});
