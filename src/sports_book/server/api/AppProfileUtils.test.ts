import { DevConstants } from '@/common/config/DevConstants';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { buildValues } from '@test/buildValues';
import { replaceNetwork } from '@test/replaceNetwork';

import { ApiCore } from './ApiCore';
import { AppProfileUtils } from './AppProfileUtils';
import { CoreApiUrlManager } from './CoreApiUrlManager';

beforeEach(() => {
  jest.restoreAllMocks();
  Object.assign(buildValues, { ENV: 'development', DEFAULT_SERVER_CODE: '' });
  PersistentStorage.setSavedAppProfiles('');
  CoreApiUrlManager.setLastKnownUrls('', '', '', 'test');
});

test.each([
  ['development', '', 'dw507', 'DW507'],
  ['development', '', 'unknown', 'prod'],
  ['development', 'STAGING', 'dev', 'staging'],
  ['staging', 'staging', 'dev', 'staging'],
  ['staging', '', 'dev', 'prod'],
  ['production', 'dev', 'dev', 'prod'],
])('a %s build with the default "%s", asked for %s, runs on %s', (ENV, DEFAULT_SERVER_CODE, asked, code) => {
  Object.assign(buildValues, { ENV, DEFAULT_SERVER_CODE });
  jest.spyOn(DevConstants, 'isDevMode', 'get').mockReturnValue(ENV === 'development');
  AppProfileUtils.selectCurrentAppProfile(asked);
  expect(AppProfileUtils.coreServerProfileCode).toBe(code);
});

test('the next request uses an added profile, including its injected faults', async () => {
  PersistentStorage.setSavedAppProfiles('{broken');
  const fields = {
    appProfileCode: 'mine',
    base_url: 'http://mine.test/',
    social_server_base_url: '',
    inject_nasty: true,
  };
  AppProfileUtils.addNewAppProfile(false, { ...fields, inject_network_delay_in_millis: 4000 });
  AppProfileUtils.selectCurrentAppProfile('mine');
  expect(AppProfileUtils.socialServerBaseUrl).toBe('http://mine.test/');

  jest.useFakeTimers({ now: 0 });
  jest.spyOn(Math, 'random').mockReturnValue(0.9);
  const sent: unknown[] = [];
  replaceNetwork(async ({ url }) => ({ status: 200, body: sent.push(url, Date.now()) }));
  const failure = ApiCore.api_request_wrapper_no_auth('label', { method: 'GET', url: '/x' }, String).catch(
    (error) => error,
  );
  await jest.runAllTimersAsync();
  expect(sent).toEqual(['http://mine.test/x', 4000]);
  expect(await failure).toMatchObject({ error_code: 1009, debug_error_source: 'label' });
});

test('requests go to their own host until the server announces endpoints', () => {
  Object.assign(buildValues, {
    APP_CORE_URL_PROD: 'https://core.test/',
    APP_CORE_PUBLIC_URL_PROD: 'https://public.test/',
    APP_CORE_PRIVATE_URL_PROD: 'https://private.test/',
  });
  const urls = (base = 'https://core.test/') =>
    [true, false].map((isPublic) => CoreApiUrlManager.getBaseUrl(base, isPublic));
  expect(urls()).toEqual(['https://public.test/', 'https://private.test/']);
  expect(urls('https://other.test/')).toEqual(['https://other.test/', 'https://other.test/']);

  CoreApiUrlManager.setLastKnownUrls('https://a.test/', 'https://b.test/', '', 'test');
  CoreApiUrlManager.setLastKnownUrls('default', '', '', 'test');
  expect(urls()).toEqual(['https://a.test/', 'https://private.test/']);
});
