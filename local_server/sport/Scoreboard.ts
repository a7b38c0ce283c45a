/*
 * Turns the progress and score of a live game into the texts and numbers of its card. `notePeriod`
 * keeps the current period, the score at its start and the periods each side has won; `show` reads
 * these to rebuild `wire`. So a change of period has to be noted before it can be shown.
 */
import { type Sport, sports } from './sports';

export interface Score {
  readonly home: number;
  readonly away: number;
}

const TENNIS_POINTS = ['0', '15', '30', '40'];
const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** What a card shows of a live game. */
export class Scoreboard {
  wire = { live_state_desc: '', live_home_score: 0, live_away_score: 0, live_x_score_home: '', live_x_score_away: '' };
  private period = 0;
  private scoreBeforePeriod: Score = { home: 0, away: 0 };
  private readonly periodsWon = { home: 0, away: 0 };

  constructor(private readonly sport: Sport) {}

  /** `progress` runs from 0 to 1. */
  notePeriod(progress: number, score: Score) {
    const period = Math.floor(progress * this.sport.periods.length);
    if (period === this.period) return;
    // The period that just ended is credited before `scoreBeforePeriod` moves, as `inPeriod`
    // measures against it. A level period counts for the home side.
    this.periodsWon[this.inPeriod('home', score) >= this.inPeriod('away', score) ? 'home' : 'away']++;
    this.period = period;
    this.scoreBeforePeriod = score;
  }

  show(progress: number, score: Score) {
    const { periods, minutes } = this.sport;
    const isTennis = this.sport === sports.tennis;
    // Sets, games and points. Only games are simulated; the points just keep the card changing.
    const detail = (side: keyof Score, pace: number) => {
      // The two paces keep the sides out of step: halfway through, 130 gives index 65 % 4 = 1, or
      // 15, and 95 gives 47 % 4 = 3, or 40.
      const points = TENNIS_POINTS[Math.floor(progress * pace) % TENNIS_POINTS.length];
      return isTennis ? `${this.periodsWon[side]}_${Math.min(6, this.inPeriod(side, score))}_${points}` : '';
    };
    const shown = isTennis ? this.periodsWon : score;
    this.wire = {
      live_state_desc: `${periods[this.period]} ${minutes ? this.clockOf(progress, minutes) : ''}`.trim(),
      live_home_score: shown.home,
      live_away_score: shown.away,
      live_x_score_home: detail('home', 130),
      live_x_score_away: detail('away', 95),
    };
  }

  private inPeriod(side: keyof Score, score: Score) {
    return Math.max(0, score[side] - this.scoreBeforePeriod[side]);
  }

  private clockOf(progress: number, minutes: number) {
    const played = progress * this.sport.periods.length * minutes;
    if (this.sport === sports.soccer) return `${Math.floor(played) + 1}’`;
    // Outside soccer the clock runs down. In the second of four 12-minute periods, with 16.5
    // minutes played, 24 - 16.5 = 7.5 is shown as 07:30. The lower bound of 0 matters when
    // `progress` is ahead of the noted period.
    const left = Math.max(0, (this.period + 1) * minutes - played);
    return `${twoDigits(left)}:${twoDigits((left % 1) * 60)}`;
  }
}
