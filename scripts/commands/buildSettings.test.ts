/*
 * Tests the rules for build settings mostly through app.config.js, where they decide whether an
 * app may be built. build() puts the given settings in place of process.env and evaluates the
 * configuration, so a test sees either the thrown refusal or the values in `extra`. The refusal
 * table and the production test start from `real` and lay their own changes over it.
 */
import { buildValues as example } from '@test/buildValues';

import { missingRowsOf } from './buildSettings';
import appConfig from '../../app.config';

type Settings = Record<string, string | undefined>;

const real: Settings = Object.fromEntries(
  Object.entries(example).map(([key, value]) => [key, value && `https://quarn.test/${key}`]),
);

/** Evaluates the app's configuration as a build does, and returns the values that go into the app. */
function build(settings: Settings): Settings {
  // Swaps the whole object, so variables of the shell that runs Jest do not reach the rules.
  jest.replaceProperty(process, 'env', settings as NodeJS.ProcessEnv);
  return appConfig({ config: {} }).extra;
}

afterEach(() => jest.restoreAllMocks());

test.each<[Settings, string]>([
  [{ APP_CORE_URL_PROD: 'http://quarn.test/' }, 'APP_CORE_URL_PROD is not an https URL'],
  [{ APP_CORE_PUBLIC_URL_PROD: '/public/' }, 'APP_CORE_PUBLIC_URL_PROD is not an https URL'],
  [{ APP_OAUTH_CLIENT_SECRET_PROD: 'example-secret' }, "APP_OAUTH_CLIENT_SECRET_PROD is still the example's value"],
  [{ APP_APPSFLYER_STORE_ID: '000000000' }, "APP_APPSFLYER_STORE_ID is still the example's value"],
  [{ APP_SUPPORT_EMAIL: 'help@example.com' }, "APP_SUPPORT_EMAIL is still the example's value"],
  [{ APP_IP_API_KEY: '' }, 'APP_IP_API_KEY is missing'],
  [{ APP_RADAR_CLIENT_KEY: undefined }, 'APP_RADAR_CLIENT_KEY is missing'],
  [{ ENV: 'staging', APP_CORE_URL_STAGING: '/' }, "APP_CORE_URL_STAGING is still the example's value"],
  [{ ENV: 'prod' }, 'ENV is not development, staging or production'],
  [{ ENV: 'development', RELEASE: '1' }, 'ENV is development'],
])('a build with %j is refused', (change, problem) => {
  // `change` is spread last, so a row can also replace ENV. toThrow looks for the string within
  // the message, so 'ENV is development' matches the longer sentence.
  expect(() => build({ ...real, ENV: 'production', ...change })).toThrow(problem);
});

test('the example builds only for development; the refusal names every key and no value', () => {
  expect(build(example)).toEqual(example);
  const buildForProduction = () => build({ ...example, ENV: 'production' });
  // `[^]+` also matches line breaks, so one message has to name both keys, in this order.
  expect(buildForProduction).toThrow(/APP_CORE_URL_PROD[^]+APP_OAUTH_CLIENT_SECRET_PROD/);
  expect(buildForProduction).not.toThrow('example-secret');
});

test("a production app has none of the other environments' settings, which may stay at the example's values", () => {
  const others = Object.entries(example).filter(([key]) => /DEV|STAGING|LOCAL/.test(key));
  // Each is an exception to a rule: an empty value that switches a service off, a version that may
  // equal the example's, and a store URL whose scheme is not https.
  const allowed = { APP_CHAT_URL: '', APP_MARKETING_VERSION: '1.0.0', APP_URL_STORE_IOS_APP: 'itms-apps://quarn.test' };
  const values = build({ ...real, ...Object.fromEntries(others), ...allowed, ENV: 'production', RELEASE: '1' });

  expect(others.filter(([key]) => key in values)).toEqual([]);
  expect(values).toMatchObject({ ...allowed, APP_OAUTH_CLIENT_SECRET_PROD: real.APP_OAUTH_CLIENT_SECRET_PROD });
});

test('only a development .env is completed from the example', () => {
  const rows = missingRowsOf('ENV=development\nAPP_IP_API_KEY=mine');
  expect(rows).toContain('APP_OAUTH_CLIENT_SECRET_PROD=example-secret');
  expect(rows.join()).not.toContain('APP_IP_API_KEY');
  // The empty text has no ENV, so it counts as not development.
  expect(['ENV=production', 'ENV="staging"', ''].flatMap(missingRowsOf)).toEqual([]);
});
