import { sumBy } from 'es-toolkit/math';

import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { texts_QuarnApp as texts } from '@/common/errors/texts_QuarnApp';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { submitTicket } from '@/screens/ticket/submit/submitTicket';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { connectApp, finish } from './connectApp';
import { fillCart, stakeCart } from './fillCart';
import { TicketUser } from './TicketUser';
import { phones } from '../local_server/accounts/people';
import type { Fault } from '../local_server/Faults';
import type { LocalServer } from '../local_server/LocalServer';
import type { Pick } from '../local_server/picks/Pick';
import { Random } from '../local_server/Random';
import { RefusalCode } from '../local_server/Refusal';
import { isOpen } from '../local_server/sport/Market';

const PRESSES_PER_TICKET = 5;
const LONGER_THAN_ANY_TIMEOUT = 34_000;
const STAKE = 200;
const ON_SUBMIT = 'unique_shopping_cart_id';

const state = () => AppStore.staticGetState().sportsBook;
const legKeys = () => Object.values(state().shopping_cart.items).map((item) => item.proposal_fkey);
const sleep = (millis: number) => new Promise((resolve) => setTimeout(resolve, millis));

const switchCurrency = () =>
  CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(
    UIConstants.getModeOnToggle(state().shopping_cart_ui.ui_currency_mode),
  );

/** Picks with the same name count as the same stake, regardless of their cart ids and odds. */
const nameOf = (type: number, currency: number, legs: readonly string[]) => [type, currency, ...legs].join();
const nameOfBooked = ({ type, currency, legs }: Pick) =>
  nameOf(
    type,
    currency,
    legs.map((leg) => leg.wire.proposal_fkey),
  );

function picksOnTicket() {
  const { pickType } = state().shopping_cart;
  const picks = pickType === PickType.CONST_81_STRAIGHT ? legKeys().map((key) => [key]) : [legKeys()];
  return picks.map((legs) => nameOf(pickType, state().shopping_cart_ui.ui_currency_mode, legs));
}

const payoutOnTicket = () =>
  (state().shopping_cart.pickType === PickType.CONST_81_STRAIGHT
    ? SportsBookSelectors.getStraightCartTotalCartPayout
    : SportsBookSelectors.getParlayCartTotalPayout)(AppStore.staticGetState());

type Mishap = (server: LocalServer, random: Random) => unknown;

const fault =
  (draw: (random: Random) => Fault): Mishap =>
  (server, random) =>
    server.faults.add({ on: ON_SUBMIT, ...draw(random) });

function moveOdds({ day }: LocalServer, random: Random) {
  const leg = day.findProposal(random.pick(legKeys()) ?? '');
  if (leg) day.moveOdds(leg.wire.proposal_fkey, random.pick([-180, -130, -110, 105, 140]));
}

/** Each failure has its own probability per press; several can happen together. */
const MISHAPS: Record<string, readonly [chance: number, strike: Mishap]> = {
  'lost request': [0.1, fault(() => ({ kind: 'lostRequest' }))],
  'lost reply': [0.15, fault(() => ({ kind: 'lostReply' }))],
  'slow request': [0.1, fault((random) => ({ kind: 'delay', millis: random.between(100, 3000) }))],
  'request after the time-out': [0.04, fault(() => ({ kind: 'delay', millis: LONGER_THAN_ANY_TIMEOUT }))],
  'reply after the time-out': [0.02, fault(() => ({ kind: 'delayedReply', millis: LONGER_THAN_ANY_TIMEOUT }))],
  'failing gateway': [0.04, fault(() => ({ kind: 'httpStatus', status: 502 }))],
  refusal: [0.06, fault(() => ({ kind: 'error', code: RefusalCode.outsideLimits }))],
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
  'leg suspended meanwhile': [
    0.04,
    (server, random) =>
      sleep(random.between(0, 400)).then(() => {
        const leg = server.day.findProposal(random.pick(legKeys()) ?? '');
        if (leg) server.day.setMarketState(leg.market, 'suspended');
        return PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
      }),
  ],
  // In the background the app's timers are paused while the server keeps running.
  'sent to the background': [
    0.03,
    (_, random) =>
      sleep(random.between(0, 400)).then(() => jest.setSystemTime(Date.now() + random.pick([5000, 70_000]))),
  ],
};

/** Simulates a user who fills one ticket after another and presses submit until it is placed, or gives up. */
class Play {
  readonly tally = { presses: 0, confirmed: 0, learntByRepeat: 0, unanswered: 0, notPlaced: 0 };

  private readonly user = new TicketUser();
  /** A timed-out request is still in flight, and the user does not wait for it. */
  private hasStraggler = false;

  constructor(
    private readonly server: LocalServer,
    private readonly random: Random,
  ) {}

