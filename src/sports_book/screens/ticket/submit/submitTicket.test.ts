/*
 * Runs submitTicket against a local server that can delay, lose or refuse requests, and compares
 * what the user is told with what the server has booked. openTicket connects the app, fills the
 * cart with two legs and returns the server, a simulated user and a counter of ticket requests.
 * Tests then inject faults before submitting, because a fault has to be waiting when the request
 * arrives. Time is faked, so long delays pass only when a test or a helper advances them.
 */
import { sortBy } from 'es-toolkit/array';

import { SessionNumber } from '@/common/async/SessionNumber';
import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { QuoteState } from '@/screens/ticket/quote/QuoteStatus';
import { AppsflyerWrapper } from '@/server/analytics/AppsflyerWrapper';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppLogoutAction } from '@/store/actions/account';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { connectApp, finish } from '@test/connectApp';
import { fillCart, stakeCart } from '@test/fillCart';
import { sportsBook } from '@test/fixtures/store';
import { TicketUser } from '@test/TicketUser';

import { submitTicket } from './submitTicket';
import { RefusalCode } from '../../../../../local_server/Refusal';

const { CONST_81_STRAIGHT: STRAIGHT, CONST_84_SAME_GAME_PARLAY_PLUS: SGP } = PickType;
const { CONST__331__CASH: CASH, CONST__333__QUARN_COINS: COINS } = UIConstants;
/**
 * Text found in the body of requests that carry a cart. It aims the faults at those requests and
 * also picks them out for counting, so other traffic does not disturb either.
 */
const on = 'unique_shopping_cart_id';

const quote = () => sportsBook().shopping_cart_ui.sgpStatusData.totalCoeff;

/** Presses submit once, then "OK" on the dialog if there is one. */
async function submit() {
  // The dialog is dismissed after the outcome is known, so that consecutive calls behave like a
  // user who closes one message and presses again.
  const placed = await finish(submitTicket());
  AppUIHideModalDialogAction.dispatchHideModalDialog();
  return placed;
}

afterEach(() => jest.restoreAllMocks());

