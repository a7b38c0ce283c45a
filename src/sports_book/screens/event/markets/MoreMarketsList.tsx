/*
 * Shows the markets of the chosen tab as one virtualized list of titles, notes, odds rows and
 * "Show All" buttons. Favourites, folds and expansions are held here or in the hooks called here,
 * above the list, so they outlive its remounts. On each render they go into
 * `mapMarketsToSectionListData`, and `renderItem` picks a component by row type. Presses travel
 * back up: a title changes the folds or favourites, a button expands its market, and the changed
 * state produces new rows.
 */
import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { Constants } from '@/common/config/Constants';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import type { PlayerRequest } from '@/screens/event/player/playerMarkets';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import type { MarketsByClassCode } from '@/store/selectors/sportsBook/marketSelectors';
import { Button } from '@/ui/controls/Button';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';
import { Text } from '@/ui/text/Text';

import { DIVIDER_COLOR, MarketProposals } from './MarketProposals';
import { MarketTitle } from './MarketTitle';
import { type MarketListRow, MoreMarketUtils } from './MoreMarketUtils';
import { NoFavorites, NoMarkets } from './NoMarkets';
import { SGPDisclaimer } from './SGPDisclaimer';
import { useCollapsedMarkets } from './useCollapsedMarkets';
import { useFavoriteMarkets } from './useFavoriteMarkets';

/** The native default. In the browser the list would otherwise render twice as far ahead. */
const DRAW_DISTANCE = 250;
/** Folding a market must move the rows below it, and never the scroll position. */
const NO_ANCHORING = { disabled: true };

interface Props {
  readonly event: Data__SB_SportEvent;
  readonly marketsMap: MarketsByClassCode;
  /** A market class code, or the code of the Favorites tab. */
  readonly tabValue: number;
  readonly onPlayerPress: (request: PlayerRequest) => void;
}

/**
 * `keyOf` identifies a row across rebuilds. `typeOf` makes the list recycle a cell for a row of
 * the same type, so a title band is not reused for odds.
 */
const keyOf = (row: MarketListRow) => row.key;
const typeOf = (row: MarketListRow) => row.type;

/** The markets of one tab. Folds and expansions are kept when the tab changes. */
export function MoreMarketsList({ event, marketsMap, tabValue, onPlayerPress }: Props) {
  const { favoriteMarkets, handleFavorites } = useFavoriteMarkets(event.channelId);
  const { collapsedGroups, handleMarketHeaderPress } = useCollapsedMarkets(marketsMap, event.conflict_fkey);
  // Market keys whose groups are all shown. Keys are added but not removed, so folding and
  // reopening a market leaves it expanded.
  const [expanded, setExpanded] = useState<ReadonlySet<string>>(new Set());
  const isAltPropButtonEnabled = useSelector(CoreSelectors.Miscellaneous.isAltPropButtonEnabled);
  // A device without a bottom inset reports 0, and `||` then puts 20 in its place.
  const paddingBottom = useSpaceForTicketChip(useSafeAreaInsets().bottom || 20);

  const isFavoritesTab = tabValue === Constants.favoriteTabCode;
  // Favourites are collected from the whole map, other tabs read a single class. A class without
  // an entry gives undefined, which becomes an empty list and so `NoMarkets`.
  const markets = isFavoritesTab
    ? MoreMarketUtils.toFavouriteMarkets(marketsMap, favoriteMarkets)
    : marketsMap[tabValue];
  const rows = MoreMarketUtils.mapMarketsToSectionListData(markets, event, collapsedGroups, expanded);

  function showAll(marketFkey: string, marketName: string) {
    MixPanelGeneral.trackGroupExpand(marketName);
    // Builds a new set, since React skips the update when it gets the same object back. Working
    // from `before` keeps quick presses on two markets from losing one.
    setExpanded((before) => new Set(before).add(marketFkey));
  }

  // The switch narrows the row, so each branch can read the fields of its own type.
  const renderItem: ListRenderItem<MarketListRow> = ({ item: row, index }) => {
    switch (row.type) {
      case 'title':
        return (
          <MarketTitle
            row={row}
            isCollapsed={collapsedGroups.has(row.marketFkey)}
            isFavorite={favoriteMarkets.includes(row.xMarketFkey)}
            onPress={handleMarketHeaderPress}
            onFavoritePress={handleFavorites}
          />
        );
      case 'note':
        return <MarketNote note={row.note} />;
      case 'expandHiddenPlayers':
        return (
          <Button
            size="small"
            type="secondary"
            label="Show All"
            containerStyle={styles.showAll}
            onPress={() => showAll(row.marketFkey, row.marketName)}
          />
        );
      // Takes the three kinds of odds rows. A new row type without a case above also lands here,
      // and fails to compile unless it fits `MarketProposals`.
      default:
        return (
          <MarketProposals
            row={row}
            isLast={index === rows.length - 1}
            onPlayerPress={isAltPropButtonEnabled ? onPlayerPress : undefined}
          />
        );
    }
  };

  // A changed `key` makes React discard the list and mount another, which resets the scroll
  // position. The title bands and the header hint are mounted anew with it.
  return (
    <FlashList
      // Each tab and each game opens at the top.
      key={`${AppUtils.getEventFKeyPrefix(event.conflict_fkey)} ${tabValue}`}
      testID="MoreMarketsList"
      data={rows}
      renderItem={renderItem}
      keyExtractor={keyOf}
      getItemType={typeOf}
      drawDistance={DRAW_DISTANCE}
      maintainVisibleContentPosition={NO_ANCHORING}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom }}
      ListHeaderComponent={SGPDisclaimer}
      ListEmptyComponent={isFavoritesTab ? NoFavorites : NoMarkets}
    />
  );
}

/**
 * Its bottom line parts the note from the odds, just as the title's top line parts the markets.
 */
const MarketNote = ({ note }: { readonly note: string }) => (
  <View style={styles.note}>
    <Text size={12} color="secondaryParagraph">
      {note}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  note: {
    minHeight: 25,
    marginBottom: 15,
    paddingHorizontal: 15,
    paddingBottom: 5,
    borderBottomWidth: 1,
    borderBottomColor: DIVIDER_COLOR,
  },
  showAll: { marginHorizontal: 15, marginBottom: 15 },
});
