import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';

import { COLLAPSIBLE_TOP_PADDING, fadeDistances, HEADER_TOP_OFFSET, useFadeStyle, useParallaxStyle } from './collapse';

const profileBackground = require('@/assets/pictures/profileBackground.webp');

interface Props {
  readonly topOffset?: number;
  /** From back to front. */
  readonly children: ReactNode;
}

/** The frame of both profile headers. Its background reaches up under the status bar. */
export function ProfileCollapsibleContainer({ topOffset = 0, children }: Props) {
  const inset = useSafeAreaInsets().top;
  const fade = useFadeStyle(fadeDistances.pictures);
  const parallax = useParallaxStyle(0.5);
  const box = { top: -inset, height: inset + COLLAPSIBLE_TOP_PADDING + HEADER_TOP_OFFSET };

  return (
    <View
      testID="ProfileHeader"
      pointerEvents="box-none"
      style={[styles.header, { paddingTop: COLLAPSIBLE_TOP_PADDING + topOffset }]}
    >
      <Animated.View pointerEvents="none" style={[styles.background, box, fade, parallax]}>
        <Image source={profileBackground} contentFit="cover" style={StyleSheet.absoluteFill} />
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: AppTheme.colors.purple },
  background: { position: 'absolute', left: 0, right: 0 },
});
