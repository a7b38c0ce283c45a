import type { SharedValue } from 'react-native-reanimated';

export const ANIMATION_LENGTH = 10_000;
/** The fraction of the intro at which the logo is in place and the slides start to appear. */
export const LOGO_SETTLED = 1680 / ANIMATION_LENGTH;

export interface IntroProps {
  /** From 0 to 1, at a constant speed. */
  readonly progress: SharedValue<number>;
}
