import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import type { SnackBarOptions } from '@/common/overlays/SnackBarService';
import { ChipItem } from '@/ui/controls/ChipItem';
import { useAnnouncement } from '@/ui/hooks/useAnnouncement';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

const DEFAULT_DURATION = 3000;
const TIMING = { duration: 250 };
const HEIGHT = 35;
const STEP = HEIGHT + 8;

export interface SnackBar extends SnackBarOptions {
  readonly key: string;
}

interface Props {
  readonly options: SnackBar;
  readonly index: number;
  readonly close: (key: string) => void;
}

/** Fades in, moves up as the bars above it close, and fades out after its duration or on a tap. */
export function SingleSnackBar({ options: { key, message, duration }, index, close }: Props) {
  const { top } = useSafeAreaInsets();
  const [isLeaving, setLeaving] = useState(false);
  const opacity = useSharedValue(0);
  const offset = useSharedValue(index * STEP);
  const moving = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateY: offset.get() }] }));
  const onFadedOut = useEffectEvent(() => close(key));
  useAnnouncement(message);

  useEffect(() => {
    offset.set(withTiming(index * STEP, TIMING));
  }, [offset, index]);

  useEffect(() => {
    if (isLeaving) {
      const finish = () => onFadedOut();
      opacity.set(withTiming(0, TIMING, () => scheduleOnRN(finish)));
      return;
    }
    opacity.set(withTiming(1, TIMING));
    const timer = setTimeout(() => setLeaving(true), duration || DEFAULT_DURATION);
    return () => clearTimeout(timer);
  }, [opacity, isLeaving, duration]);

  return (
    <Animated.View testID="SingleSnackBar" style={[styles.bar, { top }, moving]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={message}
        accessibilityHint="Closes the message"
        style={styles.touch}
        onPress={() => setLeaving(true)}
      >
        <ChipItem>
          <Icon iconName="info" size={17} />
          <Text style={styles.message}>{message}</Text>
        </ChipItem>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute' },
  touch: { height: HEIGHT },
  message: { marginLeft: 10 },
});
