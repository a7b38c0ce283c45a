interface PollPlan {
  /** How long to wait after the end of a run. Asked at every tick, so a new period counts at once. */
  readonly period: (hasFailed: boolean) => number;
  /** Tells whether it succeeded; never raises. */
  readonly run: () => Promise<boolean>;
}

/** A request that is repeated and never overlaps itself: a slow reply stretches the spacing. */
export class Poll {
  private isRunning = false;
  private hasFailed = false;
  private endStamp = 0;

  constructor(private readonly plan: PollPlan) {}

  onTick() {
    if (this.isRunning) return;
    const waited = Date.now() - this.endStamp;
    // Below 0 the user has set the clock back, perhaps by days.
    if (waited < 0 || waited >= this.plan.period(this.hasFailed)) void this.runOnce();
  }

  private async runOnce() {
    this.isRunning = true;
    try {
      this.hasFailed = !(await this.plan.run());
    } finally {
      this.endStamp = Date.now();
      this.isRunning = false;
    }
  }
}
