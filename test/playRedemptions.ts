import { sumBy } from 'es-toolkit';

import { oneAtATime } from '@/common/async/oneAtATime';
import { IdentityVerificationStatus } from '@/common/codes/AppEnumerations';
import { TransactionType } from '@/common/codes/ServerEnumerations';
import type { WithdrawalProvider } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { endBankTransfer } from '@/screens/shop/payment/webPaymentEnds';
import { isRegisterToken, REGISTER_TOKEN } from '@/screens/shop/shared/banks/bankSelection';
import { cancelWithdrawal } from '@/screens/wallet/redeem/cancelWithdrawal';
import { endRegistration } from '@/screens/wallet/redeem/endRegistration';
import { submitWithdraw } from '@/screens/wallet/redeem/submitWithdraw';
import * as Form from '@/screens/wallet/redeem/withdrawForm';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppUIHideModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { finish } from './connectApp';
import { FaultDriver } from './FaultDriver';
import { type Account, changeAccount } from '../local_server/accounts/Account';
import { phones } from '../local_server/accounts/people';
import { controlActions } from '../local_server/control/controlActions';
import type { Redemption } from '../local_server/redemption/Redemptions';

const SUCCESS = 'PRIZE REDEMPTION REQUEST';
const NO_ANSWER = 'No Answer';

const NO_DESTINATION = {
  bank_wire__account_number: null,
  bank_wire__account_type: null,
  bank_wire__routing_number: null,
  cash_app__cashtag: null,
  bitcoin__btcaddress: null,
  skrill__email_address: null,
  payment_token: null,
};

/** What each method must send for the fields that it shows. Written apart from the app's own table. */
const bodies: Record<WithdrawalProvider, (form: Form.WithdrawForm, markedToken: string | undefined) => object> = {
  cashApp: ({ cashTag }) => ({ payment_method: 7303, cash_app__cashtag: cashTag.value }),
  skrill: ({ skrillEmail }) => ({ payment_method: 7304, skrill__email_address: skrillEmail.value }),
  bitcoin: ({ bitcoinAddress }) => ({ payment_method: 7305, bitcoin__btcaddress: bitcoinAddress.value }),
  bankWire: ({ accountNumber, accountType, routingNumber }) => ({
    payment_method: 7307,
    bank_wire__account_number: accountNumber.value,
    bank_wire__account_type: accountType.value,
    bank_wire__routing_number: routingNumber.value,
  }),
  mazooma: (_, payment_token) => ({ payment_method: 7306, payment_token }),
  fiservBank: (_, payment_token) => ({ payment_method: 7308, payment_token }),
  fiservCard: (_, payment_token) => ({ payment_method: 7308, payment_token }),
};
const METHODS = Object.keys(bodies) as WithdrawalProvider[];

const isOpen = ({ state }: Redemption) => state === 'pending' || state === 'approved';
const centsOf = (redemptions: readonly Redemption[]) => sumBy(redemptions, ({ order }) => order.amount_in_cents);

function decideAtRandom({ server, random }: FaultDriver) {
  const account = server.accounts.ofPhone(phones.veteran);
  const decision = random.pick(['approve', 'pay', 'decline', 'fail', 'bounce'] as const);
  if (server.redemptions.openOf(account)) controlActions.decideRedemption.run(server, { account, decision });
}

/** A player who redeems, registers and cancels while the network fails and the operator decides. */
class RedemptionPlay {
  readonly tally = {
    redeemed: 0,
    bookedWithoutAnswer: 0,
    refused: 0,
    stoppedAsUnavailable: 0,
    registered: 0,
    notRegistered: 0,
    cancelled: 0,
    cancelledWithoutAnswer: 0,
  };

  private readonly account: Account;
  private readonly navigate = jest.spyOn(RootNavigation, 'navigate');
  private readonly replace = jest.spyOn(RootNavigation, 'replace');
  private form = Form.initialForm();
  /** The redeemable, locked and paid-out cash together. */
  private total: number;

  constructor(private readonly driver: FaultDriver) {
    this.account = driver.server.accounts.ofPhone(phones.veteran);
    this.total = driver.server.ledger.balancesOf(this.account).redeemableCash;
    // The total would soon pass the threshold of the VIP check.
    changeAccount(this.account, { identity: IdentityVerificationStatus.CONST_7002_LEVEL_2 });
  }

