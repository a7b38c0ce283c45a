/*
 * Takes redemptions from the order to the payout or the return of the cash. `request` books an
 * order at once or opens a registration, which `completeRegistration` books later; `cancel` and
 * `decide` then close it. The ledger holds the amounts, `booked` holds the states, and the account
 * holds the end of its waiting days. Since `check` refuses an order while cash is locked, an
 * account has at most one open redemption, and the other methods rely on this.
 */
import { randomUUID } from 'node:crypto';

import { sumBy } from 'es-toolkit';

import { IdentityVerificationStatus } from '@/common/codes/AppEnumerations';
import { TransactionType, WithdrawalPaymentInstrumentStatus } from '@/common/codes/ServerEnumerations';
import type { DataReq__SB_WithdrawRequest as Order } from '@/model/protocol/requestData';
import { type WireProfile, wireProfile } from '@test/fixtures/profile';
import type { WirePaymentToken } from '@test/fixtures/wallet';

import { type Decision, type Method, methodAfterRegistration, methods } from './methods';
import { type Account, changeAccount, isVerified } from '../accounts/Account';
import { DAY, SECOND } from '../Clock';
import { Refusal, RefusalCode } from '../Refusal';
import type { World } from '../World';

/** Every account has the sample profile's maximums and waiting days. */
const terms = wireProfile();

/**
 * Only `state` changes. It goes from pending to paid or returned, with or without approved in
 * between, and the last two are final.
 */
export interface Redemption {
  readonly account: Account;
  readonly order: Order;
  readonly method: Method;
  state: 'pending' | 'approved' | 'paid' | 'returned';
}

/** A redemption that waits for the vendor's page to save its account or card. It locks no cash. */
export interface Registration {
  /** Identifies the registration in the URL of the page, which has no token. */
  readonly key: string;
  readonly account: Account;
  /** Already has the code of the method that will pay. */
  readonly order: Order;
  isOpen: boolean;
}

/**
 * Rounds up, so a day and a half counts as 2 days. A time in the past, or 0 for no wait, gives 0.
 */
const daysLeftOf = ({ nextRedemption }: Account, now: number) => Math.max(0, Math.ceil((nextRedemption - now) / DAY));

/**
 * Undefined and 0 both mean that there is no date.
 */
const dateOf = (millis: number | undefined) => (millis ? new Date(millis).toISOString() : '');

/**
 * Methods without `tokenKinds` need no saved account or card. For the others the kind must fit
 * too, so a saved card cannot pay out through a bank method.
 */
function checkToken({ tokenKinds }: Method, token: WirePaymentToken | undefined) {
  if (!tokenKinds) return;
  if (!token || !tokenKinds.includes(token.instrument_type))
    throw new Refusal(RefusalCode.notFound, 'This account or card was not found.');
  if (token.instrument_status === WithdrawalPaymentInstrumentStatus.CONST_8902_EXPIRED)
    throw new Refusal(RefusalCode.badDetails, 'This card has expired.');
}

/** Turns redeemable cash into prizes. The cash stays locked from the request until its outcome. */
export class Redemptions {
  /** Booked since the server started, oldest first. */
  readonly booked: Redemption[] = [];
  readonly registrations: Registration[] = [];

  constructor(private readonly world: World) {
    const { clock, accounts } = world;
    // The profile counts the waiting days down, and the app accepts it only with a new version.
    clock.onTick(() => {
      for (const account of accounts.all) {
        // Compares the count with that of a second ago, so an account changes only on the tick
        // when a day runs out. With exactly one day left the count is 1, and a second earlier it
        // was 2.
        if (daysLeftOf(account, clock.now) < daysLeftOf(account, clock.now - SECOND)) changeAccount(account);
      }
    });
  }

  /** Books the order, or returns the registration that must be completed first. */
  request(account: Account, order: Order): Registration | undefined {
    // Undefined for a method that needs no registration; otherwise the code of the method that
    // will pay.
    const payment_method = methodAfterRegistration[order.payment_method];
    if (payment_method) {
      const registration = { key: randomUUID(), account, order: { ...order, payment_method }, isOpen: true };
      // An order that could not be booked anyway is refused before the player fills in the page.
      this.check(account, registration.order);
      this.registrations.push(registration);
      return registration;
    }
    const method = this.check(account, order);
    // May be undefined, which `checkToken` accepts for methods that need no token.
    const token = account.paymentTokens.find(({ payment_token }) => payment_token === order.payment_token);
    checkToken(method, token);
    this.book(account, order, method);
    return undefined;
  }

  /** Checks the order again, because the account may have changed while the page was open. */
  completeRegistration({ account, order }: Registration, token: WirePaymentToken) {
    // `check` runs as an argument, before `book` itself. If it throws, nothing is booked and the
    // token below is not saved either.
    this.book(account, { ...order, payment_token: token.payment_token }, this.check(account, order));
    changeAccount(account, { paymentTokens: [...account.paymentTokens, token] });
  }

  /**
   * The amount must match the open redemption. Without an open one the left side is undefined, so
   * that case is refused as well.
   */
  cancel(account: Account, cents: number) {
    const redemption = this.openOf(account);
    if (redemption?.order.amount_in_cents !== cents)
      throw new Refusal(RefusalCode.notFound, 'This prize redemption is no longer pending.');
    if (redemption.state === 'approved')
      throw new Refusal(RefusalCode.tooLate, 'This prize redemption is already being paid.');
    this.close(redemption, 'returned', TransactionType.CONST_4022_WITHDRAW_CANCELLED_BY_USER);
  }

