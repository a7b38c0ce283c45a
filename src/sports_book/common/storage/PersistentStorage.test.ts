import { RawNativeFeed } from '@/common/codes/AppEnumerations';
import { keyValueStore } from '@/common/device/keyValueStore';
import * as secureStore from '@/common/device/secureStore';

import { MemoryStorage } from './MemoryStorage';
import { PersistentStorage } from './PersistentStorage';

let mockUserId = 7;
jest.mock('./profileUserId', () => ({ profileUserId: () => mockUserId }));
// A plain copy of the module, so that tests can make its functions throw.
jest.mock('@/common/device/secureStore', () => ({
  __esModule: true,
  ...jest.requireActual('@/common/device/secureStore'),
}));

const fail = () => {
  throw new Error('locked');
};

beforeEach(() => {
  jest.restoreAllMocks();
  PersistentStorage.resetAuthTokens();
  keyValueStore.clearAll();
  mockUserId = 7;
});

describe('tokens', () => {
  const save = () => PersistentStorage.saveAuthTokens('local', 'SECRET-a', 'SECRET-r', 'phone', 3);

  test('survive a restart, outside the plain store', async () => {
    await PersistentStorage.initOnStartup();
    const installToken = PersistentStorage.cachedInstallToken;
    save();
    PersistentStorage.setSavedAppProfiles('["SECRET"]');
    await PersistentStorage.initOnStartup();

    expect(installToken).toMatch(/^[A-Za-z\d]{10}$/);
    expect(PersistentStorage.cachedInstallToken).toBe(installToken);
    expect(PersistentStorage.loadAuthTokens()).toEqual(['local', 'SECRET-a', 'SECRET-r', 'phone', 3]);
    expect(PersistentStorage.getSavedAppProfiles()).toBe('["SECRET"]');
    expect(PersistentStorage.getAllKeys().map(PersistentStorage.get).join()).not.toContain('SECRET');
  });

  test('are removed by a reset, which keeps the server code', () => {
    save();
    PersistentStorage.resetAuthTokens();
    expect(PersistentStorage.loadAuthTokens()).toEqual(['local', '', '', '', 0]);
  });

  test('of a previous installation are discarded', async () => {
    save();
    keyValueStore.clearAll();
    await PersistentStorage.initOnStartup();
    expect(PersistentStorage.loadAuthTokens()).toEqual(['', '', '', '', 0]);
  });

  test('are removed from the plain store only after they are saved in the protected one', () => {
    keyValueStore.set('@refreshToken', 'old');
    const places = () => [keyValueStore.getString('@refreshToken'), secureStore.getItem('refreshToken')];
    jest.spyOn(secureStore, 'setItem').mockImplementationOnce(fail);

    expect(PersistentStorage.loadAuthTokens()[2]).toBe('old');
    expect(places()).toEqual(['old', '']);
    expect(PersistentStorage.loadAuthTokens()[2]).toBe('old');
    expect(places()).toEqual([undefined, 'old']);
  });

  test('that cannot be read count as absent', () => {
    save();
    jest.spyOn(secureStore, 'getItem').mockImplementation(fail);
    expect(PersistentStorage.loadAuthTokens()).toEqual(['local', '', '', 'phone', 3]);
  });
});

test('shown notifications are kept per user, and some also in memory', () => {
  for (const type of [51207, 51221, 51250]) PersistentStorage.setLastDisplayedIdForNotificationType(7, type, 5);
  expect(MemoryStorage).toMatchObject({ mem_cache__id_51207: 5, mem_cache__id_51221: 0, mem_cache__id_51250: 5 });
  expect(PersistentStorage.getLastDisplayedIdForNotificationType(8, 51207)).toBe(0);

  MemoryStorage.resetOnLogout();
  PersistentStorage.saveLastLoggedProfile(7, 'ace');
  expect(MemoryStorage).toMatchObject({ mem_cache__id_51207: 5, mem_cache__id_51250: 0 });
});

