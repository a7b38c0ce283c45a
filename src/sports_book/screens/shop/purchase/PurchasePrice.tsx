import { StyleSheet, View } from 'react-native';

import { BaseUIAmountsFormatters, CashAmountFormatters } from '@/common/AmountFormatters';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import type { PurchasePageProps } from './usePurchaseChoice';

/** The price, in dollars or in XP. */
export function PurchasePrice({ bundle: { price_in_cents }, choice }: PurchasePageProps) {
  const isXP = choice.selectedPurchaseOption?.type === 'XP';
  const amount = isXP
    ? BaseUIAmountsFormatters.withThousandsSeparators(price_in_cents)
    : CashAmountFormatters.toDollarAmount(price_in_cents);

  return (
    <View testID="PurchasePrice" style={styles.row}>
      <Text size={16} style={styles.name}>
        Spending Amount:
      </Text>
      <Text size={16} weight="bold">
        {amount}
      </Text>
      {isXP && <ImageIcons.xpIcon accessible accessibilityLabel="XP" width={20} height={20} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flex: 1 },
});
