import { uniq } from 'es-toolkit/array';
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { foldForSearch } from '@/common/foldForSearch';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppStore } from '@/store/AppStore';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useDebounced } from '@/ui/hooks/useDebounced';

const TYPING_PAUSE_MILLIS = 200;

const currentEvents = () => CoreSelectors.Events.rawEvents(AppStore.staticGetState());

function filterEvents(text: string) {
  const wanted = foldForSearch(text);
  return ({ homeTeamName, awayTeamName }: Data__SB_SportEvent) =>
    [homeTeamName, awayTeamName].some((name) => foldForSearch(name).includes(wanted));
}

/** A game's key changes when the game starts; the prefix stays. */
function currentRecordOf({ conflict_fkey }: Data__SB_SportEvent, events: readonly Data__SB_SportEvent[]) {
  return (
    AppUtils.getEventByConflictKey(events, conflict_fkey) ?? AppUtils.getEventByConflictKeyPrefix(events, conflict_fkey)
  );
}

/**
 * The last search fixes which events are listed (initially all) and their order, so the list does not shift under the
 * finger. Their records are the current ones, and an event that is over leaves the list.
 */
export function useEventSearch() {
  const [{ text, found }, setResult] = useState(() => ({ text: '', found: AppUtils.sortEvents(currentEvents()) }));
  const search = useDebounced(
    (typed: string) => setResult({ text: typed, found: currentEvents().filter(filterEvents(typed)) }),
    TYPING_PAUSE_MILLIS,
  );
  const stored = useSelector(CoreSelectors.Events.rawEvents);
  const events = uniq(found.flatMap((event) => currentRecordOf(event, stored) ?? []));
  return { text, events, search };
}
