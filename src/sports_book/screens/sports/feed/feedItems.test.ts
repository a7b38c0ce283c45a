/*
 * Tests the path from server data to rows and cards through a real store. `openDay` loads one
 * channel and its events, `showcase` then feeds a market for one event, and `items` reads the
 * current state and passes it through `feedItems` and `cardOf`. The order matters: a test that
 * checks an update calls `items` before the change, to fill the card cache, and again after it.
 */
import type { CardKind } from '@/screens/sports/cards/records/GameCard';
import { wireChannel, wireConfig } from '@test/fixtures/config';
import {
  wireBetGroup,
  wireEvent,
  type WireEvent,
  wireMarket,
  wireProposal,
  type WireProposal,
} from '@test/fixtures/feed';
import { feed, openStore, receive, sportsBook } from '@test/fixtures/store';

import { cardOf } from './cardOf';
import { feedItems, type FeedSource, GROUP_HEADER, keyOfItem } from './feedItems';

/**
 * One betting group, given as its proposals. An empty row is still a group.
 */
type Row = readonly Partial<WireProposal>[];

/**
 * The grid test expects these numbers inside its header texts, such as "Type 7790".
 */
const [ROW_HEADER, MONEYLINE, SPREAD, OFFER] = [7790, 7791, 7701, 7801];
const [BASKETBALL, TENNIS, BOOSTED] = [7301, 7307, 7500];
/**
 * On a channel of this type the home team comes first. With 992, the default in `openDay`, the
 * away team does.
 */
const HOME_FIRST = 991;

/**
 * Events without a key of their own get the key "A", so a test with several events must name the
 * others.
 */
function openDay(skin_id: number, events: readonly Partial<WireEvent>[], type = 992) {
  const sb_config = wireConfig({ channels: [wireChannel({ id: 5, skin_id, type })] });
  openStore({
    sb_config,
    active_prematch_conflicts: events.map((event) => wireEvent({ conflict_fkey: 'A', ...event })),
  });
}

/**
 * The market's key is the event's key, so a second call for the same event updates its market, and
 * the tests pass a higher `revision_id` for that. Proposal keys join event, group and position:
 * "A02" is the third proposal in the first group of event A.
 */
function showcase(conflict_fkey: string, rows: readonly Row[], revision_id = 1, subfeed_code = 3_000_001) {
  const groups = rows.map((row, place) =>
    wireBetGroup({
      visual_name: `Team ${place}`,
      proposals: row.map((cell, index) => wireProposal({ proposal_fkey: `${conflict_fkey}${place}${index}`, ...cell })),
    }),
  );
  // The columns come in this order, whatever the order of the proposals in a row.
  const headers = [ROW_HEADER, SPREAD, MONEYLINE].map((type) => ({ proposal_type: type, visual_name: `Type ${type}` }));
  const market = wireMarket({ conflict_fkey, market_fkey: conflict_fkey, revision_id, subfeed_code, headers, groups });
  feed([market], { subfeed_code });
}

/** The rows, each with its card built. */
function items(source: Partial<FeedSource> = {}) {
  const { events, bet_supermarket, config } = sportsBook();
  // `source` is spread last, so a test overrides just the fields it names.
  const whole = { events, isHomeMapping: false, games: undefined, ...source };
  const shelves = bet_supermarket.shelves_by_conflict_fkey;
  return feedItems(whole, shelves, config.channels).map((item) => {
    // Group headers have no card and pass through unchanged.
    if (item.type === GROUP_HEADER) return item;
    const event = events.find(({ conflict_fkey }) => conflict_fkey === item.eventConflictFkey)!;
    return cardOf(item.type, event, shelves, config.channels)!;
  });
}

const cell = (proposal_fkey: string) => ({ proposal: { proposal_fkey } });
const two: Row[] = [[{ type: MONEYLINE }], [{ type: MONEYLINE }]];
/**
 * The third group has no proposals, yet it still counts when the kind of card is chosen.
 */
const three: Row[] = [...two, []];

