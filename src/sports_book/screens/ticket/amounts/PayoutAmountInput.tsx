import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { AmountField } from './AmountField';

interface Props {
  readonly label: string;
  readonly amount: number;
  readonly testID?: string;
}

export const PayoutAmountInput = memo(function PayoutAmountInput(field: Props) {
  const isOverMaximum = useSelector(SportsBookSelectors.makeIsInputPayoutMaxAmountExceeded(field.amount));
  return (
    <View style={styles.field}>
      <AmountField {...field} color={isOverMaximum ? 'primary' : 'purple'} />
    </View>
  );
});

const styles = StyleSheet.create({ field: { flex: 0.8, marginLeft: 15 } });
