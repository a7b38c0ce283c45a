import { useLayoutEffect, useState } from 'react';

import { createReviewGuard } from '@/ui/controls/doubleTap';

/** `createReviewGuard` for a panel whose state says whether it is open. Returns whether its button may act now. */
export function useReviewGuard(isOpen: boolean) {
  const [guard] = useState(createReviewGuard);
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    guard.open();
    return guard.close;
  }, [guard, isOpen]);
  return guard.isReady;
}