// Each row lists the kind expected without and with an event note. A note usually adds 0.5, as
// from 1 to 1.5, but the offer kinds and the special skins 7387, 7386 and 7391 keep their number.
test.each<[string, number, Row[], plain: CardKind, noted: CardKind]>([
  ['two groups', BASKETBALL, two, 0, 0.5],
  ['three groups', BASKETBALL, three, 1, 1.5],
  ['three groups on a boosted skin', BOOSTED, three, 1, 1.5],
  ['a boosted skin without a proposal', BOOSTED, [[]], 0, 0.5],
  ['an offer', BOOSTED, [[{ type: OFFER }]], 2, 2],
  ['an offer with a sponsor', BOOSTED, [[{ type: OFFER, t_201_sponsor_name: 'S' }]], 3, 3],
  ['an offer with a note', BOOSTED, [[{ type: OFFER, t_132_market_note: 'N' }]], 3, 3],
  ['a note on another type', BOOSTED, [[{ type: SPREAD, t_132_market_note: 'N' }]], 2, 2],
  ['an influencer', BOOSTED, [[{ type: OFFER, t_132_market_note: 'N', t_301_user_profile_fkey: 'U' }]], 2.5, 2.5],
  ['boosted poker', 7387, three, 2.6, 2.6],
  ['the Super Bowl, without a proposal', 7386, [], 2.7, 2.7],
  ['March Madness', 7391, two, 2.8, 2.8],
  ['MMA', 7306, three, 4, 4.5],
  ['boxing', 7308, two, 4, 4.5],
  ['tennis', TENNIS, three, 5, 5.5],
  ['eSports', 7309, two, 7, 7.5],
  ['horse racing', 7311, two, 8, 8.5],
  ['poker', 7392, two, 9, 9.5],
])('the kind of card for %s', (_, skin, rows, plain, noted) => {
  // Both events get the same market, so the note on B is the one difference between them.
  openDay(skin, [{}, { conflict_fkey: 'B', event_note: 'Final' }]);
  showcase('A', rows);
  showcase('B', rows);

  expect(items().map(({ type }) => type)).toEqual([plain, noted]);
  // With the home mapping, neither the skin nor the groups matter: the kinds are 4 and 4.5 in
  // every case.
  expect(items({ isHomeMapping: true }).map(({ type }) => type)).toEqual([4, 4.5]);
});

// A has a market whose `subfeed_code` does not make it a showcase, B has no market at all, and C
// has a showcase, so only C remains.
test('an event without a showcase market gets no card', () => {
  openDay(BASKETBALL, [{}, { conflict_fkey: 'B' }, { conflict_fkey: 'C' }]);
  showcase('A', two, 1, 1_000_001);
  showcase('C', two);

  expect(items().map(keyOfItem)).toEqual(['C']);
});

// The spread "A02" goes to the second column and the moneyline "A00" to the third, although they
// were fed in the opposite order. The moneyline has no cell text, so its text stays empty while
// its proposal is present. The offer in the second group matches no column, and the last two
// groups are beyond the two rows below the headers.
test('a grid takes proposals by the types of its columns, and omits those that do not fit', () => {
  openDay(BASKETBALL, [{}]);
  const first = [{ type: MONEYLINE }, { type: ROW_HEADER }, { type: SPREAD, t_151_cell_text_1: '-4.5' }];
  showcase('A', [first, [{ type: OFFER }], first, first]);

  expect(items()).toMatchObject([
    {
      topGridTexts: [
        ['Type 7790', 'Type 7701', 'Type 7791', ''],
        ['Team 0', '-4.5', '', ''],
        ['Team 1', '', '', ''],
      ],
      shoppingCartProposalItems: [
        Array(4).fill(undefined),
        [undefined, cell('A02'), cell('A00'), undefined],
        Array(4).fill(undefined),
      ],
    },
  ]);
});

