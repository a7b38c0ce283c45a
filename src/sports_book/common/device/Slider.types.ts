/*
 * The props that the phone and browser sliders share. `value` and both callbacks use the scale
 * from `minimumValue` to `maximumValue`, whatever the library counts from.
 */
import type { ImageURISource } from 'react-native';

export interface SliderProps {
  readonly value: number;
  readonly minimumValue: number;
  readonly maximumValue: number;
  /** Counted from the minimum. */
  readonly step: number;
  readonly thumbImage: ImageURISource;
  readonly thumbSize: number;
  readonly minimumTrackTintColor: string;
  readonly maximumTrackTintColor: string;
  readonly accessibilityLabel: string;
  readonly onValueChange: (value: number) => void;
  readonly onSlidingComplete: (value: number) => void;
}
