/*
 * Provides the pieces of a live tennis table: the header labels, one player's values and a
 * vertical line. The header and the rows use the same total width and column styles, which is what
 * lines them up. Each row receives the scores of both players and chooses its own by the channel's
 * team order.
 */
import { isEqual } from 'es-toolkit/predicate';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { TennisScore } from '@/screens/sports/cards/records/GameCard';
import { useChannel } from '@/screens/sports/shared/useChannel';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { cardWidth } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

/** The three columns need 70 points, and some space before the odds. */
export const TENNIS_STATS_WIDTH = Math.max(0.22 * cardWidth, 76);

const VALUE = { font: 'headline', size: 16, weight: 'bold' } as const;

const Header = () => (
  <View style={styles.row}>
    <Text size={11} style={styles.column}>
      S
    </Text>
    <Text size={11} style={[styles.column, styles.games]}>
      G
    </Text>
    <Text size={11} style={styles.column}>
      Pts
    </Text>
  </View>
);

interface TeamStatsProps {
  readonly sets: TennisScore;
  readonly games: TennisScore;
  readonly points: TennisScore;
  readonly channelId: number;
  /**
   * The place on the card, not home or away.
   */
  readonly teamPosition: 0 | 1;
}

/**
 * The comparison is deep because toTennisCard builds new score arrays for each card. The default
 * shallow one would render the row again for equal scores.
 */
const TeamStats = memo(function TeamStats({ sets, games, points, channelId, teamPosition }: TeamStatsProps) {
  const { accent } = useCurrencyColors();
  const isHomeFirst = ChannelUtils.getIsHomeFirst(useChannel(channelId));
  // Converts the place on the card to an index into the [home, away] pairs. When the away player
  // comes first, place 0 reads 1 - 0 = 1, the away score.
  const player = isHomeFirst ? teamPosition : 1 - teamPosition;
  return (
    <View style={styles.row}>
      <Text {...VALUE} style={styles.column}>
        {sets[player]}
      </Text>
      <Text {...VALUE} style={[styles.column, styles.games]}>
        {games[player]}
      </Text>
      <Text {...VALUE} color={accent} style={styles.column}>
        {points[player]}
      </Text>
    </View>
  );
}, isEqual);

/** Between the games and the points of both players. */
const Separator = ({ statsLeft }: { readonly statsLeft: number }) => (
  <View style={[styles.separator, { left: statsLeft }]} />
);

/** The sets, games and points of a match in play. */
export const TennisLiveStats = { Header, TeamStats, Separator };

/**
 * Sets cover 0 to 20 and games 20 to 40, and after the margin of 10 the points start at 50. The
 * separator, at 44 from the left of the stats, falls in that margin. It ignores touches, so
 * whatever lies under it still receives them.
 */
const styles = StyleSheet.create({
  row: { width: TENNIS_STATS_WIDTH, flexDirection: 'row' },
  column: { width: 20, textAlign: 'center' },
  games: { marginRight: 10 },
  separator: {
    position: 'absolute',
    top: 3,
    bottom: 10,
    marginLeft: 44,
    width: StyleSheet.hairlineWidth,
    backgroundColor: AppTheme.colors.whiteOpacity(0.2),
    pointerEvents: 'none',
  },
});
