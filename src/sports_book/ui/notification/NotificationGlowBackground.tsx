import { Image } from 'expo-image';
import { type PropsWithChildren, useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import type { NotificationPartProps } from './NotificationProvider';

const TURN_MILLIS = 30_000;

interface Props extends PropsWithChildren<NotificationPartProps> {
  readonly containerStyle?: StyleProp<ViewStyle>;
}

/** Rays that rotate slowly behind an image. Both scale up from the centre. */
export function NotificationGlowBackground({ sharedValue, containerStyle, children }: Props) {
  const turn = useSharedValue(0);
  useEffect(() => turn.set(withRepeat(withTiming(360, { duration: TURN_MILLIS, easing: Easing.linear }), -1)), [turn]);
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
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
