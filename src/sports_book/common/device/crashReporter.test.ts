/*
 * Tests the filters that `crashReporter` gives to Sentry. The library is mocked and the reporter
 * is started once while the file loads; the tests then call the captured callbacks directly, so
 * nothing is sent.
 */
import * as Sentry from '@sentry/react-native';

import { buildValues } from '@test/buildValues';

jest.mock('@sentry/react-native', () => ({
  init: jest.fn(),
  reactNavigationIntegration: () => ({ registerNavigationContainer() {} }),
}));

buildValues.APP_SENTRY_DSN_KEY = 'https://key@crashes.invalid/1';
// With the extension, because this test project would otherwise load the browser's twin.
jest.requireActual<typeof import('./crashReporter')>('./crashReporter.ts').crashReporter.init(null);
/**
 * The argument of the first `init` call. If the reporter did not start Sentry, this would throw
 * and no test would run.
 */
const options = jest.mocked(Sentry.init).mock.calls[0]![0];

const URL = 'https://chat.invalid/v2/subscribe';
const QUERY = 'auth=token&latlng=36.7,-119.8';

// A query inside a URL is cut off, whereas one stored under its own key loses the whole key. In a
// message, the words after the URL must survive.
test.each([
  ['a request', { data: { url: `${URL}?${QUERY}`, status_code: 200 } }, { data: { url: URL, status_code: 200 } }],
  ['a native request', { data: { url: URL, 'http.query': QUERY, 'http.fragment': QUERY } }, { data: { url: URL } }],
  [
    'a logged message',
    { message: `Why? ${URL}?${QUERY} and wss://a/#${QUERY} failed`, data: { arguments: [{ url: `${URL}?${QUERY}` }] } },
    { message: `Why? ${URL} and wss://a/ failed`, data: { arguments: [{ url: URL }] } },
  ],
])('the breadcrumb of %s loses its queries, when it is recorded and when it is sent', (_, breadcrumb, expected) => {
  expect(options.beforeBreadcrumb?.(breadcrumb)).toEqual(expected);
  // `toEqual` treats an undefined property as absent, so `type` need not appear in the
  // expectation.
  expect(options.beforeSend?.({ type: undefined, breadcrumbs: [breadcrumb] }, {})).toEqual({ breadcrumbs: [expected] });
});

test('a span loses its queries', () => {
  const span = { span_id: '1', trace_id: '2', start_timestamp: 3 };
  const data = { 'http.url': `${URL}?${QUERY}`, 'http.query': `?${QUERY}` };
  expect(options.beforeSendSpan?.({ ...span, description: `GET ${URL}?${QUERY}`, data })).toEqual({
    ...span,
    description: `GET ${URL}`,
    data: { 'http.url': URL },
  });
});

test('a breadcrumb with cyclic data is still recorded', () => {
  const data: Record<string, unknown> = { url: `${URL}?${QUERY}` };
  // The object now contains itself, so a filter that followed every reference would never finish.
  // Only the URL is compared, which leaves open what becomes of `self`.
  data.self = data;
  expect(options.beforeBreadcrumb?.({ data })).toMatchObject({ data: { url: URL } });
});
