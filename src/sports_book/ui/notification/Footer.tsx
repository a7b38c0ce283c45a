import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters, CoinsAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { type ImageIcon, ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

/** The balances after a purchase: always coins, and cash only if the purchase included some (in cents). */
export function Footer({ quarnCashAmount }: { readonly quarnCashAmount: number }) {
  const coins = useSelector(SportsBookSelectors.getGoldCoinsBalance);
  const cash = useSelector(CoreSelectors.Balances.totalQuarnCashBalance);
  return (
    <View style={styles.row}>
      <Balance
        Picture={ImageIcons.tokenCoinIcon}
        amount={CoinsAmountFormatters.toGoldCoins(coins)}
        label="Quarn Coins Balance"
        color="gold"
      />
      {quarnCashAmount > 0 && (
        <Balance
          Picture={ImageIcons.quarn_cash_vertical_Icon}
          amount={CashAmountFormatters.toQuarnCash(cash)}
          label="Quarn Cash Balance"
          color="tertiary"
        />
      )}
    </View>
  );
}

interface BalanceProps {
  readonly Picture: ImageIcon;
  readonly amount: string;
  readonly label: string;
  readonly color: ThemeColor;
}

const Balance = ({ Picture, amount, label, color }: BalanceProps) => (
  <View accessible style={styles.column}>
    <View style={styles.amount}>
      <Picture width={25} height={25} />
      <Text size={20} weight="bold" color={color}>
        {amount}
      </Text>
    </View>
    <Text size={AppTheme.isNarrow ? 14 : 16} weight="bold" color={color}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  // No side margins: the enclosing button container already insets the row by 15.
  row: { alignSelf: 'stretch', flexDirection: 'row', marginBottom: 30 },
  column: { flex: 1, alignItems: 'center', gap: 5 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
