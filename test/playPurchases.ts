import { uniq } from 'es-toolkit/array';

import { UIConstants } from '@/common/codes/AppEnumerations';
import { BundleObtainMethod, TransactionType } from '@/common/codes/ServerEnumerations';

import { sleep } from './connectApp';
import type { FaultDriver, Mishap } from './FaultDriver';
import { SAMPLE_MILLIS } from './fixtures/sample';
import { ShopPhone } from './ShopPhone';
import type { Account } from '../local_server/accounts/Account';
import { phones } from '../local_server/accounts/people';
import { controlActions } from '../local_server/control/controlActions';
import { damages, type Fault } from '../local_server/Faults';
import { Random } from '../local_server/Random';
import { RefusalCode } from '../local_server/Refusal';
import type { ObtainOrder } from '../local_server/shop/Shop';

const PRESSES_BETWEEN_CHECKS = 50;
const USERS = [phones.verified, phones.player];
const STORE_ROWS = [
  TransactionType.CONST_4005_PURCHASE_VIA_GOOGLE_IAP,
  TransactionType.CONST_4006_PURCHASE_VIA_APPLE_IAP,
];

const UPLOAD_FAULTS: readonly Fault[] = [
  { kind: 'lostRequest' },
  { kind: 'lostReply' },
  { kind: 'delay', millis: 34_000 },
  { kind: 'delayedReply', millis: 900 },
  { kind: 'damagedReply', damage: damages.withoutResult },
  { kind: 'error', code: RefusalCode.outsideLimits, times: 7 },
];

/** A user who buys in the store, buys with XP and claims, on a phone where everything goes wrong. */
class ShopPlay {
  readonly tally = {
    paidInStore: 0,
    notPaidInStore: 0,
    killedAfterPaying: 0,
    boughtWithXp: 0,
    bookedWithoutAnswer: 0,
    claimed: 0,
    loggedOut: 0,
  };

  private readonly phone: ShopPhone;
  private readonly random: Random;
  private driver!: FaultDriver;
  private death!: Promise<void>;
  /** The user whom the running app signs in again after a log-out. */
  private user: string = phones.verified;
  /** By transaction id. */
  private readonly orders = new Map<string, { readonly buyer: Account; readonly code: string }>();
  private readonly booked: ObtainOrder[] = [];
  private readonly claimedToday = new Set<Account>();
  /** The transactions whose buyer has been told. */
  private readonly announced: string[] = [];
  private hasLoggedOut = false;

  constructor(platform: ShopPhone['platform'], seed: number) {
    this.phone = new ShopPhone(platform, seed);
    this.random = new Random(seed);
    const { shop } = this.phone.server;
    const obtain = shop.obtain.bind(shop);
    shop.obtain = (account, order) => {
      obtain(account, order);
      this.booked.push(order);
    };
  }

  async press() {
    const { phone, random } = this;
    while (!phone.isAlive) await this.launch();
    const { account } = this;
    await random.pick([this.buyInStore, this.buyInStore, this.buyWithXp, this.claim])();
    this.checkViewers(account);
    await phone.wait(random.pick([100, 1000, 25_000]));
    // The next purchase reports leftovers too, which would hide a restart that does not.
    if (!phone.isAlive && random.chance(0.5)) await this.check();
  }

  /** Stops the faults, restarts the app, and checks that nothing is lost or stuck. */
  async check() {
    const { phone } = this;
    const { server } = phone;
    Object.assign(phone, { failures: {}, connectMillis: 0, stepsToLive: Infinity, stepsToLiveAfterPaying: Infinity });
    phone.kill();
    await phone.wait(40_000);
    await this.launch();
    await phone.wait(60_000);
    // If an iPhone has finished a purchase but not reported it, it notices that when the buyer's profile arrives.
    for (const user of USERS) {
      this.driver.endSession('log-out');
      this.user = this.driver.phone = user;
      await this.driver.signInIfEnded();
      await phone.signIn(user);
      await phone.wait(30_000);
    }

    const outcomes = server.storePurchases.transactions.map(({ id, state, credit }) => [
      id,
      { state, buyer: credit?.invoice.account.id, code: credit?.invoice.offer.bundle.bundle_code },
    ]);
    const expected = [...this.orders].map(([id, { buyer, code }]) => [
      id,
      { state: 'finished', buyer: buyer.id, code },
    ]);
    expect(Object.fromEntries(outcomes)).toEqual(Object.fromEntries(expected));
    const entries = USERS.flatMap((user) => server.ledger.entriesOf(server.accounts.ofPhone(user)));
    // The opening balances are booked as store purchases too.
    const credits = entries.filter(({ row, at }) => at > SAMPLE_MILLIS && row && STORE_ROWS.includes(row.type));
    expect(credits).toHaveLength(phone.paid.length);

    const received = new Set(phone.received.map(({ seq_no }) => seq_no));
    const { select, SportsBookSelectors, MemoryStorage, AppStore } = phone.app;
    expect({
      unfinished: phone.unfinished,
      finishedUnnamed: phone.finishedUnnamed,
      queue: phone.queue,
      lostEvents: [...phone.queuedSeqNos].filter((seqNo) => !received.has(seqNo)),
    }).toEqual({ unfinished: [], finishedUnnamed: [], queue: [], lostEvents: [] });
    expect({
      isCovered: select(SportsBookSelectors.getDisableIapUiUnfinishedPurchaseInProgress),
      isHeld: MemoryStorage.is_blocking_operation_in_progress,
      isOverlayUp: AppStore.staticGetState().coreAppUI.isModalProgressIndicatorVisible,
    }).toEqual({ isCovered: false, isHeld: false, isOverlayUp: false });
    this.checkBalances();

    this.checkViewers(null);
    expect(this.announced).toEqual(expect.arrayContaining([...this.orders.keys()]));
  }

