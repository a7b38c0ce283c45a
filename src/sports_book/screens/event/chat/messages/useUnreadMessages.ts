import { throttle } from 'es-toolkit/function';
import { useEffect, useEffectEvent, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { ChatList } from '@/model/social/chatLists';
import { getEnvelopeUUID } from '@/model/social/chatMessages';
import { PubNubManager } from '@/server/social/PubNubManager';

import { newMessageOf } from './chatRows';

const AT_BOTTOM_BELOW = 30;
const SCROLL_INTERVAL_MILLIS = 500;
/** Lets the list lay out a new row before it scrolls to it. */
const SCROLL_DELAY_MILLIS = 20;

/** Follows new messages while the list is at the bottom, and counts them while the user reads older ones. */
export function useUnreadMessages(messages: ChatList, scrollToNewest: () => void) {
  const [isAtBottom, setAtBottom] = useState(true);
  const [unreadMessages, setUnreadMessages] = useState(0);
  const [counted, setCounted] = useState(messages);

  if (counted !== messages) {
    setCounted(messages);
    const added = !isAtBottom && newMessageOf(counted, messages);
    if (added && !PubNubManager.isOwnItem(getEnvelopeUUID(added))) setUnreadMessages(unreadMessages + 1);
  }

  const [onOffset] = useState(() =>
    throttle((offset: number) => {
      setAtBottom(offset < AT_BOTTOM_BELOW);
      if (offset < AT_BOTTOM_BELOW) setUnreadMessages(0);
    }, SCROLL_INTERVAL_MILLIS),
  );
  useEffect(() => () => onOffset.cancel(), [onOffset]);

  const scrollSoon = () => void setTimeout(scrollToNewest, SCROLL_DELAY_MILLIS);
  const follow = useEffectEvent(() => isAtBottom && scrollSoon());
  useEffect(() => void follow(), [messages.length]);

  return {
    unreadMessages,
    onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => onOffset(event.nativeEvent.contentOffset.y),
    handleUnreadMessages() {
      setAtBottom(true);
      setUnreadMessages(0);
      scrollSoon();
    },
  };
}
