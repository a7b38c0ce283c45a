/*
 * Lists what the two rank colours mean, as the last thing in the scrolling list. The squares take
 * their colours from the map that the ranks use, so the two can't drift apart.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { PlayerLevelLeaderboardUpgrading as Upgrading } from '@/common/codes/SocialEnumerations';
import type { PinnedRow } from '@/screens/community/leaderboards/pinned_row/usePinnedRow';
import { LIST_ITEM_HEIGHT } from '@/screens/community/levels/geometry';
import { Text } from '@/ui/text/Text';

import { upgradingColors } from './Position';

const lines = [
  { upgrading: Upgrading.PROMOTION, text: 'Players to be promoted to the next level' },
  { upgrading: Upgrading.RELEGATION, text: 'Players to be relegated to the lower level' },
];

/** Explains the colours of the ranks, and leaves room for a row that is pinned to the bottom. */
export function Legend({ pinnedRow: { isVisible, position } }: { readonly pinnedRow: PinnedRow }) {
  // Runs on the UI thread, so the room follows the pinned row without a React render. A row pinned
  // to the bottom would cover the end of the legend, so the margin becomes 50 + 10 = 60. It is 0
  // when the row is hidden or at another position, because nothing then lies over the legend.
  const room = useAnimatedStyle(() => ({
    marginBottom: isVisible.get() && position.get() === 'bottom' ? LIST_ITEM_HEIGHT + 10 : 0,
  }));
  return (
    <Animated.View style={[styles.legend, room]}>
      {lines.map(({ upgrading, text }) => (
        <View key={upgrading} style={styles.line}>
          <View style={[styles.square, { backgroundColor: upgradingColors[upgrading] }]} />
          <Text size={10} color="secondaryParagraph">
            {text}
          </Text>
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  legend: { gap: 10, paddingHorizontal: 20, paddingTop: 10, paddingBottom: 30 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  square: { width: 13, height: 13, borderRadius: 3 },
});