  /** Whatever opened belongs to the buyer of its transaction or, without one, to the user who has pressed a button. */
  private checkViewers(user: Account | null) {
    for (const { userId, transactionId } of this.phone.shown.splice(0)) {
      const owner = transactionId ? this.orders.get(transactionId)?.buyer : user;
      expect(userId).toBe(owner?.id);
      if (transactionId) this.announced.push(transactionId);
    }
    expect(this.announced).toEqual(uniq(this.announced));
  }

  private get account() {
    return this.phone.server.accounts.ofPhone(this.user);
  }

  private async launch() {
    const { phone, random } = this;
    this.user = random.pick(USERS);
    const startsSignedOut = random.chance(0.3);
    await phone.launch(startsSignedOut ? null : this.user);
    if (startsSignedOut) {
      await phone.wait(random.pick([100, 2000]));
      await phone.signIn(this.user);
    }
    if (!phone.isAlive) return;

    const on = /Obtain_Bundle|Initiate_Bundle_Purchase|raw_iap_native_feed/;
    const scenario = { seed: random.between(1, 1e9), on, phone: this.user, mishaps: this.mishaps };
    const driver = (this.driver = new phone.app.FaultDriver(phone.server, scenario));
    this.death = new Promise((resolve) => (phone.onKill = () => resolve(driver.kill())));
  }

  private readonly mishaps: Record<string, Mishap> = {
    'log-out': [
      0.06,
      (driver) => {
        // Most replies are too quick for a log-out to come between.
        if (this.random.chance(0.5)) driver.inject({ kind: 'delayedReply', millis: 900, on: /Obtain|Initiate/ });
        return driver.meanwhile(() => this.changeUser());
      },
    ],
    restart: [0.015, (driver) => driver.meanwhile(() => this.phone.kill())],
    'killed at a step': [0.04, () => (this.phone.stepsToLive = this.random.between(0, 40))],
    'killed soon after paying': [0.1, () => (this.phone.stepsToLiveAfterPaying = this.random.between(0, 22))],
    // The common faults hit only the first request of a press.
    'upload fails': [
      0.4,
      (driver) => {
        const type = this.random.pick([201, 240, 203, 401]);
        driver.inject({ ...this.random.pick(UPLOAD_FAULTS), on: `"type":${type},"raw_data"` });
      },
    ],
    'invoice fails': [0.08, (driver) => driver.inject({ ...this.random.pick(UPLOAD_FAULTS), on: 'Initiate_Bundle' })],
    'finish fails': [0.08, () => (this.phone.failures.finish = this.random.pick([1, 3]))],
    'store fails': [
      0.06,
      () =>
        (this.phone.failures[this.random.pick(['connect', 'listUnfinished', 'getProducts', 'request'] as const)] = 1),
    ],
    'store drops its connection': [
      0.06,
      () =>
        Object.assign(this.phone, { isConnected: false, connectMillis: this.random.pick([0, 400, 3000, Infinity]) }),
    ],
  };

  /** The next user signs in while the press goes on, or after it. */
  private async changeUser() {
    if (!this.phone.isAlive) return;
    this.hasLoggedOut = true;
    this.driver.endSession('log-out');
    this.user = this.driver.phone = this.random.pick(USERS);
    if (this.random.chance(0.5)) await this.driver.signInIfEnded();
  }

  /** Presses a button, and then leaves the faults in place for a while, because the uploads go on. */
  private async pressButton(work: () => Promise<unknown>) {
    const button = this.phone.app.oneAtATime(work);
    const millis = this.random.pick([0, 500, 25_000, 130_000]);
    this.hasLoggedOut = false;
    const { dialog } = await this.driver.press(() => Promise.race([button().then(() => sleep(millis)), this.death]));
    if (this.hasLoggedOut) {
      this.tally.loggedOut++;
      expect(dialog).toBeNull();
      if (this.phone.isAlive) await this.phone.signIn(this.user);
    }
    return { dialog, wasCutShort: this.hasLoggedOut || !this.phone.isAlive };
  }

