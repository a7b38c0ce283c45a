/*
 * Tests signing in over the token endpoint: by texted code, refresh token, social login and
 * password. Each test builds its own server through setUp, so accounts, codes and the clock start
 * afresh. Time passes only through server.advance, which makes the expiry of codes exact. Refusals
 * come back packed in the detail field, and QuarnException unpacks them into a code.
 */
import { QuarnException } from '@/common/errors/QuarnException';

import { phones } from '../accounts/people';
import { MINUTE } from '../Clock';
import { testClient } from '../testClient';

function setUp() {
  const client = testClient();
  const grant = (form: Record<string, string>) =>
    client.post('/api/v1/oauth2/token/', String(new URLSearchParams(form)), 'Basic client');
  // The credentials are JSON inside a form field, so they are encoded twice.
  const signIn = (phone: string, code: string) => {
    const password = JSON.stringify({ login_data: { login_token: `phone:${phone}`, password: code } });
    return grant({ grant_type: 'password', username: 'quarn_v2_auth', password });
  };
  // Signing in without a code is how the app asks for one. The answer is a refusal, from which
  // this takes the error code and the remaining seconds.
  const askForCode = async (phone: string) => {
    const error = new QuarnException(23001, (await signIn(phone, '')).data.detail[0]);
    return [error.error_code, QuarnException.getSecondsFromVerificationCodeError(error)];
  };
  return { ...client, ...client.server, grant, signIn, askForCode };
}

test.each([
  ['player', [true, false, false]],
  ['verified', [true, false, false]],
  ['stranger', [false, false, true]],
  ['needsProfile', [false, false, false]],
  ['needsPhone', [true, true, false]],
  ['needsTerms', [true, false, true]],
] as const)('the texted code signs the %s in, up to the right gate', async (person, gates) => {
  const { askForCode, signIn, codes, operation } = setUp();
  expect(await askForCode(phones[person])).toEqual([30060, 120]);
  // The code was requested for the bare number and is used with a formatted one, so both spellings
  // must mean the same phone.
  const { data } = await signIn(`+1 (${phones[person]})`, codes.lastOf(phones[person])!);
  const { temp_quarn_account: account, profile } = await operation(
    'sports_book_check',
    { code: 50 },
    data.access_token,
  );
  expect([
    account?.is_completed,
    account?.is_primary_phone_number_required,
    account?.is_accept_terms_of_use_required,
  ]).toEqual(gates);
  // The profile depends on completion alone: needsTerms gets one although its terms are still
  // open.
  expect(profile !== null).toBe(gates[0]);
});

test('an SMS code is sent once, expires, and can be used once', async () => {
  const { server, askForCode, signIn, codes } = setUp();
  const attempt = async (code = codes.lastOf(phones.player)!) => (await signIn(phones.player, code)).status;
  await askForCode(phones.player);
  server.advance(MINUTE);
  // One of the two minutes has passed. The second request is refused with 60 seconds left, and the
  // first code keeps running.
  expect(await askForCode(phones.player)).toEqual([30921, 60]);
  server.advance(MINUTE);
  expect(await attempt()).toBe(400);
  await askForCode(phones.player);
  // The order matters: a wrong code does not use up the right one, which then works once and fails
  // the second time.
  expect([await attempt('0'), await attempt(), await attempt()]).toEqual([400, 200, 400]);
});

test('an expired token is refused; a refresh token is valid until its successor is used', async () => {
  const { server, grant, post, core } = setUp();
  const refresh = (pair: { refresh_token: string }) =>
    grant({ grant_type: 'refresh_token', refresh_token: pair.refresh_token });
  const first = server.tokensFor(phones.player);
  // The fault makes a token that was issued a moment ago count as expired.
  server.faults.add({ kind: 'expiredToken' });
  expect(await post('/qc_mobile_api_private', '', `Bearer ${first.access_token}`)).toMatchObject({
    status: 401,
    data: { status: 3 },
  });

  // The result is dropped, as if the reply had been lost. The first refresh token must therefore
  // work again on the next line, and it dies when the second one is used.
  await refresh(first);
  const second = (await refresh(first)).data;
  expect((await core('Refresh_User_Profile', {}, second.access_token)).x_slots?.profile?.username).toBe('jordan_picks');
  await refresh(second);
  expect((await refresh(first)).data.error).toBe('invalid_grant');
});

test('a new social user completes the profile with an unused name and is recognised afterwards', async () => {
  const { grant, operation } = setUp();
  // Sends the same provider token each time, so each call has to reach the same account.
  const convert = async () =>
    (await grant({ grant_type: 'convert_token', backend: 'apple-id', token: 'sam' })).data.access_token;
  const complete = async (username: string) =>
    operation('sports_book_check', { code: 48, complete_profile_data: { username } }, await convert());
  // Differs from the player's username in letter case alone and still counts as taken.
  expect((await complete('Jordan_Picks')).operationError?.error_code).toBe(30351);
  await complete('sam');
  expect((await operation('sports_book_check', { code: 50 }, await convert())).profile?.username).toBe('sam');
});

test('a correct password is not enough for an account with a second factor', async () => {
  const password = JSON.stringify({
    login_data: { login_token: 'email:terry_terms@example.com', password: 'Example-123' },
  });
  const { data } = await setUp().grant({ grant_type: 'password', username: 'quarn_v2_auth', password });
  // A wrong password would give invalid_grant without a detail, so this code also shows that the
  // password was accepted.
  expect(new QuarnException(23001, data.detail[0]).error_code).toBe(30079);
});
