import { sumBy } from 'es-toolkit';

import { keyValueStore } from '@/common/device/keyValueStore';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AdapterSlideGiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { NoticeQueue } from '@/screens/gift_cards/notices/NoticeQueue';
import { OffersPurchaseUtils } from '@/screens/gift_cards/purchase/OffersPurchaseUtils';
import { OrderController } from '@/screens/gift_cards/purchase/OrderController';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SportsBookRequestFactory } from '@/server/api/SportsBookRequestFactory';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { connectApp, finish, sleep } from './connectApp';
import { FaultDriver, type Mishap } from './FaultDriver';
import { receive, select } from './fixtures/store';
import { type OpenedScreen, OrderScreens } from './OrderScreens';
import { RecordAudit, recordsIn } from './RecordAudit';
import type { Account } from '../local_server/accounts/Account';
import { phones } from '../local_server/accounts/people';
import { deltaProfileOf } from '../local_server/accounts/profile';
import { controlActions } from '../local_server/control/controlActions';
import { brands } from '../local_server/gift_cards/brands';
import type { LocalServer } from '../local_server/LocalServer';

const PLAYERS = [phones.verified, phones.nearVip];
const POLL = 'Refresh_User_Profile';
/** The app gives up waiting after 20 s, so some end just before that and some just after. */
const DURATIONS = [0, 0, 1000, 3000, 3000, 3000, 3000, 8000, 19_000, 20_000, 21_000, 30_000];
const FAILURES = [30311, 30316, 30317] as const;

/** One press of "Pay Now" that has booked nothing so far. */
interface Press {
  readonly account: Account;
  readonly brandId: string;
  readonly cents: number;
  /** What opened after it. */
  readonly opened: readonly OpenedScreen[];
}

const wasCalledFailed = ({ opened }: Press) => opened.some(({ name }) => name === 'refused');

const pollOverride = () => MemoryStorage.local_poll_interval_profile_during_monitor_purchase_progress;

/** Two players who share a phone, buy gift cards and close notices, while the network fails and rewards arrive. */
class OrderPlay {
  readonly driver: FaultDriver;
  readonly screens: OrderScreens;
  private readonly audit: RecordAudit;
  private queue!: NoticeQueue;
  private presses: Press[] = [];
  private checkedOrders = 0;
  /** Until then, no poll reaches the server. */
  private offlineUntil = 0;
  /** How often a notice has opened or closed. */
  private noticeEvents = 0;
  private closeController?: () => void;

  constructor(
    private readonly server: LocalServer,
    seed: number,
  ) {
    const during = (chance: number, work: () => unknown): Mishap => [chance, (driver) => driver.meanwhile(work)];
    this.driver = new FaultDriver(server, {
      seed,
      phone: phones.verified,
      on: /purchase_v2_order_data/,
      mishaps: {
        'log-out': during(0.02, () => this.endSession('log-out')),
        restart: during(0.02, () => this.endSession('restart')),
        'screen closed by the server': during(0.03, () => this.leaveShop()),
        'slow reply': [
          0.1,
          (driver) => driver.inject({ kind: 'delayedReply', millis: driver.random.between(0, 8000) }),
        ],
        'connection lost with the reply': [0.2, () => this.goOffline()],
        reward: during(0.15, () => this.reward()),
      },
    });
    this.audit = new RecordAudit(server);
    this.screens = new OrderScreens(server, this.audit);
    this.launch();

    let seconds = 0;
    setInterval(() => (pollOverride() || ++seconds % 10 === 0) && this.poll(), 1000);
  }

  readonly round = async () => {
    const { driver, server, account } = this;
    const { random } = driver;
    if (server.ledger.balancesOf(account).xp < 2500) server.ledger.post(account, { xp: 20_000 });
    if (random.chance(0.3)) this.reward();
    await this.wait(random.between(0, 3000));
    this.checkShopIsLeft();
    // A press on a brand does not open its amount screen while the profile shows an open order.
    if (select(SportsBookSelectors.getIsPurchaseProcessing)) return;

    await this.visitShop();
    if (random.chance(0.06)) await this.startAnotherSession();
    const isQuiet = random.chance(0.3);
    if (isQuiet) await this.catchUp();
    this.checkOrders();
    if (isQuiet) this.checkWallet();
  };

  /** Lets everything arrive, and the player read every notice. */
  async catchUp() {
    const { server, audit } = this;
    await this.driver.settle();
    this.offlineUntil = 0;
    while (server.giftCards.openCountOf(this.account)) await this.wait(3000);
    await finish(PrivateCoreApi.safeBackgroundGetLastTransactions());
    for (let before = -1; before < this.noticeEvents || this.queue.shown.get();) {
      before = this.noticeEvents;
      // Longer than the pause between two notices.
      await this.wait(1100);
    }

    audit.checkNoneIsLost();
    expect(recordsIn(deltaProfileOf(this.account, server)).filter(([, id]) => !audit.hasArrived(id))).toEqual([]);
  }

