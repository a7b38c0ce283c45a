import { BetOrBetGroupStatus, MarketOfferSelectionChangeType } from '@/common/codes/AppEnumerations';
import { codeOf, constant, converted, from, record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

/** The server's `sgp_mode`: above 0, the offer may be a leg of a same-game parlay. */
export const usableForSGP = from(
  'sgp_mode',
  converted(Check.assertAnyInteger, (mode) => mode > 0),
);

/** One odds cell. Its two set keys and its revision depend on its position, so the market's decoder fills them in. */
export class AdapterSBBetProposal {
  static readonly decode = record({
    /** The ticket allows at most one selection from each radio set. */
    global_radio_set_check__fkey: from('grouping_tag', Check.assertOptionalString),
    is_usable_for_sgp: usableForSGP,
    proposal_fkey: Check.assertNonEmptyString,
    t_121_event_info: Check.assertNonEmptyString,
    t_131_market_name: Check.assertNonEmptyString,
    t_132_market_note: Check.assertOptionalString,
    t_141_selection_name: Check.assertNonEmptyString,
    t_142_selection_param_1: Check.assertOptionalString,
    t_151_cell_text_1: Check.assertOptionalString,
    t_201_sponsor_name: withDefault(Check.assertOptionalString, ''),
    t_202_sponsor_logo_url: withDefault(Check.assertOptionalString, ''),
    t_303_related_conflict_id: withDefault(Check.assertOptionalInteger, 0),
    status: codeOf(BetOrBetGroupStatus),
    type: Check.assertPositiveInteger,
    /** American odds. */
    coeff: Check.assertAnyInteger,
    coeff_updated_utc: Check.assertPositiveInteger,
    prev_coeff: Check.assertAnyInteger,
    change_type: codeOf(MarketOfferSelectionChangeType),
    leadership_flag: Check.assertPositiveIntegerOrZero,
    market_fkey: Check.assertNonEmptyString,
    /** The `proposal_type` of its column. */
    market_proposal_type: Check.assertPositiveIntegerOrZero,
    parlays_not_allowed: withDefault(Check.assertPositiveIntegerOrZero, 0),
    parlay_calibrate: Check.assertPositiveIntegerOrZero,
    /** The key of its event. */
    global_parlay_set_check__fkey: constant(''),
    revision_code: constant('default'),
    revision_id: constant(0),
    /** The influencer behind a boosted offer. */
    t_301_user_profile_fkey: withDefault(Check.assertOptionalString, ''),
    t_302_boosted_note: withDefault(Check.assertOptionalString, ''),
    group_fkey: Check.assertOptionalString,
    player_fkey: Check.assertOptionalString,
  });
}

export interface Data__SB_BetProposal extends ReturnType<typeof AdapterSBBetProposal.decode> {}
