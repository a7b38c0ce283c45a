import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import {
  CoreAddUnansweredSubmitAction,
  CoreCopyCartAction,
  CoreCopyPickAction,
  CoreUpdateCartItemAction as Legs,
  CoreUpdateCartItemAmountsAction,
  CoreUpdateSGPCoeffSuccessAction,
  CoreUpdateTicketParlayRiskAmountAction,
  CoreUpdateTicketPickTypeAction,
} from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { feed, legOf, market, openStore, press, receive, select, sportsBook } from '@test/fixtures/store';

const { CONST__331__CASH: CASH, CONST__333__QUARN_COINS: COINS } = UIConstants;
const { CONST_81_STRAIGHT: STRAIGHT, CONST_82_PARLAY: PARLAY } = PickType;

const cart = () => sportsBook().shopping_cart;
const legs = () => Object.values(cart().items).map((leg) => leg.proposal_fkey);
const quoteStatus = () => sportsBook().shopping_cart_ui.sgpStatusData;
const quote = (coeff: number) =>
  CoreUpdateSGPCoeffSuccessAction.dispatchUpdateSGPCoeffSuccess({ coeff, hasChangedOnSubmit: false });
const stake = (key: string, amount: number) =>
  CoreUpdateCartItemAmountsAction.dispatchUpdateCartItemAmounts({ marketOfferId: legOf(key).group_id, amount });
const stakeOnAll = CoreUpdateTicketParlayRiskAmountAction.dispatchUpdateTicketParlayRiskAmount;
const setPickType = CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType;
const setCurrency = CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode;
const nextSubmit = () => select(SportsBookSelectors.getNextSubmit);
const loseReply = () => CoreAddUnansweredSubmitAction.dispatchAddUnansweredSubmit(nextSubmit());
const replace = (oldKey: string, newKey: string) => Legs.dispatchReplaceCartItem(legOf(newKey), legOf(oldKey).group_id);
const acceptAfter = (changed: ReturnType<typeof market>) => () => {
  feed([changed]);
  Legs.dispatchRecalculateCartOnAcceptChanges();
};

beforeEach(() => {
  openStore();
  for (const key of ['Am', 'An', 'Bm', 'Cm']) feed([market(key, 1, {}, {})]);
  press('Am1', 'Bm1');
  quote(300);
});

test.each([
  ['a new leg comes last', () => press('Cm1'), ['Am1', 'Bm1', 'Cm1'], true, 300],
  ['a leg replaces the other of its radio group', () => press('Am2'), ['Bm1', 'Am2'], true, 300],
  ['a second press removes a leg', () => press('Am1'), ['Bm1'], true, 0],
  ['an empty cart needs no quote', () => press('Am1', 'Bm1'), [], false, 0],
  ['a removal', () => Legs.dispatchRemoveCartItem(legOf('Bm1')), ['Am1'], true, 0],
  ['a removal of what is not there', () => Legs.dispatchRemoveCartItem(legOf('Cm1')), ['Am1', 'Bm1'], false, 300],
  ['a replacement takes the old place', () => replace('Am1', 'An1'), ['An1', 'Bm1'], false, 300],
  ['a replacement within the group comes last', () => replace('Am1', 'Am2'), ['Bm1', 'Am2'], false, 300],
  ['a replacement never duplicates a group', () => replace('Am1', 'Bm2'), ['Bm2'], false, 0],
  [
    'a copied pick',
    () => CoreCopyPickAction.dispatchCopyPick({ items: { C: legOf('Cm1') }, sourcePick: null }),
    ['Cm1'],
    true,
    0,
  ],
  ['a quote without a decimal form', () => quote(-100), ['Am1', 'Bm1'], false, 0],
])('%s', (_, act, expected, shouldRequestNewCoeff, totalCoeff) => {
  act();
  expect(legs()).toEqual(expected);
  expect(quoteStatus()).toEqual({ shouldRequestNewCoeff, totalCoeff, coeffOnSubmitDidChange: false });
});

const idCases: [change: string, act: () => void, renews: boolean, renewsAfterNoAnswer: boolean][] = [
  ['another leg', () => press('Cm1'), true, true],
  ['a replacement', () => replace('Am1', 'An1'), true, true],
  ['an emptied cart', Legs.dispatchResetCart, true, true],
  ['a copied cart', () => CoreCopyCartAction.dispatchCopyCart(cart()), true, false],
  ['a quote', () => quote(320), true, false],
  ['accepted odds', acceptAfter(market('Am', 2, { coeff: 140 })), true, false],
  ['accepting that a leg is unavailable', acceptAfter(market('Am', 2, { status: 748 })), true, true],
  ['a stake that a parlay does not use', () => stake('Am1', 7000), false, false],
  ['another stake on all', () => stakeOnAll(7000), false, true],
  ['the same stake again', () => stake('Am1', 1000), false, false],
  ['another pick type', () => setPickType(STRAIGHT), false, true],
  ['the other currency', () => setCurrency(CASH), false, true],
  ['another pick type and back', () => [STRAIGHT, PARLAY].forEach(setPickType), false, false],
  [
    'a stake in the other currency and back',
    () => [setCurrency(CASH), stakeOnAll(7), setCurrency(COINS)],
    false,
    false,
  ],
  ['another stake and back', () => [5000, 500].forEach(stakeOnAll), false, false],
  ['a leg added and removed', () => press('Cm1', 'Cm1'), true, false],
  ['a leg removed and added at the end', () => press('Am1', 'Am1'), true, false],
  ['all legs removed and added again', () => press('Am1', 'Bm1', 'Am1', 'Bm1'), true, true],
  ['another unanswered stake and back', () => [stakeOnAll(5000), loseReply(), stakeOnAll(500)], true, false],
];

