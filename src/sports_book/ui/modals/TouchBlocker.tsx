import { StyleSheet } from 'react-native';
import { BaseButton, type BaseButtonProps } from 'react-native-gesture-handler';

/** Fills its parent and takes all touches. A plain view would block presses, but on Android not a sheet's gestures. */
export const TouchBlocker = (props: BaseButtonProps) => (
  <BaseButton
    accessibilityRole="none"
    rippleColor="transparent"
    touchSoundDisabled
    style={StyleSheet.absoluteFill}
    {...props}
  />
);
