import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { sleep, connectApp, finish } from '@test/connectApp';
import { select } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';

import { MakeWithdrawScreen } from './MakeWithdrawScreen';
import { checkText, chooseMethod, initialForm, typeText } from './withdrawForm';
import { phones } from '../../../../../local_server/accounts/people';
import type { LocalServer } from '../../../../../local_server/LocalServer';
import { bankAccount } from '../../../../../local_server/shop/paymentTokens';

const saved = (name: string, instrument_type: number) => ({
  ...bankAccount(1),
  payment_token: `${name}-token`,
  visual_name_1: name,
  instrument_type,
});
const TOKENS = [saved('Instant', 8101), saved('Account', 8201), saved('Visa', 8252)];
const PAGE = 'https://vendor.example.com/page';
const CARD = 'Push-to-Debit (Visa Cards Only)';

let server: LocalServer;
let request: jest.SpyInstance;

const settle = (millis = 1000) => act(() => finish(sleep(millis)));
const dialog = () => AppStore.staticGetState().coreAppUI;
const account = () => server.accounts.ofPhone(phones.verified);
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
const toggle = (name: string) => fireEvent.press(screen.getByRole('radio', { name: new RegExp(`^${name}`) }));

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

async function choose(label: string, from = 'Select Prize Redemption Method') {
  fireEvent.press(screen.getByRole('combobox', { name: from }));
  await settle();
  await press(label);
}

async function open(method = 'skrill') {
  render(
    <Providers>
      <MakeWithdrawScreen />
    </Providers>,
  );
  await settle();
  fireEvent.press(screen.getByTestId(`method.${method}`));
  await settle();
}

beforeEach(async () => {
  jest.restoreAllMocks();
  ({ server } = await connectApp({ events: 1 }));
  account().paymentTokens = TOKENS;
  server.ledger.post(account(), { redeemableCash: 250_000 - 8640 });
  await finish(PrivateCoreApi.safeBackgroundRefreshUserProfile());
  PersistentStorage.setWithdrawInfo({ skrillEmail: '' });
  for (const method of ['navigate', 'replace', 'goBack'] as const) jest.spyOn(RootNavigation, method);
  request = jest.spyOn(SportsBookBIF, 'blocking_request_withdraw');
  request.mockResolvedValue(DataBIFResponse.create_for_data({ verification_url: PAGE }));
});

test('each method sends its code and only its own fields, whatever was typed or selected for the others', async () => {
  await open();
  type('Enter amount', '$60');
  const sendsAs = async (label: string, fill: () => unknown) => {
    await choose(label);
    await fill();
    await press('Submit');
    await press('Proceed');
    const [body] = request.mock.lastCall;
    const isOwn = ([key, value]: [string, unknown]) => value !== null && /__|^payment_/.test(key);
    return Object.fromEntries(Object.entries(body).filter(isOwn));
  };

  expect([
    await sendsAs('Instant Bank Transfer', () => toggle('Instant')),
    await sendsAs('Cash App', () => type('$Cashtag', '$casey')),
    await sendsAs('Skrill', () => type('Email', ' pay@example.com ')),
    await sendsAs('Bitcoin', () => type('BTC Address', ' bc1qExample ')),
    await sendsAs('Standard Bank Transfer', async () => {
      type('Routing Number', '990104417');
      type('Account Number', '4471-992');
      await choose('Savings', 'Account Type');
    }),
    await sendsAs('Bank Transfer', () => toggle('Account')),
    await sendsAs(CARD, () => toggle('Visa')),
  ]).toEqual([
    { payment_method: 7306, payment_token: 'Instant-token' },
    { payment_method: 7303, cash_app__cashtag: '$casey' },
    { payment_method: 7304, skrill__email_address: 'pay@example.com' },
    { payment_method: 7305, bitcoin__btcaddress: 'bc1qExample' },
    {
      payment_method: 7307,
      bank_wire__account_number: '4471992',
      bank_wire__account_type: 7402,
      bank_wire__routing_number: '990104417',
    },
    { payment_method: 7308, payment_token: 'Account-token' },
    { payment_method: 7308, payment_token: 'Visa-token' },
  ]);
  const { address_1, address_2, city, country_state, zip_code, date_of_birth } = account().details;
  expect(request.mock.lastCall[0]).toMatchObject({
    ...{ address: address_1, address2: address_2, city, country_state, zip_code, country: 'USA', date_of_birth },
    ...{ first_name: 'Casey', last_name: 'Morgan' },
    ...{ amount_in_cents: 6000, tax_in_percents: 0, net_amount_in_cents: 6000 },
  });
}, 60_000);

