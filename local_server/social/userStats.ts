/*
 * Turns a member's weekly results into the sections of a statistics page. userStatsOf puts this
 * week in front of the past weeks, adds them up to a season and derives the cards from these
 * totals. Figures per sport, game and market are fixed shares of the totals, not separate counts,
 * so they change only when the totals or the shares do.
 */
import type { WireOf } from '@/model/decoding/record';
import type { IQSMUserStatsInfoCardScoreSize as ScoreSize } from '@/model/social/checks';
import type { AdapterQSMUserStatsResponse } from '@/model/social/userStats';

import { pastWeeksOf } from './badges';
import type { Member } from './Member';
import type { View } from './View';
import { hitRateOf, type Result, resultsOf, weekAt } from './weeks';

type Totals = Omit<Result, 'member'>;

/**
 * Shortens large amounts to one decimal at most, so 12345 becomes 12.3K.
 */
const compact = new Intl.NumberFormat('en-US', { notation: 'compact', maximumFractionDigits: 1 });

/** The generated history is not split by sport, so its picks are distributed among these. */
const sports = [
  { name: 'Basketball', picture: 'basketball', share: 0.41, align: 'left' },
  { name: 'Football', picture: 'football', share: 0.28, align: 'right' },
];
const games = [
  { name: 'Straights', picture: 'coin', share: 0.6 },
  { name: 'Parlays', picture: 'badgeBolt', share: 0.3 },
  { name: 'Boosts', picture: 'scoreFlame', share: 0.1 },
];
/**
 * Parts of a sport's share, not of the total: Moneyline in Basketball covers 0.41 * 0.45 = 0.1845
 * of all picks.
 */
const markets = { Moneyline: 0.45, Spread: 0.3, Total: 0.25 };

const seasonInfo = `<title>How it is counted</title>

Only settled coin picks of the last weeks count.

<bold>Hit Rate</bold> is the share of picks that won.
<bold>Form</bold> compares this week's hit rate with the season's.`;

const value = (figure: string | number, label: string, url?: string) =>
  ({ type: 'value', value: String(figure), label, url }) as const;

/**
 * There is no initial value, so an empty list would throw. The callers' lists start with this week
 * and therefore have at least one entry.
 */
const sumOf = (weeks: readonly Totals[]) =>
  weeks.reduce((sum, week) => ({ picks: sum.picks + week.picks, hits: sum.hits + week.hits, won: sum.won + week.won }));

function statisticsCards({ picks, hits, won }: Totals, view: View) {
  // Wins and losses are rounded separately, so they need not add up to the rounded pick count.
  // With 24 hits in 40 picks, a share of 0.41 gives 10-7 next to "16 picks".
  const record = (share: number) => `${Math.round(hits * share)}-${Math.round((picks - hits) * share)}`;
  const data = (share: number) => [
    value(record(share), 'Record'),
    value(compact.format(won * share), 'Coins Won', view.picture('coin')),
  ];
  // Each sport shows the overall hit rate, because a share scales picks and hits alike. A period
  // without picks has a null rate and shows 0%.
  return [
    {
      type: 'statistics_general' as const,
      name: 'All Sports',
      url: view.picture('arenaGlobal'),
      description: `${picks} picks`,
      data: data(1),
    },
    ...sports.map(({ name, picture, share }) => ({
      type: 'statistics_detailed' as const,
      name,
      url: view.picture(picture),
      description: `${Math.round(picks * share)} picks`,
      data: data(share),
      details: [{ url: view.picture('hitRate'), value: `${hitRateOf({ picks, hits }) ?? 0}%`, label: 'Hit Rate' }],
      market_details: Object.entries(markets).map(([label, part]) => ({ label, value: record(share * part) })),
    })),
  ];
}

export function userStatsOf(member: Member, view: View): WireOf<typeof AdapterQSMUserStatsResponse.decode> {
  // Members are matched by identity, and the assertion holds only for a member of this view's
  // community, since resultsOf makes one result for each of those, even without picks.
  const thisWeek = resultsOf(view.community, weekAt(view.world.clock.now)).find((result) => result.member === member)!;
  const weeks = [thisWeek, ...pastWeeksOf(member, view).map(({ result }) => result)];
  const season = sumOf(weeks);
  // Past this point the season's hit rate cannot be null, so the first card needs no fallback.
  if (!season.picks) return { sections: [] };

  const flame = view.picture('scoreFlame');
  // Compares the two hit rates by cross-multiplying, which avoids dividing by zero. 6 hits in 10
  // picks against a season of 50 in 100 gives 600 >= 500, so the form is ON FIRE. A week without
  // picks gives 0 >= 0 and counts as ON FIRE too.
  const isOnFire = thisWeek.hits * season.picks >= season.hits * thisWeek.picks;
  const form = {
    type: 'score',
    url: flame,
    score_name: isOnFire ? 'ON FIRE' : 'COLD',
    size: 'small' as ScoreSize,
    label: 'Form',
  } as const;
  // Relies on the order of followers, the last one being shown as the newest. Without followers
  // this is undefined and the card is left out.
  const fan = [...member.followers].at(-1);
  const cards = [
    [value(`${hitRateOf(season)}%`, 'Hit Rate'), value(compact.format(season.won), 'Coins Won', view.picture('coin'))],
    [value(Math.max(...weeks.map(({ hits }) => hits)), 'Best Week', flame), value(season.picks, 'Picks Made')],
    ...(fan ? [[portraitItem(fan, view), value(fan.username, 'Newest Follower')]] : []),
    [{ ...form, size: 'large' as ScoreSize }, value(thisWeek.hits, 'Week Hits')],
  ];
  // The keys serve as filter labels, filter values and keys of the data, which ties each filter to
  // its cards. Month takes the first four entries, so this week must stay in front and the past
  // weeks must follow newest first.
  const periods = { Week: thisWeek, Month: sumOf(weeks.slice(0, 4)), Season: season };
  return {
    sections: [
      {
        type: 'vertical',
        name: 'This Season',
        info: seasonInfo,
        url: view.picture('seasonBanner'),
        cards: cards.map((data) => ({ type: 'info', data })),
      },
      {
        type: 'vertical',
        name: 'Favorites',
        info: 'The sports picked most often.',
        cards: sports.map(({ name, picture, share, align }) => ({
          type: 'favorite',
          name,
          value: `${Math.round(season.picks * share)} picks`,
          url: view.picture(picture),
          align,
        })),
      },
      {
        type: 'horizontal',
        name: 'Games',
        info: '',
        cards: games.map(({ name, picture, share }) => ({
          type: 'game',
          name,
          url: view.picture(picture),
          data: [form, value(Math.round(season.picks * share), 'Picks')],
        })),
      },
      {
        type: 'statistics',
        name: 'Statistics',
        info: '',
        filters: Object.keys(periods).map((label) => ({ label, value: label })),
        data: Object.fromEntries(
          Object.entries(periods).map(([label, totals]) => [label, statisticsCards(totals, view)]),
        ),
      },
    ],
  };
}

function portraitItem(member: Member, view: View) {
  const { rpm_avatar_half_body, player_level_icon, rpm_bgcolor, rpm_bg_gradient } = view.portrait(member);
  // An empty avatar path also falls back to the level icon, which ?? would not do.
  return {
    type: 'image',
    url: rpm_avatar_half_body || player_level_icon,
    background_color: rpm_bgcolor,
    rpm_bg_gradient,
  } as const;
}
