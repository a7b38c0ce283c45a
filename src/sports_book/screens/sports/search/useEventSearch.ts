import { debounce } from 'es-toolkit/function';
import { useEffect, useState } from 'react';

import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppStore } from '@/store/AppStore';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

const TYPING_PAUSE_MILLIS = 200;

const currentEvents = () => CoreSelectors.Events.rawEvents(AppStore.staticGetState());

function filterEvents(text: string) {
  const wanted = text.toLocaleLowerCase();
  return ({ homeTeamName, awayTeamName }: Data__SB_SportEvent) =>
    [homeTeamName, awayTeamName].some((name) => name.toLocaleLowerCase().includes(wanted));
}

/** `events` is a snapshot from the last search (initially all events), so the list does not shift under the finger. */
export function useEventSearch() {
  const [result, setResult] = useState(() => ({ text: '', events: AppUtils.sortEvents(currentEvents()) }));
  const [search] = useState(() =>
    debounce(
      (text: string) => setResult({ text, events: currentEvents().filter(filterEvents(text)) }),
      TYPING_PAUSE_MILLIS,
    ),
  );
  useEffect(() => search.cancel, [search]);
  return { ...result, search };
}
