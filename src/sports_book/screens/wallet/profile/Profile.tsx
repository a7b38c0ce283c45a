import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { BadgesList } from '@/screens/social/shared/profile/badges/BadgesList';
import { OwnProfileHeader } from '@/screens/social/shared/profile/header/OwnProfileHeader';
import { Stats } from '@/screens/social/shared/profile/stats/Stats';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import type { AppState } from '@/store/rootReducer';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { useIsChatAvailable } from '@/ui/hooks/useIsChatAvailable';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { MyChatChannelsList } from './MyChatChannelsList';

/** The signed-in user's own profile. It is refreshed whenever the Account tab gains focus. */
export function Profile() {
  const userKey = useSelector((state: AppState) => SocialSelectors.combinedAuthenticatedUserProfile(state).user_fkey);
  const username = useSelector((state: AppState) => SocialSelectors.combinedAuthenticatedUserProfile(state).username);
  const isChatAvailable = useIsChatAvailable();

  useFocusEffect(
    useCallback(() => {
      if (userKey && username) void SocialFeedAPI.safeBackgroundGetUserProfile(userKey, username);
    }, [userKey, username]),
  );

  return (
    <TabScrollView testID="Profile" scrollEnabled={false}>
      <CollapsibleTabs header={<OwnProfileHeader userFkey={userKey} />} allowHeaderOverscroll>
        <Tab name="Stats">
          <Stats userFKey={userKey} />
        </Tab>
        <Tab name="Badges">
          <BadgesList userFkey={userKey} />
        </Tab>
        {isChatAvailable && (
          <Tab name="Chat">
            <MyChatChannelsList />
          </Tab>
        )}
      </CollapsibleTabs>
    </TabScrollView>
  );
}
