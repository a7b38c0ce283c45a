import { RootNavigation } from '@/common/navigation/RootNavigation';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { TorvelBackend } from '@/server/live/TorvelBackend';

/** Subscribes the live feed to what the user opens, keeping the topics that the ticket needs. */
export const FeedFocusUtils = {
  /** Subscribes to this event instead of the previous one, and loads all its markets. */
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

  /** Subscribes to a player's alternative lines and names the player in feed requests. Returns the clean-up. */
  focusPlayer(eventKey: string, playerKey: string) {
    TorvelBackend.subscribeForPlayerFkey(eventKey, playerKey);
    MemoryStorage.setFocusedPlayerFkey(playerKey);
    return () => {
      TorvelBackend.unsubscribeForPlayerFkeyFromFeed(eventKey, playerKey);
      MemoryStorage.setFocusedPlayerFkey('');
    };
  },

  /** Refreshes the events and closes the menu. Returns true if the request failed. */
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
