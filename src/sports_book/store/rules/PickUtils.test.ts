import { PickType } from '@/common/codes/AppEnumerations';
import type { WireProposal } from '@test/fixtures/feed';
import { feed, market, openStore, press, sportsBook } from '@test/fixtures/store';

import { PickUtils } from './PickUtils';

beforeEach(() => openStore());

/** A cart with one leg for each entry: its event, and how its proposal differs from the sample. */
function cartOf(legs: readonly (readonly [string, Partial<WireProposal>])[]) {
  legs.forEach(([event, cell], index) => {
    feed([market(`${event}${index}`, 1, cell)]);
    press(`${event}${index}1`);
  });
  return sportsBook().shopping_cart;
}

test.each([-100, 0, 99])('odds of %i have no decimal form', (coeff) => {
  expect(() => PickUtils.usa_coeff_to_eu_coeff(coeff)).toThrow(`unexpected usa_coeff [${coeff}]`);
});

test.each([
  [[100], 100, 20_000],
  [[-101], -101, 19_900],
  [[-115], -115, 18_695],
  [[-110, -110], 264, 36_446],
  [[150, -200], 275, 37_500],
  [[-500, -500], -228, 14_400],
  [[], 0, 10_000],
])('legs at %j make odds of %i, and 10,000 pays %i', (coeffs, odds, payout) => {
  const cart = cartOf(coeffs.map((coeff) => ['A', { coeff }]));
  expect(PickUtils.getParlayOddsCoeff(cart)).toBe(odds);
  expect(PickUtils.calc_raw_payout_amount_for_whole_cart_impl(cart, 10_000)).toBe(payout);
});

test('the payout is that of the given leg or, without one, of the whole cart', () => {
  const cart = { ...cartOf([150, -200].map((coeff) => ['A', { coeff }])), totalPlacedGoldCoinsAmount: 2000 };
  const [leg] = Object.values(cart.items);
  expect([leg, null].map((item) => PickUtils.calc_raw_payout_amount_impl(item, cart, 333))).toEqual([2500, 7500]);
});

const PARLAY = PickType.CONST_82_PARLAY;
const SGP = PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
const tied = { parlay_calibrate: 1 };

test.each([
  ['may', {}, ['A', 'B', 'A']],
  ['may not', tied, ['A']],
])('in a cart that %s be a parlay, %j with legs on events A, B and A repeats %j', (_, cell, expected) => {
  const { items } = cartOf(['A', 'B', 'A'].map((event) => [event, cell]));
  expect(PickUtils._getDuplicatedPicksParlayIds(items)).toEqual(expected);
});

test.each<[string, PickType, [string, Partial<WireProposal>][], boolean[]]>([
  [
    'one leg per event',
    PARLAY,
    [
      ['A', { parlay_calibrate: 2 }],
      ['B', tied],
    ],
    [false, false],
  ],
  [
    'one event, loosely tied',
    PARLAY,
    [
      ['A', {}],
      ['A', tied],
    ],
    [false, false],
  ],
  [
    'one event, tied',
    PARLAY,
    [
      ['A', tied],
      ['A', tied],
      ['B', {}],
    ],
    [true, true, false],
  ],
  [
    'a leg barred from parlays',
    PARLAY,
    [
      ['A', { parlays_not_allowed: 1 }],
      ['B', {}],
    ],
    [true, false],
  ],
  ['the same as straight picks', PickType.CONST_81_STRAIGHT, [['A', { parlays_not_allowed: 1 }]], [false]],
  ['a leg without SGP, alone', SGP, [['A', { sgp_mode: 0 }]], [false]],
  [
    'a leg without SGP, with other legs',
    SGP,
    [
      ['A', { sgp_mode: 0 }],
      ['A', {}],
    ],
    [true, false],
  ],
])('invalid legs: %s', (_, pickType, legs, expected) => {
  const { items } = cartOf(legs);
  expect(Object.values(items).map((leg) => PickUtils.isSingleSelectionInvalid(leg, items, pickType))).toEqual(expected);
});
