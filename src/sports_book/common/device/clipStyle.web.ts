import type { ViewStyle } from 'react-native';

/** With `overflow: hidden` the browser still scrolls the box to reveal the focused element. Only CSS has `clip`. */
export const clipStyle = { overflow: 'clip' } as unknown as ViewStyle;
