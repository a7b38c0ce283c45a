/*
 * Shows two promotional slides in a paged horizontal scroll view, with a row of small bars that
 * marks the current page. Texts and pictures come from the promotion in the store, looked up by
 * joining a slide's prefix to a fixed suffix. The intro's progress affects only the opacity: the
 * slides are mounted from the start and fade in once the logo is in place.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';
import { Text } from '@/ui/text/Text';

import { HeadlineGradient } from './HeadlineGradient';
import { ANIMATION_LENGTH, type IntroProps, LOGO_SETTLED } from './intro';

const { colors } = AppTheme;

/** Most of the fade happens early; it finishes shortly after the intro. */
const FADE = { duration: ANIMATION_LENGTH * (1 - LOGO_SETTLED) + 400, easing: Easing.out(Easing.poly(5)) };

/** `prefix` is the prefix of the slide's field names in the promotion. */
const slides = [
  { prefix: 'first_slide', gradientName: 'green', strokeGradientName: 'greenReversed' },
  { prefix: 'second_slide', gradientName: 'orange', strokeGradientName: 'orangeReversed' },
] as const;

export function CasinoCarousel({ progress }: IntroProps) {
  // The text fields are upper-cased during render, so they must be strings by the time this
  // mounts.
  const promotion = useSelector(CoreSelectors.Miscellaneous.casinoPromotion);
  // Each slide is as wide as the window, which makes one page equal one slide and lets `onScroll`
  // divide the offset by the width.
  const { width, height } = useWindowDimensions();
  const dotsBottom = useNonAuthedPlaqueHeight() + 30;
  // Rounded to the nearest slide while scrolling: at a width of 390, an offset of 190 is still
  // page 0 and 200 is page 1.
  const [page, setPage] = useState(0);
  // Reduces the steadily changing progress to a flag that changes only at the threshold. If the
  // style read `progress` itself, it would call `withTiming` again on each change and keep
  // restarting the fade.
  const isDue = useDerivedValue(() => progress.get() >= LOGO_SETTLED);
  // The fade takes 10,000 × 0.832 + 400 = 8,720 ms.
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(isDue.get() ? 1 : 0, FADE) }));

  return (
    <Animated.View testID="CasinoCarousel" style={[styles.carousel, fading]}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {slides.map(({ prefix, ...gradients }) => (
          <View key={prefix} style={[styles.slide, { width, paddingBottom: dotsBottom + 10 }]}>
            <Text weight="bold" style={styles.subheader}>
              {promotion[`${prefix}_first_text`].toUpperCase()}
            </Text>
            <HeadlineGradient
              text={`${promotion[`${prefix}_second_text`]}\n${promotion[`${prefix}_third_text`]}`.toUpperCase()}
              {...gradients}
            />
            <Image
              source={promotion[`${prefix}_image_url`]}
              contentFit="contain"
              style={[styles.picture, { width, height: height / 4 }]}
            />
          </View>
        ))}
      </ScrollView>
      <View pointerEvents="none" style={[styles.dots, { bottom: dotsBottom }]}>
        {slides.map(({ prefix }, index) => (
          <View key={prefix} style={[styles.dot, index === page && styles.currentDot]} />
        ))}
      </View>
    </Animated.View>
  );
}

/**
 * Clipping the slide matters because the headline inside it is laid out in a box far wider than
 * the page.
 */
const styles = StyleSheet.create({
  carousel: { flex: 1 },
  slide: { height: '100%', alignItems: 'center', justifyContent: 'center', paddingTop: 10, overflow: 'hidden' },
  subheader: { marginHorizontal: 15, textAlign: 'center' },
  // Shrinks on a short screen.
  picture: { flexShrink: 1 },
  dots: { position: 'absolute', alignSelf: 'center', flexDirection: 'row', gap: 10 },
  dot: { width: 20, height: 3, borderRadius: 2, backgroundColor: colors.whiteOpacity(0.2) },
  currentDot: { backgroundColor: colors.whiteOpacity(0.8) },
});
