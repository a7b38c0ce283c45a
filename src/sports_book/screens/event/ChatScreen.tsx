/*
 * Shows a chat under an event header, fed by the store's event when there is one and by the copy
 * in the route parameters otherwise. That one choice sets the header, the channel, the chat's key
 * and the start from which its closing time follows.
 */
import { useSelector } from 'react-redux';

import type { ScreenProps } from '@/common/navigation/routes';
import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Screen } from '@/ui/screen/Screen';

import { Chat } from './chat/Chat';
import { ChatContainer } from './chat/ChatContainer';
import { useCloseWhenExpired } from './chat/useCloseWhenExpired';
import { MoreMarketsHeader } from './header/MoreMarketsHeader';

/** An event's chat by itself. It stays open for a week, long after the event has left the feed. */
export function ChatScreen({ route }: ScreenProps<'ChatScreen'>) {
  const { chatChannel } = route.params;
  const event = useSelector((state: AppState) =>
    AppUtils.getEventByConflictKeyPrefix(CoreSelectors.Events.rawEvents(state), chatChannel.conflict_fkey),
  );
  const { conflict_fkey: eventKey, channelId, event_start_timestamp_utc: eventStart } = event ?? chatChannel;
  const channel = ChannelUtils.getChannelById(useSelector(CoreSelectors.Channels.allChannels), channelId);
  // The container and the chat must get the same id, since `Chat` renders nothing in a room of
  // another channel.
  const chatChannelId = AppUtils.getEventFKeyPrefix(eventKey);
  useCloseWhenExpired(eventStart);

  // The copy may still say that the event is live, so without the feed's word it is shown as not
  // live.
  return (
    <>
      <MoreMarketsHeader event={event ?? { ...chatChannel, isLive: false }} channel={channel ?? null} />
      <Screen testID="ChatScreen" withTopShadow>
        <ChatContainer chatChannelId={chatChannelId}>
          <Chat channelId={chatChannelId} eventFkey={eventKey} />
        </ChatContainer>
      </Screen>
    </>
  );
}
