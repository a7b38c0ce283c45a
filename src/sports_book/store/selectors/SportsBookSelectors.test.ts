import { type CurrencyMode, PickType } from '@/common/codes/AppEnumerations';
import {
  CoreUpdateCartItemAction,
  CoreUpdateCartItemAmountsAction,
  CoreUpdateSGPCoeffSuccessAction,
  CoreUpdateTicketParlayRiskAmountAction,
  CoreUpdateTicketPickTypeAction,
} from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import type { AppState } from '@/store/rootReducer';
import { wireConfig } from '@test/fixtures/config';
import { wireEvent, type WireProposal } from '@test/fixtures/feed';
import { wireDeltaProfile, wireProfile } from '@test/fixtures/profile';
import { connectStore, feed, legOf, market, openStore, press, receive, select } from '@test/fixtures/store';
import { wireTransaction } from '@test/fixtures/wallet';

import { SportsBookSelectors as Select } from './SportsBookSelectors';

const STRAIGHT = PickType.CONST_81_STRAIGHT;
const PARLAY = PickType.CONST_82_PARLAY;
const SGP = PickType.CONST_84_SAME_GAME_PARLAY_PLUS;
const [CASH, COINS] = [331, 333] as const;

const read = (...selectors: ((state: AppState) => unknown)[]) => selectors.map(select);
const setPickType = CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType;
const quote = (coeff: number, hasChangedOnSubmit = false) =>
  CoreUpdateSGPCoeffSuccessAction.dispatchUpdateSGPCoeffSuccess({ coeff, hasChangedOnSubmit });

/** Stakes the amount on each leg and on the parlay. */
function stake(currency: CurrencyMode, pickType: PickType, amount: number) {
  CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(currency);
  setPickType(pickType);
  CoreUpdateTicketParlayRiskAmountAction.dispatchUpdateTicketParlayRiskAmount(amount);
  for (const marketOfferId of Object.keys(select(Select.getCartItems))) {
    CoreUpdateCartItemAmountsAction.dispatchUpdateCartItemAmounts({ marketOfferId, amount });
  }
}

beforeEach(() => {
  openStore();
  feed([market('Am', 1, { coeff: 150 })]);
  feed([market('Bm', 1, { coeff: -110 })]);
  press('Am1', 'Bm1');
});

