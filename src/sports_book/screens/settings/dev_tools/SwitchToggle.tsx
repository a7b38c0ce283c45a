/*
 * Draws a switch whose look follows a single animated number running from 0 (off) to 1 (on). A
 * change of `isActive` starts a timed run of that number, and two animated styles derive the pink
 * track's opacity and the knob's position from it. A press only reports to the owner, so without a
 * new `isActive` nothing moves.
 */
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';

const { colors } = AppTheme;

const SLIDE = { duration: 300 };
/**
 * Track width less knob width and both margins: 60 - 26 - 2 * 3.5 = 27. Change it together with
 * those sizes, or the knob stops off-centre.
 */
const KNOB_TRAVEL = 27;

interface Props {
  readonly isActive: boolean;
  /** The name for screen readers. */
  readonly label: string;
  readonly onPress: () => void;
  readonly testID?: string;
}

/** A controlled switch: it moves only when its owner changes `isActive`. */
export function SwitchToggle({ isActive, label, onPress, testID }: Props) {
  const target = isActive ? 1 : 0;
  const progress = useSharedValue(target);
  // The shared value starts at the target, so a switch mounted as on shows no slide.
  useEffect(() => progress.set(withTiming(target, SLIDE)), [progress, target]);
  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * KNOB_TRAVEL }] }));

  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={isActive}
      activeOpacity={0.5}
      style={styles.track}
      onPress={() => onPress()}
    >
      <Animated.View style={[styles.activeTrack, fading]} />
      <Animated.View style={[styles.knob, sliding]} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  track: { width: 60, height: 30, justifyContent: 'center', borderRadius: 18, backgroundColor: colors.lightGrey },
  activeTrack: { position: 'absolute', inset: 0, borderRadius: 18, backgroundColor: colors.pink },
  knob: {
    width: 26,
    height: 26,
    marginLeft: 3.5,
    borderRadius: 13,
    backgroundColor: colors.white,
    boxShadow: `0 1px 3px ${colors.blackOpacity(0.3)}`,
  },
});
