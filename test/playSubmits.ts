import { PickType, UIConstants } from '@/common/AppEnumerations';
import { MemoryStorage } from '@/common/MemoryStorage';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';

import { connectApp, finish } from './connectApp';
import { fillCart } from './fillCart';
import { changeAccount } from '../local_server/accounts/Account';
import { phones } from '../local_server/accounts/people';
import type { Fault } from '../local_server/Faults';
import type { LocalServer } from '../local_server/LocalServer';
import { Random } from '../local_server/Random';
import { RefusalCode } from '../local_server/Refusal';
import { isOpen } from '../local_server/sport/Market';

/** What is under test: whatever stands between the user's finger and the server layer. */
export interface Ticket {
  /** One press on Submit. Gives the picks that the user is shown as placed, if any. */
  submit(): Promise<readonly { readonly id: number }[] | undefined>;
  /** Gets the price of an SGP+ ticket. */
  quote(): Promise<void>;
}

const PRESSES_PER_TICKET = 5;
const LONGER_THAN_ANY_TIMEOUT = 34_000;
const ON_SUBMIT = 'unique_shopping_cart_id';

const state = () => AppStore.staticGetState().sportsBook;
const legKeys = () => Object.values(state().shopping_cart.items).map((item) => item.proposal_fkey);
const sleep = (millis: number) => new Promise((resolve) => setTimeout(resolve, millis));

type Mishap = (server: LocalServer, random: Random) => unknown;

const fault =
  (draw: (random: Random) => Fault): Mishap =>
  (server, random) =>
    server.faults.add({ on: ON_SUBMIT, ...draw(random) });

function moveOdds({ day }: LocalServer, random: Random) {
  const leg = day.findProposal(random.pick(legKeys()) ?? '');
  if (leg) day.moveOdds(leg.wire.proposal_fkey, random.pick([-180, -130, -110, 105, 140]));
}

/** Each with its chance at one press; any number of them can meet. */
const MISHAPS: Record<string, readonly [chance: number, strike: Mishap]> = {
  'lost request': [0.1, fault(() => ({ kind: 'lostRequest' }))],
  'lost reply': [0.15, fault(() => ({ kind: 'lostReply' }))],
  'slow request': [0.1, fault((random) => ({ kind: 'delay', millis: random.between(100, 3000) }))],
  'request after the time-out': [0.02, fault(() => ({ kind: 'delay', millis: LONGER_THAN_ANY_TIMEOUT }))],
  'reply after the time-out': [0.02, fault(() => ({ kind: 'delayedReply', millis: LONGER_THAN_ANY_TIMEOUT }))],
  'failing gateway': [0.04, fault(() => ({ kind: 'httpStatus', status: 502 }))],
  'expired token': [0.1, fault(() => ({ kind: 'expiredToken' }))],
  'lost refresh': [0.03, fault(() => ({ kind: 'lostReply', on: 'grant_type=refresh_token' }))],
  'asked to resend': [
    0.05,
    fault((random) => ({
      kind: 'error',
      code: RefusalCode.sendAgain,
      on: 'QCM__Place_Pick',
      times: random.pick([1, 4]),
    })),
  ],
  'asked to wait': [0.15, ({ book }, random) => book.delayNext(random.pick([0, 50, 250, 1200]))],
  'new quote': [0.15, ({ book }) => book.requote()],
  'odds moved unseen': [0.15, moveOdds],
  'odds move meanwhile': [
    0.15,
    (server, random) =>
      sleep(random.between(0, 400)).then(() => {
        moveOdds(server, random);
        return PublicCoreApi.safeBackgroundPrematchFeedUpdate();
      }),
  ],
  // In the background the app's timers stand still while the world goes on.
  'sent to the background': [
    0.03,
    (_, random) =>
      sleep(random.between(0, 400)).then(() => jest.setSystemTime(Date.now() + random.pick([5000, 70_000]))),
  ],
};

/** A user who fills one ticket after the other and presses until it is placed, or gives up. */
class Play {
  readonly tally = { presses: 0, confirmed: 0, learntByRepeat: 0, unanswered: 0, notPlaced: 0 };

  constructor(
    private readonly server: LocalServer,
    private readonly random: Random,
    private readonly ticket: Ticket,
  ) {}

