import { useEffect, useEffectEvent } from 'react';

import { guarded } from './guarded';
import { SessionNumber } from './SessionNumber';

/** For what is mounted for the life of the app: screens end with a log-out, but its state would reach the next user. */
export function useOnLogout(forget: () => void) {
  // The log-out must go on, whatever happens here.
  const onRaise = useEffectEvent(() => void guarded('useOnLogout', forget));
  useEffect(() => SessionNumber.onRaise(() => onRaise()), []);
}
