/*
 * Draws a bar that opens a list of games and reports the chosen one to the parent. One shared
 * value, 0 for closed and 1 for open, goes to both the toggle button and the drop-down, so opening
 * and closing need no React state.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { HeaderDropDown } from '@/screens/sports/shared/HeaderDropDown';
import { HeaderToggleButton } from '@/screens/sports/shared/HeaderToggleButton';
import { Text } from '@/ui/text/Text';

import { FilterEventItem } from './FilterEventItem';

interface Props {
  readonly data: readonly Data__SB_SportEvent[];
  readonly onEventPress: (event: Data__SB_SportEvent) => void;
}

/**
 * Kept outside the component so that the list gets the same type on each render and does not
 * remount its separators.
 */
const ItemSeparator = () => <View style={styles.separator} />;

/** A bar with a drop-down list of the games that have boosted offers. */
export function BoostedEventsFilter({ data, onEventPress }: Props) {
  const openness = useSharedValue(0);
  // Zero until the bar is laid out, then its lower edge: a bar at 0 with a height of 35 gives 35.
  const barBottom = useSharedValue(0);

  // Only an exact 1 leads to closing; from another value it opens.
  const toggle = () => openness.set(openness.get() === 1 ? 0 : 1);
  // The choice is not kept here: the list closes, and the event goes to the parent.
  const choose = (event: Data__SB_SportEvent) => {
    openness.set(0);
    onEventPress(event);
  };

  // `conflict_fkey` is the list key, so it must be unique within `data`.
  return (
    <>
      <Pressable
        role="button"
        onPress={toggle}
        onLayout={({ nativeEvent: { layout } }) => barBottom.set(layout.y + layout.height)}
        style={styles.bar}
      >
        <Text size={12}>Select a game</Text>
        <HeaderToggleButton dropdownSharedValue={openness} />
      </Pressable>
      <HeaderDropDown sharedValue={openness} translateY={barBottom} onHide={toggle}>
        <FlatList
          data={data}
          keyExtractor={(event) => event.conflict_fkey}
          renderItem={({ item }) => <FilterEventItem event={item} onPress={choose} />}
          ItemSeparatorComponent={ItemSeparator}
          showsVerticalScrollIndicator={false}
          style={styles.games}
        />
      </HeaderDropDown>
    </>
  );
}

/**
 * A short list takes only the height it needs; beyond 280 it scrolls.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 4,
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    backgroundColor: AppTheme.colors.purple,
  },
  games: { maxHeight: 280 },
  separator: { height: 1, backgroundColor: AppTheme.colors.whiteOpacity(0.15) },
});
