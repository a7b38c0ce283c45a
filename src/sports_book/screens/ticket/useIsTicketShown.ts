import { useEffect, useState } from 'react';

import { RootNavigation } from '@/common/navigation/RootNavigation';

import { isTicketShownIn } from './isTicketShownIn';

/** Whether the current screen shows the ticket, its chip and the confirmation. */
export function useIsTicketShown() {
  const [isShown, setShown] = useState(true);
  useEffect(
    () =>
      RootNavigation.navigationRef.addListener('state', () => setShown(isTicketShownIn(RootNavigation.getRootState()))),
    [],
  );
  return isShown;
}