  /**
   * A final decision may come without an approval before it. Approving twice has no effect, so the
   * history gets one approval row.
   */
  decide(account: Account, decision: Decision) {
    const redemption = this.openOf(account);
    if (!redemption) throw new Refusal(RefusalCode.notFound, 'This account has no pending redemption.');
    const type = redemption.method.decisionTypes[decision];
    if (decision !== 'approve') {
      this.close(redemption, decision === 'pay' ? 'paid' : 'returned', type);
    } else if (redemption.state === 'pending') {
      redemption.state = 'approved';
      // The empty change leaves the cash locked and only adds a row to the history.
      this.world.ledger.post(account, {}, { type, amount_in_cents: redemption.order.amount_in_cents });
    }
  }

  /** The redemption whose cash is still locked. */
  openOf(account: Account): Redemption | undefined {
    // The account's last redemption is enough to look at, because a new one is booked only after
    // the one before it has closed.
    const last = this.booked.findLast((redemption) => redemption.account === account);
    return last?.state === 'pending' || last?.state === 'approved' ? last : undefined;
  }

  /** The cash that was unlocked without returning to the player. */
  paidOutOf(account: Account): number {
    // A payout of 5000 changes locked cash by -5000 and redeemable cash by 0, which counts 5000. A
    // return adds 5000 to redeemable cash, so it counts 0. The ledger is used because `booked`
    // starts empty with the server.
    return sumBy(this.world.ledger.entriesOf(account), ({ change: { lockedCash = 0, redeemableCash = 0 } }) =>
      lockedCash < 0 ? -lockedCash - redeemableCash : 0,
    );
  }

  profileFieldsOf(account: Account) {
    const { ledger, clock } = this.world;
    const { redeemableCash, lockedCash } = ledger.balancesOf(account);
    // Only a request raises the locked cash; approvals leave it alone and outcomes lower it.
    const lastRequest = ledger.entriesOf(account).findLast(({ change: { lockedCash = 0 } }) => lockedCash > 0);
    // Zero days also blank the date of the next redemption below.
    const daysLeft = daysLeftOf(account, clock.now);
    return {
      v2_withdraw_limits_allowed_amount: redeemableCash,
      d_51071_withdraw__locked_amount: lockedCash,
      d_51072_withdraw__locked_count: lockedCash ? 1 : 0,
      d_51073_withdraw__total_approved_amount: this.paidOutOf(account),
      last_withdraw_visual_date: dateOf(lastRequest?.at),
      next_withdraw_min_visual_date: dateOf(daysLeft && account.nextRedemption),
      next_withdraw_days_left: daysLeft,
    } satisfies Partial<WireProfile>;
  }

  /** Returns the order's method, or throws a `Refusal`. */
  private check(account: Account, order: Order): Method {
    const { ledger, clock, config } = this.world;
    const { redeemableCash, lockedCash } = ledger.balancesOf(account);
    const cents = order.amount_in_cents;
    const method = methods[order.payment_method];
    if (!method) throw new Refusal(RefusalCode.notServed, 'This prize redemption method is not offered.');
    if (!isVerified(account) || !account.isEmailVerified)
      throw new Refusal(RefusalCode.notVerified, 'Please verify your account first.');
    if (lockedCash) throw new Refusal(RefusalCode.tooSoon, 'Another prize redemption is still pending.');
    if (clock.now < account.nextRedemption)
      throw new Refusal(RefusalCode.tooSoon, 'It is too soon for another prize redemption.');
    // Both limits are allowed amounts. `isInteger` also refuses fractions and a missing amount.
    if (!Number.isInteger(cents) || cents < config.min_amount_for_withdraw_in_cents || cents > terms[method.maximum])
      throw new Refusal(RefusalCode.outsideLimits, 'This amount is outside the limits of the method.');
    if (cents > redeemableCash) throw new Refusal(RefusalCode.balanceTooLow, 'Your balance is too low.');
    const isVip = account.identity === IdentityVerificationStatus.CONST_7002_LEVEL_2;
    // Counts this order together with all earlier payouts. Reaching the threshold exactly already
    // requires level 2.
    if (!isVip && this.paidOutOf(account) + cents >= config.amount_which_requires_level_2_verification)
      throw new Refusal(RefusalCode.notVerified, 'Please complete the VIP verification first.');
    // An empty string counts as missing.
    if (!method.fields.every((field) => order[field]))
      throw new Refusal(RefusalCode.badDetails, 'Please say where the prize should go.');
    return method;
  }

  /**
   * Expects an order that has passed `check`. Booking 5000 of 20,000 cents leaves 15,000
   * redeemable and 5000 locked. The waiting days run from the request, not from the payout.
   */
  private book(account: Account, order: Order, method: Method) {
    const { ledger, clock } = this.world;
    const cents = order.amount_in_cents;
    const row = { type: method.pendingType, amount_in_cents: cents };
    ledger.post(account, { redeemableCash: -cents, lockedCash: cents }, row);
    this.booked.push({ account, order, method, state: 'pending' });
    changeAccount(account, { nextRedemption: clock.now + terms.withdraw_min_days_between_withdraws * DAY });
  }

  private close(redemption: Redemption, state: 'paid' | 'returned', type: TransactionType) {
    const { account, order } = redemption;
    const cents = order.amount_in_cents;
    // The locked cash is released in both cases, but only a return gives it back to the player.
    const change = { lockedCash: -cents, redeemableCash: state === 'returned' ? cents : 0 };
    this.world.ledger.post(account, change, { type, amount_in_cents: cents });
    redemption.state = state;
    // A return lifts the wait, so the player can ask again at once. After a payout the wait set by
    // `book` goes on.
    if (state === 'returned') changeAccount(account, { nextRedemption: 0 });
  }
}
