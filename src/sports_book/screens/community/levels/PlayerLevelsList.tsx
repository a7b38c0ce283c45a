/*
 * Shows a league as a scrolling list and works out where the user's own row lies in it, so that a
 * pinned copy can stand in for that row. The place among the entries becomes an extent in points,
 * and usePinnedRow compares it with the scroll position that the list reports. The resulting
 * pinned row drives both the copy over the list and the room that the legend leaves for it.
 * Extents are calculated, not measured, so they hold only while the row, padding and banner sizes
 * agree with the geometry module.
 */
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useDerivedValue, useSharedValue } from 'react-native-reanimated';

import { PersistentStorage } from '@/common/storage/PersistentStorage';
import type { LevelLeague, LevelLeagueRow } from '@/model/social/leaderboards';
import { CurrentUserPositionContainer } from '@/screens/community/leaderboards/pinned_row/CurrentUserPositionContainer';
import { usePinnedRow } from '@/screens/community/leaderboards/pinned_row/usePinnedRow';
import { AppUtils } from '@/store/AppUtils';
import { AnimatedFlashList, flashListDefaults } from '@/ui/layout/AnimatedFlashList';

import { getItemYByRank, LIST_ITEM_HEIGHT, LIST_TOP_PADDING, SPACE_BETWEEN_ITEMS } from './geometry';
import { type LeagueEntry, ownPlaceOf, SEPARATOR } from './leagueEntries';
import { Legend } from './rows/Legend';
import { PlayerLevel } from './rows/PlayerLevel';
import { SectionSeparator } from './rows/SectionSeparator';
import { WhatsNewBox } from './whats_new/WhatsNewBox';

interface Props {
  readonly league: LevelLeague;
  readonly entries: readonly LeagueEntry[];
  readonly ownRow: LevelLeagueRow;
}

/**
 * Separators have no id, and a league can have two of them, so the index keeps their keys apart.
 */
const keyOf = (entry: LeagueEntry, index: number) => (entry === SEPARATOR ? `separator-${index}` : entry.user_fkey);
/**
 * Gives separators a type of their own, so that the list doesn't reuse a separator's cell for a
 * player.
 */
const typeOf = (entry: LeagueEntry) => (entry === SEPARATOR ? SEPARATOR : 'row');

/** The league's rows, with the user's own pinned over them while it is out of view. */
export function PlayerLevelsList({ league, entries, ownRow }: Props) {
  const list = useRef<FlashListRef<LeagueEntry>>(null);
  // The getter is passed uncalled, so storage is read on the first render and not on later ones.
  const [isBannerVisible, setBannerVisible] = useState(PersistentStorage.getPlayerLevelsWhatsNewBoxVisibility);
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  const { place, isListed } = ownPlaceOf(entries, ownRow);
  // Null when the user has no place. Hiding the banner moves the extent up by 82 points, its
  // height of 52 plus margins of 10 and 20.
  const ownExtent = place > 0 ? getItemYByRank(place, AppUtils.isPlatformAndroid, isBannerVisible) : null;
  const extent = useDerivedValue(() => ownExtent);
  const { pinnedRow, handleLayoutChange, offsetToShow } = usePinnedRow(extent, isListed, scrollY);

  function scrollToOwnRow() {
    if (ownExtent) list.current?.scrollToOffset({ offset: offsetToShow(ownExtent), animated: true });
  }

  // The state removes the box at once, and the stored value keeps it hidden the next time the list
  // mounts.
  function hideBanner() {
    setBannerVisible(false);
    PersistentStorage.setPlayerLevelsWhatsNewBoxVisibility(false);
  }

  const ownKey = ownRow.user_fkey;
  // Each row gets a boolean rather than the user's key, so a memoised row whose props are
  // unchanged is not rendered again.
  const renderEntry: ListRenderItem<LeagueEntry> = ({ item }) =>
    item === SEPARATOR ? <SectionSeparator /> : <PlayerLevel item={item} isOwn={item.user_fkey === ownKey} />;

  return (
    <View style={styles.frame} onLayout={handleLayoutChange}>
      <AnimatedFlashList
        {...flashListDefaults}
        ref={list}
        testID="PlayerLevelsList"
        data={entries}
        renderItem={renderEntry}
        keyExtractor={keyOf}
        getItemType={typeOf}
        ListHeaderComponent={
          isBannerVisible ? <WhatsNewBox banner={league.player_level_leaderboard_banner} onHide={hideBanner} /> : null
        }
        ListFooterComponent={<Legend pinnedRow={pinnedRow} />}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={handleScroll}
      />
      {league.middle_users.length > 0 && (
        <CurrentUserPositionContainer
          pinnedRow={pinnedRow}
          rank={ownRow.rank}
          height={LIST_ITEM_HEIGHT}
          spaceBetweenItems={SPACE_BETWEEN_ITEMS}
          onPress={scrollToOwnRow}
        >
          <PlayerLevel isOwn isCopy item={ownRow} />
        </CurrentUserPositionContainer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 }, content: { paddingTop: LIST_TOP_PADDING } });