  readonly round = async () => {
    const { server, random } = this.driver;
    await this.letTimePass();
    const isPendingShown = CoreSelectors.Withdrawal.withdrawLockedCount(AppStore.staticGetState()) > 0;
    await (isPendingShown && random.chance(0.8) ? this.cancel() : this.redeem());

    const { booked } = server.redemptions;
    const { redeemableCash, lockedCash } = server.ledger.balancesOf(this.account);
    expect(booked.filter(isOpen).length).toBeLessThanOrEqual(1);
    expect(lockedCash).toBe(centsOf(booked.filter(isOpen)));
    expect(redeemableCash + lockedCash + centsOf(booked.filter(({ state }) => state === 'paid'))).toBe(this.total);
  };

  private async letTimePass() {
    const { driver, account } = this;
    const { server, random } = driver;
    if (random.chance(0.5)) decideAtRandom(driver);
    if (random.chance(0.7)) controlActions.endRedemptionWait.run(server, { account });
    if (server.ledger.balancesOf(account).redeemableCash < 8000) {
      server.ledger.post(account, { redeemableCash: 20_000 });
      this.total += 20_000;
    }
    // Otherwise the app acts on an old profile.
    if (random.chance(0.8)) await finish(PrivateCoreApi.safeBlockingTransparentGetPaymentTokens());
  }

  private get listedTokens() {
    return Form.tokensOf(this.form.method, CoreSelectors.Miscellaneous.paymentTokens(AppStore.staticGetState()));
  }

  /** Fills in several methods in turn, so that the last one may inherit what was entered for the others. */
  private edit() {
    const { random } = this.driver;
    const digits = () => random.between(100_000_000, 999_999_999).toFixed(0);
    const texts = [
      ['amount', random.between(45, 95).toFixed(0)],
      ['cashTag', `$tag${digits()}`],
      ['bitcoinAddress', `bc1${digits()}`],
      ['skrillEmail', `robin${digits()}@example.com`],
      ['routingNumber', digits()],
      ['accountNumber', digits()],
    ] as const;
    for (const [field, text] of texts) if (random.chance(0.8)) this.form = Form.typeText(this.form, field, text);
    this.form = Form.chooseAccountType(this.form, random.pick([7401, 7402]));
    for (let changes = random.pick([1, 2, 3]); changes > 0; changes--) {
      this.form = Form.chooseMethod(this.form, random.pick(METHODS));
      if (!Form.isTokenMethod(this.form.method) || random.chance(0.3)) continue;
      const isNew = random.chance(0.4) || this.listedTokens.length === 0;
      this.form = Form.toggleToken(this.form, isNew ? REGISTER_TOKEN : random.pick(this.listedTokens));
    }
  }

  private async redeem() {
    const { driver, tally } = this;
    this.edit();
    const { form, isReady } = Form.reviewForm(this.form);
    if (!isReady) return AppUIHideModalDialogAction.dispatchHideModalDialog();

    const marked = this.listedTokens.find(({ payment_token }) => payment_token === form.selection?.payment_token);
    const { booked } = driver.server.redemptions;
    const before = booked.length;
    const proceed = oneAtATime(() => submitWithdraw(form));
    this.navigate.mockClear();
    this.replace.mockClear();

    // After "No Answer" some players press again at once, while the first request may still be on its way.
    let outcome;
    let mayHaveBooked = 0;
    do {
      const bookedBefore = booked.length;
      outcome = await driver.press(proceed);
      const title = outcome.dialog?.title;
      expect(outcome.exchanges.filter(({ fate }) => fate !== 'tokenRejected').length).toBeLessThanOrEqual(1);
      if (title === SUCCESS) expect(booked.length).toBeGreaterThan(bookedBefore);
      if (title === SUCCESS || title === NO_ANSWER || outcome.endedSession) mayHaveBooked++;
      else if (title) tally.refused++;
    } while (outcome.dialog?.title === NO_ANSWER && driver.random.chance(0.5));
    await driver.settle();

    const isRegistration = Form.isTokenMethod(form.method) && isRegisterToken(form.selection);
    expect(booked.length - before).toBeLessThanOrEqual(isRegistration ? 0 : mayHaveBooked);
    for (const redemption of booked.slice(before)) this.checkOrder(redemption, form, marked?.payment_token);

    if (outcome.dialog?.title === SUCCESS) tally.redeemed++;
    else if (booked.length > before && !outcome.endedSession) tally.bookedWithoutAnswer++;
    tally.stoppedAsUnavailable += this.replace.mock.calls.length;
    if (outcome.endedSession) this.form = Form.initialForm();
    else if (this.navigate.mock.calls.length > 0) await this.register(form);
  }

