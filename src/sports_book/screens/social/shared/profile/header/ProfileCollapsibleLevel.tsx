import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import type { PlayerLevel } from '@/model/social/users';
import { PlayerLevelImage } from '@/screens/social/shared/players/PlayerLevelImage';
import { useHeaderMeasurements } from '@/ui/tabs/useHeaderMeasurements';

import { fadeDistances, useFadeStyle, useParallaxStyle } from './collapse';

interface Props {
  readonly level: PlayerLevel;
  readonly top: number;
  /** Works only while the header is at rest. */
  readonly onPress?: () => void;
}

export function ProfileCollapsibleLevel({ level, top, onPress }: Props) {
  const offset = useHeaderMeasurements().top;
  const isPressable = !!onPress;
  const fade = useFadeStyle(fadeDistances.pictures);
  const parallax = useParallaxStyle(0.3);
  const touches = useAnimatedStyle(() => ({ pointerEvents: isPressable && offset.get() === 0 ? 'auto' : 'none' }));

  return (
    <Animated.View style={[styles.place, { top }, fade, parallax, touches]}>
      <TouchableOpacity
        accessibilityRole={isPressable ? 'button' : 'image'}
        accessibilityLabel={`Level: ${level.name}`}
        style={styles.box}
        onPress={onPress}
      >
        <PlayerLevelImage uri={level.icon} size="l" />
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: '50%' },
  box: { width: 150, height: 150 },
});
