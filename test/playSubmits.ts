import { groupBy, uniqWith } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';
import { isEqual } from 'es-toolkit/predicate';

import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { submitTicket } from '@/screens/ticket/submit/submitTicket';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { CoreUpdateCartItemAction, CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { FaultDriver, type Mishap } from './FaultDriver';
import { fillCart, stakeCart } from './fillCart';
import { legOf, select, sportsBook } from './fixtures/store';
import { TicketUser } from './TicketUser';
import { phones } from '../local_server/accounts/people';
import { damages } from '../local_server/Faults';
import type { Pick } from '../local_server/picks/Pick';
import { RefusalCode } from '../local_server/Refusal';
import { isOpen, type Proposal } from '../local_server/sport/Market';

const { CONST_81_STRAIGHT: STRAIGHT, CONST_82_PARLAY: PARLAY, CONST_84_SAME_GAME_PARLAY_PLUS: SGP } = PickType;
/** The local server slows down as an account's history grows, so a long run continues on a new one with the next seed. */
const PRESSES_PER_SERVER = 2000;
const PRESSES_PER_TICKET = 6;
const MAX_LEGS = 5;
const STAKE = 200;
const OTHER_STAKE = 300;

const legKeys = () => Object.values(sportsBook().shopping_cart.items).map((item) => item.proposal_fkey);
const currency = () => sportsBook().shopping_cart_ui.ui_currency_mode;
const isStraight = () => sportsBook().shopping_cart.pickType === STRAIGHT;
const switchCurrency = () => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.getModeOnToggle(currency()));

/** The sorted names of the picks that one submit makes. Cart ids and odds are no part of a name. */
type Ticket = readonly string[];

const nameOf = (type: number, mode: number, stake: number, legs: readonly string[]) =>
  [type, mode, stake, ...[...legs].sort()].join();
const ticketOf = (picks: readonly Pick[]): Ticket =>
  picks.map((pick) => nameOf(pick.type, pick.currency, pick.stake, pick.legs.map(keyOf))).sort();
const keyOf = (leg: Proposal) => leg.wire.proposal_fkey;

/** Legs of one game combine unless they are outcomes of the same question. */
const areCombinable = (leg: Proposal, other: Proposal) => leg.wire.grouping_tag !== other.wire.grouping_tag;
const hasLegsToCombine = ([first, ...others]: readonly Proposal[]) =>
  first !== undefined && others.some((leg) => areCombinable(leg, first));

const payoutOnTicket = () =>
  select(
    isStraight() ? SportsBookSelectors.getStraightCartTotalCartPayout : SportsBookSelectors.getParlayCartTotalPayout,
  );

/** The lines that the user has accepted, by proposal. */
const linesOnTicket = () =>
  Object.fromEntries(
    Object.values(sportsBook().shopping_cart.items).map((leg) => [leg.proposal_fkey, leg.t_142_selection_param_1]),
  );
const linesOf = (picks: readonly Pick[]) =>
  Object.fromEntries(picks.flatMap(({ legs }) => legs.map((leg) => [keyOf(leg), leg.wire.t_142_selection_param_1])));

const anyLeg = ({ server, random }: FaultDriver) => server.day.findProposal(random.pick(legKeys()) ?? '');

function moveOdds(driver: FaultDriver) {
  const leg = anyLeg(driver);
  if (leg) driver.server.day.moveOdds(keyOf(leg), driver.random.pick([-180, -130, -110, 105, 140]));
}

function moveLine(driver: FaultDriver) {
  const leg = anyLeg(driver);
  const line = Number(leg?.wire.t_142_selection_param_1);
  if (leg && line) driver.server.day.moveLine(keyOf(leg), String(line + driver.random.pick([-1, 1])));
}

function suspendLeg(driver: FaultDriver) {
  const leg = anyLeg(driver);
  if (leg) driver.server.day.setMarketState(leg.market, 'suspended');
}

const seenMeanwhile = (change: (driver: FaultDriver) => void) => (driver: FaultDriver) =>
  driver.meanwhile(() => {
    change(driver);
    return PublicCoreApi.nonBlockingNoErrorModalInitPublicData();
  });

