import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { TicketType } from './TicketType';

/** Mirrors the shared value in React state, for use during render. The state lags slightly behind. */
export function useTicketTypeAsState(ticketTypeSharedValue: SharedValue<TicketType>) {
  const [ticketType, setTicketType] = useState(TicketType.HIDDEN);
  useAnimatedReaction(
    () => ticketTypeSharedValue.get(),
    (type, before) => {
      if (type !== before) scheduleOnRN(setTicketType, type);
    },
    [ticketTypeSharedValue],
  );
  return ticketType;
}
