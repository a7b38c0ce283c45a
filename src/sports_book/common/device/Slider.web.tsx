import WebSlider from '@react-native-community/slider';

import type { SliderProps } from './Slider.types';

// Without `touchAction`, the browser treats a slide to the right as its back gesture.
const style = { flex: 1, touchAction: 'none' };

/** The library counts steps from 0 on web but from the minimum on phones, so shift the scale to start at 0. */
export function Slider({ minimumValue, thumbSize, ...props }: SliderProps) {
  // These two props are web-only, so the library's types lack them.
  const look = { trackHeight: 6, thumbStyle: { width: thumbSize, height: thumbSize, marginHorizontal: -7 } };
  return (
    <WebSlider
      {...props}
      {...look}
      style={style}
      thumbTintColor="transparent"
      value={props.value - minimumValue}
      maximumValue={props.maximumValue - minimumValue}
      onValueChange={(value) => props.onValueChange(minimumValue + value)}
      onSlidingComplete={(value) => props.onSlidingComplete(minimumValue + value)}
    />
  );
}
