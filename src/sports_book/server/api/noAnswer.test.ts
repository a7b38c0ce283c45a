/*
 * Checks what the user sees when a request that moves money ends without a clear answer. Each
 * fault list runs against two such requests. An unknown outcome must show the 'No Answer' dialog
 * and refresh the balances once, while a known failure keeps its usual dialog and causes no
 * refresh.
 */
import { AppStore } from '@/store/AppStore';
import { connectApp, finish } from '@test/connectApp';
import { wireSportsBookReply } from '@test/fixtures/replies';
import { replaceNetwork } from '@test/replaceNetwork';

import { PrivateCoreApi } from './PrivateCoreApi';
import { SportsBookBIF } from './SportsBookBIF';
import { isUnanswered } from './unanswered';
import { damages, type Fault } from '../../../../local_server/Faults';
import { json } from '../../../../local_server/Route';

const NO_ANSWER = ['No Answer', 'Your request may have gone through. Please check your Wallet before you try again.'];
const REFRESH = 'QCM__Refresh_User_Profile__Request';

/**
 * Gives null for a hidden dialog, so a title left in the state cannot pass for a visible one.
 */
function dialog() {
  const { isModalDialogVisible, modalDialogTitle, modalDialogMessage } = AppStore.staticGetState().coreAppUI;
  return isModalDialogVisible ? [modalDialogTitle, modalDialogMessage] : null;
}

const serverError = () => json({ status: 1, status_text: 'Internal error' }, 500);

/**
 * A null `usualTitle` marks the outcome as unknown. Each fault is used up by one call: with
 * `expiredToken`, `delay`, `lostReply`, the delay falls on the token refresh and the lost reply on
 * the repeated request. Without the delay, the lost reply hits the token refresh, so the request
 * itself is never repeated and its failure is certain.
 */
const cases: [name: string, faults: Fault[], usualTitle: string | null][] = [
  ['a lost connection', [{ kind: 'lostRequest' }], null],
  ['a time-out', [{ kind: 'delayedReply', millis: 60_000 }], null],
  ['a gateway error', [{ kind: 'httpStatus', status: 502 }], null],
  ["HTTP 500 in the server's error format", [{ kind: 'damagedReply', damage: serverError }], null],
  ['an unreadable reply', [{ kind: 'damagedReply', damage: damages.truncated }], null],
  [
    'a lost reply after a token refresh',
    [{ kind: 'expiredToken' }, { kind: 'delay', millis: 1 }, { kind: 'lostReply' }],
    null,
  ],
  ['a refusal', [{ kind: 'error', code: 30203 }], 'Response [30203]'],
  ['HTTP 429', [{ kind: 'httpStatus', status: 429 }], 'Service error [10429]'],
  ['a token refresh without a reply', [{ kind: 'expiredToken' }, { kind: 'lostReply' }], 'Communication error'],
];

describe.each([
  [
    'an XP purchase',
    () => PrivateCoreApi.safeBlockingObtainBundleWithXP({ bundle_code: 'a', serialized_goods: '', price_in_cents: 1 }),
  ],
  ['a cancelled redemption', () => SportsBookBIF.blocking_cancel_withdrawal({ amount_in_cents: 1 })],
])('%s', (_, send: () => Promise<Parameters<typeof isUnanswered>[0]>) => {
  test.each(cases)('that ends with %s', async (__, faults, usualTitle) => {
    const { server, calls } = await connectApp();
    faults.forEach((fault) => server.faults.add(fault));
    const result = await finish(send());
    const refreshes = calls.filter(({ body }) => body.includes(REFRESH)).length;

    expect([isUnanswered(result), refreshes]).toEqual(usualTitle ? [false, 0] : [true, 1]);
    expect(dialog()).toEqual(usualTitle ? [usualTitle, expect.any(String)] : NO_ANSWER);
    // Proves that nothing is sent again after a missing answer. The three-fault case makes three
    // calls plus one balance refresh, four in all.
    expect(calls).toHaveLength(faults.length + refreshes);
  });
});

test('a gift-card order whose reply lacks the order is unanswered, and its screen shows that itself', async () => {
  await connectApp();
  const bodies: string[] = [];
  // The reply is a successful one without an order, so the request fails on its content and not on
  // the connection.
  replaceNetwork(async ({ body }) => {
    bodies.push(body);
    return { status: 200, body: wireSportsBookReply() };
  });
  const order = { slide_brand_uuid: 'a', amount_xp: 1 };
  const result = await finish(SportsBookBIF.blocking_request_create_order_for_slide_gift_card(order));
  // The second body is the balance refresh, which is sent even though no dialog opens.
  expect([isUnanswered(result), dialog(), bodies[1]]).toEqual([true, null, expect.stringContaining(REFRESH)]);
});
