import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { Text } from '@/ui/text/Text';
import { wait } from '@test/screenSteps';

import { ModalBase } from './ModalBase';
import { PortalProvider } from './Portal';
import { type ModalHandle, PortalModal } from './PortalModal';

const { navigationRef } = RootNavigation;
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Empty = () => null;

const Home = () => (
  <Tabs.Navigator tabBar={Empty} screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="First" component={Empty} />
    <Tabs.Screen name="Second" component={Empty} />
  </Tabs.Navigator>
);

const modal = createRef<ModalHandle>();
const content = <Text>content</Text>;
const sheet = <ModalBase ref={modal}>{content}</ModalBase>;

type Change = (navigation: NavigationContainerRef<ParamListBase>) => void;
const openScreen: Change = (navigation) => navigation.navigate('Other');

beforeEach(() => jest.useFakeTimers());

test.each<[string, ReactNode, Change, boolean]>([
  ['a sheet closes when a screen opens', sheet, openScreen, false],
  ['a sheet closes when the tab changes', sheet, (navigation) => navigation.navigate('Second'), false],
  ['a sheet stays when only parameters change', sheet, (navigation) => navigation.setParams({ page: 2 }), true],
  [
    'a sheet that must be answered stays',
    <ModalBase key="" ref={modal} disableBackdropPress>
      {content}
    </ModalBase>,
    openScreen,
    true,
  ],
  [
    'a dialog closes',
    <PortalModal key="" ref={modal}>
      {content}
    </PortalModal>,
    openScreen,
    false,
  ],
  [
    'a dialog that must be answered stays',
    <PortalModal key="" ref={modal} disableDismiss>
      {content}
    </PortalModal>,
    openScreen,
    true,
  ],
])('%s', async (_, overlay, change, isOpen) => {
  render(
    <NavigationContainer ref={navigationRef}>
      <PortalProvider>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Other" component={Empty} />
        </Stack.Navigator>
        {overlay}
      </PortalProvider>
    </NavigationContainer>,
  );
  act(() => modal.current?.show());
  for (const it of screen.queryAllByTestId('sheet'))
    fireEvent(it, 'layout', { nativeEvent: { layout: { height: 580 } } });
  await wait(3000);
  expect(screen.queryByText('content')).not.toBeNull();

  act(() => change(navigationRef));
  await wait(3000);
  expect(!!screen.queryByText('content')).toBe(isOpen);
});
