import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AppTheme } from '@/common/AppTheme';
import { useHardwareBackHandling } from '@/ui/hooks/useHardwareBackHandling';

export const DROP_DOWN_SLIDE_MILLIS = 300;
const SLIDE = { duration: DROP_DOWN_SLIDE_MILLIS, easing: Easing.inOut(Easing.quad) };

interface Props {
  /** 1 is open, 0 closed. */
  readonly sharedValue: SharedValue<number>;
  /** Called when the dimmed area or Android's back button is pressed. */
  readonly onHide: () => void;
  /** The line that the panel slides out from, measured from the top of the parent. */
  readonly translateY?: number | SharedValue<number>;
  readonly children: ReactNode;
}

/** A panel that slides down and dims its parent. Views that must stay undimmed need a `zIndex` above 1. */
export function HeaderDropDown({ sharedValue: openness, onHide, translateY = 0, children }: Props) {
  const height = useSharedValue(0);
  const progress = useDerivedValue(() => withTiming(openness.get(), SLIDE));
  const [isOpen, setOpen] = useState(false);
  useAnimatedReaction(
    () => openness.get() === 1,
    (now, before) => {
      if (now !== !!before) scheduleOnRN(setOpen, now);
    },
  );

  const dimming = useAnimatedStyle(() => ({ opacity: withTiming(openness.get()) }));
  const touches = useAnimatedStyle(() => ({ pointerEvents: openness.get() === 1 ? 'auto' : 'none' }));
  const atLine = useAnimatedStyle(() => ({
    opacity: progress.get() > 0 ? 1 : 0,
    transform: [{ translateY: typeof translateY === 'number' ? translateY : translateY.get() }],
  }));
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: (progress.get() - 1) * height.get() }] }));

  return (
    <>
      {isOpen && <BackButtonHandler onPress={onHide} />}
      <Animated.View style={[styles.overlay, dimming, touches]}>
        <Pressable accessible={false} focusable={false} onPress={onHide} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.slot, atLine, touches]}>
        <Animated.View
          onLayout={(event) => height.set(event.nativeEvent.layout.height)}
          style={[styles.panel, sliding]}
        >
          {children}
        </Animated.View>
      </Animated.View>
    </>
  );
}

function BackButtonHandler({ onPress }: { readonly onPress: () => void }) {
  useHardwareBackHandling(onPress);
  return null;
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: AppTheme.colors.blackOpacity(0.5) },
  // Clips the part still above the line, because a panel can be taller than the header that it slides out from.
  slot: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2, overflow: 'hidden' },
  panel: { backgroundColor: AppTheme.colors.purple },
});
