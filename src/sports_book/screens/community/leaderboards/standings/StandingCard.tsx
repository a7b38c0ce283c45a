/*
 * Draws a standing as a card with a full-body avatar, in a wide form for the leader and a
 * half-width form for those after. The form comes from cardType, not from the rank, because tied
 * ranks do not tell where a card stands. Layers are drawn in order: place picture, level image,
 * avatar, then the corner and the user's details on top.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { LeaderboardRow } from '@/model/social/leaderboards';
import {
  FIRST_STANDING_ITEM_HEIGHT,
  ITEM_GAP,
  SECONDARY_STANDING_ITEM_HEIGHT,
} from '@/screens/community/leaderboards/geometry';
import { PlayerLevelImage } from '@/screens/social/shared/players/PlayerLevelImage';
import { RPMFullBodyAvatar } from '@/screens/social/shared/players/RPMFullBodyAvatar';
import { UserRelationStatus } from '@/screens/social/shared/players/UserRelationStatus';
import { BadgeImage } from '@/screens/social/shared/profile/badges/BadgeImage';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';

import { type CardType, UserInfo } from './UserInfo';

/**
 * The 30 covers the list's padding of 10 on both sides and leaves 10 between two cards, so a
 * screen 390 wide gives cards of 180. It is computed once, when the module loads.
 */
const SECONDARY_WIDTH = (AppUtils.deviceWidth - 30) / 2;

/**
 * Each path is written out because the bundler resolves require only for literal strings. The
 * result is an asset number, or undefined from rank 4 on, in which case the card has no picture.
 * Two users tied at rank 2 both get the second picture.
 */
function artOf(cardType: CardType, rank: number): number | undefined {
  if (cardType === 'first') return require('@/assets/pictures/places/first.webp');
  if (rank === 2) return require('@/assets/pictures/places/second.webp');
  return rank <= 3 ? require('@/assets/pictures/places/third.webp') : undefined;
}

interface Props {
  readonly item: LeaderboardRow;
  readonly cardType: CardType;
  readonly onPress: (userFKey: string) => void;
}

/** The leader's wide card, or one of the half-width cards after it. */
export const StandingCard = memo(function StandingCard({ item, cardType, onPress }: Props) {
  const isFirst = cardType === 'first';
  // Both style sheets have the same keys, so the markup below need not know which form it draws. A
  // key added to one is needed in the other.
  const look = isFirst ? first : secondary;
  const art = artOf(cardType, item.rank);

  // The content ignores touches, so the whole card acts as one link. The leader's card shows 1
  // whatever its item's rank says, while the others show their own rank, which may repeat.
  return (
    <TouchableOpacity
      testID={`standing.${item.username}`}
      accessibilityRole="link"
      style={[styles.card, look.card]}
      onPress={() => onPress(item.user_fkey)}
    >
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        {art !== undefined && <Image source={art} contentPosition="right" style={StyleSheet.absoluteFill} />}
        <PlayerLevelImage size="m" uri={item.player_level_icon} style={[styles.placed, look.level]} />
        <RPMFullBodyAvatar
          avatar={item.rpm_avatar_full_body}
          contentFit="cover"
          contentPosition="top"
          style={[styles.placed, look.avatar]}
        />
        <View style={[styles.corner, look.corner]}>
          <View style={styles.position}>
            <Text size={24} weight="bold">
              {AppUtils.getLeaderboardNumber(isFirst ? 1 : item.rank)}
            </Text>
            {!!item.badge_icon_url && <BadgeImage size="m" uri={item.badge_icon_url} />}
          </View>
          <UserRelationStatus
            size="large"
            relationStatus={item.relation}
            containerStyle={!isFirst && styles.narrowRelation}
            textStyle={!isFirst && styles.white}
          />
        </View>
        <UserInfo item={item} cardType={cardType} />
      </View>
    </TouchableOpacity>
  );
});

/**
 * The margin is part of the geometry's sums: 180 + 10 for the leader's card and 170 + 10 for each
 * pair. Clipping is needed because the avatars reach past the right edge, by 5 on the wide card
 * and by 20 on a narrow one.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: ITEM_GAP,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: AppTheme.colors.gameCardBackground,
  },
  placed: { position: 'absolute' },
  corner: { gap: 5, paddingTop: 10 },
  position: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 5 },
  narrowRelation: { maxWidth: 0.3 * SECONDARY_WIDTH },
  white: { color: AppTheme.colors.white },
});

/**
 * The height is shared with the geometry, which works out positions without measuring cards, so
 * content has to fit into it and cannot stretch it.
 */
const first = StyleSheet.create({
  card: { height: FIRST_STANDING_ITEM_HEIGHT },
  corner: { paddingLeft: 15 },
  level: { top: 36, right: 100 },
  avatar: { width: 135, height: 170, right: -5, bottom: 5 },
});

const secondary = StyleSheet.create({
  card: { width: SECONDARY_WIDTH, height: SECONDARY_STANDING_ITEM_HEIGHT },
  corner: { paddingLeft: 10 },
  level: { top: 40, right: 70 },
  avatar: { width: 130, height: 160, right: -20, bottom: 5 },
});
