import { AppUtilsCore } from './AppUtilsCore';

afterEach(() => jest.restoreAllMocks());

test('random values reach both ends of their range', () => {
  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  expect([AppUtilsCore.randomInt(1, 12), AppUtilsCore.randomString(2)]).toEqual([1, 'AA']);
  random.mockReturnValue(0.999999);
  expect([AppUtilsCore.randomInt(1, 12), AppUtilsCore.randomString(2)]).toEqual([12, '99']);
  expect([AppUtilsCore.randomInt(NaN, 12), AppUtilsCore.randomString(-1)]).toEqual([0, '']);
});

test('only objects and lists count as JSON', () => {
  expect(['[1]', '{}', '1', '"a"', 'null', '{', 5].map(AppUtilsCore.isJson)).toEqual([
    [1],
    {},
    ...Array(5).fill(false),
  ]);
});

test('only a missing value becomes the empty string', () => {
  expect([null, undefined, 0, false, 'a'].map(AppUtilsCore.nullToEmpty)).toEqual(['', '', 0, false, 'a']);
});

test('anything but a positive whole number becomes 0', () => {
  expect(['42', 7, -7, 1.5, '7a', Infinity, null, undefined, {}].map(AppUtilsCore.anythingToPositiveNumber)).toEqual([
    42,
    7,
    ...Array(7).fill(0),
  ]);
});

test('ordinal suffixes handle 11 to 13', () => {
  const suffixes = [0, 1, 11, 12, 13, 21, 22, 23, 101, 111].map(AppUtilsCore.getNumberSuffix);
  expect(suffixes.join(' ')).toBe('th st th th th st nd rd st th');
});

test.each([
  ['base64png://QQ', 'data:image/png;base64,QQ'],
  ['base64png/QQ', 'data:image/png;base64,QQ'],
  ['base64png:QQ', 'base64png:QQ'],
  ['https://a.example/base64png/QQ', 'https://a.example/base64png/QQ'],
])('the picture %s is loaded from %s', (text, uri) => expect(AppUtilsCore._toValidImageUri(text)).toBe(uri));

test('zDeepFreeze freezes nested values', () => {
  const state = AppUtilsCore.zDeepFreeze({ rows: [{ id: 1 }], none: null });
  expect([state, state.rows, state.rows[0]].every(Object.isFrozen)).toBe(true);
});
