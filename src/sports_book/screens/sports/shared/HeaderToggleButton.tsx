import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { HeaderButton } from '@/ui/screen/HeaderButton';

const CONTAINER_SIZE = 20;
const ICON_SIZE = 10;
const BOTTOM_OFFSET = 2;

/** A drop-down's chevron, which flips while the drop-down is open. The surrounding bar handles the press. */
export function HeaderToggleButton({ dropdownSharedValue }: { readonly dropdownSharedValue: SharedValue<number> }) {
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(dropdownSharedValue.get() === 1 ? '180deg' : '0deg') }],
  }));
  return (
    <Animated.View style={[styles.turntable, turning]}>
      <HeaderButton disabled iconName="chevron-down" containerSize={CONTAINER_SIZE} iconSize={ICON_SIZE} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  turntable: {
    marginTop: BOTTOM_OFFSET,
    transformOrigin: [CONTAINER_SIZE / 2, CONTAINER_SIZE / 2 - BOTTOM_OFFSET, 0],
    pointerEvents: 'none',
  },
});
