import { Image } from 'expo-image';
import { type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useLoop } from '@/ui/hooks/useLoop';

import type { NotificationPartProps } from './NotificationProvider';

const TURN_MILLIS = 30_000;

interface Props extends PropsWithChildren<NotificationPartProps> {
  readonly containerStyle?: StyleProp<ViewStyle>;
}

/** Rays that rotate slowly behind an image. Both scale up from the centre. */
export function NotificationGlowBackground({ sharedValue, containerStyle, children }: Props) {
  const turn = useLoop(TURN_MILLIS);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${360 * turn.get()}deg` }] }));
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: sharedValue.get() }] }));

  return (
    <Animated.View pointerEvents="box-none" style={[styles.layer, containerStyle, growing]}>
      <Animated.View pointerEvents="none" style={[styles.rays, turning]}>
        <Image source={require('@/assets/pictures/rewardGlow.webp')} style={StyleSheet.absoluteFill} />
      </Animated.View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  rays: { position: 'absolute', width: 600, height: 600, opacity: 0.5 },
});