describe('amounts', () => {
  test.each([
    [STRAIGHT, Select.getStraightCartTotalCartPayout, [8000, 17_636, true, 500]],
    [PARLAY, Select.getParlayCartTotalPayout, [4000, 19_090, false, -3500]],
    [SGP, Select.getParlayCartTotalPayout, [4000, 16_000, false, -3500]],
  ])('stake, payout and balance as pick type %i', (pickType, getPayout, expected) => {
    stake(CASH, pickType, 4000);
    quote(300);
    expect(
      read(
        Select.getCartRawTotalByPickType,
        getPayout,
        Select.getIsCartBalanceExceededByPickType,
        Select.getInsufficientBalanceAmount,
      ),
    ).toEqual(expected);
  });

  test.each([
    [CASH, STRAIGHT, 50_000, false],
    [CASH, STRAIGHT, 50_001, true],
    [COINS, STRAIGHT, 4_000_000, false],
    [COINS, STRAIGHT, 4_000_001, true],
    [CASH, PARLAY, 523_809, false],
    [CASH, PARLAY, 523_810, true],
    [COINS, PARLAY, 523_810, false],
  ])('currency %i, pick type %i, stake %i: over a limit %s', (currency, pickType, amount, isExceeded) => {
    stake(currency, pickType, amount);
    expect(select(Select.getIsCartPaxPayoutExceeded)).toBe(isExceeded);
  });

  test.each([
    [STRAIGHT, [true, 100, 1000, 50_000, '10,000.00', 'Max number of selections in Straight mode is 10']],
    [PARLAY, [false, 50, 500, 50_000, '25,000.00', 'Max number of selections in Parlay mode is 8']],
    [SGP, [false, 50, 500, 50_000, '25,000.00', 'Max number of selections in SGP mode is 7']],
  ])('the limits of pick type %i', (pickType, expected) => {
    stake(CASH, pickType, 99);
    expect(
      read(
        Select.getIsMinQCPlacedAmountExceededByPickType,
        Select.getQCMinPickAmountByPickType,
        Select.getGCMinPickAmountByPickType,
        Select.getRenderMaxRiskAmount,
        Select.getMaxPayoutByPickType,
        Select.getMaxNumberOfSelectionsExceededDisclaimer,
      ),
    ).toEqual(expected);
  });

  test('a refused parlay and an SGP+ without a quote show neither odds nor payout', () => {
    feed([market('Cm', 1, { parlays_not_allowed: 1 })]);
    press('Cm1');
    for (const pickType of [PARLAY, SGP]) {
      stake(COINS, pickType, 1000);
      expect(read(Select.getParlayCartTotalPayout, Select.getIsTicketParlayTotalCoeffVisible)).toEqual([0, false]);
    }
  });

  test.each([STRAIGHT, PARLAY, SGP])('odds without a decimal form return 0 as pick type %i', (pickType) => {
    quote(300);
    feed([market('Cm', 1, { coeff: -100 })]);
    press('Cm1');
    stake(COINS, pickType, 1000);
    const leg = legOf('Cm1');
    expect(
      read(
        Select.makeStraightSelectionPayoutAmount(leg.group_id),
        Select.getStraightCartTotalCartPayout,
        Select.getParlayTotalCoeff,
        Select.getParlayCartTotalPayout,
      ),
    ).toEqual([0, 0, 0, 0]);
    expect(
      read(
        Select.getHasOddsWithoutDecimalForm,
        Select.getShouldUpdateSGPCoeff,
        Select.getIsCartPaxPayoutExceeded,
        Select.isShoppingCartUnavailable,
      ),
    ).toEqual([true, false, false, false]);
  });

  test('a cart emptied before the first configuration pays 0', () => {
    connectStore();
    CoreUpdateCartItemAction.dispatchResetCart();
    expect(select(Select.getParlayCartTotalPayout)).toBe(0);
  });
});

test.each([
  ['two legs', () => {}, true],
  ['a quote has come', () => quote(300), false],
  ['a parlay', () => setPickType(PARLAY), false],
  ['one leg', () => press('Bm1'), false],
  ['too many legs', () => receive({ sb_config: wireConfig({ max_number_of_selections_in_sgp_plus_mode: 1 }) }), false],
])('is an SGP+ quote due: %s', (_, act, isDue) => {
  setPickType(SGP);
  act();
  expect(select(Select.getShouldUpdateSGPCoeff)).toBe(isDue);
});

