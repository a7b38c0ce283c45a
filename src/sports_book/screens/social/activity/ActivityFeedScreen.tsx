import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { Screen } from '@/ui/screen/Screen';

import { ActivityFeed } from './ActivityFeed';
import { RegularActivityFeedHeader } from './RegularActivityFeedHeader';

type Routes = Pick<ReactNavigation.RootParamList, 'ACTIVITY'>;

const handleSearchStart = () => RootNavigation.navigate('SearchUsersScreen');

export function ActivityFeedScreen() {
  const navigation = useNavigation<NavigationProp<Routes>>();
  const shouldOpenGlobalTab = useRoute<RouteProp<Routes>>().params?.shouldOpenGlobalTab ?? false;
  useEffect(() => {
    if (shouldOpenGlobalTab) navigation.setParams({ shouldOpenGlobalTab: false });
  }, [shouldOpenGlobalTab, navigation]);

  return (
    <>
      <RegularActivityFeedHeader onPress={handleSearchStart} />
      <Screen testID="ActivityFeedScreen" preset="fixed" withTopShadow withBottomShadow>
        <ActivityFeed shouldOpenGlobalTab={shouldOpenGlobalTab} />
      </Screen>
    </>
  );
}
