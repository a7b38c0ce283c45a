import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { Provider } from 'react-redux';

import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import { AdapterSBPick } from '@/model/picks/AdapterSBPick';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { wirePick, type WirePick, wireSelection } from '@test/fixtures/picks';
import { feed, market, openStore, press, sportsBook } from '@test/fixtures/store';
import { shownTexts } from '@test/shownTexts';

import { PickConfirmation } from './PickConfirmation';

const setAuthenticated = (shouldSetAuthenticatedFlag: boolean) =>
  AppStore.staticDispatch({ type: AppSetUserAccountAction.type, payload: { shouldSetAuthenticatedFlag } });

/** Renders the sheet as it is after a submit of one leg. */
function submit(...picks: Partial<WirePick>[]) {
  openStore();
  setAuthenticated(true);
  feed([market('Am', 1, {})]);
  press('Am1');
  const cart = sportsBook().shopping_cart;
  CoreUpdateCartItemAction.dispatchResetCart();

  const handlers = { onHideConfirmation: jest.fn(), onShowTicket: jest.fn() };
  const submittedPicks = picks.map((pick, index) => AdapterSBPick.decode(wirePick({ id: index + 1, ...pick }), 'pick'));
  render(
    <Provider store={AppStore.store}>
      <PickConfirmation submittedPicks={submittedPicks} submittedCart={cart} isVisible={makeMutable(1)} {...handlers} />
    </Provider>,
  );
  expect(handlers.onHideConfirmation).not.toHaveBeenCalled();
  return { cart, ...handlers };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, Partial<WirePick>[], string]>([
  ['nothing before the first submit', [], ''],
  [
    'each straight pick with its own amounts',
    [{}, { risk_amount: 5000, payout_amount: 9545 }],
    'Picks Submitted Risk: 1,100 Payout: 2,100 Risk: 5,000 Payout: 9,545 COPY TO QUARN CASH',
  ],
  [
    'a parlay as one pick with its totals, in its own currency',
    [{ type: 82, currency: 331, selections: [wireSelection(), wireSelection()] }],
    'Pick Submitted Total Risk: 11.00 Total Payout: 21.00 COPY TO QUARN COINS',
  ],
])('shows %s', (_, picks, expected) => {
  submit(...picks);
  const outsideLegs = shownTexts().filter((text) => /Submitted|Risk|Payout|^[\d,.]+$|COPY/.test(text));
  expect(outsideLegs.join(' ')).toBe(expected);
});

test('shows a leg whose channel is unknown', () => {
  submit({ selections: [wireSelection({ channel_id: 404, channel_name: '' })] });
  expect(screen.getByText(/^\[Unknown name\] \|/)).toBeTruthy();
});

test.each<[CurrencyMode, CurrencyMode, CurrencyMode]>([
  [333, 333, 331],
  [331, 331, 333],
  [333, 331, 331],
])('copies picks in %d, while the mode is %d, into a new ticket in %d', (currency, modeAtPress, expected) => {
  const { cart, onShowTicket, onHideConfirmation } = submit({ currency });
  act(() => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(modeAtPress));

  fireEvent.press(screen.getByText(/^COPY TO/));
  const { shopping_cart, shopping_cart_ui } = sportsBook();
  expect(shopping_cart.items).toEqual(cart.items);
  expect(shopping_cart.unique_shopping_cart_id).not.toBe(cart.unique_shopping_cart_id);
  expect(shopping_cart_ui.ui_currency_mode).toBe(expected);
  expect(onShowTicket).toHaveBeenCalledTimes(1);
  expect(onHideConfirmation).toHaveBeenCalledTimes(1);
});

test.each([
  ['the cross', () => fireEvent.press(screen.getByLabelText('Close'))],
  ['a new leg', () => act(() => press('Am1'))],
  ['a log-out', () => act(() => setAuthenticated(false))],
])('is hidden by %s', (_, happen) => {
  const { onHideConfirmation } = submit({});
  happen();
  expect(onHideConfirmation).toHaveBeenCalledTimes(1);
});
