import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { FigureColumns } from '@/screens/wallet/redeem/FigureColumns';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Text } from '@/ui/text/Text';

import { fullDateOf } from './fullDateOf';
import { IconSquare } from './IconSquare';

/** The user's names and balance, and the first day of the next redemption. */
export function Details() {
  const nextDate = fullDateOf(useSelector(CoreSelectors.Withdrawal.nextWithdrawMinVisualDate));
  return (
    <>
      <CustomerDetails />
      <BalanceBoxes />
      {nextDate !== null && (
        <View style={styles.dateRow}>
          <IconSquare iconName="calendar" size={36} />
          <Text size={13} color="secondaryParagraph" style={styles.filling}>
            {'You can request another prize redemption on:\n'}
            <Text color="purple">{nextDate}</Text>
          </Text>
        </View>
      )}
    </>
  );
}

function CustomerDetails() {
  const { personal_info, username } = useSelector(SportsBookSelectors.getCustomerProfile);
  return (
    <View style={styles.names}>
      <View style={styles.row}>
        <Name label="First Name:" value={personal_info.first_name} />
        <Name label="Last Name:" value={personal_info.last_name} />
      </View>
      <View style={styles.row}>
        <Name label="Username:" value={username} />
      </View>
    </View>
  );
}

const Name = ({ label, value }: { readonly label: string; readonly value: string }) => (
  <View accessible style={styles.filling}>
    <Text size={12} color="secondaryParagraph">
      {label}
    </Text>
    <Text size={16} weight="bold" color="purple">
      {value}
    </Text>
  </View>
);

function BalanceBoxes() {
  const allowed = useSelector(CoreSelectors.Withdrawal.availableAmountToWithdraw);
  return (
    <View style={styles.box}>
      <FigureColumns
        figures={[
          { caption: 'Total Balance', value: CashAmountFormatters.toDollarAmount(allowed) },
          { caption: 'Redeemable Today', value: '-' },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  names: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  filling: { flex: 1 },
  box: { borderWidth: 1, borderRadius: 10, borderColor: AppTheme.colors.lineColor },
  dateRow: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
