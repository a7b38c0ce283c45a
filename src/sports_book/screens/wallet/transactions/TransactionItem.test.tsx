/*
 * Renders single rows and compares the texts they show, in order, with what a user should read.
 * Most cases start from a wire fixture that goes through the real adapter, so decoding and
 * presentation are checked together. The press tests watch one shared navigation spy to see which
 * screen a row opens and with which parameters. The last test also needs a connected app and
 * server, because its row loads data before it navigates.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AdapterQCMTransaction } from '@/model/wallet/AdapterQCMTransaction';
import { AdapterSBUnfinishedOrder } from '@/model/wallet/AdapterSBUnfinishedOrder';
import { AppUtils } from '@/store/AppUtils';
import { Text } from '@/ui/text/Text';
import { sleep, connectApp, finish } from '@test/connectApp';
import {
  wireGiftCard,
  wireReferral,
  type WireTransaction,
  wireTransaction,
  wireUnfinishedOrder,
} from '@test/fixtures/wallet';
import { textOf } from '@test/shownTexts';

import { TransactionItem } from './TransactionItem';

/**
 * The spy has no replacement implementation, so calls still reach the real navigate.
 */
const navigate = jest.spyOn(RootNavigation, 'navigate');
// The spy lives as long as the file. Without the clearing, calls from an earlier test would break
// the checks for no call and for the exact list of calls.
beforeEach(() => navigate.mockClear());

/**
 * Returns the decoded transaction so that a test can compare it with what the row passes on.
 */
function show(type: number, changes: Partial<WireTransaction> = {}) {
  // The one amount tells the units apart: 123456 reads $1,234.56 as cents but 123,456 as XP. Quarn
  // Cash of 500 reads 5.00. The changes are spread last so that a case can override any of these
  // defaults.
  const wire = wireTransaction({ type, amount_in_cents: 123_456, obtained_quarn_cash: 500, ...changes });
  const transaction = AdapterQCMTransaction.decode(wire, 'transaction');
  render(<TransactionItem transaction={transaction} />);
  return transaction;
}

/** The title, the amount line and the footer label: every outermost text but the date. */
const lines = () =>
  screen
    .UNSAFE_queryAllByType(Text)
    .filter(({ props }) => props.size !== 'inherit')
    .map(textOf)
    .filter((text) => !/ at \d/.test(text));

/**
 * No coin count is set in show, so this number comes from the wireTransaction fixture.
 */
const COINS = '100,000 Quarn Coins';
/**
 * The two spaces are intended: the label ends with one and inDollars adds another.
 */
const BOUGHT = 'Purchase Amount  $1,234.56 USD';
const REQUESTED = 'Requested Amount $1,234.56 USD';
const PAID = 'Amount Paid $1,234.56 USD';
const RETURNED = 'Returned Amount 1,234.56 Quarn Cash';

// Types in one group must read exactly alike. A third text is the footer label, so a pair means
// that the footer has only the date, and an empty list means that no row is rendered at all.
test.each([
  [
    [4005, 4006],
    [COINS, BOUGHT, 'In-App Purchase'],
  ],
  [
    [4026, 4054],
    [COINS, BOUGHT, 'Instant Bank Transfer'],
  ],
  [[4027], [COINS, BOUGHT, 'Debit/Credit Card']],
  [[4010], [COINS, BOUGHT, 'Rewards Cash']],
  [[4081], [COINS, 'Purchase Amount 1,234.56', 'Redeemable Quarn Cash']],
  [[4074], [COINS, 'Purchase Amount 123,456 ', 'Experience Points']],
  [[4021], ['XP Exchange', 'Amount $1,234.56 USD']],
  [[4075], ['XP Bonus', 'Amount 123,456 ']],
  [[4041], ['$1,234.56 Bonus', 'Spend $100, Get $10']],
  [[4112], ['$1,234.56 Bonus', 'Credited by Quarn']],
  [[4093], ['Bonus Quarn Coins and Quarn Cash', 'Signup Promo Offer']],
  [[4044], ['$1,234.56 Level-Up Reward', 'Congrats on levelling up!']],
  [
    [4115, 4116, 4117],
    ['Quarn Cash Credit', 'Amount 5.00'],
  ],
  [
    [4004, 4016],
    ['Prize Redemption', REQUESTED],
  ],
  [
    [4017, 4018, 4019, 4020, 4023, 4024, 4161],
    ['Prize Redemption - Pending Review', REQUESTED],
  ],
  [
    [9131, 9141, 9171],
    ['Prize Redemption - Processing', PAID],
  ],
  [
    [4131, 4141, 4171, 4144, 4174],
    ['Prize Redemption - Complete', PAID],
  ],
  [
    [4142, 4172],
    ['Prize Redemption - Error', RETURNED],
  ],
  [[4022], ['Prize Redemption - Cancelled', RETURNED]],
  [[4132], ['Prize Redemption – Declined', RETURNED]],
  [[4143], ['Prize Redemption - Returned', RETURNED, 'Contact Support for details']],
  [[4173], ['Prize Redemption - Returned', RETURNED]],
  [[4061], []],
  // From the server, this type has no brand.
  [[4070], ['unknown transaction type [4070]', 'unknown transaction type [4070]']],
])('the types %j read %j', (types, expected) => {
  // Each render makes screen point at the newest row, so rows from earlier passes are not counted.
  // Comparing the type together with the texts makes a failure name the type that caused it.
  for (const type of types) {
    show(type);
    expect([type, lines()]).toEqual([type, expected]);
  }
});

