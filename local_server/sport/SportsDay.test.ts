/*
 * Runs whole simulated days through the test client and checks what must hold for any of them:
 * they can be repeated, games keep turning over, and the choices on a card have one winner. Time
 * moves only through `server.advance`, so hours of play need no waiting.
 */
import { GAME_LENGTH } from './Game';
import { MINUTE } from '../Clock';
import { testClient } from '../testClient';

function picture(seed: number, steps: readonly number[]) {
  const { server } = testClient({ seed });
  for (const step of steps) server.advance(step);
  return server.day.events.map((event) => [event.toWire(''), event.markets.map((market) => market.toWire(''))]);
}

test('the same seed produces the same day whatever the clock steps; another seed does not', () => {
  const day = picture(7, [5 * MINUTE]);
  // These steps also add up to five minutes, but the first ends between whole seconds.
  expect(picture(7, [700, 2 * MINUTE, 3 * MINUTE - 700])).toEqual(day);
  expect(picture(8, [5 * MINUTE])).not.toEqual(day);
});

test('games start and end, new ones follow, and all odds have a decimal form', () => {
  const { server } = testClient({ events: 17 });
  // A copy, because the day puts a new game in the place of one that ends.
  const first = [...server.day.games];
  for (let waited = 0; waited <= 2 * GAME_LENGTH; waited += 5 * MINUTE) {
    const live = server.day.games.filter(({ phase }) => phase === 'inplay');
    const proposals = server.day.events.flatMap((event) => event.proposals.map(({ wire }) => wire));
    expect(live.length).toBeGreaterThan(3);
    expect(server.day.games.length - live.length).toBeGreaterThan(3);
    // Comparing with an empty list makes a failure print the offending odds. A `coeff` of NaN or
    // exactly -100 fails too.
    expect(proposals.filter(({ coeff }) => !(coeff >= 100 || coeff < -100))).toEqual([]);
    expect(new Set(proposals.map(({ proposal_fkey }) => proposal_fkey)).size).toBe(proposals.length);
    server.advance(5 * MINUTE);
  }
  expect(new Set(first.map(({ phase }) => phase))).toEqual(new Set(['ended']));
});

test('of each choice on a card, exactly one side wins', () => {
  const { day } = testClient({ events: 40 }).server;
  for (const game of [...day.games]) {
    const { proposals } = game.showcase;
    day.end(game);
    const winners = proposals.filter(({ claim }) => claim.isMet()).map(({ wire }) => wire.grouping_tag);
    // Sorted lists, not sets, are compared, so a choice with two winners fails just as one with
    // none does.
    expect(winners.sort()).toEqual([...new Set(proposals.map(({ wire }) => wire.grouping_tag))].sort());
  }
});
