import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import type { ScrollHandlerProcessed, SharedValue } from 'react-native-reanimated';

import type { FeedPick } from '@/model/social/feed';
import { scrollingErrorProps } from '@/screens/social/shared/feed/PanelScrollView';
import { FeedActionCode, useCustomerActivityPaging } from '@/screens/social/shared/feed/useCustomerActivityPaging';
import { useRefreshing } from '@/ui/hooks/useRefreshing';
import { useListScrollToTop } from '@/ui/screen/useListScrollToTop';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import type { TabFilterItem } from '@/ui/tabs/TabFilter';

import { ActivityTabContent } from './ActivityTabContent';
import { NewPicksChip } from './NewPicksChip';
import { useNewestFeedKey } from './useNewestFeedKey';

interface Props {
  /** Must not change while the tab is mounted. */
  readonly arena: TabFilterItem<string>;
  readonly collapsibleHeaderY: SharedValue<number>;
  readonly handleScroll: ScrollHandlerProcessed;
  readonly handleSelectHighStakesFilter: () => void;
}

/** Loads the feed of one arena and watches it for new picks. */
export function ArenaTab({ arena, collapsibleHeaderY, handleScroll, handleSelectHighStakesFilter }: Props) {
  const list = useRef<FlashListRef<FeedPick>>(null);
  const scrollToTop = useListScrollToTop(list);
  const { cardsData, isLoading, highestPickId, handleInitFeedWithNewConfig, handleLoadMoreFeed } =
    useCustomerActivityPaging();
  const [newestFeedKey, clearNewestFeedKey] = useNewestFeedKey(arena.value, isLoading, () => {
    // The chip needs a card to compare with, so an empty feed would stay empty, even after the user follows somebody.
    if (cardsData.length === 0) void load(FeedActionCode.REFRESH);
  });

  function load(actionCode: FeedActionCode) {
    clearNewestFeedKey();
    return handleInitFeedWithNewConfig({
      arenaCode: arena.value,
      highestPickKey: '',
      lowestPickKey: '',
      hasNextPage: true,
      actionCode,
    });
  }
  const [isRefreshing, handleFeedRefresh] = useRefreshing(() => load(FeedActionCode.REFRESH));

  const handleNewPicksChipPress = () => {
    scrollToTop();
    handleFeedRefresh();
  };

  return (
    <>
      <NewPicksChip
        isVisible={!!highestPickId && !!newestFeedKey && newestFeedKey !== highestPickId}
        collapsibleHeaderY={collapsibleHeaderY}
        onPress={handleNewPicksChipPress}
      />
      <RegularLoadingContainer
        {...scrollingErrorProps}
        isRequestBackground={cardsData.length > 0}
        onRequest={() => load(FeedActionCode.FIRST_PAGE)}
      >
        <ActivityTabContent
          ref={list}
          data={cardsData}
          selectedValue={arena}
          isLoading={isLoading}
          isRefreshing={isRefreshing}
          handleFeedRefresh={handleFeedRefresh}
          handleLoadMoreFeed={handleLoadMoreFeed}
          handleScroll={handleScroll}
          handleSelectHighStakesFilter={handleSelectHighStakesFilter}
        />
      </RegularLoadingContainer>
    </>
  );
}
