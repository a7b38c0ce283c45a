import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { WithdrawConditionsModal } from '@/screens/wallet/redeem/WithdrawConditionsModal';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';
import { Text } from '@/ui/text/Text';

import { CancelWithdrawalModal } from './CancelWithdrawalModal';
import { Details } from './Details';
import { TopDescription } from './TopDescription';

/** Shown in place of the form while a redemption is pending or the last one is too recent. */
export function UnavailableWithdrawScreen() {
  const daysLeft = useSelector(CoreSelectors.Withdrawal.nextWithdrawDaysLeft);
  const daysBetween = useSelector(CoreSelectors.Withdrawal.daysPerWithdraw);
  const pendingCents = useSelector(CoreSelectors.Withdrawal.withdrawLockedAmount);
  const isPending = useSelector(CoreSelectors.Withdrawal.withdrawLockedCount) !== 0;
  const isOnlyPending = isPending && daysLeft === 0;
  const terms = useRef<ModalHandle>(null);
  const confirmation = useRef<ModalHandle>(null);

  return (
    <>
      <RegularHeader title="Prize Redemption" />
      <Screen testID="UnavailableWithdrawScreen" preset="scroll" backgroundColor="white" applyBottomInset withTopShadow>
        <View style={styles.column}>
          {!isOnlyPending && <TopDescription />}
          <Details />
          <View style={styles.actions}>
            {isPending && (
              <>
                <Text color="secondaryParagraph" style={styles.centered}>
                  {'You have a pending prize redemption for '}
                  <Text weight="bold" color="purple">
                    {CashAmountFormatters.toDollarAmount(pendingCents)}
                  </Text>
                </Text>
                {isOnlyPending && (
                  <Text color="secondaryParagraph" style={styles.centered}>
                    You can not request another prize redemption until the current pending prize redemption is
                    processed.
                  </Text>
                )}
                <Button label="Cancel Prize Redemption" onPress={() => confirmation.current?.show()} />
              </>
            )}
            <Button type="secondary" label="Payout Terms" onPress={() => terms.current?.show()} />
            <Button label="Contact Us" onPress={() => RootNavigation.navigate('ContactUsScreen')} />
          </View>
          <WarningSubtitle
            centered
            subtitle={`There is no prize redemption fee. You can make 1 free prize redemption every ${daysBetween} days.`}
          />
        </View>
      </Screen>
      <WithdrawConditionsModal ref={terms} />
      <CancelWithdrawalModal modalRef={confirmation} />
    </>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 15, paddingVertical: 20, gap: 20 },
  actions: { gap: 12 },
  centered: { textAlign: 'center' },
});