  checkOrders() {
    const { ledger, giftCards, accounts } = this.server;
    expect(this.audit.faults).toEqual([]);

    for (const { account, brand, cents } of giftCards.booked.slice(this.checkedOrders)) {
      const fitting = this.presses.filter(
        (press) => press.account === account && press.brandId === brand.wire.b_uuid && press.cents === cents,
      );
      const press = fitting.find((press) => !wasCalledFailed(press)) ?? fitting[0];
      expect({ hasOwnPress: !!press, wasCalledFailed: !!press && wasCalledFailed(press) }).toEqual({
        hasOwnPress: true,
        wasCalledFailed: false,
      });
      this.presses = this.presses.filter((other) => other !== press);
    }
    this.checkedOrders = giftCards.booked.length;
    if (!this.driver.hasStragglers) this.presses = [];

    for (const account of PLAYERS.map((phone) => accounts.ofPhone(phone))) {
      const cards = sumBy(ledger.entriesOf(account), ({ row }) => row?.user_gift_card?.amount_denomination ?? 0);
      const open = sumBy(giftCards.ordersOf(account), ({ state, cents }) => (state === 'open' ? cents : 0));
      expect(this.xpGivenTo(account) - ledger.balancesOf(account).xp).toBe(cards + open);
    }
  }

  checkWallet() {
    const { ledger, giftCards } = this.server;
    const listed = select(CoreSelectors.Transactions.lastVisualTransactions).flatMap((entry) =>
      'user_gift_card' in entry && entry.user_gift_card ? entry.id : [],
    );
    const issued = giftCards
      .ordersOf(this.account)
      .flatMap(({ state, update }) => (state === 'issued' ? update.id : []));
    expect(listed.sort().join()).toBe(issued.join());
    expect(select(SportsBookSelectors.getXPBalance)).toBe(ledger.balancesOf(this.account).xp);
  }

  private get account() {
    return this.server.accounts.ofPhone(this.driver.phone);
  }

  /** Every gain of XP but the returns of failed orders. */
  private xpGivenTo(account: Account) {
    const returns = new Set(this.server.giftCards.ordersOf(account).map(({ update }) => update.id));
    const entries = this.server.ledger.entriesOf(account);
    return sumBy(entries, ({ id, change: { xp = 0 } }) => (returns.has(id) ? 0 : Math.max(0, xp)));
  }

  private wait(millis: number) {
    return finish(sleep(millis));
  }

  private async visitShop() {
    const { driver, server, audit, account } = this;
    const { random } = driver;
    const brand = AdapterSlideGiftCardBrand.decode(random.pick(brands).wire, 'brand');
    const typed = brand.cvc_min_value + Math.floor(random.between(0, 2000));
    const cents = brand.cvc_increment === 1 ? typed : random.pick(brand.cvc_denominations.slice(0, 3));

    const controller = new OrderController();
    const opened: OpenedScreen[] = (this.screens.opened = []);
    this.closeController = controller.open();
    audit.isBeforePayment = true;
    if (random.chance(0.1)) this.orderElsewhere();
    if (random.chance(0.3)) void PrivateCoreApi.safeBackgroundRefreshUserProfile();
    await this.wait(random.between(0, 2000));
    // The player cannot pay on a covered screen, and closing the cover leaves the shop.
    if (opened.length > 0) this.screens.tally.outcomeBeforePayment++;
    if (opened.length > 0 || cents > select(SportsBookSelectors.getXPBalance)) return this.leaveShop();

    audit.isBeforePayment = false;
    server.giftCards.nextEnding = this.randomEnding();
    this.presses.push({ account, brandId: brand.b_uuid, cents, opened });
    const { exchanges, endedSession, dialog } = await driver.press(() => controller.pay(brand, cents));
    expect(exchanges.filter(({ fate }) => fate !== 'tokenRejected').length).toBeLessThanOrEqual(1);
    expect(dialog).toBeNull();
    if (endedSession) return this.receiveSignInReply();

    for (let seconds = 0; controller.isConfirming.get(); seconds++) {
      expect(seconds).toBeLessThanOrEqual(21);
      if (random.chance(0.03)) this.reward();
      if (random.chance(0.01)) return this.startAnotherSession();
      await this.wait(1000);
    }
    if (this.screens.opened) expect(opened).not.toEqual([]);
    await this.wait(random.between(0, random.pick([1000, 1000, 12_000])));
    this.leaveShop();
    this.checkShopIsLeft();
  }

