import { StyleSheet } from 'react-native';

/** The height of a popular game's or proposal's card, including its footer. */
export const POPULAR_PROPOSAL_HEIGHT = 98;
const FOOTER_HEIGHT = 30;
export const FOOTER_DIVIDER = [POPULAR_PROPOSAL_HEIGHT - FOOTER_HEIGHT];

/** Shared by the cards of popular games, proposals and parlays, so that their columns line up. */
export const statsCardStyles = StyleSheet.create({
  main: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  names: { flex: 1, gap: 5, marginRight: 15 },
  copyColumn: { width: 36, alignItems: 'center' },
  footer: { height: FOOTER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
});
