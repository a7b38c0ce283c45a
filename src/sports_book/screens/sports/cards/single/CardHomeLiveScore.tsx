/*
 * Shows the two scores of a live event on either side of a dash. The scores arrive as home and
 * away, and useScoresInOrder supplies the first and second ones for display.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScoresInOrder } from '@/screens/sports/cards/useScoresInOrder';
import { Text } from '@/ui/text/Text';

const HEADLINE = { font: 'headline', size: 20, weight: 'bold' } as const;

interface Props {
  readonly channelId: number;
  readonly liveScoreHome: number;
  readonly liveScoreAway: number;
}

export const CardHomeLiveScore = memo(function CardHomeLiveScore({ channelId, liveScoreHome, liveScoreAway }: Props) {
  const { teamScore1, teamScore2 } = useScoresInOrder(channelId, liveScoreHome, liveScoreAway);
  return (
    <View style={styles.row}>
      <Text {...HEADLINE} style={styles.first}>
        {teamScore1}
      </Text>
      <Text {...HEADLINE}>-</Text>
      <Text {...HEADLINE} style={styles.second}>
        {teamScore2}
      </Text>
    </View>
  );
});

/**
 * The two gaps take 20 of the 110 points, and the scores divide what the dash leaves equally. A
 * score that grows from 9 to 10 therefore does not move the dash.
 */
const styles = StyleSheet.create({
  // Wider than the space between the teams, so that the dash stays in the middle whatever the scores.
  row: { width: 110, flexDirection: 'row', gap: 10 },
  first: { flex: 1, textAlign: 'right' },
  second: { flex: 1 },
});
