import { keyValueStore } from '@/common/device/keyValueStore';
import type { Purchases, PurchaseToFinish } from '@/common/device/purchases.types';
import type { PurchasedCoins } from '@/common/overlays/SuccessPurchaseModalService';
import type { RawNativeFeedEntry } from '@/common/storage/rawNativeFeedQueue';

import { finish, sleep } from './connectApp';
import { SAMPLE_MILLIS } from './fixtures/sample';
import { freshProcess } from './freshProcess';
import { LocalServer } from '../local_server/LocalServer';

type StoreCall = Exclude<keyof Purchases, 'listen'>;
export type ShopApp = typeof import('./shopApp');

type Overlay = PurchasedCoins & { readonly iap_transactionId?: string };

const QUEUE = '@PROP_SET_RAW_IAP_NATIVE_FEED';
const STORE_LATENCY_MILLIS = 40;

/** Loaded once, because they are slow to load and hold no state of the app. */
const SHARED_MODULES = [
  ...['array', 'function', 'math', 'object', 'predicate'].map((part) => `es-toolkit/${part}`),
  '@react-navigation/native',
  'axios',
  'fflate',
  '../local_server/LocalServer',
  '../local_server/accounts/profile',
];

/**
 * A phone with the browser's simulated store, and a local server, on simulated time. Each `launch` loads the app's
 * modules anew; only the storage and the store's purchases survive.
 */
export class ShopPhone {
  readonly server: LocalServer;
  app!: ShopApp;
  /** What the user answers in the store's payment sheet; null cancels. */
  answer: string | null = 'pay';
  isDiskFull = false;
  /** How many of the next calls of each kind fail. */
  failures: Partial<Record<StoreCall, number>> = {};
  /** The app is killed after this many more steps: writes to the storage, and starts and ends of store calls. */
  stepsToLive = Infinity;
  /** The same, counted from the next payment. */
  stepsToLiveAfterPaying = Infinity;
  onKill = () => {};
  /** Android drops the connection when the store app updates itself. Only `connect` works then. */
  isConnected = false;
  /** How long the next connect takes. At `Infinity` the store never answers it. */
  connectMillis = 0;

  readonly storeCalls: StoreCall[] = [];
  readonly paid: PurchaseToFinish[] = [];
  readonly finishedUnnamed: string[] = [];
  readonly queuedSeqNos = new Set<number>();
  /** The events that the server has handled. */
  readonly received: RawNativeFeedEntry[] = [];
  /** The success overlays since the last launch. */
  overlays: Overlay[] = [];
  /** Every success overlay and payment sheet that has opened, with the user who was signed in. */
  readonly shown: { readonly userId: number; readonly transactionId?: string }[] = [];

  private process = { isAlive: false };
  private goTo!: ReturnType<typeof freshProcess>['goTo'];
  private readonly named = new Set<string>();

  constructor(
    readonly platform: 'ios' | 'android',
    seed = 1,
  ) {
    jest.useFakeTimers({ now: SAMPLE_MILLIS, doNotFake: ['setImmediate', 'nextTick'] });
    jest.clearAllTimers();
    keyValueStore.clearAll();
    globalThis.prompt = () => this.answer;
    for (const name of SHARED_MODULES) jest.setMock(name, jest.requireActual(name));

    this.server = new LocalServer({ events: 1, seed });
    const { storePurchases } = this.server;
    const receive = storePurchases.receive.bind(storePurchases);
    storePurchases.receive = (event, installToken) => {
      const toFinish = receive(event, installToken);
      this.received.push(event);
      for (const { iap_transactionId } of toFinish) this.named.add(iap_transactionId);
      return toFinish;
    };
  }

  get isAlive() {
    return this.process.isAlive;
  }

  get queue(): RawNativeFeedEntry[] {
    return JSON.parse(keyValueStore.getString(QUEUE) ?? '[]');
  }

  get unfinished(): PurchaseToFinish[] {
    return JSON.parse(keyValueStore.getString('browser.unfinishedPurchases') ?? '[]');
  }

