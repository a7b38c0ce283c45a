import { SessionNumber } from '@/common/async/SessionNumber';
import { AppLogoutAction } from '@/store/actions/account';
import { AppStore } from '@/store/AppStore';
import { connectApp, finish } from '@test/connectApp';
import { wireProfile } from '@test/fixtures/profile';
import { wireSportsBookReply } from '@test/fixtures/replies';
import { replaceNetwork } from '@test/replaceNetwork';

import { SportsBookBIF } from './SportsBookBIF';

const hasDialog = () => AppStore.staticGetState().coreAppUI.isModalDialogVisible;
const confirmPhone = () => SportsBookBIF.blocking_confirm_primary_phone_number({ verification_code: '1' }, '');

test('an operation repeats its header in the URL and times out after 33 seconds', async () => {
  const { server, calls } = await connectApp();
  server.faults.add({ kind: 'delay', millis: 60_000 });
  const sentAt = Date.now();
  expect((await finish(confirmPhone())).exception).toMatchObject({
    error_code: 1001,
    debug_error_source: 'protocol[operationName_confirm_primary_phone_number/34/confirm_primary_phone_number]',
  });
  expect(Date.now() - sentAt).toBe(33_000);
  const { pathname, searchParams } = new URL(calls[0]!.url);
  expect(pathname).toBe('/api/v1/sports_book/');
  expect([...searchParams.keys()]).toEqual(Object.keys(JSON.parse(calls[0]!.body).header));
});

test.each([
  ['is stored and shown', () => {}, 'renamed', true],
  ['is dropped after a log-out', () => [SessionNumber.increment(), AppLogoutAction.dispatchLogout()], 'none', false],
])('the reply of a refused operation %s', async (_, meanwhile, username, dialog) => {
  await connectApp();
  replaceNetwork(async () => {
    meanwhile();
    const refusal = { operation_result: { code: 61, message: 'No' }, errors: [{ code: [{ message: 'Wrong code' }] }] };
    return {
      status: 200,
      body: wireSportsBookReply({ profile: wireProfile({ username: 'renamed', obj_version: 99 }) }, refusal),
    };
  });
  expect(await confirmPhone()).toMatchObject({
    is_error: true,
    exception: { error_code: 30061, error_message: 'Wrong code' },
  });
  expect([AppStore.staticGetState().sportsBook.profile.username, hasDialog()]).toEqual([username, dialog]);
});

test('a gift-card order whose reply lacks the order fails without a dialog', async () => {
  await connectApp();
  replaceNetwork(async () => ({ status: 200, body: wireSportsBookReply() }));
  const result = await SportsBookBIF.blocking_request_create_order_for_slide_gift_card({
    slide_brand_uuid: 'a',
    amount_xp: 1,
  });
  expect([result.exception?.error_message, hasDialog()]).toEqual(['unexpected (sreponse.new_order == null)', false]);
});

test('any other reply without its result is reported as an internal error', async () => {
  await connectApp();
  replaceNetwork(async () => ({ status: 200, body: wireSportsBookReply() }));
  await SportsBookBIF.blocking_load_points_transactions_report('day', 1, 2);
  expect(AppStore.staticGetState().coreAppUI.modalDialogTitle).toBe('Internal error ');
});

test('the username check distinguishes free, taken and unknown', async () => {
  const { server } = await connectApp({ phone: null });
  const check = (username: string) =>
    SportsBookBIF.background_validate_registration_data({ username, email: '', is_background_check: true });
  expect(await check('nobody_yet')).toMatchObject({ is_error: false });
  expect(await check('casey_cash')).toMatchObject({ is_error: true, resultCode: 30351 });
  server.faults.add({ kind: 'lostReply' });
  expect(await check('nobody_yet')).toMatchObject({ resultCode: -121, exception: { error_code: 1001 } });
  expect(hasDialog()).toBe(false);
});

test.each([
  [undefined, '/api/v1/sports_book/', 9],
  [null, '/api/v1/sports_book_public/', 59],
])('the challenges of the user %s are requested from %s', async (phone, path, code) => {
  const { calls } = await connectApp({ phone });
  await SportsBookBIF.blocking_load_public_challenges_report({ anchor_stamp_seconds_utc: 1, offset: 0 });
  expect([new URL(calls[0]!.url).pathname, JSON.parse(calls[0]!.body).operation.code]).toEqual([path, code]);
});