const MISHAPS: Record<string, Mishap> = {
  // The common faults hit the first request, which a live game only tells to wait.
  'reply damaged after the booking': [
    0.3,
    (driver) => {
      const damage = driver.random.pick(Object.values(damages));
      driver.damageReply((reply) => (/"status":8300/.test(String(reply.body)) ? damage(reply) : reply), Infinity);
    },
  ],
  'asked to resend': [
    0.05,
    (driver) => {
      const times = driver.random.pick([1, 4]);
      driver.inject({ kind: 'error', code: RefusalCode.sendAgain, on: 'QCM__Place_Pick', times });
    },
  ],
  'asked to wait': [0.15, ({ server, random }) => server.book.delayNext(random.pick([0, 50, 250, 1200]))],
  'new quote': [0.15, ({ server }) => server.book.requote()],
  'odds moved unseen': [0.15, moveOdds],
  'odds move meanwhile': [0.15, seenMeanwhile(moveOdds)],
  'leg suspended meanwhile': [0.04, seenMeanwhile(suspendLeg)],
};

const emptyTally = () => ({
  confirmed: 0,
  learntByRepeat: 0,
  learntAfterUndoneEdit: 0,
  bookedWithoutAnswer: 0,
  lostWithoutAnswer: 0,
  refused: 0,
  changedMeanwhile: 0,
  sessionEnded: 0,
});

/** Simulates a user who fills a ticket, then edits and submits it until it is placed, or gives up. */
class TicketPlay {
  private readonly user = new TicketUser();
  private readonly firstPick: number;
  private stake = STAKE;
  private wasEdited = false;
  /** Legs that the ticket dropped because they became unavailable. */
  private readonly lostLegs = new Set<string>();
  /** The tickets for which the user saw "No Answer". */
  private readonly unanswered: Ticket[] = [];
  /** Those, and the tickets that were confirmed or cut short by the end of the session. */
  private readonly accountedFor: Ticket[] = [];

  constructor(
    private readonly driver: FaultDriver,
    private readonly tally: ReturnType<typeof emptyTally>,
  ) {
    this.firstPick = driver.server.book.picks.length;
  }

  async play(maxPresses: number) {
    const { legs, pickType } = await this.fillTicket();
    for (let press = 1; press <= maxPresses && (await this.submit()); press++) {
      await PrivateCoreApi.safeBackgroundRefreshUserProfile();
      this.changeMind(legs, pickType);
    }
    await this.driver.settle();

    const booked = this.bookedTickets();
    expect(booked).toEqual(uniqWith(booked, isEqual));
    expect(this.accountedFor).toEqual(expect.arrayContaining(booked));
    for (const { market } of legs) this.driver.server.day.setMarketState(market, 'open');
  }

