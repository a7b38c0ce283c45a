/*
 * Animates a logo and its sparks from one shared progress value, without timers of its own, so the
 * parts stay in step. The logo fades in while growing, holds still, then rises and shrinks a
 * little; the sparks are its children, so they move and fade with it.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { type IntroProps, LOGO_SETTLED } from './intro';

/**
 * 0.168 × 0.3 = 0.0504 of the intro, or about half a second.
 */
const APPEARED = LOGO_SETTLED * 0.3;
/**
 * 0.0924 of the intro. Between `APPEARED` and this point the logo holds still.
 */
const RISES = LOGO_SETTLED * 0.55;

/** `twinkles` is how many times a spark fades out and back in during the intro. */
const sparks = [
  { twinkles: 4, place: { top: '7%', left: '83%', width: 26, height: 26 } },
  { twinkles: 6, place: { top: '28%', left: '5%', width: 16, height: 16 } },
  { twinkles: 5, place: { top: '66%', left: '88%', width: 12, height: 12 } },
] as const;

/** The name grows in the middle of the screen, then rises to its place and sparkles. */
export function CasinoLogo({ progress }: IntroProps) {
  const { width, height } = useWindowDimensions();
  const entering = useAnimatedStyle(() => {
    // Without the clamp, the value would run on past 1 for the rest of the intro.
    const appeared = Easing.out(Easing.cubic)(interpolate(progress.get(), [0, APPEARED], [0, 1], 'clamp'));
    const risen = Easing.inOut(Easing.cubic)(interpolate(progress.get(), [RISES, LOGO_SETTLED], [0, 1], 'clamp'));
    // The scale goes from 0.5 to 1.2 when the logo has appeared, and to 1 when it has risen. On a
    // screen 800 high it starts 224 below its place.
    return {
      opacity: appeared,
      transform: [{ translateY: (1 - risen) * height * 0.28 }, { scale: 0.5 + 0.7 * appeared - 0.2 * risen }],
    };
  });

  // The sparks are keyed by `twinkles`, so no two may share a count.
  return (
    <Animated.View pointerEvents="none" style={[styles.logo, { height: width * 0.3 }, entering]}>
      <Image
        source={require('@/assets/pictures/casinoLogo.webp')}
        accessibilityLabel="Kettrin Social Casino"
        style={StyleSheet.absoluteFill}
      />
      {sparks.map((spark) => (
        <Spark key={spark.twinkles} progress={progress} {...spark} />
      ))}
    </Animated.View>
  );
}

function Spark({ progress, twinkles, place }: IntroProps & { readonly twinkles: number; readonly place: ViewStyle }) {
  // A whole number of twinkles ends at full size, as it began. With 4, the spark vanishes at
  // progress 0.125 and is back at 0.25, a quarter turn further.
  const twinkling = useAnimatedStyle(() => ({
    transform: [
      { scale: Math.cos(progress.get() * twinkles * Math.PI) ** 2 },
      { rotate: `${progress.get() * twinkles * 90}deg` },
    ],
  }));
  return (
    <Animated.View style={[styles.spark, place, twinkling]}>
      <Image source={require('@/assets/pictures/casinoSpark.webp')} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', aspectRatio: 300 / 112 },
  spark: { position: 'absolute' },
});
