import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';

/** The outer dots move sideways, the middle one up and down. */
export type DotsAnimStyles = Readonly<Record<'left' | 'middle' | 'right', DerivedValue<number>>>;

export const RiskInputDots = memo(function RiskInputDots(props: { readonly dotsAnimStyles: DotsAnimStyles }) {
  const { left, middle, right } = props.dotsAnimStyles;
  const leftStyle = useAnimatedStyle(() => ({ transform: [{ translateX: left.get() }] }));
  const middleStyle = useAnimatedStyle(() => ({ transform: [{ translateY: middle.get() }] }));
  const rightStyle = useAnimatedStyle(() => ({ transform: [{ translateX: right.get() }] }));
  return (
    <View style={styles.row}>
      <Animated.View style={[styles.dot, leftStyle]} />
      <Animated.View style={[styles.dot, middleStyle]} />
      <Animated.View style={[styles.dot, rightStyle]} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { width: 20, marginTop: 3, flexDirection: 'row', justifyContent: 'space-between' },
  dot: { width: 4, height: 4, borderRadius: 1, backgroundColor: AppTheme.colors.purple },
});
