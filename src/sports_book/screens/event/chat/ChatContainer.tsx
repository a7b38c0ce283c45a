import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';

import { ChatRoom } from '@/server/social/ChatRoom';
import { useChatClient } from '@/ui/hooks/useIsChatAvailable';

const RoomContext = createContext<ChatRoom | null>(null);

/** Null while the chat is not available. */
export const useChatRoom = () => useContext(RoomContext);

interface Props {
  readonly chatChannelId: string;
  readonly children: ReactNode;
}

/** Keeps an event's chat subscribed for the components inside it. */
export function ChatContainer({ chatChannelId, children }: Props) {
  const client = useChatClient();
  const room = useMemo(
    () => (client && chatChannelId ? new ChatRoom(client, chatChannelId) : null),
    [client, chatChannelId],
  );
  useEffect(() => room?.open(), [room]);

  return <RoomContext value={room}>{children}</RoomContext>;
}
