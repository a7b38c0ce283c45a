import { countBy } from 'es-toolkit/array';

import { Constants } from '@/common/config/Constants';
import { AppUtils } from '@/store/AppUtils';
import type { Data__SB_SuperMarketConflictShelf } from '@/store/records/SuperMarket';
import type { AppState } from '@/store/rootReducer';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { createSelector, KEEP_EQUAL_RESULT } from '@/store/selectors/createSelector';
import { getBetSupermarket, getChannels, getEvents } from '@/store/selectors/inputs';

const liveEvents = createSelector([getEvents], (events) => events.filter((event) => event.isLive));
const offersEvents = createSelector([getEvents], (events) =>
  events.filter((event) => event.filter_ids.has(Constants.offersChannelId)),
);

export const Channels = {
  allChannels: getChannels,
  dashboardChannels: createSelector([getChannels], (channels) => channels.filter((channel) => channel.dash_pos > 0)),
  allSportsChannels: createSelector([getChannels], (channels) =>
    ChannelUtils.sortChannelsByAllSportsPos(
      channels.filter((channel) => channel.allsports_pos > 0),
      'desc',
    ),
  ),
  liveChannels: createSelector(
    [getChannels, liveEvents],
    (channels, events) =>
      ChannelUtils.sortLiveChannels(
        channels.filter(
          ({ id }) =>
            id !== Constants.homeChannelId &&
            id !== Constants.liveChannelId &&
            events.some((event) => event.filter_ids.has(id)),
        ),
      ),
    KEEP_EQUAL_RESULT,
  ),
  offersChannels: createSelector(
    [getChannels, offersEvents],
    (channels, events) =>
      ChannelUtils.sortChannelsById(
        channels.filter(({ id }) => id > -1 && events.some((event) => event.offer_type === id)),
      ),
    KEEP_EQUAL_RESULT,
  ),
};

/** The proposals of an offer's first showcase market identify the game that the offer is about. */
function isOfferAbout(gameId: string, offer: Data__SB_SuperMarketConflictShelf | undefined) {
  return offer?.markets
    .find(ProposalUtils.isMarketShowcase)
    ?.groups.some((group) =>
      group.proposals.some((cell) => AppUtils.getEventFKeyPrefix(String(cell.t_303_related_conflict_id)) === gameId),
    );
}

export const Events = {
  rawEvents: getEvents,
  liveEventsCount: (state: AppState) => liveEvents(state).length,
  liveEventsCountMap: createSelector(
    [liveEvents],
    (events) => countBy(events, (event) => event.channelId),
    KEEP_EQUAL_RESULT,
  ),
  offersEventsCount: (state: AppState) => offersEvents(state).length,
  makeSelectEventBoostedOffers(conflictFkey: string) {
    const gameId = AppUtils.getEventFKeyPrefix(conflictFkey);
    return createSelector(
      [offersEvents, getBetSupermarket],
      (offers, shelves) =>
        conflictFkey ? offers.filter((offer) => isOfferAbout(gameId, shelves.get(offer.conflict_fkey))) : [],
      KEEP_EQUAL_RESULT,
    );
  },
};
