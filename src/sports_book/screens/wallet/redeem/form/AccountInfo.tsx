import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { QuarnCashBigTitleAmount } from '@/screens/wallet/balances/QuarnCashBigTitleAmount';
import { WithdrawConditionsModal } from '@/screens/wallet/redeem/WithdrawConditionsModal';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Icon } from '@/ui/icons/Icon';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { whiteCard } from './whiteCard';

const TERMS = 'Quarn Cash Redemption Terms';

/** The total cash, its redeemable part, and the link to the terms. */
export function AccountInfo() {
  const total = useSelector(CoreSelectors.Balances.totalQuarnCashBalance);
  const redeemable = useSelector(CoreSelectors.Balances.redeemableQuarnCash);
  const terms = useRef<ModalHandle>(null);

  return (
    <>
      <WithdrawConditionsModal ref={terms} />
      <View style={styles.title}>
        <QuarnCashBigTitleAmount amount={total} />
      </View>
      <View style={styles.card}>
        <View accessible style={styles.redeemable}>
          <Text size={16} weight="bold" color="purple" style={styles.label}>
            Redeemable
          </Text>
          <Text testID="AccountInfo.redeemable" size={16} weight="bold" color="purple">
            {CashAmountFormatters.toQuarnCash(redeemable)}
          </Text>
          <ImageIcons.quarn_cash_vertical_Icon width={18} height={18} />
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={TERMS}
          style={styles.terms}
          onPress={() => terms.current?.show()}
        >
          <Icon iconName="info" size={13} color="secondaryParagraph" />
          <Text size={12} color="secondaryParagraph">
            {TERMS}
          </Text>
        </TouchableOpacity>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // Cancels the title's own side padding.
  title: { marginHorizontal: -20 },
  card: { ...whiteCard, paddingHorizontal: 15, borderWidth: 1, borderColor: AppTheme.colors.lineColor },
  redeemable: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderBottomWidth: 1,
    borderColor: AppTheme.colors.lineColor,
  },
  label: { flex: 1 },
  terms: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 6 },
});
