import { useEffect, useEffectEvent } from 'react';

import { logFailure } from './logFailure';
import { SessionNumber } from './SessionNumber';

/** For components that stay mounted across a logout: `forget` clears their state so the next user does not see it. */
export function useOnLogout(forget: () => void) {
  // An error here must not interrupt the logout.
  const onIncrement = useEffectEvent(() => void logFailure('useOnLogout', forget));
  useEffect(() => SessionNumber.onIncrement(() => onIncrement()), []);
}
