/*
 * Draws the standings as one recycled list and lays the copy of the user's own row over it. The
 * own row is first turned into a place in the list, the place into an extent of the content, and
 * usePinnedRow compares that extent with the scroll position to show or hide the copy. A press on
 * the copy uses the same geometry to scroll to the real row, so the paddings here and the heights
 * in the geometry must stay in step.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDerivedValue } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import type { Leaderboard, LeaderboardRow } from '@/model/social/leaderboards';
import { AppUtils } from '@/store/AppUtils';
import { AnimatedFlashList, flashListDefaults } from '@/ui/layout/AnimatedFlashList';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';
import type { useCollapsibleHeader } from '@/ui/tabs/useCollapsibleHeader';

import { getItemYByRank, LIST_ITEM_HEIGHT, ownPlaceOf, TOP_COVER } from './geometry';
import { CurrentUserPosition } from './pinned_row/CurrentUserPosition';
import type { Extent } from './pinned_row/edgeOf';
import { usePinnedRow } from './pinned_row/usePinnedRow';
import { listItemsOf, type StandingsItem } from './standings/listItemsOf';
import { renderPerson } from './standings/renderPerson';
import { useOwnRow } from './useOwnRow';
import { WEEK_BAR_HEIGHT } from './week/DateSelectionTabs';

type Item = StandingsItem<LeaderboardRow>;

export type StandingsListRef = FlashListRef<Item>;
export type ArenaTabsHeader = ReturnType<typeof useCollapsibleHeader>;

interface Props {
  readonly listRef: RefObject<StandingsListRef | null>;
  readonly leaderboard: Leaderboard;
  readonly header: ArenaTabsHeader;
}

/**
 * Keys are positions in the list, so an item keeps its key when another user moves into its place.
 */
const keyOf = (_: Item, index: number) => String(index);
const typeOf = ({ type }: Item) => type;

/** The standings, with the user's own pinned over them while it is out of view. */
export function StandingsList({ listRef, leaderboard, header }: Props) {
  const { handleScroll, scrollY, collapsibleHeaderY, headerTranslateY, reset } = header;
  // Leaves room under the last row for the pinned copy, so that the end of the list can be
  // scrolled clear of it.
  const paddingBottom = LIST_ITEM_HEIGHT + 15 + useNonAuthedPlaqueHeight(WEEK_BAR_HEIGHT);
  const ownRow = useOwnRow(leaderboard.current_user);
  const { place, isListed } = ownPlaceOf(leaderboard.data, ownRow);
  const isAndroid = AppUtils.isPlatformAndroid;
  // Follows the arena tabs as they slide, because shown tabs hide part of the content: for place
  // 10 the start is 1005 with the tabs gone and 945 with all 60 of them in view.
  const extent = useDerivedValue<Extent | null>(() => getItemYByRank(place, isAndroid, headerTranslateY.get()));
  const { pinnedRow, handleLayoutChange, offsetToShow } = usePinnedRow(extent, isListed, scrollY);

  // Without the list, no scroll could bring the arena tabs back.
  useEffect(() => reset, [reset]);

  // The tabs' position is left out here, since TOP_COVER already allows for them in full. For
  // place 20 on iOS, with an extent from 1585 to 1653 and a list 500 high, a copy at the bottom
  // scrolls to 1653 - 500 = 1153 and one at the top to 1585 - 105 = 1480.
  const scrollToOwnRow = () =>
    listRef.current?.scrollToOffset({
      offset: offsetToShow(getItemYByRank(place, isAndroid), TOP_COVER),
      animated: true,
    });

  return (
    <View style={styles.frame} onLayout={handleLayoutChange}>
      <AnimatedFlashList
        {...flashListDefaults}
        ref={listRef}
        testID="StandingsList"
        data={listItemsOf(leaderboard.data)}
        renderItem={renderPerson}
        keyExtractor={keyOf}
        getItemType={typeOf}
        contentContainerStyle={{ paddingHorizontal: 10, paddingTop: AppTheme.TAB_FILTER_HEIGHT, paddingBottom }}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={10}
        onScroll={handleScroll}
      />
      {ownRow && (
        <CurrentUserPosition
          row={ownRow}
          pinnedRow={pinnedRow}
          collapsibleHeaderY={collapsibleHeaderY}
          onPress={scrollToOwnRow}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