  private readonly buyInStore = async () => {
    const { phone, random, tally, account } = this;
    const { select, CoreSelectors, purchaseBundle } = phone.app;
    const bundle = random.pick(select(CoreSelectors.CoinBundles.activeQuarnCoinBundles));
    const paidBefore = phone.paid.length;
    phone.answer = random.pick(['pay', 'pay', 'pay', 'pay', 'pay', 'pay', 'fail', null]);
    const { dialog, wasCutShort } = await this.pressButton(() => purchaseBundle({ bundle }));

    const [paid, ...paidAgain] = phone.paid.slice(paidBefore);
    expect(paidAgain).toEqual([]);
    if (!wasCutShort) expect(dialog === null).toBe(!!paid);
    tally[paid ? 'paidInStore' : 'notPaidInStore']++;
    if (paid && !phone.isAlive) tally.killedAfterPaying++;
    if (paid) this.orders.set(paid.transactionId, { buyer: account, code: bundle.bundle_code });
    // After a crash the server goes by the last invoice, so a late one must not arrive during the next purchase.
    else await this.driver.settle();
  };

  private readonly buyWithXp = async () => {
    const { phone, random, tally } = this;
    const { select, CoreSelectors, CoreUpdateCurrencyMode, purchaseBundle } = phone.app;
    const isCash = phone.platform === 'ios' && this.user === phones.verified && random.chance(0.5);
    const { activeQuarnCashBundles, activeQuarnCoinBundles } = CoreSelectors.CoinBundles;
    const offered = select(isCash ? activeQuarnCashBundles : activeQuarnCoinBundles);
    const bundle = random.pick(offered.filter(({ level_2_data }) => level_2_data?.length !== 0));
    const bundleBonus = bundle.level_2_data && random.pick(bundle.level_2_data);
    if (isCash) CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__331__CASH);
    if (random.chance(0.9)) phone.server.ledger.post(this.account, { xp: bundle.price_in_cents });

    const [bookedBefore, shownBefore] = [this.booked.length, phone.overlays.length];
    const { dialog, wasCutShort } = await this.pressButton(() =>
      purchaseBundle({ bundle, bundleBonus, selectedPurchaseOption: { type: 'XP', isSelected: true } }),
    );
    await this.driver.settle();

    const booked = this.booked.slice(bookedBefore).map(({ bundle_code }) => bundle_code);
    const wasShown = phone.overlays.slice(shownBefore).includes(bundle);
    if (booked.length > 0 || wasShown) expect(booked).toEqual([(bundleBonus ?? bundle).bundle_code]);
    if (wasCutShort) return;
    expect(dialog === null).toBe(wasShown);
    if (wasShown) {
      tally.boughtWithXp++;
      this.checkBalances('xp');
    } else if (booked.length > 0) {
      tally.bookedWithoutAnswer++;
      expect(dialog?.title).toBe('No Answer');
    }
  };

  private readonly claim = async () => {
    const { phone, account } = this;
    if (this.random.chance(0.5)) {
      controlActions.endFreeBundleWait.run(phone.server, { account });
      this.claimedToday.delete(account);
    }
    const bookedBefore = this.booked.length;
    let wasGranted = false;
    const { dialog, wasCutShort } = await this.pressButton(
      async () => (wasGranted = await phone.app.claimFreeBundle()),
    );
    await this.driver.settle();

    const booked = this.booked.slice(bookedBefore).map(({ obtain_method }) => obtain_method);
    if (booked.length === 0 && !wasGranted) return;
    expect([booked, this.claimedToday.has(account)]).toEqual([
      [BundleObtainMethod.CONST_77091_CLAIM_FREE_BUNDLE],
      false,
    ]);
    if (!wasGranted && !wasCutShort) expect(dialog?.title).toBe('No Answer');
    this.claimedToday.add(account);
    this.tally.claimed++;
  };

  private checkBalances(only?: 'xp') {
    const { select, SportsBookSelectors, CoreSelectors } = this.phone.app;
    const { coins, pendingCash, redeemableCash, xp } = this.phone.server.ledger.balancesOf(this.account);
    expect(select(SportsBookSelectors.getXPBalance)).toBe(xp);
    if (only) return;
    expect(select(SportsBookSelectors.getGoldCoinsBalance)).toBe(coins);
    expect(select(CoreSelectors.Balances.totalQuarnCashBalance)).toBe(pendingCash + redeemableCash);
  }
}

/** Simulates store purchases, XP purchases and claims with random failures. Returns how often each outcome occurred. */
export async function playPurchases(platform: ShopPhone['platform'], count: number, seed: number) {
  const play = new ShopPlay(platform, seed);
  for (let press = 1; press <= count; press++) {
    try {
      await play.press();
      if (press % PRESSES_BETWEEN_CHECKS === 0 || press === count) await play.check();
    } catch (error) {
      throw new Error(`Seed ${seed}, press ${press}`, { cause: error });
    }
  }
  return play.tally;
}
