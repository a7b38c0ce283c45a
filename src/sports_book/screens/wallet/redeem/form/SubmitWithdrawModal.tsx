import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { FigureColumns } from '@/screens/wallet/redeem/FigureColumns';
import type { WithdrawForm } from '@/screens/wallet/redeem/withdrawForm';
import { centsOf } from '@/screens/wallet/redeem/withdrawRequestOf';
import { Button } from '@/ui/controls/Button';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly form: WithdrawForm;
  readonly onProceed: () => void;
  readonly onCancel: () => void;
}

/** Shows what will be redeemed, and asks for the last confirmation. */
export function SubmitWithdrawModal({ ref, form, onProceed, onCancel }: Props) {
  const dollars = CashAmountFormatters.toDollarAmount(centsOf(form));

  return (
    <ModalBase
      ref={ref}
      testID="SubmitWithdrawModal"
      mustBeRead
      containerStyle={styles.sheet}
      contentContainerStyle={styles.content}
    >
      <FigureColumns
        figures={[
          { caption: 'Requested\nAmount', value: dollars },
          { caption: 'Prize Redemption\nFee', value: 'Free' },
          { caption: 'You will\nReceive', value: form.method === 'bitcoin' ? 'BTC' : dollars, isStressed: true },
        ]}
      />
      <Button label="Proceed" containerStyle={styles.proceed} onPress={onProceed} />
      <Button label="Cancel" type="secondary" onPress={onCancel} />
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: AppTheme.colors.white },
  content: { paddingHorizontal: 15 },
  proceed: { marginVertical: 10 },
});
