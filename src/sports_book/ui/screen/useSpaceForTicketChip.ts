import { useState } from 'react';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { isTicketShownIn } from './isTicketShownIn';

/** The chip is 70 high and floats 10 above the bottom. */
export const CHIP_SPACE = 90;

/**
 * The space to leave at the end of a list: `usual`, or enough to scroll the last row clear of the ticket's chip. It
 * ignores that the chip goes when another screen opens, or the list would have moved when the user comes back.
 */
export function useSpaceForTicketChip(usual = 0) {
  const [isTicketScreen] = useState(() => isTicketShownIn(RootNavigation.getRootState()));
  const hasTicket = useSelector(SportsBookSelectors.getCartItemsCount) > 0;
  return isTicketScreen && hasTicket ? Math.max(usual, CHIP_SPACE) : usual;
}
