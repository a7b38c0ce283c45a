import type { SharedValue } from 'react-native-reanimated';

export const ANIMATION_LENGTH = 10_000;
/** By this share of the intro the logo has taken its place, and the slides come. */
export const LOGO_SETTLED = 1680 / ANIMATION_LENGTH;

export interface IntroProps {
  /** From 0 to 1, at a constant speed. */
  readonly progress: SharedValue<number>;
}
