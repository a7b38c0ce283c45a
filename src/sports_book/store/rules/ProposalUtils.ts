import {
  BetOrBetGroupStatus,
  BetProposalTypes,
  EventStatus,
  MarketChangesTimestamps,
  MarketOfferSelectionChangeType as Change,
  PickType,
} from '@/common/codes/AppEnumerations';
import { ServerClock } from '@/common/time/ServerClock';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { Data__SB_BetProposal } from '@/model/feed/AdapterSBBetProposal';
import {
  type Data__SB_BetMarket,
  type Data__SB_FeedDiffItem,
  isAvailableMarket,
} from '@/model/feed/AdapterSBFeedDiffItem';
import { AppUtils } from '@/store/AppUtils';
import type { CartItems } from '@/store/records/ShoppingCart';
import type {
  Data__SB_ShoppingCartProposalItem,
  PartiallyValidProposal,
} from '@/store/records/ShoppingCartProposalItem';
import type { CellProposal, LayoutMarket, MainProposal, ProposalsMap, Shelves } from '@/store/records/SuperMarket';
import type { SportsBookState } from '@/store/reducers/SportsBookState';

const ALT_PROPS_SUBFEEDS_ABOVE = 2_000_000;
const SHOWCASE_SUBFEEDS_ABOVE = 3_000_000;
const NOT_AVAILABLE = 'N/A';

type Offers = Pick<SportsBookState, 'events' | 'proposals' | 'bet_supermarket'>;
type InSubfeed = Pick<LayoutMarket, 'subfeed_code'>;

const isRecent = (changedAt = 0) =>
  ServerClock.get_latest_known_server_utc_stamp_millis() - changedAt <
  MarketChangesTimestamps.CONST_CHANGE_TIME_DIFFERENCE;

// The stored forms are written out field by field: they are built for every proposal of every frame, and on Hermes an
// object literal is several times faster than a spread or a loop over keys.
export class ProposalUtils {
  static toCellLocalProposal(proposal: Data__SB_BetProposal): CellProposal {
    return {
      proposal_fkey: proposal.proposal_fkey,
      t_151_cell_text_1: proposal.t_151_cell_text_1,
      type: proposal.type,
      t_132_market_note: proposal.t_132_market_note,
      t_201_sponsor_name: proposal.t_201_sponsor_name,
      t_301_user_profile_fkey: proposal.t_301_user_profile_fkey,
      t_141_selection_name: proposal.t_141_selection_name,
      t_131_market_name: proposal.t_131_market_name,
      t_302_boosted_note: proposal.t_302_boosted_note,
      t_202_sponsor_logo_url: proposal.t_202_sponsor_logo_url,
      t_303_related_conflict_id: proposal.t_303_related_conflict_id,
      prev_coeff: proposal.prev_coeff,
    };
  }

  static toMainLocalProposal(proposal: Data__SB_BetProposal): MainProposal {
    return {
      proposal_fkey: proposal.proposal_fkey,
      t_121_event_info: proposal.t_121_event_info,
      t_131_market_name: proposal.t_131_market_name,
      t_141_selection_name: proposal.t_141_selection_name,
      t_142_selection_param_1: proposal.t_142_selection_param_1,
      status: proposal.status,
      coeff: proposal.coeff,
      coeff_updated_utc: proposal.coeff_updated_utc,
      change_type: proposal.change_type,
      leadership_flag: proposal.leadership_flag,
      market_fkey: proposal.market_fkey,
      market_proposal_type: proposal.market_proposal_type,
      parlays_not_allowed: proposal.parlays_not_allowed,
      parlay_calibrate: proposal.parlay_calibrate,
      global_radio_set_check__fkey: proposal.global_radio_set_check__fkey,
      global_parlay_set_check__fkey: proposal.global_parlay_set_check__fkey,
      revision_code: proposal.revision_code,
      revision_id: proposal.revision_id,
      is_usable_for_sgp: proposal.is_usable_for_sgp,
      group_fkey: proposal.group_fkey,
      player_fkey: proposal.player_fkey,
    };
  }

  static toBetLocalMarket(market: Data__SB_BetMarket): LayoutMarket {
    return {
      ...market,
      groups: market.groups.map((group) => ({
        group_tag: group.group_tag,
        leadership_flag: group.leadership_flag,
        row_header_name: group.row_header_name,
        proposals: group.proposals.map(ProposalUtils.toCellLocalProposal),
        player_fkey: group.player_fkey,
      })),
    };
  }

  /** A withdrawn market has no proposals and stays as it is. */
  static toBetLocalMarkets(items: readonly Data__SB_FeedDiffItem[]) {
    return items.map((item) => (isAvailableMarket(item) ? ProposalUtils.toBetLocalMarket(item) : item));
  }

  static getProposalsFromSingleMarket<Proposal>(market: {
    readonly groups: readonly { readonly proposals: readonly Proposal[] }[];
  }): Proposal[] {
    return market.groups.flatMap((group) => group.proposals);
  }

  /** The proposal as the event's shelf lists it, without odds. */
  static getBetProposalByConflictFkey(
    conflictFkey: string,
    proposalFkey: string,
    shelves: Shelves,
  ): CellProposal | null {
    const proposals = shelves
      .get(conflictFkey)
      ?.markets.flatMap((market) => ProposalUtils.getProposalsFromSingleMarket(market));
    return proposals?.find((proposal) => proposal.proposal_fkey === proposalFkey) ?? null;
  }

  /** The map keeps the odds of removed markets, so a proposal is returned only while the event's shelf lists it. */
  static getBetProposalByProposalFkey(
    proposalFkey: string,
    conflictFkey: string,
    proposals: ProposalsMap,
    shelves: Shelves,
  ): MainProposal | null {
    return shelves.get(conflictFkey)?.proposalKeys.has(proposalFkey) ? (proposals.get(proposalFkey) ?? null) : null;
  }

