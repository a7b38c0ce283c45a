import { useRef, useState } from 'react';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useStableHandler } from '@/ui/hooks/useStableHandler';

const springConfig = { damping: 500, stiffness: 1000, mass: 3, overshootClamping: true };
/** Farther than any screen is high: a sheet is out of sight before it has been measured. */
const UNMEASURED_HEIGHT = 2000;
/** A released sheet counts as being where its speed would take it in this many seconds. */
const LOOK_AHEAD = 0.2;

export type SheetMotion = ReturnType<typeof useSheetMotion>;

/** Where a bottom sheet is and where it is going. Of all calls to `show` and `hide`, the newest wins. */
export function useSheetMotion(onClose?: () => void) {
  const [isVisible, setVisible] = useState(false);
  /** Keys the content, so that it is built anew even when `onClose` shows the sheet again at once. */
  const [closings, setClosings] = useState(0);
  const isWanted = useRef(false);
  const isMeasured = useRef(false);
  /** 0 closed, 1 open. */
  const progress = useSharedValue(0);
  /** How far the sheet travels between the two. */
  const modalHeight = useSharedValue(UNMEASURED_HEIGHT);
  /** Opening or closing: drags and scrolling are held off. */
  const isAnimating = useSharedValue(false);

  const onDraggedShut = () => {
    isWanted.current = false;
  };
  const onClosed = useStableHandler(() => {
    if (isWanted.current || !isVisible) return;
    isMeasured.current = false;
    // Its next content may be higher.
    modalHeight.set(UNMEASURED_HEIGHT);
    setVisible(false);
    setClosings((count) => count + 1);
    onClose?.();
  });

  const travelTo = (target: 0 | 1, velocity: number) => {
    'worklet';
    isAnimating.set(true);
    progress.set(
      withSpring(target, { ...springConfig, velocity }, (isFinished) => {
        // A spring that was cut short leaves everything to the one that took over.
        if (!isFinished) return;
        isAnimating.set(false);
        if (target === 0) scheduleOnRN(onClosed);
      }),
    );
  };

  const show = () => {
    if (isWanted.current) return;
    isWanted.current = true;
    setVisible(true);
    if (isMeasured.current) travelTo(1, 0);
  };
  const hide = () => {
    if (!isWanted.current) return;
    isWanted.current = false;
    travelTo(0, 0);
  };
  const onMeasured = (height: number) => {
    modalHeight.set(height);
    if (!isMeasured.current && isWanted.current) travelTo(1, 0);
    isMeasured.current = true;
  };

  const drag = (translation: number) => {
    'worklet';
    if (!isAnimating.get()) progress.set(1 - Math.max(0, translation) / modalHeight.get());
  };
  const release = (speed: number) => {
    'worklet';
    if (isAnimating.get()) return;
    const height = modalHeight.get();
    const velocity = 1 - speed / height;
    if (height * (1 - progress.get()) + speed * LOOK_AHEAD > height / 3) {
      scheduleOnRN(onDraggedShut);
      travelTo(0, velocity);
    } else {
      progress.set(withSpring(1, { ...springConfig, velocity }));
    }
  };

  return { isVisible, closings, progress, modalHeight, isAnimating, show, hide, onMeasured, drag, release };
}