  /** Presses the button and checks the outcome. Returns whether the ticket is still open. */
  private async submit() {
    const { driver, tally } = this;
    if (driver.random.chance(0.1)) driver.inject({ kind: 'lostReply', on: '"is_same_game_parlay_mode":true' });
    const legsBefore = legKeys();
    const button = await this.user.getReady();
    for (const key of legsBefore) if (!legKeys().includes(key)) this.lostLegs.add(key);
    if (legKeys().length === 0 || button.label === 'Add Selections') return false;

    const sent = this.ticketOnScreen();
    const isSent = (ticket: Ticket) => isEqual(this.withoutLostLegs(ticket), sent);
    const timesBooked = () => this.bookedTickets().filter(isSent).length;
    const bookedBefore = timesBooked();
    // The user is never sent to the shop for a pick that is already booked, and is never stuck.
    if (button.press === 'showShortfall' && bookedBefore === 0) return false;
    expect(button).toMatchObject({ label: 'SUBMIT', press: 'submit' });

    // The server grants odds that have risen, but a repeated request returns what the earlier one booked.
    const isRepeat = bookedBefore > 0 || driver.hasStragglers;
    const leastPayout = isRepeat ? 0 : payoutOnTicket();
    const lines = linesOnTicket();
    // Unseen, as after an outage. Not during the press, because a request does not name the lines.
    if (driver.random.chance(0.1)) moveLine(driver);
    const { results, dialog, endedSession, exchanges, wasUnanswered } = await driver.press(() => this.pressSubmit());

    expect(sportsBook().shopping_cart_ui.isTicketProcessing).toBe(false);
    // Nothing is sent or resent once the ticket shows a change.
    expect(exchanges.filter(({ stateWhenSent }) => SportsBookSelectors.getHaveOddsChangedState(stateWhenSent))).toEqual(
      [],
    );
    // If two different tickets have shrunk to this one, the app cannot know which of them was booked.
    const isAmbiguous = uniqWith(this.unanswered.filter(isSent), isEqual).length > 1;
    if (bookedBefore > 0 && !isAmbiguous) expect(timesBooked()).toBe(bookedBefore);

    const shown = results.flatMap(({ placed }) => placed?.picks ?? []);
    if (shown.length > 0) {
      const confirmed = this.bookedPicks().filter((pick) => shown.some(({ id }) => id === pick.id));
      expect(confirmed).toHaveLength(shown.length);
      expect(this.withoutLostLegs(ticketOf(confirmed))).toEqual(sent);
      expect(sumBy(shown, (pick) => pick.payout_amount)).toBeGreaterThanOrEqual(leastPayout);
      if (!isRepeat) expect(linesOf(confirmed)).toEqual(lines);
      expect([legKeys(), dialog]).toEqual([[], null]);
      this.accountedFor.push(sent);
      tally[bookedBefore === 0 ? 'confirmed' : this.wasEdited ? 'learntAfterUndoneEdit' : 'learntByRepeat']++;
      return false;
    }
    if (endedSession) {
      expect([legKeys(), sportsBook().shopping_cart_ui.unansweredSubmits]).toEqual([[], []]);
      this.accountedFor.push(sent);
      tally.sessionEnded++;
      return false;
    }

    expect(this.ticketOnScreen()).toEqual(sent);
    expect(dialog?.title === 'No Answer').toBe(wasUnanswered);
    // Without a dialog, the button must have asked to accept changes.
    if (!dialog) expect(results[0]?.haveOddsChanged).toBe(true);
    if (wasUnanswered) {
      this.unanswered.push(sent);
      this.accountedFor.push(sent);
      this.wasEdited = false;
      tally[timesBooked() > 0 ? 'bookedWithoutAnswer' : 'lostWithoutAnswer']++;
    } else {
      tally[dialog ? 'refused' : 'changedMeanwhile']++;
    }
    return true;
  }

  /** Looks at the app at the moment that the submit ends, before any later mishap. */
  private async pressSubmit() {
    const placed = await submitTicket();
    if (placed) {
      const { ledger, accounts } = this.driver.server;
      const { coins, pendingCash, redeemableCash } = ledger.balancesOf(accounts.ofPhone(phones.verified));
      const balances = [SportsBookSelectors.getGoldCoinsBalance, CoreSelectors.Balances.playableTotalQuarnCashBalance];
      expect(balances.map((balance) => select(balance))).toEqual([coins, pendingCash + redeemableCash]);
    }
    return { placed, haveOddsChanged: select(SportsBookSelectors.getHaveOddsChangedState) };
  }

  /** Each edit is its own inverse. It is undone at once, or by chance before a later press. */
  private changeMind(legs: readonly Proposal[], firstType: PickType) {
    const { random } = this.driver;
    const leg = random.pick(legs);
    const edits = [
      switchCurrency,
      () => CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(isStraight() ? firstType : STRAIGHT),
      () => this.setStake(this.stake === STAKE ? OTHER_STAKE : STAKE),
      () => this.toggleLeg(leg),
    ];
    for (const edit of edits) {
      if (!random.chance(0.25)) continue;
      this.wasEdited = true;
      edit();
      if (random.chance(0.5)) edit();
    }
  }

  /** Never empties the ticket, which would make the app forget its unanswered submits. */
  private toggleLeg(leg: Proposal) {
    const key = keyOf(leg);
    const { events, proposals } = sportsBook();
    const eventKey = proposals.get(key)?.global_parlay_set_check__fkey;
    const hasCell = events.some(({ conflict_fkey }) => conflict_fkey === eventKey);
    if (!hasCell || !isOpen(leg) || this.lostLegs.has(key) || isEqual(legKeys(), [key])) return;
    CoreUpdateCartItemAction.dispatchToggleCartItem(legOf(key));
    this.setStake(this.stake);
  }

