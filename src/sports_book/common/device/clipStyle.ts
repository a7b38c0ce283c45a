import type { ViewStyle } from 'react-native';

/** Cuts off what waits beyond a view's edges. */
export const clipStyle: ViewStyle = { overflow: 'hidden' };
