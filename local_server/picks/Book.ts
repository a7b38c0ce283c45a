import {
  PickSelectionState as State,
  PickType,
  PlacePickPlayThroughMode as PlayThrough,
  PlacePicksOperationStatus as Status,
} from '@/common/codes/AppEnumerations';
import type { DataReq__SB_PlacePickRequest } from '@/model/protocol/requestData';
import type { WirePick, WirePlacePickStatus } from '@test/fixtures/picks';

import { checkAmounts, priceWager, SAME_GAME_SHARES } from './checkPick';
import { isCash, type Pick, pickToWire, resultOf, type Wager } from './Pick';
import type { Account } from '../accounts/Account';
import { Refusal, RefusalCode } from '../Refusal';
import type { World } from '../World';

type Answer = WirePlacePickStatus & { readonly picks: readonly WirePick[] };

export const proposalKeysOf = ({ picks }: DataReq__SB_PlacePickRequest) =>
  picks.flatMap(({ selections }) => selections.map(({ proposal_fkey }) => proposal_fkey));

/** How long a pick on a live game must wait before it is resubmitted. */
export const LIVE_DELAY = 1500;

const stakeOf = (wagers: readonly Wager[]) => wagers.reduce((sum, { stake }) => sum + stake, 0);

/** Accepts picks over either protocol (messages or operations) and settles them. */
export class Book {
  /** Oldest first, including the picks of the past. */
  readonly all: Pick[] = [];
  private readonly openedAt: number;
  private readonly open = new Set<Pick>();
  private readonly answers = new Map<string, Answer>();
  private readonly delayedCarts = new Set<string>();
  private readonly askedDelays: number[] = [];
  private requotes = 0;
  private settledRevision = 0;

  constructor(private readonly world: World) {
    this.openedAt = world.clock.now;
    world.day.onChange(() => this.settleOpenPicks());
  }

  /** The picks placed since the server started, oldest first. */
  get picks(): Pick[] {
    return this.all.filter(({ placedAt }) => placedAt >= this.openedAt);
  }

  /** The next valid cart is told to wait (8301), even if none of its games is live. */
  delayNext(millis = LIVE_DELAY) {
    this.askedDelays.push(millis);
  }

  /** Changes the same-game quotes, so that a pick with an earlier quote is answered with 8302. */
  requote() {
    this.requotes++;
  }

  /** Books a cart atomically and idempotently: a repeated cart gets the first answer again. */
  place(account: Account, cart: DataReq__SB_PlacePickRequest): Answer {
    const { day, config, clock, ledger, challenges } = this.world;
    const cartKey = `${account.id} ${cart.unique_shopping_cart_id}`;
    const isQuote = cart.picks.some((pick) => pick.is_same_game_parlay_mode);
    const firstAnswer = this.answers.get(cartKey);
    if (firstAnswer && !isQuote) return firstAnswer;

    const hasWaited = !isQuote && this.delayedCarts.delete(cartKey);
    if (!cart.picks.length || cart.picks.length > config.max_number_of_selections_in_straight_mode) {
      throw new Refusal(RefusalCode.outsideLimits, 'This number of picks cannot be placed at once.');
    }
    const share = SAME_GAME_SHARES[this.requotes % SAME_GAME_SHARES.length]!;
    const wagers = cart.picks.map((pick) => priceWager(pick, day, config, share));
    const unconfirmed = wagers.find(
      ({ type, coeff }, index) =>
        type === PickType.CONST_84_SAME_GAME_PARLAY_PLUS && coeff !== cart.picks[index]!.confirmed_server_quote_coeff,
    );
    if (unconfirmed ?? isQuote) {
      const status = answerOf(Status.CONST_8302_REQUIRES_CONFIRMATION_FOR_SERVER_QUOTE_COEFF);
      return { ...status, required_confirmed_server_quote_coeff: (unconfirmed ?? wagers[0]!).coeff };
    }

    for (const wager of wagers) checkAmounts(wager, config);
    const cash = stakeOf(wagers.filter(isCash));
    const { coins, pendingCash, redeemableCash } = ledger.balancesOf(account);
    const mayStakeRedeemable =
      account.playThroughMode === PlayThrough.CONST_4501_CAN_PLACE_PICK_PLAYABLE_AND_REDEEMABLE;
    if (cash > pendingCash + (mayStakeRedeemable ? redeemableCash : 0) || stakeOf(wagers) - cash > coins) {
      throw new Refusal(RefusalCode.balanceTooLow, 'Your balance is too low for this pick.');
    }

    // The length of the wait is not checked, because a test's clock may be stopped.
    const isLive = wagers.some(({ legs }) => legs.some(({ market }) => market.event.phase === 'inplay'));
    const delay = this.askedDelays.shift() ?? (isLive && !hasWaited ? LIVE_DELAY : undefined);
    if (delay !== undefined) {
      this.delayedCarts.add(cartKey);
      return {
        ...answerOf(Status.CONST_8301_REQUIRES_DELAYED_RESUBMIT),
        required_resubmit_delay_millis: delay,
        required_resubmit_after_timestamp_millis: clock.now + delay,
      };
    }

    const picks = wagers.map((wager) => this.take(account, cart.unique_shopping_cart_id, wager));
    for (const pick of picks) challenges.count(pick);
    const answer = answerOf(
      Status.CONST_8300_SUCCESS,
      picks.map((pick) => pickToWire(pick, day)),
    );
    this.answers.set(cartKey, answer);
    return answer;
  }

  picksOf(account: Account): Pick[] {
    return this.all.filter((pick) => pick.account === account);
  }

  /** Books a wager without checking it. */
  take(account: Account, cartId: string, wager: Wager): Pick {
    const { clock, ledger } = this.world;
    const placing = { id: this.all.length + 1, account, cartId, placedAt: clock.now };
    const pick = {
      ...wager,
      ...placing,
      shares: ledger.stake(account, wager),
      state: State.CONST_501_PENDING,
      settledAt: 0,
    };
    this.all.push(pick);
    this.open.add(pick);
    return pick;
  }

  /** Pays an open pick if its result is known. */
  settle(pick: Pick) {
    const result = resultOf(pick);
    if (!result) return;
    this.open.delete(pick);
    Object.assign(pick, result, { settledAt: this.world.clock.now });
    this.world.ledger.payOut(pick);
  }

  private settleOpenPicks() {
    // Results only appear when an event is removed, which changes both lists.
    const { day } = this.world;
    if (this.settledRevision === day.listRevisions.prematch) return;
    this.settledRevision = day.listRevisions.prematch;
    for (const pick of this.open) this.settle(pick);
  }
}

const answerOf = (status: Status, picks: readonly WirePick[] = []): Answer => ({
  status,
  required_resubmit_delay_millis: 0,
  required_resubmit_after_timestamp_millis: 0,
  required_confirmed_server_quote_coeff: 0,
  picks,
});
