import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { QuarnException } from '@/common/errors/QuarnException';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { RouteParams } from '@/common/navigation/routes';
import { markUnanswered } from '@/server/api/unanswered';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { mockBackButton } from '@test/mockBackButton';
import { renderWithStore } from '@test/renderWithStore';
import { shownTexts } from '@test/shownTexts';

import { OffersPurchaseStateScreen } from './OffersPurchaseStateScreen';

jest.mock('@/common/device/onBackButton');
jest.useFakeTimers();
// React Navigation warns in development about the exception among the parameters.
jest.spyOn(console, 'warn').mockImplementation();

type Status = RouteParams<'OffersPurchaseStateScreen'>;

const isBackConsumed = mockBackButton();
const pressBack = () =>
  act(() => {
    if (!isBackConsumed()) RootNavigation.goBack();
  });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const stack = () => RootNavigation.getRootState()?.routes.map(({ name }) => name);

const Stack = createNativeStackNavigator<{ OffersPurchaseStateScreen: Status } & Record<string, object | undefined>>();
const Blank = () => null;
const { navigationRef } = RootNavigation;
const SHOP = ['HomeScreenTabs', 'OffersHomeScreen'];

function open(params: Status, below = [...SHOP, 'OffersPurchaseScreen']) {
  const routes = [...below.map((name) => ({ name })), { name: 'OffersPurchaseStateScreen', params }];
  renderWithStore(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {[...below, 'ContactUsScreen', 'VerifyPhoneNumberScreen'].map((name) => (
          <Stack.Screen key={name} name={name} component={Blank} />
        ))}
        <Stack.Screen name="OffersPurchaseStateScreen" component={OffersPurchaseStateScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const failed = (stateCategory: number, error: Status['error'] = 7): Status => ({
  state: 'error',
  stateCategory,
  orderId: 55,
  error,
});
const ending = (text: string) => expect.stringMatching(new RegExp(`${text}$`));
const RETRY = '\n\nPlease, try again shortly or contact Support for assistance.';
const QUOTE = '\n\nPlease, contact Support and reference the following information:';
const REFERENCE = 'Order ID: 55, Error Code: 7';

test.each<[string, Status, unknown[]]>([
  [
    'a refused request',
    failed(-1, new QuarnException(30001, 'Not enough XP')),
    [expect.stringContaining('30001'), `Not enough XP${RETRY}`],
  ],
  [
    'an unanswered request',
    failed(-1, markUnanswered(new QuarnException(10504, 'Gateway'))),
    ['No Answer', 'Your request may have gone through. Please check your Wallet before you try again.'],
  ],
  ['a time-out with a state code', failed(-1), ['Internal error ', ending(RETRY)]],
  [
    'a declined payment',
    failed(30317),
    ['Payment Declined', `Your credit card payment was declined.${QUOTE}`, REFERENCE],
  ],
  [
    'an unverified phone',
    failed(30316),
    ['Phone Number Not Verified', expect.stringMatching(/^Your Order 55 .*verified\.$/), 'Verify Phone Number'],
  ],
  ['any other failure', failed(30311), ['An Error Occurred', ending(QUOTE), REFERENCE]],
  [
    'an open order',
    { state: 'pending', orderId: 55 },
    ['In Progress...', ending('or contact Support.'), 'Order ID: 55'],
  ],
  [
    'a slow order',
    { state: 'pending', orderId: 55, isPurchaseTimeoutExceeded: true },
    ['In Progress...', ending('in the Wallet in a few minutes.'), 'Order ID: 55', 'Wallet'],
  ],
  ['another order', { state: 'in-progress', orderId: -1 }, ['In Progress...', expect.stringMatching(/^Another order/)]],
  ['no state', {}, []],
])('the texts for %s', (_, params, texts) => {
  open(params);
  expect(shownTexts()).toEqual(['Order Status', ...texts, 'Contact Us']);
});

test('a late failure turns the pending view into the error view', () => {
  open({ state: 'pending', orderId: 55, isPurchaseTimeoutExceeded: true });
  act(() => RootNavigation.navigate('OffersPurchaseStateScreen', failed(30317)));
  expect(shownTexts()).toEqual(['Order Status', 'Payment Declined', ending(QUOTE), REFERENCE, 'Contact Us']);
});

describe.each([
  ['the cross', () => press('Close')],
  ["Android's back button", pressBack],
])('%s', (_, close) => {
  test.each([
    [[...SHOP, 'OffersPurchaseScreen'], ['HomeScreenTabs']],
    [[...SHOP, 'OffersAvailableGiftCardsScreen'], ['HomeScreenTabs']],
    [SHOP, SHOP],
  ])('above %j leaves %j', (below, left) => {
    open(failed(30311), below);
    close();
    expect(stack()).toEqual(left);
  });
});

test('the back button on "Contact Us" returns to the order number', () => {
  open(failed(30311));
  press('Contact Us');
  pressBack();
  expect(stack()?.at(-1)).toBe('OffersPurchaseStateScreen');
  pressBack();
  expect(stack()).toEqual(['HomeScreenTabs']);
});

test('"Verify Phone Number" leaves the shop, and is not offered once the number is verified', () => {
  open(failed(30316));
  press('Verify Phone Number');
  expect(RootNavigation.getRootState()?.routes).toMatchObject([
    { name: 'HomeScreenTabs' },
    { name: 'VerifyPhoneNumberScreen', params: { mode: 0 } },
  ]);
  screen.unmount();

  const phoneState = jest.spyOn(CoreSelectors.Attributes, 'phoneState').mockReturnValue(1);
  open(failed(30316));
  expect(shownTexts().slice(-2)).toEqual(['Your Phone number is now verified', 'Contact Us']);
  phoneState.mockRestore();
});
