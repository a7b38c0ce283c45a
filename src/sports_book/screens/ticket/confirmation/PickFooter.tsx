import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { type CurrencyMode, PickType } from '@/common/codes/AppEnumerations';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { LineSeparator } from '@/screens/social/shared/pick_card/LineSeparator';
import { StraightPickTotalItem } from '@/screens/ticket/footer/StraightPickTotalItem';

export interface PickAmounts {
  readonly type: PickType;
  readonly currency: CurrencyMode;
  readonly riskAmount: number;
  readonly payoutAmount: number;
}

export const amountsOf = ({ type, currency, risk_amount, payout_amount }: Data__SB_Pick): PickAmounts => ({
  type,
  currency,
  riskAmount: risk_amount,
  payoutAmount: payout_amount,
});

/** The risk and payout of one pick. */
export const PickFooter = memo(function PickFooter({ type, currency, riskAmount, payoutAmount }: PickAmounts) {
  const isStraight = type === PickType.CONST_81_STRAIGHT;
  return (
    <View style={styles.row}>
      <LineSeparator position="top" />
      <StraightPickTotalItem label={isStraight ? 'Risk' : 'Total Risk'} amount={riskAmount} currencyMode={currency} />
      <StraightPickTotalItem
        label={isStraight ? 'Payout' : 'Total Payout'}
        amount={payoutAmount}
        currencyMode={currency}
      />
      <LineSeparator />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingLeft: AppTheme.isNarrow ? 15 : 25,
    paddingRight: AppTheme.isNarrow ? 15 : 20,
  },
});
