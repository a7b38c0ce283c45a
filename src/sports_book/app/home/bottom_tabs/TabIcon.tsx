import { Image } from 'expo-image';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';

const DIMMED = 0.5;

interface Props {
  /** A bundled image, or the URL of a remote one. */
  readonly picture: number | string;
  /** The grey version of the image. Without it, the image is dimmed over its own silhouette. */
  readonly pictureUnfocused?: number;
  readonly isFocused: boolean;
  readonly style: StyleProp<ViewStyle>;
}

/** The coloured image fades in over the grey one. */
export const TabIcon = memo(function TabIcon({ picture, pictureUnfocused, isFocused, style }: Props) {
  const opacityUnfocused = pictureUnfocused ? 0 : DIMMED;
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(isFocused ? 1 : opacityUnfocused) }));
  return (
    <View style={style}>
      <Image
        source={pictureUnfocused ?? picture}
        tintColor={pictureUnfocused ? null : AppTheme.colors.gameCardProposal}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
      />
      <Animated.View style={[StyleSheet.absoluteFill, fading]}>
        <Image source={picture} contentFit="contain" style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
});