// Covers the choices that depend on values instead of the type. Seven tokens turn "Gold Coins"
// into "Quarn Coins" while the count stays 500, and an adjustment of zero gets no plus sign.
test.each([
  [4005, { obtained_coins: 500, obtained_v2_tokens: 0 }, '500 Gold Coins'],
  [4005, { obtained_coins: 500, obtained_v2_tokens: 7 }, '500 Quarn Coins'],
  [4113, { amount_in_cents: 500 }, 'Amount Adjusted +$5.00 USD'],
  [4113, { amount_in_cents: -500 }, 'Amount Adjusted $-5.00 USD'],
  [4113, { amount_in_cents: 0 }, 'Amount Adjusted $0.00 USD'],
  [4038, { referral_data: wireReferral() }, 'For user "alex_stone"'],
])('type %i with %j reads %j', (type, changes, line) => {
  show(type, changes);
  expect(lines()).toContain(line);
});

// The card payment of 1,500 and the 1,000 points of the fixture add up to 2,500. Type 4062 has no
// entry in the table of rows, so this also shows that the gift card is recognised before the type
// is looked up.
test('a bought gift card adds up both payments and opens its receipt', () => {
  const transaction = show(4062, { user_gift_card: wireGiftCard({ amount_paid_via_credit_card: 1500 }) });
  expect(lines()).toEqual(['Corner Coffee', 'Spent 2,500  for a $25.00 Gift Card']);
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('TransactionReceiptScreen', { transaction });
});

// The error case expects one more parameter, the status code 9 that the wire order carries as
// state_code.
test.each([
  [30301, 'Pending Order...', { state: 'pending' }],
  [30317, 'Unsuccessful Due to Error.', { state: 'error', error: 9 }],
])('an order in state %i reads %j', (state_category, line, params) => {
  const order = AdapterSBUnfinishedOrder.decode(wireUnfinishedOrder({ state_category, state_code: 9 }), 'order');
  // The row expects the visual form of an order, whose brand sets it apart from a transaction, so
  // the decoded order is mapped first.
  const [entry] = AppUtils.mapTransactionsDataToVisualList({ transactions: [], unfinished_orders: [order] });
  // The "Cancel" flag is passed on purpose, though an order must ignore it. The query by role
  // below throws when it finds more than one button.
  render(<TransactionItem transaction={entry!} isCancelButtonVisible />);
  expect(lines()).toEqual(['Corner Coffee', line]);
  fireEvent.press(screen.getByRole('button'));
  // Comparing the whole list of calls also proves that one press navigates only once.
  expect(navigate.mock.calls).toEqual([
    ['OffersPurchaseStateScreen', { orderId: 55, stateCategory: state_category, ...params }],
  ]);
});

test('a level-up reward opens the XP history only once that has loaded', async () => {
  // The reward's handler requests data from the server, so the app must be connected before the
  // row is pressed.
  const { server } = await connectApp({ events: 0 });
  const press = async () => {
    fireEvent.press(screen.getByRole('button'));
    // The handler is asynchronous and the press does not wait for it. Sleeping inside act lets the
    // request and its state updates settle before the checks.
    await act(() => finish(sleep(2000)));
  };
  show(4044);
  // The first press meets the failing request and must stay on the screen. The second is expected
  // to succeed without any reset here, which shows that a failed load can be tried again.
  server.faults.add({ kind: 'httpStatus', status: 500 });
  await press();
  expect(navigate).not.toHaveBeenCalled();
  await press();
  expect(navigate).toHaveBeenCalledWith('RewardsPointsHistoryScreen');
});
