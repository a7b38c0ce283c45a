/** Loads the config modules afresh with the given build values. */
function loadBuild(values: Record<string, string>, platformName = 'ios') {
  // `DevConstants` computes its mode in a static field while it loads, so a second build needs new
  // module instances. The reset also renews `buildValues`, which keeps the values of one call out
  // of the next.
  jest.resetModules();
  // Unlike `jest.mock`, `doMock` is not hoisted, so it can use the parameter. It affects only
  // modules that are required after it.
  jest.doMock('@/common/device/platform', () => ({ platformName }));
  // This must come before the config modules are required, because some values are checked during
  // loading: an empty `ENV` throws at that point.
  Object.assign(jest.requireActual<typeof import('@test/buildValues')>('@test/buildValues').buildValues, values);
  return {
    ...jest.requireActual<typeof import('./AppConfig')>('./AppConfig'),
    ...jest.requireActual<typeof import('@/common/AppTheme')>('@/common/AppTheme'),
    ...jest.requireActual<typeof import('./Constants')>('./Constants'),
    ...jest.requireActual<typeof import('./DevConstants')>('./DevConstants'),
  };
}

// After the environment and the server code, the columns follow the order of the array in the
// assertion. The "CA" of the first row comes from `settings` in `DevConstants`, so editing
// `_legacyGeoDetectedState` there makes this row fail.
test.each([
  ['development', '', true, true, 'CA', 5000],
  ['staging', '', false, true, '', 95000],
  ['staging', 'local', false, false, '', 95000],
  ['production', '', false, false, '', 95000],
])('the flags of %s with the default server "%s"', (ENV, DEFAULT_SERVER_CODE, ...expected) => {
  const { DevConstants, Constants } = loadBuild({ ENV, DEFAULT_SERVER_CODE });
  const { isDevMode, enableProfileSelect, enforceLegacyGeoDetectedState } = DevConstants;
  expect([isDevMode, enableProfileSelect, enforceLegacyGeoDetectedState, Constants.minUserIDAsSignUp]).toEqual(
    expected,
  );
});

test('only development uses a test product', () => {
  expect(loadBuild({}, 'android').Constants.devProductSku).toBe('com.example.quarn.dev.android');
  const { Constants } = loadBuild({ ENV: 'production' });
  // Loading a production build succeeds, and only reading the property throws, so the read has to
  // happen inside the callback.
  expect(() => Constants.devProductSku).toThrow('This purchase must be used only in dev mode.');
});

test('a missing environment throws at startup; any other missing key throws when it is read', () => {
  // Here the load itself is expected to throw, so `loadBuild` runs inside the callback. Below,
  // loading must succeed and each read fails on its own.
  expect(() => loadBuild({ ENV: '' })).toThrow('.env or .env.development is missing');
  const { AppConfig } = loadBuild({ APP_PUBNUB_PUBLISH_KEY: '', APP_GOOGLE_WEB_CLIENT_ID_IOS: '' }, 'android');
  expect(() => AppConfig.pubnubPublishKey).toThrow('APP_PUBNUB_PUBLISH_KEY is missing');
  expect(() => AppConfig.googleClientId).toThrow('.env or .env.development is missing');
});

describe('the header', () => {
  // iOS adds the whole inset, while the Android rows add 9 less: 24 gives 15 and 40 gives 31. With
  // the base height of 48, an inset of 47 on iOS makes a header of 95.
  test.each([
    ['ios', 'development', 47, 47],
    ['android', 'production', 24, 15],
    ['android', 'production', 40, 31],
  ])('on %s in %s with an inset of %i grows by %i, once', (platform, ENV, inset, growth) => {
    const { AppTheme } = loadBuild({ ENV }, platform);
    AppTheme.handleAddSBHeightToHeaderHeight(inset);
    // The larger inset shows that the second call is ignored. If it counted on iOS, the height
    // would not stay at 47.
    AppTheme.handleAddSBHeightToHeaderHeight(inset + 10);
    expect([AppTheme.STATUS_BAR_HEIGHT, AppTheme.HEADER_HEIGHT]).toEqual([growth, 48 + growth]);
  });

  test('throws on a second resize in an iPhone release build', () => {
    const { AppTheme } = loadBuild({ ENV: 'production' });
    AppTheme.handleAddSBHeightToHeaderHeight(47);
    expect(() => AppTheme.handleAddSBHeightToHeaderHeight(47)).toThrow('assigned only once');
  });
});

test('bundles get their pictures by family and level', () => {
  const { bundlePrimarySkinMap, bundleSecondarySkinMap, bundleBonusSkinMap } = loadBuild({}).Constants;
  // 826 is the sixth level of the family that starts at 821, and 921 is the first level of its
  // own. 907 lies just past the six levels from 901, so neither map has it.
  expect([-1, 826, 921, 907].map((skin) => [bundlePrimarySkinMap[skin], bundleSecondarySkinMap[skin]])).toEqual([
    ['cashBundle6.webp', 'cashBundle6.webp'],
    ['coinBag6.webp', 'coinBag6.webp'],
    ['cashBundle1.webp', 'coinBag1.webp'],
    [undefined, undefined],
  ]);
  // The bonus family starts at the second cash picture, so 2001 shows `cashBundle2` and its fifth
  // and last skin, 2005, shows `cashBundle6`.
  expect([bundleBonusSkinMap[2001], bundleBonusSkinMap[2005]]).toEqual(['cashBundle2.webp', 'cashBundle6.webp']);
});
