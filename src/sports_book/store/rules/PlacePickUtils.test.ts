import { legacy_createStore } from 'redux';

import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { AppStore } from '@/store/AppStore';
import type { Data__SB_ShoppingCart as Cart } from '@/store/records/ShoppingCart';
import { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import { rootReducer } from '@/store/rootReducer';
import { wireEvent } from '@test/fixtures/feed';

import { PlacePickUtils } from './PlacePickUtils';

AppStore.connect(legacy_createStore(rootReducer));

const leg = (key: string, coeff: number) =>
  new Data__SB_ShoppingCartProposalItem(
    AdapterEvent.decode(wireEvent(), ''),
    {
      proposal_fkey: key,
      coeff,
      market_fkey: '',
      t_121_event_info: '',
      t_131_market_name: '',
      t_141_selection_name: '',
    },
    false,
    1,
    { cash: 1000, coins: 70 },
  );

const cart = (changes: Partial<Cart> = {}): Cart => ({
  items: { first: leg('b', 150), second: leg('a', -200) },
  unique_shopping_cart_id: 'cart',
  totalPlacedQuarnCashAmount: 1000,
  totalPlacedGoldCoinsAmount: 80,
  pickType: 81,
  sourcePick: null,
  ...changes,
});

const [B, A] = [
  { proposal_fkey: 'b', coeff: 150 },
  { proposal_fkey: 'a', coeff: -200 },
];
const pick = (
  type: number,
  currency_code: number,
  risk_amount: number,
  quote: number,
  payout: number,
  selections: object[],
) => ({
  type,
  currency_code,
  risk_amount,
  confirmed_server_quote_coeff: quote,
  expected_payout_amount: payout,
  selections,
  is_same_game_parlay_mode: false,
});

test.each([
  [81, 331, [pick(81, 331, 1000, 0, 2500, [B]), pick(81, 331, 1000, 0, 1500, [A])]],
  [82, 331, [pick(82, 331, 1000, 0, 3750, [B, A])]],
  [84, 333, [pick(84, 333, 80, 240, 300, [B, A])]],
] as const)('the body of type %i in currency %i', (type, currency, picks) => {
  expect(PlacePickUtils.prepareRequest(cart(), type, currency, 240)).toEqual({
    unique_shopping_cart_id: 'cart',
    verify_mode: 0,
    picks,
  });
});

test.each([
  ['first', 331, 1000],
  ['first', 333, 70],
  ['-777', 333, 80],
  ['gone', 331, 0],
] as const)('the stake under "%s" in currency %i is %i', (key, currency, stake) => {
  expect(PlacePickUtils.extractAmountPlaced(cart(), key, currency)).toBe(stake);
});

test('a quote confirms nothing and copies nothing', () => {
  const copied = cart({ sourcePick: { pickFKey: 'source', proposalFKeys: ['a', 'b'] } });
  expect(PlacePickUtils.prepareSGPCoeffRequest(copied, 331).picks).toEqual([
    { ...pick(84, 331, 1000, 0, 3750, [B, A]), is_same_game_parlay_mode: true },
  ]);
});

test.each([
  [['a', 'b'], 82, ['source']],
  [['a', 'b'], 81, [undefined, undefined]],
  [['a'], 82, [undefined]],
  [['a'], 81, [undefined, 'source']],
])('a cart copied from %j and sent as %i names its source on %j', (proposalFKeys, type, sources) => {
  const { picks } = PlacePickUtils.prepareRequest(
    cart({ sourcePick: { pickFKey: 'source', proposalFKeys } }),
    type,
    331,
    0,
  );
  expect(picks.map(({ copied_from_pick_fkey }) => copied_from_pick_fkey)).toEqual(sources);
});

test.each([
  ['no payout', { pickType: 82 }, 0, 5000, 0],
  ['the playable cash', { pickType: 82 }, 1900, 500, 500],
  ['the winnings', { pickType: 84 }, 1500, 5000, 500],
  ['each straight pick by itself', {}, 0, 1200, 1500],
  ['odds that have no payout', { items: { even: leg('c', -100) } }, 0, 1200, 0],
])('play-through credit is bounded by %s', (_, changes, parlayPayout, playableCash, credit) => {
  expect(PlacePickUtils.countPlayThroughAmountOnSubmit(cart(changes), parlayPayout, playableCash)).toBe(credit);
});
