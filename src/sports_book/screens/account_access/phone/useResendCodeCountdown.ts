import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useCountdownTimer } from '@/ui/useCountdownTimer';

import { isSignInMode } from './phoneRequests';
import type { PhoneVerificationMode } from '../shared/verificationModes';

const endOfWait = (seconds = 0) => Date.now() + seconds * 1000;

/** The wait for the next code: until the profile's stamp, or else for the seconds that the server has named. */
export function useResendCodeCountdown(mode: PhoneVerificationMode, initialSeconds?: number) {
  const storedStamp = useSelector(CoreSelectors.Attributes.phoneNextStamp);
  // Whoever signs in is not the owner of a profile that an abandoned claim has left in the store.
  const stampMillis = isSignInMode(mode) ? 0 : storedStamp * 1000;
  const [namedEnd, setNamedEnd] = useState(() => endOfWait(initialSeconds));
  const [timeLeft, start, , isRunning] = useCountdownTimer('mm:ss');

  useEffect(() => start(stampMillis > Date.now() ? stampMillis : namedEnd), [start, stampMillis, namedEnd]);

  return { isRunning, timeLeft, waitFor: (seconds?: number) => setNamedEnd(endOfWait(seconds)) };
}
