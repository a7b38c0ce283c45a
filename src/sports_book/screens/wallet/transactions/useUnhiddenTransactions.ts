import { useState } from 'react';

import { PersistentStorage } from '@/common/storage/PersistentStorage';
import type { VisualTransaction } from '@/store/app_utils/transactions';

/** The entries that have not been hidden on this device, and a function that hides one for good. */
export function useUnhiddenTransactions(entries: readonly VisualTransaction[]) {
  const [hiddenIds, setHiddenIds] = useState(PersistentStorage.getHiddenTransactionIds);

  function hide(id: number) {
    PersistentStorage.appendHiddenTransactionsId(id);
    setHiddenIds(PersistentStorage.getHiddenTransactionIds());
  }

  return [entries.filter(({ id }) => !hiddenIds.includes(id)), hide] as const;
}
