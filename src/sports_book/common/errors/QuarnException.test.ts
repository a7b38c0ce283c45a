import { DevConstants } from '@/common/config/DevConstants';

import { format } from './format';
import { OperationError } from './OperationError';
import { QuarnException } from './QuarnException';

const RETRY = 'Please, wait a couple of seconds and try again. If you receive the same error, please contact support.';
const NETWORK = 'Please check your network settings and try again.';

afterEach(() => jest.restoreAllMocks());

describe('a packed operation error', () => {
  const packed = (code: unknown, message = 'failed') =>
    `serialized_operation_error: ${JSON.stringify({ operation_result: { code, message }, errors: [{ app: { message: 'Update' } }] })}`;

  test('is unpacked into its own code and message', () => {
    const error = new QuarnException(9999, packed(40), 'source');
    expect({ ...error }).toEqual({
      error_code: 30040,
      error_message: 'Update',
      debug_error_source: null,
      isUnanswered: false,
      name: 'QuarnException',
    });
    expect(error.message).toBe('Update');
    expect(QuarnException.isRequiresUpdateError(error)).toBe(true);
  });

  test.each([packed(0), packed(2000), packed(4.5), packed(40, ' '), ` ${packed(40)}`, 'serialized_operation_error:{'])(
    'is not found in %s',
    (message) => {
      expect(new QuarnException(9999, message, 'source')).toMatchObject({
        error_code: 9999,
        error_message: message,
        debug_error_source: 'source',
      });
    },
  );

  test.each([
    [undefined, 'Unknown server error (response.errors not an array)'],
    [[], 'Unknown server error (empty response.errors array)'],
    [[{ a: [{ message: 'A' }, { message: '' }] }, 'text', { b: { message: 'B' } }], ' * A\n * B'],
    [[{ a: { message: 'A' }, b: null, c: { message: 'C' } }], 'A'],
    [[{ a: [] }, { b: { message: '' } }], 'Server error message: Too late'],
  ])('takes its message from the errors %j', (errors, message) => {
    expect(OperationError.of(351, 'Too late', errors)).toEqual({ error_code: 30351, error_message: message });
  });
});

test('the predicates are false for other error types, whatever their fields', () => {
  expect(QuarnException.isNetworkError(new QuarnException(1009, ''))).toBe(true);
  expect(QuarnException.isNetworkError(Object.assign(new Error(), { error_code: 1001 }))).toBe(false);
});

test.each([
  [30060, 'Code sent, expiring in 120 seconds', 120],
  [30921, 'Please wait 45 seconds', 45],
  [30060, 'Please wait 45 seconds', null],
  [30921, 'Please wait 0 seconds', null],
])('the countdown of %i "%s" is %p', (code, message, seconds) => {
  expect(QuarnException.getSecondsFromVerificationCodeError(new QuarnException(code, message))).toBe(seconds);
});

describe('the texts for the user', () => {
  const OWN = 'own {0} $&';
  const textsOf = (code: number, source: string | null = 'Chat') =>
    QuarnException.getVisualErrorTextsForException(new QuarnException(code, OWN, source), 'Ping');

  test.each([
    [1001, 'Communication error', `${NETWORK}\n\n${OWN}`],
    [1009, '(dummy) Communication error', `(dummy) ${NETWORK}\n\n${OWN}`],
    [1900, 'Unexpected error [1900]', RETRY],
    [1902, 'Session expired [1902]', OWN],
    [2000, 'Unexpected error [2000]', RETRY],
    [2001, 'Login error', 'Please verify your password and try again.'],
    [2322, 'Facebook login error [2322]', 'Bad identity token'],
    [2350, 'Facebook login error [2350]', 'Unexpected error while trying to login via Facebook'],
    [2503, 'Google login error [2503]', `Unknown error from Google SDK during sign in [${OWN}]`],
    [2600, 'Unexpected error [2600]', RETRY],
    [2621, 'Apple ID login error [2621]', OWN],
    [3003, 'In-App Purchase Canceled', expect.stringMatching(/^Unable to fetch .* contact support@example\.com$/s)],
    [3030, 'In-App Purchase Canceled', 'In-App Purchase has been canceled by user'],
    [3031, 'In-App Purchase Error [3031]', OWN],
    [6001, 'Invalid response received from server', `Details: ${OWN}\n\n${RETRY}`],
    [9021, 'Unexpected error [9021]', OWN],
    [9995, 'Unexpected error [9995]', `${NETWORK}\n\n${OWN}`],
    [9997, 'Unexpected error [9997]', OWN],
    [9998, 'Unexpected error [9998]', NETWORK],
    [9999, 'Unexpected error [9999]', RETRY],
    [11000, 'Service error [11000]', OWN],
    [11401, 'Service error [11401]', OWN],
    [13092, 'System config error [13092]', `${OWN}\n\n${RETRY}`],
    [20000, 'Response [20000]', OWN],
  ])('of %i outside development', (code, title, message) => {
    jest.spyOn(DevConstants, 'isDevMode', 'get').mockReturnValue(false);
    expect(textsOf(code)).toEqual([title, message]);
  });

  test('include the source in development, or else the label', () => {
    expect(textsOf(30001)[1]).toBe(`${OWN}\n\n[ Dev debug info: Chat ]`);
    expect(textsOf(30001, null)[1]).toBe(`${OWN} [Ping]`);
    expect(textsOf(9998)[1]).toBe(NETWORK);
    expect(QuarnException.getVisualErrorTextsForException(new Error('x'), 'Ping')).toEqual(['Internal error ', RETRY]);
  });

  test('fill their placeholders in order', () => {
    expect(format('{0} {0} {2}', '<{1}>', 7)).toBe('<7> <7> {2}');
  });
});
