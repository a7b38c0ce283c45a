import type { Count } from './sports';
import type { Random } from '../Random';

/** A number that picks are about: a score, a margin, a player's points. */
export interface Measure {
  /** The current value; after the game, the final value. */
  readonly value: number;
  /** The mean and variance of the final value. */
  readonly expected: number;
  readonly variance: number;
}

/** A count that grows while its part of the game is played. */
export class Tally implements Measure {
  value = 0;
  /** The fraction of the game in which the count can still grow. */
  left = 1;
  private readonly step: number;

  constructor(
    private readonly count: Count,
    /** 1 is average. */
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

  /** Simulates a fraction of the game and returns how much the count grew. */
  play(share: number, random: Random): number {
    const isHit = random.chance((this.count.usual * this.strength * share) / this.step);
    const growth = isHit ? random.pick(this.count.steps) : 0;
    this.value += growth;
    this.left = Math.max(0, this.left - share);
    return growth;
  }
}

/** The sum of two measures, or their difference if `sign` is -1. The result updates as they change. */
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

/** The bookmaker's forecast of a measure, with the line on offer. */
export class Forecast {
  /** The forecast's offset from the expected value, in standard deviations. It drifts, which moves the odds. */
  lean = 0;
  private lastLine = Infinity;

  constructor(readonly measure: Measure) {}

  get deviation() {
    return Math.sqrt(this.measure.variance) + 0.05;
  }

  private get middle() {
    return this.measure.expected + this.lean * this.deviation;
  }

  /** Always ends in .5, so no pick ends in a push. It only moves once it is far from the forecast. */
  line(): number {
    const isFarOff = Math.abs(this.lastLine - this.middle) > Math.max(0.75, 0.2 * this.deviation);
    if (isFarOff) this.lastLine = Math.floor(this.middle) + 0.5;
    return this.lastLine;
  }

  between(low: number, high: number): Claim {
    // The logistic curve is a good enough approximation of the normal distribution.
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

/** What a selection predicts. */
export interface Claim {
  readonly chance: number;
  readonly isMet: () => boolean;
  /** The result fell exactly on the line. Only games of the `Archive` have such lines. */
  readonly isPush?: boolean;
}
