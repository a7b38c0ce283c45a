export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The server's clock. All simulated activity runs in its ticks, one per second. */
export class Clock {
  private readonly listeners: (() => void)[] = [];
  private nextTick: number;
  private lastReading = Date.now();

  constructor(
    public now: number,
    /** When false, only `advance` moves the clock. */
    private readonly isRunning: boolean,
  ) {
    this.nextTick = now + SECOND;
  }

  onTick(listener: () => void) {
    this.listeners.push(listener);
  }

  advance(millis: number) {
    const end = this.now + millis;
    for (; this.nextTick <= end; this.nextTick += SECOND) {
      this.now = this.nextTick;
      for (const listener of this.listeners) listener();
    }
    this.now = end;
  }

  /** Runs `work` with the clock set back, so that what it records is dated in the past. */
  backdate<Result>(age: number, work: () => Result): Result {
    this.now -= age;
    try {
      return work();
    } finally {
      this.now += age;
    }
  }

  /** Catches up with the system time, or with a test's fake timers. */
  catchUp() {
    const reading = Date.now();
    if (this.isRunning) this.advance(Math.max(0, reading - this.lastReading));
    this.lastReading = reading;
  }
}
