import { PickType } from '@/common/codes/AppEnumerations';
import { CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { wireProfile, type WireProfile } from '@test/fixtures/profile';
import { feed, legOf, market, openStore, press, select } from '@test/fixtures/store';

import { CashEntry } from './CashEntry';
import { CoinsEntry, type CoinsUpdate } from './CoinsEntry';

const { CONST_81_STRAIGHT: STRAIGHT, CONST_82_PARLAY: PARLAY, CONST_84_SAME_GAME_PARLAY_PLUS: SGP } = PickType;

function openTicket(pickType: PickType, profile: Partial<WireProfile>) {
  openStore({ sb_user_profile: wireProfile({ r_5013_v5_redeemable_quarn_cash: 0, r_5008_v2_qtokens: 0, ...profile }) });
  feed([market('Am', 1, {})]);
  press('Am1');
  CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(pickType);
}

describe('cash', () => {
  // The configuration allows 100,000 on a straight pick and 50,000 on a parlay.
  test.each([
    ["the leg's limit", STRAIGHT, 10_000, 2500, 2500],
    ['a balance below the limit', STRAIGHT, 1200, 2500, 1200],
    ['the limit when there is no cash', STRAIGHT, 0, 2500, 2500],
    ['the configuration when the limit is 0', STRAIGHT, 900_000, 0, 100_000],
    ["a parlay's maximum, whatever its legs allow", PARLAY, 900_000, 2500, 50_000],
    ['the same for SGP+', SGP, 0, 2500, 50_000],
  ])('the cap is %s', (_, pickType, cash, limit, cap) => {
    openTicket(pickType, {
      r_5011_v5_playable_quarn_cash: cash,
      qc_limits: [{ limit_code: 1, max_amount_in_cents: limit }],
    });
    expect(select(CashEntry.makeCap(pickType === STRAIGHT ? legOf('Am1').group_id : undefined))).toBe(cap);
  });

  test.each([
    [999, 10, 50],
    [1000, 100, 500],
    [9999, 100, 500],
    [10_000, 1000, 5000],
  ])('a balance of %d adds %d and %d', (cash, min, avg) => {
    openTicket(STRAIGHT, { r_5011_v5_playable_quarn_cash: cash });
    expect(select(CashEntry.getSteps)).toEqual({ min, avg });
  });
});

describe('coins', () => {
  // The configuration allows 1,000 to 1,000,000 on a straight pick and 500 to 500,000 on a parlay.
  test.each([
    [0, STRAIGHT, 1000, 1_000_000, 1000, 2000],
    [700, STRAIGHT, 1000, 1000, 1000, 2000],
    [20_000, PARLAY, 500, 20_000, 1000, 2000],
    [20_001, STRAIGHT, 1000, 20_001, 1000, 10_000],
    [1_000_000, SGP, 500, 500_000, 1000, 10_000],
    [1_000_001, STRAIGHT, 1000, 1_000_000, 10_000, 100_000],
  ])('a balance of %d on pick type %d', (coins, pickType, minimum, maximum, min, avg) => {
    openTicket(pickType, { r_5005_v2_tokens: coins });
    expect(select(CoinsEntry.getRange)).toEqual({ minimum, maximum, steps: { min, avg } });
  });

  const from = (minimum: number) => ({ minimum, maximum: 9300, steps: { min: 1000, avg: 2000 } });

  test.each([
    [500, [500, 1500, 2500, 9300], [500, 1000, 2000, 9300]],
    [1000, [1000, 2000, 3000, 9300], [1000, 2000, 3000, 9300]],
    [2500, [2500, 3500, 5500, 9300], [2500, 2500, 3000, 9300]],
  ])('the slider from a minimum of %d', (minimum, positions, amounts) => {
    expect(positions.map((position) => CoinsEntry.handleGetSliderStep(position, from(minimum)))).toEqual(amounts);
  });

  test.each<[number, number, CoinsUpdate, number]>([
    [500, 500, 'min', 1000],
    [500, 500, 'avg', 2000],
    [500, 800, 'min', 1800],
    [1000, 1000, 'min', 2000],
    [2500, 2500, 'min', 3500],
    [500, 8000, 'avg', 9300],
    [500, 500, 'max', 9300],
  ])('minimum %d, amount %d: "%s" makes %d', (minimum, amount, update, expected) => {
    expect(CoinsEntry.update(amount, update, from(minimum))).toBe(expected);
  });
});
