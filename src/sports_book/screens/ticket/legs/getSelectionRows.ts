import { PickType } from '@/common/codes/AppEnumerations';
import { AppUtils } from '@/store/AppUtils';
import { createSelector, KEEP_EQUAL_RESULT } from '@/store/selectors/createSelector';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

/** A leg's position in the list. It has none of the leg's data, so typing an amount does not re-render the list. */
export interface SelectionPlace {
  readonly groupId: string;
  readonly showSGPHeader: boolean;
  /** In SGP+, whether this is the last leg of its event; otherwise, the last of the ticket. */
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