describe('a leg compared with the feed', () => {
  const move = (cell: Partial<WireProposal>) => () => feed([market('Am', 2, { coeff: 150, ...cell })]);
  const listA = (...changes: Parameters<typeof wireEvent>[0][]) =>
    receive({
      active_prematch_conflicts: [
        wireEvent({ conflict_fkey: 'B' }),
        ...changes.map((change) => wireEvent({ conflict_fkey: 'A', ...change })),
      ],
    });

  test.each([
    ['nothing moved', move({}), 'Home', ['+ 150', false], ['', false]],
    ['the odds moved', move({ coeff: -120 }), 'Home', ['-120!', true], ['', false]],
    ['the line moved', move({ t_142_selection_param_1: '-3.5' }), 'Home', ['-3.5 (+ 150)!', true], ['-3.5!', true]],
    ['the name changed', move({ t_141_selection_name: 'Hosts' }), 'Hosts!', ['+ 150', true], ['', true]],
    ['it is suspended', move({ status: 748 }), 'Home!', ['N/A!', true], ['N/A!', true]],
    ['its event is suspended', () => listA({ live_status: 748 }), 'Home!', ['N/A!', true], ['N/A!', true]],
    ['its event is gone', () => listA(), 'Home!', ['N/A!', true], ['N/A!', true]],
    ['a submit returned a new quote', () => quote(280, true), 'Home', ['+ 150', false], ['', true]],
  ])('%s', (_, act, name, oddsAndMustAcceptAsParlay, asSGP) => {
    const leg = legOf('Am1');
    act();
    const title = select(Select.makeSelectionNameChangeConfig(leg));
    expect(title.selectionName + (title.isChanged ? '!' : '')).toBe(name);
    const shown = [PARLAY, SGP].map((pickType) => {
      setPickType(pickType);
      const { coeff, isChanged } = select(Select.makeSelectionCoeffConfig(leg));
      return [coeff + (isChanged ? '!' : ''), select(Select.getHaveOddsChangedState)];
    });
    expect(shown).toEqual([oddsAndMustAcceptAsParlay, asSGP]);
  });

  test('a leg added while its event was suspended is available when play resumes', () => {
    listA({ live_status: 748 });
    const leg = legOf('Am1');
    listA({});
    expect(select(Select.makeIsSelectionUnavailableForBetting(leg))).toBe(false);
  });

  const FIT = { type: 1, leadership_flag: 1 };
  const suspendBeside = (...others: Partial<WireProposal>[]) => feed([market('Am', 2, { status: 748 }, ...others)]);

  test.each([
    [
      'the first leading line of its side',
      [{ ...FIT, type: 2 }, { ...FIT, leadership_flag: 0 }, { ...FIT, status: 748 }, FIT],
      () => {},
      'Am5',
    ],
    [
      "none from another leg's radio group",
      [{ ...FIT, grouping_tag: 'x' }, { ...FIT, grouping_tag: 'x' }, FIT],
      () => press('Am2'),
      'Am4',
    ],
    ['none while the event is suspended', [FIT], () => listA({ live_status: 748 }), undefined],
    ['none while the event is not listed', [FIT], () => listA(), undefined],
  ])('its replacement: %s', (_, others, act, expected) => {
    const leg = legOf('Am1');
    suspendBeside(...others);
    act();
    expect(select(Select.makeSelectionForReplacement(leg))?.proposal_fkey).toBe(expected);
  });

  test('a replacement keeps the stakes, and stays the same object while other odds move', () => {
    const leg = { ...legOf('Am1'), placed_amount__quarn_cash: 700, createdStamp: 5 };
    const selectors = [
      Select.makeSelectionForReplacement(leg),
      Select.makeSelectionCoeffConfig(leg),
      Select.makeMarketsMapByClassCode('A'),
    ];
    suspendBeside(FIT);
    const before = read(...selectors);
    expect(before[0]).toMatchObject({
      isReplaced: true,
      placed_amount__quarn_cash: 700,
      createdStamp: 5,
      max_risk_limit: 1,
    });

    feed([market('Bm', 2, { coeff: -130 })]);
    read(...selectors).forEach((result, index) => expect(result).toBe(before[index]));
  });
});

test('alternative props are left out of the tabs of an event', () => {
  feed([{ ...market('An', 1, {}), subfeed_code: 2_000_001, market_class_codes: [1, 2] }], { subfeed_code: 2_000_001 });
  expect(select(Select.makeMarketsMapByClassCode('A'))).toMatchObject({ 1: [{ market_fkey: 'Am' }], 2: [] });
});

test('XP progress starts again after each bonus, and is 0 before the configuration', () => {
  openStore({
    sb_config: wireConfig({ xp_bonus_progress__amount_required_for_bonus: 1000 }),
    sb_user_profile: wireProfile({ r_5010_v4_xp_bonus_progress_tokens: 2500 }),
  });
  expect(select(Select.getXPEarningProgress)).toBe(50);
  connectStore();
  expect(select(Select.getXPEarningProgress)).toBe(0);
});

test('a notification that is sent again is the same object', () => {
  const deliver = (id: number) => {
    receive({
      sb_delta_user_profile: wireDeltaProfile({
        d_51250_last_transaction__4115_mail_in_entry: wireTransaction({ id }),
      }),
    });
    return select(Select.getLastTransaction4115mailinEntry);
  };
  expect(deliver(1)).toBe(deliver(1));
  expect(deliver(2)?.id).toBe(2);
});
