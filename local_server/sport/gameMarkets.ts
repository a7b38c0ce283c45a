/*
 * Writes the plans for all markets of a game: the card's main market, player and line markets,
 * fillers and alternative lines. The plans take their chances and lines from the game's forecasts,
 * and their `rows` are functions, so each call reads the lines as they are then. Margins are
 * counted as the home team's lead throughout, and a team's `sign` turns them to its own side.
 */
import { BetProposalTypes, PropertyType } from '@/common/codes/AppEnumerations';

import type { Game, Team } from './Game';
import { type MarketPlan, type Outcome, type Row, Subfeed } from './Market';
import type { Forecast } from './Measure';
import { hasDraw } from './sports';
import { Tab } from './tabs';

const { CONST_7711_OVER: OVER, CONST_7712_UNDER: UNDER, CONST_7791: MONEYLINE } = BetProposalTypes;
/** The app uses these codes only to match proposals to columns. */
const [SPREAD, TOTAL, OTHER_SPREAD, BAND] = [7792, 7793, 7794, 7795];

/**
 * The column that holds the row's name instead of odds. The season markets in `futures` use it
 * too.
 */
export const NAME_COLUMN = [PropertyType.CONST_7790_ROW_HEADER, ''] as const;
const OVER_UNDER = [
  [OVER, 'Over'],
  [UNDER, 'Under'],
] as const;

const signed = (line: number) => (line > 0 ? `+${line}` : String(line));

/** The claim that the team's final lead will exceed `lead`. */
const leadOver = ({ margin }: Game, { sign }: Team, lead: number) =>
  sign > 0 ? margin.over(lead) : margin.under(-lead);

/**
 * With draws, a win needs a lead above 0.5, which leaves the range from -0.5 to 0.5 to the draw,
 * so the three chances add up to 1. Without draws, the two sides split at 0.
 */
export const toWin = (game: Game, team: Team): Outcome => ({
  type: MONEYLINE,
  name: team.name,
  marketName: 'Moneyline',
  choice: 'winner',
  claim: leadOver(game, team, hasDraw(game.sport) ? 0.5 : 0),
});

/** `line` is the home team's lead, for the outcomes of both teams. */
function spread(game: Game, team: Team, line: number, choice: string): Outcome {
  // A home lead of 3.5 reads as -3.5 for the home team and +3.5 for the away team. The away claim
  // is then a margin under 3.5, the exact opposite of the home claim.
  const handicap = signed(-team.sign * line);
  return {
    type: SPREAD,
    name: team.name,
    choice,
    line: handicap,
    cell: handicap,
    claim: leadOver(game, team, team.sign * line),
  };
}

/**
 * Returns Over first and Under second; `showcase` relies on this order. An empty `subject` leaves
 * just the word as the name.
 */
function overUnder(forecast: Forecast, line: number, choice: string, subject = ''): [Outcome, Outcome] {
  const side = (type: number, word: string, claim: Outcome['claim']) => ({
    type,
    name: `${subject} ${word}`.trim(),
    choice,
    line: String(line),
    cell: `${word} ${line}`,
    claim,
  });
  return [side(OVER, 'Over', forecast.over(line)), side(UNDER, 'Under', forecast.under(line))];
}

/** Lines on both sides of the main one. */
function ladder(forecast: Forecast): number[] {
  // The spacing grows with the uncertainty but is at least 1, so the lines stay distinct and keep
  // their .5 ending. With a deviation of 12 and a main line of 210.5, the step is 4 and the lines
  // are 202.5, 206.5, 214.5 and 218.5.
  const step = Math.max(1, Math.round(forecast.deviation / 3));
  return [-2, -1, 1, 2].map((rung) => forecast.line() + rung * step);
}

/**
 * Lines that the current value has already passed are dropped, since their result is settled. At a
 * value of 205, a line of 202.5 disappears. Late in a game, this can leave no rows.
 */
const overUnderLadder = (forecast: Forecast, subject?: string): Row[] =>
  ladder(forecast)
    .filter((line) => line > forecast.measure.value)
    .map((line) => ({ name: '', outcomes: overUnder(forecast, line, 'ladder', subject) }));

/** In a sport without draws, a half-point spread would duplicate the moneyline. */
function mainLine({ margin, sport }: Game): number {
  // The line ends in .5, so only 0.5 and -0.5 are changed, to 1.5 and -1.5.
  const line = margin.line();
  return Math.abs(line) < 1 && !hasDraw(sport) ? 3 * line : line;
}

function showcase(game: Game): MarketPlan {
  const hasLines = !!game.sport.unit;
  const rowOf = (team: Team, index: number): Row => {
    // The first team's row carries Over and the second team's carries Under. Both get the type
    // `TOTAL` below, so that they share one column.
    const total = overUnder(game.total, game.total.line(), 'total')[index]!;
    const lines = [
      { ...spread(game, team, mainLine(game), 'spread'), marketName: 'Spread' },
      { ...total, type: TOTAL, cell: `${total.name[0]} ${total.line}`, marketName: `Total ${game.sport.unit}` },
    ];
    return { name: team.name, outcomes: [...(hasLines ? lines : []), toWin(game, team)] };
  };
  const draw = (): Row => ({
    name: 'Draw',
    outcomes: [
      {
        type: MONEYLINE,
        name: 'Draw',
        marketName: 'Moneyline',
        choice: 'winner',
        claim: game.margin.between(-0.5, 0.5),
      },
    ],
  });
  return {
    name: hasLines ? 'Game Lines' : 'Winner',
    subfeed: Subfeed.showcase,
    tabs: [Tab.popular, Tab.lines, Tab.mainLines],
    columns: [NAME_COLUMN, [SPREAD, 'Spread'], [TOTAL, 'Total'], [MONEYLINE, 'Money']],
    rows: () => [...game.teams.map(rowOf), ...(hasDraw(game.sport) ? [draw()] : [])],
  };
}

