import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';

import { ServerClock } from '@/common/time/ServerClock';
import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useLastPresent } from '@/ui/hooks/useLastPresent';

/** The longest wait for the live event after the feed has dropped the prematch one. */
const KICK_OFF_GAP = 30_000;
/** A prematch event that disappears longer than this before its start was cancelled. */
const EARLIEST_KICK_OFF = 300_000;

/** The key of the live event that has replaced a prematch one. Only the first part of their keys is the same. */
function startedKeyOf(state: AppState, conflictFkey: string) {
  const events = CoreSelectors.Events.rawEvents(state);
  if (AppUtils.getEventByConflictKey(events, conflictFkey)) return null;
  const event = AppUtils.getEventByConflictKeyPrefix(events, conflictFkey);
  return event?.isLive ? event.conflict_fkey : null;
}

/** Whether the live event may still arrive. `start` is that of a prematch event that has left the feed, if one has. */
function useIsKickOffAwaited(start: number | undefined) {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (start === undefined) return;
    const wait = start - ServerClock.server_stamp_millis(false) > EARLIEST_KICK_OFF ? 0 : KICK_OFF_GAP;
    const timer = setTimeout(() => setIsOverdue(true), wait);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [start]);
  return start !== undefined && !isOverdue;
}

/**
 * The event and its channel. The feed drops an event when its game starts or ends. This then returns its last state:
 * for good after the end, and until the screen changes to the live event (`startedKey`) after the start.
 */
export function useShownEvent(conflictFkey: string) {
  const selectCurrent = useMemo(() => SportsBookSelectors.makeEventAndChannelByFkey(conflictFkey), [conflictFkey]);
  const current = useSelector(selectCurrent);
  const lastPresent = useLastPresent(current);
  const last = !current && lastPresent?.event.conflict_fkey === conflictFkey ? lastPresent : null;

  const isLiveEventFinished = !!last?.event.isLive;
  const liveKey = useSelector((state: AppState) => startedKeyOf(state, conflictFkey));
  const startedKey = isLiveEventFinished ? null : liveKey;
  const isKickOffAwaited = useIsKickOffAwaited(isLiveEventFinished ? undefined : last?.event.event_start_timestamp_utc);

  const shown = current ?? (isLiveEventFinished || startedKey || isKickOffAwaited ? last : null);
  return { event: shown?.event ?? null, channel: shown?.channel ?? null, isLiveEventFinished, startedKey };
}
