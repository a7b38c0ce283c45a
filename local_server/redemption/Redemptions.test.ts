/*
 * Tests redemptions from the request to the outcome: operation 36 requests, 39 cancels, control
 * actions decide, and a page registers new accounts and cards. Most checks compare the types of
 * the ledger rows that a test added, which shows both what was booked and that refused steps left
 * no trace.
 */
import type { DataReq__SB_WithdrawRequest as Order } from '@/model/protocol/requestData';

import { phones } from '../accounts/people';
import { profileOf } from '../accounts/profile';
import { DAY } from '../Clock';
import { controlActions } from '../control/controlActions';
import { RefusalCode } from '../Refusal';
import { testClient } from '../testClient';

const cashApp = { payment_method: 7303, cash_app__cashtag: '$robin' };
const wire = { bank_wire__account_number: '1', bank_wire__account_type: 7401, bank_wire__routing_number: '123456789' };
/**
 * Refers to a stored account or card by its id: 4821 becomes `token_4821`.
 */
const saved = (payment_method: number, id: number) => ({ payment_method, payment_token: `token_${id}` });

function setUp(phone: string = phones.veteran, redeemableCash = 20_000) {
  const { server, operation } = testClient();
  const account = server.accounts.ofPhone(phone);
  server.ledger.setBalances(account, { redeemableCash });
  // Counted after the balances are set, so that `newTypes` holds only what the test itself causes.
  const before = server.ledger.entriesOf(account).length;
  const send = (fields: object) => operation('sports_book', fields, server.tokensFor(phone).access_token);
  return {
    server,
    account,
    request: (order: Partial<Order>) => send({ code: 36, withdraw_request_data: { amount_in_cents: 5000, ...order } }),
    cancel: (amount_in_cents = 5000) => send({ code: 39, cancel_withdraw_data: { amount_in_cents } }),
    profile: () => profileOf(account, server),
    newTypes: () =>
      server.ledger
        .entriesOf(account)
        .slice(before)
        .map(({ row }) => row?.type),
  };
}

// Each row gives the order, the decision, the row types of request, approval and outcome, and the
// redeemable cents left. Of 20,000 cents, a paid order of 5000 leaves 15,000; the other outcomes
// give the 5000 back.
test.each([
  [cashApp, 'pay', [4018, 9131, 4131], 15_000],
  [{ payment_method: 7304, skrill__email_address: 'a@example.com' }, 'decline', [4019, 9131, 4132], 20_000],
  [{ payment_method: 7305, bitcoin__btcaddress: 'bc1' }, 'pay', [4020, 9131, 4131], 15_000],
  [saved(7306, 4821), 'fail', [4023, 9141, 4142], 20_000],
  [{ payment_method: 7307, ...wire }, 'pay', [4024, 9141, 4141], 15_000],
  [saved(7308, 4242), 'bounce', [4161, 9171, 4173], 20_000],
] as const)('%j is locked, approved and then decided: %s', async (order, decision, types, left) => {
  const { server, account, request, cancel, profile, newTypes } = setUp();
  const total = profile().d_51073_withdraw__total_approved_amount;
  expect(await request(order)).toMatchObject({ initiated_withdrawal_response: { verification_url: '' } });
  expect(profile()).toMatchObject({ d_51071_withdraw__locked_amount: 5000, d_51072_withdraw__locked_count: 1 });

  controlActions.decideRedemption.run(server, { account, decision: 'approve' });
  // An approved redemption can no longer be cancelled, so this adds no row and the list of types
  // stays at three.
  await cancel();
  controlActions.decideRedemption.run(server, { account, decision });
  expect(newTypes()).toEqual(types);
  // The approved total grows by 20,000 - 15,000 = 5000 when paid and by nothing otherwise.
  // Returned cash also ends the waiting days.
  expect(profile()).toMatchObject({
    r_5013_v5_redeemable_quarn_cash: left,
    d_51072_withdraw__locked_count: 0,
    d_51073_withdraw__total_approved_amount: total + 20_000 - left,
    next_withdraw_days_left: decision === 'pay' ? 2 : 0,
  });
});

