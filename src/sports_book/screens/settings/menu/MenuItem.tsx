import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/IconName';
import { Text } from '@/ui/text/Text';

const { purple, purpleLight } = AppTheme.colors;

interface Props {
  readonly label: string;
  readonly iconName: IconName;
  readonly onPress: () => void;
  readonly testID?: string;
}

/** A row of the menu or the settings. It shrinks and lightens while pressed. */
export function MenuItem({ label, iconName, onPress, testID }: Props) {
  const pressed = useSharedValue(0);
  const pressedStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(pressed.get(), [0, 1], [purple, purpleLight]),
    transform: [{ scale: interpolate(pressed.get(), [0, 1], [1, 0.93]) }],
  }));

  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={label}
      onPressIn={() => pressed.set(withSpring(1))}
      onPressOut={() => pressed.set(withSpring(0))}
      onPress={() => onPress()}
    >
      <Animated.View style={[styles.row, pressedStyle]}>
        <View style={styles.iconBox}>
          <Icon iconName={iconName} size={16} />
        </View>
        <Text size={15} style={styles.label}>
          {label}
        </Text>
        <Icon iconName="chevron-right" size={12} color="secondaryParagraph" />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { height: 45, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 7, borderRadius: 10 },
  iconBox: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: purpleLight,
  },
  label: { flex: 1 },
});
