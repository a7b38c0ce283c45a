import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { FollowingList, type Refreshable } from '@/screens/community/people/FollowingList';
import { useSocialUser } from '@/screens/social/shared/profile/useSocialUser';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { CollapsibleTabs, type CollapsibleTabsHandle, Tab } from '@/ui/tabs/CollapsibleTabs';
import { TAB_BAR_HEIGHT } from '@/ui/tabs/TopTabs';

import { DiscoverUsersTab } from './DiscoverUsersTab';

const DISCOVER = 'Discover';
const FOLLOWS = 'My Friends & Follows';

export function SearchUsersScreen() {
  const { user_fkey } = useSelector(SocialSelectors.combinedAuthenticatedUserProfile);
  const user = useSocialUser(user_fkey);
  const [shownTab, setShownTab] = useState(DISCOVER);
  const tabs = useRef<CollapsibleTabsHandle>(null);
  const discover = useRef<Refreshable>(null);
  const follows = useRef<Refreshable>(null);

  // A follow in one tab changes the rows of the other. The tabs are not lazy, so both exist by now.
  function handleTabChange(name: string) {
    Keyboard.dismiss();
    setShownTab(name);
    discover.current?.refresh();
    follows.current?.refresh();
  }

  return (
    <>
      <RegularHeader title="Search" />
      <Screen>
        <CollapsibleTabs ref={tabs} variant="standard" lazy={false} onTabChange={handleTabChange}>
          <Tab name={DISCOVER}>
            <View style={styles.page}>
              <DiscoverUsersTab ref={discover} />
            </View>
          </Tab>
          <Tab name={FOLLOWS}>
            <View style={styles.page}>
              <FollowingList
                ref={follows}
                following={user?.following}
                isHidden={shownTab !== FOLLOWS}
                onSearchPress={() => tabs.current?.jumpToTab(DISCOVER)}
              />
            </View>
          </Tab>
        </CollapsibleTabs>
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: TAB_BAR_HEIGHT } });
