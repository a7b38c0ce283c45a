import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';

const stripes: number = require('@/assets/pictures/boostedCardBackground.webp');

const FADE = [AppTheme.colors.purpleOpacity(0), AppTheme.colors.purple] as const;
const FADE_STOPS = [0.3, 1] as const;

interface Props {
  readonly source?: number;
  /** Rendered over the pattern, and faded with it. */
  readonly children?: ReactNode;
}

/** A faint pattern that fades towards the bottom of the card. Render it before the content so that it is behind it. */
export const CardBoostedBackground = ({ source = stripes, children }: Props) => (
  <View style={styles.layers}>
    <Image source={source} contentFit="fill" style={styles.pattern} />
    {children}
    <LinearGradient colors={FADE} locations={FADE_STOPS} style={styles.fade} />
  </View>
);

const styles = StyleSheet.create({
  layers: { position: 'absolute', inset: 0, borderRadius: 16, overflow: 'hidden', pointerEvents: 'none' },
  pattern: { position: 'absolute', inset: 0, opacity: 0.05 },
  fade: { position: 'absolute', top: 3, left: 3, right: 3, bottom: 0, borderRadius: 12 },
});
