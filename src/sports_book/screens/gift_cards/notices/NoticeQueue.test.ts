/*
 * Drives the queue from outside: records go in as server messages or reports, a press is a call to
 * `closeCurrentNotification`, and time passes on fake timers. Expectations read the open notice as
 * `type:id`. Each test begins with an empty key-value store, a reset purchase state and a started
 * queue; within a test, the marks in that store carry over from one queue or user to the next.
 */
import { keyValueStore } from '@/common/device/keyValueStore';
import { AdapterQCMTransaction } from '@/model/wallet/AdapterQCMTransaction';
import { OffersPurchaseUtils } from '@/screens/gift_cards/purchase/OffersPurchaseUtils';
import { AppLogoutAction, AppSetUserAccountAction } from '@/store/actions/account';
import { CoreGetLastTransactionsAction, type TransactionsReport } from '@/store/actions/serverState';
import { type WireDeltaProfile, wireDeltaProfile, wireProfile } from '@test/fixtures/profile';
import { connectStore, feed, market, openStore, receive } from '@test/fixtures/store';
import { wireTransaction, wireUnfinishedOrder } from '@test/fixtures/wallet';

import { NoticeQueue } from './NoticeQueue';
import { noticesIn } from './notices';

// Wraps the real `noticesIn` in a mock, so its results stay real while the last test can count its
// calls.
jest.mock('./notices', () => {
  const actual = jest.requireActual<typeof import('./notices')>('./notices');
  return { ...actual, noticesIn: jest.fn(actual.noticesIn) };
});

type Records = Partial<WireDeltaProfile>;

const bonus = (id: number, obtained_v3_xpoints = 500): Records => ({
  d_51207_last_v4_xpoints_bonus: wireTransaction({ id, obtained_v3_xpoints }),
});
const challenges = (id: number): Records => ({
  d_51206_last_v2_completed_daily_challenge: { id, type: 1, total_amount_v3_xpoints: 0 },
});
const credit = (id: number): Records => ({ d_51252_last_transaction__4117_cleared_qc_credit: wireTransaction({ id }) });
const card = (id: number): Records => ({ d_51232_last_v3_purchase_success_transaction: wireTransaction({ id }) });
const failedOrder = (id: number): Records => ({ d_51231_last_v3_purchase_error_order: wireUnfinishedOrder({ id }) });

/**
 * Sends all the records in one message. Two of the same kind would overwrite each other, and the
 * last would win.
 */
const arrive = (...records: Records[]) =>
  receive({ sb_delta_user_profile: wireDeltaProfile(Object.assign({}, ...records)) });
const completeSignIn = AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth;

/**
 * The profile alone does not start the notices; they wait for the completed sign-in.
 */
function signIn(user_id: number) {
  receive({ sb_user_profile: wireProfile({ user_id }) });
  completeSignIn();
}

/**
 * The cast is needed because only the two fields that matter here are filled.
 */
function report(id: number, type: number) {
  const transactions = [AdapterQCMTransaction.decode(wireTransaction({ id, type }), 'transaction')];
  const reply: Partial<TransactionsReport> = { transactions, unfinished_orders: [] };
  CoreGetLastTransactionsAction.dispatchGetLastTransactions(reply as TransactionsReport);
}

let queue: NoticeQueue;

function shown() {
  const notice = queue.shown.get();
  return notice && `${notice.type}:${notice.record.id}`;
}

/** Closes notices until no more come, and lists them. */
function readAll() {
  const read = [];
  for (let notice = shown(); notice; notice = shown()) {
    read.push(notice);
    queue.closeCurrentNotification();
    // As long as the queue's pause, so the next notice is open before the loop looks again.
    jest.advanceTimersByTime(1000);
  }
  return read;
}

/**
 * Imitates a new launch: the store and the queue are new, but the key-value store is kept, and
 * with it the ids already displayed.
 */
function restart() {
  queue.stop();
  openStore();
  completeSignIn();
  queue = new NoticeQueue();
  queue.start();
}

beforeEach(() => {
  jest.useFakeTimers();
  keyValueStore.clearAll();
  OffersPurchaseUtils.handleResetCurrentGiftCardPurchaseState();
  // Never started; `restart` needs a queue to stop.
  queue = new NoticeQueue();
  restart();
});

test('records that came before the start or during the sign-in are shown afterwards, highest type first', () => {
  connectStore();
  queue = new NoticeQueue();
  arrive(challenges(1), bonus(2), failedOrder(3), card(4), credit(7), {
    d_51250_last_transaction__4115_mail_in_entry: wireTransaction({ id: 5 }),
    d_51251_last_transaction__4116_pending_qc_credit: wireTransaction({ id: 6 }),
  });
  // The check at the start finds no signed-in user, so it must not mark these records as
  // displayed.
  queue.start();
  receive({ sb_user_profile: wireProfile({ user_id: 42 }) });
  expect(shown()).toBeNull();

  completeSignIn();
  expect(readAll()).toEqual(['51252:7', '51251:6', '51250:5', '51232:4', '51231:3', '51207:2', '51206:1']);
});

