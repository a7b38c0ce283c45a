import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';

import { PickType } from '@/common/codes/AppEnumerations';
import { CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

const setPickType = CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType;

/**
 * Derives the pick type from the legs. Returns a setter for a manual choice, which lasts until the cart is empty or a
 * copied pick brings another type.
 */
export function useAutomaticPickType() {
  const manualType = useRef<PickType>(null);
  const pickType = useSelector(SportsBookSelectors.getCartPickType);
  const legCount = useSelector(SportsBookSelectors.getCartItemsCount);
  const hasLegsOfOneGame = useSelector(SportsBookSelectors.getIsRecentParlaySelectionsBelongToSameGame);
  const isSignedIn = useSelector(AppSelectors.isAuthenticated);

  useEffect(() => {
    if (manualType.current !== pickType) manualType.current = null;
    if (legCount === 0) {
      manualType.current = null;
      setPickType(PickType.CONST_81_STRAIGHT);
    } else if (legCount > 1 && manualType.current === null) {
      const fitting =
        hasLegsOfOneGame && isSignedIn ? PickType.CONST_84_SAME_GAME_PARLAY_PLUS : PickType.CONST_82_PARLAY;
      if (fitting !== pickType) setPickType(fitting);
    }
  }, [pickType, legCount, hasLegsOfOneGame, isSignedIn]);

  return (chosen: PickType) => {
    manualType.current = chosen;
    setPickType(chosen);
  };
}
