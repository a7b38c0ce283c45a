import { useLayoutEffect } from 'react';

import { MONEY_PAUSE_MILLIS } from '@/ui/controls/doubleTap';

import type { SubmitPress } from './submitButtonOf';

// Not component state, because the button is unmounted while an SGP+ quote loads.
let lastAction: SubmitPress | null = null;
let pausedUntil = 0;

/**
 * Returns a function that tells whether the button has only just changed from "ACCEPT CHANGES" or "RETRY" to a submit.
 * An impatient second tap would then stake at a payout that the user has not seen. The rule for double taps misses it
 * if the server's quote takes longer than a double tap.
 */
export function useSubmitPause(action: SubmitPress | null) {
  useLayoutEffect(() => {
    const wasOther = lastAction === 'acceptChanges' || lastAction === 'retryQuote';
    if (action === 'submit' && wasOther) pausedUntil = performance.now() + MONEY_PAUSE_MILLIS;
    // The button may be disabled in between.
    lastAction = action ?? lastAction;
  }, [action]);

  return () => performance.now() < pausedUntil;
}
