import { StyleSheet, View } from 'react-native';

import { BaseUIAmountsFormatters, CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import { DotLine } from './DotLine';

/** `giftCardPrice` is in cents, and each cent cost one XP. */
export const TransactionCard = ({ giftCardPrice }: { readonly giftCardPrice: number }) => (
  <View style={styles.card}>
    <View style={styles.part}>
      <Text size={16} color="secondaryParagraph" style={styles.centred}>
        You purchased a gift card for:
      </Text>
      <Text weight="bold" size={54} color="purple" numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
        {CashAmountFormatters.toDollarAmount(giftCardPrice)}
      </Text>
    </View>
    <DotLine />
    <View style={styles.part}>
      <Text accessibilityRole="header" weight="bold" size={18} color="purple" style={styles.heading}>
        Payment Details
      </Text>
      <View style={styles.row}>
        <Text size={16} color="secondaryParagraph" style={styles.label}>
          Points Spent
        </Text>
        <Text size={16} color="purple">
          {BaseUIAmountsFormatters.withThousandsSeparators(giftCardPrice)}
        </Text>
        <ImageIcons.xpIcon width={20} height={20} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingVertical: 14, borderRadius: 10, backgroundColor: AppTheme.colors.white },
  part: { paddingHorizontal: 20 },
  centred: { textAlign: 'center' },
  amount: { lineHeight: 62, textAlign: 'center' },
  heading: { marginVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { flex: 1 },
});
