import { useEffect } from 'react';

import { announce } from '@/common/device/announce';

/** Has the screen reader say `text` whenever it changes. An empty text says nothing. */
export function useAnnouncement(text: string) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
