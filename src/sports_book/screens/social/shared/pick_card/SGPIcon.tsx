/*
 * Shows one of three same-game parlay pictures at one of two fixed sizes, and is memoized so that
 * unchanged props do not render it again.
 */
import { Image, type ImageProps } from 'expo-image';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

/**
 * Metro resolves these paths at build time, so each require needs a literal string.
 */
const pictures = {
  white: require('@/assets/pictures/sgp_white.webp'),
  regular: require('@/assets/pictures/sgp_gray.webp'),
  blue: require('@/assets/pictures/sgp_blue.webp'),
};

/**
 * Applied after the caller's style, so a width or height passed there has no effect.
 */
const sizes = StyleSheet.create({ small: { width: 20, height: 20 }, medium: { width: 30, height: 30 } });

interface Props {
  readonly type: keyof typeof pictures;
  readonly size: keyof typeof sizes;
  readonly style?: ImageProps['style'];
}

/** The same-game parlay icon. */
export const SGPIcon = memo(function SGPIcon({ type, size, style }: Props) {
  const source = pictures[type];
  return source ? (
    <Image source={source} accessibilityLabel="SGP+" contentFit="contain" style={[style, sizes[size]]} />
  ) : null;
});
