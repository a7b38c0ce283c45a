import type { ListRenderItem } from '@shopify/flash-list';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import type { UserProfileReply } from '@/model/social/AdapterQSMGetUserProfileResponse';
import type { FeedPick } from '@/model/social/feed';
import { Card } from '@/screens/social/shared/pick_card/Card';
import { ReactionsContextProvider } from '@/screens/social/shared/reactions/ReactionsContextProvider';
import { AppStore } from '@/store/AppStore';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { TabFlashList } from '@/ui/tabs/TabFlashList';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { ActivityFeedList } from './ActivityFeedList';
import { ListFooter } from './ListFooter';
import { FeedActionCode, pagingKeysOf, storeReactionsOf, useCustomerActivityPaging } from './useCustomerActivityPaging';

const renderCard: ListRenderItem<FeedPick> = ({ item }) => <Card pick={item} isHeaderSimplified />;

/** The Picks tab of a profile. It reads `feed_response` only when it mounts, so key it by the player. */
export function Picks({ feed_response }: Pick<UserProfileReply, 'feed_response'>) {
  const { data, arena_code } = feed_response;
  const { cardsData, isLoading, handleLoadMoreFeed, handleInitFeedWithNewConfig } = useCustomerActivityPaging(data);

  const onFirstShow = useEffectEvent(() => {
    // The profile may come from the store, and so be older than the reactions that are there.
    const stored = SocialSelectors.selectSocialReactions(AppStore.staticGetState());
    storeReactionsOf(data.filter((pick) => !(pick.pick_fkey in stored)));
    void handleInitFeedWithNewConfig({
      ...pagingKeysOf(data),
      arenaCode: arena_code,
      hasNextPage: true,
      // In the background, because Android mounts this tab before anybody opens it.
      actionCode: FeedActionCode.REFRESH,
    });
  });
  useEffect(() => onFirstShow(), []);

  if (cardsData.length === 0) {
    return (
      <TabScrollView>
        <ListEmpty type="activityFeedProfile" containerStyle={styles.empty} />
      </TabScrollView>
    );
  }
  return (
    <ReactionsContextProvider>
      <ActivityFeedList
        ListComponent={TabFlashList}
        data={cardsData}
        renderItem={renderCard}
        ListFooterComponent={<ListFooter isLoading={isLoading} />}
        onEndReached={handleLoadMoreFeed}
      />
    </ReactionsContextProvider>
  );
}

const styles = StyleSheet.create({ empty: { flex: 0, flexBasis: 'auto', paddingVertical: '25%' } });
