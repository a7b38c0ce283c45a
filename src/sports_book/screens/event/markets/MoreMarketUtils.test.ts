/*
 * Tests how markets become list rows, how favourites are gathered and which markets start folded.
 * Markets are built as wire records and sent through the real adapter and `toBetLocalMarket`, so
 * the utilities get the shape they work with in the app. Rows are reduced to short strings before
 * comparing, which lets one table cover the layouts, the player limit, notes and folding.
 */
import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { AdapterSBFeedDiffItemBetMarketAvailable as AdapterMarket } from '@/model/feed/AdapterSBFeedDiffItem';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { wireBetGroup, wireEvent, wireMarket, type WireMarket, wireProposal } from '@test/fixtures/feed';

import { type MarketListRow, MoreMarketUtils } from './MoreMarketUtils';

/**
 * A column of this type switches a market to the layout with row headers.
 */
const ROW_HEADER = 7790;
const event = AdapterEvent.decode(wireEvent(), 'event');

/**
 * `changes` is spread last, so a case can override the defaults, including the `xmarket_fkey` that
 * otherwise equals the market's key.
 */
const market = (market_fkey: string, changes: Partial<WireMarket> = {}) =>
  ProposalUtils.toBetLocalMarket(
    AdapterMarket.decode(wireMarket({ market_fkey, xmarket_fkey: market_fkey, subfeed_code: 1, ...changes }), 'market'),
  );
const columns = (...types: number[]) => types.map((proposal_type) => ({ proposal_type, visual_name: '' }));
/** Group "a" with the types 1 and 3 has the proposals "a1" and "a3". */
const group = (name: string, ...types: number[]) =>
  wireBetGroup({
    visual_name: name,
    player_fkey: name,
    proposals: types.map((type) => wireProposal({ proposal_fkey: name + type, type })),
  });
/**
 * One group per letter, each with a single proposal of type 1: "ab" gives the players a and b with
 * the proposals a1 and b1.
 */
const players = (names: string) => ({
  headers: columns(ROW_HEADER, 1),
  groups: [...names].map((name) => group(name, 1)),
});
const playerRows = (names: string) => [...names].map((name) => `${name}: ${name}1`);

/**
 * Rows without cells become their type. The others list their proposal keys, with "-" for an empty
 * column and the player in front if the row type has one: "a: a9 a1".
 */
function sketchOf(row: MarketListRow) {
  if (!('data' in row)) return row.type;
  const cells = [row.data].flat().map((holder) => holder?.proposal.proposal_fkey ?? '-');
  return ('playerFkey' in row ? `${row.playerFkey}: ` : '') + cells.join(' ');
}

const asItComes = { collapsed: new Set<string>(), expanded: new Set<string>() };
const folded = { ...asItComes, collapsed: new Set('m') };
const expanded = { ...asItComes, expanded: new Set('m') };

// Seven and eight players sit on both sides of the limit: seven are shown whole, eight as seven
// plus the button. In the grid cases type 9 has no column and is dropped, while the row-header
// case keeps it.
test.each([
  ['a list', { headers: [], groups: [group('a', 1, 2), group('b', 1)] }, asItComes, ['a: a1', 'a: a2', 'b: b1']],
  ['a grid, in column order', { headers: columns(2, 1), groups: [group('a', 1, 2, 9)] }, asItComes, ['a2 a1']],
  ['a grid with a gap', { headers: columns(1, 2, 3), groups: [group('a', 1, 3)] }, asItComes, ['a1 - a3']],
  ['a grid that matches nothing', { headers: columns(1), groups: [group('a', 9), group('b')] }, asItComes, ['-', '-']],
  [
    'row headers, in group order',
    { headers: columns(1, ROW_HEADER), groups: [group('a', 9, 1)] },
    asItComes,
    ['a: a9 a1'],
  ],
  ['seven players', players('abcdefg'), asItComes, playerRows('abcdefg')],
  ['eight players', players('abcdefgh'), asItComes, [...playerRows('abcdefg'), 'expandHiddenPlayers']],
  ['eight players, expanded', players('abcdefgh'), expanded, playerRows('abcdefgh')],
  ['a note', { ...players('a'), note: 'Includes overtime' }, asItComes, ['note', 'a: a1']],
  ['a folded market', { ...players('abcdefgh'), note: 'Includes overtime' }, folded, []],
])('the rows of %s', (_, changes, state, belowTitle) => {
  const rows = MoreMarketUtils.mapMarketsToSectionListData(
    [market('m', changes)],
    event,
    state.collapsed,
    state.expanded,
  );
  expect(rows.map(sketchOf)).toEqual(['title', ...belowTitle]);
  // Keys must differ even where no cell matches a column. Those two grid rows then fall back on
  // their positions, 0 and 1.
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
});

test('markets are ordered by weight, ties as they came, and only the last title says so', () => {
  const markets = [market('c', { weight: 9 }), market('b', { weight: 2 }), market('a', { weight: 2 })];
  // Each market is folded, so titles are the only rows that come back.
  const titles = MoreMarketUtils.mapMarketsToSectionListData(markets, event, new Set('abc'));
  expect(titles).toMatchObject([
    { marketFkey: 'b', isLast: false },
    { marketFkey: 'a', isLast: false },
    { marketFkey: 'c', isLast: true },
  ]);
});

test('favourites come from every class, each kind once', () => {
  // `likeA` is another market of the same kind as `a`. Class 2 is read before class 10, so `a`
  // comes first and `likeA` is dropped. The result follows the classes, not the order of the
  // favourite keys.
  const [a, b, c, likeA] = [market('a'), market('b'), market('c'), market('d', { xmarket_fkey: 'a' })];
  expect(MoreMarketUtils.toFavouriteMarkets({ 10: [likeA, c, a], 2: [a, b] }, ['c', 'a'])).toEqual([a, c]);
});

// In the fifth case a is folded by both classes. The showcase undoes both folds, since a is also
// listed twice among the regular markets, and b, c, d and S remain. In the fourth case S comes
// before a is folded and so has nothing to undo.
test.each([
  ['a class of three', ['abc'], ''],
  ['a class of four', ['abc', 'defg'], 'defg'],
  ['a showcase that names an earlier market', ['abcS'], 'bcS'],
  ['a showcase that names a later market', ['S', 'abcd'], 'abcd'],
  ['a named market that two classes fold', ['abcd', 'abcS'], 'bcdS'],
  ['a showcase in a short class', ['abcd', 'S'], 'bcd'],
])('what starts folded with %s', (_, classes, keys) => {
  // Its proposal names the market "a". That matches by `visual_name`, which the lists below set to
  // each regular market's key.
  const showcase = market('S', {
    subfeed_code: 3_000_001,
    groups: [wireBetGroup({ proposals: [wireProposal({ t_131_market_name: 'a' })] })],
  });
  const lists = classes.map((list) =>
    [...list].map((key) => (key === 'S' ? showcase : market(key, { visual_name: key }))),
  );
  expect(MoreMarketUtils.initiallyCollapsed(lists)).toEqual(new Set(keys));
});
