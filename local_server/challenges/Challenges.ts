/*
 * Decides which challenges an Eastern-time day holds, completes them as coin picks come in, pays
 * their XP and reports a day to the app. A schedule row supplies the tasks, each pairing the
 * details for the app with a test on a pick. For a newly booked pick, count runs the tests and
 * stores what fits by account, day and position, and report reads that store through itemsOf.
 * Nothing is stored for days before the server's start, so there itemsOf runs the tests over the
 * account's booked picks.
 */
import { sumBy } from 'es-toolkit';

import { ConflictType, PickType, PublicChallengeType as Type, RawPeriodType } from '@/common/codes/AppEnumerations';
import { TransactionType } from '@/common/codes/ServerEnumerations';
import type { DataReq__SB_ServerControlledPeriod } from '@/model/protocol/requestData';
import type { WireChallenge, WireChallengesReport } from '@test/fixtures/challenges';

import type { Account } from '../accounts/Account';
import { DAY, HOUR, SECOND } from '../Clock';
import { isCash, type Pick } from '../picks/Pick';
import type { Game } from '../sport/Game';
import type { World } from '../World';

interface Task {
  readonly details: WireChallenge['details'] & { readonly challenge_type: Type };
  readonly fits: (pick: Pick) => boolean;
}

const ofType = (pick_type: PickType, min_selections_count: number): Task => ({
  details: { challenge_type: Type.CONST_17001_PLACE_PICK_TYPE, pick_type, min_selections_count },
  // The leg count is a minimum, so a parlay of four legs also fits parlay(3), but the type must
  // match exactly.
  fits: ({ type, legs }) => type === pick_type && legs.length >= min_selections_count,
});

const inPhase = (conflict_type: ConflictType, fits: Task['fits']): Task => ({
  details: { challenge_type: Type.CONST_17002_PLACE_PICK_SELECTION_NO_CONFLICT, conflict_type },
  fits,
});

const onGame = ({ listing: { id, channel, home, away } }: Game, isOnOffer: boolean): Task => ({
  details: {
    challenge_type: Type.CONST_17003_PLACE_PICK_SELECTION_FOR_CONFLICT,
    conflict_type: ConflictType.CONST_444_PRE_MATCH_CONFLICT,
    conflict_id: id,
    channel_id: channel,
    home_team_name: home.name,
    away_team_name: away.name,
    related_conflict_fkeys: isOnOffer ? [`${id}_prematch`, `${id}_inplay`] : [],
  },
  fits: ({ legs }) => legs.some(({ market }) => market.event.listing.id === id),
});

const straight = ofType(PickType.CONST_81_STRAIGHT, 1);
const parlay = (legs: number) => ofType(PickType.CONST_82_PARLAY, legs);
/** The app has no title for it. */
const sameGameParlay = ofType(PickType.CONST_84_SAME_GAME_PARLAY_PLUS, 2);
const anyPick = inPhase(ConflictType.CONST_444_PRE_MATCH_CONFLICT, () => true);
const inPlay = inPhase(ConflictType.CONST_555_LIVE_CONFLICT, ({ legs }) =>
  legs.some(({ market }) => market.event.phase === 'inplay'),
);

/** By the number of days before the server's start; then it repeats. Later days have the first row. */
const schedule: readonly (readonly (Task | 'game')[])[] = [
  [straight, 'game', inPlay, parlay(3), anyPick],
  [anyPick, parlay(2), 'game'],
  [],
  [straight, parlay(4), inPlay, sameGameParlay],
  [straight, parlay(2)],
];

const xpTypes = [
  TransactionType.CONST_4049_V3_XPOINTS_BONUS_COMPLETED_CHALLENGE,
  TransactionType.CONST_4050_V3_XPOINTS_BONUS_COMPLETED_ALL_DAILY_CHALLENGES,
];

/**
 * The en-CA format is year-month-day, which Date.parse reads as midnight UTC, so dividing by DAY
 * gives a whole number.
 */
const easternDate = new Intl.DateTimeFormat('en-CA', { timeZone: 'America/New_York' });
/** Days are counted from 1970, and change at midnight in US Eastern time. */
const dayAt = (millis: number) => Date.parse(easternDate.format(millis)) / DAY;
/**
 * Midnight in New York is 04:00 UTC in summer time and 05:00 UTC otherwise. For 15 January, 04:00
 * UTC is still 23:00 on the 14th, so the comparison fails and 5 hours are added; for 15 July it
 * holds and 4 are added.
 */
const startOf = (day: number) => day * DAY + (dayAt(day * DAY + 4 * HOUR) === day ? 4 : 5) * HOUR;

/** The daily challenges, and who has completed which. */
export class Challenges {
  private readonly firstDay: number;
  /** By account and day, then by position. */
  private readonly completed = new Map<string, Map<number, Task>>();
  private featured?: Game;

  constructor(private readonly world: World) {
    this.firstDay = dayAt(world.clock.now);
  }

