import WebSlider from '@react-native-community/slider';

import type { SliderProps } from './Slider.types';

// Left to the browser, a slide to the right would go back a page.
const style = { flex: 1, touchAction: 'none' };

/** The library counts steps from 0 in a browser and from the minimum on phones: here its scale is moved to start at 0. */
export function Slider({ minimumValue, thumbSize, ...props }: SliderProps) {
  // Only the browser's half knows these two, so the library's types lack them.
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
