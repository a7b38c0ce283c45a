// The rules for the settings in .env. CommonJS, because app.config.js loads it as well as the commands.
const { readFileSync } = require('node:fs');
const { parseEnv } = require('node:util');

/** @typedef {Record<string, string | undefined>} Settings */

const example = parseEnv(readFileSync(require.resolve('../../.env.example'), 'utf8'));

const DEVELOPMENT_ONLY = /^APP_(LOCAL_SERVER_ORIGIN$|DEV_)/;
const NOT_FOR_PRODUCTION = /_(STAGING|DEV|DEVELOPER)$|^DEFAULT_SERVER_CODE$/;

/** For each value of ENV, the keys that its app is built without. */
const LEFT_OUT = new Map([
  ['development', []],
  ['staging', [DEVELOPMENT_ONLY]],
  ['production', [DEVELOPMENT_ONLY, NOT_FOR_PRODUCTION]],
]);

/** The example's values of these keys are real ones. */
const MAY_EQUAL_EXAMPLE = /^(APP_MARKETING_VERSION|APP_CAPABILITY_NUMBER|KEEP_APP_OPENED_ON_LOGOUT|EXPO_PUBLIC_\w+)$/;
/** Besides the keys that are empty in the example: the chat's own host, and what can be switched off. */
const MAY_BE_EMPTY = /^APP_(CHAT_URL|URL_WEB_SHOP|SENTRY_DSN_KEY|(APPSFLYER|MIXPANEL|RADAR)_CLIENT_KEY)$/;

function secureSchemesOf(key) {
  if (key === 'APP_URL_STORE_IOS_APP') return ['https://', 'itms-apps://'];
  if (key.startsWith('APP_FEED_URL')) return ['https://', 'wss://'];
  return /_URL(_|$)|_DSN_/.test(key) ? ['https://'] : undefined;
}

/** Never includes the value, which may be a secret. */
function problemOf(key, value) {
  if (!value) {
    const isOptional = example[key] === '' || NOT_FOR_PRODUCTION.test(key);
    // A service is switched off by an empty value, not by a forgotten key.
    return isOptional || (value === '' && MAY_BE_EMPTY.test(key)) ? undefined : 'is missing';
  }
  if (MAY_EQUAL_EXAMPLE.test(key)) return undefined;
  if (value === example[key] || value.includes('example')) return "is still the example's value";
  const isInsecure = secureSchemesOf(key)?.every((scheme) => !value.startsWith(scheme));
  return isInsecure ? 'is not an https URL' : undefined;
}

/**
 * The settings that go into the app: the keys of .env.example, less those of other environments.
 * @param {Settings} settings
 * @returns {Settings}
 */
exports.settingsForApp = (settings) => {
  const leftOut = LEFT_OUT.get(settings.ENV) ?? [];
  const keys = Object.keys(example).filter((key) => !leftOut.some((pattern) => pattern.test(key)));
  return Object.fromEntries(keys.map((key) => [key, settings[key]]));
};

/**
 * Why an app must not be built with these settings; one sentence for each key.
 * @param {Settings} settings
 * @returns {string[]}
 */
exports.problemsOf = (settings) => {
  if (!LEFT_OUT.has(settings.ENV)) return ['ENV is not development, staging or production'];
  if (settings.ENV === 'development')
    return settings.RELEASE ? ['ENV is development, which fakes the location check'] : [];
  return Object.entries(exports.settingsForApp(settings)).flatMap(([key, value]) => {
    const problem = problemOf(key, value);
    return problem ? [`${key} ${problem}`] : [];
  });
};

/**
 * The example's rows that the text of a development .env lacks. Any other .env gets none.
 * @param {string} text
 */
exports.missingRowsOf = (text) => {
  const settings = parseEnv(text);
  if (settings.ENV !== 'development') return [];
  return Object.entries(example).flatMap(([key, value]) => (key in settings ? [] : `${key}=${value}`));
};
