import { useContext } from 'react';
import {
  clamp,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';

import { PageIndexContext, useCollapsibleFrame } from './CollapsibleFrame';

/** Links the scrolling of a `CollapsibleTabs` page to the header. Pass all three returned values to its scroll view. */
export function useTabScroll() {
  const { scrollY, headerDrag, position, collapseDistance, contentStyle } = useCollapsibleFrame();
  const page = useContext(PageIndexContext);
  const list = useAnimatedRef<never>();
  const offset = useScrollOffset(list);
  const isPlaced = useSharedValue(false);
  const offsetAtDragStart = useSharedValue(0);

  // Before a page becomes visible, scroll its list to match the header's position.
  const align = () => {
    'worklet';
    const hidden = Math.min(Math.max(scrollY.get(), 0), collapseDistance);
    const target = hidden < collapseDistance ? hidden : Math.max(offset.get(), hidden);
    if (Math.abs(target - offset.get()) > 0.5) scrollTo(list, 0, target, false);
  };
  useAnimatedReaction(
    () => Math.abs(position.get() - page) < 1,
    (isInSight, before) => {
      if (isInSight && before === false) align();
    },
  );
  // React only to offset changes, so a list that replaces a spinner does not expand the header again.
  useAnimatedReaction(
    () => offset.get(),
    (y, before) => {
      if (before !== null && y !== before && Math.round(position.get()) === page) scrollY.set(y);
    },
  );
  useAnimatedReaction(
    () => headerDrag.get(),
    ({ distance, isReleased }, before) => {
      if (!before || Math.round(position.get()) !== page) return;
      if (distance === before.distance && isReleased === before.isReleased) return;
      if (before.isReleased) offsetAtDragStart.set(offset.get());
      // Every page can scroll far enough to collapse the header; beyond that, its end is unknown.
      const start = offsetAtDragStart.get();
      scrollTo(list, 0, clamp(start - distance, 0, Math.max(start, collapseDistance)), isReleased);
    },
  );
  const onContentSizeChange = () => {
    if (isPlaced.get()) return;
    isPlaced.set(true);
    scheduleOnUI(align);
  };
  return { list, contentStyle, onContentSizeChange };
}
