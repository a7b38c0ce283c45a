import { useMemo, useState } from 'react';
import {
  type SharedValue,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The open-keypad index while all keypads are closed. */
export const NO_KEYPAD = -1;

const SLIDE = { duration: 200 };

export type KeypadDrawer = ReturnType<typeof useKeypadDrawer>;

/**
 * Animates a keypad that is open while `openIndex` equals `index`.
 * @param startsOpen skips the opening animation on mount
 */
export function useKeypadDrawer(openIndex: SharedValue<number>, index: number, startsOpen = false) {
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(startsOpen);
  const openness = useSharedValue(startsOpen ? 1 : 0);

  useAnimatedReaction(
    () => openIndex.get() === index,
    (isOpen, wasOpen) => {
      if (isOpen === (wasOpen ?? startsOpen)) return;
      if (isOpen) scheduleOnRN(setIsKeyboardVisible, true);
      openness.set(
        withTiming(isOpen ? 1 : 0, SLIDE, (isFinished) => {
          if (isFinished && !isOpen) scheduleOnRN(setIsKeyboardVisible, false);
        }),
      );
    },
    [openIndex, index, startsOpen],
  );

  // The row of dots folds into a caret.
  const left = useDerivedValue(() => 2 * openness.get());
  const middle = useDerivedValue(() => -6 * openness.get());
  const right = useDerivedValue(() => -2 * openness.get());
  const dotsAnimStyles = useMemo(() => ({ left, middle, right }), [left, middle, right]);

  return { isKeyboardVisible, openness, dotsAnimStyles };
}
