/*
 * Connects an SGPQuoter to the ticket on screen: it starts a quote when the ticket is at full
 * height and one is due, and hands the outcome to its children as a message, two error flags and a
 * retry callback. The quoter's status and the store together decide whether a request is due or a
 * retry is offered. Each container has its own quoter, so the status is lost when it unmounts.
 */
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { TicketType } from '@/screens/ticket/TicketType';
import { useTicketTypeAsState } from '@/screens/ticket/useTicketTypeAsState';
import type { AppState } from '@/store/rootReducer';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { LoadingLayout } from '@/ui/status/LoadingLayout';

import { canRetryQuote, isQuoteDue, QuoteState } from './QuoteStatus';
import { SGPQuoter } from './SGPQuoter';

interface QuoteResult {
  readonly message: string;
  readonly isFatalError: boolean;
  readonly isTransientError: boolean;
  readonly onRetry: () => void;
}

interface Props {
  readonly ticketTypeSharedValue: SharedValue<TicketType>;
  readonly children: (result: QuoteResult) => ReactNode;
}

/** Requests the odds of an open SGP+ ticket when they are due, and shows a loading state in place of its content. */
export function TicketLoadingContainer({ ticketTypeSharedValue, children }: Props) {
  const [quoter] = useState(() => new SGPQuoter());
  const status = useSyncExternalStore(quoter.subscribe, quoter.getStatus);
  const isOpen = useTicketTypeAsState(ticketTypeSharedValue) === TicketType.FULL_HEIGHT;
  const legCount = useSelector(SportsBookSelectors.getCartItemsCount);
  const isDue = useSelector((state: AppState) => isQuoteDue(status, state));
  const isTransientError = useSelector((state: AppState) => canRetryQuote(status, state));

  useEffect(() => {
    // LOADING makes isDue false, so a quote that is still due after a stale reply makes it true
    // again and reruns this effect.
    if (isOpen && isDue) void quoter.request();
  }, [quoter, isOpen, isDue]);

  // Runs after the effect above, so a request started in the same commit is dropped by the reset.
  useEffect(() => {
    if (legCount <= 1) quoter.reset();
  }, [quoter, legCount]);

  if (status.state === QuoteState.LOADING) return <LoadingLayout />;
  const isFatalError = status.state === QuoteState.FATAL_ERROR;
  // After a successful request, the message of an earlier failure would be misleading.
  const message = isTransientError && status.state === QuoteState.DONE ? '' : status.message;
  return children({ message, isFatalError, isTransientError, onRetry: quoter.request });
}
