import { useSelector } from 'react-redux';

import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

/** The chip is 70 high and floats 10 above the bottom. */
const CHIP_SPACE = 90;

/**
 * The space to leave at the end of a list on which the ticket's chip can lie: `usual`, or enough to scroll the last row
 * clear of the chip. It depends only on whether there is a ticket, so a list does not jump when the chip comes and goes.
 */
export const useSpaceForTicketChip = (usual = 0) =>
  useSelector(SportsBookSelectors.getCartItemsCount) > 0 ? Math.max(usual, CHIP_SPACE) : usual;
