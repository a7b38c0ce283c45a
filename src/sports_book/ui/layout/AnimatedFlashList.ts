import { FlashList } from '@shopify/flash-list';
import Animated from 'react-native-reanimated';

/** Lets `onScroll` be a handler that runs on the UI thread. The cast restores the item type, which would be erased. */
export const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList;

export const flashListDefaults = {
  /** The native default. In the browser the list would otherwise render twice as far ahead. */
  drawDistance: 250,
  /** If anchored to an item, the list would hide the new items of a reload above its top edge. */
  maintainVisibleContentPosition: { disabled: true },
};
