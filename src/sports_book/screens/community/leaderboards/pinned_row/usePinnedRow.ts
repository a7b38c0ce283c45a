import type { LayoutChangeEvent } from 'react-native';
import { type DerivedValue, type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

import { type Edge, edgeOf, type Extent } from './edgeOf';

export interface PinnedRow {
  readonly isVisible: SharedValue<boolean>;
  readonly position: SharedValue<Edge>;
}

/**
 * Decides on the UI thread whether and where the copy of the user's row shows. The copy of a row that is not listed
 * always shows. `extent` is null when there is no place to point to.
 */
export function usePinnedRow(extent: DerivedValue<Extent | null>, isListed: boolean, scrollY: SharedValue<number>) {
  const listHeight = useSharedValue(0);
  const isVisible = useSharedValue(!isListed);
  const position = useSharedValue<Edge>('bottom');

  useAnimatedReaction(
    () => {
      const row = extent.get();
      return row && edgeOf(row, scrollY.get(), listHeight.get());
    },
    (edge) => {
      isVisible.set(!isListed || edge !== null);
      // A copy that is no longer needed fades out where it is.
      if (edge) position.set(edge);
    },
  );

  const pinnedRow: PinnedRow = { isVisible, position };
  return {
    pinnedRow,
    handleLayoutChange: (event: LayoutChangeEvent) => listHeight.set(event.nativeEvent.layout.height),
    /** The scroll offset that brings the row in at the copy's edge, clear of what covers the top of the list. */
    offsetToShow: ({ start, end }: Extent, topCover = 0) =>
      Math.max(0, position.get() === 'bottom' ? end - listHeight.get() : start - topCover),
  };
}
