import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { DateFormatters } from '@/common/time/DateFormatters';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { Text } from '@/ui/text/Text';

import { shownAt } from './shownAt';
import { TransactionItem, transactionKeyOf } from './TransactionItem';
import { useLastFocusTime } from './useLastFocusTime';
import { useUnhiddenTransactions } from './useUnhiddenTransactions';

const MAX_ROWS = 10;

/** The Wallet's newest transactions. A redemption that loses its "Cancel" is hidden, leaving the row of its outcome. */
export function LastTransactionsList() {
  const all = useSelector(CoreSelectors.Transactions.lastVisualTransactions);
  const [entries, hide] = useUnhiddenTransactions(all.slice(0, MAX_ROWS));
  const focusedAt = useLastFocusTime();
  const cancelable = entries.find((entry) => AppUtils.isCancelButtonVisibleFactory(entry, entries));

  // A redemption that newer rows have merely pushed off the list is still pending, and stays in the history.
  const hideIfListed = useEffectEvent((id: number) => entries.some((entry) => entry.id === id) && hide(id));
  const cancelableId = cancelable?.id;
  const previousId = useRef(cancelableId);
  useEffect(() => {
    if (previousId.current !== undefined && previousId.current !== cancelableId) hideIfListed(previousId.current);
    previousId.current = cancelableId;
  }, [cancelableId]);

  return (
    // The key renders the rows anew on another day, when "Today at" is no longer true.
    <View key={DateFormatters.formatRegularVisualDate(focusedAt)} style={styles.list}>
      <Text accessibilityRole="header" size={20} weight="bold">
        Recent Transactions
      </Text>
      {entries.map((entry) => (
        <TransactionItem
          key={transactionKeyOf(entry)}
          transaction={shownAt(focusedAt, entry)}
          isCancelButtonVisible={entry === cancelable}
        />
      ))}
      {entries.length === 0 ? (
        <ListEmpty type="transactions" containerStyle={styles.empty} />
      ) : (
        <Button
          label="All Transactions"
          type="secondary"
          containerStyle={styles.button}
          onPress={() => RootNavigation.navigate('TransactionsHistoryScreen')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 20, paddingHorizontal: 15 },
  empty: { flexBasis: 'auto', paddingVertical: 60 },
  button: { marginTop: 30 },
});
