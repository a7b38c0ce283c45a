import { FlashList, type FlashListProps, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { memo, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { BoostedEventsFilter } from '@/screens/sports/feed/BoostedEventsFilter';
import { CardRow, ListedEvents } from '@/screens/sports/feed/CardRow';
import { type FeedItem, GROUP_HEADER, keyOfItem } from '@/screens/sports/feed/feedItems';
import { ListFooter } from '@/screens/sports/feed/ListFooter';
import { ListHeader } from '@/screens/sports/feed/ListHeader';
import { useFeedItems } from '@/screens/sports/feed/useFeedItems';
import { useScrollToGroup } from '@/screens/sports/feed/useScrollToGroup';
import { useListScrollToTop } from '@/ui/screen/useListScrollToTop';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { Text } from '@/ui/text/Text';

/** The native default. In the browser the list would otherwise render twice as far ahead. */
const DRAW_DISTANCE = 250;
const NO_EVENTS: readonly Data__SB_SportEvent[] = [];
/**
 * The list keeps its first visible row in place when rows above it come or go. At the top that is this empty row,
 * which never moves, so a new first card appears on screen instead of above it.
 */
const TOP_ROW = { type: 'top' } as const;

type Row = FeedItem | typeof TOP_ROW;

interface Props {
  /** Shown in this order. */
  readonly events?: readonly Data__SB_SportEvent[];
  /** The events in which a boosted offer's game is looked up. Needed only with `isBoostedChannelSelected`. */
  readonly allEvents?: readonly Data__SB_SportEvent[];
  /** Overrides the list's default props. */
  readonly listProps?: Partial<FlashListProps<Row>>;
  /** Every card is a home card. */
  readonly shouldApplyHomeGameCardMapping?: boolean;
  /** Groups the cards by game, under a filter. */
  readonly isBoostedChannelSelected?: boolean;
  readonly isGameCardFooterHidden?: boolean;
  readonly testID: string;
}

const typeOfRow = (row: Row) => row.type;
const keyOfRow = (row: Row) => (row.type === TOP_ROW.type ? row.type : keyOfItem(row));
const NoEvents = () => <ListEmpty type="events" containerStyle={styles.empty} />;

/** The feed of game cards. It has no wrapper view, so the filter dims the caller's whole view. */
export const EventsList = memo(function EventsList({ isGameCardFooterHidden = false, testID, ...props }: Props) {
  const list = useRef<FlashListRef<Row>>(null);
  useListScrollToTop(list);
  const events = props.events ?? NO_EVENTS;
  const items = useFeedItems({
    events,
    isHomeMapping: !!props.shouldApplyHomeGameCardMapping,
    games: props.isBoostedChannelSelected ? props.allEvents : undefined,
  });
  const games = items.filter((item) => item.type === GROUP_HEADER).flatMap(({ game }) => game ?? []);
  const rows: readonly Row[] = items.length > 0 ? [TOP_ROW, ...items] : items;
  const lastHeaderIndex = rows.findLastIndex((row) => row.type === GROUP_HEADER);
  const { footerHeight, measureFooter, scrollToGroup } = useScrollToGroup(list, lastHeaderIndex);

  const scrollToGame = ({ conflict_fkey }: Data__SB_SportEvent) => {
    const index = rows.findIndex((row) => row.type === GROUP_HEADER && row.game?.conflict_fkey === conflict_fkey);
    if (index >= 0) void scrollToGroup(index);
  };

  const renderItem: ListRenderItem<Row> = ({ item, index }) => {
    if (item.type === TOP_ROW.type) return null;
    return item.type === GROUP_HEADER ? (
      <Text role="heading" size={18} weight="bold" style={styles.groupHeader}>
        {item.text}
      </Text>
    ) : (
      <CardRow {...item} testID={`${testID}.listItem.${index - 1}`} isGameCardFooterHidden={isGameCardFooterHidden} />
    );
  };

  return (
    <ListedEvents value={events}>
      {games.length > 0 && <BoostedEventsFilter data={games} onEventPress={scrollToGame} />}
      <FlashList
        ref={list}
        testID={`${testID}.List`}
        data={rows}
        renderItem={renderItem}
        keyExtractor={keyOfRow}
        getItemType={typeOfRow}
        drawDistance={DRAW_DISTANCE}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={ListHeader}
        ListHeaderComponentStyle={styles.header}
        ListEmptyComponent={NoEvents}
        ListFooterComponent={items.length > 0 ? ListFooter : null}
        ListFooterComponentStyle={{ minHeight: footerHeight }}
        onCommitLayoutEffect={measureFooter}
        {...props.listProps}
      />
    </ListedEvents>
  );
});

const styles = StyleSheet.create({
  header: { zIndex: 1 },
  groupHeader: { marginHorizontal: 15, marginBottom: 15 },
  empty: { paddingVertical: '25%' },
});
