import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { Badge } from '@/model/social/badges';

import { BADGE_SIZE } from './BadgeImage';

interface Props {
  readonly badges: readonly Badge[];
  readonly labelOf: (badge: Badge) => string;
  readonly renderBadge: (badge: Badge) => ReactNode;
  readonly onPress: (badge: Badge) => void;
}

export const BadgeGrid = ({ badges, labelOf, renderBadge, onPress }: Props) => (
  <View style={styles.grid}>
    {badges.map((badge) => (
      <Pressable
        key={badge.code}
        role="button"
        aria-label={labelOf(badge)}
        style={styles.cell}
        onPress={() => onPress(badge)}
      >
        {renderBadge(badge)}
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  // Three exact thirds can add up to a little more than the row, which would wrap the last one.
  cell: { width: '33.33%', height: BADGE_SIZE, alignItems: 'center' },
});
