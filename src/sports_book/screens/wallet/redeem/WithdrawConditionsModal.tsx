import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { LinkifiedText } from '@/ui/text/LinkifiedText';
import { Text } from '@/ui/text/Text';

import { FigureColumns } from './FigureColumns';

const termsOf = (minCents: number, days: number) => [
  'Redeemable at a rate of 1 Quarn Cash = $1 USD.',
  `The minimum amount to redeem is ${CashAmountFormatters.prepareCentsInDollars(minCents)} Quarn Cash.`,
  `You can make one Quarn Cash redemption request every ${days} calendar days.`,
  'Please allow 1-3 business days for your request to be processed.',
  'Quarn Cash redeemed for $600 or more may require further identity verification which can delay processing times.',
  'See <link>Sweepstakes Rules</link> for more details and complete eligibility conditions.',
];

/** The sheet with the redemption terms. */
export function WithdrawConditionsModal({ ref }: { readonly ref: Ref<ModalHandle> }) {
  const allowed = useSelector(CoreSelectors.Withdrawal.availableAmountToWithdraw);
  const minCents = useSelector(CoreSelectors.Withdrawal.minWithdrawalAmount);
  const days = useSelector(CoreSelectors.Withdrawal.daysPerWithdraw);

  return (
    <ModalBase
      ref={ref}
      testID="WithdrawConditionsModal"
      containerStyle={styles.sheet}
      contentContainerStyle={styles.content}
    >
      <FigureColumns
        figures={[
          { caption: 'Redeemable\nBalance', value: CashAmountFormatters.toDollarAmount(allowed) },
          { caption: 'Processing\nFee', value: 'Free' },
        ]}
      />
      <Text accessibilityRole="header" size={16} weight="bold" color="purple" style={styles.title}>
        Quarn Cash Redemption Terms
      </Text>
      {termsOf(minCents, days).map((term) => (
        <View key={term} style={styles.term}>
          <View style={styles.dot} />
          <LinkifiedText
            text={term}
            handlers={[AppUtils.openSweepstakesRules]}
            size={13}
            color="secondaryParagraph"
            style={styles.text}
          />
        </View>
      ))}
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: AppTheme.colors.white },
  content: { paddingHorizontal: 15 },
  title: { marginTop: 20 },
  term: { flexDirection: 'row', gap: 8, marginTop: 10 },
  dot: { width: 5, height: 5, marginTop: 7, borderRadius: 3, backgroundColor: AppTheme.colors.secondaryParagraph },
  text: { flex: 1, lineHeight: 18 },
});
