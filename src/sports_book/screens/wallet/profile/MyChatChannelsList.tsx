import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { useRequestOnFocus } from '@/ui/status/useRequestOnFocus';
import { useCollapsibleFrame } from '@/ui/tabs/CollapsibleFrame';
import { TabListEmpty } from '@/ui/tabs/TabListEmpty';
import { TabScrollView } from '@/ui/tabs/TabScrollView';
import { useTabScroll } from '@/ui/tabs/useTabScroll';

import { ChannelItem } from './ChannelItem';
import { useMemberships } from './useMemberships';

/** The user's event chats. Every focus of the Account tab reloads the first page, silently once there are rows. */
export function MyChatChannelsList() {
  const { reload, ...list } = useMemberships();
  const [loader] = useRequestOnFocus();
  const { paddingTop } = useCollapsibleFrame().contentStyle;

  return (
    <RegularLoadingContainer
      ref={loader}
      skipInitialRequest
      isRequestBackground={list.memberships.length > 0}
      onRequest={reload}
      loadingContainerStyle={{ paddingTop }}
      errorLayoutStyle={{ container: styles.error }}
      renderErrorLayoutWrapper={({ children }) => <TabScrollView>{children}</TabScrollView>}
    >
      <ChannelList {...list} />
    </RegularLoadingContainer>
  );
}

/** Not a `FlashList`, which throws when a row reports its layout after a reload has shortened the list. */
function ChannelList({ memberships, loadMore, remove }: Omit<ReturnType<typeof useMemberships>, 'reload'>) {
  const { list, contentStyle, onContentSizeChange } = useTabScroll();
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.FlatList
      ref={list}
      testID="MyChatChannelsList"
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      windowSize={5}
      contentContainerStyle={[contentStyle, { paddingBottom: bottom + 20 }]}
      data={memberships}
      keyExtractor={({ channel }) => channel.id}
      renderItem={({ item: { channel, joinedAt } }) => (
        <ChannelItem
          chatChannelId={channel.id}
          chatChannel={channel.custom}
          joinedAt={joinedAt}
          onRemoveMembership={remove}
        />
      )}
      ListEmptyComponent={<TabListEmpty type="chatList" />}
      onContentSizeChange={onContentSizeChange}
      onEndReached={() => loadMore()}
      onEndReachedThreshold={0.5}
    />
  );
}

const styles = StyleSheet.create({
  // The middle of the page is out of sight while the header is open.
  error: { justifyContent: 'flex-start', paddingTop: 20 },
});
