import type { ViewStyle } from 'react-native';

/** Clips children that extend beyond the view's bounds. */
export const clipStyle: ViewStyle = { overflow: 'hidden' };
