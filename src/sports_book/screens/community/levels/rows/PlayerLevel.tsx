/*
 * Draws a player of a league as a card with the rank, name, figures and score, which opens the
 * player's profile when pressed. The same component serves as the copy that is pinned over the
 * list. The copy is disabled, has a stronger shadow and carries no test ID, so a search by that ID
 * finds just the row in the list.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { LevelLeagueRow } from '@/model/social/leaderboards';
import { Stat } from '@/screens/community/leaderboards/standings/Stat';
import { UserScore } from '@/screens/community/leaderboards/standings/UserScore';
import { LIST_ITEM_HEIGHT, SPACE_BETWEEN_ITEMS } from '@/screens/community/levels/geometry';
import { UserRelationStatus } from '@/screens/social/shared/players/UserRelationStatus';
import { Text } from '@/ui/text/Text';

import { Position } from './Position';

const { colors } = AppTheme;

interface Props {
  readonly item: LevelLeagueRow;
  readonly isOwn: boolean;
  /** The pinned copy is not a link. */
  readonly isCopy?: boolean;
}

/**
 * Memoised because the list renders again when its own state changes, such as when the banner is
 * hidden, while the rows' props stay the same.
 */
export const PlayerLevel = memo(function PlayerLevel({ item, isOwn, isCopy }: Props) {
  // The name and figures take no touches themselves, so a press on them goes to the card around
  // them.
  return (
    <TouchableOpacity
      testID={isCopy ? undefined : `PlayerLevel.${item.username}`}
      accessibilityRole="link"
      disabled={isCopy}
      style={[styles.card, isCopy && styles.raised]}
      onPress={() => RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey: item.user_fkey })}
    >
      <Position rank={item.rank} upgrading={item.upgrading} isOwn={isOwn} />
      <View pointerEvents="none" style={styles.player}>
        <View style={styles.nameLine}>
          <Text size={18} weight="bold" color="purple" numberOfLines={1} style={styles.name}>
            {item.username}
          </Text>
          <UserRelationStatus size="small" relationStatus={item.relation} />
        </View>
        <View style={styles.stats}>
          <Stat statType="winnings" size="small" amount={item.social_amount_won} />
          <Stat statType="hitRate" size="small" amount={item.hit_rate} />
        </View>
      </View>
      {item.score !== null && <UserScore score={item.score} contentType="light" iconSize={24} />}
    </TouchableOpacity>
  );
});

/**
 * The height of 50 and the bottom margin of 15 make the step of 65 by which getItemYByRank places
 * rows. A change made here alone would put the pinned copy out of step with the list. The name can
 * shrink, so a long one is cut off instead of pushing the relation status out of the card.
 */
const styles = StyleSheet.create({
  card: {
    height: LIST_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 15,
    marginBottom: SPACE_BETWEEN_ITEMS,
    paddingLeft: 4,
    paddingRight: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.purpleOpacity(0.08),
    backgroundColor: colors.white,
    boxShadow: `0 2px 6px ${colors.purpleOpacity(0.1)}`,
  },
  raised: { boxShadow: `0 3px 14px ${colors.purpleOpacity(0.28)}` },
  player: { flex: 1, gap: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
  stats: { flexDirection: 'row', gap: 15 },
});
