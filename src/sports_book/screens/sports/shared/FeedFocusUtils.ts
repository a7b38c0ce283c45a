import { RootNavigation } from '@/common/navigation/RootNavigation';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { TorvelBackend } from '@/server/live/TorvelBackend';

/** Moves the live feed to what the user opens. The topics that the ticket needs stay. */
export const FeedFocusUtils = {
  /** Follows this event in place of the one before, and loads all its markets. */
  resetFocusedEvent({ conflict_fkey: eventKey }: Pick<Data__SB_SportEvent, 'conflict_fkey'>) {
    const previous = MemoryStorage.focusedConflictFkey;
    if (previous !== eventKey) {
      TorvelBackend.unsubscribeForConflictFkeyFromFeed(previous);
      const isFollowed = TorvelBackend.activeSubscriptionsTopics.includes(TorvelBackend.toConflictFkeyTopic(eventKey));
      if (!isFollowed) TorvelBackend.subscribeForConflictFkey(eventKey);
    }
    MemoryStorage.setFocusedConflictFkey(eventKey);
    return PublicCoreApi.safeBackgroundLoadEventMarkets();
  },

  unsubscribeFromFocusedEvent() {
    TorvelBackend.unsubscribeForConflictFkeyFromFeed(MemoryStorage.focusedConflictFkey);
    MemoryStorage.resetFocusedConflictFkey();
  },

  /** Brings the events up to date and closes the menu. True when the server could not be asked. */
  async handleSelectChannelFromAllSports() {
    const { error } = await PublicCoreApi.safeBlockingSyncPublicDataOnChannelSelect();
    // Android's back button may have closed the menu during the wait.
    if (RootNavigation.getCurrentRoute()?.name === 'SportsMenuScreen') RootNavigation.goBack();
    return !!error;
  },

  handleMoreMarketsPress(eventConflictFkey: string, eventChannelId: number, initialTabIndex?: number) {
    RootNavigation.navigate('MoreMarketsScreen', { eventConflictFkey, eventChannelId, initialTabIndex });
  },
};
