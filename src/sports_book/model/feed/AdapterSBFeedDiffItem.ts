/*
 * Decodes one item of a feed update into either a full market or a short withdrawal notice.
 * `AdapterSBFeedDiffItemAbstract.decode` reads the item type and the deactivate reason first,
 * refuses a foreign item type, and then lets the matching decoder read the same item. A full
 * market then passes through `completeProposals`, which copies market-level keys and the revision
 * down to its proposals, so that a proposal can be compared with others without its market at
 * hand. The interfaces are derived from the decoders, so a changed decoder field changes the type
 * as well.
 */
import { BetOrBetGroupStatus } from '@/common/codes/AppEnumerations';
import {
  choice,
  codeOf,
  converted,
  from,
  listOf,
  record,
  setOf,
  type Decoder,
  type WireOf,
} from '@/model/decoding/record';
import { refuse, ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterSBBetProposal, usableForSGP, type Data__SB_BetProposal } from './AdapterSBBetProposal';

/**
 * Both variants share this item type; another one is refused before either variant's decoder is
 * chosen.
 */
const MARKET_ITEM_TYPE = 101;

export class AdapterSBBetMarketVisualColumn {
  static readonly decode = record({
    proposal_type: Check.assertPositiveInteger,
    column_header_name: from('visual_name', Check.assertOptionalString),
  });
}

export interface Data__SB_BetMarket_VisualColumn extends ReturnType<typeof AdapterSBBetMarketVisualColumn.decode> {}

/** One row of a market. */
export class AdapterSBBetGroup {
  static readonly decode = record({
    group_tag: Check.assertOptionalString,
    leadership_flag: Check.assertPositiveIntegerOrZero,
    row_header_name: from('visual_name', Check.assertOptionalString),
    proposals: listOf(AdapterSBBetProposal.decode),
    player_fkey: Check.assertOptionalString,
  });
}

export interface Data__SB_BetGroup extends ReturnType<typeof AdapterSBBetGroup.decode> {}

const availableMarket = record({
  conflict_fkey: Check.assertNonEmptyString,
  market_fkey: Check.assertNonEmptyString,
  revision_id: Check.assertAnyInteger,
  is_usable_for_sgp: usableForSGP,
  /** The tabs of the event screen that list the market. */
  market_class_codes: setOf(Check.assertAnyInteger),
  item_type: Check.assertAnyInteger,
  deactivate_reason: Check.assertAnyInteger,
  /** The same in every event: favourite markets are stored by it. */
  xmarket_fkey: Check.assertNonEmptyString,
  weight: Check.assertAnyInteger,
  visual_name: Check.assertNonEmptyString,
  note: Check.assertOptionalString,
  status: codeOf(BetOrBetGroupStatus),
  visual_columns: from('headers', listOf(AdapterSBBetMarketVisualColumn.decode)),
  groups: listOf(AdapterSBBetGroup.decode),
  subfeed_code: Check.assertAnyInteger,
  player_fkey: Check.assertOptionalString,
});

export interface Data__SB_BetMarket extends ReturnType<typeof availableMarket> {}
export interface Data__SB_FeedDiffItem_BetMarket_Available extends Data__SB_BetMarket {}

/**
 * Lifts `readonly` from the decoded proposal so that `completeProposals` can assign to it; the
 * rest of the program keeps the read-only type.
 */
type OpenProposal = { -readonly [Field in keyof Data__SB_BetProposal]: Data__SB_BetProposal[Field] };

/**
 * Proposals of an event exclude each other when they share a grouping tag or, without one, a row.
 * These records were just decoded and are not shared yet, so they are mutated rather than copied.
 */
function completeProposals(market: Data__SB_BetMarket): Data__SB_FeedDiffItem_BetMarket_Available {
  const { conflict_fkey, market_fkey, revision_id } = market;
  market.groups.forEach(({ group_tag, proposals }) => {
    // Rows are told apart by `group_tag` within their market: event `e1`, market `m1` and tag `r2`
    // give `e1__m1__r2`, and two rows with the same tag get the same key.
    const rowKey = `${conflict_fkey}__${market_fkey}__${group_tag}`;
    proposals.forEach((proposal: OpenProposal) => {
      const groupingTag = proposal.global_radio_set_check__fkey;
      // A grouping tag is prefixed with the event alone, so `g5` becomes `e1__g5` in whichever
      // market of `e1` it occurs, and proposals of different markets can exclude each other. This
      // must run once per record: a second pass would turn `e1__g5` into `e1__e1__g5`.
      proposal.global_radio_set_check__fkey = groupingTag === '' ? rowKey : `${conflict_fkey}__${groupingTag}`;
      proposal.global_parlay_set_check__fkey = conflict_fkey;
      proposal.revision_id = revision_id;
    });
  });
  return market;
}

export class AdapterSBFeedDiffItemBetMarketAvailable {
  /**
   * The keys are filled in after the market has been decoded, so `completeProposals` can count on
   * non-empty event and market keys.
   */
  static readonly decode = converted(availableMarket, completeProposals);
}

export class AdapterSBFeedDiffItemBetMarketDeactivated {
  static readonly decode = record({
    subfeed_code: Check.assertAnyInteger,
    revision_id: Check.assertAnyInteger,
    item_type: Check.assertAnyInteger,
    deactivate_reason: Check.assertAnyInteger,
    conflict_fkey: Check.assertNonEmptyString,
    market_fkey: Check.assertNonEmptyString,
  });
}

export interface Data__SB_FeedDiffItem_BetMarket_Deactivated extends ReturnType<
  typeof AdapterSBFeedDiffItemBetMarketDeactivated.decode
> {}

export type Data__SB_FeedDiffItem =
  Data__SB_FeedDiffItem_BetMarket_Available | Data__SB_FeedDiffItem_BetMarket_Deactivated;

/**
 * Must apply the same test as the choice in `AdapterSBFeedDiffItemAbstract`; if the two differed,
 * a notice could be narrowed to a market whose `groups` do not exist.
 */
export const isAvailableMarket = (item: Data__SB_FeedDiffItem): item is Data__SB_FeedDiffItem_BetMarket_Available =>
  item.deactivate_reason === 0;

/** An item of a feed update: a market with all its offers, or a notice that the market was withdrawn. */
export class AdapterSBFeedDiffItemAbstract {
  static readonly decode: Decoder<
    Data__SB_FeedDiffItem,
    WireOf<typeof availableMarket | typeof AdapterSBFeedDiffItemBetMarketDeactivated.decode>
  > = choice(
    record({ item_type: Check.assertPositiveInteger, deactivate_reason: Check.assertAnyInteger }),
    ({ item_type, deactivate_reason }) => {
      if (item_type !== MARKET_ITEM_TYPE) refuse(`unexpected itemType [${item_type}]`);
      // With reason 0 the item must carry the whole market; with another value only the fields of
      // the notice are required.
      return deactivate_reason === 0
        ? AdapterSBFeedDiffItemBetMarketAvailable.decode
        : AdapterSBFeedDiffItemBetMarketDeactivated.decode;
    },
  );
}
