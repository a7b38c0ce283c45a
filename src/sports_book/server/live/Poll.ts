interface PollPlan {
  /** How long to wait after a run ends. Called on every tick, so a new period applies immediately. */
  readonly period: (hasFailed: boolean) => number;
  /** Resolves to whether the request succeeded. Never throws. */
  readonly run: () => Promise<boolean>;
}

/** Repeats a request without overlap: the period counts from the end of the previous run. */
export class Poll {
  private isRunning = false;
  private hasFailed = false;
  private endStamp = 0;

  constructor(private readonly plan: PollPlan) {}

  onTick() {
    if (this.isRunning) return;
    const waited = Date.now() - this.endStamp;
    // A negative value means that the user has set the clock back, perhaps by days.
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