  /** In both currencies. */
  private setStake(stake: number) {
    this.stake = stake;
    for (let currencies = 0; currencies < 2; currencies++) {
      stakeCart(stake);
      switchCurrency();
    }
  }

  /** Returns the legs that the user chooses from, which may be one more than the ticket starts with. */
  private async fillTicket() {
    const { server, random } = this.driver;
    // Sometimes the balance is too low to place the same pick twice.
    const balance = random.pick([100_000, 100_000, 100_000, 2 * STAKE, STAKE]);
    const account = server.accounts.ofPhone(phones.verified);
    server.ledger.setBalances(account, { coins: balance, pendingCash: balance, redeemableCash: 0 });
    if (random.chance(0.1)) server.configure({ use_place_pick_v1: random.chance(0.5) });
    await PrivateCoreApi.safeBackgroundRefreshUserProfile();
    await PublicCoreApi.nonBlockingNoErrorModalInitPublicData();

    const pickType = random.pick([STRAIGHT, PARLAY, SGP]);
    const games = server.day.games
      .map(({ showcase }) =>
        showcase.proposals.filter((leg) => isOpen(leg) && Math.abs(leg.wire.coeff) < 400 && leg.wire.coeff !== -100),
      )
      .filter((offers) => offers.length > 2);
    const takeGame = () => games.splice(random.between(0, games.length), 1)[0]!;
    const legs: Proposal[] = [];
    if (pickType === SGP) {
      const firstGame = random.pick(games.filter(hasLegsToCombine));
      games.splice(games.indexOf(firstGame), 1);
      const first = random.pick(firstGame);
      legs.push(first, random.pick(firstGame.filter((leg) => areCombinable(leg, first))));
    } else {
      legs.push(random.pick(takeGame()));
    }
    const count = random.between(1, MAX_LEGS);
    while (legs.length < count && games.length > 0) legs.push(random.pick(takeGame()));

    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(
      random.pick([UIConstants.CONST__331__CASH, UIConstants.CONST__333__QUARN_COINS]),
    );
    this.user.quoter.reset();
    const hasSpare = legs.length > (pickType === STRAIGHT ? 1 : 2) && random.chance(0.5);
    fillCart(hasSpare ? legs.slice(0, -1) : legs, pickType, STAKE);
    this.setStake(STAKE);
    return { legs, pickType };
  }

  private ticketOnScreen(): Ticket {
    const picks = isStraight() ? legKeys().map((key) => [key]) : [legKeys()];
    return picks.map((legs) => nameOf(sportsBook().shopping_cart.pickType, currency(), this.stake, legs)).sort();
  }

  /** A straight ticket remains the same stake when some of its legs become unavailable. */
  private withoutLostLegs(ticket: Ticket): Ticket {
    return ticket.filter((name) => !name.startsWith(`${STRAIGHT},`) || !this.lostLegs.has(name.split(',').at(-1)!));
  }

  private bookedPicks() {
    return this.driver.server.book.picks.slice(this.firstPick);
  }

  private bookedTickets() {
    return Object.values(groupBy(this.bookedPicks(), ({ cartId }) => cartId)).map(ticketOf);
  }
}

/**
 * Simulates ticket submits over both protocols with random failures. After each one, compares what the local server
 * booked with what the user was told. Returns how often each outcome occurred.
 */
export async function playSubmits(count: number, seed: number) {
  const tally = emptyTally();
  for (let batch = 0; batch * PRESSES_PER_SERVER < count; batch++) {
    const presses = Math.min(PRESSES_PER_SERVER, count - batch * PRESSES_PER_SERVER);
    const driver = await FaultDriver.connect({ seed: seed + batch, on: /unique_shopping_cart_id/, mishaps: MISHAPS });
    await driver.run(presses, () =>
      new TicketPlay(driver, tally).play(Math.min(PRESSES_PER_TICKET, presses - driver.presses)),
    );
  }
  return tally;
}