test.each([
  ['49', 'skrill', 'Minimum $50, Maximum $2000'],
  ['50', 'skrill', ''],
  ['2000', 'skrill', ''],
  ['2001', 'skrill', 'Minimum $50, Maximum $2000'],
  ['2500', 'bitcoin', ''],
  ['2501', 'bitcoin', "You don't have enough cash to withdraw"],
] as const)('a change of method checks $%s against the limits of %s', (dollars, method, message) => {
  const form = checkText(typeText(chooseMethod(initialForm(), 'cashApp'), 'amount', dollars), 'amount');
  expect(chooseMethod(form, method).amount.validationError).toBe(message);
});

test.each([
  ['50.00', '50'],
  [' $50.00. ', '50'],
  ['1,250', '1250'],
  ['1,250.00', '1250'],
  ['1.250,00', '1250'],
  ['1 250,00', '1250'],
  ['12,50', '12'],
  ['1.250', '1'],
  ['.50', ''],
])('the amount "%s", pasted or typed, is $%s', (text, dollars) => {
  const pasted = typeText(initialForm(), 'amount', text);
  const typed = [...text].reduce((form, sign) => typeText(form, 'amount', form.amount.value + sign), initialForm());
  expect([pasted, typed].map((form) => checkText(form, 'amount').amount.value)).toEqual([dollars, dollars]);
});

test('an empty form marks all its fields at once and opens nothing', async () => {
  await open('bankWire');
  await press('Submit');
  expect(screen.getAllByRole('button', { name: 'This field is required.' })).toHaveLength(4);
  expect(screen.queryByText('Proceed')).toBeNull();
});

test('a selected card does not carry over to the bank transfer, which has the same code', async () => {
  await open('fiservCard');
  type('Enter amount', '60');
  toggle('Visa');
  await choose('Bank Transfer');
  await press('Submit');
  expect([dialog().modalDialogTitle, screen.queryByText('Proceed')]).toEqual(['Bank Transfer is required', null]);
});

test('deleting an account clears the selection, even of another one, and a refusal keeps the account', async () => {
  account().paymentTokens = [saved('First', 8101), saved('Second', 8101)];
  await open('mazooma');
  const rows = () => screen.getAllByRole('radio').map(({ props }) => props.accessibilityLabel.split(/[, ]/)[0]);
  async function deleteFirst() {
    toggle('Second');
    fireEvent.press(screen.getAllByTestId('VerifiedBankItem.delete', { includeHiddenElements: true })[0]!);
    await settle();
    expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  }

  server.faults.add({ kind: 'error', code: 30065, message: 'Try later.', on: 'Disable_Payment_Token' });
  await deleteFirst();
  expect(dialog().modalDialogMessage).toContain('Try later.');
  expect(rows()).toEqual(['First', 'Second', 'Register']);

  await deleteFirst();
  expect(rows()).toEqual(['Second', 'Register']);
});

