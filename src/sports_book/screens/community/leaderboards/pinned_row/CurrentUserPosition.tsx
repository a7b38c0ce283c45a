/*
 * Puts the user's row, drawn as a plain list item, into the container that pins it. The item gets
 * no onPress and is therefore disabled; presses go to the container's own button, which calls the
 * onPress given here.
 */
import { StyleSheet } from 'react-native';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import { ITEM_GAP, LIST_ITEM_HEIGHT } from '@/screens/community/leaderboards/geometry';
import { ListItem, type ListItemRow } from '@/screens/community/leaderboards/standings/ListItem';

import { CurrentUserPositionContainer } from './CurrentUserPositionContainer';
import type { PinnedRow } from './usePinnedRow';

const { TAB_FILTER_HEIGHT } = AppTheme;

interface Props {
  readonly row: ListItemRow;
  readonly pinnedRow: PinnedRow;
  readonly collapsibleHeaderY: SharedValue<number>;
  readonly onPress: () => void;
}

/** The pinned copy of the user's standing. At the top it stays below the arena tabs. */
export function CurrentUserPosition({ row, pinnedRow, collapsibleHeaderY, onPress }: Props) {
  // The cover shrinks as the header value grows: with tabs 60 high, a value of 20 leaves the copy
  // 40 lower than the container's top position.
  const topCover = useDerivedValue(() => TAB_FILTER_HEIGHT - collapsibleHeaderY.get());
  return (
    <CurrentUserPositionContainer
      pinnedRow={pinnedRow}
      rank={row.rank}
      height={LIST_ITEM_HEIGHT}
      spaceBetweenItems={ITEM_GAP}
      topCover={topCover}
      onPress={onPress}
    >
      <ListItem item={row} containerStyle={styles.copy} />
    </CurrentUserPositionContainer>
  );
}

/**
 * The margin equals the list's horizontal padding, so the copy lines up with the real rows.
 */
const styles = StyleSheet.create({
  copy: { marginHorizontal: 10, boxShadow: `0 2px 8px ${AppTheme.colors.blackOpacity(0.7)}` },
});
