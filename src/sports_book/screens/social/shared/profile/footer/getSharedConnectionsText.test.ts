import { getSharedConnectionsText } from './getSharedConnectionsText';

test.each([
  [1, 'A', '[A]'],
  [2, 'AB', '[A] and [B]'],
  [3, 'ABC', '[A], [B] and [C]'],
  [4, 'ABC', '[A], [B] and 2 others you follow'],
  [5, 'AB', '[A], [B] and 3 others you follow'],
  [1, 'AB', '[A]'],
  [2, 'A', '[A] and 1 other you follow'],
  [3, 'AB', '[A], [B] and 1 other you follow'],
  [7, 'A', '[A] and 6 others you follow'],
])('%i shared followers, of whom the server names %s: %s', (total, names, expected) => {
  const marked = expected.replace(/\[(.)]/g, '<white>$1</white>');
  expect(getSharedConnectionsText(total, [...names])).toBe(`Followed by ${marked}`);
});