test.each([
  ['mazooma', 7321, ['MazoomaBankAccountScreen', { redirectUri: PAGE, type: 'cashOut' }]],
  ['fiservBank', 7322, ['FiservPaymentScreen', { redirectUri: PAGE, provider: 'fiservBank' }]],
  ['fiservCard', 7322, ['FiservPaymentScreen', { redirectUri: PAGE, provider: 'fiservCard' }]],
])('a registration for %s opens the vendor’s page and reports no success', async (method, payment_method, route) => {
  await open(method);
  type('Enter amount', '60');
  toggle('Register a new');
  await press('Next');
  await press('Proceed');
  expect(request.mock.calls).toMatchObject([[{ payment_method, payment_token: 'register', amount_in_cents: 6000 }]]);
  expect([jest.mocked(RootNavigation.navigate).mock.calls, dialog().modalDialogTitle]).toEqual([[route], '']);
});

describe('Proceed', () => {
  async function review() {
    await open();
    type('Enter amount', '60');
    type('Email', 'pay@example.com');
    await press('Submit');
  }

  test('sends once, also when the reply comes before a second press; then the e-mail is remembered', async () => {
    await review();
    const button = screen.getByRole('button', { name: 'Proceed' });
    fireEvent.press(button);
    await act(async () => {});
    fireEvent.press(button);
    await settle();
    expect(request).toHaveBeenCalledTimes(1);
    expect(dialog().modalDialogMessage).toContain('Please allow 1-5 business days');
    expect(initialForm().skrillEmail).toMatchObject({ value: 'pay@example.com', state: 1 });
  });

  test('takes no tap while the sheet is dismissed', async () => {
    await review();
    const button = screen.getByRole('button', { name: 'Proceed' });
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    fireEvent.press(button);
    await settle();
    expect(request).not.toHaveBeenCalled();
  });

  test('leaves the form as it was after a refusal, and stores nothing', async () => {
    request.mockResolvedValue(DataBIFResponse.create_for_error_code(30065));
    await review();
    await press('Proceed');
    expect([dialog().modalDialogTitle, PersistentStorage.getWithdrawInfo()]).toEqual(['', { skrillEmail: '' }]);
    expect(screen.getByDisplayValue('60')).toBeOnTheScreen();
  });

  test.each([
    [7001, -1, 1, []],
    [7001, 0, 0, [['VerifyIdSensitiveDetailsHomeScreen']]],
    [7002, 0, 1, []],
  ])('with identity %i and a total %i cents off the VIP threshold sends %i', async (identity, cents, sent, routes) => {
    const threshold = select(SportsBookSelectors.getAmountRequiredForSecondLevelVerification);
    server.identityChecks.setIdentity(account(), identity);
    await finish(PrivateCoreApi.safeBackgroundRefreshUserProfile());
    jest.spyOn(CoreSelectors.Withdrawal, 'prevWithdrawalsTotalAmount').mockReturnValue(threshold - 6000 + cents);
    await review();
    await press('Proceed');
    expect([request.mock.calls.length, jest.mocked(RootNavigation.navigate).mock.calls]).toEqual([sent, routes]);
  });

  test('sends nothing once a redemption is pending', async () => {
    await review();
    jest.spyOn(CoreSelectors.Withdrawal, 'isWithdrawalAvailable').mockReturnValue(false);
    await press('Proceed');
    expect(request).not.toHaveBeenCalled();
    expect(RootNavigation.replace).toHaveBeenCalledWith('UnavailableWithdrawScreen');
  });
});

test.each([
  ['without an account', [], true],
  ['with an account', TOKENS, false],
])('the hint on instant transfers shows at most once, for a user %s', async (_, tokens, isShown) => {
  const isHintShown = () => !!screen.queryByText(/^Register your bank account by/);
  PersistentStorage.setWithdrawalMazoomaTooltipStatus(false);
  account().paymentTokens = tokens;
  await open('mazooma');
  expect(isHintShown()).toBe(isShown);

  screen.unmount();
  account().paymentTokens = [];
  await open('mazooma');
  expect(isHintShown()).toBe(false);
});
