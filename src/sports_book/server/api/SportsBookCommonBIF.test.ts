/*
 * Checks the account requests from both ends: what reaches the replaced network, and what the
 * caller gets back. `send` connects the app, records the calls, and reduces each to its request
 * line, whether it carries an authorization header, and its parsed body. A table row compares the
 * complete list, so an extra request fails it just as a wrong one does.
 */
import { connectApp, finish } from '@test/connectApp';
import { type NetworkCall, replaceNetwork } from '@test/replaceNetwork';

import { SportsBookCommonBIF as Bif } from './SportsBookCommonBIF';

/**
 * Builds a new object per call, because the personalized request appends to the `body` it is
 * given.
 */
const feedback = () => ({ email: 'a@example.com', subject: 'Picks', body: 'Hello' });

async function send(request: () => Promise<{ is_error: boolean }>, status_text = 'OK') {
  await connectApp();
  const calls: NetworkCall[] = [];
  replaceNetwork(async (call) => {
    calls.push(call);
    return { status: 200, body: { status: 0, status_text, server_timestamp: 1, build_version: 1 } };
  });
  const result = await finish(request());
  const sent = calls.map(({ method, url, headers, body }) => [
    `${method} ${new URL(url).pathname}`,
    Object.keys(headers).some((name) => /^authorization$/i.test(name)),
    JSON.parse(body),
  ]);
  return { result, sent };
}

test.each([
  [
    'POST /api/v1/users/forgot-password/',
    false,
    { email: 'a@example.com' },
    () => Bif.blockingResetForgottenPassword('a@example.com'),
  ],
  [
    'PUT /api/v1/users/new-password/',
    true,
    { old_password: 'old', new_password: 'new', re_password: 'again' },
    () => Bif.blockingChangePassword('old', 'new', 'again'),
  ],
  [
    'POST /api/v1/users/email-feedback/',
    true,
    { ...feedback(), body: expect.stringMatching(/^Hello\n\n\n={14}\n\nusername: casey_cash\n/) },
    () => Bif.blockingSendPersonalizedEmailFeedback(feedback()),
  ],
])('%s (signed: %s)', async (line, isSigned, body, request) => {
  const { result, sent } = await send(request);
  expect([result.is_error, sent]).toEqual([false, [[line, isSigned, body]]]);
});

// HTTP 200 with `status` 0 is not enough: 'Queued' in `status_text` alone turns the reply into
// error 6001.
test('a reply whose status text is not OK is a failure', async () => {
  const { result } = await send(() => Bif.blockingResetForgottenPassword('a@example.com'), 'Queued');
  expect(result).toMatchObject({ is_error: true, exception: { error_code: 6001 } });
});