  /** The game of today's challenge. Games are short, so another takes its place when it ends. */
  get game(): Game {
    const { games } = this.world.day;
    // The choice is kept while its game is still listed, so the challenge stays the same between
    // calls. With no prematch game left, the first listed game is used.
    if (!this.featured || !games.includes(this.featured))
      this.featured = games.find(({ phase }) => phase === 'prematch') ?? games[0]!;
    return this.featured;
  }

  /** Completes today's open challenges that a newly booked pick fits, and pays their XP. */
  count(pick: Pick) {
    if (isCash(pick)) return;
    const { ledger, config } = this.world;
    const { account } = pick;
    const day = dayAt(pick.placedAt);
    const tasks = this.tasksOf(day);
    const completed = this.completedBy(account, day);
    for (const [position, task] of tasks.entries()) {
      if (completed.has(position) || !task.fits(pick)) continue;
      // Keeps the task itself, because tasksOf may later build the game challenge around another
      // game.
      completed.set(position, task);
      ledger.post(
        account,
        { xp: config.v3_xpoints_for_complete_single_challenge },
        { type: TransactionType.CONST_4049_V3_XPOINTS_BONUS_COMPLETED_CHALLENGE },
      );
      // Only the completion that fills the last open position gets past here, so the bonus is paid
      // once, after that challenge's own XP.
      if (completed.size < tasks.length) continue;
      ledger.post(
        account,
        { xp: config.v3_xpoints_for_complete_all_daily_challenges },
        { type: TransactionType.CONST_4050_V3_XPOINTS_BONUS_COMPLETED_ALL_DAILY_CHALLENGES },
      );
    }
  }

  /** The XP that challenges had paid by `millis`, on that day. */
  xpEarnedOn(millis: number, account: Account): number {
    const start = startOf(dayAt(millis));
    // Entries without a row or with another type add 0, so XP granted on the control page is not
    // counted.
    return sumBy(this.world.ledger.entriesOf(account), ({ at, row, change: { xp = 0 } }) =>
      row && xpTypes.includes(row.type) && at >= start && at <= millis ? xp : 0,
    );
  }

  /** An anchor of -1 stands for today. */
  report(
    { anchor_stamp_seconds_utc: anchor, offset }: DataReq__SB_ServerControlledPeriod,
    account?: Account,
  ): WireChallengesReport {
    const today = dayAt(this.world.clock.now);
    // The offset then moves in whole days from the anchor's day: an anchor of -1 with an offset of
    // -1 is yesterday.
    const anchorDay = anchor > 0 ? dayAt(anchor * SECOND) : today;
    const day = anchorDay + offset;
    const date = easternDate.format(startOf(day));
    return {
      period_type: RawPeriodType.CONST_41101_DAY_START_IN_USA_EASTERN,
      period_start_stamp_seconds_utc: startOf(day) / SECOND,
      period_visual_start_date: date,
      period_visual_end_date: date,
      report_anchor_stamp_seconds_utc: startOf(anchorDay) / SECOND,
      report_anchor_offset: offset,
      has_prev: true,
      has_next: day < today,
      is_today: day === today,
      error_message: '',
      data: day > today ? [] : this.itemsOf(day, account),
    };
  }

  today(account: Account): WireChallengesReport {
    return this.report({ anchor_stamp_seconds_utc: -1, offset: 0 }, account);
  }

  private itemsOf(day: number, account: Account | undefined): WireChallenge[] {
    // The picks of an account's past were never counted, so its earlier days are read from them.
    const pastPicks = account && day < this.firstDay ? this.world.book.picksOf(account) : [];
    const picks = pastPicks.filter((pick) => !isCash(pick) && dayAt(pick.placedAt) === day);
    return this.tasksOf(day).map((task, position) => {
      const completed = account && this.completedBy(account, day).get(position);
      // A completed challenge keeps the details it was completed with, even if the featured game
      // has changed since.
      const { details } = completed ?? task;
      const is_completed = !!completed || picks.some(task.fits);
      // The id stays unique while a day has at most ten positions: position 3 of day 20526 gives
      // 205263.
      return { id: 10 * day + position, position, type: details.challenge_type, is_completed, details };
    });
  }

  private tasksOf(day: number): Task[] {
    const { games } = this.world.day;
    const isToday = day === dayAt(this.world.clock.now);
    // For another day, the day number picks a game from the current list: with 8 games, day 20526
    // takes index 6.
    const game = onGame(isToday ? this.game : games[day % games.length]!, isToday);
    // The day before the start uses row 1, and five days before it row 0 again; for days after the
    // start the negative difference becomes 0.
    return schedule[Math.max(0, this.firstDay - day) % schedule.length]!.map((task) => (task === 'game' ? game : task));
  }

  private completedBy({ id }: Account, day: number) {
    const key = `${id} ${day}`;
    const completed = this.completed.get(key) ?? new Map<number, Task>();
    // A new map is stored at once, because count writes its completions into the object returned
    // here.
    this.completed.set(key, completed);
    return completed;
  }
}
