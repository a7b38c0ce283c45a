import { maxBy } from 'es-toolkit/array';

import { SessionNumber } from '@/common/async/SessionNumber';
import { PickType } from '@/common/codes/AppEnumerations';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import type { DataReq__SB_PlacePickRequest as Body } from '@/model/protocol/requestData';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { AppLogoutAction } from '@/store/actions/account';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { CoreSetTicketProcessingStateAction, CoreUpdateCartItemAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';
import { connectApp, finish } from '@test/connectApp';
import { fillCart } from '@test/fillCart';

const state = () => AppStore.staticGetState().sportsBook;

/** Places a pick over each protocol, and returns the server's outcome if there is one. */
const placePickBy = {
  async message({ picks, unique_shopping_cart_id, verify_mode }: Body) {
    const response = (await PrivateCoreApi.safeBlockingPlacePick(picks, unique_shopping_cart_id, verify_mode))
      ?.response;
    return response && { ...response.place_picks_operation_status, picks: response.picks };
  },
  async operation(body: Body) {
    if (MemoryStorage.is_blocking_operation_in_progress) return null;
    CoreSetTicketProcessingStateAction.dispatchSetTicketProcessingState(true);
    return (await SportsBookBIF.blocking_place_pick(body, 'place_pick')).resultObject;
  },
};

function bodyOfCart() {
  const { shopping_cart: cart, shopping_cart_ui: ui } = state();
  return PlacePickUtils.prepareRequest(cart, cart.pickType, ui.ui_currency_mode, ui.sgpStatusData.totalCoeff);
}

describe.each(['message', 'operation'] as const)('a pick by %s', (protocol) => {
  const submit = () => placePickBy[protocol](bodyOfCart());
  const pass = (millis: number) => jest.advanceTimersByTimeAsync(millis);
  const busy = () => [
    MemoryStorage.is_blocking_operation_in_progress,
    state().shopping_cart_ui.isTicketProcessing,
    AppStore.staticGetState().coreAppUI.isModalProgressIndicatorVisible,
  ];

  async function withTicket() {
    const { server, calls } = await connectApp();
    const game = maxBy(server.day.games, ({ listing }) => listing.startsAt)!;
    const leg = game.showcase.proposals[0]!;
    fillCart([leg], PickType.CONST_81_STRAIGHT, 500);
    const setOdds = (coeff: number) => server.day.moveOdds(leg.wire.proposal_fkey, coeff);
    setOdds(leg.wire.coeff); // pin the odds, which would otherwise drift
    const submits = () => calls.filter((call) => call.body.includes('unique_shopping_cart_id')).length;
    return { server, game, setOdds, submits, heldOdds: () => state().proposals.get(leg.wire.proposal_fkey)?.coeff };
  }

  test('waits out a delay in whole steps; a poll does not unblock a second press', async () => {
    const { server, submits } = await withTicket();
    const { amount_v2_tokens } = state().profile;
    server.book.delayNext(250);
    const outcome = submit();
    await pass(199);
    await PublicCoreApi.safeBackgroundInplayFeedUpdate();
    expect(await submit()).toBeFalsy();
    expect([submits(), ...busy()]).toEqual([1, true, true, true]);

    await pass(1);
    expect(await outcome).toMatchObject({ status: 8300, picks: [{ risk_amount: 500 }] });
    expect([submits(), ...busy()]).toEqual([2, false, false, false]);
    expect(state().profile.amount_v2_tokens).toBe(amount_v2_tokens - 500);
  });

  test('is sent while a poll is in flight', async () => {
    const { server } = await withTicket();
    server.faults.add({ kind: 'delay', millis: 2000, on: 'Feed_Sync' });
    const poll = PublicCoreApi.safeBackgroundInplayFeedUpdate();
    expect((await submit())?.status).toBe(8300);
    await finish(poll);
  });

  test('stores the new odds when it is rejected for changed odds', async () => {
    const { setOdds, heldOdds } = await withTicket();
    setOdds(-900);
    expect(await submit()).toBeFalsy();
    expect(heldOdds()).toBe(-900);
    expect(AppStore.staticGetState().coreAppUI.modalDialogMessage).toContain('The odds have changed.');
    expect(state().shopping_cart_ui.unansweredSubmits).toEqual([]);
  });

  test('is not sent again once its game is removed the feed', async () => {
    const { server, game, submits } = await withTicket();
    server.book.delayNext(1500);
    const outcome = submit();
    await pass(300);
    server.day.cancel(game);
    await PublicCoreApi.safeBackgroundPrematchFeedUpdate();
    expect(await finish(outcome)).toBeFalsy();
    expect([submits(), ...busy()]).toEqual([1, false, false, false]);
    expect(AppStore.staticGetState().coreAppUI.isModalDialogVisible).toBe(false);
  });

  test('is abandoned after a minute of delays', async () => {
    const { server, submits } = await withTicket();
    for (let delays = 0; delays < 20; delays++) server.book.delayNext(7000);
    expect(await finish(submit())).toBeFalsy();
    expect([submits(), ...busy()]).toEqual([9, false, false, false]);
  });

  test('is not sent again after a log-out', async () => {
    const { server, submits } = await withTicket();
    server.book.delayNext(1500);
    const outcome = submit();
    await pass(300);
    SessionNumber.increment();
    AppLogoutAction.dispatchLogout();
    const emptied = AppStore.staticGetState();
    expect(await finish(outcome)).toBeFalsy();
    expect([submits(), ...busy()]).toEqual([1, false, false, false]);
    expect(AppStore.staticGetState()).toBe(emptied);
  });

  test('keeps its cart id while a submit that timed out may still arrive', async () => {
    const { server } = await withTicket();
    const cartId = state().shopping_cart.unique_shopping_cart_id;
    server.faults.add({ kind: 'delay', millis: 200_000, on: cartId });
    await finish(submit());
    AppUIHideModalDialogAction.dispatchHideModalDialog();
    server.book.delayNext(90_000);
    await finish(submit());
    CoreUpdateCartItemAction.dispatchRecalculateCartOnAcceptChanges();
    expect(state().shopping_cart.unique_shopping_cart_id).toBe(cartId);
  });
});
