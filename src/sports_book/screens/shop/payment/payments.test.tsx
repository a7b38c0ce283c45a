import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactElement } from 'react';

import { UIConstants } from '@/common/codes/AppEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SuccessPurchaseModalService } from '@/common/overlays/SuccessPurchaseModalService';
import { AppsflyerWrapper } from '@/server/analytics/AppsflyerWrapper';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppLogoutAction } from '@/store/actions/account';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { sleep, connectApp, finish } from '@test/connectApp';
import { signIn } from '@test/enterAs';
import { select, sportsBook } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';
import { messagesIn } from '@test/replaceNetwork';

import { MazoomaBankAccountsScreen } from './MazoomaBankAccountsScreen';
import { PaymentMethodsScreen } from './PaymentMethodsScreen';
import { PurchaseButton } from './PurchaseButton';
import { SuccessPurchaseModal } from './SuccessPurchaseModal';
import { endBankTransfer, endCardPayment } from './webPaymentEnds';
import { phones } from '../../../../../local_server/accounts/people';
import type { LocalServer } from '../../../../../local_server/LocalServer';
import { bankAccount } from '../../../../../local_server/shop/paymentTokens';

let server: LocalServer;
let calls: { readonly body: string }[];

const settle = () => act(() => finish(sleep(100)));
const withStore = (element: ReactElement) => <Providers>{element}</Providers>;

const bundleOf = (code: string) => sportsBook().pdata.play_through_data.data.find((it) => it.bundle_code === code)!;
const choiceOf = (code: string) => ({ bundle: bundleOf(code), bundleBonus: bundleOf(code).level_2_data!.at(-1)! });
const sent = (name: string) => messagesIn(calls, name);
const dialog = () => {
  const { modalDialogTitle, modalDialogMessage } = AppStore.staticGetState().coreAppUI;
  return [modalDialogTitle, modalDialogMessage];
};

async function pressTwice(name: string) {
  const button = screen.getByRole('button', { name });
  fireEvent.press(button);
  fireEvent.press(button);
  await settle();
}

beforeEach(async () => {
  jest.restoreAllMocks();
  ({ server, calls } = await connectApp({ events: 1 }));
  await finish(PrivateCoreApi.safeBackgroundRefreshUserProfile());
  CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__331__CASH);
  for (const method of ['navigate', 'replace', 'goBack'] as const) jest.spyOn(RootNavigation, method);
  jest.spyOn(SuccessPurchaseModalService, 'onShow');
});

describe('the purchase button', () => {
  const instant = { type: 'instant', isSelected: true } as const;
  const xp = { type: 'XP', isSelected: true } as const;
  const button = (props: Partial<ComponentProps<typeof PurchaseButton>>) =>
    withStore(<PurchaseButton shouldShowContinue={false} onContinuePress={() => {}} onClose={() => {}} {...props} />);

  test.each([
    ['coins_499', undefined, 'Purchase Now', ['store coins_499']],
    ['coins_499', xp, 'Purchase Now', ['xp coins_499 499']],
    ['cash_1999', instant, 'Continue to Purchase', ['PaymentMethodsScreen']],
    ['cash_499', instant, 'Continue to Purchase', ['store cash_499']],
    ['cash_1999', xp, 'Purchase Now', ['xp cash_1999_x200 1999']],
    ['cash_499', xp, 'Purchase Now', []],
    ['free_0', undefined, 'Purchase Now', []],
  ])('%s with %j reads "%s" and starts %j', async (code, option, label, paths) => {
    const store = jest
      .spyOn(PrivateCoreApi, 'blockingInitiateIAPBundlePurchase')
      .mockRejectedValue(new Error('cancelled'));
    const bundle = bundleOf(code);
    const onClose = jest.fn();
    render(button({ bundle, bundleBonus: bundle.level_2_data?.at(-1), selectedPurchaseOption: option, onClose }));
    await pressTwice(label);

    const xpOrders = sent('Obtain_Bundle');
    expect([
      ...store.mock.calls.map(([{ bundle_code }]) => `store ${bundle_code}`),
      ...xpOrders.map(({ bundle_code, price_in_cents }) => `xp ${bundle_code} ${price_in_cents}`),
      ...jest.mocked(RootNavigation.navigate).mock.calls.map(([route]) => route),
    ]).toEqual(paths);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(SuccessPurchaseModalService.onShow).toHaveBeenCalledTimes(xpOrders.length);
  });

  test.each([
    ['cash_1999', true],
    ['coins_499', false],
  ])('%s, bought with XP while a bonus is selected, announces that bonus: %s', async (code, isAnnounced) => {
    const bundle = bundleOf(code);
    const { bundleBonus } = choiceOf('cash_1999');
    render(button({ bundle, bundleBonus, selectedPurchaseOption: xp }));
    await pressTwice('Purchase Now');
    expect(SuccessPurchaseModalService.onShow).toHaveBeenCalledWith(bundle, isAnnounced ? bundleBonus : null);
  });

  test('keeps its label while the sheet closes, but buys nothing any more', async () => {
    render(button({ ...choiceOf('cash_1999'), selectedPurchaseOption: instant }));
    screen.rerender(button({ ...choiceOf('cash_1999'), bundle: null, selectedPurchaseOption: instant }));
    await pressTwice('Continue to Purchase');
    expect(screen.getByText('$19.99')).toBeTruthy();
    expect(RootNavigation.navigate).not.toHaveBeenCalled();
  });
});

