import { Constants } from '@/common/config/Constants';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { createSelector, KEEP_EQUAL_RESULT } from '@/store/selectors/createSelector';

function isListed({ filter_ids, isLive }: Data__SB_SportEvent, channelId: number, subChannelId: number) {
  if (channelId === Constants.liveChannelId) return isLive && filter_ids.has(subChannelId);
  if (channelId === Constants.offersChannelId) return filter_ids.has(subChannelId);
  return filter_ids.has(channelId);
}

/** In the order of the feed. The live and the offers channel list only the league that is chosen inside them. */
export const makeSelectChannelEvents = (channelId: number, subChannelId: number) =>
  createSelector(
    [CoreSelectors.Events.rawEvents],
    (events) => AppUtils.sortEvents(events.filter((event) => isListed(event, channelId, subChannelId))),
    KEEP_EQUAL_RESULT,
  );
