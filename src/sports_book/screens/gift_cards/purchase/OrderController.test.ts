import { SessionNumber } from '@/common/async/SessionNumber';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AdapterSlideGiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { sleep, connectApp, finish } from '@test/connectApp';
import { wireDeltaProfile, type WireDeltaProfile, wireProfile } from '@test/fixtures/profile';
import { wireSportsBookReply } from '@test/fixtures/replies';
import { receive, sportsBook } from '@test/fixtures/store';
import { wireGiftCardBrand, wireTransaction, wireUnfinishedOrder } from '@test/fixtures/wallet';
import { replaceNetwork } from '@test/replaceNetwork';

import { OffersPurchaseUtils } from './OffersPurchaseUtils';
import { OrderController } from './OrderController';

const fixedBrand = AdapterSlideGiftCardBrand.decode(wireGiftCardBrand(), 'brand');
const brand = { ...fixedBrand, cvc_increment: 1, cvc_max_value: 1100 };

type Records = Partial<WireDeltaProfile>;
const card = (id: number): Records => ({ d_51232_last_v3_purchase_success_transaction: wireTransaction({ id }) });
const failure = (id: number): Records => ({
  d_51231_last_v3_purchase_error_order: wireUnfinishedOrder({ id, state_category: 30317, state_code: 7 }),
});
const poll = (records: Records) => receive({ sb_delta_user_profile: wireDeltaProfile(records) });

const accepted = (records: Records = {}) => ({
  status: 200,
  body: wireSportsBookReply({ new_order: wireUnfinishedOrder({ id: 55 }), x_delta_profile: wireDeltaProfile(records) }),
});
const refused = { status: 200, body: wireSportsBookReply({}, { operation_result: { code: 30203, message: 'No' } }) };
const gatewayTimeout = { status: 504, body: '' };
type Reply = Awaited<ReturnType<Parameters<typeof replaceNetwork>[0]>>;

const STATUS = 'OffersPurchaseStateScreen';
const receipt = (id: number) => ['TransactionReceiptScreen', { transaction: expect.objectContaining({ id }) }];
const declined = [STATUS, { state: 'error', orderId: 55, stateCategory: 30317, error: 7 }];
const timedOut = [STATUS, { state: 'pending', isPurchaseTimeoutExceeded: true, orderId: 55, stateCategory: 30301 }];
const notPlaced = (isUnanswered: boolean) => [
  STATUS,
  { state: 'error', orderId: 0, stateCategory: -1, error: expect.objectContaining({ isUnanswered }) },
];

let controller: OrderController;
let leave: () => void;
let navigate: jest.SpyInstance;
let orders: { readonly data: unknown; readonly answer: (reply: Reply) => void }[];

const wait = (millis: number) => finish(sleep(millis));
const pollOverride = () => MemoryStorage.local_poll_interval_profile_during_monitor_purchase_progress;

function open() {
  controller = new OrderController();
  leave = controller.open();
}

async function pay(store = brand, amount = 1000) {
  void controller.pay(store, amount);
  await wait(1);
}

async function answer(reply: Reply, index = 0) {
  orders[index]!.answer(reply);
  await wait(1);
}

beforeEach(async () => {
  jest.restoreAllMocks();
  await connectApp({ events: 1 });
  const obj_version = sportsBook().profile.obj_version + 1;
  receive({ sb_user_profile: wireProfile({ obj_version, r_5009_v3_xpoints: 1200 }) });
  orders = [];
  replaceNetwork(
    ({ body }) =>
      new Promise((answer) => {
        const data = /"purchase_v2_order_data":(\{.*?\})/.exec(body)?.[1];
        if (data) orders.push({ data: JSON.parse(data), answer });
      }),
  );
  navigate = jest.spyOn(RootNavigation, 'navigate');
  open();
});

afterEach(() => leave());

test('two presses send one order, and the screen is locked and the poll fast until the card comes', async () => {
  await Promise.all([pay(), pay()]);
  expect([OffersPurchaseUtils.isPurchaseSatePending, controller.isConfirming.get(), pollOverride()]).toEqual([
    true,
    true,
    1000,
  ]);
  await answer(accepted());
  await pay();
  expect(orders.map(({ data }) => data)).toEqual([{ slide_brand_uuid: 'brand-1', amount_xp: 1000 }]);

  await wait(5000);
  poll(card(9));
  await wait(30_000);
  expect([navigate.mock.calls, controller.isConfirming.get(), pollOverride()]).toEqual([[receipt(9)], false, 0]);
});

