import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { shallowEqual, useSelector } from 'react-redux';

import { TabBar } from './top_tabs/TabBar';
import { getTopTabs } from './top_tabs/topTabs';

const Tabs = createBottomTabNavigator();

/** The Sports tab. If the open top tab is removed, the first one is shown. */
export function HomeTopTabs() {
  const tabs = useSelector(getTopTabs, shallowEqual);
  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false, tabBarPosition: 'top', animation: 'shift' }}
      tabBar={(props) => <TabBar {...props} />}
    >
      {tabs.map(({ name, label, getScreen }) => (
        <Tabs.Screen key={name} name={name} options={{ title: label }} getComponent={getScreen} />
      ))}
    </Tabs.Navigator>
  );
}
