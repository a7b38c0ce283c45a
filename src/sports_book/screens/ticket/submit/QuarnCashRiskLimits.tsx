/*
 * Shows the smallest and largest amount for the current ticket, as one line on screen and as plain
 * text for screen readers. Both forms use the same two selectors and the same formatter, so a
 * change to one must be made in the other as well.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import type { AppState } from '@/store/rootReducer';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

/**
 * Returns a fragment, so the label, icon and amount lie directly in the parent's row.
 */
const Limit = ({ label, cents }: { readonly label: string; readonly cents: number }) => (
  <>
    <Text size={12} color="purple">
      {label}
    </Text>
    <ImageIcons.quarn_cash_vertical_Icon style={styles.icon} />
    <Text size={12} weight="bold" color="purple">
      {CashAmountFormatters.toQuarnCash(cents)}
    </Text>
  </>
);

/** The limits as a screen reader says them. */
export function riskLimitsText(state: AppState) {
  // Takes the state instead of using hooks, so it can also run outside a render.
  const minimum = CashAmountFormatters.toQuarnCash(SportsBookSelectors.getQCMinPickAmountByPickType(state));
  const maximum = CashAmountFormatters.toQuarnCash(SportsBookSelectors.getRenderMaxRiskAmount(state));
  return `Min ${minimum}, Max ${maximum}`;
}

export function QuarnCashRiskLimits() {
  const minimum = useSelector(SportsBookSelectors.getQCMinPickAmountByPickType);
  const maximum = useSelector(SportsBookSelectors.getRenderMaxRiskAmount);
  return (
    <View style={styles.line}>
      <Limit label="Min" cents={minimum} />
      <Limit label=" – Max" cents={maximum} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 14, height: 14, marginHorizontal: 3 },
});
