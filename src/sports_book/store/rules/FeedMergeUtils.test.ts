import { DiffUpdateType } from '@/common/codes/AppEnumerations';
import { CoreSetTicketProcessingStateAction } from '@/store/actions/cart';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { wireWithdrawnMarket } from '@test/fixtures/feed';
import { feed, market, openStore, press, select, sportsBook } from '@test/fixtures/store';

import { PlacePickUtils } from './PlacePickUtils';

const REPLACE = { update_type: DiffUpdateType.CONST_137_REPLACE };
const NONE = { update_type: DiffUpdateType.CONST_139_NONE };
const RESET = { update_type: DiffUpdateType.CONST_140_RESET };

const withdrawn = (market_fkey: string, revision_id: number) =>
  wireWithdrawnMarket({ conflict_fkey: 'A', market_fkey, revision_id });
const shelf = (key = 'A') => select(SportsBookSelectors.getBetSupermarket).get(key);
const listed = (key = 'A') => shelf(key)?.markets.map((stored) => stored.market_fkey);
const odds = (key: string) => select(SportsBookSelectors.makeMainBetProposal(key, key.charAt(0)))?.coeff;

beforeEach(() => {
  openStore();
  feed([market('Am', 5, { coeff: 150 }, { coeff: -170 }), market('An', 5, { coeff: 200 })]);
});

test.each([
  ['a later revision', 6, {}, 999],
  ['the same revision', 5, {}, 150],
  ['a late poll', 4, {}, 150],
  ['a late poll that replaces the subfeed', 4, REPLACE, 150],
  ['a lower revision of a new series', 1, { revision_code: 'b' }, 999],
  ['the same revision of a new series', 5, { revision_code: 'b' }, 999],
])('after %s', (_, revision, changes, expected) => {
  feed([market('Am', revision, { coeff: 999 })], changes);
  expect(odds('Am1')).toBe(expected);
  expect(shelf()?.subfeeds[0]?.max_revision_id).toBe(revision);
});

test.each([
  ['an increment keeps the order', {}, ['Am', 'An', 'Ao']],
  ['a replace keeps only the markets it lists', REPLACE, ['Ao', 'An']],
  ['a new series starts empty', { revision_code: 'b' }, ['Ao', 'An']],
  ['a lower subfeed comes first', { subfeed_code: 0 }, ['Ao', 'An', 'Am', 'An']],
])('%s', (_, changes, expected) => {
  feed([market('Ao', 6, {}), market('An', 6, {})], changes);
  expect(listed()).toEqual(expected);
  expect(odds('Ao1')).toBe(-110);
  expect(odds('Am1')).toBe(expected.includes('Am') ? 150 : undefined);
});

test('a proposal that its market no longer lists has no odds', () => {
  feed([market('Am', 6, { coeff: 150 }, { proposal_fkey: 'Am3', coeff: 120 })]);
  expect(['Am1', 'Am2', 'Am3'].map(odds)).toEqual([150, undefined, 120]);
});

test('a reset clears the revision at once, and the markets with the next update of the shelf', () => {
  feed([], RESET);
  expect(shelf()?.subfeeds).toMatchObject([{ max_revision_id: -1, markets: [] }]);
  expect(odds('Am1')).toBe(150);

  feed([], { subfeed_code: 2 });
  expect([listed(), odds('Am1')]).toEqual([[], undefined]);

  feed([market('Am', 1, { coeff: 999 })]);
  expect(odds('Am1')).toBe(999);
});

test('an update reaches every event that it lists, and an empty update creates a shelf', () => {
  feed([market('Bm', 1, {})], { conflict_fkeys: ['B', 'C'] });
  feed([], { ...NONE, conflict_fkeys: ['D'] });
  expect(['B', 'C', 'D'].map((key) => listed(key))).toEqual([['Bm'], ['Bm'], []]);
});

