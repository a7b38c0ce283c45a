/*
 * Draws three dots to mark a gap between groups of players.
 */
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { LIST_ITEM_HEIGHT } from '@/screens/community/levels/geometry';

export const SectionSeparator = () => (
  <View style={styles.box}>
    <View style={styles.dot} />
    <View style={styles.dot} />
    <View style={styles.dot} />
  </View>
);

/**
 * Takes 50 + 10 = 60 points in the list, where a player's row takes 65.
 */
const styles = StyleSheet.create({
  box: { height: LIST_ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 8, marginBottom: 10 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: AppTheme.colors.purple },
});
