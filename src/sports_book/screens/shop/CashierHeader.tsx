/*
 * Shows the balance at the top of the Shop with the currency switch beside it. The test IDs of
 * both extend the one passed in, as in "CashierHeader.Balance".
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppSelectors } from '@/store/selectors/AppSelectors';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';

import { Balance } from './shared/Balance';
import { CurrencySwitch } from './shared/CurrencySwitch';

export function CashierHeader({ testID }: { readonly testID: string }) {
  // Visitors get no switch, as the Shop shows them the coins page in either mode.
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  return (
    <HeaderContainer testID={testID} backButtonType="none" contentPosition="left">
      <View style={styles.row}>
        <Balance isCompact testID={`${testID}.Balance`} />
        {isAuthenticated && <CurrencySwitch testID={`${testID}.CurrencySwitch`} />}
      </View>
    </HeaderContainer>
  );
}

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 } });
