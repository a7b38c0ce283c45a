import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import { useHardwareBackHandling } from '@/ui/hooks/useHardwareBackHandling';
import { Portal, PortalProvider } from '@/ui/modals/Portal';
import { Text } from '@/ui/text/Text';
import { mockBackButton } from '@test/mockBackButton';

import { NotificationLayer } from './NotificationLayer';

jest.mock('@/common/device/onBackButton');
jest.unmock('@/ui/hooks/useNewLayer');

const Stack = createNativeStackNavigator();
const pressBack = mockBackButton();
const onBack = jest.fn();

const app = (...open: ('lower' | 'upper')[]) => (
  <PortalProvider>
    <Portal order={20}>
      <Text>sheet</Text>
    </Portal>
    <NotificationLayer order={510} onBack={() => onBack('upper')}>
      {open.includes('upper') && <Text>upper</Text>}
    </NotificationLayer>
    <NotificationLayer onBack={() => onBack('lower')}>{open.includes('lower') && <Text>lower</Text>}</NotificationLayer>
  </PortalProvider>
);

const readable = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('only the topmost notice is read out and takes the back button, even if another arrives under it', () => {
  jest.useFakeTimers();
  const dismissKeyboard = jest.spyOn(Keyboard, 'dismiss');
  render(app('upper'));
  expect(dismissKeyboard).toHaveBeenCalled();
  screen.rerender(app('upper', 'lower'));
  expect(readable()).toEqual(['upper']);
  expect(pressBack()).toBe(true);

  screen.rerender(app('lower'));
  act(() => jest.advanceTimersByTime(1000));
  expect(readable()).toEqual(['lower']);
  pressBack();
  expect(onBack.mock.calls).toEqual([['upper'], ['lower']]);

  screen.rerender(app());
  expect(pressBack()).toBe(false);
  // Somebody who taps on must not press what lies below.
  for (const isGone of [false, false, true]) {
    act(() => jest.advanceTimersByTime(isGone ? 1000 : 260));
    expect(readable()).toEqual(isGone ? ['sheet'] : []);
    if (!isGone) fireEvent(screen.getByTestId('NotificationLayer'), 'touchStart');
  }
});

test('a screen that opens under a notice does not take the back button from it', () => {
  const pressed = jest.fn();
  function Receipt() {
    useHardwareBackHandling(() => pressed('screen'));
    return null;
  }
  const withScreen = (isOpen: boolean) => (
    <PortalProvider>
      <NotificationLayer onBack={() => pressed('notice')}>
        <Text>notice</Text>
      </NotificationLayer>
      <NavigationContainer>
        {isOpen && (
          <Stack.Navigator>
            <Stack.Screen name="Receipt" component={Receipt} />
          </Stack.Navigator>
        )}
      </NavigationContainer>
    </PortalProvider>
  );

  render(withScreen(false));
  screen.rerender(withScreen(true));
  pressBack();
  expect(pressed.mock.calls).toEqual([['notice']]);
});
