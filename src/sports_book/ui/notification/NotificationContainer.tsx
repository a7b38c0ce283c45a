import { Image } from 'expo-image';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { clipStyle } from '@/common/device/clipStyle';

import type { NotificationPartProps } from './NotificationProvider';

interface Props extends PropsWithChildren<NotificationPartProps> {
  readonly testID?: string;
}

/** The backdrop of a notice, darkest in its middle. */
export function NotificationContainer({ sharedValue, testID, children }: Props) {
  const fade = useAnimatedStyle(() => ({ opacity: sharedValue.get() }));
  return (
    <Animated.View
      testID={testID}
      role="dialog"
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, styles.backdrop, clipStyle, fade]}
    >
      <Image source={require('@/assets/pictures/rewardPool.webp')} contentFit="fill" style={styles.pool} />
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: AppTheme.colors.purpleOpacity(0.8) },
  pool: { position: 'absolute', top: '-15%', left: '-60%', width: '220%', height: '135%' },
});
