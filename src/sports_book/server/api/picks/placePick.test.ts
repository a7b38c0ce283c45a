import { maxBy, minBy } from 'es-toolkit/array';

import { SessionNumber } from '@/common/async/SessionNumber';
import { PickType } from '@/common/codes/AppEnumerations';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppLogoutAction } from '@/store/actions/account';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { connectApp, finish } from '@test/connectApp';
import { fillCart, stakeCart } from '@test/fillCart';
import { select, sportsBook as state } from '@test/fixtures/store';

import { placePick as submit } from './placePick';
import { damages, type Fault } from '../../../../../local_server/Faults';

const ABANDONED = { kind: 'abandoned' };
const ui = () => AppStore.staticGetState().coreAppUI;
const nextCartId = () => select(SportsBookSelectors.getNextSubmit).cartId;

describe.each([
  ['message', false],
  ['operation', true],
])('a pick by %s', (_, use_place_pick_v1) => {
  const pass = (millis: number) => jest.advanceTimersByTimeAsync(millis);
  const busy = () => [
    MemoryStorage.is_blocking_operation_in_progress,
    state().shopping_cart_ui.isTicketProcessing,
    ui().isModalProgressIndicatorVisible,
  ];

  async function withTicket(isLive = false) {
    const { server, calls } = await connectApp();
    server.configure({ use_place_pick_v1 });
    await PrivateCoreApi.safeBackgroundRefreshUserProfile();
    const game = (isLive ? minBy : maxBy)(server.day.games, ({ listing }) => listing.startsAt)!;
    const leg = game.showcase.proposals[0]!;
    fillCart([leg], PickType.CONST_81_STRAIGHT, 500);
    const setOdds = (coeff: number) => server.day.moveOdds(leg.wire.proposal_fkey, coeff);
    setOdds(leg.wire.coeff); // pin the odds, which would otherwise drift
    const submits = () => calls.filter((call) => call.body.includes('unique_shopping_cart_id')).length;
    return { server, game, setOdds, submits, heldOdds: () => state().proposals.get(leg.wire.proposal_fkey)?.coeff };
  }

  test('waits out a delay in whole steps; a refused poll neither ends the processing nor unblocks a second press', async () => {
    const { server, submits } = await withTicket();
    const { amount_v2_tokens } = state().profile;
    server.book.delayNext(250);
    const outcome = submit();
    await pass(199);
    server.faults.add({ kind: 'error', code: 30404 });
    await PublicCoreApi.safeBackgroundInplayFeedUpdate();
    expect(await submit()).toEqual(ABANDONED);
    expect([submits(), ...busy()]).toEqual([1, true, true, true]);

    await pass(1);
    expect(await outcome).toMatchObject({ kind: 'placed', picks: [{ risk_amount: 500 }] });
    expect([submits(), ...busy()]).toEqual([2, false, false, false]);
    expect(state().profile.amount_v2_tokens).toBe(amount_v2_tokens - 500);
  });

  test('is sent while a poll is in flight', async () => {
    const { server } = await withTicket();
    server.faults.add({ kind: 'delay', millis: 2000, on: 'Feed_Sync' });
    const poll = PublicCoreApi.safeBackgroundInplayFeedUpdate();
    expect((await submit()).kind).toBe('placed');
    await finish(poll);
  });

  test.each([
    ['of an upcoming game', false, () => undefined],
    ['after a return to the foreground', true, () => (MemoryStorage.oldOdds = {})],
    ['while those of an opened event have yet to arrive', true, () => PublicCoreApi.safeBackgroundLoadEventMarkets()],
  ])('loads the odds first %s, and is not sent if the line has moved', async (__, isLive, makeOld) => {
    const { server, game, submits } = await withTicket(isLive);
    server.day.moveLine(game.showcase.proposals[0]!.wire.proposal_fkey, '-13.5');
    server.faults.add({ kind: 'delay', millis: 5000, on: '"code":3061' });
    void makeOld();
    expect(await finish(submit())).toEqual(ABANDONED);
    expect([submits(), ...busy()]).toEqual([0, false, false, false]);
  });

  test.each([
    ['of an upcoming game has moved', false, () => undefined],
    ['has moved while the app was in the background', true, () => (MemoryStorage.oldOdds = {})],
  ])('is not sent again if the line %s', async (__, isLive, makeOld) => {
    const { server, game, submits } = await withTicket(isLive);
    server.book.delayNext(1500);
    const outcome = submit();
    await pass(300);
    server.day.moveLine(game.showcase.proposals[0]!.wire.proposal_fkey, '-13.5');
    makeOld();
    expect(await finish(outcome)).toEqual(ABANDONED);
    expect([submits(), ...busy()]).toEqual([1, false, false, false]);
  });

  test('that has waited and was not answered loads the odds before it is repeated', async () => {
    const { server, game, submits } = await withTicket(true);
    const outcome = submit();
    await pass(300);
    server.faults.add({ kind: 'lostRequest', on: 'unique_shopping_cart_id' });
    expect(await finish(outcome)).toEqual({ kind: 'unanswered' });
    AppUIHideModalDialogAction.dispatchHideModalDialog();
    server.day.moveLine(game.showcase.proposals[0]!.wire.proposal_fkey, '-13.5');
    expect(await finish(submit())).toEqual(ABANDONED);
    expect(submits()).toBe(2);
  });

  test('is placed as it was submitted, whatever a busy phone hands over together with the press on SUBMIT', async () => {
    const { server } = await withTicket();
    const { shopping_cart } = state();
    const outcome = submit();
    stakeCart(5000);
    CoreUpdateCartItemAction.dispatchResetCart();
    await outcome;
    expect(server.book.picks).toMatchObject([{ stake: 500 }]);
    expect(state().shopping_cart).toBe(shopping_cart);
  });

  test('stores the new odds when it is rejected for changed odds', async () => {
    const { setOdds, heldOdds } = await withTicket();
    setOdds(-900);
    expect(await submit()).toEqual({ kind: 'failed' });
    expect(heldOdds()).toBe(-900);
    expect(ui().modalDialogMessage).toContain('The odds have changed.');
    expect(state().shopping_cart_ui.unansweredSubmits).toEqual([]);
  });

  test('is not sent again once its game is removed from the feed', async () => {
    const { server, game, submits } = await withTicket();
    server.book.delayNext(1500);
    const outcome = submit();
    await pass(300);
    server.day.cancel(game);
    await PublicCoreApi.safeBackgroundPrematchFeedUpdate();
    expect(await finish(outcome)).toEqual(ABANDONED);
    expect([submits(), ...busy()]).toEqual([1, false, false, false]);
    expect(ui().isModalDialogVisible).toBe(false);
  });

  test('is abandoned after a minute of delays', async () => {
    const { server, submits } = await withTicket();
    for (let delays = 0; delays < 20; delays++) server.book.delayNext(7000);
    expect(await finish(submit())).toEqual(ABANDONED);
    expect([submits(), ...busy()]).toEqual([9, false, false, false]);
    expect(ui().modalDialogTitle).toBe('Pick Not Accepted');
  });

  test('is not sent again after a log-out', async () => {
    const { server, submits } = await withTicket();
    server.book.delayNext(1500);
    const outcome = submit();
    await pass(300);
    SessionNumber.increment();
    AppLogoutAction.dispatchLogout();
    const emptied = AppStore.staticGetState();
    expect(await finish(outcome)).toEqual(ABANDONED);
    expect([submits(), ...busy()]).toEqual([1, false, false, false]);
    expect(AppStore.staticGetState()).toBe(emptied);
  });

  test('keeps its cart id while a submit that timed out may still arrive', async () => {
    const { server } = await withTicket();
    const cartId = nextCartId();
    server.faults.add({ kind: 'delay', millis: 200_000, on: cartId });
    await finish(submit());
    AppUIHideModalDialogAction.dispatchHideModalDialog();
    server.book.delayNext(90_000);
    await finish(submit());
    CoreUpdateCartItemAction.dispatchRecalculateCartOnAcceptChanges();
    expect(nextCartId()).toBe(cartId);
  });

  test.each<[string, Fault]>([
    ['is lost', { kind: 'lostReply' }],
    ['is a gateway error', { kind: 'damagedReply', damage: damages.gatewayTimeout }],
    ['is garbled', { kind: 'damagedReply', damage: damages.truncated }],
    ['has no status', { kind: 'damagedReply', damage: damages.withoutResult }],
    ['has no picks', { kind: 'damagedReply', damage: damages.withoutPicks }],
  ])('whose reply %s is reported as unanswered, and is booked once when it is repeated', async (__, fault) => {
    const { server, submits } = await withTicket();
    const { amount_v2_tokens } = state().profile;
    server.faults.add({ ...fault, on: 'unique_shopping_cart_id' });
    expect(await finish(submit())).toEqual({ kind: 'unanswered' });
    expect([ui().modalDialogTitle, ui().modalDialogMessage, submits(), state().profile.amount_v2_tokens]).toEqual([
      'No Answer',
      'Your pick may have been placed. Please check My Picks before you change or repeat it.',
      1,
      amount_v2_tokens - 500,
    ]);
    expect(await submit()).toEqual(ABANDONED);

    AppUIHideModalDialogAction.dispatchHideModalDialog();
    CoreUpdateCartItemAction.dispatchRecalculateCartOnAcceptChanges();
    [5000, 500].forEach(stakeCart);
    expect([(await submit()).kind, server.book.picks.length]).toEqual(['placed', 1]);
  });
});
