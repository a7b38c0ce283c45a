import { StyleSheet, View } from 'react-native';

import { AppConfig } from '@/common/config/AppConfig';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { Spacing } from '@/ui/layout/Spacing';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';
import { Text } from '@/ui/text/Text';

import { useMakeWithdraw, useTextField } from './MakeWithdrawContextProvider';

export function AmountInput() {
  const { method } = useMakeWithdraw().form;
  const amount = useTextField('amount');
  return (
    <View>
      <LabelSeparator label="Amount to Redeem" />
      <View>
        {/* No decimal key: the amount is in whole dollars. */}
        <LegacyInput.RegularText {...amount} placeholder="Enter amount" keyboardType="number-pad" style={styles.text} />
        <View aria-hidden pointerEvents="none" style={styles.sign}>
          <Text size={16} weight="bold" color="purple">
            $
          </Text>
        </View>
      </View>
      {method === 'bitcoin' && (
        <Spacing top={20} right={10}>
          <WarningSubtitle
            subtitle={`You will receive the equivalent amount in BTC according to the USD>BTC rate listed on ${AppConfig.bitcoinPriceSite} at the time your prize redemption is approved.`}
          />
        </Spacing>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { paddingLeft: 30, paddingRight: 40 },
  sign: { position: 'absolute', top: 0, bottom: 0, left: 11, justifyContent: 'center' },
});
