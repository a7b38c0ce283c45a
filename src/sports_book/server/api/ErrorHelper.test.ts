import { AxiosError } from 'axios';

import { QuarnException } from '@/common/errors/QuarnException';
import { Logger } from '@/common/Logger';
import { buildValues } from '@test/buildValues';
import { replaceNetwork } from '@test/replaceNetwork';

import { ErrorHelper } from './ErrorHelper';
import { HttpClient } from './http/HttpClient';

const send = (baseUrl: string, requestCode = 'access_token_auth') =>
  HttpClient.send(baseUrl, {
    method: 'POST',
    url: '/',
    headers: { 'x-vg-request-code': requestCode, Authorization: 'Bearer s3cret' },
    data: 'password=s3cret',
  }).then(
    () => Promise.reject(new Error('The request did not fail')),
    (failure: unknown) => ErrorHelper.apiErrorToQuarnException(failure),
  );

const oauth = (error: string, error_description?: string) => ({ error, error_description });
const own = (status: number | string, more = {}) => ({ status, status_text: 'Refused', ...more });
const unsigned = { response: { detail: 'Authentication credentials were not provided.' } };
const packed = `serialized_operation_error: {"operation_result":{"code":351,"message":"x"},"errors":[{"name":{"message":"Taken"}}]}`;

// prettier-ignore
test.each([
  ['access_token_auth', 503, '<html>', 10503, 'HTTP response code [503] (core.test)'],
  ['access_token_auth', 404, own(0), 10404, 'HTTP response code [404]'],
  ['access_token_auth', 400, own('05'), 10400, 'HTTP response code [400]'],
  ['access_token_auth', 400, oauth('invalid_grant'), 10400, 'HTTP response code [400]'],
  ['account_login', 400, oauth('invalid_grant'), 11090, 'details [got invalid_grant (null) for account_login]'],
  ['account_login', 401, oauth('invalid_client', 'No'), 11001, 'details [got invalid_client for account_login]'],
  ['account_login', 401, oauth('invalid_grant'), 11401, 'HTTP response code [401]'],
  ['social_login', 400, oauth('invalid_request', 'Bad backend parameter'), 12003, 'details [got invalid_request (Bad backend parameter) for social_login]'],
  ['social_login', 400, oauth('invalid_request', 'Other'), 12019, 'details [got invalid_request (Other) for social_login]'],
  ['refresh_token', 400, oauth('invalid_grant', 'Token s3cret is old'), 13092, 'details [got invalid_grant for refresh_token]'],
  ['refresh_token', 500, '', 13500, 'HTTP response code [500] (core.test)'],
  ['access_token_auth', 401, own(3, unsigned), 13091, 'Server error message [401 / 3 / Authentication credentials were not provided.]'],
  ['access_token_auth', 401, own(4, unsigned), 22004, 'Server error message: Authentication credentials were not provided.'],
  ['access_token_auth', 403, own('5', { response: ['Finish it'] }), 1903, 'Finish it'],
  ['access_token_auth', 403, own(5, { status_text: '' }), 1903, '(internal) The user profile is not completed'],
  ['access_token_auth', 403, own(9), 1904, 'App version too old - please upgrade to the latest version available in the app store.'],
  ['access_token_auth', 400, own(2, { response: ['First', 'Second'] }), 21002, 'Server error message: First'],
  ['access_token_auth', 400, own(2, { detail: { a: ['One'], b: { c: 'Two' } } }), 23002, ' * One\n * Two'],
  ['access_token_auth', 400, own(2, { detail: {} }), 23002, 'Server error message: Refused'],
  ['access_token_auth', 400, own(2, { detail: [] }), 23002, 'Server error message: Refused'],
  ['account_login', 400, own(2, { detail: [packed] }), 30351, 'Taken'],
])('%s answered %i %j is %i', async (requestCode, status, body, error_code, error_message) => {
  replaceNetwork(async () => ({ status, body }));
  const error = await send('https://core.test/', requestCode);
  expect(error).toMatchObject({ error_code, error_message });
  expect(JSON.stringify(error)).not.toContain('s3cret');
});

test('a lost connection is 1001 and names the server by its label', async () => {
  buildValues.APP_CORE_PRIVATE_URL_PROD = 'https://private.test/';
  replaceNetwork(() => Promise.reject(new Error()));
  expect(await send('https://private.test/')).toMatchObject({ error_code: 1001, error_message: 'Network Error (ml1)' });

  HttpClient.axios.defaults.adapter = (config) =>
    Promise.reject(AxiosError.from(new Error('refused'), 'ECONNREFUSED', config, {}));
  expect((await send('https://private.test/')).error_message).toBe('Error / ECONNREFUSED / refused /  (ml1)');
});

test('errors that do not come from the HTTP client', () => {
  const own = new QuarnException(6001, 'bad', 'source');
  expect(ErrorHelper.apiErrorToQuarnException(own)).toBe(own);
  expect(own.debug_error_source).toBe('source');
  expect(ErrorHelper.apiErrorToQuarnException(new TypeError('x')).error_code).toBe(9003);
});

test('of many malformed replies, the first and then every hundredth is logged', () => {
  const warn = jest.spyOn(Logger, 'warnHandledAny');
  for (let reply = 0; reply < 230; reply++) ErrorHelper.logIfMalformedReply(new QuarnException(6001, `${reply}`));
  expect(warn.mock.calls.map(([, error]) => error)).toMatchObject(
    ['0', '100', '200'].map((error_message) => ({ error_message })),
  );
});
