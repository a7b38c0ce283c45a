import type { Count } from './sports';
import type { Random } from '../Random';

/** A number that picks are about: a score, a margin, a player's points. */
export interface Measure {
  /** Where it stands now; after the game, where it ended. */
  readonly value: number;
  /** Where it will probably end, and how sure that is. */
  readonly expected: number;
  readonly variance: number;
}

/** A count that grows while its part of the game is played. */
export class Tally implements Measure {
  value = 0;
  /** The share of the game in which it can still grow. */
  left = 1;
  private readonly step: number;

  constructor(
    private readonly count: Count,
    /** 1 is the usual. */
    private readonly strength: number,
  ) {
    this.step = count.steps.reduce((sum, step) => sum + step) / count.steps.length;
  }

  get expected() {
    return this.value + this.toCome;
  }

  get variance() {
    return this.toCome * this.step;
  }

  private get toCome() {
    return this.count.usual * this.strength * this.left;
  }

  /** Plays a share of the game, and tells by how much the count grew. */
  play(share: number, random: Random): number {
    const isHit = random.chance((this.count.usual * this.strength * share) / this.step);
    const growth = isHit ? random.pick(this.count.steps) : 0;
    this.value += growth;
    this.left = Math.max(0, this.left - share);
    return growth;
  }
}

/** The sum of two measures, or with the sign -1 their difference. It follows them as they change. */
export const join = (first: Measure, sign: 1 | -1, second: Measure): Measure => ({
  get value() {
    return first.value + sign * second.value;
  },
  get expected() {
    return first.expected + sign * second.expected;
  },
  get variance() {
    return first.variance + second.variance;
  },
});

/** A measure as the house sees it, with the line that it offers. */
export class Forecast {
  /** How far the house's opinion stands from the expected value, in deviations. It wanders, and so odds move. */
  lean = 0;
  private lastLine = Infinity;

  constructor(readonly measure: Measure) {}

  get deviation() {
    return Math.sqrt(this.measure.variance) + 0.05;
  }

  private get middle() {
    return this.measure.expected + this.lean * this.deviation;
  }

  /** Halfway between two whole numbers, so nothing is pushed. It stays until it is far off. */
  line(): number {
    const isFarOff = Math.abs(this.lastLine - this.middle) > Math.max(0.75, 0.2 * this.deviation);
    if (isFarOff) this.lastLine = Math.floor(this.middle) + 0.5;
    return this.lastLine;
  }

  between(low: number, high: number): Claim {
    // The logistic curve is near enough to the normal one.
    const below = (line: number) => 1 / (1 + Math.exp((1.7 * (this.middle - line)) / this.deviation));
    return { chance: below(high) - below(low), isMet: () => this.measure.value > low && this.measure.value < high };
  }

  over(line: number): Claim {
    return this.between(line, Infinity);
  }

  under(line: number): Claim {
    return this.between(-Infinity, line);
  }
}

/** What a selection says will happen. */
export interface Claim {
  readonly chance: number;
  readonly isMet: () => boolean;
}
