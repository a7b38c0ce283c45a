import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Button } from '@/ui/controls/Button';

import type { NotificationPartProps } from './NotificationProvider';

interface Props extends PropsWithChildren<NotificationPartProps> {
  readonly title: string;
  readonly onPress: () => void;
  readonly testID?: string;
}

/** The button at the bottom of a notice. Its children render above it. */
export function NotificationSubmitButton({ sharedValue, title, onPress, testID, children }: Props) {
  const rise = useAnimatedStyle(() => ({ transform: [{ translateY: 200 * (1 - sharedValue.get()) }] }));
  return (
    <Animated.View style={[styles.block, rise]}>
      {children}
      <Button
        testID={testID && `${testID}.Button`}
        label={title}
        preset="stretch"
        color="gold"
        containerStyle={styles.button}
        onPress={onPress}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { position: 'absolute', left: 15, right: 15, bottom: 30, alignItems: 'center', zIndex: 1 },
  button: { marginVertical: 10 },
});
