/*
 * Fixes in numbers what the pinned row relies on: the extent of a place, the edge beyond which it
 * lies, the user's place among ties, and the grouping of rows into cards. A change to a card
 * height, a gap or the tab height shifts the expected values.
 */
import { getItemYByRank, ownPlaceOf } from './geometry';
import { edgeOf } from './pinned_row/edgeOf';
import { listItemsOf } from './standings/listItemsOf';

// Places 2 and 3 share a pair and so an extent. Place 7 is in the third pair: 295 + 2 * 180 = 655.
test.each([
  { place: 1, start: 60, end: 295 },
  { place: 2, start: 295, end: 465 },
  { place: 3, start: 295, end: 465 },
  { place: 4, start: 475, end: 645 },
  { place: 7, start: 655, end: 825 },
  { place: 9, tabsY: 0, start: 835, end: 1005 },
  { place: 10, start: 1005, end: 1073 },
  { place: 10, tabsY: -60, start: 1005, end: 1073 },
  { place: 10, tabsY: 0, start: 945, end: 1073 },
  { place: 20, start: 1585, end: 1653 },
  { place: 20, isAndroid: true, start: 1583, end: 1651 },
])('the extent of a place: %j', ({ place, isAndroid = false, tabsY, start, end }) => {
  expect(getItemYByRank(place, isAndroid, tabsY)).toEqual({ start, end });
});

// The one-point tolerance decides these cases: 572 + 500 is 1072, just within end - 1, whereas
// 572.6 already counts as in view.
test.each([
  { scrollY: 572, edge: 'bottom' },
  { scrollY: 572.6, edge: null },
  { scrollY: 945.4, edge: null },
  { scrollY: 946, edge: 'top' },
  { scrollY: 0, extent: { start: -10, end: 70 }, edge: null },
])('where a row lies from a list that is 500 high: %j', ({ scrollY, extent = { start: 945, end: 1073 }, edge }) => {
  expect(edgeOf(extent, scrollY, 500)).toBe(edge);
});

// The ranks are 1, 2, 2, so 'c' has rank 2 but stands third.
test.each([
  { own: { user_fkey: 'c', rank: 2 }, place: 3, isListed: true },
  { own: { user_fkey: 'z', rank: 57 }, place: 57, isListed: false },
  { own: { user_fkey: 'z', rank: 0 }, place: 999, isListed: false },
])('the own place among tied rows: %j', ({ own, ...expected }) => {
  const rows = [1, 2, 2].map((rank, index) => ({ rank, user_fkey: 'abc'.charAt(index) }));
  expect(ownPlaceOf(rows, own)).toEqual(expected);
});

// Cards take the first nine rows, and a pair may hold just one, as [f] does.
test.each([
  ['a', 'a'],
  ['abcdef', 'a [bc] [de] [f]'],
  ['abcdefghijk', 'a [bc] [de] [fg] [hi] j k'],
])('the rows %s are laid out as %s', (rows, layout) => {
  const items = listItemsOf([...rows]).map((item) => (item.type === 'pair' ? `[${item.rows.join('')}]` : item.row));
  expect(items.join(' ')).toBe(layout);
});