  async playTicket(maxPresses: number) {
    const { server, random } = this;
    const { markets, pickType } = await this.fillTicket();
    const firstPick = server.book.picks.length;
    const booked = () => server.book.picks.slice(firstPick);
    const toldOf = new Set<string>();

    for (let press = 0; press < maxPresses; press++) {
      if (press > 0) {
        await PrivateCoreApi.safeBackgroundRefreshUserProfile();
        this.changeMind(pickType);
      }
      if (random.chance(0.1)) server.faults.add({ kind: 'lostReply', on: '"is_same_game_parlay_mode":true' });
      const button = await this.user.getReady();
      if (legKeys().length === 0 || button.label === 'Add Selections') break;

      const sent = picksOnTicket();
      const isBooked = () => booked().some((pick) => sent.includes(nameOfBooked(pick)));
      const wasBooked = isBooked();
      // The user is never sent to the shop for a pick that is already booked, and is never stuck.
      if (button.press === 'showShortfall' && !wasBooked) break;
      expect(button).toMatchObject({ label: 'SUBMIT', press: 'submit' });

      // The server grants odds that have risen, but a repeated request returns what the earlier one booked.
      const leastPayout = wasBooked || this.hasStraggler ? 0 : payoutOnTicket();
      const { shown, heardOfNoAnswer } = await this.press();
      if (heardOfNoAnswer) sent.forEach((name) => toldOf.add(name));

      if (shown.length > 0) {
        const confirmed = booked().filter((pick) => shown.some(({ id }) => id === pick.id));
        expect(confirmed).toHaveLength(shown.length);
        expect(confirmed.map(nameOfBooked)).toEqual(expect.arrayContaining(sent));
        expect(confirmed.map(({ stake }) => stake)).toEqual(shown.map(() => STAKE));
        expect(sumBy(shown, (pick) => pick.payout_amount)).toBeGreaterThanOrEqual(leastPayout);
        expect(legKeys()).toEqual([]);
        sent.forEach((name) => toldOf.add(name));
        this.tally[wasBooked ? 'learntByRepeat' : 'confirmed']++;
        break;
      }
      expect(picksOnTicket()).toEqual(sent);
      this.tally[isBooked() ? 'unanswered' : 'notPlaced']++;
    }

    if (this.hasStraggler) await finish(sleep(LONGER_THAN_ANY_TIMEOUT));
    this.hasStraggler = false;
    const names = booked().map(nameOfBooked);
    expect(names).toEqual([...new Set(names)]);
    // For every booked pick, the user saw a confirmation or a no-answer message. A rejection counts as neither.
    expect([...toldOf]).toEqual(expect.arrayContaining(names));
    for (const market of markets) server.day.setMarketState(market, 'open');
  }

  private changeMind(firstType: PickType) {
    if (this.random.chance(0.2)) switchCurrency();
    if (this.random.chance(0.2)) {
      const isStraight = state().shopping_cart.pickType === PickType.CONST_81_STRAIGHT;
      CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(isStraight ? firstType : PickType.CONST_81_STRAIGHT);
    }
  }

  private async fillTicket() {
    const { server, random } = this;
    // Sometimes the balance is too low to place the same pick twice.
    const balance = random.pick([100_000, 100_000, 100_000, 2 * STAKE, STAKE]);
    const account = server.accounts.ofPhone(phones.verified);
    server.ledger.setBalances(account, { coins: balance, pendingCash: balance, redeemableCash: 0 });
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
    this.user.quoter.reset();
    fillCart(isSingle ? [first] : [first, second], type, STAKE);
    switchCurrency();
    stakeCart(STAKE);
    return { markets: [first.market, second.market], pickType: type };
  }

  private async press() {
    const { server, random } = this;
    const mishaps = Object.entries(MISHAPS).filter(([, [chance]]) => random.chance(chance));
    const meanwhile = mishaps.map(([, [, strike]]) => strike(server, random));
    const presses = random.chance(0.2) ? [submitTicket(), submitTicket()] : [submitTicket()];
    this.tally.presses++;

    const [confirmations] = await finish(Promise.all([Promise.all(presses), ...meanwhile]));
    this.hasStraggler ||= mishaps.some(([name]) => name.endsWith('time-out'));
    server.faults.clear();

    const { isModalDialogVisible, modalDialogMessage } = AppStore.staticGetState().coreAppUI;
    const heardOfNoAnswer = modalDialogMessage.includes(texts.ERROR_MESSAGE__ERROR_1001__COMMON_NETWORK_ERROR);
    if (isModalDialogVisible) AppUIHideModalDialogAction.dispatchHideModalDialog();
    expect({
      isHeld: MemoryStorage.is_blocking_operation_in_progress,
      isProcessing: state().shopping_cart_ui.isTicketProcessing,
      isOverlayUp: AppStore.staticGetState().coreAppUI.isModalProgressIndicatorVisible,
    }).toEqual({ isHeld: false, isProcessing: false, isOverlayUp: false });
    return { shown: confirmations.flatMap((placed) => placed?.picks ?? []), heardOfNoAnswer };
  }
}

/**
 * Simulates ticket submits over both protocols with random failures. After each one, compares what the local server
 * booked with what the user was told.
 */
export async function playSubmits(count: number, seed: number) {
  const { server, calls } = await connectApp({ seed });
  const play = new Play(server, new Random(seed));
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
