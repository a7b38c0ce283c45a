/*
 * Builds the weekly boards: one per arena, and one league per player level. Both find the week and
 * the shared header with `weekOf`, narrow the results to their entrants, and only then number the
 * rows with `rowsOf`, so a rank counts within the board and not the whole community. The order of
 * the rows is the order that `resultsOf` gives.
 */
import { PlayerLevelLeaderboardUpgrading as Upgrading } from '@/common/codes/SocialEnumerations';
import type { ReportPeriod } from '@/model/social/socialRequests';

import { HIGH_STAKES, isInArena } from './arenas';
import { placeBadges } from './badges';
import { levelNames } from './cast';
import type { View } from './View';
import { hitRateOf, PAST_WEEKS, type Result, resultsOf, scoreOf, startOf, weekAt } from './weeks';
import { DAY, SECOND } from '../Clock';

interface Query {
  readonly arena_code: string;
  readonly period: ReportPeriod;
}

const ROWS = 50;
/** How many members move up a level at the end of the week, and how many move down. */
const MOVERS = 3;

/** Places that are level with the one before, so that every long board has shared ranks. */
const TIED_PLACES = [5, 13];
/** The place that is sent without a score and a hit rate. */
const PLACE_WITHOUT_STATS = 11;

const dateOf = (millis: number) => new Date(millis).toISOString().slice(0, 10);

function weekOf({ arena_code, period }: Query, view: View) {
  const { now } = view.world.clock;
  // The anchor is in seconds, while the clock runs in milliseconds. Zero or less means now. The
  // anchor goes back in the reply, so the app can keep it fixed and move by `offset`, where -1 is
  // the week before.
  const anchor = period.anchor_stamp_seconds_utc > 0 ? period.anchor_stamp_seconds_utc : Math.floor(now / SECOND);
  const week = weekAt(anchor * SECOND) + period.offset;
  const start = startOf(week);
  // The same limit as in badges.ts: the finished weeks go back `PAST_WEEKS` from the current one.
  const firstWeekPlayed = weekAt(now) - PAST_WEEKS;
  const head = {
    arena_code,
    profile: view.me && view.user(view.me),
    period_meta: {
      period_start_stamp_seconds_utc: start / SECOND,
      period_visual_start_date: dateOf(start),
      period_visual_end_date: dateOf(start + 6 * DAY),
      report_anchor_stamp_seconds_utc: anchor,
      report_anchor_offset: period.offset,
      // The oldest week on offer has no rows.
      has_prev: week >= firstWeekPlayed,
      has_next: week < weekAt(now),
    },
  };
  return { head, results: week < firstWeekPlayed ? [] : resultsOf(view.community, week) };
}

/** Members without a settled pick are not ranked. */
const rowsOf = (results: readonly Result[], view: View) =>
  results.map((result, index) => {
    // Place 0 marks an unranked row. Numbering by index expects members without picks at the end,
    // or the ranks would have gaps.
    const place = result.picks ? index + 1 : 0;
    // Place 5 is sent as rank 4 with the score of the row before, so the two look level. The
    // amount won stays the member's own.
    const isTied = TIED_PLACES.includes(place);
    const hasStats = place !== PLACE_WITHOUT_STATS;
    return {
      ...view.portrait(result.member),
      rank: isTied ? place - 1 : place,
      social_amount_won: result.won,
      hit_rate: hasStats ? hitRateOf(result) : null,
      score: hasStats ? scoreOf(isTied ? results[index - 1]! : result).toLocaleString('en-US') : '',
    };
  });

export function leaderboard(query: Query, view: View) {
  const { head, results } = weekOf(query, view);
  const { me } = view;
  // The caller is on the board even where `isInArena` says no, as nobody needs to follow
  // themselves. The high stakes have no such exception: levels 3 and 4 enter, and nobody else.
  const entrants = results.filter(({ member }) =>
    query.arena_code === HIGH_STAKES ? member.level > 2 : member === me || isInArena(query.arena_code, member, me),
  );
  const rows = rowsOf(entrants, view).map((row) => {
    // Rank 0 stops here, or an unranked member would pass `0 <= 1` and get the champion's picture.
    const badge = row.rank && placeBadges.find(({ place }) => row.rank <= place);
    return { ...row, badge_icon_url: badge ? view.picture(badge.picture) : '' };
  });
  // The caller is looked up in all rows, so the entry is there even at place 80 or without a rank.
  return {
    ...head,
    data: rows.filter(({ rank }) => rank).slice(0, ROWS),
    current_user: rows.find(({ user_fkey }) => user_fkey === me?.key),
  };
}

export function levelLeague(query: Query, view: View) {
  const { head, results } = weekOf(query, view);
  const level = Number(query.arena_code.replace('player_level__', ''));
  const league = rowsOf(
    results.filter(({ member }) => member.level === level),
    view,
  );
  const size = league.filter(({ rank }) => rank).length;
  // Promotion is tested first, so in a league of four the first three move up and just the last
  // moves down. Level 1 has no relegation and the highest level no promotion.
  const upgradingAt = (place: number) => {
    if (place && place <= MOVERS && level < levelNames.length) return Upgrading.PROMOTION;
    return place > size - MOVERS && level > 1 ? Upgrading.RELEGATION : Upgrading.SAME;
  };
  // The place is passed, not the shared rank. In a league of 15, place 13 has rank 12, and `12 >
  // 15 - 3` would wrongly spare that member.
  const rows = league.map((row, index) => ({ ...row, upgrading: upgradingAt(row.rank && index + 1) }));
  const ranked = rows.filter(({ rank }) => rank);
  // The three lists never overlap. Of 20 ranked members they take 3, 14 and 3; of 5 they take 3, 0
  // and 2, because the bottom is cut from what the top leaves.
  return {
    ...head,
    top_users: ranked.slice(0, MOVERS),
    middle_users: ranked.slice(MOVERS, -MOVERS),
    bottom_users: ranked.slice(MOVERS).slice(-MOVERS),
    current_user: rows.find(({ user_fkey }) => user_fkey === view.me?.key),
    player_level_leaderboard_banner: {
      arena_code: query.arena_code,
      minimized_banner: { title: 'Weekly leagues', text: 'Climb to the next level' },
      maximized_title: 'Weekly leagues',
      maximized_text: `You play each week against the players of your level. The top ${MOVERS} move up, the last ${MOVERS} move down.`,
      maximized_banners: levelNames.map((title, index) => ({ title, icon_url: view.picture(`level${index + 1}`) })),
    },
  };
}