describe('the payment methods', () => {
  const open = (params: ReturnType<typeof choiceOf>) => render(withStore(<PaymentMethodsScreen route={{ params }} />));

  test.each([
    [100, false],
    [101, true],
  ])('at %i cents the bank transfer is offered: %p', (price_in_cents, isOffered) => {
    const choice = choiceOf('cash_999');
    open({ ...choice, bundle: { ...choice.bundle, price_in_cents } });
    expect(!!screen.queryByText('Instant Bank Transfer')).toBe(isOffered);
  });

  test("the card opens one invoice, under the bonus's code", async () => {
    open(choiceOf('cash_1999'));
    await pressTwice('Credit or Debit Card');
    expect(sent('Initiate_Bundle')).toMatchObject([
      { vendor_code: 81, bundle_code: 'cash_1999_x200', price_in_cents: 1999 },
    ]);
    expect(RootNavigation.replace).toHaveBeenCalledWith(
      'PaysafeScreen',
      expect.objectContaining({ url: expect.stringContaining('/u/payment/') }),
    );
  });

  test('a bundle that is no longer on offer leads back', async () => {
    const choice = choiceOf('cash_999');
    open({ ...choice, bundle: { ...choice.bundle, bundle_code: 'withdrawn' } });
    await pressTwice('Credit or Debit Card');
    expect(sent('Initiate_Bundle')).toEqual([]);
    expect(RootNavigation.goBack).toHaveBeenCalledTimes(1);
  });
});

test('the bank picker offers registering below three accounts, and a deletion clears the selection', async () => {
  const accounts = ['First', 'Second', 'Third'].map((name, index) => bankAccount(index, name));
  server.accounts.ofPhone(phones.verified).paymentTokens = [
    ...accounts,
    { ...bankAccount(9, 'Card'), instrument_type: 8252 },
  ];
  render(withStore(<MazoomaBankAccountsScreen route={{ params: choiceOf('cash_999') }} />));
  await settle();
  expect(screen.getAllByRole('radio')).toHaveLength(3);

  fireEvent.press(screen.getByRole('radio', { name: /First/ }));
  fireEvent(screen.getByRole('radio', { name: /Third/ }), 'accessibilityAction');
  await settle();
  await pressTwice('Submit');
  expect(dialog()[0]).toBe('Bank account is required');

  fireEvent.press(screen.getByRole('radio', { name: 'Register a new bank account' }));
  await pressTwice('Next');
  fireEvent.press(screen.getByRole('radio', { name: /Second/ }));
  await pressTwice('Submit');
  expect(sent('Initiate_Bundle')).toMatchObject([{ vendor_code: 71, payment_token: '' }, { payment_token: 'token_1' }]);
});

