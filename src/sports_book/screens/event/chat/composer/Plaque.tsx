import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { Constants } from '@/common/config/Constants';
import { Icon } from '@/ui/icons/Icon';

export const PLAQUE_HEIGHT = 40;

interface Props {
  readonly isVisible: boolean;
  readonly closeLabel: string;
  readonly onClose: () => void;
  readonly children: ReactNode;
}

/** A bar above the input, with a cross. It appears at once and collapses slowly. */
export function Plaque({ isVisible, closeLabel, onClose, children }: Props) {
  const height = useAnimatedStyle(() => ({
    height: withTiming(isVisible ? PLAQUE_HEIGHT : 0, { duration: isVisible ? 0 : 200 }),
  }));

  return (
    <Animated.View aria-hidden={!isVisible} pointerEvents={isVisible ? 'auto' : 'none'} style={[styles.frame, height]}>
      <View style={styles.bar}>
        {children}
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={closeLabel}
          hitSlop={Constants.hitSlops.small}
          onPress={onClose}
        >
          <Icon iconName="filled-cross" size={20} />
        </TouchableOpacity>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: AppTheme.colors.gameCardBackground },
  bar: {
    height: PLAQUE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
});
