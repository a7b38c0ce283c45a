/*
 * Draws the lower part of a leaderboard card: the username, the winnings and hit rate figures, and
 * the score pill if the row has a score. The same score element goes in one of two places. On the
 * first card it leads the line of figures, and on a secondary card it gets a line of its own
 * underneath.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { LeaderboardRow } from '@/model/social/leaderboards';
import { SocialUtils } from '@/model/social/SocialUtils';
import { VerifiedBadge } from '@/screens/social/shared/players/VerifiedBadge';
import { Text } from '@/ui/text/Text';

import { Stat } from './Stat';
import { UserScore } from './UserScore';

/**
 * Pairs one to one with the gradient's locations: on a card 200 points high, the colour starts to
 * come in at 75 and is full from 174 down.
 */
const FADE = [AppTheme.colors.purpleOpacity(0), AppTheme.colors.gameCardBackground] as const;

export type CardType = 'first' | 'secondary';

/** The name and the figures on a card, on a fade that covers the lower part of the avatar. */
export function UserInfo({ item, cardType }: { readonly item: LeaderboardRow; readonly cardType: CardType }) {
  // False when there is no score, so it can serve both as the child to render and as the condition
  // for the wider gap.
  const score = item.score !== null && <UserScore score={item.score} />;
  const isFirst = cardType === 'first';
  return (
    <LinearGradient colors={FADE} locations={[0.375, 0.87]} style={[StyleSheet.absoluteFill, styles.overlay]}>
      <View style={styles.line}>
        {SocialUtils.isInfluencer(item.user_type) && <VerifiedBadge size={16} />}
        <Text size={20} weight="bold" numberOfLines={1} style={styles.name}>
          {item.username}
        </Text>
      </View>
      <View style={[styles.line, score && styles.withScore, !isFirst && styles.aboveScore]}>
        {isFirst && score}
        <Stat statType="winnings" size="regular" amount={item.social_amount_won} />
        <Stat statType="hitRate" size="regular" amount={item.hit_rate} />
      </View>
      {!isFirst && <View style={styles.line}>{score}</View>}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  overlay: { justifyContent: 'flex-end', padding: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flex: 1 },
  withScore: { gap: 10, marginTop: 5 },
  aboveScore: { marginBottom: 5 },
});