// The whole suite runs once with use_place_pick_v1 off and once with it on, so both ways of
// placing a pick must keep the same promises.
describe.each([
  ['message', false],
  ['operation', true],
])('by %s', (_, use_place_pick_v1) => {
  /** Two legs of the game that starts last. */
  async function openTicket(pickType: PickType, config = {}) {
    const { server, calls } = await connectApp();
    // The server has to be configured before the profile is refreshed, since the refresh brings
    // the flag into the store. The assertion at the end of this function proves that it arrived.
    server.configure({ use_place_pick_v1 }, config);
    await PrivateCoreApi.safeBackgroundRefreshUserProfile();
    const latestGames = sortBy(server.day.games, [({ listing }) => -listing.startsAt]);
    const { proposals } = latestGames[0]!.showcase;
    const first = proposals[0]!;
    // The second leg must have another grouping_tag than the first, so that the two can stand
    // together on an SGP+ ticket.
    const legs = [first, proposals.find(({ wire }) => wire.grouping_tag !== first.wire.grouping_tag)!];
    for (const { wire } of legs) server.day.moveOdds(wire.proposal_fkey, wire.coeff); // or they would drift
    fillCart(legs, pickType, 500);
    expect(sportsBook().pdata.use_place_pick_v1).toBe(use_place_pick_v1);
    return {
      server,
      latestGames,
      user: new TicketUser(),
      requests: () => calls.filter(({ body }) => body.includes(on)).length,
    };
  }

  test('a success returns the picks and their cart, empties the ticket and is counted once', async () => {
    const { server, requests } = await openTicket(STRAIGHT);
    const trackers = [jest.spyOn(MixPanelGeneral, 'trackPlacePick'), jest.spyOn(AppsflyerWrapper, 'trackPlacePick')];
    // Read before submitting, because a success replaces the cart in the store with an empty one.
    const cart = sportsBook().shopping_cart;

    // The second call starts while the first is still in flight. It resolves to null and sends
    // nothing, which leaves one request for the two picks of 500.
    const [placed, second] = await Promise.all([submitTicket(), submitTicket()]);
    expect(placed).toMatchObject({ cart, picks: server.book.picks.map(({ id }) => ({ id, risk_amount: 500 })) });
    expect([placed?.picks.length, second, requests(), sportsBook().shopping_cart.items]).toEqual([2, null, 1, {}]);
    expect(trackers.map(({ mock }) => mock.calls)).toEqual([
      [[COINS, STRAIGHT]],
      [[COINS, STRAIGHT, sportsBook().profile.s_1_total_picks]],
    ]);
  });

  test('a success that comes after a log-out is not shown', async () => {
    const { server } = await openTicket(STRAIGHT);
    server.faults.add({ kind: 'delayedReply', millis: 1000, on });
    const placed = submitTicket();
    // The log-out falls at 500 ms, halfway through the delay of the reply. The server has booked
    // both picks by the end, but the result belongs to a session that is over, so the caller gets
    // null.
    await jest.advanceTimersByTimeAsync(500);
    SessionNumber.increment();
    AppLogoutAction.dispatchLogout();
    expect([await finish(placed), server.book.picks.length]).toEqual([null, 2]);
  });

  test('after a lost reply, the ticket in the other currency is a new pick', async () => {
    const { server } = await openTicket(STRAIGHT);
    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(CASH);
    stakeCart(300);
    server.faults.add({ kind: 'lostReply', on });
    await submit();
    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(COINS);
    // The lost reply leaves an unanswered cash submit behind. If the coin ticket were taken for a
    // repeat of it, the picks returned here would be in cash.
    expect((await submit())?.picks.map((pick) => pick.currency)).toEqual([COINS, COINS]);
  });

  test('a request that arrives late is not booked in addition to its retries, even if one was refused', async () => {
    const { server } = await openTicket(STRAIGHT);
    // The first request is held back for 90 seconds, and a submit is then refused for changed
    // odds. After the changes are accepted, the third submit books two picks. The held request
    // arrives last and must not raise the count to four.
    server.faults.add({ kind: 'delay', millis: 90_000, on });
    server.faults.add({ kind: 'error', code: RefusalCode.oddsChanged, on });
    expect([await submit(), await submit()]).toEqual([null, null]);
    CoreUpdateCartItemAction.dispatchRecalculateCartOnAcceptChanges();
    expect((await submit())?.picks).toHaveLength(2);
    await jest.advanceTimersByTimeAsync(90_000);
    expect(server.book.picks).toHaveLength(2);
  });

  test('after a lost reply, a straight pick is not staked again when the other leg becomes unavailable', async () => {
    const { server, user, latestGames } = await openTicket(STRAIGHT);
    // The legs come from two different games, so that suspending the market of one leaves the
    // other available.
    const legs = latestGames.slice(0, 2).map(({ showcase }) => showcase.proposals[0]!);
    fillCart(legs, STRAIGHT, 500);
    for (const { wire } of legs) server.day.moveOdds(wire.proposal_fkey, wire.coeff);
    server.faults.add({ kind: 'lostReply', on });
    await submit();
    server.day.setMarketState(legs[0]!.market, 'suspended');
    await PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
    await user.getReady();
    expect(Object.keys(sportsBook().shopping_cart.items)).toHaveLength(1);
    // The cart is down to one leg, yet the submit returns both picks of the unanswered one. The
    // book still holds two, so the remaining leg was not staked a second time.
    expect([(await submit())?.picks.length, server.book.picks.length]).toEqual([2, 2]);
  });

  test('an SGP+ ticket is submitted at the odds that the user last saw', async () => {
    const { server, user } = await openTicket(SGP);
    await user.look();
    const first = quote();
    // The server's price moves after the user has looked. The submit must come back null with the
    // new quote stored, and the pick is booked at that quote once the user has accepted it.
    server.book.requote();
    expect(await submit()).toBeNull();
    expect((await user.look()).label).toBe('ACCEPT CHANGES');
    const second = quote();
    await user.getReady();
    expect((await submit())?.picks).toMatchObject([{ type: SGP, coeff: second }]);
    expect(second).not.toBe(first);
  });

  // A refusal sets the quote to 0, which leads to "RETRY". A lost reply keeps it, so "SUBMIT" can
  // resend the same ticket. Either way exactly one pick exists at the end.
  test.each([
    ['refused', { kind: 'error', code: RefusalCode.outsideLimits }, 'RETRY'],
    ['unanswered', { kind: 'lostReply' }, 'SUBMIT'],
  ] as const)('an SGP+ submit that is %s leaves a way on', async (_, fault, label) => {
    const { server, user } = await openTicket(SGP);
    await user.look();
    server.faults.add({ ...fault, on });
    await submit();
    expect([(await user.look()).label, quote() === 0]).toEqual([label, label === 'RETRY']);
    await user.getReady();
    expect([(await submit())?.picks.length, server.book.picks.length]).toEqual([1, 1]);
  });

  // The two configured lists decide the outcome: 30_301 is in neither and can be retried, 30_302
  // is fatal, and 30_303 is fatal with its message blanked.
  test.each([
    ['in neither list', 30_301, QuoteState.TRANSIENT_ERROR, 'retryQuote', expect.stringContaining('No price')],
    ['that is fatal', 30_302, QuoteState.FATAL_ERROR, null, expect.stringContaining('No price')],
    ['that is fatal and hidden', 30_303, QuoteState.FATAL_ERROR, null, ''],
  ])('a quote fails with a code %s', async (_, code, state, press, message) => {
    const { server, user, requests } = await openTicket(SGP, {
      error_codes_for_fatal_sqp_quote_error: [30_302, 30_303],
      error_codes_for_hide_in_ticket_sqp_error: [30_303],
    });
    server.faults.add({ kind: 'error', code, message: 'No price', on });
    await user.look();
    // The user looks twice but one request is counted, so a failed quote is not requested again by
    // merely showing the ticket.
    expect([(await user.look()).press, quote(), requests()]).toEqual([press, 0, 1]);
    expect(user.quoter.getStatus()).toMatchObject({ state, message });
  });

  test('after a reply without a price only the user asks again', async () => {
    const { server, user, requests } = await openTicket(SGP);
    // The original method is kept before the spy replaces it, so that the fake can still call it
    // and change just the status of one reply.
    const place = server.book.place.bind(server.book);
    jest.spyOn(server.book, 'place').mockImplementationOnce((...cart) => ({ ...place(...cart), status: 8300 }));
    await user.look();
    // A new stake alone must not trigger another request after the failure. The count rises to 2
    // when getReady acts on "RETRY".
    stakeCart(600);
    expect([(await user.look()).label, requests()]).toEqual(['RETRY', 1]);
    expect([(await user.getReady()).press, requests()]).toEqual(['submit', 2]);
  });

  test('a price for legs that have changed meanwhile is dropped', async () => {
    const { user } = await openTicket(SGP);
    const [leg] = Object.values(sportsBook().shopping_cart.items);
    const request = user.quoter.request();
    // Two toggles bring the leg back, so the cart ends with the same legs as when the request went
    // out. The price is dropped all the same, and a new one is marked as due.
    for (let presses = 0; presses < 2; presses++) CoreUpdateCartItemAction.dispatchToggleCartItem(leg!);
    await finish(request);
    expect(sportsBook().shopping_cart_ui.sgpStatusData).toMatchObject({ totalCoeff: 0, shouldRequestNewCoeff: true });
    expect((await user.look()).press).toBe('submit');
  });
});
