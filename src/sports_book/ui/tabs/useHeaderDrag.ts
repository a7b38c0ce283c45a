import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';

/** How far a finger moves before it is a drag and no longer a press. */
const SLOP = 10;
/** A released drag goes on as far as its speed would take it in this time. */
const GLIDE_SECONDS = 0.2;

export interface HeaderDrag {
  /** The distance from where the drag began; positive downwards. */
  readonly distance: number;
  readonly isReleased: boolean;
}

/**
 * The header lies on top of the pages, so a touch on one of its controls never reaches the list. This gesture reports
 * such a drag, and `useTabScroll` scrolls the focused page by it.
 */
export function useHeaderDrag(isEnabled: boolean) {
  const headerDrag = useSharedValue<HeaderDrag>({ distance: 0, isReleased: true });
  const gesture = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetY([-SLOP, SLOP])
    .failOffsetX([-SLOP, SLOP])
    .onUpdate(({ translationY }) => headerDrag.set({ distance: translationY, isReleased: false }))
    .onEnd(({ translationY, velocityY }) =>
      headerDrag.set({ distance: translationY + velocityY * GLIDE_SECONDS, isReleased: true }),
    );
  return { headerDrag, gesture };
}
