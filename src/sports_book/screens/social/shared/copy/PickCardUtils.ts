import { uniq } from 'es-toolkit/array';

import { PickSelectionState, PickType, UIConstants } from '@/common/codes/AppEnumerations';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { FriendProposal, PopularParlayLeg, PopularProposal } from '@/model/social/eventStats';
import type { CarriedPick } from '@/model/social/sharedPicks';
import { SocialUtils } from '@/model/social/SocialUtils';
import { type CardPick, isCarriedPick, isOwnPick, pickKeyOf } from '@/screens/social/shared/pick_card/CardPick';
import {
  addReactionLocally,
  otherUsersReactionsInPick,
  removeReactionLocally,
  userReactionInPick,
} from '@/screens/social/shared/reactions/emojiMappings';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { CoreCopyPickAction, CoreUpdateCartItemAction, CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { AppUtils } from '@/store/AppUtils';
import type { Data__SB_ShoppingCart } from '@/store/records/ShoppingCart';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { cartItemsOf, isAsOffered, isInStore, type LegSource, legsOf, replaceIfUnavailable } from './copiedLegs';

export type ProposalToCopy = PopularProposal | PopularParlayLeg | FriendProposal;

const sportsBook = () => AppStore.staticGetState().sportsBook;
const showError = AppUIShowModalDialogAction.dispatchShowErrorDialog;
const showUnavailable = () => showError('Pick Unavailable', 'The pick you are trying to copy is no longer available.');

/** Loads the proposals' events, markets and odds into the store. Resolves to whether the copy can go on. */
async function syncFeed(proposal_fkeys: string[]) {
  const session = new SessionGuard();
  const result = await SportsBookBIF.blocking_sync_feed_for_proposals({ proposal_fkeys });
  if (!session.isCurrent) return false;
  if (result.is_error) {
    showError(`Error [${result.exception?.error_code}]`, 'Sorry, you cannot copy this pick at the moment.');
  }
  return !result.is_error;
}

function isCopyPickAvailable({ type, state, selections }: CardPick, events: readonly Data__SB_SportEvent[]) {
  return (
    type !== PickType.CONST_84_SAME_GAME_PARLAY_PLUS &&
    state === PickSelectionState.CONST_501_PENDING &&
    selections.every(({ is_conflict_in_play, conflict_fkey }) => {
      const event = AppUtils.getEventByConflictKey(events, conflict_fkey);
      // The leg's flag is as old as the reply that brought it; the event is current.
      return !!event && !event.isLive && !is_conflict_in_play;
    })
  );
}

/** Whether a pick that a chat message describes would put exactly the legs into the ticket that its card shows. */
function isHonest({ selections }: CarriedPick) {
  const { channels } = sportsBook().config;
  // The card leaves out the legs of unknown channels.
  return selections.every(
    (leg) => isAsOffered(leg, sportsBook()) && ChannelUtils.getChannelById(channels, leg.channel_id),
  );
}

/** Sets the pick type too, because the ticket keeps the one that the user has chosen until it is empty. */
function replaceTicket(copy: Pick<Data__SB_ShoppingCart, 'items' | 'sourcePick'>, pickType: PickType) {
  CoreCopyPickAction.dispatchCopyPick(copy);
  CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(pickType);
}

/** Replaces the ticket with the pick and switches to coins, whatever the pick's currency. */
async function handleCopyPressImpl(pick: CardPick) {
  MixPanelGeneral.trackActivityFeedCopyPress(isOwnPick(pick) ? pick.userId : pick.user_fkey);
  const { selections } = pick;
  const proposalFKeys = selections.map(({ proposal_fkey }) => proposal_fkey);
  if (!(await syncFeed(proposalFKeys))) return;

  const legs = legsOf(selections, sportsBook());
  const missingIds = uniq(selections.filter((_, position) => !legs[position]).map(({ id }) => id));
  if (missingIds.length > 0) {
    return showError('Error', missingIds.map((id) => `- Cannot copy selection №${id}, event is missing\n`).join(''));
  }
  const items = cartItemsOf(legs);
  if (!items || (isCarriedPick(pick) && !isHonest(pick))) return showUnavailable();

  CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__333__QUARN_COINS);
  const pickFKey = SocialUtils.toValidPickFkey(pickKeyOf(pick));
  replaceTicket(
    { items, sourcePick: { pickFKey, proposalFKeys } },
    selections.length > 1 ? PickType.CONST_82_PARLAY : PickType.CONST_81_STRAIGHT,
  );
}

const sourceOf = (proposal: ProposalToCopy): LegSource => ({
  proposal_fkey: proposal.proposal_fkey,
  conflict_fkey: proposal.event_fkey,
  market_fkey: proposal.market_fkey,
  group_fkey: proposal.group_fkey,
  market_proposal_type: proposal.proposal_type,
  t_141_selection_name: proposal.selection_name,
  t_131_market_name: proposal.market_name,
  t_121_event_info: 'event_info' in proposal ? proposal.event_info : undefined,
});

/** Copies from the data in the store. Returns false, with the ticket unchanged, if that is not enough. */
function tryCopy(sources: readonly LegSource[], pickType: PickType, { isSynced }: { isSynced: boolean }) {
  const state = sportsBook();
  const legs = legsOf(sources, state);
  if (!isSynced && !legs.every((leg) => leg && isInStore(leg, state))) return false;
  const items = cartItemsOf(legs.map((leg) => leg && replaceIfUnavailable(leg, state)));
  if (!items) return false;

  const [first, second] = Object.values(items);
  if (second) {
    replaceTicket({ items, sourcePick: null }, pickType);
  } else if (first) {
    if (!isSynced && !ProposalUtils.offerFor(first, state)) return false;
    CoreUpdateCartItemAction.dispatchToggleCartItem(first);
  }
  return true;
}

/**
 * Several proposals replace the ticket, as a pick of this type. A single one is toggled, like an odds cell. The currency
 * stays.
 */
async function copyProposals(proposals: readonly ProposalToCopy[], type = PickType.CONST_82_PARLAY) {
  const sources = proposals.map(sourceOf);
  // The ticket offers visitors no SGP+.
  const pickType = AppSelectors.isAuthenticated(AppStore.staticGetState()) ? type : PickType.CONST_82_PARLAY;
  if (tryCopy(sources, pickType, { isSynced: false })) return;
  if (!(await syncFeed(sources.map(({ proposal_fkey }) => proposal_fkey)))) return;
  if (!tryCopy(sources, pickType, { isSynced: true })) showUnavailable();
}

/** Copies other players' choices into the ticket, every leg or none, and reads and changes the reactions to a pick. */
export const PickCardUtils = {
  isCopyPickAvailable,
  handleCopyPressImpl,
  copyProposals,
  userReactionInPick,
  otherUsersReactionsInPick,
  removeReactionLocally,
  addReactionLocally,
  extractMyReaction: userReactionInPick,
} as const;
