import { Observable } from '@/common/Observable';
import type { ChatPresence } from '@/server/social/ChatRoom';
import { useObservable } from '@/ui/hooks/useObservable';

import { useChatRoom } from './ChatContainer';

const nobody = new Observable<ChatPresence>({ occupancy: 0, isUserListed: false });

/** The selected tab counts the user too; the unselected one counts only the others. */
export const shownOccupancy = ({ occupancy, isUserListed }: ChatPresence, isSelected: boolean) =>
  isSelected ? Math.max(1, occupancy) : Math.max(0, occupancy - Number(isUserListed));

/** Who is in the channel of the surrounding `ChatContainer`. */
export function useChatOccupancy(channelId: string) {
  const room = useChatRoom();
  return useObservable(room?.channel === channelId ? room.presence : nobody);
}
