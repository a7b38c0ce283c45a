import { useEffect, useState } from 'react';

import type { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { useCountdownTimer } from '@/ui/hooks/useCountdownTimer';

import { useStoredPhone } from './useStoredPhone';

const endOfWait = (seconds = 0) => Date.now() + seconds * 1000;

/** Counts down to the next allowed resend: to the profile's timestamp, or else for the seconds that the server sent. */
export function useResendCodeCountdown(mode: PhoneVerificationMode, initialSeconds?: number) {
  const stampMillis = useStoredPhone(mode).nextClaimMillis;
  const [namedEnd, setNamedEnd] = useState(() => endOfWait(initialSeconds));
  const [timeLeft, start, , isRunning] = useCountdownTimer('mm:ss');

  useEffect(() => start(stampMillis > Date.now() ? stampMillis : namedEnd), [start, stampMillis, namedEnd]);

  return { isRunning, timeLeft, waitFor: (seconds?: number) => setNamedEnd(endOfWait(seconds)) };
}
