import { purchases } from '@/common/device/purchases';
import { finish, sleep } from '@test/connectApp';
import { ShopPhone } from '@test/ShopPhone';

import { phones } from '../../../../local_server/accounts/people';
import { damages, type Fault } from '../../../../local_server/Faults';

const BUNDLE = { bundle_code: 'coins_499', coins: 15_000 };
const RETRY = 20_000;

const upload = (type: number) => `"type":${type},"raw_data"`;

async function setUp(platform: ShopPhone['platform'] = 'ios') {
  const phone = new ShopPhone(platform);
  const { server } = phone;
  const app = await phone.launch(phones.player);
  await phone.wait(1000);
  const coinsOnServer = () => server.ledger.balancesOf(server.accounts.ofPhone(phones.player)).coins;
  const coinsBefore = coinsOnServer();
  const bundles = app.select(app.CoreSelectors.CoinBundles.activeQuarnCoinBundles);
  const bundle = bundles.find(({ bundle_code }) => bundle_code === BUNDLE.bundle_code);
  return {
    phone,
    server,
    app,
    bundle,
    logOut: () => new app.FaultDriver(server, { seed: 1, on: /^$/, phone: phones.player }).endSession('log-out'),
    buy: () => finish(app.purchaseBundle({ bundle }).then(() => sleep(1000))),
    boughtCoins: () => coinsOnServer() - coinsBefore,
    receivedTypes: () => phone.received.map(({ type }) => type),
    isCovered: () => phone.app.select(phone.app.SportsBookSelectors.getDisableIapUiUnfinishedPurchaseInProgress),
  };
}

test.each([
  ['ios', 62, [201, 202, 240, 203, 401], 0],
  ['android', 61, [201, 201, 202, 240, 203, 401], 1],
] as const)(
  'on %s a purchase is reported in order, finished and announced',
  async (platform, vendor, types, events) => {
    const { phone, server, app, buy, boughtCoins, receivedTypes } = await setUp(platform);
    const track = jest.spyOn(app.MixPanelGeneral, 'trackAndroidInAppPurchase');
    await buy();

    expect(receivedTypes()).toEqual(types);
    expect(phone.received[0]).toMatchObject({
      seq_no: 1,
      retry_counter: 1,
      queue_size: 1,
      raw_data: '{"native":[],"meta":{}}',
    });
    expect(server.shop.invoices).toMatchObject([{ vendor, state: 'paid' }]);
    expect([boughtCoins(), phone.unfinished, phone.queue]).toEqual([BUNDLE.coins, [], []]);
    expect(phone.overlays).toMatchObject([{ amount_social_coins: BUNDLE.coins }]);
    expect(track.mock.calls).toEqual(Array(events).fill([phone.paid[0]?.transactionId, 499]));
  },
);

test.each([
  [{ answer: null }, [201, 202, 341, 303], 'In-App Purchase Canceled', 'cancelled'],
  [{ answer: 'fail' }, [201, 202, 341, 303], 'In-App Purchase Error [3005]', 'declined'],
  [{ failures: { getProducts: 1 } }, [201, 302], 'In-App Purchase Error [3004]', 'unavailable'],
  [{ failures: { listUnfinished: 1 } }, [301], 'In-App Purchase Canceled', 'unavailable'],
])('with %j the user and the server are told, and nothing is credited', async (mishap, types, title, reason) => {
  const { phone, app, buy, boughtCoins, receivedTypes } = await setUp();
  Object.assign(phone, mishap);
  await buy();

  expect([receivedTypes(), boughtCoins(), phone.overlays]).toEqual([types, 0, []]);
  expect(JSON.parse(phone.received.at(-1)!.raw_data).native.message).toContain(reason);
  expect(app.AppStore.staticGetState().coreAppUI.modalDialogTitle).toBe(title);
});

test('concurrent callers share one connection, and a failed one is tried again', async () => {
  const phone = new ShopPhone('ios');
  phone.failures.connect = 1;
  const gateway = (await phone.launch(null)).InAppPurchasesBackendImpl.instance;
  for (let round = 0; round < 3; round++) await finish(Promise.all([gateway.init(), gateway.init()]));
  expect(phone.storeCalls).toEqual(['connect', 'connect']);
  expect(phone.received).toMatchObject([{ type: 351 }]);
});