  async playTicket(maxPresses: number) {
    await this.fillTicket();
    const legs = legKeys().join();
    const { pickType } = state().shopping_cart;
    const pickCount = pickType === PickType.CONST_81_STRAIGHT ? legKeys().length : 1;
    const firstPick = this.server.book.picks.length;
    const booked = () => this.server.book.picks.slice(firstPick).map((pick) => pick.id);

    for (let press = 0; press < maxPresses; press++) {
      await this.acceptChanges();
      // With other legs it would be another ticket, and a stake of its own.
      if (legKeys().join() !== legs) return;
      const wasBooked = booked().length > 0;
      const { shown, sawError } = await this.press();

      // By ticket, not by cart id: an id that was renewed too early must not hide a second stake.
      expect([0, pickCount]).toContain(booked().length);
      if (shown.length > 0) {
        expect(shown.map((pick) => pick.id)).toEqual(booked());
        expect(legKeys()).toEqual([]);
        this.tally[wasBooked ? 'learntByRepeat' : 'confirmed']++;
        return;
      }
      expect(legKeys().join()).toBe(legs);
      if (booked().length > 0) {
        // The user has heard that something went wrong, and the next press will find the pick.
        expect(sawError || wasBooked).toBe(true);
        expect(state().shopping_cart.unique_shopping_cart_id).toBe(this.server.book.picks[firstPick]?.cartId);
      }
      this.tally[booked().length > 0 ? 'unanswered' : 'notPlaced']++;
    }
  }

  private async fillTicket() {
    const { server, random } = this;
    changeAccount(server.accounts.ofPhone(phones.verified), { coins: 100_000, playableCash: 100_000 });
    if (random.chance(0.1)) server.configure({ use_place_pick_v1: random.chance(0.5) });
    await PrivateCoreApi.safeBackgroundRefreshUserProfile();
    await PublicCoreApi.nonBlockingNoErrorModalInitPublicData();

    const type = random.pick([
      PickType.CONST_81_STRAIGHT,
      PickType.CONST_82_PARLAY,
      PickType.CONST_84_SAME_GAME_PARLAY_PLUS,
    ]);
    const games = server.day.games.map(({ showcase }) =>
      showcase.proposals.filter((leg) => isOpen(leg) && Math.abs(leg.wire.coeff) < 400 && leg.wire.coeff !== -100),
    );
    const offers = games.filter((legs) => legs.length > 2);
    const game = random.pick(offers);
    const first = random.pick(game);
    const second = random.pick(
      type === PickType.CONST_84_SAME_GAME_PARLAY_PLUS
        ? game.filter((leg) => leg.wire.grouping_tag !== first.wire.grouping_tag)
        : random.pick(offers.filter((other) => other !== game)),
    );
    const isSingle = type === PickType.CONST_81_STRAIGHT && random.chance(0.5);
    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(
      random.pick([UIConstants.CONST__331__CASH, UIConstants.CONST__333__QUARN_COINS]),
    );
    fillCart(isSingle ? [first] : [first, second], type, 200);
  }

  private async acceptChanges() {
    const quote = () => state().shopping_cart_ui.sgpStatusData;
    if (!PlacePickUtils.isCurrentPickValid() || quote().coeffOnSubmitDidChange) {
      CoreUpdateCartItemAction.dispatchRecalculateCartOnAcceptChanges();
    }
    const isQuoted = state().shopping_cart.pickType === PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
    if (isQuoted && (quote().shouldRequestNewCoeff || quote().totalCoeff === 0)) await finish(this.ticket.quote());
  }

  private async press() {
    const { server, random, ticket } = this;
    const mishaps = Object.entries(MISHAPS).filter(([, [chance]]) => random.chance(chance));
    const meanwhile = mishaps.map(([, [, strike]]) => strike(server, random));
    const presses = random.chance(0.2) ? [ticket.submit(), ticket.submit()] : [ticket.submit()];
    this.tally.presses++;

    const [confirmations] = await finish(Promise.all([Promise.all(presses), ...meanwhile]));
    if (mishaps.some(([name]) => name.endsWith('time-out'))) await finish(sleep(LONGER_THAN_ANY_TIMEOUT));
    server.faults.clear();

    const sawError = AppStore.staticGetState().coreAppUI.isModalDialogVisible;
    if (sawError) AppUIHideModalDialogAction.dispatchHideModalDialog();
    expect({
      isHeld: MemoryStorage.is_blocking_operation_in_progress,
      isProcessing: state().shopping_cart_ui.isTicketProcessing,
      isOverlayUp: AppStore.staticGetState().coreAppUI.isModalProgressIndicatorVisible,
    }).toEqual({ isHeld: false, isProcessing: false, isOverlayUp: false });
    return { shown: confirmations.flatMap((picks) => picks ?? []), sawError };
  }
}

/**
 * Plays submits through a ticket, on both roads and with random mishaps, and after each compares what the local server
 * has booked with what the user was told. `SEED=7 npx jest …` plays another day.
 */
export async function playSubmits(count: number, openTicket: () => Ticket, seed = Number(process.env.SEED ?? 1)) {
  const { server, calls } = await connectApp({ seed });
  const play = new Play(server, new Random(seed), openTicket());
  const { tally } = play;
  try {
    while (tally.presses < count) {
      await play.playTicket(Math.min(PRESSES_PER_TICKET, count - tally.presses));
      calls.length = 0;
    }
  } catch (error) {
    throw new Error(`Seed ${seed}, submit ${tally.presses}`, { cause: error });
  }
  return tally;
}
