import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PubNubManager } from '@/server/social/PubNubManager';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { useCountdownTimer } from '@/ui/hooks/useCountdownTimer';

/** Leaves the screen at the end of the event's chat. A covered screen waits, or it would close the one above it. */
export function useCloseWhenExpired(eventStart: number) {
  const endTime = PubNubManager.toChatChannelEndTime(eventStart);
  const [, start, , isRunning] = useCountdownTimer();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (endTime > Date.now()) start(endTime);
  }, [endTime, start]);

  useEffect(() => {
    if (!isFocused || isRunning || endTime > Date.now()) return;
    RootNavigation.goBack();
    AppUIShowModalDialogAction.dispatchShowInfoDialog('Chat expired', 'Sorry, but the chat has expired.');
  }, [endTime, isFocused, isRunning]);
}
