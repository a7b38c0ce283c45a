/*
 * Draws a still picture with cash notes falling over it. One looping clock drives all the notes;
 * each adds its own lead to it and derives its height, angle and opacity from the result. The
 * layer ignores touches, so it cannot block the button.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { AppUtils } from '@/store/AppUtils';
import { useLoop } from '@/ui/hooks/useLoop';
import { ImageIcons } from '@/ui/icons/ImageIcons';

const FALL_MILLIS = 7000;

/** `lead` is the share of the fall that a note has behind it at the start; `turn` is in degrees per fall. */
const NOTES = [
  { left: '4%', size: 34, lead: 0.55, turn: 260 },
  { left: '15%', size: 24, lead: 0.15, turn: -320 },
  { left: '26%', size: 30, lead: 0.8, turn: 200 },
  { left: '38%', size: 22, lead: 0.35, turn: -240 },
  { left: '54%', size: 26, lead: 0.95, turn: 300 },
  { left: '66%', size: 32, lead: 0.25, turn: -200 },
  { left: '78%', size: 22, lead: 0.68, turn: 340 },
  { left: '88%', size: 36, lead: 0.45, turn: -280 },
] as const;

/** Green rays, and notes that keep falling through them. */
export function PromoBackground() {
  const clock = useLoop(FALL_MILLIS);
  // The fall covers three quarters of the screen: 600 on a screen 800 high.
  const distance = AppUtils.deviceHeight * 0.75;

  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Image
        source={require('@/assets/pictures/cash-promo-background.webp')}
        contentFit="fill"
        style={StyleSheet.absoluteFill}
      />
      {NOTES.map((note) => (
        <FallingNote key={note.left} note={note} clock={clock} distance={distance} />
      ))}
    </View>
  );
}

interface FallingNoteProps {
  readonly note: (typeof NOTES)[number];
  readonly clock: SharedValue<number>;
  readonly distance: number;
}

function FallingNote({ note: { left, size, lead, turn }, clock, distance }: FallingNoteProps) {
  const falling = useAnimatedStyle(() => {
    // The remainder wraps a note back to the top: a clock of 0.6 and a lead of 0.55 give 0.15.
    // With a distance of 600 and a turn of 260, that is 90 down and 39 degrees round.
    const share = (clock.get() + lead) % 1;
    // Opacity is 0 at both ends, which hides the jump in place and angle when the share wraps.
    return {
      // Faint behind the title, and gone before the balances.
      opacity: interpolate(share, [0, 0.3, 0.5, 0.8, 1], [0, 0.2, 0.7, 0.7, 0]),
      transform: [{ translateY: distance * share }, { rotate: `${turn * share}deg` }],
    };
  });
  return (
    <Animated.View style={[styles.note, { left }, falling]}>
      <ImageIcons.quarn_cash_vertical_Icon width={size} height={size} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ note: { position: 'absolute', top: 0 } });