function lineMarkets(game: Game, unit: string): MarketPlan[] {
  const { teams, margin, total } = game;
  const alternates = { subfeed: Subfeed.main, tabs: [Tab.lines, Tab.alternateLines] };
  // The widest margin that still counts as a narrow win. A usual score of 100 gives 5, hence the
  // bands 1-5 and 6 or more; a usual score of 3 gives 1, hence 1 and 2 or more.
  const narrow = Math.max(1, Math.round(Math.sqrt(game.sport.score.usual) / 2));
  return [
    {
      ...alternates,
      name: 'Alternate Spread',
      columns: [
        [SPREAD, teams[0].shortName],
        [OTHER_SPREAD, teams[1].shortName],
      ],
      rows: () =>
        ladder(margin).map((line, rung, lines) => {
          // Both teams use the same home lead, so the two cells of a row are opposite sides of one
          // line. The differing types put them in separate columns.
          const outcomes = teams.map((team, index) => {
            const outcome = spread(game, team, line, 'ladder');
            return { ...outcome, type: index ? OTHER_SPREAD : SPREAD, cell: `${team.shortName} ${outcome.line}` };
          });
          // The last line is offered for the second team only, which leaves a gap in the grid.
          return { name: '', outcomes: rung === lines.length - 1 ? outcomes.slice(1) : outcomes };
        }),
    },
    { ...alternates, name: `Alternate Total ${unit}`, columns: OVER_UNDER, rows: () => overUnderLadder(total) },
    {
      subfeed: Subfeed.main,
      tabs: [Tab.teams],
      name: `Team Total ${unit}`,
      columns: [NAME_COLUMN, ...OVER_UNDER],
      // The team's name serves as the choice, which keeps the two teams' totals apart.
      rows: () => teams.map(({ name, score }) => ({ name, outcomes: overUnder(score, score.line(), name, name) })),
    },
    {
      subfeed: Subfeed.main,
      tabs: [Tab.popular, Tab.teams],
      name: 'Winning Margin',
      note: hasDraw(game.sport) ? 'Regular time only.' : 'Includes overtime.',
      columns: [],
      rows: () =>
        teams.flatMap((team) => {
          // The away team's band mirrors the home team's, because its wins are negative margins.
          // With `narrow` at 5, they are -5.5 to -0.5 and 0.5 to 5.5.
          const [low, high] = team.sign > 0 ? [0.5, narrow + 0.5] : [-narrow - 0.5, -0.5];
          const bands = [
            [narrow > 1 ? `1-${narrow}` : '1', margin.between(low, high)],
            [`${narrow + 1} or more`, leadOver(game, team, narrow + 0.5)],
          ] as const;
          return bands.map(([band, claim]) => {
            const name = `${team.shortName} by ${band}`;
            return { name, outcomes: [{ type: BAND, name, cell: name, choice: 'band', claim }] };
          });
        }),
    },
  ];
}

const playerMarkets = ({ sport, players }: Game): MarketPlan[] =>
  Object.keys(sport.props ?? {}).map((prop, index) => ({
    name: `Player ${prop}`,
    subfeed: Subfeed.main,
    // The app folds all markets of a tab that has four or more.
    tabs: index === 0 ? [Tab.popular, Tab.players] : [Tab.players],
    columns: [NAME_COLUMN, ...OVER_UNDER],
    rows: () =>
      players.map(({ key, name, props }) => {
        // The index comes from the keys of `sport.props`, so each player's `props` must be in that
        // same order.
        const { forecast } = props[index]!;
        return { name, player: key, outcomes: overUnder(forecast, forecast.line(), key, name) };
      }),
  }));

/** The last player has no alternative lines. */
const alternatePlayerMarkets = ({ players }: Game): MarketPlan[] =>
  players.slice(0, -1).flatMap(({ key, name, props }, index) =>
    props.map((prop) => ({
      name: `Player ${prop.name}`,
      subfeed: Subfeed.firstPlayer + index,
      tabs: [Tab.players],
      player: key,
      columns: OVER_UNDER,
      rows: () => overUnderLadder(prop.forecast, name),
    })),
  );

/**
 * Pads the game up to a requested number of markets. The fillers all repeat the alternative total
 * lines and differ by name; a count of zero or less adds none.
 */
const fillerMarkets = ({ total }: Game, count: number): MarketPlan[] =>
  Array.from({ length: Math.max(0, count) }, (_, index) => ({
    name: `Extra Total ${index + 1}`,
    subfeed: Subfeed.main,
    tabs: [Tab.popular],
    columns: OVER_UNDER,
    rows: () => overUnderLadder(total),
  }));

/** Every market of a game, the one on its card first. */
export function gameMarkets(game: Game): MarketPlan[] {
  // `showcase` must stay first, because `SportEvent` takes the first market as the one on the
  // card.
  const listed = [
    showcase(game),
    ...playerMarkets(game),
    ...(game.sport.unit ? lineMarkets(game, game.sport.unit) : []),
  ];
  // A seat that asks for 20 markets with 12 listed gets 8 fillers. The alternative player markets
  // come on top of that number, and a seat without a number gets no fillers.
  return [...listed, ...fillerMarkets(game, (game.seat.markets ?? 0) - listed.length), ...alternatePlayerMarkets(game)];
}
