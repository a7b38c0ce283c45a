/*
 * Replays the store events that a phone uploads and checks which invoice they credit. Type 240
 * reports a purchase, 203 answers a purchase request, 201 lists the available purchases and 401
 * reports a finish; StorePurchases has no case for 303 and 402, so they only return the open
 * payments. The order of invoices, payments and uploads is what each test varies, and the buyer's
 * coins show the result.
 */
import { ApiSportsBook } from '@/server/api/ApiSportsBook';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SportsBookRequestFactory as Requests } from '@/server/api/SportsBookRequestFactory';
import { connectApp, finish } from '@test/connectApp';
import { enterAs } from '@test/enterAs';

import { phones } from '../accounts/people';
import { SECOND } from '../Clock';

const APPLE = 62;

async function setUp() {
  const { server } = await connectApp({ phone: phones.player });
  const buyer = server.accounts.ofPhone(phones.player);
  const eventOf = (type: number, native: unknown, meta: object = {}) => ({
    seq_no: 1,
    stamp: Date.now(),
    retry_counter: 1,
    retry_stamp: Date.now(),
    queue_size: 1,
    type,
    raw_data: JSON.stringify({ native, meta }),
  });
  return {
    server,
    // The subtracted number is the player's coin balance at the start, so it must follow any
    // change to that account's initial data.
    boughtCoins: () => server.ledger.balancesOf(buyer).coins - 104_350,

    async invoice(price_in_cents: number) {
      // Separates the invoices in time, because recovery compares createdAt with the time of
      // payment.
      jest.advanceTimersByTime(SECOND);
      const order = { bundle_code: `coins_${price_in_cents}`, price_in_cents, vendor_code: APPLE, payment_token: '' };
      const { response } = await finish(PrivateCoreApi.safeBlockingInitiateBundlePurchase(order));
      return { own_invoice_id: response!.own_invoice_id };
    },

    // The fixed id makes repeated reports one transaction. The product matches no bundle code used
    // here, so recovery considers all open invoices. The date is taken at the call, so the order
    // of calls matters.
    pay: () => ({ transactionId: 'store-1', productId: 'development.product', transactionDate: Date.now() }),

    upload: (...event: Parameters<typeof eventOf>) => {
      const request = Requests.create_for_OPERATION__49__PRIVATE_UPLOAD_RAW_IAP_NATIVE_FEED(eventOf(...event));
      return finish(ApiSportsBook.sendPrivateRequest(request, 'test'));
    },

    uploadSignedOut: (...event: Parameters<typeof eventOf>) => {
      const request = Requests.create_for_OPERATION__52__PUBLIC_UPLOAD_RAW_IAP_NATIVE_FEED(eventOf(...event));
      return finish(ApiSportsBook.sendPublicRequest(request, 'test'));
    },
  };
}

test('a purchase is credited once, and is named and open until its finish is reported', async () => {
  const { invoice, pay, upload, boughtCoins } = await setUp();
  const meta = await invoice(499);
  const purchase = pay();
  // The next invoice exists before the events of the first purchase arrive.
  await invoice(999);
  // No invoice is announced yet, so the purchase stays unmatched. The 203 then names the 499
  // invoice, although the 999 one is newer.
  await upload(240, purchase);
  const [serverdata] = (await upload(203, purchase, meta)).iap_payments_to_finish!.data;
  expect(serverdata).toMatchObject({ ...meta, iap_transactionId: 'store-1', amount_social_coins: 15_000 });

  // The transaction is already open, so this repeat credits nothing, and the 402 does not finish
  // it.
  await upload(203, purchase, meta);
  await upload(402, {}, { serverdata });
  const open = { iap_payments_to_finish: { data: [serverdata] }, profile: { open_iap_purchases_count: 1 } };
  expect(await upload(201, [purchase])).toMatchObject(open);
  await upload(401, true, { serverdata });
  const closed = { iap_payments_to_finish: { data: [] }, profile: { open_iap_purchases_count: 0 } };
  expect(await upload(240, purchase)).toMatchObject(closed);
  expect(boughtCoins()).toBe(15_000);
});

// If the 240 comes first, the 203 takes the latest unmatched transaction; if the 203 comes first,
// its announced invoice waits for the 240.
test.each([
  ['before', [240, 203]],
  ['after', [203, 240]],
])('a purchase reported %s an answer that does not name it pays that invoice', async (_, types) => {
  const { invoice, pay, upload, boughtCoins } = await setUp();
  const meta = await invoice(499);
  for (const type of types) await (type === 240 ? upload(240, pay()) : upload(203, [], meta));
  expect(boughtCoins()).toBe(15_000);
});

test.each(['upload', 'uploadSignedOut'] as const)(
  'after a crash, %s credits the last invoice before the payment, to its buyer',
  async (send) => {
    const scene = await setUp();
    await scene.invoice(199);
    await scene.invoice(499);
    const purchase = scene.pay();
    // Recovery filters by installation, not by account. The 999 invoice is newer than the payment,
    // so the 499 one is credited, to the first player.
    enterAs(scene.server, phones.verified);
    await scene.invoice(999);
    await scene[send](201, [purchase]);
    expect(scene.boughtCoins()).toBe(15_000);
  },
);

// With no invoice to match, the transaction opens without a credit, and its amounts are reported
// as 0.
test('a purchase from before the server started is only finished', async () => {
  const { pay, upload, boughtCoins } = await setUp();
  expect((await upload(201, [pay()])).iap_payments_to_finish?.data).toMatchObject([{ amount_social_coins: 0 }]);
  expect(boughtCoins()).toBe(0);
});

test('a pending purchase is credited only once it is paid, even if its request has failed', async () => {
  const { invoice, pay, upload, boughtCoins } = await setUp();
  await upload(303, { code: 'deferred-payment' }, await invoice(499));
  // A pending purchase is not recorded at all, so the same id can still be credited by the next
  // list.
  expect((await upload(201, [{ ...pay(), purchaseState: 'pending' }])).iap_payments_to_finish?.data).toEqual([]);
  await upload(201, [pay()]);
  expect(boughtCoins()).toBe(15_000);
});
