/*
 * Makes a selector for the events of one channel. The filter returns a new array, so sorting
 * cannot reorder the one in the store.
 */
import { Constants } from '@/common/config/Constants';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { createSelector, KEEP_EQUAL_RESULT } from '@/store/selectors/createSelector';

/**
 * For the live and offers channels, the event is matched by its league, not by the channel's own
 * id. The live channel also drops a matching event that is not live.
 */
function isListed({ filter_ids, isLive }: Data__SB_SportEvent, channelId: number, subChannelId: number) {
  if (channelId === Constants.liveChannelId) return isLive && filter_ids.has(subChannelId);
  if (channelId === Constants.offersChannelId) return filter_ids.has(subChannelId);
  return filter_ids.has(channelId);
}

/** In feed order. The live and offers channels list only their selected league. */
export const makeSelectChannelEvents = (channelId: number, subChannelId: number) =>
  createSelector(
    [CoreSelectors.Events.rawEvents],
    (events) => AppUtils.sortEvents(events.filter((event) => isListed(event, channelId, subChannelId))),
    KEEP_EQUAL_RESULT,
  );
