import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import type { SocialUser } from '@/model/social/users';
import { AvatarImage } from '@/screens/social/shared/players/AvatarImage';
import { avatarPropsOf } from '@/screens/social/shared/players/avatarPropsOf';
import { RPMFullBodyAvatar } from '@/screens/social/shared/players/RPMFullBodyAvatar';
import { useHeaderMeasurements } from '@/ui/tabs/useHeaderMeasurements';

import { COLLAPSIBLE_TOP_PADDING, fadeDistances, useCollapse, useFadeStyle } from './collapse';

/** Both avatars shrink towards the right end of the bar, while one fades into the other. */
function useShrinkStyle() {
  const { top, progress, shiftIntoBar } = useCollapse();
  return useAnimatedStyle(() => ({
    transform: [
      { translateY: progress.get() * (shiftIntoBar + 140) - Math.max(0, top.get()) },
      { translateX: progress.get() * 90 },
      { scale: interpolate(progress.get(), [0, 1], [1, 0.22]) },
    ],
  }));
}

interface FigureProps {
  readonly uri: string;
  readonly top: number;
  /** How much of the figure shows. Pulling the header down reveals more. */
  readonly height: number;
}

export function HeaderFigure({ uri, top, height }: FigureProps) {
  const offset = useHeaderMeasurements().top;
  const fade = useFadeStyle(fadeDistances.pictures);
  const shrink = useShrinkStyle();
  const reveal = useAnimatedStyle(() => ({ height: height + Math.max(0, offset.get()) }));
  return (
    <Animated.View pointerEvents="none" style={[styles.figureBox, { top }, fade, shrink, reveal]}>
      <RPMFullBodyAvatar avatar={uri} style={styles.figure} />
    </Animated.View>
  );
}

export function HeaderPortrait({ profile }: { readonly profile: SocialUser }) {
  const { top } = useHeaderMeasurements();
  const shrink = useShrinkStyle();
  const fadeIn = useAnimatedStyle(() => ({
    opacity: interpolate(-top.get(), [fadeDistances.pictures, COLLAPSIBLE_TOP_PADDING], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View testID="ProfileHeader.portrait" pointerEvents="none" style={[styles.portrait, fadeIn, shrink]}>
      <AvatarImage size={144} {...avatarPropsOf(profile)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  figureBox: { position: 'absolute', left: -60, width: 340, overflow: 'hidden' },
  figure: { width: 400, height: 630 },
  portrait: { position: 'absolute', top: 0, right: 50 },
});
