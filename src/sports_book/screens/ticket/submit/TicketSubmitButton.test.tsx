/*
 * Renders the button against the app's store under fake timers and checks which presses get
 * through to onSubmit. Before each test a signed-in player has two legs at 150 in the cart. The
 * tests let a chosen time pass, press a label and compare the running total of onSubmit calls, so
 * a press that was swallowed shows up as an unchanged number.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { storeQuote } from '@/screens/ticket/quote/storeQuote';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { stakeCart } from '@test/fillCart';
import { feed, market, openStore, press } from '@test/fixtures/store';

import { TicketSubmitButton } from './TicketSubmitButton';

jest.unmock('@/ui/hooks/useNewLayer');

const onSubmit = jest.fn();
const ignore = () => {};

const button = (hasQuoteFailed = false) => (
  <Provider store={AppStore.store}>
    <TicketSubmitButton
      onSubmit={onSubmit}
      onInsufficientBalance={ignore}
      onRetryLoadSGPCoeff={ignore}
      onMinimizeTicket={ignore}
      isFatalErrorOnSGPCoeffRequest={false}
      isTransientErrorOnSGPCoeffRequest={hasQuoteFailed}
    />
  </Provider>
);

/**
 * Returns the total since the test began, not whether this tap counted. getByText throws when the
 * label is absent, so each call also asserts what the button says.
 */
function tapAfter(millis: number, label: string) {
  act(() => jest.advanceTimersByTime(millis));
  fireEvent.press(screen.getByText(label));
  return onSubmit.mock.calls.length;
}

beforeEach(() => {
  jest.useFakeTimers();
  onSubmit.mockClear();
  openStore();
  AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
  for (const key of ['Am', 'Bm']) feed([market(key, 1, { coeff: 150 })]);
  press('Am1', 'Bm1');
});
afterEach(() => jest.useRealTimers());

test('a second tap on ACCEPT CHANGES does not submit', () => {
  render(button());
  expect([tapAfter(200, 'SUBMIT'), tapAfter(1000, 'SUBMIT')]).toEqual([0, 1]);
  act(() => feed([market('Am', 2, { coeff: 110 })]));
  tapAfter(1000, 'ACCEPT CHANGES');
  expect([tapAfter(450, 'SUBMIT'), tapAfter(1000, 'SUBMIT')]).toEqual([1, 2]);
});

test('cash is not staked before the ticket has shown the amount', () => {
  render(button());
  const stakeAndSubmit = (amount: number) => {
    act(() => jest.advanceTimersByTime(1000));
    // Stake and press share one act, so the press meets a handler that was rendered with the
    // previous amount.
    act(() => {
      stakeCart(amount);
      fireEvent.press(screen.getByText('SUBMIT'));
    });
    return onSubmit.mock.calls.length;
  };
  expect(stakeAndSubmit(2000)).toBe(1);
  act(() => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__331__CASH));
  // 500 is refused because it was not yet rendered, and 600 is refused because the button still
  // shows 500. The second 600 matches the rendered amount and goes through. In coins the compared
  // amount is 0 on both sides, which is why 2000 passed at once.
  expect([stakeAndSubmit(500), stakeAndSubmit(600), stakeAndSubmit(600)]).toEqual([1, 1, 2]);
});

test('after RETRY the button takes no tap until the quote has been shown for a moment', () => {
  CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(PickType.CONST_84_SAME_GAME_PARLAY_PLUS);
  render(button(true));
  tapAfter(1000, 'RETRY');
  screen.unmount();
  jest.advanceTimersByTime(1000);
  storeQuote(400);
  render(button());
  expect([tapAfter(450, 'SUBMIT'), tapAfter(1000, 'SUBMIT')]).toEqual([0, 1]);
});
