import type { ReactElement, Ref } from 'react';
import { FlatList, type ListRenderItemInfo, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ShortUser } from '@/model/social/users';
import { ActivityFeedRefreshControl } from '@/screens/social/shared/feed/ActivityFeedRefreshControl';
import { ListFooter } from '@/screens/social/shared/feed/ListFooter';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { AppUtils } from '@/store/AppUtils';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { useStableHandler } from '@/ui/hooks/useStableHandler';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';
import { ListEmpty } from '@/ui/status/ListEmpty';

import { rowActionOf, type UserRowType } from './rowActions';
import type { Users } from './shownUsers';
import { USER_ITEM_HEIGHT, UserItem } from './UserItem';
import { useShownUsers } from './useShownUsers';

interface Props {
  readonly ref?: Ref<FlatList<ShortUser>>;
  readonly data: Users;
  readonly type: UserRowType;
  readonly onLoadMore?: () => void;
  readonly isMoreUsersLoading?: boolean;
  /** Turns on pull-to-refresh. */
  readonly onFeedRefresh?: () => void;
  readonly isRefreshing?: boolean;
  readonly ListHeader?: ReactElement;
  /** Replaces the loading footer. */
  readonly ListFooterComponent?: ReactElement;
  readonly testID?: string;
}

const keyOf = (user: ShortUser) => user.user_fkey;
const layoutOf = (_: unknown, index: number) => ({ index, length: USER_ITEM_HEIGHT, offset: USER_ITEM_HEIGHT * index });

/** Every list of players. A row's button changes the row at once and sends its request. */
export function UsersList({ ref, data, type, onLoadMore, onFeedRefresh, isRefreshing = false, ...props }: Props) {
  const { users, replaceUser } = useShownUsers(data);
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const paddingBottom = useSpaceForTicketChip(useSafeAreaInsets().bottom);

  const handlePress = useStableHandler((user: ShortUser) => {
    if (!isAuthenticated) return RootNavigation.navigate('SignUpScreen');
    const { request, changes } = rowActionOf(type, user);
    void SocialFeedAPI[request](user.user_fkey);
    replaceUser({ ...user, ...changes(user) });
  });

  const lastIndex = data.length - 1;
  const renderItem = ({ item, index }: ListRenderItemInfo<ShortUser>) => (
    <UserItem user={item} type={type} onPress={handlePress} isLast={index === lastIndex} />
  );

  return (
    <FlatList
      ref={ref}
      testID={props.testID}
      data={users}
      keyExtractor={keyOf}
      getItemLayout={layoutOf}
      renderItem={renderItem}
      maxToRenderPerBatch={10}
      updateCellsBatchingPeriod={20}
      windowSize={AppUtils.isPlatformAndroid ? 5 : 2}
      onEndReached={onLoadMore}
      onEndReachedThreshold={0.7}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom }}
      refreshControl={
        onFeedRefresh && <ActivityFeedRefreshControl refreshing={isRefreshing} onRefresh={onFeedRefresh} />
      }
      ListHeaderComponent={props.ListHeader}
      ListEmptyComponent={<ListEmpty type="usersSearch" containerStyle={styles.empty} />}
      ListFooterComponent={
        props.ListFooterComponent ?? <ListFooter isLoading={!!props.isMoreUsersLoading} items="users" />
      }
    />
  );
}

const styles = StyleSheet.create({ empty: { paddingVertical: '25%' } });