describe('the end of a web payment', () => {
  const UNSUCCESSFUL = 'PRIZE REDEMPTION REQUEST UNSUCCESSFUL';
  const INTERRUPTED = 'The verification process has been interrupted.';
  const ends = {
    card: (url: string) => endCardPayment(url, choiceOf('cash_999')),
    cashIn: (url: string) => endBankTransfer(url, { ...choiceOf('cash_999'), type: 'cashIn', redirectUri: '' }),
    cashOut: (url: string) => endBankTransfer(url, { type: 'cashOut', redirectUri: '' }),
  };

  test.each([
    ['card', '?status=24321#top', ['payasafe', 'paysafe'], '', ''],
    ['card', '?old_status=24321', [], 'Fail', 'Your payment was processed unsuccessfully'],
    ['card', '?status=1&status_desc=No+funds%21', [], 'Fail', 'No funds!'],
    ['card', '?status_desc=Only 50%', [], 'Fail', 'Only 50%'],
    ['cashIn', '?status=72818', ['mazooma', 'mazooma'], '', ''],
    ['cashIn', '?status=31731', [], 'Congratulations!', 'Your payment was processed successfully.'],
    ['cashIn', '?status=31719', [], 'Fail', 'Your payment was processed unsuccessfully.'],
    ['cashIn', '?status=5&status_desc=', [], 'Fail', INTERRUPTED],
    ['cashOut', '?status=72818', [], 'PRIZE REDEMPTION REQUEST', expect.stringMatching(/allow 1-\d+ business days/)],
    ['cashOut', '?status=31731&status_desc=Fine', [], 'PRIZE REDEMPTION REQUEST', 'Fine'],
    ['cashOut', '?status=31719', [], `${UNSUCCESSFUL} [31719]`, 'The verification process has been cancelled.'],
    ['cashOut', '', [], UNSUCCESSFUL, INTERRUPTED],
  ] as const)('%s with "%s"', async (page, query, vendors, title, message) => {
    const trackers = [
      jest.spyOn(AppsflyerWrapper, 'trackBundlePurchase'),
      jest.spyOn(MixPanelGeneral, 'trackCoinsCashPurchase'),
    ];
    calls.length = 0;
    ends[page](`https://core.example/u/done${query}`);
    await settle();

    expect(dialog()).toEqual([title, message]);
    expect(trackers.flatMap(({ mock }) => mock.calls.map(([vendor]) => vendor))).toEqual(vendors);
    expect(SuccessPurchaseModalService.onShow).toHaveBeenCalledTimes(title ? 0 : 1);
    expect(sent('Refresh_User_Profile')).toHaveLength(1);
    expect(RootNavigation.navigate).toHaveBeenCalledWith('HomeScreenTabs');
  });
});

test('the success overlay shows only its buyer the newest purchase, and stays until "Done"', () => {
  const { bundle, bundleBonus } = choiceOf('cash_1999');
  const [coins] = select(CoreSelectors.CoinBundles.activeQuarnCoinBundles);
  render(withStore(<SuccessPurchaseModal />));
  act(() => SuccessPurchaseModalService.onShow(bundle, bundleBonus));
  act(() => AppLogoutAction.dispatchLogout());
  expect(screen.queryByTestId('SuccessPurchaseModal')).toBeNull();
  act(() => void signIn(server, phones.player));
  expect(screen.queryByTestId('SuccessPurchaseModal')).toBeNull();

  act(() => AppLogoutAction.dispatchLogout());
  act(() => void signIn(server, phones.verified));
  expect(screen.getByText(/25\.00 FREE Quarn Cash/)).toBeTruthy();
  act(() => SuccessPurchaseModalService.onShow(coins!, null));
  expect(screen.getByText(/You purchased 5,000/)).toBeTruthy();
  expect(screen.queryByText(/Quarn Cash/)).toBeNull();

  fireEvent.press(screen.getByText('Done'));
  expect(screen.queryByTestId('SuccessPurchaseModal')).toBeNull();
});
