import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { SharedAmountsFormatters } from '@/common/AmountFormatters';
import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { CardLine } from '@/screens/social/shared/pick_card/CardLine';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Text } from '@/ui/text/Text';

import { CurrencyPicture } from './CurrencyPicture';

interface Props {
  readonly label: string;
  readonly amount: number;
  readonly color?: ThemeColor;
  readonly testID?: string;
  /** Rendered at the right end. */
  readonly children?: ReactNode;
}

/** An amount of the chosen currency in a box, with the label on its upper edge. */
export function AmountField({ label, amount, color = 'purple', testID, children }: Props) {
  const currencyMode = useSelector(SportsBookSelectors.getCurrencyMode);
  return (
    <View style={styles.box}>
      <Text size={10} color="secondaryParagraph" style={styles.label}>
        {label}
      </Text>
      <CurrencyPicture currencyMode={currencyMode} size={20} />
      <CardLine testID={testID} size={16} weight="bold" color={color} style={styles.amount}>
        {SharedAmountsFormatters.formatByCurrency(amount, currencyMode)}
      </CardLine>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingLeft: 8,
    paddingRight: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: AppTheme.colors.lineColor,
  },
  label: {
    position: 'absolute',
    top: -7,
    left: 6,
    lineHeight: 12,
    paddingHorizontal: 4,
    backgroundColor: AppTheme.colors.white,
  },
  amount: { flex: 1 },
});
