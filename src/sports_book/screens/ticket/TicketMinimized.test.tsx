import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle, makeMutable } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import { PickType } from '@/common/codes/AppEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { CoreUpdateCartItemAction, CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { feed, market, openStore, press } from '@test/fixtures/store';
import { shownTexts } from '@test/shownTexts';

import { type MinimizedTicketMeta, TicketContext } from './shared/useTicketContext';
import { TicketMinimized } from './TicketMinimized';

const { navigationRef } = RootNavigation;
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Empty = () => null;
const HomeTabs = () => (
  <Tabs.Navigator initialRouteName="ACTIVITY" tabBar={Empty} screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="HOME" component={Empty} />
    <Tabs.Screen name="ACTIVITY" component={Empty} />
  </Tabs.Navigator>
);

const pass = (millis: number) => act(() => jest.advanceTimersByTime(millis));

function transform() {
  const style = getAnimatedStyle(screen.getByTestId('ticketMinimized.frame'));
  return Object.assign({}, ...[style.transform].flat());
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Renders the chip over the home tabs, with its animations finished. */
function showChip(...legs: string[]) {
  openStore();
  const evens = { coeff: 100, parlay_calibrate: 1 };
  feed([market('Am', 1, evens), market('An', 1, evens)]);
  feed([market('Bm', 1, { coeff: 150 })]);
  press(...legs);
  const minimizedTicketMeta = makeMutable<MinimizedTicketMeta | null>(null);
  render(
    <Provider store={AppStore.store}>
      <NavigationContainer ref={navigationRef}>
        <TicketContext.Provider value={{ minimizedTicketMeta, handleSetMinimizedTicketMeta: () => {} }}>
          <TicketMinimized isVisible={makeMutable(1)} onPress={() => {}} />
        </TicketContext.Provider>
        <Stack.Navigator>
          <Stack.Screen name="HomeScreenTabs" component={HomeTabs} />
          <Stack.Screen name="SearchEventScreen" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  pass(1000);
  return minimizedTicketMeta;
}

test.each([
  ['the odds of legs that combine', ['Am1', 'Bm1'], PickType.CONST_81_STRAIGHT, ['2', '+ 400']],
  ['no odds for legs of one event', ['Am1', 'An1'], PickType.CONST_81_STRAIGHT, ['2']],
  ['the name of a same-game parlay', ['Am1', 'An1'], PickType.CONST_84_SAME_GAME_PARLAY_PLUS, ['2', 'SGP+']],
])('shows %s', (_, legs, type, texts) => {
  showChip(...legs);
  act(() => CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(type));
  expect(shownTexts()).toEqual(texts);
});

test.each([
  ['a new leg', () => press('Bm1'), true],
  ['the other currency', () => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(331), false],
  ['an emptied cart', CoreUpdateCartItemAction.dispatchResetCart, false],
])('wiggling at %s', (_, change, wiggles) => {
  showChip('Am1');
  act(change);
  pass(80);
  expect(transform().rotate !== '3deg').toBe(wiggles);
  pass(1000);
  expect(transform().rotate).toBe('3deg');
});

test("moves down where there is no tab bar, unless the screen sets an offset, and up above a visitor's plaque", () => {
  const meta = showChip('Am1', 'Bm1');
  const offsetAfter = (change: () => void) => {
    act(change);
    pass(1000);
    return transform().translateY;
  };

  expect(offsetAfter(() => RootNavigation.navigate('SearchEventScreen'))).toBe(60);
  expect(offsetAfter(() => meta.set({ extraBottomOffset: -20 }))).toBe(-20);
  expect(offsetAfter(RootNavigation.goBack)).toBe(-120);
  expect(offsetAfter(AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth)).toBeCloseTo(0);
});
