/*
 * Runs the app's own API calls against a connected local server and checks what the shop books.
 * Orders are built from the real offers, then altered where a refusal is wanted. The setup
 * remembers how many ledger entries the account had, so each test sees only those it caused. Web
 * payments go the whole way: an invoice, its page, and a press of a button on it.
 */
import { PrivateCoreApi as Api } from '@/server/api/PrivateCoreApi';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { connectApp, finish } from '@test/connectApp';

import { codeOf, offers } from './bundles';
import { phones } from '../accounts/people';
import { DAY } from '../Clock';
import { controlActions } from '../control/controlActions';
import { RefusalCode } from '../Refusal';

const [BANK, CARD] = [71, 81];

/**
 * Takes the price from the bundle but the goods from the bonus if there is one, as Shop.obtain
 * compares them. An unknown code throws.
 */
function orderOf(bundle_code: string) {
  const { bundle, bonus } = offers.find((offer) => codeOf(offer) === bundle_code)!;
  const serialized_goods = (bonus ?? bundle).serialized_goods!;
  return { bundle_code, serialized_goods, price_in_cents: bundle.price_in_cents };
}

async function setUp(phone: string = phones.verified) {
  const { server } = await connectApp({ phone });
  const account = server.accounts.ofPhone(phone);
  const before = server.ledger.entriesOf(account).length;
  return { server, account, newEntries: () => server.ledger.entriesOf(account).slice(before) };
}

test('an XP purchase of a bonus pays the price of its bundle and opens a pod', async () => {
  const { server, account, newEntries } = await setUp();
  expect((await finish(Api.safeBlockingObtainBundleWithXP(orderOf('cash_4999_x150')))).error).toBeNull();
  // One XP pays one cent, so 4999 XP go. Matching against an array also checks its length: there
  // is exactly one entry.
  expect(newEntries()).toMatchObject([
    { change: { coins: 75_000, pendingCash: 6000, xp: -4999 }, row: { type: 4074, amount_in_cents: 4999 } },
  ]);
  // The target is 150 percent of the 6000 in bonus cash.
  expect(server.ledger.podsOf(account).at(-1)).toMatchObject({ playable: 6000, target: 9000 });
});

// Each row fails at a different check. Shop does not compare the balance itself, so the first
// refusal comes from posting to the ledger; the third pairs the goods of one offer with the code
// of another.
test.each([
  ['too little XP', phones.verified, orderOf('coins_9999'), RefusalCode.balanceTooLow],
  ['another price', phones.verified, { ...orderOf('coins_499'), price_in_cents: 199 }, RefusalCode.notOnOffer],
  ['other goods', phones.verified, { ...orderOf('cash_999'), bundle_code: 'cash_999_x100' }, RefusalCode.notOnOffer],
  ['cash for an unverified player', phones.player, orderOf('cash_999_x100'), RefusalCode.notVerified],
])('an XP purchase with %s is refused', async (_, phone, order, code) => {
  const { newEntries } = await setUp(phone);
  expect((await finish(Api.safeBlockingObtainBundleWithXP(order))).error?.errorCode).toBe(code);
  expect(newEntries()).toEqual([]);
});

test('the free bundle is claimed once a day, and the reply tells the wait', async () => {
  const { server, account, newEntries } = await setUp();
  const offer = () => CoreSelectors.CoinBundles.freeBundle(AppStore.staticGetState());
  const claim = async () => (await finish(Api.safeBlockingObtainFreeBundle(offer().bundle!))).error?.errorCode;
  // The array's elements are awaited in order, so the second claim starts after the first has set
  // the next claim time.
  expect([await claim(), await claim()]).toEqual([undefined, RefusalCode.tooSoon]);
  // A precision of -4 allows a difference of less than 5000, which covers the time that passes
  // during the test.
  expect(offer().nextClaimStamp - server.clock.now).toBeCloseTo(DAY, -4);
  controlActions.endFreeBundleWait.run(server, { account });
  await claim();
  // Two entries for three claims: the refused one left none, and the one after the wait was ended
  // succeeded.
  expect(newEntries().map(({ change }) => [change.coins, change.pendingCash])).toEqual(Array(2).fill([1000, 20]));
});

test.each([
  [CARD, 'Pay', '24321', [4027], 0],
  [CARD, 'Be declined', '24329', [], 0],
  [BANK, 'Pay', '72818', [4026], 1],
  [BANK, 'Cancel', '31719', [], 0],
])('on the page of vendor %i, "%s" is the final outcome', async (vendor_code, label, status, types, savedBanks) => {
  const { server, newEntries } = await setUp();
  const order = { ...orderOf('cash_1999_x125'), vendor_code, payment_token: '' };
  const { response } = await finish(Api.safeBlockingInitiateBundlePurchase(order));
  const page = String((await server.handle({ method: 'GET', url: response!.initiate_url })).body);
  // Reads the button's target from the HTML and undoes the escaping of ampersands. A button that
  // is not on the page makes this throw.
  const actionOf = (outcome: string) =>
    new RegExp(`value="${outcome}" formaction="(.*?)"`).exec(page)![1]!.replaceAll('&amp;', '&');
  // The second press must change nothing: it may neither credit a paid invoice again nor revive a
  // declined or cancelled one.
  for (const outcome of [label, 'Pay']) {
    await server.handle({ method: 'POST', url: actionOf(outcome), body: `outcome=${outcome}` });
  }

  expect(new URL(actionOf(label), server.origin).searchParams.get('status')).toBe(status);
  expect(newEntries().map(({ row }) => row?.type)).toEqual(types);
  const saved = await finish(Api.safeBlockingTransparentGetPaymentTokens());
  expect(saved.response?.payment_tokens).toHaveLength(savedBanks);
});

test('a deleted bank account cannot pay', async () => {
  const { account } = await setUp(phones.veteran);
  const { payment_token } = account.paymentTokens[0]!;
  const order = { ...orderOf('cash_999_x100'), vendor_code: BANK, payment_token };
  const initiate = async () => (await finish(Api.safeBlockingInitiateBundlePurchase(order))).error?.errorCode;
  // Shows that the token works at first, so the later notFound can only come from its deletion.
  expect(await initiate()).toBeUndefined();
  const { response } = await finish(Api.safeBlockingTransparentDisablePaymentToken(payment_token));
  expect(response?.payment_tokens).toHaveLength(5);
  expect(await initiate()).toBe(RefusalCode.notFound);
});
