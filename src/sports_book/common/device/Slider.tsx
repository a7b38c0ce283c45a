/*
 * Renders the native slider with the shared props, stretched by `flex: 1`.
 */
import NativeSlider from '@react-native-community/slider';

import type { SliderProps } from './Slider.types';

export function Slider(props: SliderProps) {
  return <NativeSlider {...props} style={{ flex: 1 }} />;
}
