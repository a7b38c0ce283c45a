import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { footerStyles } from './footerStyles';
import { StraightPickTotalItem } from './StraightPickTotalItem';

export function StraightPickTotalContainer() {
  const currencyMode = useSelector(SportsBookSelectors.getCurrencyMode);
  const risk = useSelector(SportsBookSelectors.getCartRawTotalByPickType);
  const payout = useSelector(SportsBookSelectors.getStraightCartTotalCartPayout);
  const isOverMaximum = useSelector(SportsBookSelectors.getIsStraightAnyPickPayoutExceeded);
  return (
    <View style={[footerStyles.row, styles.totals]}>
      <StraightPickTotalItem testID="TicketTotal.Risk" label="Total Risk" amount={risk} currencyMode={currencyMode} />
      <StraightPickTotalItem
        testID="TicketTotal.Payout"
        label="Total Payout"
        amount={payout}
        currencyMode={currencyMode}
        amountColor={isOverMaximum ? 'primary' : 'purple'}
      />
    </View>
  );
}

// Centres the row between the footer's edge and the submit button, which keeps more space above itself.
const styles = StyleSheet.create({ totals: { marginBottom: -7 } });
