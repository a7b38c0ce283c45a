/*
 * Checks the two calculations that place the user's row in the list: from a place to its extent in
 * points, and from a league to the place.
 */
import { getItemYByRank } from './geometry';
import { entriesOf, ownPlaceOf, unrankedRowOf } from './leagueEntries';

// For place 11 on iOS without the banner, the first top is 10 - 5 = 5 and the row's top is 5 + 65
// * 10 = 655. With the spacing of 15 on both sides, that gives 640 to 720.
test.each([
  { place: 1, isAndroid: true, hasBanner: true, start: 77, end: 157 },
  { place: 1, isAndroid: true, hasBanner: false, start: -5, end: 75 },
  { place: 1, isAndroid: false, hasBanner: true, start: 72, end: 152 },
  { place: 11, isAndroid: false, hasBanner: false, start: 640, end: 720 },
])('the extent of a place: %j', ({ place, isAndroid, hasBanner, start, end }) => {
  expect(getItemYByRank(place, isAndroid, hasBanner)).toEqual({ start, end });
});

/** "b2" is player b, with rank 2. */
const rowOf = (name: string) => ({ ...unrankedRowOf({ user_fkey: name, username: name }), rank: Number(name[1]) });

test.each([
  { groups: 'a1 b2|c3|d4', own: 'b2', place: 2, isListed: true },
  { groups: 'a1|b2 c2|d4', own: 'c2', place: 4, isListed: true },
  { groups: '|a1 b2|c3', own: 'b2', place: 2, isListed: true },
  { groups: 'a1||b2', own: 'b2', place: 4, isListed: true },
  { groups: 'a1|b2|c3', own: 'z2', place: 3, isListed: false },
  { groups: 'a1|b2|c3', own: 'z9', place: 0, isListed: false },
  { groups: 'a1|b0|', own: 'b0', place: 0, isListed: false },
])('the own place counts separators: %j', ({ groups, own, ...expected }) => {
  // Splitting an empty group gives one empty string, which the filter drops so that it doesn't
  // become a player.
  const [top_users = [], middle_users = [], bottom_users = []] = groups
    .split('|')
    .map((group) => group.split(' ').filter(Boolean).map(rowOf));
  expect(ownPlaceOf(entriesOf({ top_users, middle_users, bottom_users }), rowOf(own))).toEqual(expected);
});
