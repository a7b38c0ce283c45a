import { ServerClock } from '@/common/time/ServerClock';
import { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import { AdapterQCMTransaction } from '@/model/wallet/AdapterQCMTransaction';
import { AppLogoutAction, AppSetUserAccountAction } from '@/store/actions/account';
import { CoreUpdateTicketParlayRiskAmountAction } from '@/store/actions/cart';
import { CoreGetLastTransactionsAction, CoreStateAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';
import { wireConfig, wirePermissions } from '@test/fixtures/config';
import { wireEvent } from '@test/fixtures/feed';
import { wireDeltaProfile, wireProfile } from '@test/fixtures/profile';
import { wireSportsBookReply } from '@test/fixtures/replies';
import { SAMPLE_MILLIS } from '@test/fixtures/sample';
import { connectStore, feed, market, openStore, press, receive, sportsBook } from '@test/fixtures/store';
import { wirePointsReport, wireTransaction } from '@test/fixtures/wallet';

const visible = () => sportsBook().events.map((event) => event.conflict_fkey);
const deltaAllowing = (...conflict_pcats: number[]) =>
  wireDeltaProfile({ user_pdata: wirePermissions({ conflict_pcats }) });

beforeEach(() => openStore());

test("the user's permissions win over the default, and decide which events are visible", () => {
  receive({
    active_inplay_conflicts: [wireEvent({ conflict_fkey: 'L' }), wireEvent({ conflict_fkey: 'M', pcats: [9] })],
  });
  expect(visible()).toEqual(['A', 'B', 'C', 'L']);

  receive({ sb_delta_user_profile: deltaAllowing(9) });
  const { pdata } = sportsBook();
  expect(visible()).toEqual(['M']);

  receive({ sb_config: wireConfig({ obj_version: 2 }), sb_delta_user_profile: deltaAllowing(9) });
  expect(sportsBook().pdata).toBe(pdata);

  receive({ active_inplay_conflicts: [] });
  expect(visible()).toEqual([]);
});

test('a list that is sent again changes only the events that differ', () => {
  const before = sportsBook();
  const list = (B: Parameters<typeof wireEvent>[0]) =>
    ['A', 'B', 'C'].map((conflict_fkey) => wireEvent({ conflict_fkey, ...(conflict_fkey === 'B' && B) }));
  receive({ active_prematch_conflicts: list({}) });
  expect(sportsBook()).toBe(before);

  for (const change of [{ live_home_score: 3 }, { filter_ids: [13] }, { filter_ids: [12, 13] }, { pcats: [5, 6] }]) {
    receive({ active_prematch_conflicts: list({}) });
    const stored = sportsBook().events;
    receive({ active_prematch_conflicts: list(change) });
    expect(sportsBook().events.map((event, index) => event === stored[index])).toEqual([true, false, true]);
  }
});

test.each([
  ['a later version', { obj_version: 6 }, true],
  ['the same version', { obj_version: 5 }, false],
  ['an earlier version', { obj_version: 4 }, false],
  ['an earlier version of another user', { obj_version: 1, user_id: 43 }, true],
])('a profile of %s', (_, changes, isTaken) => {
  receive({ sb_user_profile: wireProfile({ obj_version: 5 }) });
  receive({ sb_user_profile: wireProfile({ ...changes, username: 'new_name' }) });
  expect(sportsBook().profile.username === 'new_name').toBe(isTaken);
});

describe.each<[string, (profile: ReturnType<typeof wireProfile> | undefined, category: number) => void]>([
  [
    'a message',
    (profile, category) => receive({ sb_user_profile: profile, sb_delta_user_profile: deltaAllowing(category) }),
  ],
  [
    'an operation',
    (profile, category) => {
      const reply = wireSportsBookReply({ profile, x_delta_profile: deltaAllowing(category) });
      CoreStateAction.dispatchUpdateCoreState(SportsBookResponse.decode(reply, 'reply'));
    },
  ],
])('the permissions in the reply to %s', (_, reply) => {
  test.each([
    ['an earlier profile are dropped', { obj_version: 4 }, 5],
    ['the same profile apply', { obj_version: 5 }, 9],
    ['an earlier profile of another user apply', { obj_version: 1, user_id: 43 }, 9],
    ['no profile apply', undefined, 9],
  ])('with %s', (_, changes, expected) => {
    reply(wireProfile({ obj_version: 5 }), 5);
    reply(changes && wireProfile(changes), 9);
    expect([...sportsBook().pdata.conflict_pcats]).toEqual([expected]);
  });
});

test('a delta that omits a kind of notification keeps its last value', () => {
  receive({
    sb_delta_user_profile: wireDeltaProfile({
      d_51221_last_v2_transaction_id: 7,
      d_51250_last_transaction__4115_mail_in_entry: wireTransaction(),
    }),
  });
  receive({ sb_delta_user_profile: wireDeltaProfile({ d_51241_last_v3_order_updates_tracker: 3 }) });
  expect(sportsBook().x_delta_profile).toMatchObject({
    d_51221_last_v2_transaction_id: 7,
    d_51241_last_v3_order_updates_tracker: 3,
    d_51250_last_transaction_4115_mail_in_entry: { id: 700 },
  });
});

test("a configuration does not change the user's parlay stake", () => {
  CoreUpdateTicketParlayRiskAmountAction.dispatchUpdateTicketParlayRiskAmount(300);
  receive({ sb_config: wireConfig({ obj_version: 2 }) });
  expect(sportsBook().shopping_cart.totalPlacedGoldCoinsAmount).toBe(300);
});

test("an operation's reply sets the clock and fills the store", () => {
  connectStore();
  const reply = wireSportsBookReply({
    config: wireConfig(),
    profile: wireProfile(),
    x_delta_profile: deltaAllowing(9),
    prematch_conflicts: [wireEvent({ conflict_fkey: 'A' }), wireEvent({ conflict_fkey: 'M', pcats: [9] })],
    points_transaction_report: wirePointsReport(),
    players: { p1: { image: 'face.png' } },
  });
  CoreStateAction.dispatchUpdateCoreState(SportsBookResponse.decode(reply, 'reply'));
  expect(ServerClock.get_latest_known_server_utc_stamp_millis()).toBe(SAMPLE_MILLIS);
  expect(visible()).toEqual(['M']);

  receive({ players: { p2: { image: '' } } });
  expect(sportsBook()).toMatchObject({
    profile: { user_id: 42 },
    points_transaction_report: { period_request_id: wirePointsReport().period_request_id },
    players: { p1: { image: 'face.png' }, p2: { image: '' } },
  });
});

test('transactions are merged by id, so that a reply with only the newer ones loses none', () => {
  for (const ids of [[2, 1], [], [3, 2]]) {
    CoreGetLastTransactionsAction.dispatchGetLastTransactions({
      __object_class_name: 'QCM__Get_Transactions_Report__Response',
      transactions: ids.map((id) => AdapterQCMTransaction.decode(wireTransaction({ id }), 'transaction')),
      unfinished_orders: [],
      sb_last_transaction_id: 3,
    });
  }
  expect(sportsBook().lastTransactionsReport.transactions.map(({ id }) => id)).toEqual([3, 2, 1]);
});

test('a log-out clears all user data', () => {
  AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
  receive({ sb_delta_user_profile: deltaAllowing(5) });
  feed([market('Am', 1, {})]);
  press('Am1');
  AppLogoutAction.dispatchLogout();

  const loggedOut = AppStore.staticGetState();
  connectStore();
  expect(loggedOut).toEqual(AppStore.staticGetState());
  // The initial state is shared between sessions, so it must not have been mutated either.
  expect([sportsBook().proposals.values(), sportsBook().shopping_cart.items]).toEqual([[], {}]);
});
