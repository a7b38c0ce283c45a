/*
 * Decodes picks, each with its selections and the sources of its stake, and the report that
 * returns picks page by page. `AdapterSBPick.decode` is the shared centre: the report and the
 * replies to placing picks all list picks through it. Fields that a server may leave out get a
 * fixed default here, so readers of the derived types need no checks for missing values.
 */
import { PickType } from '@/common/codes/AppEnumerations';
import { EnumValidators } from '@/model/decoding/EnumValidators';
import { codeOf, constant, from, listOf, message, record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import type { EmojiMapping } from '@/model/social/feed';

export class Adapter__SB_Pick_Selection {
  /**
   * The selection carries its own texts for the event, market and channel, so it can be displayed
   * without the feed's market. A missing `proposal_fkey` becomes `unknown`, which must not be
   * taken for the key of a real proposal.
   */
  static readonly decode = record({
    id: Check.assertPositiveInteger,
    is_conflict_in_play: Check.assertBoolean,
    in_play_state_desc: Check.assertOptionalString,
    settled_timestamp_utc: Check.assertPositiveIntegerOrZero,
    state: EnumValidators.validatePickSelectionState,
    channel_id: Check.assertPositiveInteger,
    event_start_timestamp_utc: Check.assertPositiveInteger,
    coeff: Check.assertAnyInteger,
    t_141_selection_name: Check.assertNonEmptyString,
    t_142_selection_param_1: Check.assertOptionalString,
    t_131_market_name: Check.assertNonEmptyString,
    t_132_market_note: Check.assertOptionalString,
    t_121_event_info: Check.assertNonEmptyString,
    conflict_fkey: Check.assertNonEmptyString,
    market_fkey: Check.assertNonEmptyString,
    proposal_fkey: withDefault(Check.assertNonEmptyString, 'unknown'),
    is_copy_available: Check.assertBoolean,
    channel_name: withDefault(Check.assertOptionalString, ''),
  });
}

export interface Data__SB_Pick_Selection extends ReturnType<typeof Adapter__SB_Pick_Selection.decode> {}

/** The part of a cash stake that came from one play-through pod. */
class AdapterPickPlayThoroughPod {
  /**
   * A pod may have contributed 0, whereas the pick's own `risk_amount` must be above 0.
   */
  static readonly decode = record({
    risk_amount: Check.assertPositiveIntegerOrZero,
    pod_fkey: Check.assertNonEmptyString,
    v_info: Check.assertNonEmptyString,
    v_sub_info: Check.assertOptionalString,
  });
}

export interface Data__SB_Pick_Pod extends ReturnType<typeof AdapterPickPlayThoroughPod.decode> {}

export class AdapterSBPick {
  /**
   * A pick sent without a user gets `userId` 0 and an empty `username`, so 0 has to be read as "no
   * user given". Missing `play_through_data` turns into an empty pod list that can be looped over
   * directly. The two reaction fields are fixed values and not read from the reply, which keeps
   * them present in the type.
   */
  static readonly decode = record({
    id: Check.assertPositiveInteger,
    created_timestamp_utc: Check.assertPositiveInteger,
    /** 0 while the pick is open. */
    settled_timestamp_utc: Check.assertPositiveIntegerOrZero,
    state: EnumValidators.validatePickSelectionState,
    type: codeOf(PickType),
    currency: EnumValidators.validatePickCurrency,
    // Cents or whole coins, by the currency.
    risk_amount: Check.assertPositiveInteger,
    payout_amount: Check.assertAnyInteger,
    coeff: Check.assertAnyInteger,
    selections: listOf(Adapter__SB_Pick_Selection.decode),
    userId: from('user_id', withDefault(Check.assertPositiveIntegerOrZero, 0)),
    username: withDefault(Check.assertOptionalString, ''),
    stake_category: Check.assertPositiveInteger,
    copy_count: Check.assertOptionalInteger,
    play_through_data: withDefault(record({ pods: listOf(AdapterPickPlayThoroughPod.decode) }), { pods: [] }),
    // Only the social server provides reactions.
    emoji_mapping: constant<EmojiMapping | null>(null),
    reactions_count: constant(0),
  });
}

export interface Data__SB_Pick extends ReturnType<typeof AdapterSBPick.decode> {}

export class AdapterGetPicksReportResponse {
  /**
   * The decoder only checks that `merge_code` is positive and does not act on it, so the caller
   * has to look at the code before merging `picks` into what it already holds.
   */
  static readonly decode = message('QCM__Get_Picks_Report__Response', {
    picks: listOf(AdapterSBPick.decode),
    /** 3050: ignore this page. 3051 with an empty page: there are no more. */
    merge_code: Check.assertPositiveInteger,
  });
}
