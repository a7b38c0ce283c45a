export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;

/** The server's time. Everything that happens by itself happens in its ticks, one a second. */
export class Clock {
  private readonly listeners: (() => void)[] = [];
  private nextTick: number;
  private lastReading = Date.now();

  constructor(
    public now: number,
    /** A clock that does not run moves by `advance` alone. */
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

  /** Follows the machine's time, or that of a test's fake timers. */
  catchUp() {
    const reading = Date.now();
    if (this.isRunning) this.advance(Math.max(0, reading - this.lastReading));
    this.lastReading = reading;
  }
}
