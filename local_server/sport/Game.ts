import { ChannelType } from '@/common/codes/AppEnumerations';
import type { WireEvent } from '@test/fixtures/feed';

import { HOME_CHANNEL, type League } from './channels';
import { gameMarkets } from './gameMarkets';
import { Forecast, join, Tally } from './Measure';
import type { Names, Side } from './Names';
import { type Score, Scoreboard } from './Scoreboard';
import { SportEvent } from './SportEvent';
import { type Count, hasDraw, type Sport } from './sports';
import { Tab } from './tabs';
import { MINUTE, SECOND } from '../Clock';
import type { Random } from '../Random';

/** Short, so that a pick pays out within one development session. */
export const GAME_LENGTH = 30 * MINUTE;
const SECONDS = GAME_LENGTH / SECOND;
const PLAYERS = 8;
/** Players borrow the portraits of the community. */
const PORTRAITS = 19;

export interface Team extends Side {
  readonly tally: Tally;
  readonly score: Forecast;
  /** 1 for the home team and -1 for the away team: the margin is the home team's lead. */
  readonly sign: 1 | -1;
}

export interface Player {
  readonly key: string;
  readonly name: string;
  /** The path of the player's portrait. */
  readonly picture: string;
  readonly props: readonly { readonly name: string; readonly tally: Tally; readonly forecast: Forecast }[];
}

/** A slot in the day's schedule. When its game ends, the league's next game takes the slot. */
export interface Seat {
  readonly league: League;
  readonly weight: number;
  /** Fills the game's list up to this many markets. */
  readonly markets?: number;
}

/** A game, simulated second by second. */
export class Game extends SportEvent {
  readonly sport: Sport;
  /** In the order in which the league shows them. */
  readonly teams: readonly [Team, Team];
  readonly home: Team;
  readonly away: Team;
  readonly players: readonly Player[];
  readonly margin: Forecast;
  readonly total: Forecast;
  readonly scoreboard: Scoreboard;
  private played = 0;
  /** Seconds until the card's market opens again after a score. */
  private pause = 0;

  constructor(
    id: number,
    readonly seat: Seat,
    startsAt: number,
    names: Names,
    private readonly random: Random,
  ) {
    const { sport, note, id: channel } = seat.league;
    const isAwayFirst = sport.order === ChannelType.CONST_992_12_AWAY_FIRST;
    const tallyOf = (count: Count, spread: number) => new Tally(count, random.between(1 - spread, 1 + spread));
    const teamOf = (sign: 1 | -1): Team => {
      // The more often teams score in a sport, the more a small difference in strength decides the game.
      const tally = tallyOf(sport.score, 0.55 / Math.sqrt(sport.score.usual + 2));
      return { ...names.side(sport.sides), tally, score: new Forecast(tally), sign };
    };
    const teams = [teamOf(isAwayFirst ? -1 : 1), teamOf(isAwayFirst ? 1 : -1)] as const;
    const [home, away] = isAwayFirst ? [teams[1], teams[0]] : teams;
    const title = `${teams[0].name} vs ${teams[1].name}`;
    super({ id, title, home, away, startsAt, channel, filters: [HOME_CHANNEL, channel], weight: seat.weight, note });

    this.sport = sport;
    this.teams = teams;
    this.home = home;
    this.away = away;
    this.margin = new Forecast(join(home.tally, -1, away.tally));
    this.total = new Forecast(join(home.tally, 1, away.tally));
    this.scoreboard = new Scoreboard(sport);
    this.players = Array.from({ length: sport.props ? PLAYERS : 0 }, (_, index) => ({
      key: `player_${id}_${index}`,
      name: names.player(),
      picture: `/social/pictures/half${1 + ((id * PLAYERS + index) % PORTRAITS)}.webp`,
      props: Object.entries(sport.props ?? {}).map(([name, count]) => {
        const tally = tallyOf(count, 0.4);
        return { name, tally, forecast: new Forecast(tally) };
      }),
    }));
  }

  get score(): Score {
    return { home: this.home.tally.value, away: this.away.tally.value };
  }

  get isOver() {
    return this.played >= SECONDS;
  }

  /** Puts the game on offer. If its start time has passed, it opens live, simulated up to `now`. */
  open(now: number) {
    if (now >= this.listing.startsAt) this.kickOff(now);
    else this.offer(gameMarkets(this), now);
  }

  kickOff(now: number) {
    this.phase = 'inplay';
    while (this.played < (now - this.listing.startsAt) / SECOND) this.playSecond();
    this.scoreboard.show(this.played / SECONDS, this.score);
    this.offer(gameMarkets(this), now);
  }

  /** Simulates one second. Returns whether the scoreboard changed. */
  tick(now: number): boolean {
    const isLive = this.phase === 'inplay';
    if (this.random.chance(isLive ? 1 / 5 : 1 / 25)) this.changeOpinion(now);
    if (!isLive) return false;

    const hasScored = this.playSecond();
    // In low-scoring sports, each score suspends the card's market for a moment.
    if (hasScored && this.sport.score.usual < 30 && this.showcase.state === 'open') {
      this.showcase.state = 'suspended';
      this.pause = 6;
    } else if (this.pause && !--this.pause) {
      this.showcase.state = 'open';
      this.showcase.price(now);
    }
    if (this.played % 30 === 0) this.price(now);
    else if (hasScored)
      for (const market of this.markets) if (!market.plan.tabs.includes(Tab.players)) market.price(now);

    const isDue = hasScored || (this.played + this.listing.id) % 5 === 0;
    if (isDue) this.scoreboard.show(this.played / SECONDS, this.score);
    return isDue;
  }

  /** Called when a test sets the state of the card's market, so that it no longer reopens by itself. */
  forgetPause() {
    this.pause = 0;
  }

  setScore({ home, away }: Score) {
    this.home.tally.value = home;
    this.away.tally.value = away;
    this.scoreboard.show(this.played / SECONDS, this.score);
  }

  /** Simulates the rest of the game, unless the final score is given. */
  finish(score?: Score) {
    while (!this.isOver) this.playSecond();
    if (score) this.setScore(score);
    // Simplified overtime: a random team wins the tie.
    if (!hasDraw(this.sport) && !this.margin.measure.value) this.random.pick(this.teams).tally.value++;
    this.phase = 'ended';
  }

  override toWire(origin: string): WireEvent {
    return { ...super.toWire(origin), ...(this.phase === 'inplay' && this.scoreboard.wire) };
  }

  private playSecond(): boolean {
    const share = 1 / SECONDS;
    this.scoreboard.notePeriod(this.played++ * share, this.score);
    for (const { props } of this.players) for (const { tally } of props) tally.play(share, this.random);
    return this.home.tally.play(share, this.random) + this.away.tally.play(share, this.random) > 0;
  }

  private changeOpinion(now: number) {
    const { random, players } = this;
    const forecasts = [random.pick([this.margin, this.total])];
    if (players.length) forecasts.push(random.pick(random.pick(players).props).forecast);
    for (const forecast of forecasts) forecast.lean = 0.8 * forecast.lean + random.between(-0.07, 0.07);
    this.showcase.price(now);
    random.pick(this.markets).price(now);
  }
}