describe('a withdrawal', () => {
  test('applies only at a later revision, and removes the odds too', () => {
    feed([withdrawn('Am', 5)]);
    expect(odds('Am1')).toBe(150);

    feed([withdrawn('Am', 6), market('Ao', 6, {}), market('An', 6, { coeff: 210 })]);
    expect([listed(), odds('An1')]).toEqual([['An', 'Ao'], 210]);
    expect(
      sportsBook()
        .proposals.values()
        .map((stored) => stored.proposal_fkey),
    ).toEqual(['An1', 'Ao1']);
  });

  test('is undone by a later offer, not by a late poll', () => {
    feed([withdrawn('Am', 7)]);
    feed([market('Am', 6, { coeff: 160 })]);
    expect(listed()).toEqual(['An']);

    feed([market('Am', 8, { coeff: 170 })]);
    expect([listed(), odds('Am1')]).toEqual([['An', 'Am'], 170]);
  });

  test('locks the cells that a showcase market shares with the market', () => {
    feed([market('As', 5, { market_fkey: 'Ax' }, {})], { subfeed_code: 3_000_001 });
    feed([withdrawn('Ax', 6)]);
    expect(['As1', 'As2'].map(odds)).toEqual([undefined, -110]);
  });

  test.each([
    ['the same revision restores only the deleted odds', 5, {}, [120, -110]],
    ['so does a replace', 5, REPLACE, [120, -110]],
    ['a late poll restores nothing', 4, {}, [undefined, -110]],
  ])('of shared cells: %s', (_, revision, changes, expected) => {
    const SHOWCASE = { subfeed_code: 3_000_001 };
    const shared = { market_fkey: 'Ax', coeff: 120 };
    feed([market('As', 5, shared, {})], SHOWCASE);
    feed([withdrawn('Ax', 6)]);
    feed([market('As', revision, shared, { coeff: 999 })], { ...SHOWCASE, ...changes });
    expect(['As1', 'As2'].map(odds)).toEqual(expected);
  });
});

test('a merge keeps the identity of unchanged objects and does not mutate the old state', () => {
  feed([market('Bm', 1, {})]);
  const before = { state: sportsBook(), A: shelf('A'), B: shelf('B') };

  feed([market('Am', 5, { coeff: 150 }, { coeff: -170 }), market('An', 5, { coeff: 200 })], REPLACE);
  feed([], NONE);
  expect(sportsBook()).toBe(before.state);

  feed([market('Am', 6, { coeff: 160 }, {})]);
  expect(sportsBook().events).toBe(before.state.events);
  expect(shelf('B')).toBe(before.B);
  expect(shelf('A')?.markets[1]).toBe(before.A?.markets[1]);
  expect(sportsBook().proposals.get('An1')).toBe(before.state.proposals.get('An1'));
  expect([before.state.proposals.get('Am1')?.coeff, before.A?.markets[0]?.revision_id]).toEqual([150, 5]);
});

describe('during a submit', () => {
  beforeEach(() => {
    press('Am1');
    CoreSetTicketProcessingStateAction.dispatchSetTicketProcessingState(true);
  });

  test.each([
    ['worse odds are held back until it ends', [market('Am', 6, { coeff: 120 })], 150, 120],
    ['better odds apply at once', [market('Am', 6, { coeff: 180 })], 180, 180],
    ['superseded odds are dropped', [market('Am', 6, { coeff: 120 }), market('Am', 7, { coeff: 180 })], 180, 180],
    ['a withdrawn market stays withdrawn', [market('Am', 6, { coeff: 120 }), withdrawn('Am', 7)], undefined, undefined],
  ])('%s', (_, items, during, after) => {
    for (const item of items) feed([item]);
    feed([market('An', 8, { coeff: 101 })]);
    expect([odds('Am1'), odds('An1')]).toEqual([during, 101]);

    CoreSetTicketProcessingStateAction.dispatchSetTicketProcessingState(false);
    expect(sportsBook().proposals.get('Am1')?.coeff).toBe(after);
  });

  test.each([
    ['the same odds allow a resubmit', {}, true],
    ['the same odds on another line stop it', { t_142_selection_param_1: '-7.5' }, false],
  ])('%s', (_, change, isValid) => {
    feed([market('Am', 6, { coeff: 150, ...change })]);
    expect(PlacePickUtils.isCurrentPickValid()).toBe(isValid);
  });
});
