import { type ReactNode, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';

const PULSE = { duration: 500, easing: Easing.linear };
const backgroundColor = AppTheme.colors.brightGray;

function useGiftCardsLoadingAnim() {
  const opacity = useSharedValue(1);
  useEffect(() => opacity.set(withRepeat(withTiming(0.5, PULSE), -1, true)), [opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

interface Props {
  /** The style of the row or card that is loading. */
  readonly style: StyleProp<ViewStyle>;
  readonly pictureSize: number;
  readonly textSize: { readonly width: number; readonly height: number };
  readonly children?: ReactNode;
}

/** A pulsing row or card, with a grey circle for its picture and a grey bar for its text. */
export function Placeholder({ style, pictureSize, textSize, children }: Props) {
  const pulse = useGiftCardsLoadingAnim();
  return (
    <Animated.View testID="Placeholder" aria-hidden style={[style, pulse]}>
      <View style={{ width: pictureSize, height: pictureSize, borderRadius: pictureSize / 2, backgroundColor }} />
      <View style={{ ...textSize, borderRadius: 4, backgroundColor }} />
      {children}
    </Animated.View>
  );
}