test.each<[string, Fault, boolean]>([
  ['is refused', { kind: 'error', code: 30_999 }, true],
  ['gets no list', { kind: 'damagedReply', damage: damages.withoutResult }, true],
  ['gets an undecodable reply', { kind: 'damagedReply', damage: damages.truncated }, true],
  ['is lost', { kind: 'lostRequest' }, false],
  ['meets a gateway error', { kind: 'httpStatus', status: 502 }, false],
])('an event that %s five times gives way only if the server refused it', async (_, fault, givesWay) => {
  const { phone, server, buy, boughtCoins } = await setUp();
  server.faults.add({ ...fault, on: upload(202), times: Infinity });
  await buy();
  while (phone.queue.find(({ type }) => type === 202)!.retry_counter < 5) {
    expect(phone.queue[0]?.type).toBe(202);
    await phone.wait(RETRY);
  }
  expect(boughtCoins()).toBe(0);

  await phone.wait(RETRY);
  expect(boughtCoins()).toBe(givesWay ? BUNDLE.coins : 0);
  expect(phone.queue.map(({ type }) => type)).toContain(202);
});

test('a full disk does not make the queue upload without pause', async () => {
  const { phone, server, buy, receivedTypes } = await setUp();
  server.faults.add({ kind: 'lostRequest', on: upload(201), times: Infinity });
  await buy();
  server.faults.clear();
  phone.isDiskFull = true;
  await phone.wait(2 * RETRY);
  expect(receivedTypes()).toEqual([201, 201]);
});

test('a purchase that is approved after its request has failed is credited at once', async () => {
  const { phone, buy, boughtCoins } = await setUp();
  const store = jest.requireActual<typeof import('@/common/device/purchases')>('@/common/device/purchases').purchases;
  phone.answer = 'fail';
  await buy();
  phone.answer = 'pay';
  await store.request(BUNDLE.bundle_code, '');
  await phone.wait(1000);
  expect([boughtCoins(), phone.unfinished]).toEqual([BUNDLE.coins, []]);
});

test('a failing finish is tried again after growing pauses, and at once on a return to the foreground', async () => {
  const { phone, buy, isCovered } = await setUp();
  phone.failures.finish = Infinity;
  await buy();
  await phone.wait(10 * 60_000);
  const attempts = () => phone.storeCalls.filter((call) => call === 'finish').length;
  expect([attempts(), isCovered(), phone.overlays]).toEqual([5, true, []]);

  phone.failures = {};
  phone.returnToForeground();
  await phone.wait(1000);
  expect([phone.unfinished, isCovered(), phone.overlays.length]).toEqual([[], false, 1]);
  await phone.wait(10 * 60_000);
  expect(attempts()).toBe(6);
});

test('after the store has dropped its connection, only the first call fails', async () => {
  const { phone, buy, boughtCoins } = await setUp();
  phone.isConnected = false;
  await buy();
  expect(boughtCoins()).toBe(0);
  await buy();
  expect(boughtCoins()).toBe(BUNDLE.coins);
});

test('a store that never answers a reconnect blocks the user for ten seconds', async () => {
  const { phone, app, bundle, buy } = await setUp();
  phone.isConnected = false;
  await buy();
  phone.connectMillis = Infinity;
  void app.purchaseBundle({ bundle });
  const isBlocked = () => app.AppStore.staticGetState().coreAppUI.isModalProgressIndicatorVisible;
  await phone.wait(9900);
  expect(isBlocked()).toBe(true);
  await phone.wait(300);
  expect(isBlocked()).toBe(false);
});

test('a log-out while the store connects again keeps the payment sheet closed', async () => {
  const { phone, app, bundle, logOut } = await setUp();
  const { PersistentStorage, InAppPurchasesBackendImpl } = app;
  const add = PersistentStorage.addRawIAPNativeFeed;
  jest.spyOn(PersistentStorage, 'addRawIAPNativeFeed').mockImplementation(async (entry) => {
    await add(entry);
    if (entry.type !== 202) return;
    // Another call fails between the product and the payment sheet.
    Object.assign(phone, { isConnected: false, connectMillis: 3000 });
    await InAppPurchasesBackendImpl.instance.getAllNotConsumedNativePurchases().catch(() => {});
  });
  void app.purchaseBundle({ bundle });
  await phone.wait(2000);
  logOut();
  await phone.wait(3000);
  expect([phone.storeCalls.at(-1), phone.shown]).toEqual(['connect', []]);
});