test('an open notice stays as it is; new ones join those waiting, and replace only their own kind', () => {
  arrive(bonus(1), challenges(2));
  const open = queue.shown.get();
  // Same id with other content: a new record, but not a newer one, so it is dropped.
  arrive(bonus(1, 900));
  arrive(credit(3));
  arrive(bonus(4), challenges(5));
  expect(queue.shown.get()).toBe(open);
  expect(readAll()).toEqual(['51207:1', '51252:3', '51207:4', '51206:5']);
});

test('an older record from a late reply repeats nothing', () => {
  // The second 1 is refused because 2 is already marked, even though 2 is still waiting.
  for (const id of [1, 2, 1]) arrive(bonus(id));
  expect(readAll()).toEqual(['51207:1', '51207:2']);
  arrive(bonus(2));
  expect(shown()).toBeNull();
});

test('neither a new record nor a second press changes the pause after a notice', () => {
  arrive(bonus(1), challenges(2));
  queue.closeCurrentNotification();
  jest.advanceTimersByTime(999);
  // Nothing is open now, so this must not start the 1000 ms again.
  queue.closeCurrentNotification();
  arrive(credit(3));
  expect(shown()).toBeNull();

  jest.advanceTimersByTime(1);
  expect(readAll()).toEqual(['51252:3', '51206:2']);
});

test('a restart repeats nothing, and a log-out leaves nothing for the next user, who has ids of their own', () => {
  arrive(bonus(1), challenges(2));
  // Challenge 2 was marked when it was queued, so the restart loses it although it never opened.
  restart();
  arrive(bonus(1), challenges(2), credit(3), card(4));
  expect(shown()).toBe('51252:3');

  AppLogoutAction.dispatchLogout();
  expect(shown()).toBeNull();
  signIn(43);
  // Id 1 is already marked for user 42, but marks are kept per user, so 43 still sees it.
  arrive(bonus(1));
  expect(readAll()).toEqual(['51207:1']);

  AppLogoutAction.dispatchLogout();
  signIn(42);
  arrive(bonus(1), challenges(2), credit(3), card(4));
  expect(readAll()).toEqual([]);
});

test("the outcome of a followed order is never a notice; an earlier order's waits until the shop is left", () => {
  arrive(credit(1), card(2));
  queue.closeCurrentNotification();
  OffersPurchaseUtils.handleGiftCardPurchaseFinished();
  // Card 3 and order 4 are marked but not queued, so card 3 does not replace the waiting card 2
  // either.
  arrive(card(3), failedOrder(4), bonus(5));
  jest.advanceTimersByTime(1000);
  expect(readAll()).toEqual(['51207:5']);

  OffersPurchaseUtils.handleResetCurrentGiftCardPurchaseState();
  // While only card 2 waits, the queue tries again every second; this lets the next try find the
  // shop left.
  jest.advanceTimersByTime(1000);
  expect(readAll()).toEqual(['51232:2']);
  // With nothing waiting, no retry may go on running.
  expect(jest.getTimerCount()).toBe(0);
});

test('a failed payout shows once the report has it, even if a newer transaction comes while it waits', () => {
  arrive({ d_51221_last_v2_transaction_id: 7 });
  // This report has the announced transaction, but its type calls for no notice.
  report(7, 4005);
  arrive({ d_51221_last_v2_transaction_id: 8 });
  expect(shown()).toBeNull();

  arrive(bonus(1));
  report(8, 4142);
  // The latest id moves on to 9, yet the queue holds its own reference to record 8.
  arrive({ d_51221_last_v2_transaction_id: 9 });
  expect(readAll()).toEqual(['51207:1', '51221:8']);
});

test('a live frame runs no selector, and a record that is sent again reads no storage', () => {
  arrive(bonus(1));
  const read = jest.spyOn(keyValueStore, 'getString');
  jest.mocked(noticesIn).mockClear();

  // Market frames leave the queue's sources as they were, so it stops at comparing references.
  feed([market('Am', 1, { coeff: 150 })]);
  feed([market('Am', 2, { coeff: 160 })]);
  expect(noticesIn).not.toHaveBeenCalled();

  arrive(bonus(1));
  expect(read).not.toHaveBeenCalled();
  arrive(bonus(2));
  expect(noticesIn).toHaveBeenCalled();
  expect(read).toHaveBeenCalled();
});
