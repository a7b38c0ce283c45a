import { Boost, boostPlans } from './Boost';
import { leagues } from './channels';
import { futureOf } from './futures';
import { Game, GAME_LENGTH, type Seat } from './Game';
import type { Market, MarketState, Proposal } from './Market';
import { Names } from './Names';
import type { Score } from './Scoreboard';
import type { SportEvent } from './SportEvent';
import { type Clock, MINUTE, SECOND } from '../Clock';
import type { Random } from '../Random';

export type List = 'prematch' | 'inplay';

const START_TIMES = 5 * MINUTE;

/** The leagues take turns, each as often as its share says, and each has games under way and games to come by turns. */
const programme = Array.from({ length: Math.max(...leagues.map(({ games }) => games)) }, (_, round) =>
  leagues.flatMap((league, index) => (round < league.games ? [{ league, isLive: (round + index) % 2 === 0 }] : [])),
).flat();

/** A day of sport that never runs dry: what is on offer, and the handles by which tests steer it. */
export class SportsDay {
  readonly games: Game[];
  /** Grow whenever an event of the list comes, goes or shows another score. */
  readonly listRevisions: Record<List, number> = { prematch: 0, inplay: 0 };
  /** When an event last came or went. */
  lastTurnover = 0;
  private boosts: Boost[] = [];
  private readonly futures: readonly SportEvent[];
  private readonly names = new Names();
  private readonly listeners: (() => void)[] = [];
  private nextId = 1001;

  constructor(
    private readonly clock: Clock,
    private readonly random: Random,
    gameCount: number,
  ) {
    this.games = Array.from({ length: gameCount }, (_, index) => {
      const { league, isLive } = programme[index % programme.length]!;
      const seat = { league, weight: 2 * index + 1 };
      // Nothing starts or ends in the first minutes, so a test finds what it saw a moment ago.
      const age = Math.round((random.between(0.1, 0.8) * GAME_LENGTH) / SECOND) * SECOND;
      return this.newGame(seat, isLive ? clock.now - age : this.startTimeAfter(age));
    });
    this.futures = leagues.slice(0, 2).map((league) => futureOf(this.nextId++, league, this.names, clock.now));
    this.renewBoosts();
    clock.onTick(() => this.tick());
  }

  get events(): SportEvent[] {
    return [...this.games, ...this.boosts, ...this.futures];
  }

  /** Calls back after every second and after everything that a test does. */
  onChange(listener: () => void) {
    this.listeners.push(listener);
  }

  /** Only while it is on offer. */
  findProposal(key: string): Proposal | undefined {
    const event = this.events.find((candidate) => key.startsWith(`${candidate.key}.`));
    return event?.proposals.find(({ wire }) => wire.proposal_fkey === key);
  }

  /** Sets the odds of one proposal; they stay so. */
  moveOdds(proposalKey: string, coeff: number) {
    const market = this.findProposal(proposalKey)?.market;
    if (!market) throw new Error(`${proposalKey} is not on offer`);
    market.pinned.set(proposalKey, coeff);
    market.price(this.clock.now);
    this.tell();
  }

  setMarketState(market: Market, state: MarketState) {
    if (market.event instanceof Game && market === market.event.showcase) market.event.forgetPause();
    market.state = state;
    market.price(this.clock.now);
    this.tell();
  }

  /** Odds follow; after a leap the lines move too, and their proposals are replaced. */
  setScore(game: Game, score: Score) {
    game.setScore(score);
    game.price(this.clock.now);
    this.listRevisions.inplay++;
    this.tell();
  }

  start(game: Game) {
    game.kickOff(this.clock.now);
    this.turnOver();
  }

  /** Without a score, the rest of the game is played at once. */
  end(game: Game, score?: Score) {
    game.finish(score);
    this.replace(game);
  }

  /** Picks on it get their stakes back. */
  cancel(game: Game) {
    game.phase = 'cancelled';
    this.replace(game);
  }

  private tick() {
    const { now } = this.clock;
    for (const game of [...this.games]) {
      if (game.isOver) this.end(game);
      else if (game.phase === 'prematch' && now >= game.listing.startsAt) this.start(game);
      else if (game.tick(now)) this.listRevisions.inplay++;
    }
    this.tell();
  }

  private replace(game: Game) {
    this.games[this.games.indexOf(game)] = this.newGame(game.seat, this.startTimeAfter(GAME_LENGTH - START_TIMES / 2));
    this.turnOver();
  }

  private newGame(seat: Seat, startsAt: number): Game {
    const game = new Game(this.nextId++, seat, startsAt, this.names, this.random);
    game.open(this.clock.now);
    return game;
  }

  private startTimeAfter(wait: number) {
    return Math.ceil((this.clock.now + wait) / START_TIMES) * START_TIMES;
  }

  private renewBoosts() {
    this.boosts = boostPlans.flatMap((plan) => {
      const standing = this.boosts.find((boost) => boost.plan === plan && boost.game.phase === 'prematch');
      const game = this.games.find(({ seat, phase }) => seat.league.id === plan.league && phase === 'prematch');
      return standing ?? (game ? new Boost(this.nextId++, plan, game, this.clock.now) : []);
    });
  }

  private turnOver() {
    this.renewBoosts();
    this.listRevisions.prematch++;
    this.listRevisions.inplay++;
    this.lastTurnover = this.clock.now;
    this.tell();
  }

  private tell() {
    for (const listener of this.listeners) listener();
  }
}
