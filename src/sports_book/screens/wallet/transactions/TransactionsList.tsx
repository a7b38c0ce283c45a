import { FlashList } from '@shopify/flash-list';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { VisualTransaction } from '@/store/app_utils/transactions';
import { ListEmpty } from '@/ui/status/ListEmpty';

import { shownAt } from './shownAt';
import { TransactionItem, transactionKeyOf } from './TransactionItem';
import { useLastFocusTime } from './useLastFocusTime';
import { useUnhiddenTransactions } from './useUnhiddenTransactions';

const renderItem = ({ item }: { item: VisualTransaction }) => <TransactionItem transaction={item} />;

/** A scrolling list of any length. None of its rows has a "Cancel" button. */
export function TransactionsList({ transactions }: { readonly transactions: readonly VisualTransaction[] }) {
  const [entries] = useUnhiddenTransactions(transactions);
  const focusedAt = useLastFocusTime();
  const { bottom } = useSafeAreaInsets();

  if (entries.length === 0) return <ListEmpty type="transactions" />;
  return (
    <FlashList
      data={entries.map((entry) => shownAt(focusedAt, entry))}
      keyExtractor={transactionKeyOf}
      renderItem={renderItem}
      showsVerticalScrollIndicator={false}
      // A new transaction must show at the top instead of being inserted above the visible rows.
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={{ paddingHorizontal: 15, paddingBottom: 15 + bottom }}
    />
  );
}
