import { useLayoutEffect } from 'react';

import { MONEY_PAUSE_MILLIS } from '@/ui/controls/doubleTap';

import type { SubmitPress } from './submitButtonOf';

// Not component state, because the button is unmounted while an SGP+ quote loads.
let lastAction: SubmitPress | null = null;
let pausedUntil = 0;

/**
 * An impatient second tap on "ACCEPT CHANGES" or "RETRY" would stake at a payout that the user has not seen. The rule for
 * double taps does not stop it when the server's quote, and with it the submit, comes later than a double tap.
 * Returns a function that tells whether the button has only just turned from one of them into a submit.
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