test.each([
  ['below the minimum', brand, 499, 0],
  ['at the minimum', brand, 500, 1],
  ['at the maximum', brand, 1100, 1],
  ['above the maximum', brand, 1101, 0],
  ['equal to the balance', { ...brand, cvc_max_value: 5000 }, 1200, 1],
  ['above the balance', { ...brand, cvc_max_value: 5000 }, 1201, 0],
  ['that is not one of the fixed values', fixedBrand, 700, 0],
])('an amount %s', async (_, store, amount, sent) => {
  await pay(store, amount);
  expect(orders).toHaveLength(sent);
});

type Step = Reply | Records | number;

async function playOrder(steps: Step[]) {
  await pay();
  for (const step of steps) {
    if (typeof step === 'number') await wait(step);
    else if ('status' in step) await answer(step);
    else poll(step);
  }
}

test.each<[name: string, steps: Step[], screens: unknown[], pollOverride: number]>([
  ['a card in the reply itself', [accepted(card(9)), 30_000], [receipt(9)], 0],
  ['a failure in the reply itself', [accepted(failure(55)), 30_000], [declined], 0],
  ['nothing for almost 20 s', [accepted(), 19_900], [], 1000],
  ['a card after the time-out', [accepted(), 20_000, card(9)], [timedOut, receipt(9)], 0],
  ['a failure after the time-out', [accepted(), 20_000, failure(55)], [timedOut, declined], 0],
  ['a refusal', [refused], [notPlaced(false)], 0],
  ['no answer', [gatewayTimeout, 30_000], [notPlaced(true)], 1000],
  ['no answer, then the card', [gatewayTimeout, card(9)], [notPlaced(true), receipt(9)], 0],
  ['the card, then no answer', [card(9), gatewayTimeout], [receipt(9)], 0],
  ['polls that overtake each other', [accepted(), card(9), card(8), card(9)], [receipt(9)], 0],
])('an order that meets %s', async (_, steps, screens, override) => {
  await playOrder(steps);
  expect([navigate.mock.calls, pollOverride()]).toEqual([screens, override]);
  expect(OffersPurchaseUtils.isPurchaseStateGiftCardReset).toBe(false);

  leave();
  await wait(30_000);
  expect([navigate.mock.calls.length, pollOverride()]).toEqual([screens.length, 0]);
  expect(OffersPurchaseUtils.isPurchaseStateGiftCardReset).toBe(true);
});

const both = { ...failure(55), ...card(9) };

test.each<[name: string, steps: Step[], afterLeaving: unknown[]]>([
  ['a failure', [accepted(), both], [declined]],
  ['a refusal', [card(9), refused], [notPlaced(false)]],
  ['a failure and a refusal', [both, refused], [declined]],
  ['a failure, and then a logout', [accepted(), both], []],
])('a card that comes with %s: first the receipt, and the error once the shop has closed', async (_, steps, later) => {
  await playOrder(steps);
  expect(navigate.mock.calls).toEqual([receipt(9)]);

  if (later.length === 0) SessionNumber.increment();
  leave();
  leave();
  expect(navigate.mock.calls).toEqual([receipt(9), ...later]);
});

test('before the payment, a failure that comes with a card is left to the notices', () => {
  poll(both);
  expect(OffersPurchaseUtils.isPurchaseStateGiftCardReset).toBe(true);
  leave();
  expect(navigate.mock.calls).toEqual([receipt(9)]);
});

test('records that were stored before the screen opened are no outcomes, but a new one is', () => {
  leave();
  poll({ ...failure(54), ...card(8) });
  open();
  poll({ ...failure(54), ...card(8) });
  poll(card(9));
  expect(navigate.mock.calls).toEqual([receipt(9)]);
});

test("a second order gets its full 20 s, whatever was left of the first one's", async () => {
  await pay();
  await answer(accepted());
  await wait(15_000);
  poll(card(9));
  await pay();
  await answer(accepted(), 1);
  await wait(19_000);
  expect(navigate.mock.calls).toEqual([receipt(9)]);
});

test.each([
  ['leaving', () => leave()],
  ['a logout', () => SessionNumber.increment()],
])('after %s the reply changes nothing, and nothing more is sent', async (_, end) => {
  await pay();
  end();
  await answer(refused);
  await pay();
  expect([navigate.mock.calls, orders.length, pollOverride()]).toEqual([[], 1, 0]);
  expect(OffersPurchaseUtils.isPurchaseStateGiftCardReset).toBe(true);
});

test("the late reply to a closed screen's order does not end the next order", async () => {
  await pay();
  leave();
  open();
  await pay();
  await answer(refused);
  expect([navigate.mock.calls, OffersPurchaseUtils.isPurchaseSatePending, pollOverride()]).toEqual([[], true, 1000]);
});