// Each group gives its moneyline to its slot. The third group has only a spread, so its slot is
// undefined instead of being dropped, which would shift the slots after it.
test.each([
  [HOME_FIRST, 'home.png'],
  [992, 'away.png'],
])('a home card keeps a slot for every group; on a channel of type %d the first logo is %s', (type, homeTeamLogo) => {
  openDay(BASKETBALL, [{ home_team_logo: 'home.png', away_team_logo: 'away.png' }], type);
  showcase('A', [[{ type: SPREAD }, { type: MONEYLINE }], [{ type: MONEYLINE }], [{ type: SPREAD }]]);

  expect(items({ isHomeMapping: true })).toMatchObject([
    { logos: { homeTeamLogo }, shoppingCartProposalItems: [cell('A01'), cell('A10'), undefined] },
  ]);
});

test('a card stays the same object until something on it changes', () => {
  const events = ['A', 'B', 'C'].map((conflict_fkey) => ({ conflict_fkey }));
  openDay(BASKETBALL, events);
  for (const key of 'ABC') showcase(key, [[{ type: SPREAD, t_151_cell_text_1: '-1' }]]);
  // Builds and caches the first cards. Without this call there would be nothing to compare the
  // later ones with.
  const before = items();

  // A receives new previous odds, which a grid card does not show, so its card is reused. B shows
  // "-2" instead of "-1" and needs a new card.
  showcase('A', [[{ type: SPREAD, t_151_cell_text_1: '-1', coeff: 140, prev_coeff: 120 }]], 2);
  showcase('B', [[{ type: SPREAD, t_151_cell_text_1: '-2' }]], 2);
  // `index >> 1` gives 0, 0 and 1, so only C's score changes. Cards are cached by event object, so
  // A's event must also remain the same object here.
  receive({
    active_prematch_conflicts: events.map((event, index) => wireEvent({ ...event, live_home_score: index >> 1 })),
  });

  expect(items().map((card, index) => card === before[index])).toEqual([true, false, false]);
});

test('a boosted card follows its previous odds', () => {
  openDay(BOOSTED, [{}]);
  showcase('A', [[{ type: OFFER, prev_coeff: 110 }]]);
  // Caches a card with 110 first. Otherwise the second call would build its card from nothing, and
  // the test would pass even if changed previous odds were ignored.
  items();
  showcase('A', [[{ type: OFFER, prev_coeff: 120 }]], 2);

  expect(items()).toMatchObject([{ shoppingCartProposalItem: { proposal: { prev_coeff: 120 } } }]);
});

describe('boosted offers', () => {
  // Makes one offer per id, with keys from A to E, so it takes at most five ids.
  function offersAbout(...gameIds: number[]) {
    // Game 1 starts at 99 and game 2 at 98, so the second game in the list is the earlier one.
    const games = [1, 2].map((id) => ({ conflict_fkey: `${id}_prematch`, event_start_timestamp_utc: 100 - id }));
    const keys = gameIds.map((_, index) => 'ABCDE'.charAt(index));
    openDay(BOOSTED, [...games, ...keys.map((conflict_fkey) => ({ conflict_fkey }))], HOME_FIRST);
    keys.forEach((key, index) => showcase(key, [[{ type: OFFER, t_303_related_conflict_id: gameIds[index] }]]));
    // The games are listed as events too, but they have no market and so add no rows of their own.
    return items({ games: sportsBook().events });
  }

  test('are grouped by game, earliest first and unrelated offers last, even if the same teams meet twice', () => {
    // Id 0 means no game and 99 matches none, so A and E share the last group. C belongs to game
    // 2, and B and D to game 1, in feed order.
    const list = offersAbout(0, 1, 2, 1, 99);

    expect(list.map(keyOfItem)).toEqual(['header_2_prematch', 'C', 'header_1_prematch', 'B', 'D', 'Other', 'A', 'E']);
    expect(list.flatMap((item) => (item.type === GROUP_HEADER ? item.text : []))).toEqual([
      'Home vs Away',
      'Home vs Away',
      'Other',
    ]);
  });

  // Two offers about game 1 make one group, and so do two offers without a known game.
  test.each([[[1, 1]], [[0, 99]]])('about the games %j make one group, which needs no header', (gameIds) => {
    expect(offersAbout(...gameIds).map(keyOfItem)).toEqual(['A', 'B']);
  });
});
