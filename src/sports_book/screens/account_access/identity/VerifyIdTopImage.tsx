import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { AppUtils } from '@/store/AppUtils';
import { useLoop } from '@/ui/hooks/useLoop';

import { identityAnimations, type Layer } from './identityAnimations';

const LOOP_MILLIS = 3600;
const WIDTH_SHARE = 0.8;
/** The size that the layers are drawn at. */
const PICTURE = { width: 300, height: 260 };

export interface VerifyIdTopImageProps {
  readonly animation: keyof typeof identityAnimations;
}

export function VerifyIdTopImage({ animation }: VerifyIdTopImageProps) {
  const loop = useLoop(LOOP_MILLIS);

  // On a short screen the text below may leave less height than the width asks for.
  const [height, setHeight] = useState(Infinity);
  const scale = Math.min((WIDTH_SHARE * AppUtils.deviceWidth) / PICTURE.width, height / PICTURE.height);

  return (
    <View aria-hidden style={styles.area} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <View style={[PICTURE, { transform: [{ scale }] }]}>
        {identityAnimations[animation].map((layer, index) => (
          <MovingLayer key={index} {...layer} loop={loop} />
        ))}
      </View>
    </View>
  );
}

function MovingLayer({ source, x = 0, y = 0, scale = 0, fade = 0, loop }: Layer & { loop: SharedValue<number> }) {
  const moving = useAnimatedStyle(() => {
    const angle = 2 * Math.PI * loop.get();
    const swing = Math.sin(angle);
    return {
      opacity: 1 - (fade * (1 + swing)) / 2,
      transform: [{ translateX: x * Math.cos(angle) }, { translateY: y * swing }, { scale: 1 + scale * swing }],
    };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, moving]}>
      <Image source={source} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
