import { AppUtils } from '@/store/AppUtils';
import type { CartItems } from '@/store/records/ShoppingCart';
import { Data__SB_ShoppingCartProposalItem as Leg } from '@/store/records/ShoppingCartProposalItem';
import type { MainProposal } from '@/store/records/SuperMarket';
import type { SportsBookState } from '@/store/reducers/SportsBookState';
import { PickUtils } from '@/store/rules/PickUtils';
import { ProposalUtils } from '@/store/rules/ProposalUtils';

/** What the copied pick or proposal says about one leg. The ticket shows this if the store lacks the proposal. */
export interface LegSource extends Partial<MainProposal> {
  readonly proposal_fkey: string;
  readonly conflict_fkey: string;
}

const shownTexts = [
  't_121_event_info',
  't_131_market_name',
  't_141_selection_name',
  't_142_selection_param_1',
] as const;

/** Null also for a proposal of a market that is loaded only when its game is opened. */
const storedProposal = (proposalKey: string, eventKey: string, { proposals, bet_supermarket }: SportsBookState) =>
  ProposalUtils.getBetProposalByProposalFkey(
    proposalKey,
    eventKey,
    proposals,
    bet_supermarket.shelves_by_conflict_fkey,
  );

export const isInStore = (leg: Leg, state: SportsBookState) =>
  storedProposal(leg.proposal_fkey, leg.event.conflict_fkey, state) !== null;

/** One ticket leg for each source, in order; null where the store lacks the event. */
export function legsOf(sources: readonly LegSource[], state: SportsBookState) {
  return sources.map((source, position) => {
    const { proposal_fkey } = source;
    // By prefix, because an event's key changes when its game starts.
    const event = AppUtils.getEventByConflictKeyPrefix(state.events, source.conflict_fkey);
    if (!event) return null;
    const stored = storedProposal(proposal_fkey, event.conflict_fkey, state);
    if (stored) return new Leg(event, stored);

    // The radio group is unknown, so the proposal's key stands in. Legs that came without one share a placeholder.
    const isRepeated = sources.findIndex((other) => other.proposal_fkey === proposal_fkey) < position;
    const global_radio_set_check__fkey = isRepeated ? `${proposal_fkey}_${position}` : proposal_fkey;
    return new Leg(event, ProposalUtils.makePartiallyValidProposal({ ...source, global_radio_set_check__fkey }));
  });
}

/** Whether the event, the market and the selection read as the feed offers them now. */
export function isAsOffered(source: LegSource, state: SportsBookState) {
  const event = AppUtils.getEventByConflictKeyPrefix(state.events, source.conflict_fkey);
  const stored = event && storedProposal(source.proposal_fkey, event.conflict_fkey, state);
  return !!stored && shownTexts.every((text) => source[text] === stored[text]);
}

/** The leg itself, unless it cannot be played and its market offers the same side on another line. */
export function replaceIfUnavailable(leg: Leg, state: SportsBookState) {
  if (ProposalUtils.offerFor(leg, state)) return leg;
  const shelves = state.bet_supermarket.shelves_by_conflict_fkey;
  return PickUtils.getCartItemForReplacement(shelves, state.proposals, leg, leg.event) ?? leg;
}

/** Null unless the ticket can hold all the legs: none may be missing, and no two may exclude each other. */
export function cartItemsOf(legs: readonly (Leg | null)[]): CartItems | null {
  const items = Object.fromEntries(legs.flatMap((leg) => (leg ? [[leg.group_id, leg] as const] : [])));
  return Object.keys(items).length === legs.length ? items : null;
}