test('numbers are read whether they were stored as numbers or as strings', () => {
  PersistentStorage.onRateUsAction(60, 145, 'won');
  keyValueStore.set('@PROP__RATE_US_NAG__LAST_DISPLAY_STAMP', '42');
  expect(PersistentStorage.getRateUsNagData()).toEqual({
    account_id: 7,
    display_stamp: 42,
    action_stamp: 60,
    action_code: 145,
    nag_debug_reason: 'won',
  });
  PersistentStorage.setDevDeviceHeight(80);
  expect(PersistentStorage.getDevDeviceHeight()).toBe(80);
  keyValueStore.set('@devDeviceHeight', 87.9);
  expect(PersistentStorage.getDevDeviceHeight()).toBe(87);
});

describe('the queue of store events', () => {
  const KEY = '@PROP_SET_RAW_IAP_NATIVE_FEED';
  const entry = (seq_no: number) => ({
    seq_no,
    stamp: 1,
    type: RawNativeFeed.CONST_240_CALLBACK_ON_PURCHASE_UPDATED,
    raw_data: '{}',
    retry_counter: 0,
    retry_stamp: 0,
    queue_size: 0,
  });
  const add = async () =>
    PersistentStorage.addRawIAPNativeFeed(entry(await PersistentStorage.getNextRawNativeFeedSeqNo()));

  test('returns the oldest entry and counts its retries until it is removed', async () => {
    jest.spyOn(Date, 'now').mockReturnValue(99);
    await Promise.all([add(), add()]);
    await PersistentStorage.getOldestRawIAPNativeFeed();
    expect(await PersistentStorage.getOldestRawIAPNativeFeed()).toEqual([
      { ...entry(1), retry_counter: 2, retry_stamp: 99, queue_size: 2 },
      2,
    ]);
    await PersistentStorage.removeOldestRawIAPNativeFeed();
    expect(await PersistentStorage.getOldestRawIAPNativeFeed()).toMatchObject([{ seq_no: 2 }, 1]);
    await PersistentStorage.removeOldestRawIAPNativeFeed();
    expect(await PersistentStorage.getOldestRawIAPNativeFeed()).toEqual([null, 0]);
  });

  test.each([
    ['[{', [1]],
    [JSON.stringify([null, entry(9)]), [9, 1]],
  ])('keeps the readable entries of %s', async (stored, numbers) => {
    keyValueStore.set(KEY, stored);
    await add();
    expect(JSON.parse(PersistentStorage.get(KEY))).toEqual(numbers.map(entry));
  });
});

test('favourites are kept per user and channel', () => {
  PersistentStorage.setMoreMarketsFavorites(['a'], 1);
  PersistentStorage.setMoreMarketsFavorites([], 2);
  mockUserId = 8;
  PersistentStorage.setMoreMarketsFavorites(['b'], 1);
  mockUserId = 7;
  expect([1, 2, 3].map(PersistentStorage.getMoreMarketsFavorites)).toEqual([['a'], [], null]);
});

test.each(['{', 'null', '{"7":"x"}'])('the stored text %s counts as absent and can be replaced', (text) => {
  keyValueStore.set('@PROP_WITHDRAW_INFO', text);
  keyValueStore.set('@PROP_HIDDEN_TRANSACTION_IDS', text);
  expect(PersistentStorage.getWithdrawInfo()).toBeNull();
  PersistentStorage.appendHiddenTransactionsId(4);
  expect(PersistentStorage.getHiddenTransactionIds()).toEqual([4]);
});

test('stores when a league was first seen without events', () => {
  const sync = (now: number, eventsCountPerLeague: number[]) => {
    jest.spyOn(Date, 'now').mockReturnValue(now);
    PersistentStorage.syncAllSportsLeaguesMap([{ data: [{ id: 1 }, { id: 2 }], eventsCountPerLeague }]);
    return PersistentStorage.getAllSportsLeaguesMap();
  };
  expect(sync(100, [3, 0])).toEqual({ 1: 0, 2: -1 });
  expect(sync(200, [0, 0])).toEqual({ 1: 200, 2: -1 });
  expect(sync(300, [0, 1])).toEqual({ 1: 200, 2: 0 });
  expect(sync(400, [1])).toEqual({ 1: 0, 2: 0 });
});
