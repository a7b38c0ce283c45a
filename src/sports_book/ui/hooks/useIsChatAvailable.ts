import { useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';

import { PubNubManager } from '@/server/social/PubNubManager';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

/**
 * The chat client, while the user is signed in and allowed to chat. The client starts after the sign-in's last change
 * of the store, so a selector alone would miss it.
 */
export function useChatClient() {
  const chatMode = useSelector(CoreSelectors.Miscellaneous.moreMarketsChatMode);
  return useSyncExternalStore(PubNubManager.onClientChange, () =>
    PubNubManager.isChatAvailable(chatMode) ? PubNubManager.ChatSdkInstance : null,
  );
}

export const useIsChatAvailable = () => useChatClient() !== null;
