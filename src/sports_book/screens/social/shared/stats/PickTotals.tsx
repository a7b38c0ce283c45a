import { StyleSheet, View } from 'react-native';

import { BaseUIAmountsFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import { Icon } from '@/ui/icons/Icon';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly totals: { readonly total_social_picks: number; readonly total_social_coins_risk_amount: number };
}

/** How often the community has picked something, and the coins that it has staked on it. */
export function PickTotals({ totals }: Props) {
  const picks = BaseUIAmountsFormatters.withThousandsSeparators(totals.total_social_picks);
  const coins = CoinsAmountFormatters.toGoldCoins(totals.total_social_coins_risk_amount);
  return (
    <View accessible aria-label={`${picks} picks, ${coins} coins`} style={styles.column}>
      <View style={styles.row}>
        <Icon iconName="user-solid" size={16} />
        <Text weight="bold">{picks}</Text>
      </View>
      <View style={styles.row}>
        <ImageIcons.tokenCoinIcon width={16} height={16} />
        <Text weight="bold">{coins}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { minWidth: 100, gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
