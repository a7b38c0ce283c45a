import { Easing, type SharedValue, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

import { TicketType } from './TicketType';

const SLIDE = { duration: 220, easing: Easing.linear };
const MAX_QUICK_PICK_HEIGHT = 419;
/** Header, balance line, button and play-through line. */
const HEIGHT_AROUND_LIST = 200;
const ROOM_FOR_HOME_INDICATOR = 10;

/** The panel's animated height. For a quick pick it fits the leg, whose height the list reports. */
export function useTicketHeight(ticketType: SharedValue<TicketType>) {
  const insets = useSafeAreaInsets();
  const fullHeight = useSafeAreaFrame().height - insets.top;
  const aroundList = HEIGHT_AROUND_LIST + (insets.bottom === 0 ? 0 : ROOM_FOR_HOME_INDICATOR);
  const listHeight = useSharedValue(0);

  const target = useDerivedValue(() => {
    if (ticketType.get() === TicketType.FULL_HEIGHT) return fullHeight;
    const quickPickHeight = Math.min(listHeight.get() + aroundList, MAX_QUICK_PICK_HEIGHT);
    return ticketType.get() === TicketType.QUICK_PICK ? quickPickHeight : 0;
  });
  const height = useDerivedValue(() => withTiming(target.get(), SLIDE));

  return { height, onListContentSizeChange: (_: number, contentHeight: number) => listHeight.set(contentHeight) };
}
