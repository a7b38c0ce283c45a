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

/** Interleaves the leagues according to their shares. Each league alternates between live and upcoming games. */
const programme = Array.from({ length: Math.max(...leagues.map(({ games }) => games)) }, (_, round) =>
  leagues.flatMap((league, index) => (round < league.games ? [{ league, isLive: (round + index) % 2 === 0 }] : [])),
).flat();

/** An endless simulated day of sport: the events on offer, and the methods with which tests control them. */
export class SportsDay {
  readonly games: Game[];
  readonly futures: readonly SportEvent[];
  /** Incremented whenever an event in the list is added, is removed or changes its score. */
  readonly listRevisions: Record<List, number> = { prematch: 0, inplay: 0 };
  /** When an event was last added or removed. */
  lastTurnover = 0;
  private boosts: Boost[] = [];
  private readonly names = new Names();
  private readonly listeners: (() => void)[] = [];
  private nextId = 1001;

  constructor(
    private readonly clock: Clock,
    private readonly random: Random,
    gameCount: number,
    firstGameMarkets?: number,
  ) {
    this.games = Array.from({ length: gameCount }, (_, index) => {
      const { league, isLive } = programme[index % programme.length]!;
      const seat = { league, weight: 2 * index + 1, markets: index === 0 ? firstGameMarkets : undefined };
      // No game starts or ends in the first minutes, so the lists stay stable during a test.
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

  /** Calls `listener` after every tick and after every change made by a test. */
  onChange(listener: () => void) {
    this.listeners.push(listener);
  }

  /** Finds only proposals that are still on offer. */
  findProposal(key: string): Proposal | undefined {
    const event = this.events.find((candidate) => key.startsWith(`${candidate.key}.`));
    return event?.proposals.find(({ wire }) => wire.proposal_fkey === key);
  }

  /** Pins the odds of one proposal. */
  moveOdds(proposalKey: string, coeff: number) {
    this.pin(proposalKey, { coeff });
  }

  /** Shows one proposal with another line under the same key, as a real feed may do. Its result does not follow. */
  moveLine(proposalKey: string, line: string) {
    this.pin(proposalKey, { t_142_selection_param_1: line });
  }

  setMarketState(market: Market, state: MarketState) {
    if (market.event instanceof Game && market === market.event.showcase) market.event.forgetPause();
    market.state = state;
    market.price(this.clock.now);
    this.notify();
  }

  /** The odds follow the score. After a big change the lines move too, which replaces their proposals. */
  setScore(game: Game, score: Score) {
    game.setScore(score);
    game.price(this.clock.now);
    this.listRevisions.inplay++;
    this.notify();
  }

  start(game: Game) {
    game.kickOff(this.clock.now);
    this.turnOver();
  }

  /** Without a score, the rest of the game is simulated at once. */
  end(game: Game, score?: Score) {
    game.finish(score);
    this.replace(game);
  }

  /** Picks on the game are refunded. */
  cancel(game: Game) {
    game.phase = 'cancelled';
    this.replace(game);
  }

  private pin(proposalKey: string, fields: Parameters<Market['pinned']['set']>[1]) {
    const market = this.findProposal(proposalKey)?.market;
    if (!market) throw new Error(`${proposalKey} is not on offer`);
    market.pinned.set(proposalKey, { ...market.pinned.get(proposalKey), ...fields });
    market.price(this.clock.now);
    this.notify();
  }

  private tick() {
    const { now } = this.clock;
    for (const game of [...this.games]) {
      if (game.isOver) this.end(game);
      else if (game.phase === 'prematch' && now >= game.listing.startsAt) this.start(game);
      else if (game.tick(now)) this.listRevisions.inplay++;
    }
    this.notify();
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
    this.notify();
  }

  private notify() {
    for (const listener of this.listeners) listener();
  }
}
