import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { AmountField } from './AmountField';
import { type DotsAnimStyles, RiskInputDots } from './RiskInputDots';

interface Props {
  readonly label: string;
  readonly amount: number;
  readonly onPress: () => void;
  readonly dotsAnimStyles: DotsAnimStyles;
  readonly testID?: string;
}

export const RiskAmountInput = memo(function RiskAmountInput({ onPress, dotsAnimStyles, ...field }: Props) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.field}>
      <AmountField {...field}>
        <RiskInputDots dotsAnimStyles={dotsAnimStyles} />
      </AmountField>
    </Pressable>
  );
});

const styles = StyleSheet.create({ field: { flex: 1 } });