  /** OTB is "off the board": the proposal or its whole event is suspended. */
  static isProposalOTB(status: number | undefined, eventLiveStatus: number | undefined) {
    return status === BetOrBetGroupStatus.CONST_748_SUSPENDED || eventLiveStatus === EventStatus.CONST_748_SUSPENDED;
  }

  /** @param event the current event from the store, never the leg's snapshot */
  static isSelectionUnavailable(proposal: MainProposal | null, event: Data__SB_SportEvent | null) {
    return !proposal || !event || ProposalUtils.isProposalOTB(proposal.status, event.live_status);
  }

  /** The leg's proposal as it is offered now; null while the leg cannot be played. */
  static offerFor(leg: Data__SB_ShoppingCartProposalItem, { events, proposals, bet_supermarket }: Offers) {
    const { conflict_fkey } = leg.event;
    const shelves = bet_supermarket.shelves_by_conflict_fkey;
    const live = ProposalUtils.getBetProposalByProposalFkey(leg.proposal_fkey, conflict_fkey, proposals, shelves);
    const event = AppUtils.getEventByConflictKey(events, conflict_fkey);
    return ProposalUtils.isSelectionUnavailable(live, event) ? null : live;
  }

  static isMarketShowcase(market: InSubfeed) {
    return market.subfeed_code > SHOWCASE_SUBFEEDS_ABOVE;
  }

  static isMarketAltProps(market: InSubfeed) {
    return market.subfeed_code > ALT_PROPS_SUBFEEDS_ABOVE && market.subfeed_code < SHOWCASE_SUBFEEDS_ABOVE;
  }

  /** An event's showcase markets arrive with the event list; the others load only when the event is opened. */
  static areAllMarketsLoaded(shelves: Shelves, event: Data__SB_SportEvent | null | undefined) {
    const markets = (event && shelves.get(event.conflict_fkey)?.markets) ?? [];
    return markets.some((market) => !ProposalUtils.isMarketShowcase(market));
  }

  static getMoneylineProposal(proposals: readonly CellProposal[]) {
    return proposals.find((proposal) => proposal.type === BetProposalTypes.CONST_7791);
  }

  static getMarketByFkey(markets: readonly LayoutMarket[] | undefined, marketFkey: string) {
    return markets?.find((market) => market.market_fkey === marketFkey) ?? null;
  }

  static isMarketUp(change: Change | undefined, changedAt: number | undefined) {
    return (
      (change === Change.CONST_131_OUTCOME_PARAM_1_UP || change === Change.CONST_135_COEFF_UP) && isRecent(changedAt)
    );
  }

  static isMarketDown(change: Change | undefined, changedAt: number | undefined) {
    return (
      (change === Change.CONST_132_OUTCOME_PARAM_1_DOWN || change === Change.CONST_136_COEFF_DOWN) &&
      isRecent(changedAt)
    );
  }

  /**
   * While a pick is being submitted, new odds for one of its legs are applied only if they are better. A moved line is
   * always applied: the request has no line, so a resubmit would be booked on a line that the user has not seen.
   */
  static isHeldBackDuringSubmit(proposal: MainProposal, items: CartItems) {
    const item = items[proposal.global_radio_set_check__fkey];
    if (!item) return false;
    const hasLineMoved =
      proposal.proposal_fkey === item.proposal_fkey &&
      proposal.t_142_selection_param_1 !== item.t_142_selection_param_1;
    return proposal.revision_id > item.revisionId && proposal.coeff <= item.coeff && !hasLineMoved;
  }

  /** The proposals whose odds may be applied now. */
  static staleProposalsUpdates<Proposal extends MainProposal>(
    proposals: readonly Proposal[],
    items: CartItems,
    isTicketProcessing: boolean,
  ) {
    return proposals.filter(
      (proposal) => !isTicketProcessing || !ProposalUtils.isHeldBackDuringSubmit(proposal, items),
    );
  }

  /**
   * Whether the live line (such as -3.5) or odds differ from the leg's. An SGP+ pick is submitted at its quote, so the
   * odds of its legs do not count.
   */
  static hasPriceMoved(item: Data__SB_ShoppingCartProposalItem, live: MainProposal, pickType: PickType) {
    const doOddsCount = pickType !== PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
    return live.t_142_selection_param_1 !== item.t_142_selection_param_1 || (doOddsCount && live.coeff !== item.coeff);
  }

  /** Whether the user has something to accept before the cart may be sent. */
  static detectChanges(
    items: CartItems,
    proposals: ProposalsMap,
    shelves: Shelves,
    events: readonly Data__SB_SportEvent[],
    pickType: PickType,
  ) {
    return Object.values(items).some((item) => {
      const { conflict_fkey } = item.event;
      const live = ProposalUtils.getBetProposalByProposalFkey(item.proposal_fkey, conflict_fkey, proposals, shelves);
      return (
        !live ||
        item.isReplaced ||
        ProposalUtils.isProposalOTB(live.status, AppUtils.getEventByConflictKey(events, conflict_fkey)?.live_status) ||
        live.t_141_selection_name !== item.t_141_selection_name ||
        ProposalUtils.hasPriceMoved(item, live, pickType)
      );
    });
  }

  static makePartiallyValidProposal(source: Partial<MainProposal>): PartiallyValidProposal {
    return {
      ...source,
      t_131_market_name: source.t_131_market_name || NOT_AVAILABLE,
      coeff: source.coeff || 100,
      t_141_selection_name: source.t_141_selection_name || NOT_AVAILABLE,
      market_fkey: source.market_fkey ?? '',
      t_121_event_info: source.t_121_event_info || NOT_AVAILABLE,
    };
  }
}
