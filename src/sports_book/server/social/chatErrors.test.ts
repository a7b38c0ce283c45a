import { chatExceptionOf } from './chatErrors';
import { retryChatRequest } from './retryChatRequest';

test.each([
  [{ code: 7, message: 'x', status: { category: 'PNNetworkIssuesCategory' } }, 1001, 'Network Error'],
  [{ message: 'x', status: { category: 'PNTimeoutCategory' } }, 1001, 'Network Error'],
  [{ code: 7, message: 'Refused', status: { code: 8 } }, 7, 'Refused'],
  [{ code: 0, error_message: 'Refused', status: { code: 8 } }, 8, 'Refused'],
  [{ status: 502 }, 502, 'Network Error'],
  [null, 31000, 'Network Error'],
])('the error %j has the code %i', (error, error_code, error_message) => {
  expect(chatExceptionOf(error)).toMatchObject({ error_code, error_message });
});

describe('a failing request is tried', () => {
  const refusedToken = { status: { errorData: { status: 403, error: true, message: 'Token is expired' } } };
  const upTo30 = [0, 1, 3, 7, 15];

  test.each([
    {
      when: '20 times, at most 30 s apart',
      failure: 'down',
      wantedFor: Infinity,
      seconds: [...upTo30, ...Array.from({ length: 15 }, (_, index) => 31 + 30 * index)],
      outcome: 'down',
    },
    { when: 'until the chat closes', failure: 'down', wantedFor: 20, seconds: upTo30, outcome: undefined },
    { when: 'once if its token is refused', failure: refusedToken, wantedFor: 20, seconds: [0], outcome: refusedToken },
  ])('$when', async ({ failure, wantedFor, seconds, outcome }) => {
    jest.useFakeTimers({ now: 0 });
    const tries: number[] = [];
    const request = () => {
      tries.push(Date.now() / 1000);
      return Promise.reject(failure);
    };
    const ended = retryChatRequest(request, () => Date.now() < wantedFor * 1000).catch((error: unknown) => error);
    await jest.runAllTimersAsync();
    expect([tries, await ended]).toEqual([seconds, outcome]);
  });
});
