import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { SocialUtils } from '@/model/social/SocialUtils';

import type { PinnedRow } from './usePinnedRow';

const FADE_MILLIS = 150;

interface Props {
  readonly pinnedRow: PinnedRow;
  readonly rank: number;
  readonly height: number;
  /** The distance from the edges of the list. */
  readonly spaceBetweenItems: number;
  /** How much of the top of the list is covered. */
  readonly topCover?: DerivedValue<number>;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/** Pins a copy of the user's row to the top or the bottom of its parent. The copy is one button. */
export function CurrentUserPositionContainer({ pinnedRow, rank, height, topCover, onPress, ...props }: Props) {
  const { isVisible, position } = pinnedRow;
  const opacity = useDerivedValue(() => withTiming(isVisible.get() ? 1 : 0, { duration: FADE_MILLIS }));
  const edge = useAnimatedStyle(() => ({ justifyContent: position.get() === 'top' ? 'flex-start' : 'flex-end' }));
  const look = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: topCover && position.get() === 'top' ? topCover.get() : 0 }],
  }));
  // Only the button is taken out, for touches and screen readers; the copy keeps its layout, so nothing re-renders.
  const presence = useAnimatedStyle(() => ({ display: isVisible.get() ? 'flex' : 'none' }));

  return (
    <Animated.View
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, { paddingVertical: props.spaceBetweenItems }, edge]}
    >
      <Animated.View testID="CurrentUserPosition" pointerEvents="box-none" style={look}>
        <View aria-hidden pointerEvents="none" style={{ height }}>
          {props.children}
        </View>
        <Animated.View style={[StyleSheet.absoluteFill, presence]}>
          <Pressable
            role="button"
            aria-label={`Your position: ${SocialUtils.isUnranked(rank) ? 'Unranked' : rank}`}
            style={StyleSheet.absoluteFill}
            onPress={onPress}
          />
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}
