import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { ScreenProps } from '@/common/navigation/routes';
import { Picks } from '@/screens/social/shared/feed/Picks';
import { BadgesList } from '@/screens/social/shared/profile/badges/BadgesList';
import {
  COLLAPSIBLE_HEADER_MINIMIZED_HEIGHT,
  HEADER_BUTTON_CENTER,
} from '@/screens/social/shared/profile/header/collapse';
import { PlayerHeader } from '@/screens/social/shared/profile/header/PlayerHeader';
import { Stats } from '@/screens/social/shared/profile/stats/Stats';
import { useSocialUser } from '@/screens/social/shared/profile/useSocialUser';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { DEFAULT_HEADER_BUTTON_OFFSET, HeaderButton } from '@/ui/screen/HeaderButton';
import { Screen } from '@/ui/screen/Screen';
import { type LoadingContainerHandle, RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

/** Opening another player returns to this screen with new parameters, so the content is keyed by the player. */
export const ActivityFeedProfileScreen = ({ route: { params } }: ScreenProps<'ActivityFeedProfileScreen'>) => (
  <Screen testID="ActivityFeedProfileScreen" applyTopInset>
    <Profile key={params.userFKey} userFKey={params.userFKey} />
  </Screen>
);

/** A stored profile shows at once and is refreshed silently, again on every return to the screen. */
function Profile({ userFKey }: { readonly userFKey: string }) {
  const user = useSocialUser(userFKey);
  const navigation = useNavigation();
  const loader = useRef<LoadingContainerHandle>(null);
  const wasFocused = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (wasFocused.current) void loader.current?.handleRequest();
      wasFocused.current = true;
    }, []),
  );

  return (
    <>
      {!user && (
        <HeaderButton
          iconName="chevron-left"
          variant="semi-transparent"
          style={styles.back}
          onPress={navigation.goBack}
        />
      )}
      <RegularLoadingContainer
        ref={loader}
        isRequestBackground={!!user}
        onRequest={() => SocialFeedAPI.safeBackgroundGetUserProfile(userFKey, user?.profile.username ?? '')}
      >
        {user && (
          <CollapsibleTabs
            header={<PlayerHeader user={user} />}
            minHeaderHeight={COLLAPSIBLE_HEADER_MINIMIZED_HEIGHT}
            allowHeaderOverscroll
            allowHeaderOverflow
          >
            <Tab name="Stats">
              <Stats userFKey={userFKey} />
            </Tab>
            <Tab name="Picks">
              {user.feed_response ? <Picks feed_response={user.feed_response} /> : <TabScrollView />}
            </Tab>
            <Tab name="Badges">
              <BadgesList userFkey={userFKey} />
            </Tab>
          </CollapsibleTabs>
        )}
      </RegularLoadingContainer>
    </>
  );
}

const styles = StyleSheet.create({
  back: { marginLeft: 15, marginTop: HEADER_BUTTON_CENTER - DEFAULT_HEADER_BUTTON_OFFSET / 2, zIndex: 1 },
});
