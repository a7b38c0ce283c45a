import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { AppTheme } from '@/common/AppTheme';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AdapterSlideGiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { wireDeltaProfile, wireProfile } from '@test/fixtures/profile';
import { receive, sportsBook } from '@test/fixtures/store';
import { wireGiftCardBrand, wireTransaction } from '@test/fixtures/wallet';
import { mockBackButton } from '@test/mockBackButton';
import { renderWithStore } from '@test/renderWithStore';
import { button, wait } from '@test/screenSteps';

import { OffersAvailableGiftCardsScreen } from './OffersAvailableGiftCardsScreen';
import { OffersPurchaseScreen } from './OffersPurchaseScreen';

jest.mock('@/common/device/onBackButton');

const Stack = createNativeStackNavigator();
const { navigationRef } = RootNavigation;
const fixedBrand = AdapterSlideGiftCardBrand.decode(wireGiftCardBrand(), 'brand');
const freeBrand = { ...fixedBrand, cvc_increment: 1 };

let order: jest.SpyInstance;

const press = (name: string) => fireEvent.press(button(name));
const type = (keys: string) => [...keys].forEach((key) => press(key === '<' ? 'Delete' : key));
const isBackBlocked = mockBackButton();

function setBalance(xp: number) {
  const obj_version = Math.max(sportsBook().profile.obj_version, 0) + 1;
  act(() => receive({ sb_user_profile: wireProfile({ obj_version, r_5009_v3_xpoints: xp }) }));
}

function open(store = freeBrand) {
  const AmountScreen = store === freeBrand ? OffersPurchaseScreen : OffersAvailableGiftCardsScreen;
  renderWithStore(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Amount">{() => <AmountScreen route={{ params: { store } }} />}</Stack.Screen>
        <Stack.Screen name="TransactionReceiptScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  setBalance(2500);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
  PersistentStorage.setOffersPurchaseTooltipState(false);
  order = jest.spyOn(SportsBookBIF, 'blocking_request_create_order_for_slide_gift_card');
  order.mockReturnValue(new Promise(() => {}));
});

test.each([
  ['00<', '$0.00', null],
  ['499', '$4.99', 'Minimum amount is $5.00'],
  ['500', '$5.00', 'You will be charged 500'],
  ['25001<', '$25.00', 'You will be charged 2,500'],
  ['2501', '$25.01', 'Maximum amount is $25.00'],
  ['100001', '$100.00', 'Maximum amount is $25.00'],
  ['1000000', '$1,000.00', 'Maximum amount is $25.00'],
])('the keys %s make %s', (keys, amount, line) => {
  open();
  type(keys);
  expect(screen.getByTestId('PurchaseInput.amount')).toHaveTextContent(amount);
  const lines = screen.queryAllByText(/amount is|will be charged/);
  expect(lines).toEqual(line ? [screen.getByText(line)] : []);
  expect(button('REVIEW').props.accessibilityState.disabled).toBe(!line?.startsWith('You'));
});

test('the tooltip shows on the first visit only', () => {
  PersistentStorage.setOffersPurchaseTooltipState(true);
  open();
  fireEvent.press(screen.getByText(/^A digital gift card/));
  expect(screen.queryByText(/^A digital gift card/)).toBeNull();
  screen.unmount();
  open();
  expect(screen.queryByText(/^A digital gift card/)).toBeNull();
});

test('"Pay Now" takes no press as its sheet closes, pays once, and locks the screen', async () => {
  open();
  type('1234');
  press('REVIEW');
  await wait(1000);
  fireEvent.press(screen.getByTestId('backdrop'));
  press('Pay Now');
  await wait(2000);
  expect([order.mock.calls, isBackBlocked()]).toEqual([[], false]);

  type('<5');
  press('REVIEW');
  await wait(1000);
  expect(screen.getByLabelText('Gift Card Purchase, $12.35')).toBeOnTheScreen();
  const payNow = button('Pay Now');
  act(() => [payNow, payNow].forEach((it) => fireEvent.press(it)));
  expect(order.mock.calls).toEqual([[{ slide_brand_uuid: 'brand-1', amount_xp: 1235 }]]);
  expect(screen.getByText('Confirming your transaction...')).toBeOnTheScreen();
  expect([screen.queryAllByRole('button', { disabled: false }), isBackBlocked()]).toEqual([[], true]);
});

test('the last chosen fixed value is paid, and only with enough XP', async () => {
  open(fixedBrand);
  expect(button('CONFIRM')).toBeDisabled();
  for (const value of ['$5.00', '$25.00', '$25.00']) fireEvent.press(screen.getByText(value));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/^\$25\.00/);

  setBalance(2499);
  press('CONFIRM');
  await wait(1000);
  expect(button('Pay Now')).toBeDisabled();
  expect(screen.getByText('2,499')).toHaveStyle({ color: AppTheme.colors.primary });
  setBalance(2500);
  press('Pay Now');
  expect(order.mock.calls).toEqual([[{ slide_brand_uuid: 'brand-1', amount_xp: 2500 }]]);
});

test("an earlier order's receipt takes the open sheet away", async () => {
  open();
  type('500');
  press('REVIEW');
  await wait(1000);
  const delta = wireDeltaProfile({ d_51232_last_v3_purchase_success_transaction: wireTransaction() });
  act(() => receive({ sb_delta_user_profile: delta }));
  expect([RootNavigation.getCurrentRoute()?.name, screen.queryByText('Pay Now')]).toEqual([
    'TransactionReceiptScreen',
    null,
  ]);
});
