import { PickType } from '@/common/codes/AppEnumerations';
import { AppUtils } from '@/store/AppUtils';
import { createSelector, KEEP_EQUAL_RESULT } from '@/store/selectors/createSelector';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

/** Where a leg stands among its neighbours. It holds nothing of the leg, so a typed amount leaves the list alone. */
export interface SelectionPlace {
  readonly groupId: string;
  readonly showSGPHeader: boolean;
  /** In SGP+ the last of its event, otherwise of the ticket. */
  readonly isLast: boolean;
  readonly hasSeparator: boolean;
}

export const getSelectionRows = createSelector(
  [SportsBookSelectors.getCartItems, SportsBookSelectors.getCartPickType],
  (items, pickType): readonly SelectionPlace[] =>
    AppUtils.sortProposalEntriesByConflictFkey(pickType, Object.values(items)).map((leg, index, legs) => {
      const next = legs[index + 1];
      const endsEvent =
        pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS && next?.t_121_event_info !== leg.t_121_event_info;
      return {
        groupId: leg.group_id,
        showSGPHeader: legs[index - 1]?.t_121_event_info !== leg.t_121_event_info,
        isLast: !next || endsEvent,
        hasSeparator: next !== undefined && (pickType === PickType.CONST_81_STRAIGHT || endsEvent),
      };
    }),
  KEEP_EQUAL_RESULT,
);