  /** Kills the running app, and starts it again as this user, or signed out. */
  async launch(phoneNumber: string | null) {
    this.kill();
    const process = (this.process = { isAlive: true });
    this.overlays = [];
    this.isConnected = false;
    this.goTo = freshProcess().goTo;
    jest.setMock('@/common/device/platform', { platformName: this.platform });
    jest.setMock('@/common/device/keyValueStore', { keyValueStore: this.storageOf(process) });
    jest.setMock('@/common/device/purchases', { purchases: this.storeOf(process) });

    const app = (this.app = jest.requireActual<ShopApp>('./shopApp'));
    app.replaceNetwork((call) => (process.isAlive ? this.server.handle(call) : Promise.reject(new Error('killed'))));
    app.SuccessPurchaseModalService.ref.current = {
      onShow: (overlay: Overlay) => {
        if (!process.isAlive) return;
        this.overlays.push(overlay);
        this.recordViewer(overlay.iap_transactionId);
      },
    };
    await app.PersistentStorage.initOnStartup();
    await finish(app.PublicCoreApi.nonBlockingNoErrorModalInitPublicData());
    if (phoneNumber) await this.signIn(phoneNumber);
    app.MemoryStorage.enableBackgroundRefresh = true;
    void app.InAppPurchasesBackendImpl.instance.init();
    return app;
  }

  async signIn(phoneNumber: string) {
    this.app.signIn(this.server, phoneNumber);
    await finish(this.app.PrivateCoreApi.safeBackgroundRefreshUserProfile());
  }

  /** The killed app's code may still run, but no longer reaches the storage, the store or the server. */
  kill() {
    if (!this.process.isAlive) return;
    this.process.isAlive = false;
    this.onKill();
  }

  returnToForeground() {
    this.goTo('background');
    this.goTo('active');
  }

  wait = (millis: number) => finish(sleep(millis));

  private recordViewer(transactionId?: string) {
    this.shown.push({ userId: this.app.select(this.app.CoreSelectors.userId), transactionId });
  }

  private survivesStep(process: { isAlive: boolean }) {
    if (process.isAlive && this.stepsToLive-- <= 0) {
      this.stepsToLive = Infinity;
      this.kill();
    }
    return process.isAlive;
  }

  private storageOf(process: { isAlive: boolean }): typeof keyValueStore {
    return {
      ...keyValueStore,
      set: (key, value) => {
        const isAppKey = key.startsWith('@');
        if (isAppKey && (!this.survivesStep(process) || this.isDiskFull)) throw new Error('Not written');
        keyValueStore.set(key, value);
        if (key === QUEUE) for (const { seq_no } of this.queue) this.queuedSeqNos.add(seq_no);
      },
    };
  }

  private storeOf(process: { isAlive: boolean }): Purchases {
    const store = jest.requireActual<{ purchases: Purchases }>('@/common/device/purchases').purchases;
    const step = () => (this.survivesStep(process) ? undefined : new Promise(() => {}));
    const call = async <Result>(name: StoreCall, work: () => Promise<Result>) => {
      await sleep(STORE_LATENCY_MILLIS);
      await step();
      this.storeCalls.push(name);
      if (name === 'connect') {
        const millis = this.connectMillis;
        this.connectMillis = 0;
        await (millis === Infinity ? new Promise(() => {}) : sleep(millis));
        this.isConnected = !this.failures.connect;
      }
      if (this.failures[name] || !this.isConnected) {
        if (this.failures[name]) this.failures[name]--;
        throw Object.assign(new Error('The store is unavailable.'), { code: 'service-error' });
      }
      const result = await work();
      await sleep(STORE_LATENCY_MILLIS);
      await step();
      return result;
    };
    return {
      listen: store.listen,
      connect: () => call('connect', store.connect),
      listUnfinished: () => call('listUnfinished', store.listUnfinished),
      getProducts: (productId) => call('getProducts', () => store.getProducts(productId)),
      request: (...order) => {
        if (process.isAlive) this.recordViewer();
        return call('request', async () => {
          const purchase = await store.request(...order);
          this.paid.push(purchase as PurchaseToFinish);
          this.stepsToLive = Math.min(this.stepsToLive, this.stepsToLiveAfterPaying);
          this.stepsToLiveAfterPaying = Infinity;
          return purchase;
        });
      },
      finish: (purchase) =>
        call('finish', () => {
          if (!this.named.has(purchase.transactionId)) this.finishedUnnamed.push(purchase.transactionId);
          return store.finish(purchase);
        }),
    };
  }
}
