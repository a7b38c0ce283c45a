import { useLayoutEffect } from 'react';

import { UNSEEN_MILLIS } from '@/ui/hooks/useNewLayer';

import type { SubmitPress } from './submitButtonOf';

// Not component state, because the button is unmounted while an SGP+ quote loads.
let lastAction: SubmitPress | null = null;
let pausedUntil = 0;

/**
 * Returns a function that tells whether the button has only just changed from "ACCEPT CHANGES" or "RETRY" to a submit.
 * An impatient second tap would then stake at a payout that the user has not seen.
 */
export function useSubmitPause(action: SubmitPress | null) {
  useLayoutEffect(() => {
    const wasOther = lastAction === 'acceptChanges' || lastAction === 'retryQuote';
    if (action === 'submit' && wasOther) pausedUntil = performance.now() + UNSEEN_MILLIS;
    // The button may be disabled in between.
    lastAction = action ?? lastAction;
  }, [action]);

  return () => performance.now() < pausedUntil;
}