test.each(['ios', 'android'] as const)(
  'on %s a purchase paid as the app was killed is credited at the next start',
  async (platform) => {
    const { phone, app, bundle, boughtCoins } = await setUp(platform);
    phone.stepsToLiveAfterPaying = 0;
    void app.purchaseBundle({ bundle });
    await phone.wait(1000);
    expect([phone.isAlive, phone.paid.length, boughtCoins()]).toEqual([false, 1, 0]);

    await phone.launch(null);
    await phone.wait(1000);
    expect([boughtCoins(), phone.unfinished]).toEqual([BUNDLE.coins, []]);
  },
);

test('an open purchase that the store does not replay is resumed when its buyer signs in', async () => {
  const { phone, buy, isCovered } = await setUp();
  phone.failures.finish = 1;
  await buy();
  await purchases.finish(phone.paid[0]!);

  await phone.launch(null);
  await phone.wait(1000);
  await phone.signIn(phones.player);
  expect(isCovered()).toBe(true);
  await phone.wait(1000);
  expect(isCovered()).toBe(false);
});

test('a purchase that is named again in a later pass is announced once, although the store refuses a second finish', async () => {
  const { phone, server, buy, receivedTypes, isCovered } = await setUp();
  server.faults.add({ kind: 'error', code: 30_999, on: upload(401), times: 5 });
  await buy();
  await finish(phone.app.InAppPurchasesBackendImpl.instance.getAllNotConsumedNativePurchases());
  await phone.wait(8 * RETRY);

  expect(phone.storeCalls.filter((call) => call === 'finish')).toHaveLength(2);
  expect([receivedTypes().includes(402), isCovered(), phone.overlays.length]).toEqual([false, false, 1]);
});

test('a purchase is announced only to the player who asked for it, even after a restart', async () => {
  const { phone, server, buy, logOut } = await setUp('android');
  const announced = () => phone.overlays.map(({ amount_social_coins }) => amount_social_coins);
  server.faults.add({ kind: 'lostRequest', on: upload(240), times: Infinity });
  await buy();
  server.faults.clear();
  logOut();
  await phone.signIn(phones.verified);
  await phone.wait(RETRY);
  expect([phone.unfinished, announced()]).toEqual([[], []]);

  await phone.launch(phones.verified);
  expect(announced()).toEqual([]);
  await phone.launch(phones.player);
  expect(announced()).toEqual([BUNDLE.coins]);
  await phone.launch(phones.player);
  expect(announced()).toEqual([]);
});

test('a purchase of an unknown invoice is announced once, to whoever is signed in next', async () => {
  const { phone, server, buy, logOut } = await setUp();
  server.faults.add({ kind: 'lostRequest', on: upload(240), times: Infinity });
  await buy();
  server.faults.clear();
  // Without this report the server names the purchase again after the restart.
  server.faults.add({ kind: 'error', code: 30_999, on: upload(401), times: Infinity });
  server.faults.add({
    kind: 'damagedReply',
    damage: (reply) => ({ ...reply, body: String(reply.body).replace(/"own_invoice_id":\d+/, '"own_invoice_id":0') }),
    times: Infinity,
  });
  logOut();
  await phone.wait(RETRY);
  expect([phone.unfinished, phone.overlays]).toEqual([[], []]);
  await phone.signIn(phones.player);
  expect(phone.overlays).toMatchObject([{ amount_social_coins: BUNDLE.coins }]);

  await phone.launch(phones.player);
  await phone.wait(8 * RETRY);
  expect(phone.storeCalls.filter((call) => call === 'finish')).toHaveLength(2);
  expect(phone.overlays).toEqual([]);
});

test('after a log-out during the upload the reply is not stored, but its transaction is finished', async () => {
  const { phone, server, app, buy, logOut } = await setUp();
  server.faults.add({ kind: 'delayedReply', millis: 5000, on: upload(203) });
  await buy();
  logOut();
  await phone.wait(5000);

  expect(app.select(app.SportsBookSelectors.getGoldCoinsBalance)).toBe(0);
  expect(server.storePurchases.transactions).toMatchObject([{ state: 'finished' }]);
});

test('an event that is added just as a pass finds the queue empty is still uploaded', async () => {
  const { phone, app, receivedTypes } = await setUp();
  const { PersistentStorage, InAppPurchasesBackendImpl } = app;
  const take = PersistentStorage.getOldestRawIAPNativeFeed;
  jest.spyOn(PersistentStorage, 'getOldestRawIAPNativeFeed').mockImplementationOnce(async () => {
    const nothing = await take();
    await InAppPurchasesBackendImpl.instance.getAllNotConsumedNativePurchases();
    return nothing;
  });
  await finish(InAppPurchasesBackendImpl.instance.init());
  await phone.wait(1000);
  expect(receivedTypes()).toEqual([201]);
});
