import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { GlowSpot } from '@/ui/layout/GlowSpot';

const SWING = { duration: 1000 };
/** A disc of 140, tilted by 65 degrees. */
const SHADOW = { width: 140, height: 60 };

/** A bag of coins that floats above its shadow. */
export function GoldCoinShineIcon({ shouldRunAnimation }: { readonly shouldRunAnimation: boolean }) {
  const { coinImageAnimStyle, shadowAnimStyle } = useShadowLoopAnim(shouldRunAnimation);
  return (
    <View style={styles.block}>
      <Animated.View style={[styles.shadow, shadowAnimStyle]}>
        <GlowSpot {...SHADOW} color={AppTheme.colors.black} opacity={0.5} />
      </Animated.View>
      <Animated.View style={coinImageAnimStyle}>
        <Image source={require('@/assets/pictures/coinBag6.webp')} style={styles.bag} />
      </Animated.View>
    </View>
  );
}

function useShadowLoopAnim(shouldRun: boolean) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(shouldRun ? withRepeat(withTiming(1, SWING), -1, true) : withTiming(0, SWING));
  }, [progress, shouldRun]);

  const coinImageAnimStyle = useAnimatedStyle(() => ({ transform: [{ translateY: 10 * progress.get() }] }));
  const shadowAnimStyle = useAnimatedStyle(() => ({
    transform: [{ scaleX: 1 + 0.4 * progress.get() }, { scaleY: 1 + 0.1 * progress.get() }],
  }));
  return { coinImageAnimStyle, shadowAnimStyle };
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: 20, paddingBottom: 70 },
  bag: { width: 200, height: 200 },
  shadow: { position: 'absolute', bottom: 10, ...SHADOW },
});