  /** Presses a button on the vendor's page, and gives its last URL to the app. */
  private async register(form: Form.WithdrawForm) {
    const { server, random } = this.driver;
    const { booked } = server.redemptions;
    const isMazooma = form.method === 'mazooma';
    const route = isMazooma ? 'MazoomaBankAccountScreen' : 'FiservPaymentScreen';
    expect(this.navigate.mock.calls).toEqual([[route, expect.anything()]]);
    const { redirectUri } = this.navigate.mock.calls[0]![1] as { redirectUri: string };

    const before = booked.length;
    const pageType = form.method === 'fiservBank' ? 'ach' : 'debit';
    const page = await finish(server.handle({ method: 'GET', url: `${redirectUri}?page_type=${pageType}` }));
    const url = /action="(.*?)"/.exec(String(page.body))![1]!;
    const body = `outcome=${random.pick(['Register', 'Register', 'Cancel', 'Fail'])}`;
    const reply = await finish(server.handle({ method: 'POST', url, body }));
    // The player may leave with the back button before the page reports its outcome.
    if (random.chance(0.8)) {
      const lastUrl = server.origin + /url=(.*?)"/.exec(String(reply.body))![1]!.replaceAll('&amp;', '&');
      if (isMazooma) endBankTransfer(lastUrl, { redirectUri, type: 'cashOut' });
      else endRegistration(lastUrl);
      expect(AppStore.staticGetState().coreAppUI.modalDialogTitle === SUCCESS).toBe(booked.length > before);
      AppUIHideModalDialogAction.dispatchHideModalDialog();
    }
    const redemption = booked[before];
    if (redemption) this.checkOrder(redemption, form, this.account.paymentTokens.at(-1)?.payment_token);
    this.tally[redemption ? 'registered' : 'notRegistered']++;
  }

  private checkOrder({ order }: Redemption, form: Form.WithdrawForm, markedToken: string | undefined) {
    const cents = Number(form.amount.value) * 100;
    expect(order).toMatchObject({
      ...NO_DESTINATION,
      ...(form.method && bodies[form.method](form, markedToken)),
      amount_in_cents: cents,
      net_amount_in_cents: cents,
    });
  }

  private async cancel() {
    const { driver, account, tally } = this;
    const { ledger, redemptions } = driver.server;
    const cents = redemptions.openOf(account)?.order.amount_in_cents;
    const before = ledger.entriesOf(account).length;
    const { dialog, endedSession, exchanges } = await driver.press(oneAtATime(cancelWithdrawal));
    await driver.settle();

    expect(exchanges.filter(({ fate }) => fate !== 'tokenRejected').length).toBeLessThanOrEqual(1);
    const returned = ledger
      .entriesOf(account)
      .slice(before)
      .filter(({ row }) => row?.type === TransactionType.CONST_4022_WITHDRAW_CANCELLED_BY_USER)
      .map(({ change }) => change.redeemableCash);
    if (returned.length === 0 && (dialog || endedSession)) return;
    expect(returned).toEqual([cents]);
    if (dialog) expect(dialog.title).toBe(NO_ANSWER);
    tally[dialog ? 'cancelledWithoutAnswer' : 'cancelled']++;
  }
}

/** Simulates redemptions, registrations and cancels with random failures. Returns how often each outcome occurred. */
export async function playRedemptions(count: number, seed: number) {
  const driver = await FaultDriver.connect({
    seed,
    phone: phones.veteran,
    on: /withdraw_request_data|cancel_withdraw_data/,
    mishaps: { 'decided meanwhile': [0.15, (struck) => struck.meanwhile(() => decideAtRandom(struck))] },
  });
  const play = new RedemptionPlay(driver);
  await driver.run(count, play.round);
  return play.tally;
}
