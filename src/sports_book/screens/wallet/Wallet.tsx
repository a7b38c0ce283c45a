import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { useRequestOnFocus } from '@/ui/status/useRequestOnFocus';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { DebitCardsStack } from './balances/DebitCardsStack';
import { LastTransactionsList } from './transactions/LastTransactionsList';

const hasTransactions = (state: AppState) =>
  CoreSelectors.Transactions.lastTransactionsReport(state).transactions.length > 0;

/** Changes whenever a gift-card order ends. */
const lastOrderOutcome = (state: AppState) =>
  [
    SportsBookSelectors.getLastV3PurchaseSuccessTransaction(state)?.id,
    SportsBookSelectors.getLastV3PurchaseErrorOrder(state)?.id,
  ].join();

/** The Wallet page of the Account tab. It reloads whenever that tab gains focus, whichever page is shown. */
export function Wallet() {
  const isLoaded = useSelector(hasTransactions);
  const [container, reload] = useRequestOnFocus();

  // A user who waits here for an order would otherwise still see it as pending after its notice.
  const outcome = useSelector(lastOrderOutcome);
  const loadedOutcome = useRef(outcome);
  useEffect(() => {
    if (loadedOutcome.current !== outcome) reload();
    loadedOutcome.current = outcome;
  }, [outcome, reload]);

  return (
    <TabScrollView testID="Wallet" contentContainerStyle={styles.page}>
      <DebitCardsStack />
      <RegularLoadingContainer
        ref={container}
        skipInitialRequest
        isRequestBackground={isLoaded}
        loadingContainerStyle={styles.status}
        errorLayoutStyle={{ container: styles.status }}
        onRequest={() => PrivateCoreApi.safeBackgroundGetLastTransactions()}
      >
        <LastTransactionsList />
      </RegularLoadingContainer>
    </TabScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 30 },
  status: { flexBasis: 'auto', paddingTop: 30 },
});
