import { createElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SharedAmountsFormatters } from '@/common/AmountFormatters';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { CardLine } from '@/screens/social/shared/pick_card/CardLine';
import { type CardPick, isCarriedPick } from '@/screens/social/shared/pick_card/CardPick';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly pick: CardPick;
  readonly afterRisk?: ReactNode;
}

/** The left side of both footers. */
export function RiskAndPayout({ pick, afterRisk }: Props) {
  const { currency, stake_category, risk_amount, payout_amount } = pick;
  const currencyPicture = createElement(UIPickUtils.getPickCurrencyIcon(currency, stake_category), {
    style: styles.picture,
  });
  // Cash amounts are private. The social server sees to that, but a message may still name them.
  if (isCarriedPick(pick) && UIConstants.isModeCash(currency)) return currencyPicture;

  const line = (label: string, amount: number) => (
    <CardLine size={13} style={styles.shrinking}>
      {label}
      <Text size="inherit" color="inherit" weight="bold">
        {SharedAmountsFormatters.formatByCurrency(amount, currency)}
      </Text>
    </CardLine>
  );

  return (
    <View style={[styles.row, styles.shrinking]}>
      {currencyPicture}
      <View style={[styles.lines, styles.shrinking]}>
        <View style={styles.row}>
          {line('Risk: ', risk_amount)}
          {afterRisk}
        </View>
        {line('Payout: ', payout_amount)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { width: 30, height: 30, marginHorizontal: 10 },
  lines: { gap: 3 },
  shrinking: { flexShrink: 1 },
});
