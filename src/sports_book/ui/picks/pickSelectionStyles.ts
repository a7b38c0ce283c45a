import { StyleSheet } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';

export const SGP_SELECTION_HEIGHT = 60;
export const PARLAY_SELECTION_HEIGHT = 85;
export const CARD_SELECTION_HEIGHT = 100;

const maxWidth = AppUtils.deviceWidth / 1.3;
/** The fonts have no italic face, and asking for one makes Android fall back to the system's font. */
const marketNote = { transform: [{ skewX: '-10deg' }] };

/** One leg of a parlay or same-game parlay. Row and guide line take the leg's height; the last line is 12 shorter. */
export const multiSelectionStyles = StyleSheet.create({
  row: { flexDirection: 'row', overflow: 'hidden' },
  guideLine: { width: 1, marginHorizontal: 15, backgroundColor: AppTheme.colors.lineColor },
  wonGuideLine: { backgroundColor: AppTheme.colors.purpleOpacity(0.1) },
  statusIcon: { marginTop: 3 },
  boldText: { lineHeight: 20, maxWidth },
  marketNote,
});

/** The body of a pick with one leg. */
export const cardSelectionStyles = StyleSheet.create({
  box: { height: CARD_SELECTION_HEIGHT, overflow: 'hidden' },
  boldText: { lineHeight: 16, maxWidth },
  regularText: { lineHeight: 16 },
  marketNote,
});
