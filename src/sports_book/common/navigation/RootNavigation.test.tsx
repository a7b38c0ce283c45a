import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { RootNavigation } from './RootNavigation';

const Stack = createNativeStackNavigator();
const { navigationRef } = RootNavigation;
const Empty = () => null;

test('a repeated push opens its screen once, unless another screen has come between', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="HomeScreenTabs" component={Empty} />
        <Stack.Screen name="PickCopyUsersScreen" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => ['a', 'a', 'b', 'a'].forEach((pickFKey) => RootNavigation.push('PickCopyUsersScreen', { pickFKey })));

  const pushed = RootNavigation.getRootState()?.routes.slice(1);
  expect(pushed?.map(({ params }) => params)).toEqual([{ pickFKey: 'a' }, { pickFKey: 'b' }, { pickFKey: 'a' }]);
});
