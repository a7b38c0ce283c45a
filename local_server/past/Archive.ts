import { Random } from '../Random';
import { leagues } from '../sport/channels';
import { Game } from '../sport/Game';
import type { Proposal } from '../sport/Market';
import { Names } from '../sport/Names';

export type Result = 'won' | 'lost' | 'push' | 'noAction';

/** Far beyond the names that the day's games use. */
const FIRST_NAME = 300;
const CANCELLED = 3;

const leaguesWithLines = leagues.filter(({ sport }) => sport.unit);

/** Games that were over before the server started, made up on demand for picks that are already settled. */
export class Archive {
  private readonly games = new Map<string, Game>();
  private readonly names = new Names(FIRST_NAME);
  private readonly random: Random;

  constructor(seed: number) {
    this.random = new Random(seed + 2);
  }

  /** Up to three legs on games that began at `startsAt`. The last has the given result; the others have won. */
  legsOf(result: Result, startsAt: number, count = 1): Proposal[] {
    return Array.from({ length: count }, (_, index) => this.legOf(index < count - 1 ? 'won' : result, startsAt, index));
  }

  private legOf(result: Result, startsAt: number, index: number): Proposal {
    const game = this.gameOf(startsAt, result === 'noAction' ? CANCELLED : index);
    const { proposals } = game.showcase;
    if (result === 'noAction') return this.random.pick(proposals);
    if (result !== 'push')
      return this.random.pick(proposals.filter(({ claim }) => claim.isMet() === (result === 'won')));

    const total = proposals.find(({ wire }) => wire.grouping_tag.endsWith('.total'))!;
    const wire = { ...total.wire, t_142_selection_param_1: String(game.total.measure.value) };
    return { ...total, wire, claim: { ...total.claim, isPush: true } };
  }

  gameOf(startsAt: number, index: number): Game {
    const key = `${startsAt} ${index}`;
    const known = this.games.get(key);
    if (known) return known;

    const id = this.games.size + 1;
    const seat = { league: leaguesWithLines[id % leaguesWithLines.length]!, weight: 1 };
    const game = new Game(id, seat, startsAt, this.names, this.random);
    game.open(startsAt - 1);
    if (index === CANCELLED) game.phase = 'cancelled';
    else game.finish();
    this.games.set(key, game);
    return game;
  }
}
