import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ComponentType, Fragment, isValidElement, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type CardPick, pickKeyOf } from '@/screens/social/shared/pick_card/CardPick';
import { AnimatedFlashList, flashListDefaults } from '@/ui/layout/AnimatedFlashList';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';

import { ActivityFeedRefreshControl } from './ActivityFeedRefreshControl';

type ListProps<Item> = FlashListProps<Item> & { readonly ref?: Ref<FlashListRef<Item> | null> };

interface Props<Item> extends Omit<ListProps<Item>, 'refreshControl' | 'onEndReachedThreshold'> {
  /** Turns on pull-to-refresh. */
  readonly handleFeedRefresh?: () => void;
  readonly isRefreshing?: boolean;
  readonly refreshControlTopOffset?: number;
  /** Lets `onScroll` be a handler that runs on the UI thread. */
  readonly isAnimated?: boolean;
  /** Replaces the list, as `TabFlashList` must in a collapsible tab. `isAnimated` is then ignored. */
  readonly ListComponent?: ComponentType<ListProps<Item>>;
  /** Renders all items without a list, for use inside another scroll view. */
  readonly isRawRenderer?: boolean;
}

const END_REACHED_THRESHOLD = 0.7;

/** The list of pick cards. It sets no item types: each type would keep its own tall spare cards mounted. */
export function ActivityFeedList<Item extends CardPick>({
  handleFeedRefresh,
  isRefreshing = false,
  refreshControlTopOffset,
  isAnimated,
  ListComponent,
  isRawRenderer,
  ...listProps
}: Props<Item>) {
  const paddingBottom = useSpaceForTicketChip(useSafeAreaInsets().bottom || 15);
  if (isRawRenderer) return <RawItems {...listProps} />;

  const List = ListComponent ?? (isAnimated ? AnimatedFlashList : FlashList);
  const refreshControl = handleFeedRefresh && (
    <ActivityFeedRefreshControl
      refreshing={isRefreshing}
      progressViewOffset={refreshControlTopOffset}
      onRefresh={handleFeedRefresh}
    />
  );
  return (
    <View style={styles.container}>
      <List
        keyExtractor={pickKeyOf}
        {...flashListDefaults}
        {...listProps}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={END_REACHED_THRESHOLD}
        contentContainerStyle={StyleSheet.flatten([{ paddingBottom }, listProps.contentContainerStyle])}
        refreshControl={refreshControl}
      />
    </View>
  );
}

function RawItems<Item extends CardPick>({ data, renderItem, ListEmptyComponent: Empty }: ListProps<Item>) {
  if (!data?.length) return Empty && (isValidElement(Empty) ? Empty : <Empty />);
  return data.map((item, index) => (
    <Fragment key={pickKeyOf(item)}>{renderItem?.({ item, index, target: 'Cell' })}</Fragment>
  ));
}

const styles = StyleSheet.create({ container: { flex: 1 } });
