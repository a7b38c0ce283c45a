import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useLastPresent } from '@/ui/hooks/useLastPresent';

/** The event and its channel. The feed drops a live event when it ends; its last state is then returned instead. */
export function useShownEvent(conflictFkey: string) {
  const selectCurrent = useMemo(() => SportsBookSelectors.makeEventAndChannelByFkey(conflictFkey), [conflictFkey]);
  const current = useSelector(selectCurrent);
  const lastLive = useLastPresent(current?.event.isLive ? current : null);

  const finished = !current && lastLive?.event.conflict_fkey === conflictFkey ? lastLive : null;
  const shown = current ?? finished;
  return { event: shown?.event ?? null, channel: shown?.channel ?? null, isLiveEventFinished: !!finished };
}
