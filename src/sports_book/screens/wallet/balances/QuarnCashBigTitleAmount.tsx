/*
 * A heading row with the Quarn Cash title on the left and the formatted amount in a tinted box on
 * the right.
 */
import { StyleSheet, View } from 'react-native';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

/** `amount` is in cents. */
export const QuarnCashBigTitleAmount = ({ amount }: { readonly amount: number }) => (
  <View style={styles.row}>
    <Text
      accessibilityRole="header"
      size={26}
      weight="bold"
      numberOfLines={1}
      adjustsFontSizeToFit
      style={styles.title}
    >
      Quarn Cash
    </Text>
    <View style={styles.box}>
      <Text size={24} weight="bold">
        {CashAmountFormatters.toQuarnCash(amount)}
      </Text>
    </View>
  </View>
);

/**
 * The title takes the width that the box leaves over. A long amount therefore shrinks the title's
 * font, which must fit on one line, and keeps its own size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 20, paddingBottom: 20 },
  title: { flex: 1 },
  box: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 7,
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
});
