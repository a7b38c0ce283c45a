import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { SharedAmountsFormatters } from '@/common/AmountFormatters';
import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import { CardLine } from '@/screens/social/shared/pick_card/CardLine';
import { CurrencyPicture } from '@/screens/ticket/amounts/CurrencyPicture';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly label: string;
  readonly amount: number;
  readonly currencyMode: CurrencyMode;
  readonly amountColor?: ThemeColor;
  readonly testID?: string;
}

export const StraightPickTotalItem = memo(function StraightPickTotalItem(props: Props) {
  const { label, amount, currencyMode, amountColor = 'purple', testID } = props;
  return (
    <View style={styles.total}>
      <Text size={12} color="secondaryParagraph">
        {label}:
      </Text>
      <CurrencyPicture currencyMode={currencyMode} size={18} />
      <CardLine
        testID={testID}
        size={AppTheme.isNarrow ? 14 : 16}
        weight="bold"
        color={amountColor}
        style={styles.amount}
      >
        {SharedAmountsFormatters.formatByCurrency(amount, currencyMode)}
      </CardLine>
    </View>
  );
});

const styles = StyleSheet.create({
  total: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: AppTheme.isNarrow ? 3 : 5 },
  amount: { flexShrink: 1 },
});
