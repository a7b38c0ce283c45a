/*
 * Draws a plus sign, a cash icon with the formatted amount, and a caption beneath them. It does
 * not test the amount and would show a zero as well, so the caller decides whether the badge
 * appears, as CoinBundle does.
 */
import { StyleSheet, View } from 'react-native';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

/** The badge of a row whose bundle includes cash. `amount` is in cents. */
export const BonusQuarnCash = ({ amount }: { readonly amount: number }) => (
  <View style={[styles.row, styles.badge]}>
    <PlusIcon />
    <View>
      <View style={styles.row}>
        <ImageIcons.quarn_cash_vertical_Icon width={20} height={20} />
        <Text size={16} weight="bold" color="tertiary">
          {CashAmountFormatters.toQuarnCash(amount)}
        </Text>
      </View>
      <Text size={10} weight="bold" color="tertiary">
        FREE QUARN CASH
      </Text>
    </View>
  </View>
);

/**
 * `bgColor` is the name of a theme colour, not a colour value. The default matches the colour of
 * the badge's texts.
 */
const PlusIcon = ({ bgColor = 'tertiary' }: { readonly bgColor?: ThemeColor }) => (
  <View style={[styles.disc, { backgroundColor: AppTheme.colors[bgColor] }]}>
    <Icon iconName="plus" size={10} color="purple" />
  </View>
);

/**
 * `row` is used twice, for the whole badge and for the icon with its amount. The disc's radius of
 * 8 is half its size, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: { gap: 10, marginRight: 10 },
  disc: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
});
