import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Text } from '@/ui/text/Text';

import { fullDateOf } from './fullDateOf';
import { IconSquare } from './IconSquare';

/** How long the user has to wait, and why. */
export function TopDescription() {
  const daysLeft = useSelector(CoreSelectors.Withdrawal.nextWithdrawDaysLeft);
  const daysBetween = useSelector(CoreSelectors.Withdrawal.daysPerWithdraw);
  const lastDate = fullDateOf(useSelector(CoreSelectors.Withdrawal.lastWithdrawVisualDate));

  return (
    <View style={styles.column}>
      <IconSquare iconName="withdraw" size={60} />
      <Text accessibilityRole="header" size={18} weight="bold" color="purple" style={styles.centered}>
        {`Next prize redemption will be\navailable in ${daysLeft} days`}
      </Text>
      <View style={styles.line} />
      <Text color="secondaryParagraph" style={styles.centered}>
        {`Prize redemption can be requested only once every ${daysBetween} calendar days.`}
        {lastDate !== null && (
          <>
            {' Your last prize redemption was made on '}
            <Text color="purple">{`${lastDate}.`}</Text>
          </>
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 15 },
  centered: { textAlign: 'center' },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: AppTheme.colors.lineColor },
});
