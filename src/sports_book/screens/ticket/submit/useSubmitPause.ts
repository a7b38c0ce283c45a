import { useLayoutEffect } from 'react';

import { DOUBLE_TAP_MILLIS } from '@/ui/controls/doubleTap';

import type { SubmitPress } from './submitButtonOf';

// Not component state, because the button is unmounted while an SGP+ quote loads.
let lastAction: SubmitPress | null = null;
let pausedUntil = 0;

/**
 * The second tap of a double tap on "ACCEPT CHANGES" or "RETRY" would stake at a payout that the user has not seen.
 * Returns a function that tells whether the button has only just turned from one of them into a submit.
 */
export function useSubmitPause(action: SubmitPress | null) {
  useLayoutEffect(() => {
    if (action === 'submit' && (lastAction === 'acceptChanges' || lastAction === 'retryQuote')) {
      pausedUntil = performance.now() + DOUBLE_TAP_MILLIS;
    }
    // The button may be disabled in between.
    lastAction = action ?? lastAction;
  }, [action]);

  return isPaused;
}

const isPaused = () => performance.now() < pausedUntil;
