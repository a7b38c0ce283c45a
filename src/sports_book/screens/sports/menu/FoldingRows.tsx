import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import { ROW_HEIGHT } from './menuStyles';

interface Props {
  /** How many rows fit in the current height. */
  readonly rows: number;
  /** The rows fade when fewer than this many fit. */
  readonly opaqueFrom: number;
  readonly children: ReactNode;
}

export function FoldingRows({ rows, opaqueFrom, children }: Props) {
  const shown = useDerivedValue(() => withTiming(rows));
  const folding = useAnimatedStyle(() => ({
    height: shown.get() * ROW_HEIGHT,
    opacity: Math.min(1, shown.get() / Math.max(1, opaqueFrom)),
  }));
  return (
    <Animated.View aria-hidden={rows === 0} style={[styles.clipped, folding]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