  private leaveShop(what: 'shop' | 'app' = 'shop') {
    this.screens.leave(what, this.closeController);
    this.audit.isBeforePayment = false;
  }

  private checkShopIsLeft() {
    expect({
      pollOverride: pollOverride(),
      isStateReset: OffersPurchaseUtils.isPurchaseStateGiftCardReset,
      isHeld: MemoryStorage.is_blocking_operation_in_progress,
    }).toEqual({ pollOverride: 0, isStateReset: true, isHeld: false });
  }

  private launch() {
    this.audit.followStore();
    const queue = (this.queue = new NoticeQueue());
    queue.shown.subscribe(() => {
      const notice = queue.shown.get();
      this.noticeEvents++;
      if (!notice) return;
      this.screens.noteNotice(notice);
      const close = () => queue.shown.get() === notice && queue.closeCurrentNotification();
      setTimeout(close, this.driver.random.between(200, 4000));
    });
    queue.start();
  }

  private endSession(how: 'log-out' | 'restart') {
    const { driver } = this;
    if (how === 'restart') this.queue.stop();
    else driver.phone = driver.random.pick(PLAYERS);
    driver.endSession(how);
    this.audit.noteSessionEnd();
    if (this.queue.shown.get()) this.audit.faults.push('A notice outlasted its session');
    this.leaveShop(how === 'restart' ? 'app' : 'shop');
    if (how === 'restart') this.launch();
  }

  private async startAnotherSession() {
    this.endSession(this.driver.random.pick(['log-out', 'restart']));
    await this.driver.signInIfEnded();
    this.receiveSignInReply();
  }

  /** The driver's sign-in loads the profile without its delta. */
  private receiveSignInReply() {
    const known = SportsBookRequestFactory.buildProfileMeta();
    receive({ sb_delta_user_profile: deltaProfileOf(this.account, this.server, known) });
  }

  /** Does not wait for the previous poll, so that replies overtake each other. */
  private poll() {
    const { random } = this.driver;
    const { faults } = this.server;
    if (!select(AppSelectors.isAuthenticated)) return;
    if (Date.now() < this.offlineUntil) return;
    if (random.chance(0.05)) faults.add({ on: POLL, kind: 'lostReply' });
    else if (random.chance(0.25)) faults.add({ on: POLL, kind: 'delayedReply', millis: random.between(0, 12_000) });
    void PrivateCoreApi.safeBackgroundRefreshUserProfile();
  }

  /** The same player orders on another phone. */
  private orderElsewhere() {
    const { server, account } = this;
    const [brandId, cents] = ['bramble-bean', 500];
    if (server.giftCards.openCountOf(account) || server.ledger.balancesOf(account).xp < cents) return;
    server.giftCards.nextEnding = this.randomEnding();
    server.giftCards.place(account, { slide_brand_uuid: brandId, amount_xp: cents });
    this.presses.push({ account, brandId, cents, opened: [] });
  }

  private randomEnding() {
    const { random } = this.driver;
    return { after: random.pick(DURATIONS), failure: random.chance(0.3) ? random.pick(FAILURES) : undefined };
  }

  /** The app learns nothing of the order, so the player can start another while it is open or has ended unseen. */
  private goOffline() {
    const { driver } = this;
    driver.inject({ kind: 'lostReply' });
    driver.inject({ kind: 'lostRequest', on: POLL });
    this.offlineUntil = Date.now() + driver.random.between(0, 30_000);
  }

  private reward() {
    const { server } = this;
    const { random } = this.driver;
    for (let count = random.pick([1, 1, 2, 3]); count > 0; count--) {
      const account = server.accounts.ofPhone(random.pick([this.driver.phone, ...PLAYERS]));
      const kind = random.pick([4115, 4116, 4117, 4050, 4142] as const);
      // Completing all challenges also pays an XP bonus from time to time.
      if (kind === 4050) server.ledger.post(account, { xp: 300 }, { type: kind });
      else if (kind === 4142) server.ledger.post(account, { redeemableCash: 5000 }, { type: kind });
      else controlActions.creditCash.run(server, { account, cents: 250, kind });
    }
    // As when the app returns to the foreground.
    if (random.chance(0.6) && select(AppSelectors.isAuthenticated))
      void PrivateCoreApi.safeBackgroundGetLastTransactions();
  }
}

/** Simulates gift-card orders and rewards with random failures. Returns how often each screen and notice was shown. */
export async function playOrders(count: number, seed: number) {
  keyValueStore.clearAll();
  const { server } = await connectApp({ seed, events: 1 });
  const play = new OrderPlay(server, seed);
  await play.driver.run(count, play.round);
  await play.catchUp();
  play.checkOrders();
  play.checkWallet();
  return play.screens.tally;
}
