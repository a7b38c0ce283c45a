import { act, renderHook } from '@testing-library/react-native';

import { wireEvent } from '@test/fixtures/feed';
import { openStore, receive } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';

import { useEventSearch } from './useEventSearch';

/** Each game is its key, its weight and its home score. */
type Games = readonly (readonly [string, number, number])[];
const eventsOf = (games: Games) =>
  games.map(([conflict_fkey, weight, live_home_score]) => wireEvent({ conflict_fkey, weight, live_home_score }));

// prettier-ignore
test.each<[string, Games, string[]]>([
  ['a score is updated', [['1_p', 1, 5], ['2_p', 2, 0]], ['1_p 5', '2_p 0']],
  ['a game that starts keeps its place', [['2_p', 2, 0], ['1_i', 9, 3]], ['1_i 3', '2_p 0']],
  ['a new game is not added', [['3_p', 1, 0], ['1_p', 1, 0], ['2_p', 2, 0]], ['1_p 0', '2_p 0']],
  ['a game that has ended leaves', [['2_p', 2, 0]], ['2_p 0']],
])('between searches, %s', (_, games, expected) => {
  openStore({ active_prematch_conflicts: eventsOf([['2_p', 2, 0], ['1_p', 1, 0]]) });
  const { result } = renderHook(useEventSearch, { wrapper: Providers });
  act(() => receive({ active_prematch_conflicts: eventsOf(games) }));
  expect(result.current.events.map((event) => `${event.conflict_fkey} ${event.live_score_home}`)).toEqual(expected);
});

test('finds a name whose apostrophe an iPhone has typed', () => {
  jest.useFakeTimers();
  openStore({
    active_prematch_conflicts: ["Saint Joseph's", 'Saint Joseph'].map((home_team_name) =>
      wireEvent({ home_team_name }),
    ),
  });
  const { result } = renderHook(useEventSearch, { wrapper: Providers });
  act(() => {
    result.current.search('joseph’s');
    jest.advanceTimersByTime(200);
  });
  expect(result.current.events.map((event) => event.homeTeamName)).toEqual(["Saint Joseph's"]);
});
