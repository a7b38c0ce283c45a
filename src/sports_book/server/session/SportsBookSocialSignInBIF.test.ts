import { appleSignIn } from '@/common/device/appleSignIn';
import { googleSignIn } from '@/common/device/googleSignIn';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { connectApp, finish } from '@test/connectApp';
import { select } from '@test/fixtures/store';

import { SportsBookSocialSignInBIF as Social } from './SportsBookSocialSignInBIF';

const coded = (code: string, message = '') => Object.assign(new Error(message), { code });

beforeEach(() => {
  const user = { id: 'g1', email: 'sam@example.com', givenName: 'Sam', familyName: null };
  jest.spyOn(googleSignIn, 'chooseUser').mockResolvedValue(user);
  jest.spyOn(googleSignIn, 'getAccessToken').mockResolvedValue('google-token');
  // This is what happens for any user who has not signed in with Google before.
  jest.spyOn(googleSignIn, 'revokeAccess').mockRejectedValue(coded('SIGN_IN_REQUIRED'));
  const credential = { user: 'a1', email: null, fullName: null, identityToken: 'apple-token', realUserStatus: 2 };
  jest.spyOn(appleSignIn, 'request').mockResolvedValue(credential);
});

afterEach(() => jest.restoreAllMocks());

test.each([
  [
    'signInWithGoogle',
    'google-oauth2',
    'google-token',
    '{"provider_user_id":"g1","provider_email":"sam@example.com","provider_givenName":"Sam","provider_familyName":"","provider_realUserStatus":""}',
  ],
  [
    'signInWithApple',
    'apple-id',
    'apple-token',
    '{"provider_user_id":"a1","provider_email":"","provider_givenName":"","provider_familyName":"","provider_realUserStatus":"2002"}',
  ],
] as const)('%s exchanges the token and the profile', async (method, backend, token, details) => {
  const { calls } = await connectApp({ phone: null });
  expect((await finish(Social[method]())).resultCode).toBe(1903);
  expect(Object.fromEntries(new URLSearchParams(calls[0]?.body))).toMatchObject({ backend, token, details });
});

const google =
  (step: 'configure' | 'requirePlayServices' | 'chooseUser' | 'getAccessToken', outcome: unknown) => () => {
    jest
      .spyOn(googleSignIn, step)
      .mockImplementation((() =>
        outcome instanceof Error ? Promise.reject(outcome) : Promise.resolve(outcome)) as never);
    return Social.signInWithGoogle();
  };

const apple = (failure: unknown) => () => {
  jest.spyOn(appleSignIn, 'request').mockRejectedValue(failure);
  return Social.signInWithApple();
};

test.each([
  [2501, 'during configure', google('configure', new Error())],
  [2502, 'requires Google Play Services', google('requirePlayServices', coded('X'))],
  [2531, 'Login canceled', google('chooseUser', null)],
  [2532, '(in progress)', google('chooseUser', coded(googleSignIn.errorCodes.inProgress))],
  [2503, '[detected unknown code (error.code: 7, error.message: down)]', google('getAccessToken', coded('7', 'down'))],
  [2504, 'Unexpected error from Google SDK', google('chooseUser', new Error())],
  [2521, 'Bad identity token', google('getAccessToken', '')],
  [2621, 'Login canceled', apple(coded('ERR_REQUEST_CANCELED'))],
  [2622, 'No reply', apple(coded('ERR_INVALID_RESPONSE', 'No reply'))],
  [2624, '(error.code: ERR_REQUEST_FAILED, error.message: )', apple(coded('ERR_REQUEST_FAILED'))],
  [2601, '[detected unknown code (error.code: X, error.message: odd)]', apple(coded('X', 'odd'))],
  [2602, 'Unexpected error from Apple ID SDK', apple(undefined)],
])('a provider that fails with %d shows "%s", and sends no request', async (code, message, signIn) => {
  const { calls } = await connectApp({ phone: null });
  expect((await finish(signIn())).exception?.error_code).toBe(code);
  expect(select(AppSelectors.coreAppUI).modalDialogMessage).toContain(message);
  expect(calls).toEqual([]);
});
