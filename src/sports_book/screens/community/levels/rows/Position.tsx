/*
 * Shows a rank in a coloured box, or the word "Unranked" in a wider one. The colour tells whether
 * the player is due to move up or down, and a label says the same for screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PlayerLevelLeaderboardUpgrading as Upgrading } from '@/common/codes/SocialEnumerations';
import { SocialUtils } from '@/model/social/SocialUtils';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;
const TINT = colors.purpleOpacity(0.1);

/**
 * Partial, because a player who stays on the level has no entry. The legend reads its colours from
 * here too.
 */
export const upgradingColors: Partial<Record<number, string>> = {
  [Upgrading.PROMOTION]: colors.darkTertiary,
  [Upgrading.RELEGATION]: colors.primary,
};

/** What the colours mean, for screen readers. */
const upgradingNames: Partial<Record<number, string>> = {
  [Upgrading.PROMOTION]: ', to be promoted',
  [Upgrading.RELEGATION]: ', to be relegated',
};

interface Props {
  readonly rank: number;
  readonly upgrading: number;
  readonly isOwn: boolean;
}

export function Position({ rank, upgrading, isOwn }: Props) {
  if (SocialUtils.isUnranked(rank)) {
    return (
      <View style={[styles.box, styles.unranked]}>
        <Text weight="bold" color="purple">
          Unranked
        </Text>
      </View>
    );
  }
  // A move colour wins over the tint for the user's own row. With neither, the box is transparent.
  // Rank 3 with a promotion is read out as "3, to be promoted".
  const moveColor = upgradingColors[upgrading];
  return (
    <View style={[styles.box, { backgroundColor: moveColor ?? (isOwn ? TINT : colors.transparent) }]}>
      <Text
        aria-label={`${rank}${upgradingNames[upgrading] ?? ''}`}
        size={20}
        weight="bold"
        color={moveColor ? 'white' : 'purple'}
        numberOfLines={1}
        adjustsFontSizeToFit
      >
        {rank}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  unranked: { width: 80, backgroundColor: TINT },
});
