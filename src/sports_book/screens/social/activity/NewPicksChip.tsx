import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
} from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { ChipItem } from '@/ui/controls/ChipItem';

const FILTER_HEIGHT = AppTheme.TAB_FILTER_HEIGHT;
const TOP_UNDER_FILTER = FILTER_HEIGHT + 10;
const TOP_WITHOUT_FILTER = 20;
const HIDDEN_SHIFT = -200;
const SPRING = { stiffness: 50, mass: 0.4, damping: 10 };

interface Props {
  readonly isVisible: boolean;
  /** How much of the tab filter is hidden. The chip follows it. */
  readonly collapsibleHeaderY: SharedValue<number>;
  readonly onPress: () => void;
}

export function NewPicksChip({ isVisible, collapsibleHeaderY, onPress }: Props) {
  const shift = useDerivedValue(() => withSpring(isVisible ? 0 : HIDDEN_SHIFT, SPRING));
  const position = useAnimatedStyle(() => {
    const top = interpolate(collapsibleHeaderY.get(), [0, FILTER_HEIGHT], [TOP_UNDER_FILTER, TOP_WITHOUT_FILTER]);
    return { transform: [{ translateY: top + shift.get() }] };
  });

  return (
    <Animated.View testID="NewPicksChip" aria-hidden={!isVisible} style={[styles.chip, position]}>
      <Pressable accessibilityRole="button" disabled={!isVisible} style={styles.touchArea} onPress={onPress}>
        <ChipItem label="New Picks" />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  chip: { position: 'absolute', top: 0, alignSelf: 'center', zIndex: 2 },
  touchArea: { height: 35 },
});
