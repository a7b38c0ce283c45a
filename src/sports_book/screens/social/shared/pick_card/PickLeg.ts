import type { CurrencyMode, PickType } from '@/common/codes/AppEnumerations';
import type { Data__SB_Pick_Selection } from '@/model/picks/AdapterSBPick';

/** The selection fields that a card reads. Both the user's own picks and feed picks have them. */
export type PickLeg = Pick<
  Data__SB_Pick_Selection,
  | 'channel_id'
  | 'channel_name'
  | 'event_start_timestamp_utc'
  | 'is_conflict_in_play'
  | 'state'
  | 'coeff'
  | 't_141_selection_name'
  | 't_142_selection_param_1'
  | 't_131_market_name'
  | 't_132_market_note'
  | 't_121_event_info'
  | 'conflict_fkey'
>;

/** A row shows one leg in the colours of its pick: `type`, `currency` and `state` are the pick's. */
export interface PickLegProps {
  readonly selection: PickLeg;
  readonly type: PickType;
  readonly currency: CurrencyMode;
  readonly state: number;
}
