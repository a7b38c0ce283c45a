import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppUtils } from '@/store/AppUtils';
import type { LayoutMarket } from '@/store/records/SuperMarket';
import type { AppState } from '@/store/rootReducer';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { haveSameLayout } from '@/store/rules/haveSameLayout';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { createSelector } from '@/store/selectors/createSelector';
import { getBetSupermarket, getCartItems, getChannels, getEvents, getProposalsMap } from '@/store/selectors/inputs';

export const eventOf = (state: AppState, conflictFkey: string) =>
  AppUtils.getEventByConflictKey(getEvents(state), conflictFkey);

const NO_MARKETS: readonly LayoutMarket[] = [];

/**
 * An event's markets. A changed odd renews its market's record, but this returns the previous list until the layout
 * changes too, so the revisions and previous odds in it may be stale.
 */
function makeMarketLayouts(conflictFkey: string) {
  let kept = NO_MARKETS;
  // Compared with the latest list instead of the kept one, so that only the markets of the last update differ.
  let latest = NO_MARKETS;
  return (state: AppState) => {
    const markets = getBetSupermarket(state).get(conflictFkey)?.markets ?? NO_MARKETS;
    if (!haveSameLayout(latest, markets)) kept = markets;
    latest = markets;
    return kept;
  };
}

/** An event's markets by the code of each market class that lists them. */
export type MarketsByClassCode = Readonly<Record<number, readonly LayoutMarket[]>>;

function byClassCode(markets: readonly LayoutMarket[]): MarketsByClassCode {
  const lists: Record<number, LayoutMarket[]> = {};
  for (const market of markets) {
    const isListed = !ProposalUtils.isMarketAltProps(market);
    for (const code of market.market_class_codes) {
      // A class that has only alternative props still gets an empty list.
      const list = (lists[code] ??= []);
      if (isListed) list.push(market);
    }
  }
  return lists;
}

/** The selectors of an odds cell are plain look-ups: there are hundreds of cells, and memoising would cost more. */
export const marketSelectors = {
  makeMainBetProposal: (proposalFkey: string, conflictFkey: string) => (state: AppState) =>
    ProposalUtils.getBetProposalByProposalFkey(
      proposalFkey,
      conflictFkey,
      getProposalsMap(state),
      getBetSupermarket(state),
    ),

  makeIsEventBettingAvailable: (conflictFkey: string) => (state: AppState) => eventOf(state, conflictFkey) !== null,

  makeIsCartItemsIncludesProposalFactory: (groupId: string) => (state: AppState) =>
    getCartItems(state)[groupId] !== undefined,

  isOptionSelectedFactory: (proposalFkey: string, groupId: string) => (state: AppState) =>
    proposalFkey !== '' && getCartItems(state)[groupId]?.proposal_fkey === proposalFkey,

  makeMarketLayouts,

  makeMarketsMapByClassCode: (conflictFkey: string) =>
    createSelector([makeMarketLayouts(conflictFkey)], (markets) => byClassCode(markets)),

  makeMoreMarketsLoadingState: (event: Data__SB_SportEvent | null | undefined) => (state: AppState) =>
    ProposalUtils.areAllMarketsLoaded(getBetSupermarket(state), event),

  makeEventAndChannelByFkey: (conflictFkey: string) =>
    createSelector(
      [(state: AppState) => eventOf(state, conflictFkey), getChannels],
      (event, channels) => event && { event, channel: ChannelUtils.getChannelById(channels, event.channelId) },
    ),
};