test.each(idCases)('the id after %s', (_, act, renews) => {
  setPickType(PARLAY);
  const id = cart().unique_shopping_cart_id;
  act();
  expect(cart().unique_shopping_cart_id !== id).toBe(renews);
  expect(cart().unique_shopping_cart_id).toMatch(/^[A-Za-z0-9]{10}$/);
});

test.each(idCases)('the id of an unanswered submit after %s', (_, act, __, renews) => {
  setPickType(PARLAY);
  const id = cart().unique_shopping_cart_id;
  loseReply();
  act();
  expect(nextSubmit().cartId !== id).toBe(renews);
});

test.each([
  ['accepted', Legs.dispatchRecalculateCartOnAcceptChanges],
  ['thrown away', () => Legs.dispatchRemoveCartItem(legOf('Am1'))],
])('unanswered straight picks keep their id when an unavailable one is %s', (_, dropIt) => {
  const id = cart().unique_shopping_cart_id;
  loseReply();
  feed([market('Am', 2, { status: 748 })]);
  dropIt();
  expect([legs(), nextSubmit().cartId]).toEqual([['Bm1'], id]);
  stake('Bm1', 7000);
  expect(nextSubmit().cartId).not.toBe(id);
});

test('accepting drops unavailable legs and updates odds, line and name of the rest, leaving nothing to accept', () => {
  stake('Am1', 7000);
  feed([market('Am', 2, { coeff: -120, t_141_selection_name: 'Hosts', t_142_selection_param_1: '-3.5' })]);
  feed([market('Bm', 2, { status: 748 })]);
  expect(select(SportsBookSelectors.getHaveOddsChangedState)).toBe(true);

  Legs.dispatchRecalculateCartOnAcceptChanges();
  expect(Object.values(cart().items)).toMatchObject([
    {
      coeff: -120,
      t_141_selection_name: 'Hosts',
      t_142_selection_param_1: '-3.5',
      revisionId: 2,
      placed_amount__gold_coins: 7000,
    },
  ]);
  expect(select(SportsBookSelectors.getHaveOddsChangedState)).toBe(false);
  expect(quoteStatus().shouldRequestNewCoeff).toBe(true);
});

test.each([
  ['removing the last leg', () => ['Am1', 'Bm1'].forEach((key) => Legs.dispatchRemoveCartItem(legOf(key)))],
  ['pressing the last selected odds cell', () => press('Am1', 'Bm1')],
  [
    'accepting that all games have ended',
    () => {
      receive({ active_prematch_conflicts: [] });
      Legs.dispatchRecalculateCartOnAcceptChanges();
    },
  ],
  ['copying a pick without legs', () => CoreCopyPickAction.dispatchCopyPick({ items: {}, sourcePick: null })],
])('%s leaves the same ticket as deleting all picks', (_, empty) => {
  Legs.dispatchResetCart();
  const { unique_shopping_cart_id: __, ...deleted } = cart();
  press('Am1', 'Bm1');
  const sourcePick = { pickFKey: 'copied', proposalFKeys: ['Am1', 'Bm1'] };
  CoreCopyPickAction.dispatchCopyPick({ items: cart().items, sourcePick });
  setPickType(PARLAY);
  for (const currency of [CASH, COINS] as const) {
    setCurrency(currency);
    stakeOnAll(99_000);
  }
  empty();
  expect(cart()).toEqual({ ...deleted, unique_shopping_cart_id: expect.any(String) });
});

test('each currency has its own stakes; emptying the cart resets them but not the currency', () => {
  CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__331__CASH);
  CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(PickType.CONST_82_PARLAY);
  stake('Am1', 250);
  stakeOnAll(900);
  expect(Object.values(cart().items)[0]).toMatchObject({
    placed_amount__quarn_cash: 250,
    placed_amount__gold_coins: 1000,
  });
  expect(cart()).toMatchObject({ totalPlacedQuarnCashAmount: 900, totalPlacedGoldCoinsAmount: 500 });

  Legs.dispatchResetCart();
  expect(cart()).toMatchObject({ totalPlacedQuarnCashAmount: 0, totalPlacedGoldCoinsAmount: 500, pickType: 81 });
  expect([legs(), quoteStatus().totalCoeff, select(SportsBookSelectors.getCurrencyMode)]).toEqual([[], 0, 331]);
});
