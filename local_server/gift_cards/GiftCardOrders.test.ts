/*
 * Drives gift card orders from the app's side, moving the server's clock by hand, and compares the
 * replies with the transactions report. `setUp` gives a test its own server and an account with
 * 3000 XP, so the default order of 2500 leaves 500. The clock has to advance before a poll can
 * show how an order with the usual delay ended.
 */
import { existsSync } from 'node:fs';

import { brands } from './brands';
import { endings } from './GiftCardOrders';
import { phones } from '../accounts/people';
import { SECOND } from '../Clock';
import { controlActions } from '../control/controlActions';
import { transactionsReport } from '../ledger/transactions';
import { RefusalCode } from '../Refusal';
import { testClient } from '../testClient';

function setUp(phone: string = phones.verified) {
  const { server, operation } = testClient();
  const account = server.accounts.ofPhone(phone);
  server.ledger.setBalances(account, { xp: 3000 });
  const send = (fields: object) => operation('sports_book', fields, server.tokensFor(phone).access_token);
  return {
    server,
    account,
    order: (amount_xp = 2500, slide_brand_uuid = 'bramble-bean') =>
      send({ code: 46, purchase_v2_order_data: { slide_brand_uuid, amount_xp } }),
    // `profile_meta` carries the ids of the records that the app has already seen.
    poll: (profile_meta = {}) => send({ code: 43, profile_meta }),
    report: () => transactionsReport({ sb_last_transaction_id: -1 }, account, server),
  };
}

test('every brand but one has a picture', () => {
  // The path is relative, so the tests must run from the folder that holds `local_server`.
  const without = brands.filter(({ wire }) => !existsSync(`local_server${wire.b_icon_url}`));
  expect(without.map(({ wire }) => wire.b_name)).toEqual(['Driftpillow Inns']);
});

test('an order takes the XP, blocks another, and becomes a card three seconds later', async () => {
  const { server, order, poll, report } = setUp();
  const { new_order, profile } = await order();
  expect(profile).toMatchObject({ amount_v3_xpoints: 500, open_orders_count: 1 });
  expect(report().unfinished_orders).toMatchObject([{ id: new_order!.id, state_category: 30301 }]);
  server.advance(2 * SECOND);
  // The 500 XP left would pay for this order, so the open one is the reason for the refusal.
  expect((await order(500)).operationError).toMatchObject({ error_code: RefusalCode.tooSoon });

  // This completes the three seconds exactly, and `endIfDue` ends an order at that very moment,
  // not just after it.
  server.advance(SECOND);
  const after = await poll();
  const card = after.x_delta_profile!.d_51232_last_v3_purchase_success_transaction!;
  expect(card.user_gift_card).toMatchObject({ brand_name: 'Bramble & Bean', amount_denomination: 2500 });
  expect(after.profile).toMatchObject({ amount_v3_xpoints: 500, open_orders_count: 0 });
  expect(report().transactions.slice(0, 2)).toMatchObject([{ id: card.id }, { type: 4061 }]);
  expect(report().unfinished_orders).toEqual([]);
  expect((await poll({ id_51232: card.id })).x_delta_profile!.d_51232_last_v3_purchase_success_transaction).toBeNull();
});

test('a failed order returns the XP and stays in the report; the chosen ending is used once', async () => {
  const { server, order, poll, report } = setUp();
  controlActions.endNextOrder.run(server, { ending: endings['with a payment error (30317)'] });
  const { id } = (await order()).new_order!;
  server.advance(3 * SECOND);
  expect(await poll()).toMatchObject({
    profile: { amount_v3_xpoints: 3000, open_orders_count: 0 },
    x_delta_profile: { d_51231_last_v3_purchase_error_order: { id, state_category: 30317 } },
  });
  expect((await poll({ id_51231: id })).x_delta_profile!.d_51231_last_v3_purchase_error_order).toBeNull();

  // The refund makes this second order affordable. It ends in the usual way, with a card, so the
  // failed one stays alone among the unfinished orders.
  await order();
  server.advance(3 * SECOND);
  expect(report().unfinished_orders).toMatchObject([{ id, state_category: 30317 }]);
});

// Each row breaks one rule. For example, 700 lies between the 500 and 1000 that Solstep offers,
// and 3001 is within the brand's range but above the balance. `place` does not check the balance
// itself: `ledger.post` refuses before the order is booked.
test.each([
  ['an unverified player', phones.player, 500, 'bramble-bean', RefusalCode.notVerified],
  ['an unknown brand', phones.verified, 500, 'gone', RefusalCode.notFound],
  ['an amount below the minimum', phones.verified, 499, 'bramble-bean', RefusalCode.outsideLimits],
  ['an amount between two fixed ones', phones.verified, 700, 'solstep', RefusalCode.outsideLimits],
  ['an amount above the balance', phones.verified, 3001, 'bramble-bean', RefusalCode.balanceTooLow],
])('refuses %s', async (_, phone, cents, brand, code) => {
  expect(await setUp(phone).order(cents, brand)).toMatchObject({
    operationError: { error_code: code },
    profile: { amount_v3_xpoints: 3000, open_orders_count: 0 },
  });
});

test('the replayed past is not announced, but a new reward is, until the app names it', async () => {
  const { server, account, poll } = setUp(phones.veteran);
  // Collects the announced records under the names by which a poll acknowledges them:
  // `d_51231_last_v3_purchase_error_order` becomes `id_51231`. Fields that are null or have no id
  // are skipped.
  const recordsOf = async (known = {}) =>
    Object.entries((await poll(known)).x_delta_profile!).flatMap(([key, record]) =>
      record && typeof record === 'object' && 'id' in record ? [[`id_${key.slice(2, 7)}`, record.id] as const] : [],
    );
  expect(await recordsOf()).toEqual([]);

  server.ledger.post(account, { xp: 500 }, { type: 4050 });
  for (const kind of [4115, 4116, 4117] as const) controlActions.creditCash.run(server, { account, cents: 250, kind });
  const known = Object.fromEntries(await recordsOf());
  expect(Object.keys(known)).toEqual(['id_51207', 'id_51206', 'id_51250', 'id_51251', 'id_51252']);
  expect(await recordsOf(known)).toEqual([]);
});
