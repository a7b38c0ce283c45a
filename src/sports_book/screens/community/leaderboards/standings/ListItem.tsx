/*
 * Draws one standing as a single line: position, avatar, name with two stats, then badge and
 * score. It serves both as a row of the list and as the pinned copy of the user's own row, so it
 * has to cope with fields that only listed users have. Whether it can be pressed depends on
 * onPress alone.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { LeaderboardRow } from '@/model/social/leaderboards';
import { SocialUtils } from '@/model/social/SocialUtils';
import { ITEM_GAP, LIST_ITEM_HEIGHT } from '@/screens/community/leaderboards/geometry';
import { avatarPropsOf } from '@/screens/social/shared/players/avatarPropsOf';
import { ProfileAvatar } from '@/screens/social/shared/players/ProfileAvatar';
import { UserRelationStatus } from '@/screens/social/shared/players/UserRelationStatus';
import { VerifiedBadge } from '@/screens/social/shared/players/VerifiedBadge';
import { BadgeImage } from '@/screens/social/shared/profile/badges/BadgeImage';
import { AppUtils } from '@/store/AppUtils';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { Stat } from './Stat';
import { UserScore } from './UserScore';

/**
 * Code that reads these fields has to allow for undefined. The remaining fields must be given even
 * for a user who is not listed, with null where the type permits it, as for a score.
 */
type MayLack = 'rpm_bg_gradient' | 'relation' | 'badge_icon_url' | 'player_level_icon' | 'user_type';

/** The row of a user whom the server does not list is made from their profile, and lacks some fields. */
export type ListItemRow = Omit<LeaderboardRow, MayLack> & Partial<Pick<LeaderboardRow, MayLack>>;

interface Props {
  readonly item: ListItemRow;
  /**
   * Without a handler the row is disabled and has no testID, so the pinned copy does not repeat
   * the testID of the real row beneath it.
   */
  readonly onPress?: (userFKey: string) => void;
  readonly containerStyle?: StyleProp<ViewStyle>;
}

/**
 * memo compares props shallowly, so a row skips a render only if its item, handler and style are
 * the same objects as before. An inline function or style would undo that.
 */
export const ListItem = memo(function ListItem({ item, onPress, containerStyle }: Props) {
  const { user_fkey, username, rank, score, user_type, badge_icon_url } = item;
  // The content ignores touches, so a press anywhere on the row lands on the row itself. An
  // unranked user gets no position column, and the avatar moves left into its space. The score is
  // tested against null, not for truth: a score of 0 is still shown, whereas a null score hides
  // the badge as well.
  return (
    <TouchableOpacity
      testID={onPress && `standing.${username}`}
      accessibilityRole="link"
      disabled={!onPress}
      style={[styles.item, containerStyle]}
      onPress={() => onPress?.(user_fkey)}
    >
      <View pointerEvents="none" style={styles.content}>
        {!SocialUtils.isUnranked(rank) && (
          <View style={styles.position}>
            <Text size={20} weight="bold" numberOfLines={1} adjustsFontSizeToFit style={styles.number}>
              {AppUtils.getLeaderboardNumber(rank)}
            </Text>
            <Text size={10} style={styles.suffix}>
              {AppUtils.getNumberSuffix(rank)}
            </Text>
          </View>
        )}
        <ProfileAvatar size={32} {...avatarPropsOf(item)} />
        <View style={styles.player}>
          <View style={styles.line}>
            {!!user_type && SocialUtils.isInfluencer(user_type) && <VerifiedBadge size={10} />}
            <Text weight="bold" numberOfLines={1} style={styles.name}>
              {username}
            </Text>
            <UserRelationStatus size="small" relationStatus={item.relation} />
          </View>
          <View style={styles.line}>
            <Stat statType="winnings" size="small" amount={item.social_amount_won} />
            <Stat statType="hitRate" size="small" amount={item.hit_rate} />
          </View>
        </View>
        <View style={styles.line}>
          {score !== null && !!badge_icon_url && <BadgeImage size="s" uri={badge_icon_url} />}
          {score !== null && <UserScore score={score} />}
          <Icon iconName="chevron-right" size={14} />
        </View>
      </View>
    </TouchableOpacity>
  );
});

/**
 * Height and bottom margin add up to 48 + 10 = 58, the pitch from which the geometry computes
 * where a row lies. Changing either here alone would make the pinned copy appear and vanish at the
 * wrong moment. The position column is 47 wide whatever the rank, so avatars line up; a long
 * number shrinks to fit its 32.
 */
const styles = StyleSheet.create({
  item: {
    height: LIST_ITEM_HEIGHT,
    marginBottom: ITEM_GAP,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.gameCardFooter,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  position: { width: 47, flexDirection: 'row', alignItems: 'flex-start' },
  number: { maxWidth: 32 },
  suffix: { marginTop: 2, marginLeft: 1 },
  player: { flex: 1, gap: 2, marginLeft: 10, marginRight: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1 },
});
