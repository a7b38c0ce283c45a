import { StyleSheet } from 'react-native';

export const ALL_SPORTS_ICON_WIDTH = 70;
/** Wider than the gap between two labels, so that one of them fades while more channels follow. */
export const SHADE_WIDTH = 46;
export const BAR_PADDING = 10;
export const BUTTON_HEIGHT = 45;
/** The opacity of unselected items on the bar. */
export const RESTING_OPACITY = 0.6;

export const channelBarStyles = StyleSheet.create({
  // The last button can be scrolled out from under the All Sports button and its shade.
  row: { padding: BAR_PADDING, paddingRight: ALL_SPORTS_ICON_WIDTH + SHADE_WIDTH },
  button: { width: 50, height: BUTTON_HEIGHT, marginRight: 10, alignItems: 'center' },
  face: { alignItems: 'center', gap: 5 },
  // A long name may use the gaps to its neighbours.
  label: { width: 58, maxWidth: 58, textAlign: 'center' },
});
