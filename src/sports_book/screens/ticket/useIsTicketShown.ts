import { useEffect, useState } from 'react';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { isTicketShownIn } from '@/ui/screen/isTicketShownIn';

function isShownNow() {
  const root = RootNavigation.getRootState();
  return !root || isTicketShownIn(root);
}

/** Whether the current screen shows the ticket, its chip and the confirmation. */
export function useIsTicketShown() {
  const [isShown, setShown] = useState(isShownNow);
  useEffect(() => RootNavigation.navigationRef.addListener('state', () => setShown(isShownNow())), []);
  return isShown;
}
