import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { TicketType } from './TicketType';

/** The display state as a value to draw by. It follows the animated one a step later. */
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
