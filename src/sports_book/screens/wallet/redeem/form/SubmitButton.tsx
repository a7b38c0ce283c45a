import { StyleSheet, View } from 'react-native';

import { isRegisterToken } from '@/screens/shop/shared/banks/bankSelection';
import type { WithdrawForm } from '@/screens/wallet/redeem/withdrawForm';
import { Button } from '@/ui/controls/Button';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';

import { useMakeWithdraw } from './MakeWithdrawContextProvider';

const REVIEW = 'Please allow 1-3 business days for your request to be processed.';
const REAL_TIME = `${REVIEW} If your bank is part of the Real-Time Payments (RTP) network, you will receive the amount instantly once your request is processed by Quarn. Otherwise, it may take 0-2 additional days.`;

const processingNotes: Partial<Record<WithdrawForm['method'], string>> = {
  mazooma: REAL_TIME,
  bankWire: REAL_TIME,
  fiservBank: `${REVIEW} It may take additional 0-2 days to receive the amount.`,
  fiservCard: `${REVIEW} You will receive the amount instantly once your request is processed by Quarn.`,
};

/** The form's button, below the method's processing time. */
export function SubmitButton() {
  const { form, handleSubmitPress } = useMakeWithdraw();
  const note = processingNotes[form.method];
  return (
    <View style={styles.column}>
      {!!note && <WarningSubtitle subtitle={note} />}
      <Button label={isRegisterToken(form.selection) ? 'Next' : 'Submit'} onPress={handleSubmitPress} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { marginTop: 10, gap: 20 } });
