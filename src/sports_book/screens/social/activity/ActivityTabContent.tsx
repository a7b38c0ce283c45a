import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import type { Ref } from 'react';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';

import { AppTheme } from '@/common/AppTheme';
import type { FeedPick } from '@/model/social/feed';
import { ActivityFeedList } from '@/screens/social/shared/feed/ActivityFeedList';
import { ListFooter } from '@/screens/social/shared/feed/ListFooter';
import { Card } from '@/screens/social/shared/pick_card/Card';
import { ReactionsContextProvider } from '@/screens/social/shared/reactions/ReactionsContextProvider';
import { AppUtils } from '@/store/AppUtils';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';
import type { TabFilterItem } from '@/ui/tabs/TabFilter';

import { ListEmpty } from './ListEmpty';

interface Props {
  readonly ref: Ref<FlashListRef<FeedPick> | null>;
  readonly data: readonly FeedPick[];
  readonly selectedValue: TabFilterItem<string>;
  readonly isLoading: boolean;
  readonly isRefreshing: boolean;
  readonly handleFeedRefresh: () => void;
  readonly handleLoadMoreFeed: () => void;
  readonly handleScroll: ScrollHandlerProcessed;
  readonly handleSelectHighStakesFilter: () => void;
}

const renderCard: ListRenderItem<FeedPick> = ({ item }) => <Card pick={item} />;

/** The cards of an arena, or its empty state. */
export function ActivityTabContent({ ref, data, isRefreshing, handleFeedRefresh, ...props }: Props) {
  const paddingBottom = useNonAuthedPlaqueHeight() + useSpaceForTicketChip();

  if (data.length === 0) {
    return (
      <ListEmpty
        selectedValue={props.selectedValue}
        isRefreshing={isRefreshing}
        onFeedRefresh={handleFeedRefresh}
        onSelectHighStakesFilter={props.handleSelectHighStakesFilter}
        onSelectLeaderboardFilter={AppUtils.handleLeaderboardNav}
      />
    );
  }
  return (
    <ReactionsContextProvider>
      <ActivityFeedList
        ref={ref}
        testID="ActivityFeed.List"
        isAnimated
        data={data}
        renderItem={renderCard}
        contentContainerStyle={{ paddingTop: AppTheme.TAB_FILTER_HEIGHT, paddingBottom }}
        ListFooterComponent={<ListFooter isLoading={props.isLoading} />}
        refreshControlTopOffset={AppTheme.TAB_FILTER_HEIGHT}
        isRefreshing={isRefreshing}
        handleFeedRefresh={handleFeedRefresh}
        onScroll={props.handleScroll}
        onEndReached={props.handleLoadMoreFeed}
      />
    </ReactionsContextProvider>
  );
}
