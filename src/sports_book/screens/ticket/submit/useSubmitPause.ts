import { useLayoutEffect } from 'react';

import { createDoubleTapPause } from '@/ui/controls/doubleTap';

import type { SubmitPress } from './submitButtonOf';

// Not component state, because the button is unmounted while an SGP+ quote loads.
let lastAction: SubmitPress | null = null;
const pause = createDoubleTapPause();

/**
 * The second tap of a double tap on "ACCEPT CHANGES" or "RETRY" would stake at a payout that the user has not seen.
 * Returns a function that tells whether the button has only just turned from one of them into a submit.
 */
export function useSubmitPause(action: SubmitPress | null) {
  useLayoutEffect(() => {
    if (action === 'submit' && (lastAction === 'acceptChanges' || lastAction === 'retryQuote')) pause.start();
    // The button may be disabled in between.
    lastAction = action ?? lastAction;
  }, [action]);

  return pause.isRunning;
}
