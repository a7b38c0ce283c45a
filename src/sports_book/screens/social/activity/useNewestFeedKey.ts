import { useRef, useState } from 'react';

import { useNewestRequest } from '@/common/async/useNewestRequest';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { useForegroundInterval } from '@/ui/hooks/useForegroundInterval';

const CHECK_PERIOD_MILLIS = 5000;

/**
 * Polls for the key of an arena's newest pick. Returns that key, null until one is reported, and a way to clear it.
 * `onNewPick` is called once for each pick that is reported.
 */
export function useNewestFeedKey(arenaCode: string, isPaused: boolean, onNewPick: () => void) {
  const [key, setKey] = useState<string | null>(null);
  const lastReported = useRef('');
  const newest = useNewestRequest();

  async function check() {
    const accept = newest.beginLoad();
    const result = await SocialFeedAPI.safeBackgroundGetActivityFeedMeta(arenaCode);
    if (result.error || !accept()) return;
    const { newest_feed_key } = result.response;
    const isNew = newest_feed_key !== lastReported.current;
    lastReported.current = newest_feed_key;
    if (!newest_feed_key) return;
    setKey(newest_feed_key);
    if (isNew) onNewPick();
  }
  useForegroundInterval('activityFeedNewPicksChip', CHECK_PERIOD_MILLIS, isPaused, () => void check());

  function clear() {
    // A check that began before a refresh may name an older pick than the refresh brings.
    newest.drop();
    setKey(null);
  }
  return [key, clear] as const;
}
