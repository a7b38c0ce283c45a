import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type LoadingContainerHandle, RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { useCollapsibleFrame } from '@/ui/tabs/CollapsibleFrame';
import { TabFlashList } from '@/ui/tabs/TabFlashList';
import { TabListEmpty } from '@/ui/tabs/TabListEmpty';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { ChannelItem } from './ChannelItem';
import { useMemberships } from './useMemberships';

/** The user's event chats. Every focus of the Account tab reloads the first page, silently once there are rows. */
export function MyChatChannelsList() {
  const { memberships, reload, loadMore, remove } = useMemberships();
  const loader = useRef<LoadingContainerHandle>(null);
  const { bottom } = useSafeAreaInsets();
  const { paddingTop } = useCollapsibleFrame().contentStyle;

  useFocusEffect(useCallback(() => void loader.current?.handleRequest(), []));

  return (
    <RegularLoadingContainer
      ref={loader}
      skipInitialRequest
      isRequestBackground={memberships.length > 0}
      onRequest={reload}
      loadingContainerStyle={{ paddingTop }}
      errorLayoutStyle={{ container: styles.error }}
      renderErrorLayoutWrapper={({ children }) => <TabScrollView>{children}</TabScrollView>}
    >
      <TabFlashList
        testID="MyChatChannelsList"
        data={memberships}
        keyExtractor={({ channel }) => channel.id}
        renderItem={({ item: { channel } }) => (
          <ChannelItem chatChannelId={channel.id} chatChannel={channel.custom} onRemoveMembership={remove} />
        )}
        ListEmptyComponent={<TabListEmpty type="chatList" />}
        ListFooterComponent={<View style={{ height: bottom + 20 }} />}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
      />
    </RegularLoadingContainer>
  );
}

const styles = StyleSheet.create({
  // The middle of the page is out of sight while the header is open.
  error: { justifyContent: 'flex-start', paddingTop: 20 },
});
