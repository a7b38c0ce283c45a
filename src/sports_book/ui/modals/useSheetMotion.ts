import { useRef, useState } from 'react';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useStableHandler } from '@/ui/hooks/useStableHandler';

/** With the default threshold, a sheet that is out of sight would go on taking touches for 0.2 s. */
const springConfig = { damping: 500, stiffness: 1000, mass: 3, overshootClamping: true, energyThreshold: 2e-6 };
/** Taller than any screen, so a sheet stays off screen until it has been measured. */
const UNMEASURED_HEIGHT = 2000;
/** On release, the sheet's position is projected this many seconds ahead from its velocity. */
const LOOK_AHEAD = 0.2;

export type SheetMotion = ReturnType<typeof useSheetMotion>;

/** The position and animation state of a bottom sheet. The latest call to `show` or `hide` wins. */
export function useSheetMotion(onClose?: () => void) {
  const [isVisible, setVisible] = useState(false);
  /** False from the moment it starts to close. */
  const [isOpen, setOpen] = useState(false);
  /** The content's `key`, so that it remounts even when `onClose` shows the sheet again immediately. */
  const [closings, setClosings] = useState(0);
  const shouldBeOpen = useRef(false);
  const isMeasured = useRef(false);
  /** 0 closed, 1 open. */
  const progress = useSharedValue(0);
  /** The distance between the closed and open positions. */
  const modalHeight = useSharedValue(UNMEASURED_HEIGHT);
  /** True while opening or closing, when dragging and scrolling are disabled. */
  const isAnimating = useSharedValue(false);

  const onClosing = useStableHandler(() => {
    shouldBeOpen.current = false;
    setOpen(false);
  });
  const onClosed = useStableHandler(() => {
    if (shouldBeOpen.current || !isVisible) return;
    isMeasured.current = false;
    // The next content may be taller.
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
        // An interrupted spring does nothing; the animation that replaced it updates the state.
        if (!isFinished) return;
        isAnimating.set(false);
        if (target === 0) scheduleOnRN(onClosed);
      }),
    );
  };

  const show = () => {
    if (shouldBeOpen.current) return;
    shouldBeOpen.current = true;
    setVisible(true);
    setOpen(true);
    if (isMeasured.current) travelTo(1, 0);
  };
  const hide = () => {
    if (!shouldBeOpen.current) return;
    onClosing();
    travelTo(0, 0);
  };
  const onMeasured = (height: number) => {
    modalHeight.set(height);
    if (!isMeasured.current && shouldBeOpen.current) travelTo(1, 0);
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
      scheduleOnRN(onClosing);
      travelTo(0, velocity);
    } else {
      progress.set(withSpring(1, { ...springConfig, velocity }));
    }
  };

  /** For handlers: already true before the render that follows `hide`. */
  const isClosing = () => !shouldBeOpen.current;

  return {
    isVisible,
    isOpen,
    isClosing,
    closings,
    progress,
    modalHeight,
    isAnimating,
    show,
    hide,
    onMeasured,
    drag,
    release,
  };
}