// The amounts sit next to the limits: 4999 and 100,001 are each one cent outside, while 100,000 is
// within them but above the balance of 20,000. Token 4242 exists, but belongs to method 7308.
test.each([
  ['an unverified player', phones.player, cashApp, RefusalCode.notVerified],
  ['less than the minimum', phones.veteran, { ...cashApp, amount_in_cents: 4999 }, RefusalCode.outsideLimits],
  ['more than the maximum', phones.veteran, { ...cashApp, amount_in_cents: 100_001 }, RefusalCode.outsideLimits],
  ['more than the balance', phones.veteran, { ...cashApp, amount_in_cents: 100_000 }, RefusalCode.balanceTooLow],
  ['a total at the VIP threshold', phones.nearVip, { ...cashApp, amount_in_cents: 5100 }, RefusalCode.notVerified],
  ['no destination', phones.veteran, { payment_method: 7307 }, RefusalCode.badDetails],
  ['the token of another method', phones.veteran, saved(7306, 4242), RefusalCode.notFound],
  ['an expired card', phones.veteran, saved(7308, 5100), RefusalCode.badDetails],
])('a request with %s is refused', async (_, phone, order, code) => {
  const { request, newTypes } = setUp(phone);
  // Looks for the code anywhere in the reply. The colon and the comma keep it from matching part
  // of a longer number.
  expect(JSON.stringify(await request(order))).toContain(`:${code},`);
  expect(newTypes()).toEqual([]);
});

test('a cancel returns the cash once; a pending redemption and the waiting days each block the next', async () => {
  const { server, account, request, cancel, newTypes } = setUp();
  await request(cashApp);
  // With the waiting days gone, only the locked cash can block the second request.
  controlActions.endRedemptionWait.run(server, { account });
  await request(cashApp);
  // 4000 does not match the pending amount, the first 5000 cancels it, and the second finds
  // nothing left to cancel.
  for (const cents of [4000, 5000, 5000]) await cancel(cents);
  expect(newTypes()).toEqual([4018, 4022]);

  // The cancel also cleared the waiting days, so this request is booked at once. After the payment
  // no cash is locked, and the waiting days alone refuse the next one.
  await request(cashApp);
  controlActions.decideRedemption.run(server, { account, decision: 'pay' });
  await request(cashApp);
  expect(newTypes().slice(2)).toEqual([4018, 4131]);
  // The negative offset puts the clock two days ahead for the callback, which is as long as the
  // wait.
  server.clock.backdate(-2 * DAY, () => server.redemptions.request(account, server.redemptions.booked[0]!.order));
  expect(newTypes().slice(4)).toEqual([4018]);
});

// Each row gives the method, the page type, the button, the status in the final page, the new
// ledger rows and the kinds of the saved tokens.
test.each([
  [7321, '', 'Register', 'status=31731', [4023], [8101]],
  [7321, '', 'Cancel', 'status=31719', [], []],
  [7322, 'ach', 'Register', 'status_code=33733', [4161], [8201]],
  [7322, 'debit', 'Register', 'status_code=33733', [4161], [8252]],
  [7322, 'debit', 'Fail', 'status_code=33703', [], []],
  [7322, 'overtaken', 'Register', 'status_code=33703', [4018], []],
])('registration %i (%s): "%s" is final and reports %s', async (payment_method, page, label, status, types, kinds) => {
  // 5000 cents keeps this player below the VIP threshold, which 5100 reaches in the test above.
  const { server, account, request, newTypes } = setUp(phones.nearVip);
  await request({ payment_method, payment_token: 'register' });
  expect(newTypes()).toEqual([]);
  // This order locks the cash while the page is open, so the registration is refused when it
  // completes: only the 4018 row exists and no token is saved.
  if (page === 'overtaken') await request(cashApp);

  const url = `/u/registration/${server.redemptions.registrations[0]!.key}?page_type=${page}`;
  const action = /action="(.*?)"/.exec(String((await server.handle({ method: 'GET', url })).body))![1]!;
  const press = (outcome: string) => server.handle({ method: 'POST', url: action, body: `outcome=${outcome}` });
  expect((await press(label)).body).toContain(status);
  // Pressing again after the outcome must add neither a row nor a token.
  await press('Register');
  expect(newTypes()).toEqual(types);
  expect(account.paymentTokens.map(({ instrument_type }) => instrument_type)).toEqual(kinds);
});
