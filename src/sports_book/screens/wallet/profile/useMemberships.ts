import { sortBy, uniqBy } from 'es-toolkit/array';
import { useState } from 'react';

import { AsyncLock } from '@/common/async/AsyncLock';
import { QuarnException } from '@/common/errors/QuarnException';
import type { ChatMembership } from '@/model/social/chatChannels';
import { PubNubManager } from '@/server/social/PubNubManager';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

/** The event chats that the user has joined, earliest event first. */
export function useMemberships() {
  const [held, setHeld] = useState<readonly ChatMembership[]>([]);
  // A reload and a next page share the chat client's cursor, so they must not overlap.
  const [lock] = useState(() => new AsyncLock());

  const reload = () =>
    lock.acquire('page', async () => {
      const page = await PubNubManager.initAllMyMemberships();
      if (page) setHeld(page);
      const exception = page
        ? null
        : new QuarnException(QuarnException.ERROR_1001__COMMON_NETWORK_ERROR, 'Network error');
      return { is_error: !page, exception };
    });

  const loadMore = useOneAtATime(() =>
    lock.acquire('page', async () => {
      const page = await PubNubManager.loadMoreAllMyMemberships();
      if (page?.length) setHeld((old) => uniqBy([...old, ...page], ({ channel }) => channel.id));
    }),
  );

  const remove = (id: string) => setHeld((old) => old.filter(({ channel }) => channel.id !== id));

  const memberships = sortBy(held, [({ channel }) => channel.custom.event_start_timestamp_utc]);
  return { memberships, reload, loadMore, remove };
}
